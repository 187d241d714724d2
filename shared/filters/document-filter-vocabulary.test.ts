/*
 * Checks how loosely written filter values are brought to one form and how that form finds its
 * label.
 */
import { expect, test } from 'vitest';
import {
  formatMultiValue,
  labelFor,
  modifiedWindowDays,
  parseMultiValue,
  statusSlug,
} from './document-filter-vocabulary.ts';

// Only the comma text loses duplicates; a list keeps its repeated "Tax" and drops just the blank
// entry.
test.each([
  ['Insurance, Tax,,Insurance', ['Insurance', 'Tax'], 'Insurance,Tax'],
  ['ALL', [], 'all'],
  ['  ', [], 'all'],
  [undefined, [], 'all'],
  [['Tax', ' ', 'Legal', 'Tax'], ['Tax', 'Legal', 'Tax'], 'Tax,Legal,Tax'],
])('%j asks for %j', (stored, values, text) => {
  expect(parseMultiValue(stored)).toEqual(values);
  expect(formatMultiValue(stored)).toBe(text);
});

test('a window of days is read in both of its forms', () => {
  expect(['30d', '30', ' 365D '].map(modifiedWindowDays)).toEqual([30, 30, 365]);
  // Zero and negative counts restrict nothing, like text that is no number.
  expect(['any', 'all', '', '0', '-7', 'abc', null].map(modifiedWindowDays)).toEqual(Array(7).fill(null));
});

// "90d" finds its label by the day count 90; 45 days match no window, so the text comes back
// unchanged, as it does for an unknown dimension.
test.each([
  ['modified', '90d', 'Last 90 days'],
  ['modified', '45', '45'],
  ['status', 'needs_review', 'Details to Confirm'],
  ['expiry', 'soon', '31–90 days'],
  ['type', 'Tax', 'Tax'],
  ['colour', 'red', 'red'],
])('%s %s reads %s', (dimension, value, label) => {
  expect(labelFor(dimension, value)).toBe(label);
});

test('a status is stored as a slug', () => {
  expect([' Needs-Review ', 'OCR processing'].map(statusSlug)).toEqual(['needs_review', 'ocr_processing']);
});
