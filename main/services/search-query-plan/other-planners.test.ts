/*
 * Checks three things around the planner: the single-question planner, the shadow planner that
 * compares a candidate with the primary one, and the search session. Models, planners and the
 * engine are stubs, so the tests decide what is answered and, for the session, in which order. The
 * first test feeds model answers through the real reading and proving steps, while the other two
 * look at what is published to their callbacks.
 */
import { expect, test, vi } from 'vitest';
import type { SearchPlanDecision } from '../../domain/search-query-plan/search-plan.ts';
import { testPlan } from '../../domain/unified-search/test-documents.ts';
import type { SearchEngineResult } from './engine-result.ts';
import { buildFullIntentRequest, createFullIntentQueryPlanner } from './full-intent-query-planner.ts';
import { createSearchSession, type SearchSessionState } from './search-session.ts';
import { createShadowQueryPlanner, type PlanComparison } from './shadow-query-planner.ts';
import { HOUSEHOLD } from './testing/meaning-of-search.ts';

/**
 * A complete answer that states nothing. All groups are present because the reply is checked
 * against the whole schema before anything is read from it.
 */
const NOTHING = {
  controls: { operation: null, scope: null, logic: null, sort: null, unresolved: [] },
  entities: { ownerName: null, providerName: null },
  dates: { dateField: null, dateCondition: 'none', startExpression: null, endExpression: null },
  amounts: { amountField: null, amountOperator: null, amountValue: null, currency: null },
  states: { stateField: null, stateOperator: null, stateValue: null },
  subject: { documentType: null, contentText: null },
};

/**
 * The spread is shallow: a group given in the answer replaces the whole group, so it must list all
 * its members. The reply is a string, which also exercises the JSON parsing.
 */
const planFully = (query: string, answer: object) =>
  createFullIntentQueryPlanner({ complete: async () => JSON.stringify({ ...NOTHING, ...answer }) })({
    query,
    context: HOUSEHOLD,
  });

test('one question for everything is proved by the search’s own words', async () => {
  const query = 'passports owned by Orla Selden expiring next month';
  // The name found in the query appears as a hint, and the schema turns ownerName into a choice
  // that still includes null, so the model may decline it.
  expect(buildFullIntentRequest(query, HOUSEHOLD)).toMatchObject({
    entityHints: { owner: ['Orla Selden'] },
    responseSchema: {
      properties: { entities: { properties: { ownerName: { enum: expect.arrayContaining([null]) } } } },
    },
  });
  // Has to be one of the readings that the query itself allows, as the schema accepts no other
  // dates.
  const dates = {
    dateField: 'expiry',
    dateCondition: 'period',
    startExpression: 'next month',
    endExpression: null,
  };
  const meant = { entities: { ownerName: 'Orla Selden', providerName: null }, dates };
  // The model returns the phrase "next month", never a calendar date. The range for April 2025 is
  // worked out in code from the household's calendar, which therefore stands in March 2025.
  expect(
    await planFully(query, { ...meant, subject: { documentType: 'passport', contentText: null } }),
  ).toMatchObject({
    status: 'structured',
    plan: {
      predicates: expect.arrayContaining([
        { field: 'owner', op: 'eq', value: 'Orla Selden' },
        { field: 'expiry', op: 'range', from: '2025-04-01', to: '2025-04-30' },
      ]),
    },
  });
  // "something else" does not occur in the query, so the copy check throws. The planner turns that
  // into a request to clarify and does not reject.
  const invented = { ...NOTHING.controls, unresolved: ['something else'] };
  expect(await planFully(query, { ...meant, controls: invented })).toMatchObject({
    status: 'clarify',
    validation: { failureCode: 'invalid_search_intent' },
  });
});

test('another planner is watched and never answers', async () => {
  const [owner, area] = [
    { field: 'owner', op: 'eq', value: 'A' },
    { field: 'area', op: 'eq', value: 'insurance' },
  ] as const;
  const decide = (plan: Parameters<typeof testPlan>[0]) =>
    ({ status: 'structured', plan: testPlan(plan) }) as SearchPlanDecision;
  const comparisons: PlanComparison[] = [];
  const primary = decide({ predicates: [owner, area] });
  const shadow = (candidate: () => SearchPlanDecision) =>
    createShadowQueryPlanner({
      primaryPlanner: async () => primary,
      candidatePlanner: async () => candidate(),
      onComparison: (comparison) => comparisons.push(comparison),
    })({ query: 'a', context: HOUSEHOLD });
  // The same predicates in another order count as equal, hence the empty list of differences
  // below.
  await shadow(() => decide({ predicates: [area, owner] }));
  // Lacks the owner and changes the scope, so two differences are expected.
  await shadow(() => decide({ predicates: [area], scope: 'trash' }));
  // Compared by identity: even when the candidate throws, the caller gets the primary's own
  // decision object.
  expect(
    await shadow(() => {
      throw Object.assign(new Error('broken'), { code: 'model_error' });
    }),
  ).toBe(primary);
  expect(comparisons.map(({ differences, candidateError }) => [differences, candidateError])).toEqual([
    [[], undefined],
    [['predicates', 'scope'], undefined],
    [['candidate_error'], 'model_error'],
  ]);
});

test('a session shows the newest search only, and offers the words of one that was not understood', async () => {
  // Holds the resolver of each pending search by its query, so the test can finish them in any
  // order.
  const answers = new Map<string, (result: SearchEngineResult) => void>();
  const search = vi.fn(
    (query: string) => new Promise<SearchEngineResult>((resolve) => answers.set(query, resolve)),
  );
  const result = {
    results: [],
    route: 'ranked',
    coverage: {},
    timings: {},
    modelUsed: false,
    provenance: 'none',
  };
  const published: SearchSessionState[] = [];
  const session = createSearchSession({
    engine: {
      search,
      searchWords: async () => ({ ...result, status: 'discovery' }) as unknown as SearchEngineResult,
    },
    onChange: (state) => published.push(state),
  });
  // Both are submitted before either is answered, which makes "old" outdated while it is still
  // running.
  const [first, second] = [session.submit('old'), session.submit('new')];
  const fallback = { action: 'search_words', requiresExplicitUserAction: true };
  const clarify = {
    ...result,
    status: 'clarify',
    reason: 'ambiguous_date',
    fallback,
  } as unknown as SearchEngineResult;
  // The newest is answered first and the outdated one afterwards; the late answer resolves to
  // undefined and must not overwrite the state.
  for (const query of ['new', 'old']) answers.get(query)?.(clarify);
  expect(await first).toBeUndefined();
  expect(await second).toMatchObject({ state: 'clarify', canSearchWords: true, query: 'new' });
  expect(await session.searchWords()).toMatchObject({ state: 'results', mode: 'keywords', query: 'new' });
  // The word search has already been used and results are showing, so a second request is refused
  // with false.
  expect(session.searchWords()).toBe(false);
  // Two submits, the answer to "new", then the start and end of the word search. The late answer
  // to "old" adds no entry.
  expect(published.map(({ state }) => state)).toEqual([
    'searching',
    'searching',
    'clarify',
    'searching',
    'results',
  ]);
  // After disposal a submit rejects; it does not stay pending.
  session.dispose();
  await expect(session.submit('a')).rejects.toThrow('Search session disposed');
});
