import { once } from 'node:events';
import { Worker } from 'node:worker_threads';
import { THREAD_LIMITS } from '../../../workers/limited-process.ts';
import { workerPath } from '../../../workers/worker-path.ts';
import { PDF_EXTENSIONS } from '../document-formats.ts';
import type { DocumentToRead, FormatReading } from '../format-reading.ts';
import type { ScanToCheck } from './broken-pages-worker.ts';
import { holdsRemark, isBrokenPicture, mayHoldBrokenJpeg } from './broken-picture.ts';

/** A document whose pages are not found by then is only not told of. */
const TIME_LIMIT_MS = 10_000;
const MEMORY = { ...THREAD_LIMITS, maxOldGenerationSizeMb: 500 };

type ScannedFile = Pick<DocumentToRead, 'extension' | 'buffer' | 'documentPassword'>;

/** Of the pages that were read from their pictures those of which only a part is there, by their numbers. */
export async function findBrokenPages(
  { extension, buffer, documentPassword: password }: ScannedFile,
  { ocr, qwenVisionOcr }: Pick<FormatReading, 'ocr' | 'qwenVisionOcr'>,
): Promise<readonly number[]> {
  const seen = new Set(
    [...(ocr?.pages ?? []), ...(qwenVisionOcr?.pages ?? [])].map((page) => page.pageNumber),
  );
  // A tool that made a smaller picture of the page has written what could be read into the file.
  const isRemarked = holdsRemark(buffer);
  if (seen.size === 0 && !isRemarked) return [];
  if (!PDF_EXTENSIONS.has(extension)) return (await isBrokenPicture(buffer)) ? [1] : [];
  if (!mayHoldBrokenJpeg(buffer)) return [];
  return (await findInPdf({ bytes: buffer, password })).filter((page) => isRemarked || seen.has(page));
}

async function findInPdf(scan: ScanToCheck): Promise<readonly number[]> {
  const thread = new Worker(workerPath('broken-pages-worker'), { workerData: scan, resourceLimits: MEMORY });
  try {
    const [pages] = await once(thread, 'message', { signal: AbortSignal.timeout(TIME_LIMIT_MS) });
    return pages as readonly number[];
  } catch {
    return [];
  } finally {
    void thread.terminate();
  }
}
