import { expect, it } from 'vitest';
import { buildFlexiblePhraseRegex, splitCandidateCells } from './identifier-text.ts';

it('finds captions whose letters stand apart, but not words that run together', () => {
  const caption = buildFlexiblePhraseRegex('policy no.');
  expect(['P o l i c y  N o .x', 'POLICY NO.1', 'PolicyNo.1'].map((text) => caption.test(text))).toEqual([
    true,
    true,
    false,
  ]);
});

it('splits cells', () => {
  expect(splitCandidateCells('Policy No | AB123 || x\ty  z')).toEqual(['Policy No', 'AB123', 'x', 'y', 'z']);
});
