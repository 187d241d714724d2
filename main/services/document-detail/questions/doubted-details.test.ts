/*
 * Checks that a stored but unconfirmed value picks which quoted passage an answer tells, and that
 * the first quote stands when none carries the value.
 */
import { expect, it } from 'vitest';
import { composeAnswer } from '../../passages/compose-answer.ts';
import { agreeingWith } from './doubted-details.ts';
import type { MetadataEntry } from './metadata-entries.ts';

/**
 * All quotes score alike, so only their order and wording tell them apart.
 */
const answerFrom = (...quotes: readonly string[]) =>
  composeAnswer({
    question: 'What was the total?',
    retrievalConfidence: 1,
    topScore: 1,
    citations: quotes.map((quote) => ({ quote, documentId: 'd', score: 1 })),
  } as unknown as Parameters<typeof composeAnswer>[0]);

const doubted = (metadataValue: string) => [
  { metadataValue, aliases: ['amount'] } as unknown as MetadataEntry,
];

// 8 MYR must match "8.00" despite the different spelling, while 12 MYR is in neither quote.
it.each([
  ['8 MYR', ['Total: 0.46', 'Total (RM) 8.00'], 'Total (RM) 8.00'],
  ['12 MYR', ['Total: 0.46', 'Total (RM) 8.00'], 'Total: 0.46'],
  ['2027-05-14', ['Due 2 May 2027', 'Due 14 May 2027'], 'Due 14 May 2027'],
])('a stored %s that nobody has confirmed chooses among %s', (stored, quotes, expected) => {
  expect(agreeingWith(doubted(stored), answerFrom(...quotes)).answer).toContain(expected);
});
