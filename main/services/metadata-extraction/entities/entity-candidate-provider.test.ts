/*
 * Checks which provider the settings and platform lead to, how the macOS provider handles the
 * answers and failures of its helper, and how findings are joined, both by the composite provider
 * and by mergeEntities. The helper is played by a real child process that runs a snippet, so
 * starting it, its input, output and time limit are exercised without macOS. The composite gets
 * plain objects with fixed results instead.
 */
import type { EntityCandidate } from '@korvano/shared/metadata/records/entity-enrichment.ts';
import { expect, test, vi } from 'vitest';
import { AppleNaturalLanguageCandidateProvider } from './apple-natural-language-provider.ts';
import { CompositeEntityCandidateProvider } from './composite-provider.ts';
import { createEntityCandidateProvider } from './entity-candidate-provider.ts';
import type { EntityCandidateProvider } from './entity-questions.ts';
import { mergeEntities } from './merge-entities.ts';

const CONTEXT = { ocrPairs: null, profileId: null, profileConfidence: 0 };
const TEXT = 'Policy of ASHA MEERA RAO, with Sorrel and Finch Ltd';

// The language service counts on darwin only. The composite appears when both finders are usable;
// a single one is returned bare, and with none the null provider takes its place.
test.each([
  [true, false, 'darwin', 'OcrPairCandidateProvider'],
  [true, true, 'darwin', 'CompositeEntityCandidateProvider'],
  [true, true, 'linux', 'OcrPairCandidateProvider'],
  [false, true, 'darwin', 'AppleNaturalLanguageCandidateProvider'],
  [false, true, 'win32', 'NullEntityCandidateProvider'],
] as const)('pairs %s, language service %s on %s: %s', (ocrPairs, appleNaturalLanguage, platform, name) => {
  expect(createEntityCandidateProvider({ ocrPairs, appleNaturalLanguage, platform }).name).toBe(name);
});

/** Stands in for the program, which gets the text as JSON and answers with JSON. */
const helper = (code: string, timeoutMs?: number) =>
  new AppleNaturalLanguageCandidateProvider({
    // Uses the runtime that runs the tests, with the snippet as its program, so no helper has to
    // be built.
    findHelper: () => ({ kind: 'source', command: process.execPath, args: ['-e', code] }),
    ...(timeoutMs && { timeoutMs }),
  });

test('what the language service names is taken where the text holds it', async () => {
  // Two of the five remain: ASHA is widened from its evidence, the two spellings of the company
  // become one, Nobody Here isn't in the text, and money isn't a type that the provider takes.
  const found = [
    { type: 'Person', value: 'ASHA', evidence: 'ASHA MEERA RAO', confidence: 0.95 },
    { type: 'organization', value: 'sorrel and finch ltd' },
    { type: 'organization', value: 'Sorrel and Finch Ltd', label: 'Insurer' },
    { type: 'person', value: 'Nobody Here' },
    { type: 'money', value: '12 USD' },
  ];
  // Answers with the findings only if the text arrived unchanged; otherwise the list is empty and
  // the expectations below fail.
  const answering = `
    let input = '';
    process.stdin.on('data', (part) => (input += part)).on('end', () => {
      const isSent = JSON.parse(input).text === ${JSON.stringify(TEXT)};
      console.log(JSON.stringify({ entities: isSent ? ${JSON.stringify(found)} : [], language: 'en' }));
    });`;
  const { entities, diagnostics } = await helper(answering).extract(TEXT);
  // The company comes first despite its lower confidence: its label lifts the rank to 0.78 + 0.12
  // = 0.90, above the person's 0.88, which was capped from 0.95. The ids keep the places in the
  // helper's answer, here 3 and 1.
  expect(entities.map(({ id, value, confidence }) => [id, value, confidence])).toEqual([
    ['organization_apple_nlp_3', 'Sorrel and Finch Ltd', 0.78],
    ['person_apple_nlp_1', 'ASHA MEERA RAO', 0.88],
  ]);
  expect(diagnostics).toMatchObject({
    status: 'ok',
    rawCandidateCount: 5,
    candidateCount: 2,
    language: 'en',
  });
});

// The two blanks printed in the third case are expected as one, so the error text has to be tidied
// on its way into the reason. The interval in the last case keeps the process alive until the time
// limit ends it.
test.each([
  ['console.log(JSON.stringify({ ok: false }))', 'apple_natural_language_failed'],
  ['process.exit(3)', 'apple_natural_language_exit_3'],
  ['console.error("no  language"); process.exit(1)', 'no language'],
  ['console.log("{")', 'apple_natural_language_invalid_json'],
  ['setInterval(() => {}, 1000)', 'apple_natural_language_timeout'],
])('a service that does %j fails with %s', async (code, reason) => {
  // A busy computer takes long to start a process: only the service that never answers gets little time.
  const timeout = reason.endsWith('timeout') ? 500 : 60_000;
  // The provider raises the 500 to its least limit of 1000 ms, so the timeout case takes about a
  // second.
  const { entities, diagnostics } = await helper(code, timeout).extract(TEXT);
  expect(entities).toEqual([]);
  expect(diagnostics).toMatchObject({ status: 'failed', reason: expect.stringContaining(reason) as string });
});

const entity = (source: string, value: string, others: Partial<EntityCandidate> = {}) =>
  ({
    type: 'person',
    value,
    source,
    confidence: 0.6,
    grounded: true,
    suggestedRole: null,
    label: null,
    ...others,
  }) as EntityCandidate;

test('one finder that fails does not stop the next, and agreement is told', async () => {
  // Keeps the warning about the broken finder out of the test output.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const provider = (name: string, ...entities: EntityCandidate[]): EntityCandidateProvider => ({
    name,
    extract: () => Promise.resolve({ entities, diagnostics: { status: 'ok', provider: name } }),
  });
  const broken = { name: 'broken', extract: () => Promise.reject(new Error('gone')) };
  // The broken finder stands in the middle, so the test fails if a rejection ends the loop.
  const both = new CompositeEntityCandidateProvider([
    provider('pairs', entity('pairs', 'Asha Rao', { suggestedRole: 'owner' })),
    broken,
    provider('language', entity('language', 'ASHA RAO', { confidence: 0.8 })),
  ]);
  const { entities, diagnostics } = await both.extract(TEXT, CONTEXT);
  // The surer finding gives the spelling and confidence, the weaker one its role, and both finders
  // are named.
  expect(entities).toMatchObject([
    {
      value: 'ASHA RAO',
      confidence: 0.8,
      suggestedRole: 'owner',
      metadata: { corroboratedBy: ['pairs', 'language'] },
    },
  ]);
  expect(diagnostics).toMatchObject({ status: 'ok', collected: 2, merged: 1 });
});

test('entities are joined by name, and a name is a person or a body but not both', () => {
  // Covers a surname within a longer name, one name as both person and body, one identifier in two
  // spellings, and a value without any word.
  const merged = mergeEntities(
    [entity('rules', 'Asha Meera Rao'), entity('rules', 'Sorrel Bank')],
    [
      entity('pairs', 'RAO', { confidence: 0.9, label: 'Surname' }),
      entity('pairs', 'Sorrel Bank', { type: 'organization' }),
      entity('pairs', 'AB-12 3', { type: 'identifier' }),
      entity('pairs', 'ab123', { type: 'identifier' }),
      entity('pairs', '...'),
    ],
  );
  // The longer name stays and takes over the 0.9 and the label from RAO. Sorrel Bank is left as an
  // organization only, the first spelling of the identifier wins, and the dots vanish. Ids are
  // numbered anew within each type.
  expect(merged.map(({ id, value, confidence, label }) => [id, value, confidence, label])).toEqual([
    ['person_1', 'Asha Meera Rao', 0.9, 'Surname'],
    ['organization_1', 'Sorrel Bank', 0.6, null],
    ['identifier_1', 'AB-12 3', 0.6, null],
  ]);
  expect(merged[0]?.sources).toEqual(['rules', 'pairs']);
});
