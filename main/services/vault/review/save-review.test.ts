import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { ContentOf } from '@korvano/shared/metadata/notes.ts';
import { mergeMetadataCore, withProvenance } from '@korvano/shared/sync/metadata-tier.ts';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { resolveDocumentMetadata } from '../../../domain/resolved-metadata.ts';
import { computeReviewDecision } from '../../../domain/review-decision.ts';
import { DocumentMetadataPreviewService } from '../../document-metadata-preview/document-metadata-preview-service.ts';
import { type Reading, storeReliability } from '../../readings/stored-reading.ts';
import { VaultOnDisk } from '../../testing/vault-on-disk.ts';
import { normalizeCustomMetadataRows } from './custom-metadata.ts';

let folder: string;
let vault: VaultOnDisk;
let id: string;
beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'save-review-'));
  vault = new VaultOnDisk(folder);
  const path = join(folder, 'Home_loan-statement.txt');
  writeFileSync(path, 'Loan statement');
  id = (await vault.service.importService.importFiles([path])).imported[0]?.id ?? '';
  storeReading();
});
afterEach(() => {
  vault.close();
  rmSync(folder, { recursive: true });
});

const content = <Type extends string>(type: Type): ContentOf<Type> =>
  vault.store.annotationOf(id, type) ?? ({} as ContentOf<Type>);
const factsOf = () =>
  Object.fromEntries(vault.store.listDocumentFacts(id).map(({ factKey, value }) => [factKey, value]));
/** The words of some rows. Their ids, times and counts of days hold any digits by chance. */
const wordsOf = (rows: readonly { label: unknown; value: unknown }[]) =>
  rows.flatMap(({ label, value }) => [label, value]).join('\n');
const save = (updates: object) => vault.service.approveDocument(id, updates);

const date = (value: string) => ({ value, status: 'accepted', confidence: 0.9 });
const READING = {
  documentTitle: 'Loan Account Statement',
  documentTitleSource: 'filename_fallback',
  documentTitleConfidence: 0.38,
  ownerName: 'Jhon Smith',
  ownerDecision: { value: 'Jhon Smith', status: 'accepted' },
  partyDecision: { items: [{ role: 'account_holder', value: 'Jhon Smith' }], primaryDisplay: 'Jhon Smith' },
  providerName: 'Northern Bank',
  primaryIdentifier: { label: 'Loan Number', value: 'LN-4471' },
  primaryIdentifierValue: 'LN-4471',
  primaryLocation: '4 Mill Lane',
  locationDecision: { selected: { value: '4 Mill Lane' } },
  issueDate: '2026-01-31',
  expiryDate: '2030-01-31',
  dateOfBirth: '1980-05-04',
  amount: 1200,
  currency: 'GBP',
  focus: { text: 'Loan statement' },
  source: 'heuristic',
  confidence: 0.8,
};

function storeReading(): void {
  vault.store.updateDocumentStatus(id, 'needs_review', {
    docType: 'Banking',
    providerName: 'Northern Bank',
    issueDate: '2026-01-31',
    expiryDate: '2030-01-31',
    amount: 1200,
    currency: 'GBP',
    extractionSource: 'heuristic',
    reviewRequired: true,
  });
  vault.store.upsertDocumentAnnotation(
    id,
    'metadata_core_v1',
    withProvenance(READING, { tier: 1, sequence: 1, deviceId: 'desktop' }),
  );
  vault.store.upsertDocumentAnnotation(id, 'extraction_reliability_v1', {
    dates: { fields: { issueDate: date('2026-01-31'), expiryDate: date('2030-01-31') } },
    identifiers: {
      items: [
        { key: 'loan_number', label: 'Loan Number', value: 'LN 4471', status: 'accepted' },
        { key: 'customer_number', label: 'Customer Number', value: 'C-9', status: 'accepted' },
      ],
    },
    owner: READING.ownerDecision,
    location: READING.locationDecision,
    financial: { amount: 1200, items: [{ amount: 1200 }, { amount: 75 }] },
  });
  const fact = (factKey: string, category: string, value: string) => ({
    factKey,
    label: factKey,
    value,
    category,
    source: 'heuristic',
  });
  vault.store.replaceDocumentFacts(id, [
    fact('person_name', 'person', 'Jhon Smith'),
    fact('expiry_date', 'date', '2030-01-31'),
    fact('loan_number', 'identifier', 'LN-4471'),
    fact('customer_number', 'identifier', 'C-9'),
    fact('property_address', 'property', '4 Mill Lane'),
    ...Array.from({ length: 120 }, (_, index) => fact(`charge_${index}`, 'charge', `Charge ${index}`)),
  ]);
}

/** What the detail and the preview would show. */
function shown() {
  const reliability = content('extraction_reliability_v1');
  const document = vault.store.getDocument(id);
  const options = {
    metadataCore: content('metadata_core_v1'),
    trustedMetadata: content('trusted_metadata_v1'),
    dateDecision: reliability['dates'],
    identifierDecision: reliability['identifiers'],
    ownerDecision: reliability['owner'],
    locationDecision: reliability['location'],
    documentFacts: vault.store.listDocumentFacts(id),
  };
  const preview = new DocumentMetadataPreviewService().buildPreviewFromDocument(document, options);
  return { preview, values: resolveDocumentMetadata({ document, ...options }).values };
}

test('a type and a currency in the person’s own words mean the same wherever they are kept', () => {
  const understood = { docType: 'Identity', currency: 'INR' };
  expect(save({ docType: 'Passport', currency: '₹' })).toMatchObject(understood);
  expect(content('metadata_core_v1')).toMatchObject(understood);
  expect(content('trusted_metadata_v1')['fields']).toMatchObject({
    docType: { value: 'Identity' },
    currency: { value: 'INR' },
  });
});

test('a corrected value replaces the old one wherever it was kept', () => {
  const approved = save({
    ownerName: 'John Smith',
    primaryIdentifierLabel: 'Loan Number',
    primaryIdentifierValue: 'LN-4477',
    expiryDate: '2031-01-31',
    documentTitle: 'My mortgage',
  });
  expect(approved).toMatchObject({ status: 'ready', reviewRequired: false, expiryDate: '2031-01-31' });
  expect(approved?.reviewedAt).toBeTruthy();
  expect(content('metadata_core_v1')).toMatchObject({
    ownerName: 'John Smith',
    partyDecision: { primaryDisplay: 'John Smith' },
    documentTitle: 'My mortgage',
    documentTitleSource: 'manual_review',
    source: 'manual_review',
    focus: READING.focus,
  });
  expect(content('trusted_metadata_v1')['fields']).toMatchObject({
    ownerName: { value: 'John Smith', source: 'manual_review' },
    documentTitle: { value: 'My mortgage' },
  });
  // What was never sent stays as it was, and nobody's word.
  expect(approved).toMatchObject({ providerName: 'Northern Bank', issueDate: '2026-01-31' });
  expect(content('metadata_core_v1')).toMatchObject({ dateOfBirth: '1980-05-04' });
  expect(content('trusted_metadata_v1')['fields']).not.toHaveProperty('dateOfBirth');
  const facts = wordsOf(vault.store.listDocumentFacts(id, 500));
  for (const former of ['Jhon', '4471', '2030-01-31']) expect(facts).not.toContain(former);
  // Every fact that is no review's stays, however many there are.
  expect(facts).toContain('Charge 119');
  expect(facts).toContain('C-9');

  const { preview, values } = shown();
  expect(values).toMatchObject({ ownerName: 'John Smith', primaryIdentifierValue: 'LN-4477' });
  expect(preview.identifiers[0]?.value).toBe('LN-4477');
  expect(wordsOf([...preview.keyFacts, ...preview.importantDates])).not.toMatch(/Jhon|4471|2030/);
  expect(vault.store.listAuditLog()[0]).toMatchObject({ eventType: 'trusted_metadata_saved' });
});

test('a corrected amount is corrected under its other name too, and no less certain one takes that', () => {
  const rent = { role: 'rent', label: 'Rent' };
  vault.store.upsertDocumentAnnotation(id, 'extraction_reliability_v1', {
    financial: {
      amount: 1200,
      items: [
        { ...rent, amount: 1200, confidence: 1 },
        { ...rent, amount: 2400, confidence: 0.83 },
        { role: 'fee', label: 'Fee', amount: 75, confidence: 0.6 },
      ],
    },
  });
  vault.store.replaceDocumentFacts(id, [
    { factKey: 'rent', label: 'Rent', value: '1200 GBP', normalizedValue: '1200', category: 'financial' },
    { factKey: 'fee', label: 'Fee', value: '120.0 GBP', normalizedValue: '120.0', category: 'financial' },
  ]);
  save({ amount: 1200 });
  expect(factsOf()).toMatchObject({ rent: '1200 GBP', amount: '1200' });
  save({ amount: 1350 });
  expect(factsOf()).toEqual({ rent: '1350 GBP', fee: '120.0 GBP', amount: '1350' });
  save({ currency: 'EUR' });
  expect(factsOf()).toMatchObject({ rent: '1350 EUR', fee: '120.0 GBP', amount: '1350 EUR' });
  expect(content('extraction_reliability_v1')).toMatchObject({
    financial: { amount: 1350, items: [{ amount: 75 }] },
  });
});

test('what a person clears stays cleared, also when the document is read again', () => {
  const cleared = [
    'ownerName',
    'primaryIdentifierValue',
    'primaryLocation',
    'expiryDate',
    'dateOfBirth',
    'amount',
  ] as const;
  save(Object.fromEntries(cleared.map((key) => [key, ''])));
  const isGone = () => {
    const { preview, values } = shown();
    for (const key of cleared) expect(values[key] ?? '').toBe('');
    expect(preview.identifiers).toEqual([]);
    const words = wordsOf([...preview.keyFacts, ...preview.importantDates]);
    expect([words, preview.primaryLocation].join()).not.toMatch(/Jhon|4471|2030|Mill Lane|1980/);
  };
  isGone();
  expect(factsOf()).not.toMatchObject({ owner_name: expect.anything() });
  const withoutCleared = {
    identifiers: { items: [{ value: 'C-9' }] },
    financial: { amount: null, items: [{ amount: 75 }] },
    owner: null,
  };
  expect(content('extraction_reliability_v1')).toMatchObject(withoutCleared);

  const later = withProvenance(READING, { tier: 2, sequence: 9, deviceId: 'desktop' });
  const merged = mergeMetadataCore(content('metadata_core_v1'), later) ?? {};
  vault.store.upsertDocumentAnnotation(id, 'metadata_core_v1', merged);
  storeReliability(vault.store, id, {
    extraction: {
      ...READING,
      dateDecision: { fields: { expiryDate: date('2030-01-31') } },
      identifierDecision: { items: [{ value: 'LN 4471' }, { value: 'C-9' }] },
      financialDecision: { amount: 1200, items: [{ amount: 1200 }, { amount: 75 }] },
    } as unknown as Reading,
    decision: computeReviewDecision({ extractionConfidence: 0.8, extractionSource: 'heuristic' }),
    reviewRequired: false,
  });
  isGone();
  expect(content('extraction_reliability_v1')).toMatchObject(withoutCleared);
});

test('a value that was only sent along changes nothing, and takes no confirmation away', () => {
  const sentAlong = { ownerName: { userEdited: false }, providerName: { userEdited: false } };
  const fields = () => content('trusted_metadata_v1')['fields'];
  save({
    ownerName: 'John Smith',
    providerName: 'Northern Bank',
    fieldProvenance: { providerName: sentAlong.providerName },
  });
  expect(fields()).toMatchObject({ ownerName: { value: 'John Smith' } });
  expect(fields()).not.toHaveProperty('providerName');
  save({ ownerName: 'Other', providerName: 'Northern Bank', fieldProvenance: sentAlong });
  expect(fields()).toMatchObject({ ownerName: { value: 'John Smith' } });
  expect(content('metadata_core_v1')).toMatchObject({ ownerName: 'John Smith' });
});

test('what an early build noted as confirmed outlives a save of something else', () => {
  vault.store.upsertDocumentAnnotation(id, 'trusted_metadata_v1', {
    overrides: { ownerName: { value: 'Asha Rao' } },
  });
  save({ amount: 1100 });
  expect(content('trusted_metadata_v1').fields).toMatchObject({
    ownerName: { value: 'Asha Rao' },
    amount: { value: 1100 },
  });
});

test('another type of paper should show other details', () => {
  const core = {
    ...content('metadata_core_v1'),
    documentProfile: { id: 'bank_statement', label: 'Statement' },
  };
  vault.store.upsertDocumentAnnotation(id, 'metadata_core_v1', { ...core, docType: 'Banking' });
  save({ docType: 'Insurance' });
  expect(shown().preview.documentProfile).toMatchObject({ id: 'insurance_policy' });
});

test('a typed sum is read as the paper writes its sums, and one that was not changed is not read anew', () => {
  save({ amount: '1.250', currency: 'EUR' });
  expect(vault.store.getListedDocument(id)).toMatchObject({ amount: 1250, currency: 'EUR' });
  for (const [amount, kept] of [
    [1.255, 1.255],
    ['1,250.50', 1250.5],
  ] as const) {
    vault.store.deleteDocumentAnnotationByType(id, 'trusted_metadata_v1');
    vault.store.upsertDocumentAnnotation(id, 'metadata_core_v1', { ...READING, amount, currency: 'EUR' });
    expect(save({ amount: `${amount}` })?.amount).toBe(kept);
  }
});

test.each([
  ['EUR 1.250', 'GBP', 'EUR', 1250],
  ['€1,250.00', 'GBP', 'EUR', 1250],
  ['1250 USD', 'GBP', 'USD', 1250],
  ['1.250 Euro', 'GBP', 'EUR', 1250],
  ['1250', 'GBP', 'GBP', 1250],
  ['$1,250', 'AUD', 'AUD', 1250],
  ['US$1,250', 'AUD', 'USD', 1250],
])('%j typed on a paper in %s is a sum in %s', (typed, paper, currency, amount) => {
  vault.store.upsertDocumentAnnotation(id, 'metadata_core_v1', { ...READING, currency: paper });
  // The editor sends the row of the currency along.
  const fieldProvenance = { amount: { userEdited: true }, currency: { userEdited: false } };
  save({ amount: typed, currency: paper, fieldProvenance });
  expect(vault.store.getListedDocument(id)).toMatchObject({ amount, currency });
  expect(content('metadata_core_v1')).toMatchObject({ amount, currency });
});

test('a currency that was corrected beside the sum holds against the one typed there', () => {
  save({ amount: '€1,250', currency: 'CHF' });
  expect(vault.store.getListedDocument(id)).toMatchObject({ amount: 1250, currency: 'CHF' });
});

test('a save that leaves out the number keeps its facts, and the details of the person', () => {
  save({ customMetadata: [{ label: 'Drawer', value: 'Blue' }], rejectedCandidates: { ownerName: ['Bank'] } });
  const kept = { loan_number: 'LN-4471', customer_number: 'C-9', custom_metadata_drawer: 'Blue' };
  expect(factsOf()).toMatchObject(kept);
  save({ issueDate: '2026-02-01' });
  expect(factsOf()).toMatchObject({ ...kept, issue_date: '2026-02-01' });
  expect(content('trusted_metadata_v1')).toMatchObject({ rejectedCandidates: { ownerName: ['Bank'] } });
  save({ customMetadata: [] });
  expect(factsOf()).not.toHaveProperty('custom_metadata_drawer');
});

test('0 is an amount', () => {
  expect(save({ amount: 0 })?.amount).toBe(0);
  expect(content('trusted_metadata_v1')['fields']).toMatchObject({ amount: { value: 0 } });
  expect(factsOf()).toMatchObject({ amount: '0' });
});

test('a title that was cleared gives way to the name of the file', () => {
  save({ documentTitle: '' });
  expect(content('metadata_core_v1')).toMatchObject({
    documentTitle: 'Home loan statement',
    documentTitleSource: 'filename_fallback',
    documentTitleConfidence: 0.38,
  });
  expect(factsOf()).not.toHaveProperty('document_title');
});

test('fields that are not on the document, and candidates that were refused, are remembered', () => {
  save({
    fieldStates: { missing_renewalDate: { state: 'not_present' }, eventDate: 'NOT_PRESENT' },
    rejectedCandidates: { ownerName: [' Bank ', '', 'Branch'] },
  });
  expect(content('trusted_metadata_v1')).toMatchObject({
    fieldStates: { renewalDate: { state: 'not_present', source: 'manual_review' } },
    rejectedCandidates: { ownerName: ['Bank', 'Branch'] },
  });
  expect(content('trusted_metadata_v1')['fieldStates']).not.toHaveProperty('eventDate');
  save({ providerName: 'Northern Bank' });
  expect(content('trusted_metadata_v1')['fieldStates']).toHaveProperty('renewalDate');
});

test("a person's own details are saved as one set", () => {
  const rows = [
    { label: 'Policy No.', value: '1' },
    { key: 'Policy No.', value: '2' },
    { label: '!!', value: '2027-01-01', type: 'date' },
    { label: 'Blank', value: ' ' },
  ];
  expect(normalizeCustomMetadataRows(rows).map(({ factKey }) => factKey)).toEqual([
    'custom_metadata_policy_no',
    'custom_metadata_policy_no_2',
    'custom_metadata_3',
  ]);
  save({ customMetadata: rows });
  save({ customMetadata: rows.slice(0, 1) });
  const custom = Object.keys(factsOf()).filter((key) => key.startsWith('custom_'));
  expect(custom).toEqual(['custom_metadata_policy_no']);
});

test('a review of no document changes nothing', () => {
  expect(() => vault.service.approveDocument('none', {})).toThrow('Document not found.');
  vault.service.deleteDocument(id);
  expect(save({ ownerName: 'X' })).toBeNull();
  expect(content('trusted_metadata_v1')).toEqual({});
});

test('no list of the people in a document names an owner who was cleared, however it was printed there', () => {
  storeReading();
  const people = [
    { role: 'account_holder', value: 'Mr Jhon Smith' },
    { role: 'nominee', value: 'Jhon Smith' },
  ];
  const partyDecision = { items: people, primaryItems: people.slice(0, 1), primaryDisplay: 'Mr Jhon Smith' };
  vault.store.upsertDocumentAnnotation(id, 'metadata_core_v1', { ...READING, partyDecision });
  save({ ownerName: '' });
  expect(content('metadata_core_v1')['partyDecision']).toMatchObject({
    items: [{ role: 'nominee' }],
    primaryItems: [],
    primaryDisplay: '',
  });
});
