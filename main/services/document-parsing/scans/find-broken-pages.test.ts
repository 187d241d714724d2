import { PDFDict, PDFDocument, PDFName } from '@cantoo/pdf-lib';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { makeLines, makeScanPdf, textPage } from '../testing/make-documents.ts';
import { isBrokenPicture } from './broken-picture.ts';
import { findBrokenPages } from './find-broken-pages.ts';

const OBJECTS = PDFName.of('XObject');

const words = textPage(makeLines(7, 48))
  .map(({ text, x, y }) => `<text x="${2 * x}" y="${2 * y}" font-size="22">${text}</text>`)
  .join('');
const page = () =>
  sharp(Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="1190" height="1684">${words}</svg>`))
    .flatten({ background: 'white' })
    .composite([
      {
        input: Buffer.from(
          '<svg width="1190" height="1684"><filter id="g"><feTurbulence baseFrequency="0.9"/></filter><rect width="1190" height="1684" filter="url(#g)" opacity="0.2"/></svg>',
        ),
      },
    ]);

const FORMATS: Readonly<Record<string, () => Promise<Buffer>>> = {
  '.jpg': () => page().jpeg({ quality: 85 }).toBuffer(),
  '.jpeg': () => page().jpeg({ quality: 98, progressive: true }).toBuffer(),
  '.png': () => page().png().toBuffer(),
};

const pagesOf = [1, 2, 3].map((pageNumber) => ({
  pageNumber,
  text: 'Invoice',
  confidence: 0.9,
  fragments: [],
}));
const READ = {
  ocr: { rawText: 'Invoice', pageCount: 3, pages: pagesOf, confidence: 0.9, provider: 'tesseract_ocr' },
};

test.each(Object.entries(FORMATS))(
  'a %s that breaks off is told from one that lacks its last bytes',
  async (extension, make) => {
    const whole = await make();
    const find = (share: number, ...others: Buffer[]) =>
      findBrokenPages(
        {
          extension,
          buffer: Buffer.concat([whole.subarray(0, Math.floor(whole.length * share)), ...others]),
          documentPassword: '',
        },
        READ,
      );
    const zeros = Buffer.alloc(Math.floor(whole.length * 0.7));
    expect(
      await Promise.all([
        find(1),
        find(1, Buffer.from('appended by a camera')),
        find(0.995),
        find(0.3),
        find(0.3, zeros),
        find(0.3, zeros, whole.subarray(-2000)),
        find(1, zeros),
      ]),
    ).toEqual([[], [], [], [1], [1], [1], []]);
  },
);

const WHITE = { create: { width: 2480, height: 3508, channels: 3, background: 'white' } } as const;
/** A sector that a drive has lost. */
const lose = (picture: Buffer, share: number, bytes = 4096) => {
  const start = Math.floor(picture.length * share);
  return Buffer.from(picture).fill(0, start, start + bytes);
};
const flipBit = (picture: Buffer, share: number) => {
  const changed = Buffer.from(picture);
  const place = Math.floor(picture.length * share);
  changed.writeUInt8(changed.readUInt8(place) ^ 16, place);
  return changed;
};

test.each<[string, () => Promise<Buffer>, boolean]>([
  [
    'a photo with a gap',
    async () => lose(await page().jpeg({ optimiseCoding: false }).toBuffer(), 0.4),
    true,
  ],
  [
    'a photo of few codes with a gap',
    async () => lose(await page().jpeg({ quality: 40 }).toBuffer(), 0.4),
    true,
  ],
  ['a page with a gap below its words', async () => lose(await page().jpeg().toBuffer(), 0.995, 512), false],
  ['a white page, which is written in zeros', () => sharp(WHITE).jpeg().toBuffer(), false],
  [
    'a white page with room behind it',
    async () => Buffer.concat([await sharp(WHITE).jpeg().toBuffer(), Buffer.alloc(5000)]),
    false,
  ],
  ['a PNG with a wrong bit', async () => flipBit(await page().png().toBuffer(), 0.4), true],
  ['a white PNG that is hardly packed', () => sharp(WHITE).png({ compressionLevel: 0 }).toBuffer(), false],
])('whether words may be missing: %s', async (_what, make, isBroken) => {
  expect(await isBrokenPicture(await make())).toBe(isBroken);
});

type Change = (scan: PDFDocument) => Promise<PDFDocument> | PDFDocument;

/** As who writes every page as one drawing does. */
async function drawPagesAsOne(scan: PDFDocument): Promise<PDFDocument> {
  const document = await PDFDocument.create();
  for (const drawing of await document.embedPdf(scan, scan.getPageIndices()))
    document.addPage().drawPage(drawing);
  return document;
}

function shareResources(scan: PDFDocument): PDFDocument {
  const shared = scan.context.obj({});
  for (const { node } of scan.getPages()) {
    for (const [name, picture] of node.Resources()?.lookup(OBJECTS, PDFDict).entries() ?? [])
      shared.set(name, picture);
    node.set(PDFName.of('Resources'), scan.context.obj({ XObject: shared }));
  }
  return scan;
}

function protect(scan: PDFDocument): PDFDocument {
  scan.encrypt({ userPassword: 'quarry', ownerPassword: 'quarry', permissions: {} });
  return scan;
}

test.each<[string, Change]>([
  ['a PDF', (scan) => scan],
  ['a PDF with a password', protect],
  ['a PDF whose pages are drawings', drawPagesAsOne],
  ['a PDF whose pages share one list of pictures', shareResources],
])('of %s the pages are told whose pictures break off', async (_kind, change) => {
  const whole = await FORMATS['.jpg']!();
  const half = whole.subarray(0, whole.length / 2);
  const withGap = Buffer.from(whole).fill(0, half.length, whole.length - 2000);
  const find = async (pictures: readonly Buffer[], read: object = READ) => {
    const scan = await change(await PDFDocument.load(await makeScanPdf(pictures)));
    const file = { extension: '.pdf', buffer: await scan.save(), documentPassword: 'quarry' };
    return findBrokenPages(file, read);
  };
  expect(await find([whole, whole.subarray(0, -2)])).toEqual([]);
  expect(await find([whole, half, half, half])).toEqual([2, 3]);
  expect(await find([whole, withGap])).toEqual([2]);
  expect(await find([half], {})).toEqual([]);
});
