import { expect, it } from 'vitest';
import type { IdentifierItem } from '../records/identifier-records.ts';
import { resolvePrimaryIdentifier } from './identifier-resolution.ts';
import { resolvedIdentifiers } from './resolved-decisions.ts';

const judged = (value: string, more: Partial<IdentifierItem> = {}): Partial<IdentifierItem> => ({
  key: 'account_number',
  label: 'Account Number',
  value,
  confidence: 0.8,
  source: 'printed_numbers',
  evidence: `Account ${value}`,
  ...more,
});
const main = (value: string, more: Partial<IdentifierItem> = {}) =>
  judged(value, { isPrimaryDocumentId: true, ...more });

it.each<[string, readonly Partial<IdentifierItem>[], string | undefined]>([
  [
    'the one that people give, however sure the others are',
    [judged('448812', { confidence: 1 }), main('771204')],
    '771204',
  ],
  [
    'what a zone proves before what was judged',
    [main('K1234567', { confidence: 1 }), main('K1234561', { source: 'mrz_document_structure' })],
    'K1234561',
  ],
  ['what a person said', [main('771204'), judged('771205', { source: 'trusted_metadata_v1' })], '771205'],
  ['nothing that is unsure', [main('771204', { status: 'needs_review' })], undefined],
  ['no day', [main('2024-01-31')], undefined],
  ['no placeholder', [main('0000 0000')], undefined],
])('takes %s', (_, items, value) => {
  const resolution = resolvePrimaryIdentifier(items);
  expect([resolution.selected?.value, resolution.reviewRequired]).toEqual([value, false]);
});

it('shows all numbers that are surely the holder’s, also two of one kind', () => {
  const items = [judged('448812'), main('771204'), judged('990011', { status: 'needs_review' })];
  const { primaryIdentifier, identifierDecision } = resolvedIdentifiers(
    undefined,
    resolvePrimaryIdentifier(items),
  );
  expect(primaryIdentifier?.value).toBe('771204');
  expect(identifierDecision.items?.map(({ value }) => value)).toEqual(['771204', '448812']);
  expect(identifierDecision.rejected?.map(({ value }) => value)).toEqual(['990011']);
});
