import { once } from 'node:events';
import { readFile } from 'node:fs/promises';
import { Worker } from 'node:worker_threads';
import type { PagePicture } from '@korvano/shared/document-ops/pdf/page-picture.ts';
import { THREAD_LIMITS } from '../../../workers/limited-process.ts';
import { workerPath } from '../../../workers/worker-path.ts';
import type { PdfFile } from './page-drawers.ts';

export interface ScanFile {
  readonly bytes: Uint8Array;
  readonly password: string;
  /** Every page when left out. */
  readonly wanted: readonly number[] | undefined;
}

/** For each page its picture, where it is wanted and there is nothing else to see on it. */
export type ScanPictures = readonly (PagePicture | null)[];

const JPEG = '/DCTDecode';
/** Damaged documents may take longer; their pages are drawn. */
const TIME_LIMIT_MS = 10_000;
const MEMORY = { ...THREAD_LIMITS, maxOldGenerationSizeMb: 500 };

/** Nothing for a document that doesn't look like a scan or can't be taken apart. */
export async function findScanPictures(
  { path, password }: PdfFile,
  wanted: readonly number[] | undefined,
): Promise<ScanPictures> {
  const bytes = await readFile(path);
  if (!bytes.includes(JPEG)) return [];
  const workerData: ScanFile = { bytes, password, wanted };
  const thread = new Worker(workerPath('scan-pictures-worker'), { workerData, resourceLimits: MEMORY });
  try {
    const [pictures] = await once(thread, 'message', { signal: AbortSignal.timeout(TIME_LIMIT_MS) });
    return pictures as ScanPictures;
  } catch {
    return [];
  } finally {
    void thread.terminate();
  }
}
