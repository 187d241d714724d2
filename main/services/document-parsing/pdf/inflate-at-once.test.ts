import { deflateSync } from 'node:zlib';
import { PDFDocument, PDFName, PDFRawStream } from '@cantoo/pdf-lib';
import { expect, test } from 'vitest';
import { withPdfDocument } from './open-pdf.ts';

/** A page that shows the numbers from 1 to 400. */
async function makePage(behind: string): Promise<Uint8Array> {
  const document = await PDFDocument.create();
  const page = document.addPage([600, 9000]);
  const font = document.context.obj({ Type: 'Font', Subtype: 'Type1', BaseFont: 'Helvetica' });
  page.node.newFontDictionary('F1', document.context.register(font));
  const name =
    page.node
      .Resources()
      ?.lookup(PDFName.of('Font'))
      ?.toString()
      .match(/\/F1[^\s]*/)?.[0] ?? '/F1';
  const shown = Array.from({ length: 400 }, (_, index) => `(${index + 1}) Tj 0 -20 Td`).join('\n');
  const packed = deflateSync(`BT ${name} 12 Tf 20 8980 Td\n${shown}\nET`);
  const bytes = Buffer.concat([packed, Buffer.from(behind)]);
  const dict = document.context.obj({ Filter: 'FlateDecode', Length: bytes.length });
  page.node.set(PDFName.of('Contents'), document.context.register(PDFRawStream.of(dict, bytes)));
  return document.save();
}

test.each([
  ['a stream', ''],
  ['a stream with something behind it', '\r\n left over'],
])('%s is read whole', async (_name, behind) => {
  const items = await withPdfDocument(await makePage(behind), {}, async (document) => {
    const page = await document.getPage(1);
    return (await page.getTextContent()).items.filter((item) => 'str' in item && item.str.trim());
  });
  expect(items).toHaveLength(400);
});
