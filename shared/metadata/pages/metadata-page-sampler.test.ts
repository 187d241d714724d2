import { describe, expect, it } from 'vitest';
import { sampleMetadataPages } from './metadata-page-sampler.ts';
import { buildReaderPages } from './rebuilt-pages.ts';

const LONG =
  'A text layer that is long enough to stand for its page, whatever else was read of that same page.';
const VISION = 'What the vision reader saw';

describe('one page put together from its readers', () => {
  const page = (pdf: string, native: string, vision: string, nativeOcrTextAllowed = true) =>
    buildReaderPages('', {
      pdfjsPages: [{ text: pdf }],
      ocrPages: [{ text: native }],
      qwenPages: [{ text: vision }],
      nativeOcrTextAllowed,
    }).map(({ preferredSource, preferredText, comparisonText, sources }) => [
      preferredSource,
      preferredText,
      comparisonText,
      sources.length,
    ])[0];

  it.each([
    ['vision text', [LONG, 'native', VISION], ['qwen_vision_ocr', `native\n\n${VISION}`, LONG, 3]],
    ['vision text alone', [LONG, 'native', VISION, false], ['qwen_vision_ocr', VISION, LONG, 2]],
    [
      'no vision text, and native text not allowed',
      ['', 'native', '', false],
      ['native_ocr', 'native', '', 1],
    ],
    ['a long text layer', [LONG, '', 'short'], ['pdfjs', LONG, 'short', 2]],
    ['a short text layer', ['short', 'native', ''], ['native_ocr', 'native', 'short', 2]],
    ['a short text layer alone', ['short', '', ''], ['pdfjs', 'short', 'short', 1]],
  ] as const)('%s', (_, [pdf, native, vision, allowed], expected) => {
    expect(page(pdf, native, vision, allowed)).toEqual(expected);
  });

  it('takes a page of the OCR list for the vision reader when it says so', () => {
    const ocrPages = [
      { pageNumber: 1, text: VISION, provider: 'qwen3.5_vision_ocr' },
      { pageNumber: 2, text: VISION, source: 'native_ocr', provider: 'qwen3.5_vision_ocr' },
    ];
    const sources = buildReaderPages('', { ocrPages }).map(({ preferredSource }) => preferredSource);
    expect(sources).toEqual(['qwen_vision_ocr', 'native_ocr']);
  });

  it('reads the pages and readers of a combined text, but no sample', () => {
    const combined = `## Page 1\n\n### PDF text layer\n${LONG}\n\n### Native OCR\nnative\n\n## Page 2\n\n### Other\nx`;
    expect(buildReaderPages(combined)).toEqual([
      {
        pageNumber: 1,
        preferredText: LONG,
        comparisonText: 'native',
        preferredSource: 'pdfjs',
        sources: ['pdfjs', 'native_ocr'],
      },
    ]);
    const sample = '## Page 2 [pdfjs]\ntext';
    expect(buildReaderPages(sample)).toMatchObject([{ preferredText: sample, preferredSource: 'raw_text' }]);
    expect(sampleMetadataPages('## Page 2\nno section')).toMatchObject({ text: '', pageCount: 0 });
  });
});

describe('the sample of a document', () => {
  const pdfjsPages = Array.from({ length: 12 }, (_, index) => ({ text: `Page ${index + 1} ${LONG}` }));

  it('holds the first, the last and the most telling pages', () => {
    const pages = pdfjsPages.with(5, { text: `Policy No. 12 issued by us. ${LONG}` });
    pages[3] = { text: `Terms and conditions with exclusions. ${LONG}` };
    const sample = sampleMetadataPages('', { pdfjsPages: pages });
    expect(sample.selectedPageNumbers).toEqual([1, 2, 3, 5, 6, 7, 11, 12]);
    expect(sample.selectedPages[4]).toMatchObject({ pageNumber: 6, score: 10 });
    expect(sample.selectedPages[4]?.reasons[0]).toMatch(/^\+6:/);
    expect(sample.text.startsWith(`## Page 1 [pdfjs]\nPage 1 ${LONG}\n\n## Page 2 [pdfjs]`)).toBe(true);
  });

  it('holds every page of a short one, each cut to its share', () => {
    const pages = [{ text: 'x'.repeat(9000) }, { text: 'y'.repeat(9000) }];
    const sample = sampleMetadataPages('', { pdfjsPages: pages }, { charBudget: 1000 });
    expect(sample).toMatchObject({ strategy: 'all_pages', charBudget: 4000, pageBudget: 1981 });
    expect(sample.text).toHaveLength(4000);
  });
});
