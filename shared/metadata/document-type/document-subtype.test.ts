import { describe, expect, it } from 'vitest';
import { normalizeDocumentSubtype, type SubtypeContext } from './document-subtype.ts';
import { SUBTYPE_LABELS } from './document-subtype-labels.ts';
import { SUBTYPE_RULES } from './document-subtype-rules.ts';

function subtypeOf(docType: string, rawText: string, context: SubtypeContext = {}): string | null {
  return normalizeDocumentSubtype(null, { docType, rawText, ...context }).value;
}

describe('a raw subtype', () => {
  it.each([
    ['PASSPORT', 'Passport', true, 'canonical_label'],
    ['Passport', 'Passport', false, 'canonical_label'],
    ['banking document', 'Banking Document', true, 'canonical_label'],
    ['Indian passport booklet', 'Passport', true, 'profile_signal'],
    ['Zeppelin pilot log', 'Zeppelin pilot log', false, 'kept_specific_value'],
    ['x'.repeat(100), 'x'.repeat(80), false, 'kept_specific_value'],
    ['n/a', null, false, 'missing'],
    ['आधार', 'Aadhaar Card', true, 'profile_signal'],
    ['दस्तावेज़', null, false, 'missing'],
  ])('%s', (raw, value, changed, reason) => {
    expect(normalizeDocumentSubtype(raw, { docType: 'Identity' })).toMatchObject({
      value,
      originalValue: raw,
      changed,
      reason,
    });
  });

  it('is kept when a catalogue entry bears it, whatever the text says', () => {
    const context = { docType: 'Identity', rawText: 'boarding pass' };
    expect(normalizeDocumentSubtype('Seafarer’s Identity Document', context).reason).not.toBe(
      'catalogue_label',
    );
    expect(normalizeDocumentSubtype('Learner License', context)).toMatchObject({
      value: 'Learner License',
      reason: 'catalogue_label',
    });
  });
});

describe('a document without one', () => {
  it.each([
    ['Tax', 'Certificate under\nForm No. 16', 'Form 16'],
    ['Identity', 'passport no. … boarding pass', 'Travel Itinerary'],
    ['Other', 'invoice, transaction id 7', 'Payment Record'],
    ['Insurance', 'health insurance premium receipt', 'Premium Receipt'],
    ['Tax', 'Form 1040-SR', 'Form 1040'],
    ['Tax', 'form 1040 … notice number 5', 'Tax Notice'],
    ['Tax', 'Form 1099-INT', '1099 Tax Statement'],
    ['Legal', 'in the matter of\nORDER\nsigned', null],
    // An address, an office and a caption are no names of papers.
    ['Property', 'Flat 12', null],
    ['Legal', 'BIRTHS AND DEATHS REGISTRY\nCopy of entry in register of births', 'Birth Certificate'],
    ['Other', 'INFRINGEMENT NOTICE\nNotice number 5', null],
    ['Other', 'VEHICLE REGISTRATION RENEWAL NOTICE', null],
    ['Other', 'Hotel Seeblick\nRegistration card\nRoom 214', null],
    ['Other', 'Registration card. Make and model: VW Golf', 'Vehicle Registration Certificate'],
    ['Identity', 'NOTICE OF ACTION\nFood assistance', null],
    ['Insurance', 'Pet Health Insurance', null],
    ['Property', 'transer-memorandum', 'Transfer Memorandum'],
    ['Identity', "DRIVER'S LICENSE", 'Driver License'],
    ['Identity', 'Dear Ms Ashby, your Visitor visa has been granted. Passport number: K4471882', 'Visa'],
    ['Identity', 'Dear Mr Ashby, please collect your visa. Passport number K4471882', null],
    ['Other', 'Registration card. Guest: N. Ashby, passport K4471882', null],
    ['Identity', 'Passport No. K4471882. Visas on page 4', 'Passport'],
    ['Identity', 'Passport No. K4471882. No visa needed\nP<INDVERMA<<PANKAJ<<<', 'Passport'],
    // What a paper asks for, cites or is kept for does not name it.
    ['Other', 'Statement. Due upon receipt', null],
    ['Other', 'Receipt no. 5', 'Receipt'],
    ['Banking', 'Account statement. Employer match 585.00', null],
    ['Property', 'Deposit protection certificate. Landlord: A. Moss. Tenant: B. Reed', null],
    ['Other', 'Boiler: diagnosis and repair', null],
    ['Medical', 'Diagnosis: sprain', 'Medical Record'],
    ['Other', 'Make: Lexus Model: RX 350', null],
    ['Medical', 'Rx 7012345', 'Prescription'],
    ['Other', 'Booking confirmation: 2 guests, 7 nights', null],
    ['Other', 'Booking confirmation: Lisbon to Porto', 'Travel Itinerary'],
    ['Banking', 'sale deed', null],
    ['Misspelt', 'passport', null],
  ])('%s: %s', (docType, text, label) => {
    expect(subtypeOf(docType, text)).toBe(label);
  });

  it('reads its title as a whole, and the runner-up types last', () => {
    expect(subtypeOf('Legal', 'in the matter of', { documentTitle: 'ORDER' })).toBe('Court Order');
    expect(subtypeOf('Banking', 'sale deed', { alternativeDocTypes: ['Property'] })).toBe('Sale Deed');
  });
});

it('has a rule for every label', () => {
  expect(new Set(SUBTYPE_RULES.map(({ label }) => label))).toEqual(new Set(SUBTYPE_LABELS));
});

it('reads a long text in linear time', () => {
  const started = performance.now();
  for (const text of [
    ' '.repeat(200_000),
    'wireless '.repeat(3_000),
    'flat-'.repeat(5_000),
    'covid-- '.repeat(3_000),
  ]) {
    subtypeOf('Other', text);
    subtypeOf('Medical', text);
  }
  expect(performance.now() - started).toBeLessThan(2_000);
});
