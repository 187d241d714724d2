import { describe, expect, it } from 'vitest';
import { DOCUMENT_PROFILE_IDS, docTypesOfProfile } from '../document-profile/document-profile-types.ts';
import { IDENTIFIER_KEYS, type IdentifierKey } from '../identifier-metadata/identifier-keys.ts';
import type { IdentifierItem } from '../records/identifier-records.ts';
import { resolveDisplayIdentifierItems } from './displayed-identifiers.ts';
import { IDENTIFIER_ROLE_PRIORITY_BY_PROFILE, priorityScore } from './identifier-priorities.ts';
import { resolvePrimaryIdentifier } from './identifier-resolution.ts';

const NO_DOCUMENT = { profileId: '', docType: 'Other' };

it('lets no number that a profile leaves out outweigh the one that names its documents', () => {
  for (const profileId of DOCUMENT_PROFILE_IDS) {
    const [main] = IDENTIFIER_ROLE_PRIORITY_BY_PROFILE[profileId] ?? [];
    for (const docType of main ? docTypesOfProfile(profileId) : []) {
      const best = Math.max(...IDENTIFIER_KEYS.map((key) => priorityScore(key, profileId, docType)));
      expect(priorityScore(main ?? '', profileId, docType), `${profileId} as ${docType}`).toBe(best);
    }
  }
});

describe('resolvePrimaryIdentifier', () => {
  it.each<[string, object, Partial<Record<IdentifierKey, string>>, IdentifierKey]>([
    [
      'a policy',
      { profileId: 'insurance_policy' },
      { vin: '1HGCM82633A004352', policy_number: 'PK-4471-20' },
      'policy_number',
    ],
    [
      'a wage statement',
      { documentSubtype: 'W-2 Wage Statement' },
      { ssn: '512-48-7730', ein: '84-1920337' },
      'ein',
    ],
    [
      'a notice of the tax office',
      { documentTitle: 'IRS Notice CP2000' },
      { ssn: '512-48-7730', document_id: 'CP2000-11' },
      'document_id',
    ],
    [
      'a challan',
      { documentSubtype: 'Challan Receipt' },
      { pan_number: 'ABCPK1234D', receipt_number: '0510308' },
      'receipt_number',
    ],
    [
      'a deed',
      { profileId: 'property_record' },
      { pan_number: 'ABCPK1234D', parcel_number: '412/3/88', registration_number: '4471/2024' },
      'registration_number',
    ],
    [
      'a payslip',
      { profileId: 'employment_record', documentSubtype: 'Payslip' },
      { uan: '100912345678', employee_id: 'VA1182' },
      'employee_id',
    ],
    [
      'a provident fund card',
      { profileId: 'account_record', documentTitle: 'Provident Fund' },
      { account_number: 'DLCPM001', uan: '100912345678' },
      'uan',
    ],
    [
      'a visa',
      { profileId: 'immigration_travel_record', documentSubtype: 'Visa' },
      { passport_number: 'Z1234567', visa_number: '20251234560001' },
      'visa_number',
    ],
    [
      'a passport',
      { profileId: 'identity_document', documentSubtype: 'Passport' },
      { document_id: 'DL1065', passport_number: 'K1234567' },
      'passport_number',
    ],
    [
      'a registered car',
      { profileId: 'vehicle_record' },
      { vin: '1HGCM82633A004352', vehicle_registration_number: 'DKP42X' },
      'vehicle_registration_number',
    ],
    [
      'a fine',
      { profileId: 'vehicle_record', documentSubtype: 'Traffic Fine' },
      { vehicle_registration_number: 'LK19ABC', reference_number: 'RC48213377' },
      'reference_number',
    ],
    [
      'a tax invoice',
      { profileId: 'invoice_receipt', docType: 'Tax' },
      { gstin: '29ABCDE1234F1Z5', invoice_number: 'INV-0019' },
      'invoice_number',
    ],
    [
      'a loan',
      { profileId: 'loan_credit_record', docType: 'Banking' },
      { iban: 'DE89370400440532013000', loan_account_number: 'LN-220931' },
      'loan_account_number',
    ],
  ])('finds the number of %s', (_, document, numbers, key) => {
    const items = Object.entries(numbers).map(([itemKey, value]) => identifier(itemKey, value));
    const resolution = resolvePrimaryIdentifier(items, { ...NO_DOCUMENT, ...document });
    expect(resolution).toMatchObject({ status: 'accepted', selected: { key } });
  });

  it('takes a short number where the form of an invoice names it', () => {
    const number = { ...identifier('invoice_number', '41'), source: 'invoice_form' };
    expect(resolvePrimaryIdentifier([number], NO_DOCUMENT).selected).toMatchObject({ value: '41' });
  });

  it.each([
    ['AB12', {}, 'identifier_length_invalid'],
    ['ABCDEFG', {}, 'identifier_has_no_digit'],
    ['DE00 0000 0000', {}, 'identifier_is_placeholder'],
    ['9876543210', { label: 'Mobile Number' }, 'identifier_label_is_not_document_id'],
    ['20240131', { key: 'expiry_date' }, 'identifier_label_is_date'],
    ['2024-01-31', {}, 'identifier_value_is_date'],
    ['Sector 9-104', {}, 'identifier_value_is_address_fragment'],
    ['Noida 201301', { evidence: 'City: Noida 201301' }, 'identifier_value_is_address_fragment'],
    ['201301', { evidence: 'District 201301' }, 'identifier_value_is_postal_code'],
    ['https://a.example/x12', {}, 'identifier_value_is_incidental_code'],
    ['gov/Form7731', {}, 'identifier_value_is_incidental_code'],
    ['20417NAIC', {}, 'identifier_value_has_caption'],
    [
      'SHAHLIP22028',
      { source: 'unlabeled_identifier_context', evidence: 'Product UIN SHAHLIP22028' },
      'identifier_context_is_product_or_clause',
    ],
    ['27406', { evidence: 'Greensboro, North Carolina 27406' }, 'identifier_value_is_postal_code'],
    ['447188', { evidence: 'Call us: 447188' }, 'identifier_value_is_telephone'],
    ['61173', { evidence: 'Balance $61173' }, 'identifier_value_is_amount'],
    ['61173', { evidence: 'Balance 61173.37' }, 'identifier_value_is_amount'],
    [
      'HCBS12345',
      { evidence: 'HCBS12345 - PAGE 1 OF 4', source: 'unlabeled_identifier_context' },
      'identifier_is_of_print',
    ],
  ])('refuses %s', (value, item, rejectedReason) => {
    expect(resolvePrimaryIdentifier([identifier('document_id', value, item)], NO_DOCUMENT)).toMatchObject({
      status: 'missing',
      reviewRequired: false,
      rejected: [{ rejectedReason }],
    });
  });

  it.each([
    ['5550417', 'Reference 5550417\nCustomer service: 555 0417', 'identifier_value_is_telephone'],
    ['52500', 'Ref 52500\nTotal bill: 52500', 'identifier_value_is_amount'],
    ['POBOX1701', 'Account number: PO BOX 1701', 'identifier_value_is_joined'],
    ['A4471202017', 'Policy A447120 2017', 'identifier_value_is_joined'],
  ])('refuses %s, which the whole text shows to be something else', (value, text, rejectedReason) => {
    const [evidence = ''] = text.split('\n', 1);
    const items = [identifier('reference_number', value, { evidence })];
    expect(resolvePrimaryIdentifier(items, { ...NO_DOCUMENT, text })).toMatchObject({
      selected: null,
      rejected: [{ rejectedReason }],
    });
  });

  it('takes no payment by card for a visa', () => {
    const items = [identifier('visa_number', '153071494', { evidence: 'Ref #: 153071494, Card: VISA' })];
    expect(resolvePrimaryIdentifier(items, NO_DOCUMENT).selected).toBeNull();
  });

  it('believes the check digit of a machine-readable zone which letters are digits', () => {
    const items = [
      identifier('passport_number', 'ZEO00509', { score: 14 }),
      identifier('document_id', 'ZE000509', { source: 'mrz_document_structure' }),
    ];
    expect(
      resolvePrimaryIdentifier(items, { ...NO_DOCUMENT, profileId: 'identity_document' }).selected,
    ).toMatchObject({ key: 'passport_number', value: 'ZE000509' });
  });

  it('takes the number of a birth certificate for no date', () => {
    const item = identifier('certificate_number', 'B-2019/1234', { label: 'Birth Certificate Number' });
    expect(resolvePrimaryIdentifier([item], NO_DOCUMENT).selected?.value).toBe('B-2019/1234');
  });

  it('reads one number that is printed in two ways once', () => {
    const items = [identifier('document_id', 'AB-12 345'), identifier('reference_number', 'ab12345')];
    expect(resolvePrimaryIdentifier(items, NO_DOCUMENT)).toMatchObject({
      selected: { key: 'document_id' },
      alternates: [],
    });
  });

  it.each<[string, Partial<IdentifierItem>, Partial<IdentifierItem>, string, string]>([
    [
      'a caption before a slightly better guess',
      { source: 'guess', confidence: 0.95 },
      { key: 'document_id', confidence: 0.7 },
      'B-77002',
      'schema_priority_selected',
    ],
    [
      'a certain number before a doubtful one',
      { status: 'needs_review' },
      { confidence: 0.4 },
      'B-77002',
      'schema_priority_selected',
    ],
    [
      'a person when two kinds are as likely',
      {},
      { confidence: 0.75 },
      'A-77001',
      'ambiguous_identifier_candidates',
    ],
    [
      'the first of one kind',
      {},
      { key: 'document_id', confidence: 0.75 },
      'A-77001',
      'schema_priority_selected',
    ],
  ])('prefers %s', (_, first, second, value, reason) => {
    const items = [
      identifier('document_id', 'A-77001', first),
      identifier('reference_number', 'B-77002', second),
    ];
    expect(resolvePrimaryIdentifier(items, NO_DOCUMENT)).toMatchObject({ selected: { value }, reason });
  });

  it.each([
    ['Loan Statement', 'loan_account_number'],
    ['Bank Statement', 'account_number'],
    [null, 'account_number'],
  ])('calls the account number of a %s %s', (documentSubtype, key) => {
    const items = [identifier('account_number', '220931001')];
    expect(resolvePrimaryIdentifier(items, { ...NO_DOCUMENT, documentSubtype }).selected?.key).toBe(key);
  });
});

it.each([
  [{}, true],
  [{ checksumValid: true }, false],
  [{ crossReaderConfirmed: true }, false],
])('a number that only stands near a word, with %j', (more, reviewRequired) => {
  const guess = identifier('account_number', '447188204', {
    source: 'unlabeled_identifier_context',
    ...more,
  });
  const context = { profileId: 'bank_statement', docType: 'Banking' } as const;
  expect(resolvePrimaryIdentifier([guess], context).reviewRequired).toBe(reviewRequired);
});

it('shows one number of each kind, and the chosen one of its own', () => {
  const { selected, alternates } = resolvePrimaryIdentifier(
    [
      identifier('policy_number', 'PK-4471-20'),
      identifier('policy_number', 'PK-4471-99', { confidence: 0.7 }),
      identifier('vin', '1HGCM82633A004352', { source: 'unlabeled_identifier_context' }),
      identifier('vin', '4S4BTACC5N3123456', { confidence: 0.7 }),
      identifier('group_number', 'G-77001', { status: 'needs_review' }),
    ],
    { profileId: 'insurance_policy', docType: 'Insurance' },
  );
  const { items, demoted } = resolveDisplayIdentifierItems(
    selected ? [selected, ...alternates] : [],
    selected,
  );
  expect(items.map(({ value }) => value)).toEqual(['PK-4471-20', '4S4BTACC5N3123456']);
  expect(Object.fromEntries(demoted.map(({ value, rejectedReason }) => [value, rejectedReason]))).toEqual({
    'PK-4471-99': 'identifier_conflicts_with_stronger_same_key',
    '1HGCM82633A004352': 'unlabeled_identifier_conflicts_with_labeled_identifier',
    'G-77001': 'identifier_candidate_requires_review',
  });
});

function identifier(key: string, value: string, more: Partial<IdentifierItem> = {}): Partial<IdentifierItem> {
  return {
    key,
    label: key,
    value,
    confidence: 0.8,
    source: 'identifier_signal',
    evidence: `${key}: ${value}`,
    ...more,
  };
}
