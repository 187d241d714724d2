/*
 * Answers each request from the parent thread with one reply under the same id, a PNG or an error
 * text.
 */
import { parentPort } from 'node:worker_threads';
import type { PdfThumbnailReply, PdfThumbnailRequest } from './pdf-thumbnail-renderer.ts';
import { renderPdfThumbnailBytes } from './render-pdf-thumbnail.ts';

parentPort?.on('message', (request: PdfThumbnailRequest) => void answer(request));

async function answer({ id, bytes, maxSize }: PdfThumbnailRequest): Promise<void> {
  const reply = (message: PdfThumbnailReply): void => parentPort?.postMessage(message);
  try {
    reply({ id, png: await renderPdfThumbnailBytes(bytes, maxSize) });
  } catch (error) {
    reply({ id, error: error instanceof Error ? error.message : String(error) });
  } finally {
    // The buffer was transferred to this thread, so only here can it be wiped.
    bytes.fill(0);
  }
}
