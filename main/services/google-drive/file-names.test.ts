import { expect, test } from 'vitest';
import { localNameOf } from './file-names.ts';
import { buildListQuery } from './list-query.ts';

test.each([
  ['..', 'application/pdf', 'drive-file.pdf'],
  ['NUL.pdf', 'application/pdf', '_NUL.pdf'],
  ['Q1/Q2 statement.pdf', 'application/pdf', 'Q1_Q2 statement.pdf'],
  ['Resume.docx', 'application/vnd.google-apps.document', 'Resume.docx.pdf'],
  ['photo', 'image/jpeg', 'photo.jpg'],
  ['Invoice 12.2025', 'application/pdf', 'Invoice 12.2025.pdf'],
  ['holiday.heic', 'image/heic', 'holiday.heic'],
  ['photo.JPG', 'image/jpeg', 'photo.JPG'],
  ['a'.repeat(300), 'application/pdf', `${'a'.repeat(180)}.pdf`],
  [`${'a'.repeat(300)}.txt`, 'text/plain', `${'a'.repeat(180)}.txt`],
  ['書'.repeat(150), 'image/png', `${'書'.repeat(78)}.png`],
])('a file named %s (%s) lies here as %s', (name, mimeType, expected) => {
  expect(localNameOf(name, mimeType)).toBe(expected);
});

test('words with quotes are looked for as they stand', () => {
  expect(buildListQuery({ query: "Ada's \\ lease", fileType: ' PDF ' })).toBe(
    "trashed = false and (mimeType = 'application/pdf') and " +
      "(name contains 'Ada\\'s \\\\ lease' or fullText contains 'Ada\\'s \\\\ lease')",
  );
});
