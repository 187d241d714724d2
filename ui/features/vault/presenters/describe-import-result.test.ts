import { expect, test } from 'vitest';
import { describeImportResult } from './describe-import-result.ts';

type Result = Parameters<typeof describeImportResult>[0];
const file = { sourcePath: '/a.pdf' };
const imported = (count: number) =>
  Array.from({ length: count }, () => ({
    ...file,
    id: 'd1',
    status: 'queued' as const,
    processingPreference: 'automatic' as const,
  }));
const duplicate = { ...file, reason: 'duplicate' as const, existingDocumentId: 'd0', existingName: 'a' };
const failure = (error: string) => ({ ...file, error });
const NOTHING: Result = { imported: [], skipped: [], failed: [], notFiled: [], blocked: false };

test.each<
  [
    Partial<Result>,
    Parameters<typeof describeImportResult> extends [unknown, ...infer Rest] ? Rest : never,
    string,
  ]
>([
  [
    { imported: imported(2), skipped: [duplicate] },
    [],
    'Queued 2 file(s) for processing. 1 duplicate file(s) skipped.',
  ],
  [{ imported: imported(1) }, ['', 'automatic', 'Receipts'], '1 document imported to Receipts.'],
  [
    { imported: imported(2), skipped: [duplicate], notFiled: [{ id: 'd1', ...failure('') }] },
    ['normal', 'automatic', 'Receipts'],
    '2 documents imported to Receipts. 1 could not be put in Receipts and is in Vault Home. 1 duplicate file(s) skipped — already in your vault.',
  ],
  [
    { imported: imported(1) },
    ['critical'],
    '1 file(s) added to your vault. Processing will start automatically when your computer is ready.',
  ],
  [{ imported: imported(1) }, ['critical', 'immediate'], 'Queued 1 file(s) for processing.'],
  [
    { failed: [failure('This file is empty.'), failure('')] },
    [],
    'Queued 0 file(s) for processing. 2 failed (This file is empty.).',
  ],
  [{ failed: [failure('')] }, [], 'Queued 0 file(s) for processing. 1 failed.'],
  [
    { blocked: true, failed: [failure('Finish the setup.')] },
    ['', 'automatic', 'Receipts'],
    'Finish the setup.',
  ],
])('%o %o', (result, options, sentence) => {
  expect(describeImportResult({ ...NOTHING, ...result }, ...options)).toBe(sentence);
});
