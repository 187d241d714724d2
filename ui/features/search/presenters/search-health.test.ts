import type { SearchHealth } from '@korvano/shared/search/search-health.ts';
import type { UnifiedSearchAnswer } from '@korvano/shared/search/unified-search.ts';
import { expect, test } from 'vitest';
import { describeSearchHealth, describeSearchRepairOutcome } from './search-health.ts';

const health = (available: boolean, documentEmbeddingCoverage = 1, keywordIssues: string[] = []) =>
  ({
    semanticAvailable: available,
    keyword: { issues: keywordIssues },
    semantic: { available, documentEmbeddingCoverage, issues: [] },
  }) as unknown as SearchHealth;
const NO_MODEL = 'AI search is unavailable on this computer. Set up Local AI to enable it.';

test.each([
  ['nothing known', null, '', ''],
  ['all is well', health(true), '', ''],
  ['a part without meanings', health(true, 0.25), '', 'AI search is 25% indexed.'],
  ['no model and a gap', health(false, 0, ['One.', 'Two.', 'Three.']), 'One. Two.', NO_MODEL],
])('%s', (_name, known, keywordHealth, semanticHealth) => {
  expect(describeSearchHealth(known, null)).toMatchObject({ keywordHealth, semanticHealth });
});

test('a search without meanings asks for no repair before it is known whether one would help', () => {
  const answer = { coverage: { semantic: 'unavailable' } } as unknown as UnifiedSearchAnswer;
  expect(describeSearchHealth(null, answer).semanticHealth).toBe('');
  expect(describeSearchHealth(health(true), answer).semanticHealth).toContain('Keyword ranking only');
  expect(describeSearchHealth(health(false), answer).semanticHealth).toBe(NO_MODEL);
});

const repaired = { partial: false, repairedDocuments: 9, scanned: 9, processed: 9, failed: 0 };
const stopped = { partial: true, repairedDocuments: 118, scanned: 500, processed: 120, failed: 2 };

test.each([
  [repaired, health(true), 'Search repaired — 9 of 9 documents reindexed.'],
  [
    stopped,
    health(true, 0.5),
    'Search repair stopped early — 118 of 500 documents repaired (120 checked), 2 failed. AI search is 50% indexed after this repair.',
  ],
  [
    repaired,
    health(false),
    'Search repaired — 9 of 9 documents reindexed. AI search is still unavailable on this computer — set up Local AI to enable it.',
  ],
])('a repair ends with what it did', (status, known, sentence) => {
  expect(describeSearchRepairOutcome(status, known)).toBe(sentence);
});
