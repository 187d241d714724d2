/*
 * Checks the pairing of captions with values, and under it the caption test, the key of a caption
 * and the cutting of text into lines. Plain texts go in as they are, while layoutOf builds a
 * one-page layout with boxes. pairsOf flattens the signals to short strings in the order they were
 * found. That order matters, because the first way of pairing to find a caption with a value keeps
 * the pair.
 */
import { describe, expect, it } from 'vitest';
import { normalizeLabelKey } from '../label-vocabulary.ts';
import type { NormalizedLayoutModel } from '../records/normalized-layout.ts';
import { buildLayoutLines } from './extraction-lines.ts';
import { looksLikeLabel } from './known-labels.ts';
import { extractLayoutLabelValueSignals } from './label-value-signals.ts';

type Line = readonly [text: string, x: number, y: number, width?: number];

const HEIGHT = 0.02;
const box = (x: number, y: number, width = 0.2) => ({ x, y, width, height: HEIGHT });

/** A one-page layout of lines, whose words stand a little apart from each other. */
function layoutOf(lines: readonly Line[], page: object = {}): NormalizedLayoutModel {
  // Each word gets an equal share of the line's width, less a gap of 0.005. "Holder Name" at x 0.1
  // and width 0.2 becomes two words at 0.1 and 0.2, each 0.095 wide.
  const words = ([text, x, y, width = 0.2]: Line) =>
    text.split(' ').map((word, place, all) => ({
      text: word,
      bbox: box(x + (place * width) / all.length, y, width / all.length - 0.005),
    }));
  const boxed = lines.map((line, place) => ({
    id: `p1_line_${place + 1}`,
    text: line[0],
    bbox: box(line[1], line[2], line[3]),
    readingOrder: place + 1,
    words: words(line),
  }));
  // The page's own fields are spread last, so a test can add tables or key-value pairs, or replace
  // the lines.
  const pages = [{ pageNumber: 1, lines: boxed, ...page }];
  // A layout without lines counts as having no coordinates, which makes the extractor try stacked
  // captions too. The cast lets tests leave out the other fields of the model.
  return { hasCoordinates: lines.length > 0, pages } as unknown as NormalizedLayoutModel;
}

function pairsOf(text: string, layout?: NormalizedLayoutModel): string[] {
  return extractLayoutLabelValueSignals(text, { layout: layout ?? null }).map(
    ({ label, value, source }) => `${label} = ${value} (${source.replace('layout_', '')})`,
  );
}

describe('captioned values of a text', () => {
  // The cases sit on the limits of the readers. After 23 letters and a blank the caption starts at
  // 24, the furthest allowed for a value on the next line; one more letter loses it. A value of
  // 181 digits is one over the limit. In the stacked case "Amount" also takes the name below it,
  // because the reader of known captions doesn't ask whether the line above was a caption.
  it.each<[string, string[]]>([
    ['Policy Number: AB123456', ['Policy Number = AB123456 (inline_label_value)']],
    [
      'Beneficiary Name / : Kevin Martin',
      ['Beneficiary Name = Kevin Martin (inline_label_value)', 'Name = Kevin Martin (inline_known_label)'],
    ],
    ['Name: Address', []],
    [
      'PAN No.: ABCDE1234F',
      ['PAN No. = ABCDE1234F (inline_label_value)', 'PAN = ABCDE1234F (inline_known_label)'],
    ],
    [
      'Name\nPolicy Number\nAmount\nASHA RAO\nK12345\n1,200',
      [
        'Name = ASHA RAO (stacked_label_value)',
        'Policy Number = K12345 (stacked_label_value)',
        'Amount = 1,200 (stacked_label_value)',
        'Amount = ASHA RAO (known_label_next_line)',
      ],
    ],
    [
      'Holder Name\nASHA RAO',
      ['Holder Name = ASHA RAO (label_next_line)', 'Name = ASHA RAO (known_label_next_line)'],
    ],
    [
      'Total Due | 12 Lakes',
      ['Total Due = 12 Lakes (inline_label_value)', 'Total = Due | 12 Lakes (inline_known_label)'],
    ],
    [
      'x'.repeat(24 - 1) + ' Date of Birth\n12/05/1990',
      ['Date of Birth = 12/05/1990 (known_label_next_line)'],
    ],
    ['x'.repeat(24) + ' Date of Birth\n12/05/1990', []],
    ['Born here, Date of Birth\n## Page 2\n12/05/1990', []],
    ['DOB Male', []],
    ['DOB 12 May 1990', ['DOB = 12 May 1990 (inline_known_label)']],
    [`Account Number: ${'1'.repeat(181)}`, []],
  ])('%s', (text, expected) => {
    expect(pairsOf(text)).toEqual(expected);
  });
});

describe('captioned values of a layout', () => {
  it('finds the value to the right and the one below, but not one that is too far', () => {
    // "since 1990" stands 0.03 below its caption and counts as below it; "K1234567" stands 0.12
    // below its own and is out of reach.
    const layout = layoutOf([
      ['Holder Name', 0.1, 0.1],
      ['Kevin Martin', 0.4, 0.1],
      ['since 1990', 0.1, 0.13],
      ['Policy Number', 0.6, 0.3],
      ['K1234567', 0.6, 0.42],
    ]);
    // Only the first two pairs are compared, because geometry is read before the other ways of
    // pairing for each line, and those may add pairs of their own.
    expect(pairsOf('', layout).slice(0, 2)).toEqual([
      'Holder Name = Kevin Martin (geometry_same_row)',
      'Holder Name = since 1990 (geometry_below_label)',
    ]);
    // Just the geometry sources are ruled out here: the same value may still be paired as the line
    // after its caption.
    expect(pairsOf('', layout).some((pair) => pair.includes('K1234567 (geometry'))).toBe(false);
  });

  it('pairs the words of one line, at most eight', () => {
    // Nine words follow the caption, so the ninth, "i", is left out of the value.
    const layout = layoutOf([['Owner a b c d e f g h i', 0.1, 0.1, 0.8]]);
    expect(pairsOf('', layout)[0]).toBe('Owner = a b c d e f g h (word_right_value)');
  });

  it('reads the rows and the header of a table, and gives a pair to whoever found it first', () => {
    // Neither row pairs within itself: in the first the neighbour of a caption is a caption too,
    // and in the second no cell is a caption. The pairs can only come from the header's columns.
    const rows = [
      ['Policy Number', 'Premium Amount'],
      ['K1234567', '₹1,200'],
    ].map((cells, index) => ({
      rowIndex: index + 1,
      bbox: box(0.1, 0.1),
      cells: cells.map((text, place) => ({
        text,
        columnIndex: place + 1,
        bbox: box(0.1, 0.1),
        lineId: null,
      })),
    }));
    // It differs from the table's pair in case and in a trailing colon. Both come down to the key
    // "policy number:k1234567", and the model's pairs are read before the tables, so this one
    // stays and the table's copy is dropped.
    const keyValuePairs = [
      {
        id: 'kv1',
        pageNumber: 1,
        label: 'policy number:',
        value: 'k1234567',
        source: 'normalized_table_header_column',
      },
    ];
    const layout = layoutOf([], { tables: [{ id: 'p1_table_1', rows }], keyValuePairs });
    const signals = extractLayoutLabelValueSignals('', { layout });
    expect(signals.map(({ label, value, source }) => [label, value, source])).toEqual([
      ['policy number', 'k1234567', 'normalized_table_header_column'],
      ['Premium Amount', '₹1,200', 'layout_table_header_column'],
    ]);
    // For a table pair lineIndex holds the row's number, and row and column numbers start at one.
    expect(signals[1]).toMatchObject({
      lineIndex: 2,
      table: { id: 'p1_table_1', rowIndex: 2, columnIndex: 2, headerRowIndex: 1 },
      evidence: 'Premium Amount: ₹1,200',
    });
  });

  it('returns the first pairs only', () => {
    // Every line has a value of its own, so no pair is dropped as a duplicate and 130 pairs meet
    // the default limit of 120.
    const text = Array.from({ length: 130 }, (_, index) => `Name: Person${index}`).join('\n');
    expect(extractLayoutLabelValueSignals(text)).toHaveLength(120);
  });
});

describe('captions and lines', () => {
  // "DOB" is no caption to this test, although the line reader pairs it when a date follows. "Juan
  // Pankaj" guards against finding "PAN" inside a name, and the last case is 81 characters long.
  it.each([
    ['P A N', true],
    ['Surname', true],
    ['DOB', false],
    ['Kevin Martin', false],
    ['Juan Pankaj', false],
    ['नाम', false],
    [`name ${'x'.repeat(76)}`, false],
  ])('"%s" is a caption: %s', (text, expected) => {
    expect(looksLikeLabel(text)).toBe(expected);
  });

  it('compares captions in any script, without what stands around them', () => {
    const keys = ['Beneficiary Name /', 'BENEFICIARY  NAME:', 'beneficiary name'].map(normalizeLabelKey);
    expect(new Set(keys)).toEqual(new Set(['beneficiary name']));
    expect(normalizeLabelKey('生年月日:')).toBe('生年月日');
  });

  it('knows the readers’ headings from lines', () => {
    // A page heading sets the page, and the reader in its brackets sets the source; without
    // brackets the source is "page_text". Three hashes before "Page" make no page heading, and
    // words that merely begin like a reader's heading stay text.
    const text =
      'before\n## page 3 [native_ocr]\n### Native OCR\none\n## Page 4\ntwo\n### Page 5\nNative OCR text follows';
    expect(buildLayoutLines(text).map(({ text, pageNumber, source }) => [text, pageNumber, source])).toEqual([
      ['before', 1, 'raw_text'],
      ['one', 3, 'native_ocr'],
      ['two', 4, 'page_text'],
      ['### Page 5', 4, 'page_text'],
      ['Native OCR text follows', 4, 'page_text'],
    ]);
  });

  it('cuts long lines before their captions, or between words', () => {
    const filler = 'word '.repeat(30);
    const cut = buildLayoutLines(`${filler}Name Asha ${filler}Address Pune`).map(({ text }) => text);
    expect(cut.map((piece) => piece.split(' ')[0])).toEqual(['word', 'Name', 'Address']);
    // The 300 characters end in a blank. The pieces hold 44 and 16 words, so 219 and 79
    // characters, and the blank between them is lost at the cut.
    expect(buildLayoutLines(filler + filler).map(({ text }) => text.length)).toEqual([219, 79]);
  });
});
