import { expect, test, vi } from 'vitest';
import type { SearchPlanDecision, SearchQueryPlan } from '../../domain/search-query-plan/search-plan.ts';
import type { SearchableDocument } from '../../domain/unified-search/searchable-document.ts';
import { testDocument, testPlan } from '../../domain/unified-search/test-documents.ts';
import { corpusOf } from './document-corpus.ts';
import { EvidenceRepository, type RepositorySources } from './evidence-repository.ts';
import { SearchEngine, type SearchEngineOptions } from './search-engine.ts';
import type { WordSearch, WordSearchAnswer } from './word-search.ts';

const documents = [
  testDocument('passport', {
    subtype: 'Passport',
    dates: { expiry: '2024-05-01' },
    texts: ['Passport of Lea'],
  }),
  testDocument('undated', { subtype: 'Passport', extractionState: 'pending' }),
  testDocument('bill', { subtype: 'Invoice', filename: 'Dentist.pdf', texts: ['A dentist’s bill. Pay 12.'] }),
  testDocument('trashed', { subtype: 'Passport', scope: 'trash' }),
];

const executable = (status: 'discovery' | 'structured' | 'browse', plan: Partial<SearchQueryPlan> = {}) =>
  ({ status, plan: testPlan(plan) }) as SearchPlanDecision;

/** Finds the documents whose texts hold every word, of those allowed. */
const wordSearch: WordSearch = async ({ query, allowedIds }) => {
  const words = query.toLowerCase().split(' ');
  const isFound = ({ id, scope, subtype, filename, pages }: SearchableDocument) => {
    const text = [subtype, filename, ...pages.map((page) => page.text)].join(' ').toLowerCase();
    const isAllowed = allowedIds === null ? scope === 'active' : allowedIds.split('\n').includes(id);
    return isAllowed && words.every((word) => text.includes(word));
  };
  return found(...documents.filter(isFound).map(({ id }) => id));
};

const found = (...ids: readonly string[]) => ({
  ids: ids.join('\n'),
  matching: ids.length,
  isLoose: false,
  near: [],
});

function engineFor(
  decision: SearchPlanDecision,
  options: Partial<SearchEngineOptions> = {},
  sources: RepositorySources = {},
) {
  const repository = new EvidenceRepository(corpusOf(documents), sources);
  return new SearchEngine({ repository, queryPlanner: async () => decision, wordSearch, ...options });
}

const passports = { field: 'subtype', op: 'eq', value: 'Passport' } as const;
const expiring = { field: 'expiry', op: 'range', from: '2024-01-01', to: '2024-12-31' } as const;
const idsOf = (answer: { readonly results: readonly { readonly id: string }[] }) =>
  answer.results.map(({ id }) => id);

test.each<[string, SearchPlanDecision, readonly string[], object]>([
  [
    'everything',
    executable('browse'),
    ['bill', 'passport', 'undated'],
    { route: 'metadata', provenance: 'exact' },
  ],
  [
    'by its details, soonest first',
    executable('structured', { predicates: [passports], sort: 'expiryAscending' }),
    ['passport', 'undated'],
    { route: 'metadata', total: 2, coverage: { semantic: 'not_needed', pendingDocuments: 1 } },
  ],
  [
    'by its details, where the other words mean nothing',
    executable('discovery', { predicates: [expiring], text: 'the papers' }),
    ['passport'],
    { route: 'metadata' },
  ],
  [
    'by its name',
    executable('discovery', { text: 'dentist.pdf' }),
    ['bill'],
    { route: 'exact_lookup', countKind: 'literal_matches' },
  ],
  [
    'by its words',
    executable('discovery', { text: 'bill of the dentist' }),
    ['bill'],
    { route: 'ranked', provenance: 'ranked' },
  ],
])('a document is found %s', async (_, decision, found, result) => {
  const answer = await engineFor(decision).search('anything');
  expect(idsOf(answer)).toEqual(found);
  expect(answer).toMatchObject(result);
});

test('a file that has the very name comes first, and hides nobody', async () => {
  const named = testDocument('named', { filename: 'Passport.txt' });
  const repository = new EvidenceRepository(corpusOf([...documents, named]));
  const find = (text: string) => engineFor(executable('discovery', { text }), { repository }).search(text);
  expect(idsOf(await find('passport'))).toEqual(['named', 'passport', 'undated']);
  expect(idsOf(await find('passport.txt'))).toEqual(['named']);
});

test('a paper that lacks the detail which was asked for follows, unless it lacks the words too', async () => {
  const find = (plan: Partial<SearchQueryPlan>) =>
    engineFor(executable(plan.text ? 'discovery' : 'structured', plan)).search('anything');
  const passport = await find({ text: 'passport', predicates: [expiring] });
  expect(passport).toMatchObject({ results: [{ id: 'passport' }], possible: [{ id: 'undated' }] });
  expect(await find({ predicates: [expiring] })).toMatchObject({
    results: [{ id: 'passport' }],
    possible: [],
  });
  const later = { ...expiring, from: '2030-01-01', to: '2030-12-31' };
  expect(await find({ text: 'passport', predicates: [later] })).toMatchObject({
    results: [],
    possible: [{ id: 'undated' }],
    provenance: 'ranked',
  });
});

test('what is near in meaning joins what the words find, and its failure spoils nothing', async () => {
  const search = (byMeaning: Partial<WordSearchAnswer>) =>
    engineFor(executable('discovery', { text: 'lea passport' }), {
      wordSearch: async (request) => ({ ...(await wordSearch(request)), ...byMeaning }),
    }).search('anything');
  expect(await search({ near: ['passport'], semantic: 'available' })).toMatchObject({
    results: [{ id: 'passport', sources: ['keyword', 'semantic'] }],
    coverage: { semantic: 'available' },
  });
  expect(await search({ semantic: 'unavailable' })).toMatchObject({
    results: [{ id: 'passport' }],
    coverage: { semantic: 'unavailable' },
  });
});

test('a search that is not understood is answered by its words, among what was understood', async () => {
  const wordSearch = vi.fn(async () => found('bill', 'passport'));
  const clarify = {
    status: 'clarify',
    reason: 'ambiguous_date',
    fallbackPlan: testPlan({ predicates: [passports] }),
  } as const;
  const answer = await engineFor(clarify, { wordSearch }).search('passports of soon');
  expect(idsOf(answer)).toEqual(['passport']);
  expect(answer).toMatchObject({
    status: 'discovery',
    provenance: 'approximate',
    coverage: { unresolvedConditionsApplied: false, fallback: 'legacy' },
    semanticFallback: { reason: 'unresolved_query', originalReason: 'ambiguous_date' },
  });
  expect(answer.reason).toBeUndefined();
  expect(wordSearch).toHaveBeenCalledWith(
    expect.objectContaining({ query: 'passports soon', allowedIds: 'passport\nundated' }),
  );
});

test('a planner that fails costs the conditions, not the answer', async () => {
  const answer = await engineFor(executable('browse'), {
    queryPlanner: async () => Promise.reject(new Error('broken')),
    wordSearch: async ({ allowedIds }) => (allowedIds === null ? found('bill') : found()),
  }).search('dentist');
  expect(answer).toMatchObject({ results: [{ id: 'bill' }], provenance: 'approximate' });
});

test.each<[string, SearchPlanDecision, string]>([
  ['refused', { status: 'unsupported', reason: 'outside_read_only_search' }, 'delete my passport'],
  ['without a word', { status: 'clarify', reason: 'no_terms' }, '???'],
  [
    'for what no document fulfils',
    executable('structured', { predicates: [{ ...expiring, from: '2030-01-01', to: null }] }),
    'expiring from 2030',
  ],
])('nothing stands in for a search that is %s', async (_, decision, query) => {
  const wordSearch = vi.fn(async () => found('bill'));
  const answer = await engineFor(decision, { wordSearch }).search(query);
  expect(answer).toMatchObject({ status: decision.status, results: [] });
  expect(wordSearch).not.toHaveBeenCalled();
});

test('a fallback that fails leaves an honest empty answer', async () => {
  const answer = await engineFor(
    { status: 'clarify', reason: 'ambiguous_date' },
    { wordSearch: async () => Promise.reject(new Error('gone')) },
  ).search('bills');
  expect(answer).toMatchObject({
    total: 0,
    coverage: { fallback: 'unavailable' },
    provenance: 'approximate',
  });
});

test('until every document was looked at, the words help conditions out', async () => {
  const unpaid = { field: 'totalDue', op: 'unpaid' } as const;
  const answer = await engineFor(
    executable('structured', { predicates: [unpaid] }),
    { wordSearch: async () => found('bill') },
    { countUnexamined: () => 1 },
  ).search('unpaid bills');
  expect(answer).toMatchObject({
    results: [{ id: 'bill' }],
    provenance: 'approximate',
    semanticFallback: { reason: 'unexamined_documents' },
  });
});

test('words are searched as they stand only when a person asks for it', async () => {
  const asked = vi.fn(wordSearch);
  const engine = engineFor(executable('browse'), { wordSearch: asked });
  expect(await engine.searchWords('dentist')).toMatchObject({ reason: 'explicit_user_action_required' });
  expect(await engine.searchWords(' ', { confirmed: true })).toMatchObject({ reason: 'query_limit' });
  expect(idsOf(await engine.searchWords('dentist bill', { confirmed: true }))).toEqual(['bill']);
  expect(await engine.searchWords('zebra', { confirmed: true })).toMatchObject({ results: [] });
  // Each was asked for once, and nothing stood in.
  expect(asked).toHaveBeenCalledTimes(2);
  for (const [request] of asked.mock.calls) expect(request.isByMeaning).toBe(false);
});

test('a model may only narrow the text to a part of itself', async () => {
  const search = (part: string) =>
    engineFor(executable('discovery', { text: 'zebra zebra zebra dentist bill' }), {
      interpret: async () => part,
      enableInterpretation: true,
    }).search('anything');
  expect(await search('dentist bill')).toMatchObject({ modelUsed: true, results: [{ id: 'bill' }] });
  expect(await search('passport')).toMatchObject({
    modelUsed: false,
    interpretation: 'rejected_not_source_span',
  });
});

test('a search that is cancelled ends with that alone', async () => {
  const controller = new AbortController();
  const engine = engineFor(executable('browse'), {
    queryPlanner: async () => {
      controller.abort(new Error('newer search'));
      throw new Error('broken');
    },
  });
  await expect(engine.search('bills', { signal: controller.signal })).rejects.toThrow('newer search');
});
