/*
 * Checks when the local model is consulted and what happens when it answers badly, late or not at
 * all. Searches run through the whole planner with a stubbed completion, so the expectations cover
 * the final decision and not just the extraction. The last table needs no completion, as its
 * queries are settled before a model could help.
 */
import { describe, expect, test, vi } from 'vitest';
import { createGroupedQueryExtractor } from './extractor.ts';
import { buildGroundedMessages } from './grounded-prompts.ts';
import { createTypedQueryPlanner } from './planner.ts';
import type { SearchCompletionRequest } from './query-planner.ts';
import { HOUSEHOLD, meaningOf, planSearch } from './testing/meaning-of-search.ts';

/** No rule tells where the unknown name ends. */
const NEEDS_MODEL = 'policies issued by Zenith that cover teeth';

describe('the local model', () => {
  test('is asked only for values, and only where no rule settles them', async () => {
    const complete = vi.fn(
      async (_request: SearchCompletionRequest) => '{"ownerName":null,"providerName":"Zenith"}',
    );
    // Rules settle this one, so the stub must stay untouched; the next search is the first to
    // reach it.
    expect(meaningOf(await planSearch('passports expiring next month', { complete }))).toMatch(/^passport/);
    expect(complete).not.toHaveBeenCalled();
    expect(meaningOf(await planSearch(NEEDS_MODEL, { complete }))).toBe('policy cover teeth zenith |');
    expect(complete).toHaveBeenCalledOnce();
    const { systemPrompt, prompt, responseSchema } = complete.mock.lastCall?.[0] ?? {};
    // The model is asked for values alone, since evidence is located in code. The search text
    // belongs in the prompt and not in the system prompt, which stays the same between searches
    // and can be reused.
    expect(JSON.stringify(responseSchema)).not.toContain('Source');
    expect(systemPrompt).not.toContain('Zenith');
    expect(prompt).toContain(JSON.stringify(NEEDS_MODEL));
  });

  // The rows fail at different stages. "Acme" is well-formed but has no words in the query, so
  // binding fails; the extra member and the plain text are already refused when the answer is
  // read.
  test.each([
    ['a name that the search does not hold', '{"ownerName":null,"providerName":"Acme"}', 'unbound_condition'],
    [
      'a member that nobody asked for',
      '{"ownerName":null,"providerName":null,"x":1}',
      'query_extraction_unavailable',
    ],
    ['no JSON', 'Zenith', 'query_extraction_unavailable'],
  ])('answers %s: the person is asked back', async (_, answer, reason) => {
    const decision = await planSearch(NEEDS_MODEL, { complete: async () => answer });
    expect(decision).toMatchObject({ status: 'clarify', reason, fallback: { action: 'search_words' } });
  });

  test('that never answers ends at the deadline, and at once when the search is cancelled', async () => {
    // The promise never settles, so only the deadline of 20 ms can end this search.
    const extract = createGroupedQueryExtractor({ complete: () => new Promise(() => {}), timeoutMs: 20 });
    const plan = createTypedQueryPlanner({ extract });
    const request = { query: NEEDS_MODEL, context: HOUSEHOLD };
    expect(await plan(request)).toMatchObject({ validation: { failureCode: 'query_timeout' } });
    const cancelled = new AbortController();
    const answer = createTypedQueryPlanner({
      extract: createGroupedQueryExtractor({ complete: () => new Promise(() => {}) }),
    })({ ...request, signal: cancelled.signal });
    // A deadline becomes a decision to clarify, but a cancellation rejects with the caller's own
    // reason.
    cancelled.abort(new Error('another search'));
    await expect(answer).rejects.toThrow('another search');
  });

  test('gets prompts that leave room in a context of 2,048 tokens', () => {
    // Uses a query of 1,000 characters, as one of 1,001 is refused with query_limit below. The
    // limit works out at 1,408 tokens, or 4,224 characters for both prompts together.
    const longest = ['entities', 'amounts', 'states', 'subject'].map((group) => {
      const { systemPrompt, prompt } = buildGroundedMessages(group, 'x'.repeat(1000));
      return systemPrompt.length + prompt.length;
    });
    // A token is at least three characters of English on average; 640 are kept for the answer.
    expect(Math.max(...longest) / 3).toBeLessThan(2048 - 640);
  });
});

// Blank input means browsing, whereas "???" holds characters but no terms and so leads to a
// question.
test.each([
  ['a'.repeat(1001), { status: 'unsupported', reason: 'query_limit' }],
  ['???', { status: 'clarify', reason: 'no_terms' }],
  ['  ', { status: 'browse', plan: { text: '' } }],
  ['documents from Orla Selden’s office', { status: 'clarify', reason: 'ambiguous_relationship' }],
])('%s', async (query, decision) => {
  expect(await planSearch(query)).toMatchObject(decision);
});
