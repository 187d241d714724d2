import type { Canvas } from '@napi-rs/canvas';
import type { PageViewport, PDFPageProxy } from 'pdfjs-dist';

/** Draws the page as it is printed, on white; of its operators, counted from 0, only those that are wanted. */
export async function renderPage(
  page: PDFPageProxy,
  viewport: PageViewport,
  canvas: Canvas,
  isWanted?: (operator: number) => boolean,
): Promise<void> {
  await page.render({
    // The library's types know only the canvas of a browser.
    canvas: canvas as unknown as null,
    canvasContext: canvas.getContext('2d') as never,
    viewport,
    background: 'white',
    ...(isWanted && { operationsFilter: isWanted }),
  }).promise;
}
