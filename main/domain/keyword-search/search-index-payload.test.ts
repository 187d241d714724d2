import { expect, test } from 'vitest';
import {
  buildSearchIndexPayload,
  type IndexedDocument,
  looksLikeIdentifierFact,
  monthsOf,
  writtenAmounts,
} from './search-index-payload.ts';

const read = (more: Partial<IndexedDocument> = {}): IndexedDocument => ({
  document: { id: 'a', originalName: 'scan.pdf', docType: 'Identity', rawText: 'the text' },
  core: { documentTitle: 'Read title', documentSubtype: 'OTHER' },
  trustedMetadata: {},
  reliability: {},
  facts: [],
  ...more,
});

test('what a person confirmed comes first, while it is active', () => {
  const fields = { documentTitle: { value: 'Confirmed' }, ownerName: { value: 'Ada' } };
  expect(buildSearchIndexPayload(read({ trustedMetadata: { fields } }))).toMatchObject({
    title: 'Confirmed',
    body: 'Ada\nthe text',
  });
  expect(buildSearchIndexPayload(read({ trustedMetadata: { fields, active: false } }))).toMatchObject({
    title: 'Read title',
    body: 'the text',
  });
});

test('every field holds what it is searched for', () => {
  const payload = buildSearchIndexPayload(
    read({
      core: {
        documentSubtype: 'OTHER',
        parties: [{ label: 'Nominee', role: 'nominee', name: 'Bob' }],
        locationDecision: { selected: { value: 'Pune' }, items: [{ label: 'Venue', value: 'Agra' }] },
        primaryIdentifier: { label: 'Passport No', value: 'Z1', key: 'passport_number' },
      },
      reliability: { identifierDecision: { items: [{ label: 'File', value: 'F7' }] } },
      facts: [
        {
          factKey: 'Owner_Name',
          label: 'Document Owner',
          value: 'Ada',
          normalizedValue: 'ada',
          category: 'person',
        },
        {
          factKey: 'primary_location',
          label: 'Place',
          value: 'Pune',
          normalizedValue: 'pune',
          category: 'x',
        },
        { factKey: 'd', label: 'Issued', value: '2024-09-05', normalizedValue: '', category: 'date' },
      ],
    }),
  );
  expect(payload).toMatchObject({
    fileName: 'scan.pdf',
    docType: 'Identity\nOTHER',
    identifiers: 'Passport No\nZ1\npassport_number\nF7',
    dates: 'Issued\n2024-09-05\nSeptember 2024\nSep 2024',
    body: 'Nominee\nnominee\nBob\nAda\nada\nthe text',
  });
  expect(payload.facts.split('\n')).toEqual(expect.arrayContaining(['Ada', 'Pune', 'Venue', 'Agra']));
});

test('an amount is found as screens show it', () => {
  expect(writtenAmounts('3350.5')).toEqual(['3350.50', '3,350.50']);
  expect([...writtenAmounts(''), ...writtenAmounts(null), ...writtenAmounts('n/a')]).toEqual([]);
  const fields = { amount: { value: 3350.5 } };
  expect(buildSearchIndexPayload(read({ trustedMetadata: { fields } })).facts).toContain('3,350.50');
});

test.each([
  [{ label: 'Customer ID' }, true],
  [{ label: 'Reference', factKey: 'ref_no' }, true],
  [{ label: 'Amount paid' }, true],
  [{ label: 'Owner', factKey: 'owner_name' }, false],
])('%j is an identifier: %s', (fact, isIdentifier) => {
  expect(looksLikeIdentifierFact(fact)).toBe(isIdentifier);
});

test('months are named once, and a day past its month belongs to the next', () => {
  expect(monthsOf(['due 2024-09-05', '2024-09-30', null, '2024-13-01', '2024-02-32'])).toEqual([
    'September 2024',
    'Sep 2024',
  ]);
  expect(monthsOf(['2024-02-30'])).toEqual(['March 2024', 'Mar 2024']);
});
