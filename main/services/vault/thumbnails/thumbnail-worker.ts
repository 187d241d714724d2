import { receiveBytes, watchLimits } from '../../../workers/parent-process.ts';
import { type EncodedThumbnail, encodeThumbnail } from './encode-thumbnail.ts';
import type { MessageFromMaker, MessageToMaker } from './thumbnail-maker.ts';

// One document at a time: the process gets a request, answers it, and may then get another one.

watchLimits();
process.on('message', (request: MessageToMaker) => void answer(request));

async function answer(request: MessageToMaker): Promise<void> {
  const reply = (message: MessageFromMaker) => process.send?.(message);
  const bytes = await receiveBytes(request.length);
  try {
    reply({ thumbnail: await draw(bytes, request) });
  } catch (error) {
    reply({ error: error instanceof Error ? error.message : String(error) });
  } finally {
    bytes.fill(0);
  }
}

async function draw(
  bytes: Uint8Array,
  { isPdf, box, keepsAlpha }: MessageToMaker,
): Promise<EncodedThumbnail> {
  if (!isPdf) return encodeThumbnail(bytes, box, { keepsAlpha });
  // Loaded with the first PDF: pictures have no use for it.
  const { renderPdfThumbnailBytes } = await import('./render-pdf-thumbnail.ts');
  return encodeThumbnail(await renderPdfThumbnailBytes(bytes, box), box, { keepsAlpha });
}
