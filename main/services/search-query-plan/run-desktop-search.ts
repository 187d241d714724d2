import { isUnparted } from '@korvano/shared/search/query-terms.ts';
import {
  documentPassesFilters,
  matchesScope,
  withoutScopeFilter,
} from '../../domain/keyword-search/document-filter.ts';
import { sortDecoratedResults } from '../../domain/keyword-search/result-order.ts';
import { toSearchDocumentDto } from '../../domain/keyword-search/result-records.ts';
import { asksForNothing, scopeOf } from '../../domain/keyword-search/search-document-filters.ts';
import { buildFacets } from '../../domain/keyword-search/search-facets.ts';
import type { ExecutableDecision, SearchQueryPlan } from '../../domain/search-query-plan/search-plan.ts';
import type { SearchHit } from '../../domain/unified-search/searchable-document.ts';
import { SearchSnapshot } from '../../store/search/search-snapshot.ts';
import type {
  PreparedSearch,
  SearchCall,
  SearchCalls,
  SearchWorkerResult,
  SearchWorkerStartData,
} from './desktop-search-messages.ts';
import { createDiscoveryFirstPlanner } from './discovery-first-planner.ts';
import { EXECUTABLE_STATUSES, type SearchEngineResult } from './engine-result.ts';
import type { ProjectedDocument } from './projected-document.ts';
import type { SearchCompletionRequest } from './query-planner.ts';
import { SearchEngine } from './search-engine.ts';
import { createPreviewExtractor } from './search-extractor.ts';
import { buildPage, toResultDocument } from './search-result-page.ts';
import { createVaultSearchRepository, type VaultProjection } from './vault-search-projection.ts';
import type { WordSearch, WordSearchAnswer } from './word-search.ts';

/** Asks the main process, which alone reaches models and the keyword search. Rejects where it has no answer. */
export type AskMain = <Call extends SearchCall>(
  call: Call,
  request: SearchCalls[Call]['request'],
) => Promise<SearchCalls[Call]['answer']>;

type ExecutableResult = SearchEngineResult & Pick<ExecutableDecision, 'status' | 'plan'>;

/** Where a search gets the vault's database as it is now, and to whom it gives it back. */
export interface SnapshotSource {
  take(path: string, vaultKey: Uint8Array): SearchSnapshot;
  giveBack(snapshot: SearchSnapshot): void;
}

const OPENED_EACH_TIME: SnapshotSource = {
  take: (path, vaultKey) => SearchSnapshot.open(path, vaultKey),
  giveBack: (snapshot) => snapshot.close(),
};

/** Carries out one search over the vault's database. The key is overwritten at the end. */
export async function runDesktopSearch(
  start: SearchWorkerStartData,
  ask: AskMain,
  snapshots = OPENED_EACH_TIME,
): Promise<SearchWorkerResult> {
  const { path, vaultKey } = start.database;
  try {
    const snapshot = snapshots.take(path, vaultKey);
    try {
      return await searchVault(snapshot, start, ask);
    } finally {
      snapshots.giveBack(snapshot);
    }
  } finally {
    vaultKey.fill(0);
  }
}

async function searchVault(
  snapshot: SearchSnapshot,
  start: SearchWorkerStartData,
  ask: AskMain,
): Promise<SearchWorkerResult> {
  const { request } = start;
  const now = new Date(start.now);
  const scope = scopeOf(request.filters);
  const isInToolbarScope = (document: ProjectedDocument) =>
    scope === null || matchesScope(document.listed, scope, now);
  const projection = projectVault(snapshot, start, now);
  const { repository } = projection;
  if (scope !== null) repository.setDocumentFilter(isInToolbarScope);

  const meant = new Map<string, string>();
  const wordAnswers: WordSearchAnswer[] = [];
  const searchWords: WordSearch = async (asked) => {
    const answer = await ask('searchWords', asked);
    wordAnswers.push(answer);
    for (const [word, spelling] of answer.meant ?? []) meant.set(word, spelling);
    return answer;
  };
  const engine = createEngine(projection, start, { ask, searchWords });
  const result = request.searchWords
    ? await engine.searchWords(request.query, { confirmed: true })
    : await engine.search(request.query);
  if (!isExecutable(result)) return unanswered(result);

  const hits = inOrder(result.results, result.plan, request, repository);
  const possible = inOrder(result.possible ?? [], result.plan, request, repository);
  const count = (found: readonly SearchHit[]) => {
    const ids = found.map(({ id }) => id);
    const list = ids.join('\n');
    // The search by words has counted what it found, and mostly that is all.
    const counted = wordAnswers.find((answer) => answer.alike && answer.ids === list);
    return counted?.alike ?? snapshot.countForFacets(ids, now);
  };
  const found = count(result.results);
  const ofEveryScope = scope === null ? found : count(await searchEveryScope());
  const page = [...hits, ...possible].slice(request.offset, request.offset + request.limit);
  const results = showDocuments(
    page,
    snapshot,
    projection,
    result,
    withMeantWords(result.contentAlone ?? result.plan.text, meant),
  );
  return buildPage({
    result: {
      ...result,
      coverage: {
        ...result.coverage,
        unknownMetadataDocuments: repository.undecided(result.plan).length,
        unreadablePages: projection.countUnreadablePages(),
        isIndexMended:
          projection.isIndexDamaged() || wordAnswers.some(({ isIndexDamaged }) => isIndexDamaged),
        isIndexRenewed: isUnparted(request.query) && snapshot.hasFormerEntries(),
      },
    },
    results,
    facets: buildFacets(found, now, ofEveryScope),
    offset: request.offset,
    ids: hits.map(({ id }) => id),
    possible: possible.length,
    wordSearch: request.searchWords,
  });

  /** The same search as if no scope were chosen, for the numbers beside the scopes. */
  async function searchEveryScope() {
    const { status, plan } = result as ExecutableResult;
    return repository.withoutDocumentFilter(async () => {
      const everywhere = await engine.execute(
        request.query,
        { status, plan },
        { keywordsOnly: request.searchWords },
      );
      const known = new Set(repository.find(everywhere.results.map(({ id }) => id)).map(({ id }) => id));
      return everywhere.results.filter(({ id }) => known.has(id));
    });
  }
}

function projectVault(
  snapshot: SearchSnapshot,
  { request, timezone }: SearchWorkerStartData,
  now: Date,
): VaultProjection {
  const asked = withoutScopeFilter(request.filters);
  const passes = documentPassesFilters(asked, now);
  return createVaultSearchRepository(snapshot, {
    timezone,
    ...(!asksForNothing(asked) && { accepts: (document) => passes(document.listed) }),
  });
}

function createEngine(
  { repository }: VaultProjection,
  start: SearchWorkerStartData,
  { ask, searchWords }: { readonly ask: AskMain; readonly searchWords: WordSearch },
): SearchEngine {
  const { request, timezone, locale, canComplete } = start;
  const now = new Date(start.now);
  const extract = createPreviewExtractor({
    context: { ...repository.names, now, timezone, locale, query: request.query },
    complete: canComplete ? (completion) => ask('complete', withoutSignal(completion)) : null,
  });
  const plan = createDiscoveryFirstPlanner({ extract });
  return new SearchEngine({
    repository,
    now: () => now,
    queryPlanner: (asked) => plan({ ...asked, context: { ...asked.context, timezone, locale } }),
    wordSearch: searchWords,
  });
}

/** No signal crosses to another thread. */
function withoutSignal(request: SearchCompletionRequest): SearchCalls['complete']['request'] {
  const { promptCacheProfile, systemPrompt, prompt, responseSchema, maxTokens } = request;
  return { promptCacheProfile, systemPrompt, prompt, responseSchema, maxTokens };
}

function isExecutable(result: SearchEngineResult): result is ExecutableResult {
  return EXECUTABLE_STATUSES.has(result.status) && result.plan !== undefined;
}

function unanswered({
  status,
  reason = '',
  fallback,
  choices,
  unresolved,
}: SearchEngineResult): SearchWorkerResult {
  return {
    status: status === 'clarify' ? 'clarify' : 'unsupported',
    reason,
    ...(fallback && { fallback }),
    ...(choices && { choices }),
    ...(unresolved && { unresolved }),
    total: 0,
    results: [],
  };
}

/** The engine's order, unless the person chose another and the search itself asks for none. */
function inOrder(
  results: readonly SearchHit[],
  plan: SearchQueryPlan,
  { sort }: PreparedSearch,
  repository: VaultProjection['repository'],
): readonly SearchHit[] {
  if (sort === 'relevance' || plan.sort !== 'relevance') return results;
  const documents = new Map(repository.find(results.map(({ id }) => id)).map((one) => [one.id, one]));
  const sortable = results.flatMap((hit) => {
    const document = documents.get(hit.id);
    return document ? [{ ...document.listed, searchScore: hit.score, hit }] : [];
  });
  return sortDecoratedResults(sortable, sort).map(({ hit }) => hit);
}

/** What a document says of a word stands beside its right spelling. */
function withMeantWords(text: string, meant: ReadonlyMap<string, string> = new Map()): string {
  if (meant.size === 0) return text;
  return text.replace(/[\p{L}\p{N}]+/gu, (word) => meant.get(word.toLowerCase()) || word);
}

/** Only what is shown is read whole, and shown by what holds the text. */
function showDocuments(
  page: readonly SearchHit[],
  snapshot: SearchSnapshot,
  { repository }: VaultProjection,
  { provenance, possible = [] }: ExecutableResult,
  text: string,
) {
  const uncertain = new Set(possible.map(({ id }) => id));
  const ids = page.map(({ id }) => id);
  repository.find(ids);
  const listed = snapshot.listedDocuments(ids);
  return page.flatMap((hit) => {
    const [document, known] = [listed.get(hit.id), repository.byId.get(hit.id)];
    if (!document || !known) return [];
    const isByText = hit.source === 'keyword' || hit.source === 'semantic';
    const evidence = isByText
      ? repository.evidenceFor(hit, withMeantWords(text, hit.saidInstead))
      : hit.evidence;
    const documentTitle = String(known.fields['title'] ?? '') || null;
    const dto = Object.assign(toSearchDocumentDto(document), {
      ownerName: document.ownerName || known.owner || null,
      documentTitle,
      documentSubtype: known.subtype || null,
    });
    const { deletedAt } = document;
    const paymentDueDate = String(known.fields['paymentDue'] ?? '') || null;
    return toResultDocument(
      { ...hit, evidence },
      {
        dto,
        deletedAt,
        paymentDueDate,
        isPossible: uncertain.has(hit.id),
        provenance,
      },
    );
  });
}
