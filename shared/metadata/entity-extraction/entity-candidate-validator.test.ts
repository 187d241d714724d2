/*
 * Pins down when a candidate is refused, for which reason, and how strongly an accepted one is
 * borne out. The first table covers the text comparison alone; the second runs each type through
 * validateEntityCandidate, where a null reason means accepted. The closing tests cover the choice
 * between the read and the normalised value, the waiver of evidence, and the grounding levels.
 */
import { describe, expect, test } from 'vitest';
import type { EntityType } from '../records/entity-enrichment.ts';
import { evidenceContainsValue, validateEntityCandidate } from './entity-candidate-validator.ts';

// The two Hindi rows differ in a single vowel sign, so marks must count in the comparison. The
// last row holds identical text but fails, since nothing comparable is left of it.
test.each([
  ['1234 5678 9012', 'No 123456789012', true],
  ['AB123456', 'Passport: ab-123 456', true],
  ['कमला देवी', 'नाम: कमला देवी', true],
  ['कमला देवी', 'नाम: कमली देवी', false],
  ['Müller', 'Frau MÜLLER', true],
  ['--', '--', false],
])('%j stands in %j: %s', (value, evidence, isHeld) => {
  expect(evidenceContainsValue(value, evidence)).toBe(isHeld);
});

// Many rows come in pairs around one rule. "ABC1234" is refused for its digits, and "ABC1234 Bank"
// is saved by its body word. In "भारतीय जीवन 1956" the 4 digits are 29 percent of 14 characters
// only because vowel signs are counted; without them it would be 4 of 11. The run of 141 letters
// is one over the limit.
test.each<[EntityType, string, string, string | null]>([
  ['person', 'Name:', 'Name:', 'person_value_is_label_or_stopword'],
  ['person', 'Policyholder Name', 'Policyholder Name', 'person_value_is_label_or_stopword'],
  ['person', 'for treatment', 'for treatment', 'person_value_is_label_or_stopword'],
  ['person', 'Asha Rao 2', 'Asha Rao 2', 'person_shape_invalid'],
  ['person', 'Asha', 'Asha, residing', 'single_token_person_without_strong_label'],
  ['person', 'Asha', 'Patient Asha', null],
  ['person', '山田太郎', '氏名 山田太郎', null],
  ['person', 'Ольга Петрова', 'Выдан: Ольга Петрова', null],
  ['person', 'Premium Paid', 'Premium Paid', 'person_value_is_sentence_fragment'],
  ['person', 'Sunrise Holdings', 'Sunrise Holdings', 'person_value_looks_like_organization'],
  ['organization', 'ABC1234', 'ABC1234', 'organization_value_is_identifier_like'],
  ['organization', 'ABC1234 Bank', 'ABC1234 Bank', null],
  ['organization', 'भारतीय जीवन 1956', 'भारतीय जीवन 1956', null],
  ['organization', 'of India', 'Authority of India', 'organization_shape_invalid'],
  ['organization', 'Care Add-on', 'Care Add-on', 'organization_value_is_product'],
  ['organization', 'A'.repeat(141), 'A'.repeat(141), 'organization_shape_invalid'],
  ['identifier', 'PENDING', 'No PENDING', 'identifier_shape_invalid'],
  ['identifier', '٤٥٦٧٨', 'رقم ٤٥٦٧٨', null],
  ['identifier', 'MH/12/2020/345', 'Reg MH/12/2020/345', null],
  ['identifier', 'care.example/p1', 'care.example/p1', 'identifier_value_is_url_or_exclusion_code'],
  ['identifier', 'Code-Excl 04', 'Code-Excl 04', 'identifier_value_is_url_or_exclusion_code'],
  ['identifier', 'AB12V01', 'Product UIN AB12V01', 'identifier_is_product_code'],
  ['identifier', 'AB12V01', 'Policy No AB12V01 Product UIN', null],
  ['date', '31/02/2020', '31/02/2020', 'date_value_is_invalid'],
  ['date', '12/03/2020', 'Issued 12/03/2020', null],
  ['location', 'City', 'City', 'location_shape_invalid'],
  ['location', 'Postal Code', 'Postal Code', 'location_value_is_label'],
  ['location', '110 001', '110 001', 'location_evidence_is_weak'],
  ['location', 'गांधी मार्ग, दिल्ली', 'पता गांधी मार्ग, दिल्ली', null],
  ['location', 'City Hospital', 'City Hospital', 'location_value_is_organization_name'],
  ['location', '12 Hospital Road', '12 Hospital Road', null],
  ['money', 'Nil', 'Total Nil', 'money_shape_invalid'],
  ['money', 'Rs. 1,500', 'Total Rs. 1,500', null],
])('as a %s %j in %j: %s', (type, value, evidence, reason) => {
  expect(validateEntityCandidate({ type, value, evidence }).reason).toBe(reason);
});

describe('a candidate', () => {
  test('is tested as it was read, and its evidence only where that is required', () => {
    const candidate = { type: 'person', value: 'Asha Rao', evidence: 'Smt. ASHA RAO' } as const;
    // The evidence has the honorific with a full stop and in other case, and still bears out the
    // source value.
    expect(validateEntityCandidate({ ...candidate, sourceValue: 'Smt Asha Rao' }).valid).toBe(true);
    // The amount was normalised to "1500 INR", and the evidence nowhere says INR. It therefore
    // fails until the caller waives the evidence, after which the money check alone decides.
    const elsewhere = { type: 'money', value: '1500 INR', evidence: 'Total 1,500.00' } as const;
    expect(validateEntityCandidate(elsewhere).reason).toBe('evidence_does_not_contain_value');
    expect(validateEntityCandidate(elsewhere, { requireEvidenceValue: false }).valid).toBe(true);
  });

  test('is as strong as the best that speaks for it', () => {
    const plain = { type: 'identifier', value: 'AB-12', evidence: 'AB-12' } as const;
    const labelled = { ...plain, label: 'No' };
    // The person reaches structurally_validated without any metadata, through its captioned
    // evidence. The last candidate is refused because its evidence reads 13 where the value has
    // 12.
    expect(
      [
        plain,
        labelled,
        { ...labelled, metadata: { structurallyValidated: true } },
        { ...labelled, crossReaderConfirmed: true },
        { type: 'person', value: 'Asha Rao', evidence: 'Patient Name: Asha Rao' } as const,
        { ...plain, evidence: 'AB-13' },
      ].map((candidate) => validateEntityCandidate(candidate).level),
    ).toEqual([
      'text_matched',
      'label_value_aligned',
      'structurally_validated',
      'cross_reader_confirmed',
      'structurally_validated',
      'rejected',
    ]);
  });
});
