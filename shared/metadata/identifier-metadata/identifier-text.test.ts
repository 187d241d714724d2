import { describe, expect, it } from 'vitest';
import { CompactText } from './compact-text.ts';
import {
  buildFlexiblePhraseRegex,
  createIdentifierSegments,
  getContextWindow,
  isShortParcelNumber,
  looksLikeUrl,
  normalizeIdentifierValue,
  normalizeSpacedDigitRun,
  normalizeUnlabeledIdentifierValue,
  splitCandidateCells,
  valueLooksDateLike,
} from './identifier-text.ts';

describe('what is no identifier', () => {
  it.each([
    ['2026-03-24', true],
    ['24 / 03 / 2026', true],
    ['24.3.26', true],
    ['5th day of March 2026', true],
    ['05-Mar-26', true],
    ['12 March2026', true],
    ['Sept. 5, 2026', true],
    ['QR/25/6613', false],
    ['12345/2026', false],
    [`5 may${' '.repeat(100_000)}`, false],
  ])('date in %s', (value, expected) => {
    expect(valueLooksDateLike(value)).toBe(expected);
  });

  it.each([
    ['https://example.org', true],
    ['see www.example.org', true],
    ['verify.example.org/check', true],
    ['AB-01/2019/0012345', false],
    ['KA05/2018/771', false],
    ['a-'.repeat(50_000), false],
  ])('address in %s', (value, expected) => {
    expect(looksLikeUrl(value)).toBe(expected);
  });
});

it('brings values into their normal forms', () => {
  expect(normalizeIdentifierValue('AB 12\t34')).toBe('AB 1234');
  expect(normalizeUnlabeledIdentifierValue('2345-6789-0123')).toBe('2345 6789 0123');
  expect(normalizeUnlabeledIdentifierValue('1345-6789-0123')).toBe('1345-6789-0123');
  expect(normalizeSpacedDigitRun('Aadhaar 2 3 4 5 6')).toBe('Aadhaar 23456');
  expect(normalizeSpacedDigitRun('1 2 3 4')).toBe('1 2 3 4');
  expect(['318/4B', '214/3a', '123456'].map(isShortParcelNumber)).toEqual([true, false, false]);
});

it('finds captions whose letters stand apart, but not words that run together', () => {
  const caption = buildFlexiblePhraseRegex('policy no.');
  expect(['P o l i c y  N o .x', 'POLICY NO.1', 'PolicyNo.1'].map((text) => caption.test(text))).toEqual([
    true,
    true,
    false,
  ]);
});

it('counts a value whatever separates its characters', () => {
  expect(new CompactText('ref AB 12 and ab12').count('AB-12')).toBe(2);
  expect(new CompactText('text').count('')).toBe(0);
  const digits = new CompactText('1'.repeat(1000));
  const counts = Array.from({ length: 150 }, () => digits.count('1-1-1-1-1-1-1'));
  expect(new Set(counts)).toEqual(new Set([142]));
});

it('splits cells and joins neighbours', () => {
  expect(splitCandidateCells('Policy No | AB123 || x\ty  z')).toEqual(['Policy No', 'AB123', 'x', 'y', 'z']);
  expect(getContextWindow(['a', 'b', 'c', 'd'], 0)).toBe('a b c');
  expect(getContextWindow(['a', 'b', 'c', 'd'], 3)).toBe('b c d');
});

describe('line segments', () => {
  it('keeps each line that is long enough once', () => {
    expect(createIdentifierSegments('No.\r\nID\nPolicy  No\nPolicy No')).toEqual(['Policy No']);
  });

  it('cuts a long line before its captions, and lets the pieces overlap', () => {
    const filler = Array.from({ length: 60 }, (_, index) => `w${index}`).join(' ');
    const segments = createIdentifierSegments(
      `${filler} Policy Number AB123456 ${filler} Account Number 998877`,
    );
    expect(segments.every((segment) => segment.length <= 220)).toBe(true);
    expect(segments.some((segment) => segment.startsWith('Policy Number AB123456'))).toBe(true);
    expect(segments.at(-1)).toBe('Account Number 998877');
    const [first = '', second = ''] = segments;
    expect(second.split(' ').slice(0, 6)).toEqual(first.split(' ').slice(-6));
  });

  it('slices a word that is longer than a segment', () => {
    const segments = createIdentifierSegments('0123456789'.repeat(50));
    expect(segments.map((segment) => segment.length)).toEqual([220, 140]);
  });
});
