/*
 * Checks how the rows of a review are built, judged, saved, rebased and restored, with
 * `sampleDetail` as the document behind them. `pairs` holds its rows as they stand before any
 * edit, while `changed` and `own` derive edited and added ones without altering it. Where saving
 * is tested, the edited rows go to `buildReviewUpdatesFromPairs` together with the earlier ones,
 * because only the difference between them shows what the person did.
 */
import type { MetadataPreview } from '@korvano/shared/metadata/records/metadata-preview.ts';
import { describe, expect, it } from 'vitest';
import { sampleDetail } from '../../../testing/sample-detail.ts';
import { buildMetadataDisplayModel } from '../details/metadata-display.ts';
import { buildFallbackSnapshot } from '../overview/fallback-snapshot.ts';
import { findPairProblems } from './check-review.ts';
import {
  buildConfirmation,
  buildCustomPair,
  buildMetadataPairs,
  buildReviewUpdatesFromPairs,
  type MetadataPair,
} from './metadata-pairs.ts';
import { findMissingFields } from './missing-fields.ts';
import { buildNumberPairs } from './number-pairs.ts';
import { rebasePairs } from './rebase-pairs.ts';
import { readReviewDraft } from './review-draft.ts';

const pairs = buildMetadataPairs(sampleDetail());
/**
 * Returns the rows unchanged when none has this `fieldKey`, so a misspelt key would quietly test a
 * review without edits.
 */
const changed = (fieldKey: string, members: Partial<MetadataPair>) =>
  pairs.map((pair) => (pair.fieldKey === fieldKey ? { ...pair, ...members } : pair));
/**
 * The index serves as id and as name, which keeps a long series of these rows distinct.
 */
const own = (index: number) => ({ ...buildCustomPair(`${index}`), key: `Note ${index}`, value: 'yes' });

describe('the rows of a review', () => {
  it('hold what is known', () => {
    // A known field without a value gets no row, as the missing owner shows, but a detail of the
    // person's own keeps its row even when it is empty.
    const detail = sampleDetail({
      ownerName: null,
      customMetadata: [{ label: 'Garage', value: '', type: 'text' }],
    });
    // The order counts as well. The amount is text here, and the number goes by its own label
    // instead of a general one.
    expect(buildMetadataPairs(detail).map(({ key, value }) => `${key}: ${value}`)).toEqual([
      'Document Title: Motor Policy',
      'Document Type: Insurance',
      'Issuer / Provider: Evergreen Mutual',
      'Expiry Date: 2027-02-15',
      'Amount: 742',
      'Currency: USD',
      'Policy Number: EMA-4471',
      'Garage: ',
    ]);
  });

  it('tell the last day to pay a bill and its sum once, by the names that the page has for them', () => {
    const day = '2027-02-15';
    const detail = sampleDetail({ expiryDate: null, paymentDueDate: day });
    const fact = (factKey: string, label: string, value: string) => ({
      factKey,
      label,
      value,
      confidence: 0.9,
    });
    // Both repeat what the detail holds already, the day to pay and the sum of 742, so a second
    // row for either would be a duplicate.
    const facts = [
      fact('payment_due_date', 'Payment Due Date', day),
      fact('total_due', 'Total Due', `${detail.amount}`),
    ];
    const preview = { ...buildFallbackSnapshot(detail), facts } as unknown as MetadataPreview;
    const bill = { ...detail, metadataPreview: preview };
    const { confidenceGroups } = buildMetadataDisplayModel({ detail: bill, metadataPreview: preview });
    // Rows of every confidence group are put together, so a duplicate is found even if it lands in
    // another group than the first.
    const labels = Object.values(confidenceGroups).flatMap((rows) => rows.map(({ label }) => label));
    // The pattern would also catch "Total Due" or an expiry date, so the single match proves that
    // neither is shown.
    expect(labels.filter((label) => /due|expiry/i.test(label))).toEqual(['Payment Due']);
  });

  // The last two cases differ only in the day: the same day written in words is folded into one
  // row, while another day stands beside it as a statement of its own.
  it.each([
    ['read', '2027-02-15', ['Payment Due']],
    ['as a model wrote it', '15 February 2027', ['Payment Due']],
    ['entered by the person', '15 February 2027', ['Payment Due']],
    ['entered by the person', '2027-03-01', ['Payment Due', 'Payment Due Date']],
  ])('name a day to pay once, though it is known again, %s: %s', (origin, value, names) => {
    const label = 'Payment Due Date';
    const isOwn = origin === 'entered by the person';
    const known = sampleDetail({
      paymentDueDate: '2027-02-15',
      customMetadata: isOwn ? [{ label, value, type: 'text' }] : [],
    });
    // The page tells of no day in doubt that has passed.
    const detail = { ...known, paymentDueDate: null };
    const facts = isOwn ? [] : [{ factKey: 'kv_due', label, value, category: 'key_value', confidence: 0.9 }];
    const preview = { ...buildFallbackSnapshot(detail), facts } as unknown as MetadataPreview;
    const { reviewFields } = buildMetadataDisplayModel({ detail, metadataPreview: preview });
    const shown = reviewFields.map((row) => row.label).filter((name) => /due/i.test(name));
    // Sorted, so the order of the rows on the page plays no part.
    expect(shown.sort()).toEqual(names);
    // The person's own detail keeps its row in the review even where the page tells the day once.
    // Without such a detail, no row bears this label.
    expect(buildMetadataPairs(detail).filter(({ key }) => key === label)).toHaveLength(isOwn ? 1 : 0);
  });

  it('claim only what the person changed, removed or declared absent', () => {
    // One edit of each kind: the provider is corrected, the currency row is deleted, and an issue
    // date that had no row is declared absent.
    const edited = changed('providerName', { value: 'Evergreen Mutual Insurance' })
      .filter(({ fieldKey }) => fieldKey !== 'currency')
      .concat({ ...buildCustomPair('a'), fieldKey: 'issueDate', key: 'Issue Date', notPresent: true });
    const updates = buildReviewUpdatesFromPairs(edited, pairs);
    // Provenance also lists untouched fields, with `userEdited` false, so only those marked true
    // are claims.
    const claimed = Object.entries(updates.fieldProvenance ?? {}).filter(([, { userEdited }]) => userEdited);
    expect(claimed.map(([key]) => key)).toEqual(['providerName']);
    // A cleared field has no word on its origin: that makes it the person's own.
    expect(updates).toMatchObject({ currency: null, issueDate: null });
    expect(updates.fieldProvenance).not.toHaveProperty('currency');
    expect(updates.fieldProvenance).not.toHaveProperty('issueDate');
    // A field that was and stays empty may still be found by a later reading.
    expect(updates).not.toHaveProperty('renewalDate');
    // Both cleared fields are sent as null; this state is what tells "not on the document" from a
    // value that was merely deleted.
    expect(updates.fieldStates).toEqual({ issueDate: { state: 'not_present' } });
    // Without the earlier rows there is nothing to compare with, so nothing is said about who
    // changed what.
    expect(buildReviewUpdatesFromPairs(pairs)).not.toHaveProperty('fieldProvenance');
  });

  it('refuse a further number that was deleted or corrected, and keep the right one as a detail of the person', () => {
    const detail = sampleDetail();
    // Category and source are chosen to pass the filter that `buildNumberPairs` applies to facts.
    const number = (label: string, value: string) => ({
      label,
      value,
      category: 'identifier',
      source: 'rules',
    });
    // Five numbers, two of them repeats: "VET-4471" is the license number in another spelling, and
    // the policy number is the document's primary one.
    const metadataPreview = {
      ...buildFallbackSnapshot(detail),
      additionalIdentifiers: [number('License Number', 'VET 4471'), number('VIN', 'KNDJ23')],
      facts: [
        number('License No', 'VET-4471'),
        number('Policy Number', detail.primaryIdentifierValue ?? ''),
        number('Customer Number', 'C-1'),
      ],
    } as unknown as MetadataPreview;
    const numbers = buildNumberPairs({ ...detail, metadataPreview });
    // Three rows remain. The license goes by "License Number" and not "License No", because
    // additional identifiers are taken before facts.
    expect(numbers.map(({ key }) => key)).toEqual(['License Number', 'VIN', 'Customer Number']);
    const before = [...pairs, ...numbers];
    const [license, vin, customer] = numbers;
    // Compares with the same `before` each time, so a number that is not passed in counts as
    // deleted.
    const save = (...rows: readonly (MetadataPair | undefined)[]) =>
      buildReviewUpdatesFromPairs([...pairs, ...rows.filter((row) => row !== undefined)], before);
    // All three numbers are as they were read, so neither a refusal nor a custom detail is sent.
    const untouched = save(license, vin, customer);
    expect([untouched.refusedNumbers, untouched.customMetadata]).toEqual([undefined, undefined]);
    // The license is left out, one digit of the VIN is corrected, and the customer number stays as
    // it was.
    const updates = save(vin && { ...vin, value: 'KNDJ24' }, customer);
    // A correction refuses the number as it was read, KNDJ23, and keeps KNDJ24 as the person's own
    // detail. A deletion only refuses.
    expect(updates.refusedNumbers).toEqual(['VET 4471', 'KNDJ23']);
    expect(updates.customMetadata).toContainEqual({ key: 'VIN', value: 'KNDJ24', type: 'string' });
    // An untouched number must not turn into a detail of the person's own just because the others
    // were edited.
    expect(updates.customMetadata).not.toContainEqual(expect.objectContaining({ key: 'Customer Number' }));
  });

  // Each case gives a name, the rows and a part of the expected message; an empty text means that
  // the rows are accepted. The limits are tried on both sides where it matters: a name of 120
  // characters passes and one of 121 does not.
  it.each([
    ['an amount beside a count', changed('amount', { value: '2 x 45.00' }), 'Enter Amount as one sum'],
    ['an amount without figures', changed('amount', { value: 'a lot' }), 'Enter Amount in figures'],
    ['an amount as printed', changed('amount', { value: '1.234,50 €' }), ''],
    ['a currency that is none', changed('currency', { value: 'dollars' }), 'Enter Currency as three letters'],
    ['a type that there is not', changed('docType', { value: 'Recipe' }), 'Document Type is one of these'],
    [
      'a date in words',
      changed('expiryDate', { value: 'next May', type: 'string' }),
      'Expiry Date is a date',
    ],
    ['a number without a name', changed('primaryIdentifier', { key: ' ' }), 'Name this number'],
    ['a detail without a name', [{ ...own(1), key: '' }], 'Give this detail a name'],
    ['a name alone', [{ ...own(1), value: '' }], 'Enter what Note 1 is'],
    ['a value that reads as none', [{ ...own(1), value: '-' }], 'Enter what Note 1 is'],
    ['a name as long as there is room', [{ ...own(1), key: 'x'.repeat(120) }], ''],
    ['a longer name', [{ ...own(1), key: 'x'.repeat(121) }], 'at most 120 characters. This one has 121'],
    ['a value beyond its limit', [{ ...own(1), value: 'x'.repeat(241) }], 'at most 240 characters'],
    ['an empty row', [{ ...own(1), key: '', value: '' }], ''],
    ['41 own details', Array.from({ length: 41 }, (_, index) => own(index)), 'Delete 1 to save the others'],
  ])('are refused before the vault would drop something: %s', (_name, rows, problem) => {
    const messages = [...findPairProblems(rows).values()].map(({ message }) => message);
    // An empty expectation needs a pattern of its own, since an empty regular expression would
    // match any message and the accepted cases could not fail.
    expect(messages.join()).toMatch(problem ? new RegExp(problem) : /^$/);
  });

  it("keep a field whose name is missing, and a number's new name", () => {
    const updates = buildReviewUpdatesFromPairs(
      pairs.map((pair) => {
        // The name of a fixed field is only its caption: the value is still saved under its
        // `fieldKey`, and the field doesn't count as edited. The name of a number is saved data,
        // so changing it does count.
        if (pair.fieldKey === 'expiryDate') return { ...pair, key: '' };
        return pair.fieldKey === 'primaryIdentifier' ? { ...pair, key: 'Contract No.' } : pair;
      }),
      pairs,
    );
    expect(updates).toMatchObject({
      expiryDate: '2027-02-15',
      primaryIdentifierLabel: 'Contract No.',
      primaryIdentifierValue: 'EMA-4471',
      fieldProvenance: { primaryIdentifierLabel: { userEdited: true }, expiryDate: { userEdited: false } },
    });
  });
});

// Every id is passed twice, so the expected lists also prove that no field is offered more than
// once. One id may stand for two fields, as the statement period does.
it.each([
  ['missing_ownerOrProvider', ['ownerName']],
  ['missing_policyIdentifier', ['primaryIdentifier']],
  ['missing_statementPeriod', ['statementStartDate', 'statementEndDate']],
])('%s is filled in through the fields %j', (id, keys) =>
  expect(findMissingFields([id, id]).map(({ fieldKey }) => fieldKey)).toEqual(keys),
);

it('a reading that ends during a review changes only the rows that the person left alone', () => {
  // What the new reading says: another title and provider, an issue date that was not there
  // before, and no expiry date any more.
  const known = buildMetadataPairs(
    sampleDetail({
      customMetadata: [],
      issueDate: '2026-02-15',
      documentTitle: 'Car Policy',
      providerName: 'Evergreen Ltd',
      ownerName: 'M. Castillo',
      expiryDate: null,
    }),
  );
  // Meanwhile the person has corrected the provider, deleted the owner, added an empty issue date
  // and written a note. The date row takes the id `field_issueDate` in place of "a", because
  // rebasing matches rows by id alone.
  const edited = changed('providerName', { value: 'Evergreen' })
    .filter(({ fieldKey }) => fieldKey !== 'ownerName')
    .concat(
      { ...buildCustomPair('a'), id: 'field_issueDate', fieldKey: 'issueDate', key: 'Issue Date' },
      own(1),
    );
  // Rows left alone follow the new reading, so the title changes and the expiry date goes.
  // "Evergreen" stands against "Evergreen Ltd", and the deleted owner doesn't return, because its
  // id was among the earlier rows. The waiting issue date takes the value that was read.
  expect(rebasePairs(edited, pairs, known).map(({ key, value }) => `${key}: ${value}`)).toEqual([
    'Document Title: Car Policy',
    'Document Type: Insurance',
    'Issuer / Provider: Evergreen',
    'Amount: 742',
    'Currency: USD',
    'Policy Number: EMA-4471',
    'Issue Date: 2026-02-15',
    'Note 1: yes',
  ]);
});

it("a confirmation makes everything shown the person's own, and says nothing of any other field", () => {
  // This `buildConfirmation` comes from `metadata-pairs.ts` and is told which fields were shown;
  // the one in `review-values.ts` takes only the document.
  const shown = new Set([
    'documentTitle',
    'providerName',
    'ownerName',
    'expiryDate',
    'amount',
    'primaryIdentifier',
  ]);
  // The currency comes along though it is not in `shown`, and the one key for the number yields
  // its label and its value. The document type is known but was not shown, so it is left out.
  expect(buildConfirmation(sampleDetail({ customMetadata: [] }), shown)).toEqual({
    documentTitle: 'Motor Policy',
    providerName: 'Evergreen Mutual',
    ownerName: 'Martin Castillo',
    expiryDate: '2027-02-15',
    amount: '742',
    currency: 'USD',
    primaryIdentifierLabel: 'Policy Number',
    primaryIdentifierValue: 'EMA-4471',
  });
});

it('rows that an earlier build has kept are read, and those of an unknown one are left alone', () => {
  // Has only four members, as a kept row with fewer of them might. `whole` is the same row with
  // the rest filled in from an empty custom pair.
  const row = { id: 'field_providerName', key: 'Issuer', value: 'Evergreen', fieldKey: 'providerName' };
  const whole = { ...buildCustomPair(''), ...row };
  expect(readReviewDraft({ baseline: [row], pairs: [row] })).toEqual({ baseline: [whole], pairs: [whole] });
  // Null, plain text and an object without `baseline` and `pairs` must all give null instead of
  // throwing.
  for (const unknown of [null, 'text', { rows: [row] }]) expect(readReviewDraft(unknown)).toBeNull();
});
