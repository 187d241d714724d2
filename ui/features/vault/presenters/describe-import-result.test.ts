import { expect, test } from 'vitest';
import { describeImportResult } from './describe-import-result.ts';

type Result = Parameters<typeof describeImportResult>[0];
const file = { sourcePath: '/home/ada/a.pdf' };
const imported = (count: number) =>
  Array.from({ length: count }, () => ({
    ...file,
    id: 'd1',
    status: 'queued' as const,
    processingPreference: 'automatic' as const,
  }));
const duplicate = { ...file, reason: 'duplicate' as const, existingDocumentId: 'd0', existingName: 'a.pdf' };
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
    '2 documents added to your vault. 1 is already in your vault.',
  ],
  [{ imported: imported(1) }, ['', 'automatic', 'Receipts'], '1 document added to Receipts.'],
  [
    { imported: imported(2), skipped: [duplicate], notFiled: [{ id: 'd1', ...failure('') }] },
    ['normal', 'automatic', 'Receipts'],
    '2 documents added to Receipts. 1 could not be put in Receipts and is in Vault Home. 1 is already in your vault.',
  ],
  [
    { imported: imported(1) },
    ['critical'],
    '1 document added to your vault. Processing will start automatically when your computer is ready.',
  ],
  [{ imported: imported(1) }, ['critical', 'immediate'], '1 document added to your vault.'],
  [{ skipped: [duplicate] }, [], 'This document is already in your vault.'],
  [
    { imported: imported(1), skipped: [duplicate, { ...duplicate, existingName: 'passport.pdf' }] },
    [],
    '1 document added to your vault. 2 are already in your vault as a.pdf, passport.pdf.',
  ],
  [
    { skipped: [duplicate, { ...duplicate, reason: 'file_put_back', existingName: 'lease.pdf' }] },
    [],
    'lease.pdf has its missing file back. 1 is already in your vault.',
  ],
  [
    {
      imported: imported(1),
      failed: ['Empty.', '', '', 'Too large.', '', '', 'Unknown.', 'Torn.'].map(failure),
    },
    [],
    [
      '1 document added to your vault.',
      'a.pdf: Empty.',
      'a.pdf, a.pdf, a.pdf and 1 more: It could not be imported.',
      'a.pdf: Too large.',
      '2 more could not be imported.',
    ].join('\n'),
  ],
  [
    { blocked: true, failed: [failure('Finish the setup.')] },
    ['', 'automatic', 'Receipts'],
    'Finish the setup.',
  ],
])('%o %o', (result, options, sentence) => {
  expect(describeImportResult({ ...NOTHING, ...result }, ...options)).toBe(sentence);
});
