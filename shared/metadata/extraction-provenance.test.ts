/*
 * Pins down who may overwrite a document's stored values and how the labels of two readings join.
 * Records come in both spellings, column names and camel case, because the functions accept
 * either. The cases are plain data, so none depends on another.
 */
import { expect, test } from 'vitest';
import {
  columnsFromMetadataCore,
  combineSources,
  describeSource,
  isUserAccepted,
  mergeExtraction,
  needsDesktopExtraction,
} from './extraction-provenance.ts';

const REVIEWED = { reviewed_at: '2026-01-01T00:00:00.000Z' };

test.each([
  [{ ...REVIEWED, review_required: 0 }, true],
  [{ ...REVIEWED }, true],
  [{ ...REVIEWED, review_required: ' False ' }, true],
  [{ ...REVIEWED, review_required: 'true' }, false],
  [{ ...REVIEWED, reviewRequired: true }, false],
  [{ review_required: 0, reviewed_at: '' }, false],
  [{ review_required: 0 }, false],
])('%j confirmed by a person: %s', (record, accepted) => {
  expect(isUserAccepted(record)).toBe(accepted);
  // Force overrides the source but not a person's confirmation, which is tested first.
  expect(needsDesktopExtraction({ ...record, extraction_source: 'pending' }, { force: true })).toBe(
    !accepted,
  );
});

test.each([
  ['pending', true, 'Not read yet'],
  ['failed+none', true, 'Not read yet'],
  [null, true, 'Source not recorded'],
  ['local_ai', false, 'Read on your desktop'],
  ['from_the_future', false, 'Read on your desktop'],
  ['cloud_ai+pending', false, 'Read by cloud reading on your phone'],
  ['cloud_ai+local_ai', false, 'Read on your desktop and by cloud reading on your phone'],
])('source %s: the desktop reads it %s, shown as "%s"', (extraction_source, needed, words) => {
  // The issue date matters only to the null source: without a value in the record, that case would
  // be shown as "Not read yet".
  const record = { extraction_source, issue_date: '2026-01-01' };
  expect(needsDesktopExtraction(record)).toBe(needed);
  expect(describeSource(record)).toBe(words);
});

test('a new reading changes what it read differently, and disproves nothing', () => {
  const existing = { amount: 1500, issueDate: '2026-01-01', currency: 'EUR', extractionSource: 'cloud_ai' };
  const incoming = {
    amount: '1500',
    issueDate: '',
    currency: 'USD',
    extractionSource: 'local_ai',
    extractionConfidence: 0.8,
  };
  // As numbers 1500 and '1500' are equal, so the amount is neither kept nor taken. The blank issue
  // date leaves the old one standing, and one kept value is enough for the source to name both
  // readers.
  expect(mergeExtraction(existing, incoming)).toEqual({
    changed: true,
    fields: { currency: 'USD' },
    keptFromExisting: ['issueDate'],
    takenFromIncoming: ['currency'],
    source: 'cloud_ai+local_ai',
    confidence: 0.8,
    reason: 'merged',
  });
  // Zero is a value and not a blank, so it replaces null.
  expect(mergeExtraction({ amount: null }, { amount: 0 }).fields).toEqual({ amount: 0 });
  expect(mergeExtraction({ ...existing, ...REVIEWED }, incoming)).toMatchObject({
    changed: false,
    reason: 'accepted',
  });
});

test('labels join in one order, and another device fills columns with texts and numbers only', () => {
  expect(combineSources('local_ai+cloud_ai', 'cloud_ai')).toBe('cloud_ai+local_ai');
  expect(combineSources('pending', 'none')).toBeNull();
  // The object is dropped, while an empty string is still a text and passes.
  expect(
    columnsFromMetadataCore({ statementStartDate: '2026-01-01', amount: { $ne: 1 }, currency: '' }),
  ).toEqual({ statementPeriodStart: '2026-01-01', currency: '' });
});
