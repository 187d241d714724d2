import { once } from 'node:events';
import { Worker } from 'node:worker_threads';
import { THREAD_LIMITS } from '../../../workers/limited-process.ts';
import { workerPath } from '../../../workers/worker-path.ts';
import { PDF_EXTENSIONS } from '../document-formats.ts';
import type { DocumentToRead, FormatReading } from '../format-reading.ts';
import { holdsUnendedJpeg, isBrokenPicture } from './broken-picture.ts';

/** A document whose pages are not found by then is only not told of. */
const TIME_LIMIT_MS = 10_000;
const MEMORY = { ...THREAD_LIMITS, maxOldGenerationSizeMb: 500 };

/** Of the pages that were read from their pictures those of which only a part is there, by their numbers. */
export async function findBrokenPages(
  { extension, buffer }: Pick<DocumentToRead, 'extension' | 'buffer'>,
  { ocr, qwenVisionOcr }: Pick<FormatReading, 'ocr' | 'qwenVisionOcr'>,
): Promise<readonly number[]> {
  const seen = new Set(
    [...(ocr?.pages ?? []), ...(qwenVisionOcr?.pages ?? [])].map((page) => page.pageNumber),
  );
  if (seen.size === 0) return [];
  if (!PDF_EXTENSIONS.has(extension)) return (await isBrokenPicture(buffer)) ? [1] : [];
  return holdsUnendedJpeg(buffer) ? (await findInPdf(buffer)).filter((page) => seen.has(page)) : [];
}

async function findInPdf(pdf: Uint8Array): Promise<readonly number[]> {
  const thread = new Worker(workerPath('broken-pages-worker'), { workerData: pdf, resourceLimits: MEMORY });
  try {
    const [pages] = await once(thread, 'message', { signal: AbortSignal.timeout(TIME_LIMIT_MS) });
    return pages as readonly number[];
  } catch {
    return [];
  } finally {
    void thread.terminate();
  }
}
