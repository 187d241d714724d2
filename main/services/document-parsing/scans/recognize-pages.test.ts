/*
 * Runs recognizePages against a fake engine that answers only part of a call, or throws, and
 * checks what comes back. The engine notes in asked which pages each call wanted, so the tests can
 * judge the calls as well as the result. Expected page numbers come from listPages, the same
 * helper that recognizePages uses for picture files.
 */
import type { NativeOcrPage } from '@korvano/shared/metadata/records/reader-result.ts';
import { expect, test } from 'vitest';
import type { NativeOcrEngine, OcrRequest } from '../ocr-engines.ts';
import { readingStoppedError } from '../reader-errors.ts';
import { listPages, recognizePages } from './recognize-pages.ts';

const pageOf = (pageNumber: number, text = `Page ${pageNumber}`): NativeOcrPage => ({
  pageNumber,
  text,
  confidence: 0.9,
  fragments: [],
});
const numbersOf = (pages: readonly NativeOcrPage[] = []) => pages.map(({ pageNumber }) => pageNumber);

/** Reads in one call no more pages than it has time for, and breaks down at some. */
function recogniser({ pageCount = 40, inOneCall = 5, breaksAt = [] as readonly number[] } = {}) {
  const asked: (readonly number[])[] = [];
  const engine: NativeOcrEngine = {
    async recognize({ pageNumbers = [] }) {
      // Noted before the call can fail, so failed calls are counted too.
      asked.push(pageNumbers);
      // One such page loses the whole call, so its neighbours are read only if the call is split.
      if (pageNumbers.some((page) => breaksAt.includes(page))) throw new Error('It broke down.');
      const pages = pageNumbers
        .filter((page) => page <= pageCount)
        .slice(0, inOneCall)
        .map((page) => pageOf(page));
      return { rawText: '', pageCount, confidence: 1, sourceType: '', provider: '', pages, warnings: [] };
    },
  };
  return { engine, asked };
}
const PDF: OcrRequest = { extension: '.pdf', buffer: new Uint8Array(1), pageNumbers: listPages(40) };

// In the second row the calls for 5 to 20 and 5 to 8 both fail; then 5, 6, 7 and 8 are asked for
// singly, and only 7 is lost.
test.each<[string, Parameters<typeof recogniser>[0], readonly number[]]>([
  ['a long scan is read to its end, however little one call has time for', {}, []],
  ['a page that breaks the recogniser takes no other with it', { breaksAt: [7] }, [7]],
])('%s', async (_name, options, unread) => {
  const { result, error } = await recognizePages(recogniser(options).engine, PDF);
  expect(numbersOf(result?.pages)).toEqual(listPages(40).filter((page) => !unread.includes(page)));
  expect(result?.rawText).toMatch(/^Page 1\n\nPage 2\n\n/);
  expect(error !== undefined).toBe(unread.length > 0);
});

test('what was read before is not read again, and every new page is handed on at once', async () => {
  // As many as the largest call asks for, so nothing is left over to ask again: 21 to 24 come
  // first, then 25 to 40.
  const { engine, asked } = recogniser({ inOneCall: 16 });
  const kept: number[] = [];
  const { result } = await recognizePages(engine, PDF, {
    kept: {
      read: listPages(20).map((page) => pageOf(page)),
      earlier: [pageOf(30, 'An earlier reading')],
      keep: (pages) => kept.push(...numbersOf(pages)),
    },
  });
  expect(asked.flat()).toEqual(listPages(40).slice(20));
  expect(kept).toEqual(asked.flat());
  // Index 29 is page 30: the new reading wins, because earlier pages only fill gaps.
  expect(result?.pages[29]?.text).toBe('Page 30');
});

test('an earlier reading stands for a page that cannot be read now, but never for a whole document', async () => {
  const earlier = listPages(40).map((page) => pageOf(page, 'before'));
  const kept = { read: [], earlier, keep: () => {} };
  const { engine, asked } = recogniser({ breaksAt: listPages(40) });
  expect(await recognizePages(engine, PDF, { kept })).toEqual({ error: new Error('It broke down.') });
  // Pages 1 to 4 together, then 1 and 2 alone: three idle calls in a row end the attempts.
  expect(asked.length).toBeLessThan(5);
  // With isWhole false the earlier page 3 may stand in although no call succeeded.
  const beside = await recognizePages(engine, { ...PDF, pageNumbers: [3] }, { kept, isWhole: false });
  expect(beside.result?.pages).toEqual([pageOf(3, 'before')]);
  const { result } = await recognizePages(recogniser({ breaksAt: [7] }).engine, PDF, { kept });
  expect(result?.pages.filter(({ text }) => text === 'before')).toEqual([pageOf(7, 'before')]);
});

test('of a file of pictures all are read, and a stop ends the reading', async () => {
  const picture = { extension: '.tiff', buffer: PDF.buffer };
  // Without pageNumbers page 1 is asked for alone, and the pageCount of that answer, 23, tells
  // which pages remain.
  const { result } = await recognizePages(recogniser({ pageCount: 23 }).engine, picture);
  expect(numbersOf(result?.pages)).toEqual(listPages(23));
  // A stop is thrown on to the caller, where other failures come back as error.
  const stopped = { recognize: () => Promise.reject(readingStoppedError()) };
  await expect(recognizePages(stopped, PDF)).rejects.toMatchObject({ code: 'processing_cancelled' });
});
