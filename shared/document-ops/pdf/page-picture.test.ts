import { PDFDocument, type PDFPage } from '@cantoo/pdf-lib';
import { expect, test } from 'vitest';
import { makeScan } from '../../../tests/documents/make-scan.ts';
import { pictureOfPage } from './page-picture.ts';

async function openScan(rotation?: 90): Promise<PDFPage> {
  const document = await PDFDocument.load(await makeScan({ lines: ['Deed'], ...(rotation && { rotation }) }));
  return document.getPage(0);
}

test('a scanned page gives its picture, and how it is turned to be shown', async () => {
  const upright = { width: 1240, height: 1754, turn: 0, shownWidth: 595.28, hasProfile: false };
  expect(pictureOfPage(await openScan())).toMatchObject(upright);
  expect(pictureOfPage(await openScan(90))).toMatchObject({
    ...upright,
    width: 1754,
    height: 1240,
    turn: 90,
  });
});

test.each<[string, (page: PDFPage) => void]>([
  ['something is written on', (page) => page.drawText('Paid', { x: 50, y: 50 })],
  ['is cut', (page) => page.setCropBox(0, 0, 300, 400)],
  ['has a margin', (page) => page.setMediaBox(-50, -50, 700, 950)],
  ['is mirrored', (page) => page.scaleContent(-1, 1)],
])('a page that %s has to be drawn', async (_what, change) => {
  const page = await openScan();
  change(page);
  const changed = await PDFDocument.load(await page.doc.save());
  expect(pictureOfPage(changed.getPage(0))).toBeNull();
});
