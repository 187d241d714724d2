/*
 * Holds the survey of a long PDF to what a plain reading in one thread gives: the same text layer,
 * the same page order and the same error. The documents have 90 pages, enough to be shared with a
 * helper thread where the computer allows it, so the expectations must hold with and without one.
 */
import { PDFDocument, PDFNumber, StandardFonts, TextRenderingMode } from '@cantoo/pdf-lib';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { makeLines } from '../testing/make-documents.ts';
import { surveyPdf } from './survey-pdf.ts';
import { extractPdfText } from './text-layer.ts';

const WHITE = { width: 60, height: 85, channels: 3, background: 'white' } as const;

/** Long enough to be read in two threads, which must never show. */
async function makeLongDocument(hidden: readonly number[] = []): Promise<PDFDocument> {
  const document = await PDFDocument.create();
  const font = await document.embedFont(StandardFonts.Helvetica);
  for (let pageNumber = 1; pageNumber <= 90; pageNumber++) {
    // Invisible text can still be extracted, but the page shows nothing of it, so its kind is not
    // `text`.
    const renderMode = hidden.includes(pageNumber) ? TextRenderingMode.Invisible : TextRenderingMode.Fill;
    const page = document.addPage([595, 842]);
    for (const [index, line] of makeLines(pageNumber, 12).entries())
      page.drawText(line, { x: 50, y: 800 - index * 12, size: 9, font, renderMode });
  }
  return document;
}

test('every page of a long document is read once, in its order, with its own kind', async () => {
  const bytes = await (await makeLongDocument([43, 48, 89])).save();
  const { textLayer, plan } = await surveyPdf(bytes, {});
  // With two threads taking pages in turns, a lost, doubled or misplaced page would show in this
  // comparison.
  expect(textLayer).toEqual(await extractPdfText(bytes));
  expect(plan?.pages.map((page) => page.pageNumber)).toEqual(textLayer.pages.map((page) => page.pageNumber));
  expect(plan?.pages.filter(({ kind }) => kind !== 'text').map(({ pageNumber }) => pageNumber)).toEqual([
    43, 48, 89,
  ]);
});

test('scanned pages among many of text are found, however much text a scanner put behind them', async () => {
  const document = await makeLongDocument();
  const picture = await document.embedPng(await sharp({ create: WHITE }).png().toBuffer());
  // The picture covers the whole page while the text stays in the file, as in a scan with OCR text
  // behind it. `getPage` counts from 0 here.
  for (const pageNumber of [21, 22, 23])
    document.getPage(pageNumber - 1).drawImage(picture, { width: 595, height: 842 });
  const { plan } = await surveyPdf(await document.save(), {});
  const scans = plan?.pages.filter(({ kind }) => kind !== 'text').map(({ pageNumber }) => pageNumber);
  expect(scans).toEqual([21, 22, 23]);
});

test('a page that cannot be read fails a long document with its own reason', async () => {
  const document = await makeLongDocument();
  // Replaces the page objects of pages 51 and 52 by a bare number, so that they can't be loaded as
  // pages.
  for (const index of [50, 51]) document.context.assign(document.getPage(index).ref, PDFNumber.of(5));
  const bytes = await document.save();
  // The plain reading supplies the expected message, so the test doesn't depend on its wording.
  const reason = await extractPdfText(bytes).catch((error: Error) => error.message);
  await expect(surveyPdf(bytes, {})).rejects.toThrow(reason as string);
});
