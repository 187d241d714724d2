/*
 * Covers how field pairs are attributed to a producer and how the lists of several producers
 * become one. Reliability decides which reading of a duplicate survives.
 */
import { expect, test } from 'vitest';
import { mergeFieldPairs } from './field-pair-merge.ts';
import {
  confidenceForFieldPairSource,
  isKnownFieldPairSource,
  resolveFieldPairSource,
} from './field-pair-sources.ts';

test('a pair without a known producer must be grounded', () => {
  expect(resolveFieldPairSource(' pdf_text_layer ').id).toBe('pdf_text_layer');
  // Spaces around a tag are forgiven, as above, but its case is not: an unknown tag falls back to
  // the producer that needs grounding.
  for (const tag of ['PDF_TEXT_LAYER', '', undefined]) {
    expect(resolveFieldPairSource(tag)).toMatchObject({ id: 'vision_schema', requiresGrounding: true });
    expect(isKnownFieldPairSource(tag)).toBe(false);
  }
  expect(confidenceForFieldPairSource('text_convention')).toBe(0.7);
});

// Seven of the eight pairs count, since the blank value is dropped, and five remain. The policy
// number is found three times: the text layer at 0.94 replaces the untagged reading at 0.86 but
// keeps its first place, and 0.7 cannot replace it.
test('what several producers found is kept once, as the most reliable one read it', () => {
  const { pairs, diagnostics } = mergeFieldPairs(
    [
      { label: 'Policy No.', value: 'AB 123' },
      { label: 'Balance', value: '-5.00' },
      { label: 'नाम', value: 'आशा' },
      { label: 'Echo', value: ' ' },
    ],
    [
      { label: 'policy no', value: 'AB  123', source: 'pdf_text_layer' },
      { label: 'Balance', value: '5.00', source: 'pdf_text_layer' },
      { label: 'नीम', value: 'आशा', source: 'pdf_text_layer' },
    ],
    [{ label: 'Policy No', value: 'AB 123', source: 'text_convention' }],
    null,
  );
  // A minus sign or a differing vowel sign keeps two pairs apart, while case, a full stop in the
  // caption and double spaces do not.
  expect(pairs).toEqual([
    { label: 'policy no', value: 'AB  123', source: 'pdf_text_layer' },
    { label: 'Balance', value: '-5.00', source: 'vision_schema' },
    { label: 'नाम', value: 'आशा', source: 'vision_schema' },
    { label: 'Balance', value: '5.00', source: 'pdf_text_layer' },
    { label: 'नीम', value: 'आशा', source: 'pdf_text_layer' },
  ]);
  expect(diagnostics).toEqual({
    status: 'ok',
    pairs: 7,
    duplicates: 2,
    sources: { pdf_text_layer: 3, vision_schema: 2 },
  });
  expect(mergeFieldPairs([]).diagnostics.status).toBe('empty');
});
