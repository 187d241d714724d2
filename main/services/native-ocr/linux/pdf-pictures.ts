/*
 * Draws a single PDF page onto a canvas at the scale that its size calls for, and reduces the
 * canvas to one grey byte per pixel for recognition.
 */
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import type { PDFDocumentProxy } from 'pdfjs-dist';
import { renderPage } from '../../document-parsing/pdf/render-page.ts';
import type { Picture } from './grey-picture.ts';
import { scaleOfPage } from './picture.ts';

/** The page as it is printed, on white. */
export async function drawPdfPage(
  document: PDFDocumentProxy,
  pageNumber: number,
): Promise<{ readonly canvas: Canvas; readonly dotsPerInch: number }> {
  const page = await document.getPage(pageNumber);
  const { scale, dotsPerInch } = scaleOfPage(page.getViewport({ scale: 1 }));
  const viewport = page.getViewport({ scale });
  // Rounded up, so a page 1240.2 pixels wide gets 1241 and keeps its last, partly filled column.
  const canvas = createCanvas(Math.ceil(viewport.width), Math.ceil(viewport.height));
  await renderPage(page, viewport, canvas);
  page.cleanup();
  return { canvas, dotsPerInch };
}

export async function picturePdfPage(document: PDFDocumentProxy, pageNumber: number): Promise<Picture> {
  const { canvas, dotsPerInch } = await drawPdfPage(document, pageNumber);
  const { width, height } = canvas;
  const colours = canvas.getContext('2d').getImageData(0, 0, width, height).data;
  const pixels = new Uint8Array(width * height);
  // The canvas gives four bytes per pixel, and the fourth, opacity, is skipped. The weights add up
  // to 256, so the shift by 8 keeps white at 255, while pure red becomes 255 * 77 >> 8 = 76.
  for (let from = 0, to = 0; to < pixels.length; from += 4, to++)
    pixels[to] =
      ((colours[from] ?? 0) * 77 + (colours[from + 1] ?? 0) * 150 + (colours[from + 2] ?? 0) * 29) >> 8;
  return { width, height, pixels, dotsPerInch };
}
