import type { NativeOcrPage } from '@korvano/shared/metadata/records/reader-result.ts';
import { joinBlocks } from '@korvano/shared/text/block-text.ts';
import { roundTo } from '../../../domain/ocr/round-to.ts';
import type { NativeOcrEngine, NativeOcrResult, OcrRequest } from '../ocr-engines.ts';
import { isStoppedReading } from '../reader-errors.ts';
import type { OcrAttempt } from './ocr-attempts.ts';

/** What the platform's OCR has read of the same file before, and where it puts what it reads now. */
export interface KeptPages {
  /** Of a reading that did not come to its end: they are not read again. */
  readonly read: readonly NativeOcrPage[];
  /** Of one that did: they stand for single pages that cannot be read now. */
  readonly earlier: readonly NativeOcrPage[];
  /** Told of the pages as they come. */
  keep(pages: readonly NativeOcrPage[]): unknown;
}

/** Enough to keep every core busy, and few enough for a lock or a quit to cost little. */
const PAGES_IN_CALL = 16;
/** Of the first call of a reading: a scan comes forward even in a vault that is open for a moment at a time. */
const PAGES_IN_FIRST_CALL = 4;
/** What is left of a call goes into several smaller ones: a page that breaks the recogniser takes no other with it. */
const PARTS_OF_REST = 4;
/** After so many calls in a row without a page the recogniser is taken to be out of order. */
const MAX_IDLE_CALLS = 3;

/**
 * Recognises the wanted pages, or all of a picture file, in as many calls as it takes: each has a limit of time. A page
 * that is in the result was looked at, also when it shows no words; one that is missing could not be read. Fails only when
 * the reading was stopped from outside.
 *
 * @param isWhole Whether these are all the pages that the document has.
 */
export async function recognizePages(
  engine: NativeOcrEngine,
  request: OcrRequest,
  { kept, isWhole = true }: { readonly kept?: KeptPages | undefined; readonly isWhole?: boolean } = {},
): Promise<OcrAttempt<NativeOcrResult>> {
  const read = new Map<number, NativeOcrPage>();
  let answer: NativeOcrResult | undefined;
  let error: unknown;
  let idleCalls = 0;
  const warnings = new Set<string>();

  const call = async (pageNumbers: readonly number[]): Promise<void> => {
    if (pageNumbers.length === 0 || idleCalls === MAX_IDLE_CALLS) return;
    let found: readonly NativeOcrPage[] = [];
    try {
      answer = await engine.recognize({ ...request, pageNumbers });
      found = answer.pages.filter(({ pageNumber }) => !read.has(pageNumber));
      for (const warning of answer.warnings) warnings.add(warning);
    } catch (failure) {
      if (isStoppedReading(failure)) throw failure;
      error = failure;
    }
    for (const page of found) read.set(page.pageNumber, page);
    if (found.length > 0) await kept?.keep(found);
    idleCalls = found.length > 0 ? 0 : idleCalls + 1;
    const rest = pageNumbers.filter((pageNumber) => !read.has(pageNumber));
    if (pageNumbers.length > 1) await callInParts(rest, Math.ceil(pageNumbers.length / PARTS_OF_REST));
  };
  const callInParts = async (pageNumbers: readonly number[], size: number) => {
    for (let from = 0; from < pageNumbers.length; from += size)
      await call(pageNumbers.slice(from, from + size));
  };

  // How many pictures a file holds only the recogniser tells.
  if (!request.pageNumbers) {
    await call([1]);
    if (!answer) return { error };
  }
  const wanted = request.pageNumbers ?? listPages(answer?.pageCount ?? 1);
  const standIn = (pages: readonly NativeOcrPage[] = []) => {
    for (const page of pages)
      if (wanted.includes(page.pageNumber) && !read.has(page.pageNumber)) read.set(page.pageNumber, page);
  };
  standIn(kept?.read);
  const open = wanted.filter((pageNumber) => !read.has(pageNumber));
  await call(open.slice(0, PAGES_IN_FIRST_CALL));
  await callInParts(open.slice(PAGES_IN_FIRST_CALL), PAGES_IN_CALL);
  // Where nothing at all could be read the person has to learn why.
  if (answer || !isWhole) standIn(kept?.earlier);

  if (!answer && read.size === 0) return { error };
  const isUnread = wanted.some((pageNumber) => !read.has(pageNumber));
  if (answer && !isUnread && answer.pages.length === read.size) return { result: answer };
  return {
    result: {
      sourceType: request.extension.endsWith('pdf') ? 'native_ocr_pdf' : 'native_ocr_image',
      provider: 'native_ocr',
      ...answer,
      ...summarize([...read.values()].sort((a, b) => a.pageNumber - b.pageNumber)),
      pageCount: answer?.pageCount ?? Math.max(...wanted),
      warnings: [...warnings],
    },
    ...(isUnread && error !== undefined && { error }),
  };
}

export const listPages = (pageCount: number): number[] =>
  Array.from({ length: pageCount }, (_, index) => index + 1);

/** Every page weighs as much as it has words. */
function summarize(pages: readonly NativeOcrPage[]) {
  const weights = pages.map(({ text, fragments }) => (text ? Math.max(1, fragments.length) : 0));
  const total = weights.reduce((sum, weight) => sum + weight, 0);
  const sum = pages.reduce(
    (all, { confidence }, index) => all + (confidence ?? 0) * (weights[index] ?? 0),
    0,
  );
  return {
    pages,
    rawText: joinBlocks(pages.map(({ text }) => text).filter(Boolean)),
    confidence: total === 0 ? 0 : roundTo(sum / total, 3),
  };
}
