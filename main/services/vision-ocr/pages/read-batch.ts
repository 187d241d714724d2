import { createReaderError } from '../../document-parsing/reader-errors.ts';
import { type ImageReader, readImages } from '../runs/read-images.ts';
import { cleanText } from '../texts/clean-answer.ts';
import type { PageImage } from './prepare-pages.ts';

const PAGE_MARKER = /\[\[\s*PAGE\s+(\d+)\s*\]\]/gi;

/** The texts of all pages, in their order, by one question to the model. */
export async function readBatch(reader: ImageReader, pages: readonly PageImage[]): Promise<string[]> {
  const pageNumbers = pages.map((page) => page.pageNumber);
  const prompt = [
    'Transcribe all visible document text exactly from every image.',
    'Preserve line breaks, labels, numbers, punctuation, and document order.',
    'For each image, start with [[PAGE N]] on its own line, where N is the page number shown for that image.',
    `The page numbers are: ${pageNumbers.join(', ')}.`,
    'Do not summarize, explain, mask, redact, or add missing values.',
  ].join(' ');
  const imagePaths = pages.map((page) => page.path);
  return splitBatchAnswer(await readImages(reader, imagePaths, prompt), pageNumbers);
}

/** The text of each page. The model may have counted the pictures instead of taking the pages' numbers. */
export function splitBatchAnswer(answer: string, pageNumbers: readonly number[]): string[] {
  const text = cleanText(answer);
  const markers = [...text.matchAll(PAGE_MARKER)];
  if (markers.length === 0)
    throw createReaderError(
      'qwen_vision_ocr_batch_markers_missing',
      'Batch OCR response did not include page markers.',
    );
  const chunks = new Map<number, string>();
  for (const [index, marker] of markers.entries()) {
    const number = Number(marker[1]);
    const chunk = text.slice(marker.index + marker[0].length, markers[index + 1]?.index);
    if (number > 0 && !chunks.has(number)) chunks.set(number, cleanText(chunk));
  }
  const positions = pageNumbers.map((_, index) => index + 1);
  const isComplete = (numbers: readonly number[]) => numbers.every((number) => chunks.has(number));
  const textsOf = (numbers: readonly number[]) => numbers.map((number) => chunks.get(number) ?? '');
  if (!isComplete(pageNumbers)) {
    if (isComplete(positions)) return textsOf(positions);
    const missing = pageNumbers.filter((number, index) => !chunks.has(number) && !chunks.has(index + 1));
    throw createReaderError(
      'qwen_vision_ocr_batch_incomplete',
      `Batch OCR response did not cover page(s) ${missing.join(', ') || 'unknown'}.`,
    );
  }
  const isForeign = (number: number) => number > pageNumbers.length && !pageNumbers.includes(number);
  if ([...chunks.keys()].some(isForeign))
    throw createReaderError(
      'qwen_vision_ocr_batch_marker_mismatch',
      'Batch OCR response used page markers that do not match selected pages.',
    );
  return textsOf(pageNumbers);
}
