/*
 * Checks what becomes of a day or an amount that only the model names. The helper reads a text by
 * the rules, takes the issue date out of that reading and blends the model's answer in, so the
 * status depends on what the captions in the text say for the day.
 */
import type { HeuristicExtraction } from '@korvano/shared/metadata/records/heuristic-extraction.ts';
import { expect, test } from 'vitest';
import { readByRules } from '../rules-reading.ts';
import { DEFAULT_METADATA_FOCUS } from '../texts/metadata-focus.ts';
import { blendAnswer } from './blend-answer.ts';
import type { ModelAnswer } from './model-answer.ts';

const LETTER = [
  'Uniwersytet Nadwislanski',
  'Sheet for Asha Rao, kept by Martin Hadley',
  'Journey on 3 March 2026 and back on 9 March 2026',
].join('\n');
const DATED = `${LETTER}\nDate: 14 March 2026`;
/**
 * Reads as 5 April or as 4 May, so even a good caption doesn't settle the day.
 */
const AMBIGUOUS = `${LETTER}\nDate: 05/04/2026`;

const blend = (text: string, answer: ModelAnswer): HeuristicExtraction => {
  // A fixed day keeps the results the same whenever the tests run.
  const today = { year: 2026, month: 7, day: 1 };
  const read = readByRules({ rawText: text, originalName: '', focusLimits: DEFAULT_METADATA_FOCUS, today });
  if (!read.isReadable) throw new Error(read.reason);
  const { dateDecision, ...reading } = read.reading;
  // Value and candidates both go, or the rules' own finding would still stand beside the model's
  // day.
  const issueDate = { ...dateDecision.fields.issueDate, value: null, candidates: [] };
  const undated = { ...dateDecision, fields: { ...dateDecision.fields, issueDate } };
  return blendAnswer(text, { ...reading, providerCandidates: [], dateDecision: undated }, answer);
};

test.each([
  ['its caption says more than any other', DATED, '2026-03-14', 'accepted'],
  ['another day has the better caption', DATED, '2026-03-09', 'needs_review'],
  ['no caption tells one from another', LETTER, '2026-03-09', 'needs_review'],
  ['it can be read in two ways', AMBIGUOUS, '2026-04-05', 'needs_review'],
])('a day that only the model names: %s', (_, text, issueDate, status) => {
  expect(blend(text, { issueDate }).dateDecision.fields.issueDate).toMatchObject({
    value: issueDate,
    status,
  });
});

test('a part of a longer figure is no printed amount', () => {
  const text = `${LETTER}\nPrice 78,00,000`;
  expect(blend(text, { amount: 78 }).financialDecision.items ?? []).not.toContainEqual(
    expect.objectContaining({ amount: 78 }),
  );
});
