/*
 * Checks the words for a version's reason: a plain code, one tool, two tools joined by "and", a
 * tool that is not in the catalog and a code that nobody knows.
 */
import { expect, test } from 'vitest';
import { describeVersionReason } from './version-reason.ts';

test.each([
  ['before_rerun', 'Before the document was read again'],
  ['toolkit:build', 'Before it was changed in Tools with "Organize pages"'],
  [
    'toolkit:compress+searchable-pdf',
    'Before it was changed in Tools with "Compress" and "Recognize text (OCR)"',
  ],
  ['toolkit:compress+a-tool-of-tomorrow', 'Before it was changed in Tools'],
  ['a_reason_of_tomorrow', 'Earlier file'],
])('the version of the reason %s says: %s', (reason, words) => {
  expect(describeVersionReason(reason)).toBe(words);
});
