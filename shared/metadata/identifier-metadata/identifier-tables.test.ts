import { describe, expect, it } from 'vitest';
import { IDENTIFIER_LABEL_RULES } from './identifier-label-rules.ts';
import { SELF_VALIDATING_IDENTIFIER_FORMATS } from './self-validating-formats.ts';
import { hasValidVerhoeffChecksum } from './verhoeff.ts';

function bestCaptionRule(caption: string) {
  return IDENTIFIER_LABEL_RULES.filter(({ regex }) => regex.test(caption)).sort(
    (left, right) => right.score - left.score || right.tieWeight - left.tieWeight,
  )[0];
}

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
