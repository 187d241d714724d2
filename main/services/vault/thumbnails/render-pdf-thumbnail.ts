import { createCanvas } from '@napi-rs/canvas';
import { withPdfDocument } from '../../document-parsing/pdf/open-pdf.ts';
import { renderPage } from '../../document-parsing/pdf/render-page.ts';
import type { Box } from './thumbnail-box.ts';

/** The first page as it is printed, reduced to the box, as a PNG. Fails for a document with a password. */
export function renderPdfThumbnailBytes(bytes: Uint8Array, box: Box): Promise<Uint8Array> {
  return withPdfDocument(bytes, {}, async (document) => {
    const page = await document.getPage(1);
    const { width, height } = page.getViewport({ scale: 1 });
    const scale = Math.min(1, box.width / width, box.height / height);
    const viewport = page.getViewport({ scale });
    const canvas = createCanvas(
      Math.max(1, Math.ceil(viewport.width)),
      Math.max(1, Math.ceil(viewport.height)),
    );
    await renderPage(page, viewport, canvas);
    return canvas.encode('png');
  });
}
