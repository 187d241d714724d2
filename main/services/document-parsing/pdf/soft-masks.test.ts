/*
 * Draws a page with a luminosity mask through the real PDF library and looks at the pixels, so
 * that it covers the way from opening the document to the filters on the library's own canvases.
 */
import { PDFDocument, PDFName } from '@cantoo/pdf-lib';
import { createCanvas } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { withPdfDocument } from './open-pdf.ts';
import { renderPage } from './render-page.ts';

const SIZE = 40;

/** A page that is black where a mask is light, as at its left. */
async function makeMaskedPage(): Promise<Uint8Array> {
  const document = await PDFDocument.create();
  const { context } = document;
  const page = document.addPage([SIZE, SIZE]);
  // White on the left half only; the rest of the group stays black, which hides what is drawn
  // there.
  const mask = context.register(
    context.stream(`1 g 0 0 ${SIZE / 2} ${SIZE} re f`, {
      Type: 'XObject',
      Subtype: 'Form',
      BBox: [0, 0, SIZE, SIZE],
      Group: { S: 'Transparency', CS: 'DeviceGray' },
    }),
  );
  page.node.setExtGState(PDFName.of('Masked'), context.obj({ SMask: { S: 'Luminosity', G: mask } }));
  const content = context.stream(`/Masked gs 0 g 0 0 ${SIZE} ${SIZE} re f`);
  page.node.addContentStream(context.register(content));
  return document.save();
}

test('what a mask hides is not drawn', async () => {
  const canvas = createCanvas(SIZE, SIZE);
  await withPdfDocument(await makeMaskedPage(), {}, async (document) => {
    const page = await document.getPage(1);
    await renderPage(page, page.getViewport({ scale: 1 }), canvas);
  });
  // Red alone tells black from white here: x = 10 lies under the light half, x = 30 under the dark
  // one.
  const redAt = (x: number) => canvas.getContext('2d').getImageData(x, SIZE / 2, 1, 1).data[0];
  expect([redAt(SIZE / 4), redAt((3 * SIZE) / 4)]).toEqual([0, 255]);
});
