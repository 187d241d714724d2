import { expect, it } from 'vitest';
import { findEvidenceRef } from '../../evidence-refs.ts';
import { extractLabelValueSignals, findLabelValue, mergeLabelValueSignals } from './label-value-signals.ts';
import { isStandaloneMetadataLabel } from './standalone-labels.ts';

const pairsOf = (text: string) =>
  extractLabelValueSignals(text).map(({ source, label, value }) => [source, label, value]);

it.each<[text: string, pairs: string[][]]>([
  ['Policy Number: 0045', [['inline_label_value', 'Policy Number', '0045']]],
  ['Sex: F', [['inline_label_value', 'Sex', 'F']]],
  ['Patient\tAnita Rao', [['table_cell_pair', 'Patient', 'Anita Rao']]],
  [
    'Ward  3B  Bed  12  odd',
    [
      ['table_cell_pair', 'Ward', '3B'],
      ['table_cell_pair', 'Bed', '12'],
    ],
  ],
  ['Date of Birth\n\n## Native OCR\n28/02/1995', [['label_next_line', 'Date of Birth', '28/02/1995']]],
  ['Universal Account Number (UAN)\n1009', [['label_next_line', 'Universal Account Number (UAN)', '1009']]],
  ['Date of Birth\nIssue Date', []],
  [`Remarks: ${'x'.repeat(161)}`, []],
  ['Keywords: passport, visa', []],
])('%j', (text, pairs) => {
  expect(pairsOf(text)).toEqual(pairs);
});

it.each<[line: string, isCaption: boolean]>([
  ["Father's / Husband's Name", true],
  ['Beneficiary Name', true],
  ['Date of issue:', true],
  ['This card was issued by the office', false],
])('%s', (line, isCaption) => {
  expect(isStandaloneMetadataLabel(line)).toBe(isCaption);
});

it('keeps the pair of the producer that comes first, and finds it by its caption', () => {
  const [pair] = extractLabelValueSignals('Service Provider: Skylark');
  if (!pair) throw new Error('No pair was read.');
  const merged = mergeLabelValueSignals([{ ...pair, source: 'ocr_field_pair_candidate' }], null, [pair]);
  expect(merged).toMatchObject([{ source: 'ocr_field_pair_candidate' }]);
  expect(findLabelValue(merged, ['provider'])).toBe('Skylark');
  expect(findLabelValue(merged, ['provider'], { exact: true })).toBeNull();
});

it.each<[text: string, snippet: string, start: number | null]>([
  ['Total INR1500', '1500', 9],
  ['ab1234cd 1234567', '1234', null],
  ['011011011 011', '011', 10],
  ['İzmir, Anita Rao', 'anita rao', 7],
  ['Certificate of Registration A', 'Certificate of Registration Number', 0],
])('%s holds %s', (text, snippet, start) => {
  expect(findEvidenceRef(text, snippet)?.startOffset ?? null).toBe(start);
});

it('quotes the line of the evidence, and of a long line what stands around it', () => {
  expect(findEvidenceRef('First\n  Owner: Anita Rao \nLast', 'Anita Rao')).toEqual({
    chunkId: 'line:2',
    quote: 'Owner: Anita Rao',
    startOffset: 15,
    endOffset: 24,
  });
  const quote = findEvidenceRef(`${'x '.repeat(200)}Anita Rao${' y'.repeat(200)}`, 'Anita Rao')?.quote;
  expect(quote).toMatch(/^x.* x Anita Rao y.*y$/);
});
