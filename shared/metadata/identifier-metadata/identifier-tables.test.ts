import { describe, expect, it } from 'vitest';
import { IDENTIFIER_LABEL_RULES } from './identifier-label-rules.ts';
import { IDENTIFIER_LABELS } from './identifier-labels.ts';
import { IDENTIFIER_PATTERNS } from './identifier-patterns.ts';
import { SELF_VALIDATING_IDENTIFIER_FORMATS } from './self-validating-formats.ts';
import { hasValidVerhoeffChecksum } from './verhoeff.ts';

/** Every reading of a line, as "row label=value". */
function readings(line: string): string[] {
  return IDENTIFIER_PATTERNS.flatMap(({ label, regex }) =>
    Array.from(line.matchAll(regex), (match) => `${label}=${match[1]}`),
  );
}

function bestCaptionRule(caption: string) {
  return IDENTIFIER_LABEL_RULES.filter(({ regex }) => regex.test(caption)).sort(
    (left, right) => right.score - left.score || right.tieWeight - left.tieWeight,
  )[0];
}

describe('labelled identifier patterns', () => {
  it.each([
    ['UAN 100904319456', ['UAN=100904319456']],
    ['Policy No ABC12345', ['Policy Number=ABC12345']],
    ['Policy ABC12345', []],
    ['Permanent Account Number (PAN) ABCDE1234F', ['PAN=ABCDE1234F']],
    ['PAN of the Employee: ABCDE1234F', ['PAN=ABCDE1234F']],
    ['Permanent Retirement Account Number 110012345678', ['PRAN=110012345678']],
    ['Acknowledgment No: 123456789012', ['Acknowledgement Number=123456789012']],
    ['Acknowledgement No: 123456789012', ['Acknowledgement Number=123456789012']],
    ['Khasra No. 318/4B', ['Khasra / Survey Number=318/4B']],
    ['Khasra No. 318/4BCD7', []],
    ['EIN: 12-3456789', ['Employer Identification Number=12-3456789', 'Tax ID=12-3456789']],
    [
      "Assessor's Parcel Number: 012-345-678",
      ['Parcel Number=012-345-678', 'Assessor Parcel Number=012-345-678'],
    ],
    ['IBAN DE89 3704 0044 0532 0130 00', ['IBAN=DE89 3704 0044 0532 0130 00']],
    ['VIN 1HGCM82633A004352', ['VIN=1HGCM82633A004352']],
    ['VIN 1HGCM82633AO04352', []],
    ['आधार संख्या', []],
    ['आधार: 2345 6789 0124', ['Aadhaar Number=2345 6789 0124']],
    ['SSN 123-45-6789', ['Social Security Number=123-45-6789']],
    ['GSTIN: 27AAPFU0939F1ZV', ['GSTIN=27AAPFU0939F1ZV']],
    ['Loan A/C No. HL-0098-221', ['Loan Account Number=HL-0098-221']],
    ['Account No: 5010 0123 4567', ['Account Number=5010 0123 4567']],
    ['Passport No. K1234567', ['Passport Number=K1234567']],
    ['I-94 Admission Number: 12345678901', ['I-94 Number=12345678901']],
    ['EPIC No ABC1234567', ['EPIC Number=ABC1234567']],
  ])('%s', (line, expected) => {
    expect(readings(line)).toEqual(expected);
  });

  it('reads a line of blanks behind every caption without slowing down', () => {
    const blanks = ' '.repeat(200_000);
    const started = performance.now();
    for (const caption of ['Policy', 'Account', 'PAN', 'Khasra No', 'Loan', 'UAN', 'Permanent']) {
      expect(readings(`${caption}${blanks}!`)).toEqual([]);
      bestCaptionRule(`${caption}${blanks}!`);
    }
    expect(performance.now() - started).toBeLessThan(2_000);
  });
});

describe('caption rules', () => {
  it.each([
    ['Policy No.', 'Policy Number'],
    ['Policy #', undefined],
    ['Policy Number / Certificate Number', 'Certificate Number'],
    ['Permanent Account Number', 'PAN'],
    ['Savings Account Number', 'Account Number'],
    ['Acknowledgment No', 'Acknowledgement Number'],
    ['Demat A/C No', 'BO ID'],
    ['Fixed Deposit A/C', 'Deposit Number'],
    ['USCIS #', 'Alien Registration Number'],
    ['आधार', 'Aadhaar Number'],
    ['Span', undefined],
  ])('%s', (caption, label) => {
    expect(bestCaptionRule(caption)?.label).toBe(label);
  });

  it('knows every caption once', () => {
    expect(IDENTIFIER_PATTERNS).toHaveLength(57);
    expect(IDENTIFIER_LABEL_RULES).toHaveLength(59);
    expect(IDENTIFIER_LABELS).toHaveLength(60);
    expect(IDENTIFIER_LABELS.slice(-4)).toEqual([
      'BO ID',
      'Entry Number',
      'Diploma Number',
      'Deposit Number',
    ]);
  });
});

describe('formats that prove themselves', () => {
  const { aadhaar_number: aadhaar, pan_number: pan } = SELF_VALIDATING_IDENTIFIER_FORMATS;
  const found = (format: typeof aadhaar, text: string) =>
    Array.from(text.matchAll(format.pattern), (match) => format.canonical(match[1] ?? '')).filter(
      format.isValid,
    );

  it.each([
    ['2345 6789 0124', ['234567890124']],
    ['1 2345-6789-0124.', ['234567890124']],
    ['2345 6789 0123', []],
    ['2345 6789 0124 5678', []],
    ['9999 2345 6789 0124', []],
    ['x234567890124', []],
  ])('Aadhaar number in %s', (text, expected) => {
    expect(found(aadhaar, text)).toEqual(expected);
  });

  it('takes a PAN only with a known kind of holder', () => {
    expect(found(pan, 'ABCPE1234F ABCXE1234F abcpe1234f')).toEqual(['ABCPE1234F']);
  });

  it.each([
    ['2363', true],
    ['2364', false],
    ['2 3-6 3', true],
    ['', false],
    ['abc', false],
  ])('Verhoeff check of "%s"', (value, expected) => {
    expect(hasValidVerhoeffChecksum(value)).toBe(expected);
  });
});
