/*
 * Checks the layout model mostly from outside: small positioned texts go through
 * buildNormalizedLayoutModel, and its pages, lines, words and pairs are compared with what is
 * expected. The helpers for boxes, captions, estimated words and text similarity are also called
 * directly. Coordinates are shares of the page, from 0 to 1. The fixtures put texts on rows 0.04
 * apart and wrap them in the input form of either the text layer or the native reader.
 */
import { describe, expect, it } from 'vitest';
import { buildNormalizedLayoutModel, type LayoutSources } from './build-layout-model.ts';
import { normalizeBox, overlapRatio, zoneForBox } from './geometry.ts';
import { isLayoutValueCompatible, isLikelyLayoutLabel, isLikelyLayoutValue } from './label-values.ts';
import { estimateWordsForLine } from './lines.ts';
import { textSimilarity } from './vision-lines.ts';

/** A text at its place; every line of a column is one step further down. */
const at = (x: number, row: number, text: string, width = 0.2) => ({
  text,
  bbox: { x, y: 0.1 + row * 0.04, width, height: 0.02 },
});
type Item = ReturnType<typeof at>;

const textLayer = (...items: Item[]): LayoutSources => ({
  textLayerPages: [{ pageNumber: 1, text: items.map((item) => item.text).join(' '), items }],
});
/**
 * The native reader's input names its parts differently from the text layer: `fragments` with a
 * `boundingBox` instead of `items` with a `bbox`.
 */
const nativePage = (pageNumber: number, ...items: Item[]) => ({
  pageNumber,
  text: items.map((item) => item.text).join('\n'),
  confidence: 0.8,
  fragments: items.map(({ text, bbox }) => ({ text, boundingBox: bbox })),
});

/**
 * Reduces each pair to one string, so these tests fix the texts, their order and the absence of
 * repeats, but not the source or the boxes.
 */
const pairsOf = (sources: LayoutSources) =>
  buildNormalizedLayoutModel(sources).keyValuePairs.map(({ label, value }) => `${label}: ${value}`);

describe('boxes', () => {
  it('are cut to the page and measured from its top', () => {
    // Measured from the bottom, the box ends at 0.85, so its top lies 0.15 below the top of the
    // page.
    expect(normalizeBox({ x: 0.1, y: 0.8, width: 0.3, height: 0.05 }, 'bottom-left')).toEqual({
      x: 0.1,
      y: 0.15,
      width: 0.3,
      height: 0.05,
    });
    // The box would end at 1.4 and is cut at 1. The comparison is exact although 1 - 0.9 is not
    // exactly 0.1 in floating point, so the result has to be rounded.
    expect(normalizeBox({ x: 0.9, y: 0, width: 0.5, height: 0.1 })?.width).toBe(0.1);
    expect(normalizeBox({ x: 0.9, y: 0, width: -0.2, height: 0.1 })).toBeNull();
  });

  it('overlap by the share of the smaller one, and lie in a ninth of the page', () => {
    const large = { x: 0, y: 0, width: 0.5, height: 0.5 };
    // The small box lies wholly inside, so the share is 1, although it covers only 4% of the large
    // one.
    expect(overlapRatio(large, { x: 0.1, y: 0.1, width: 0.1, height: 0.1 })).toBeCloseTo(1);
    // Boxes that merely touch at x 0.5 share nothing.
    expect(overlapRatio(large, { x: 0.5, y: 0, width: 0.1, height: 0.1 })).toBe(0);
    expect(zoneForBox({ x: 0.4, y: 0.08, width: 0.2, height: 0.2 }).name).toBe('body_center');
    expect(zoneForBox({ x: 0.6, y: 0.85, width: 0.2, height: 0.1 }).name).toBe('footer_right');
  });
});

// A closing full stop marks a sentence, except after D.O.B. or K.Y.C. A digit rules a caption out
// unless the text ends in a colon or names a numbered form such as 1099.
it.each([
  ['Policy No:', true],
  ['Policy No.', false],
  ['Date of Birth D.O.B.', true],
  ['Invoice 2023 Total', false],
  ['Invoice 2023 Total:', true],
  ['Form 1099 Total', true],
  ['Name / Age | Sex', false],
])('"%s" is a caption: %s', (text, expected) => {
  expect(isLikelyLayoutLabel(text)).toBe(expected);
});

// The order of the classes shows here. "Account Holder Name" meets the number class before the
// name class and so refuses letters. "Bank Account Number" fails there too, but "bank" then
// accepts words. A bare year is enough for a birth, not for an issue, and "Maria" or "Market" must
// not pass as a month.
it.each([
  ['Date of Issue', '15 Jan 2020', true],
  ['Date of Issue', '15 January 2020', true],
  ['Date of Issue', '2020', false],
  ['Date of Issue', 'Maria Lopez', false],
  ['Date of Issue', 'Market Hall', false],
  ['Date of Birth', '1990', true],
  ['Date of Birth', '12/05/1990, Station Road', false],
  ['Bank Account Number', 'State Bank', true],
  ['Account Holder Name', 'Anna Berg', false],
  ['Account Type', 'Savings', true],
  ['Father', 'Ravi Kumar', true],
  ['Address', 'Male', false],
])('"%s" takes "%s": %s', (label, value, expected) => {
  expect(isLayoutValueCompatible(label, value)).toBe(expected);
});

describe('captions with their values', () => {
  it('stand side by side', () => {
    // Row centres 0.04 apart exceed the grouping tolerances for boxes 0.02 high, 0.015 for lines
    // and 0.017 for table rows. The gap of 0.2 keeps caption and value in separate cells.
    const rows = [
      at(0.1, 0, 'Policy Number'),
      at(0.5, 0, 'PN 592'),
      at(0.1, 1, 'Name'),
      at(0.5, 1, 'Anna Berg'),
    ];
    expect(pairsOf(textLayer(...rows))).toEqual(['Policy Number: PN 592', 'Name: Anna Berg']);
  });

  it('stand below each other in a table', () => {
    const header = [at(0.1, 0, 'Policy Number'), at(0.4, 0, 'Date of Issue'), at(0.7, 0, 'Amount')];
    const values = [at(0.1, 1, '592'), at(0.4, 1, '15 Jan 2020'), at(0.7, 1, '1,200.00')];
    expect(pairsOf(textLayer(...header, ...values))).toEqual([
      'Policy Number: 592',
      'Date of Issue: 15 Jan 2020',
      'Amount: 1,200.00',
    ]);
  });

  // One text per row gives no row two cells, so no table forms and only the stacked search can
  // find pairs.
  const stack = (...texts: string[]) => textLayer(...texts.map((text, row) => at(0.1, row, text)));

  it('stand in two blocks of one column, each caption with its own value only', () => {
    // Resuming at the second caption after this block would also pair "Account Number" with 111;
    // the exact list rules that out.
    expect(pairsOf(stack('Policy Number', 'Account Number', 'Reference No', '111', '222', '333'))).toEqual([
      'Policy Number: 111',
      'Account Number: 222',
      'Reference No: 333',
    ]);
  });

  it('are not guessed where too many captions stand above the values', () => {
    // The captions end in letters because a digit without a colon would stop them from being
    // captions. Every value would fit by shape, so only the limit of eight keeps the result empty.
    const captions = Array.from({ length: 10 }, (_, index) => `Account number ${'abcdefghij'[index]}`);
    const values = Array.from({ length: 10 }, (_, index) => String(1000 + index));
    expect(pairsOf(stack(...captions, ...values))).toEqual([]);
  });
});

describe('the text of the vision model', () => {
  const ocr = [at(0.1, 0, 'Policy No 88213'), at(0.1, 1, 'Kestre1 Holdings'), at(0.1, 2, 'Page 1 of 1')];
  // The first vision line differs from a native line by a colon, the second resembles none, so
  // both the aligned and the unaligned path are taken.
  const sources = {
    nativeOcrPages: [nativePage(1, ...ocr)],
    qwenPages: [{ pageNumber: 1, text: 'Policy No: 88213\nA line that nobody else read' }],
    nativeProvider: 'macos_vision',
  };

  it('takes the places of the lines that read alike; no line of either reader is lost', () => {
    const model = buildNormalizedLayoutModel(sources);
    const [page] = model.pages;
    expect(page?.lines.map(({ text, bbox }) => [text, bbox !== null])).toEqual([
      ['Policy No: 88213', true],
      ['A line that nobody else read', false],
      ['Page 1 of 1', true],
      ['Kestre1 Holdings', true],
      // macOS measures from the bottom: what it reports first stands last.
    ]);
    expect(page?.lines[0]?.bbox?.y).toBeCloseTo(0.88);
    expect(model).toMatchObject({
      layoutTrust: 'aligned_qwen_native_layout',
      diagnostics: { qwenAlignedLineCount: 1, qwenUnalignedLineCount: 1 },
    });
  });

  it('gets words that share the width of their line', () => {
    const [page] = buildNormalizedLayoutModel(sources).pages;
    // "Policy No: 88213" gives three words; the line without a box can give none.
    expect(page?.words.filter((word) => word.source === 'qwen_vision_ocr_aligned')).toHaveLength(3);
    // Thirty single letters would each get less than the minimum share of 0.04. Raised to it, each
    // takes 0.02 of the width 0.5, so 25 fill the line and the last five, left without width, are
    // dropped.
    const line = {
      ...page!.lines[0]!,
      text: 'a '.repeat(30),
      bbox: { x: 0.1, y: 0, width: 0.5, height: 0.02 },
    };
    expect(estimateWordsForLine(line, 1)).toHaveLength(25);
  });

  it.each([
    ['Policy No', 'No', 0.72],
    ['Invoice Total', 'Total Amount', 0.5],
    ['POLICY-NO 12', 'policy no: 12', 1],
  ])('"%s" and "%s" are alike by %d', (left, right, similarity) => {
    expect(textSimilarity(left, right)).toBe(similarity);
  });
});

describe('the pages', () => {
  it('count as many as any reader names, and keep those with text', () => {
    // Page 5 outweighs the stated count of 2. The count covers pages without text, the list does
    // not, and the entry without a number adds no page.
    const model = buildNormalizedLayoutModel({
      textLayerPages: [{ pageNumber: 1, text: 'First', items: [] }, { text: 'Without a number' }],
      qwenPages: [{ pageNumber: 5, text: 'Fifth' }],
      pageCount: 2,
    });
    expect([model.pageCount, model.pages.map((page) => page.text)]).toEqual([5, ['First', 'Fifth']]);
    expect(model.layoutTrust).toBe('stacked_text_fallback');
  });

  it('are built of whatever usable input there is', () => {
    // A missing page, a number, items of the wrong type, and a blank fragment with an empty box:
    // none may throw or produce a page.
    const broken = [null, 7, { items: 'none' }, { fragments: [{ text: ' ', bbox: {} }, null] }];
    const model = buildNormalizedLayoutModel({
      textLayerPages: broken,
      nativeOcrPages: broken,
      qwenPages: broken,
    });
    expect([model.pageCount, model.pages]).toEqual([1, []]);
  });

  it('take a time that grows with their text', () => {
    // The 1,000 rows lie only 0.0008 apart, far within the tolerance, so grouping meets crowded
    // neighbours.
    const words = Array.from({ length: 20_000 }, (_, index) =>
      at((index % 20) / 20, Math.floor(index / 20) / 50, `w${index}`, 0.04),
    );
    const start = performance.now();
    buildNormalizedLayoutModel(textLayer(...words));
    // The results are dropped; long runs of one character would expose a pattern that backtracks
    // over them.
    for (const run of [' ', '-', 'a', 'k '].map((character) => character.repeat(200_000))) {
      isLikelyLayoutLabel(`name${run}.`);
      isLikelyLayoutValue(run);
    }
    // With the square of the text it would be minutes.
    expect(performance.now() - start).toBeLessThan(20_000);
  });
});
