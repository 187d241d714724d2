import { expect, test } from 'vitest';
import { chooseProfile } from '../pictures/ocr-profile.ts';
import { resolveVisionSettings } from '../vision-ocr-options.ts';
import { splitBatchAnswer } from './read-batch.ts';
import { planCrops } from './read-crops.ts';
import { formatPageList, selectPages } from './select-pages.ts';

const settings = resolveVisionSettings({ env: {} });
const pagesTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

test.each([
  [pagesTo(8), {}, pagesTo(8)],
  [pagesTo(9), {}, [1, 2, 3, 8, 9]],
  [pagesTo(20), { pdfFirstPages: 10 }, pagesTo(8)],
  [pagesTo(20), { pdfLastPages: 0 }, [1, 2, 3]],
  [[17, 5, 5], {}, [5, 17]],
])('of the pages %j are read: %j %j', (pages, budget, expected) => {
  expect(selectPages(pages, { ...settings, ...budget })).toEqual(expected);
});

test.each([
  [[], 'none'],
  [[3, 1, 2], '1, 2, 3'],
  [pagesTo(9), '1, 2, 3, 4, ..., 7, 8, 9'],
])('the pages %j are named', (pages, text) => {
  expect(formatPageList(pages)).toBe(text);
});

test.each([
  [1190, 1684, 'a4_document'],
  [1600, 1009, 'card_simple'],
  [683, 2048, 'card_simple'],
  [2048, 1536, 'dense_page'],
  [1448, 2048, 'dense_page'],
])('a picture of %i by %i is read as %s', (width, height, id) => {
  expect(chooseProfile({ width, height }, settings).id).toBe(id);
});

test.each([
  [
    { width: 1448, height: 2048 },
    [
      [0, 0, 782, 1147],
      [666, 0, 782, 1147],
      [0, 901, 782, 1147],
      [666, 901, 782, 1147],
    ],
  ],
  [
    { width: 800, height: 2000 },
    [
      [0, 0, 800, 747],
      [0, 587, 800, 827],
      [0, 1254, 800, 746],
    ],
  ],
  [
    { width: 1600, height: 1000 },
    [
      [0, 0, 1600, 560],
      [0, 440, 1600, 560],
    ],
  ],
])('the parts of a page of %j overlap', (size, parts) => {
  expect(planCrops(size).map(({ left, top, width, height }) => [left, top, width, height])).toEqual(parts);
});

test('one answer about several pages is taken apart by its marks', () => {
  expect(splitBatchAnswer('[[PAGE 1]]\nA\n[[ page 2 ]]\nB', [4, 7])).toEqual(['A', 'B']);
  expect(splitBatchAnswer('[[PAGE 7]]\n[[PAGE 4]]\nA\n[[PAGE 4]]\nC', [4, 7])).toEqual(['A', '']);
  expect(() => splitBatchAnswer('A', [4, 7])).toThrow('did not include page markers');
  expect(() => splitBatchAnswer('[[PAGE 4]][[PAGE 1]]', [4, 7])).toThrow('did not cover page(s) 7.');
  expect(() => splitBatchAnswer('[[PAGE 4]][[PAGE 7]][[PAGE 9]]', [4, 7])).toThrow('do not match');
});

test('settings stay within their bounds, and an option counts before its variable', () => {
  const env = {
    KORVANO_QWEN_VISION_OCR_MAX_PAGES: '5000',
    KORVANO_QWEN_VISION_OCR_REPEAT_PENALTY: 'much',
    KORVANO_QWEN_VISION_OCR_LAST_PAGES: '0',
    KORVANO_QWEN_VISION_OCR_STRUCTURED_FALLBACK: 'off',
    KORVANO_OCR_PAIR_EXTRACTION: '0',
  };
  expect(resolveVisionSettings({ env, pdfFirstPages: 4, workerIdleReleaseMs: 0 })).toMatchObject({
    maxPages: 200,
    repeatPenalty: 1.1,
    pdfLastPages: 0,
    pdfFirstPages: 4,
    workerIdleReleaseMs: 0,
    structuredFallback: false,
    fieldPairExtractionEnabled: false,
  });
});
