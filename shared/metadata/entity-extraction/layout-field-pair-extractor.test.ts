/*
 * Checks how captions and their values are paired from plain text, and how pairs are tagged by the
 * origin of their coordinates. Most cases pass no layout, so they exercise the text route; the
 * last group tests the tagging functions directly on minimal layouts.
 */
import { describe, expect, it } from 'vitest';
import type { NormalizedLayoutModel } from '../records/normalized-layout.ts';
import {
  classifySignal,
  coordinateProvenance,
  extractLayoutFieldPairs,
} from './layout-field-pair-extractor.ts';

/**
 * The cast is enough because coordinateProvenance reads nothing of a page but its coordinate
 * source.
 */
const layoutFrom = (...sources: (string | null)[]) =>
  ({ pages: sources.map((coordinateSource) => ({ coordinateSource })) }) as unknown as NormalizedLayoutModel;

describe('field pairs of a layout', () => {
  it('keeps the caption that says most, and counts what it left out', () => {
    const { pairs, diagnostics } = extractLayoutFieldPairs(null, "Father's Name: RAVI RAO");
    expect(pairs).toEqual([{ label: "Father's Name", value: 'RAVI RAO', source: 'text_convention' }]);
    // The text yields two signals with one value. "Name" is contained in the longer "Father's
    // Name", so it is dropped and counted as a restatement.
    expect(diagnostics).toMatchObject({ status: 'ok', signals: 2, pairs: 1, unqualifiedRestatements: 1 });
  });

  it('keeps a caption whole', () => {
    const { pairs } = extractLayoutFieldPairs(null, 'Name of child: Lerato Nkosi\nIssued on: 07/28/2026');
    expect(pairs.map(({ label, value }) => `${label}: ${value}`)).toEqual([
      'Name of child: Lerato Nkosi',
      'Issued on: 07/28/2026',
    ]);
  });

  it('caps the pairs, and leaves out the ways of pairing it is told to', () => {
    const text = Array.from({ length: 45 }, (_, index) => `Buyer: Person ${index}`).join('\n');
    expect(extractLayoutFieldPairs(null, text).pairs).toHaveLength(40);
    // A limit that is not positive means the default of 40, so the empty result comes from the
    // exclusion alone. Signals are counted before it, hence still 45.
    const excluded = extractLayoutFieldPairs(null, text, {
      maxPairs: -1,
      excludeSignalSources: new Set(['layout_inline_label_value']),
    });
    expect(excluded.diagnostics).toMatchObject({ status: 'empty', signals: 45, pairs: 0 });
  });

  it('says why it read nothing', () => {
    expect(extractLayoutFieldPairs(null, '  ').diagnostics).toMatchObject({ reason: 'no_layout_or_text' });
    // A malformed layout makes the reader throw, which must come back as a reason rather than as
    // an exception.
    const broken = { pages: [{ lines: [{ text: 'x' }], tables: [{}] }] } as unknown as NormalizedLayoutModel;
    expect(extractLayoutFieldPairs(broken, '').diagnostics).toMatchObject({ reason: 'extractor_failed' });
  });

  it.each([
    [
      'the text layer on every page',
      layoutFrom('pdfjs_text_layer', null, 'pdfjs_text_layer'),
      'pdf_text_layer',
    ],
    ['another reader on one page', layoutFrom('pdfjs_text_layer', 'native_ocr'), 'ocr_layout'],
    ['no boxes', layoutFrom(null), 'ocr_layout'],
    ['no layout', null, 'ocr_layout'],
  ])('tags pairs by where their boxes came from: %s', (_, layout, expected) => {
    const provenance = coordinateProvenance(layout);
    // Only the first tag is listed as resting on coordinates, so it alone follows the provenance.
    // A page with a null source is ignored when the origin is decided.
    const tags = ['layout_geometry_same_row', 'layout_table_cell_pair', 'normalized_geometry_same_row'];
    expect(tags.map((tag) => classifySignal(tag, provenance))).toEqual([
      expected,
      'text_convention',
      'text_convention',
    ]);
  });
});
