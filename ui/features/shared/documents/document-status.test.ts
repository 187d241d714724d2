import { expect, test } from 'vitest';
import { formatFileSize } from '../formats.ts';
import { buildDocumentFileInfoRows } from './document-file-info-dialog.tsx';
import { describeDocumentStatus, describeReadability, documentTypeIcon } from './document-status.ts';
import { documentFormatLabel } from './document-words.ts';

test.each([
  ['Banking', 'account_balance'],
  ['Health Insurance Policy', 'policy'],
  ['Property', 'description'],
  [null, 'description'],
])('a document of the type %s has the icon %s', (docType, icon) => {
  expect(documentTypeIcon({ docType })).toBe(icon);
});

test.each([
  [
    { status: 'queued', pipelineProgress: { currentStageLabel: 'Reading text', percent: 40 } },
    'Reading text · 40%',
  ],
  [{ status: 'extracting', pipelineProgress: { currentStageLabel: 'Details' } }, 'Details'],
  [{ status: 'processing' }, 'Processing'],
  [{ status: 'failed' }, 'Could Not Read'],
  [{ status: 'PASSWORD_REQUIRED ' }, 'Locked'],
  [{ status: 'needs_review' }, 'Readable'],
])('%o reads "%s"', (document, label) => {
  expect(describeReadability({ id: 'd1', ...document }).label).toBe(label);
});

test.each([
  [{ status: 'ready', reviewRequired: true }, 'Review'],
  [{ status: 'error' }, 'Failed'],
  [{ status: 'password_required', reviewRequired: true }, 'Locked'],
  [{ status: 'ready' }, undefined],
  [{ status: 'queued' }, undefined],
])('%o asks the person for "%s"', (document, label) => {
  expect(describeDocumentStatus({ id: 'd1', ...document })?.label).toBe(label);
});

test('formats and sizes are told in few words', () => {
  const names = ['scan.JPEG', 'notes', '.gitignore file', 'a.b/c'];
  expect(names.map((originalName) => documentFormatLabel({ originalName }))).toEqual(['JPG', '', '', 'B/C']);
  expect([0, 999, 999_600, 3_210_000, 48_000_000, -1, null].map(formatFileSize)).toEqual([
    '0 B',
    '999 B',
    '1 MB',
    '3.2 MB',
    '48 MB',
    '',
    '',
  ]);
  expect(
    buildDocumentFileInfoRows({ originalName: 'Will', extension: '', sizeBytes: 10, pageCount: 0 }),
  ).toEqual([
    ['Name', 'Will'],
    ['Size', '10 B'],
  ]);
});
