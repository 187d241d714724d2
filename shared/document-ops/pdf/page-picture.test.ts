import { PDFDocument, PDFName, type PDFPage, type PDFRef } from '@cantoo/pdf-lib';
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

test.each([
  ['within a clip as large as the page', 'q Q q 0 0 596 842 re W n 595.28 0 0 841.89 0 0 cm /Im0 Do Q', true],
  ['within a smaller one', 'q 0 0 300 842 re W n 595.28 0 0 841.89 0 0 cm /Im0 Do Q', false],
  [
    'under unseen text',
    'q 595 0 0 842 0 0 cm /Im0 Do Q BT 3 Tr /F0 9 Tf (a \\) Do) Tj [(b) 5 <6a>] TJ ET',
    true,
  ],
  ['under text', 'q 595 0 0 842 0 0 cm /Im0 Do Q BT 3 Tr (a) Tj 0 Tr (b) Tj ET', false],
  ['over text', 'BT 0 Tr /F0 9 Tf (a) Tj ET q 595 0 0 842 0 0 cm /Im0 Do Q', true],
  ['under another picture', 'q 595 0 0 842 0 0 cm /Im0 Do /Im0 Do Q', false],
  ['half seen through', '/GS0 gs q 595 0 0 842 0 0 cm /Im0 Do Q', false],
])('a picture %s', async (_where, instructions, isAll) => {
  const page = await openScan();
  const { context } = page.doc;
  page.node.set(PDFName.of('Contents'), context.register(context.flateStream(instructions)));
  const [[, picture] = []] = page.node.normalizedEntries().XObject.entries();
  page.node.setXObject(PDFName.of('Im0'), picture as PDFRef);
  const written = await PDFDocument.load(await page.doc.save());
  expect(pictureOfPage(written.getPage(0)) !== null).toBe(isAll);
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
