import { degrees, type PDFDocument, type PDFImage, type PDFPage } from '@cantoo/pdf-lib';
import { jpegOrientation, orientationTurn } from '../image-orientation.ts';
import { opsError, type ToolFile } from '../tool-file.ts';
import { withoutJpegMetadata } from './jpeg-metadata.ts';

/** In points: the short and the long side. */
export const PAGE_SIZES: Readonly<Record<string, readonly [number, number]>> = {
  a4: [595.28, 841.89],
  letter: [612, 792],
};
const [, A4_LONG_SIDE] = PAGE_SIZES['a4'] as readonly [number, number];

/**
 * `fit` gives the page a point for each pixel; `sheet` the picture's shape at the size of a sheet of paper, so that what
 * is written on all pages of a document can be read on this one too.
 */
export interface PhotoPageOptions {
  readonly pageSize: string;
  readonly margin: number;
}

/** Adds a page with the photo on it, upright and without what its camera wrote into the file. */
export async function addPhotoPage(
  document: PDFDocument,
  input: ToolFile,
  { pageSize, margin }: PhotoPageOptions,
): Promise<PDFPage> {
  const image = await embedPhoto(document, input);
  const sides = PAGE_SIZES[pageSize];
  const scale = pageSize === 'sheet' ? Math.min(1, A4_LONG_SIDE / Math.max(image.width, image.height)) : 1;
  const page = sides
    ? addSheet(document, image, sides, margin)
    : addPageOfSize(document, image, image.width * scale, image.height * scale);
  const { degrees: turn } = orientationTurn(jpegOrientation(input.bytes));
  page.setRotation(degrees(turn));
  return page;
}

const PNG_START = [0x89, 0x50, 0x4e, 0x47];

async function embedPhoto(document: PDFDocument, { name, bytes }: ToolFile): Promise<PDFImage> {
  try {
    // Some programs name a PNG like a JPEG.
    return PNG_START.every((byte, index) => bytes[index] === byte)
      ? await document.embedPng(bytes)
      : await document.embedJpg(withoutJpegMetadata(bytes));
  } catch {
    throw opsError('unreadable', `"${name}" could not be read as a JPEG or PNG image.`);
  }
}

function addPageOfSize(document: PDFDocument, image: PDFImage, width: number, height: number): PDFPage {
  const page = document.addPage([width, height]);
  page.drawImage(image, { x: 0, y: 0, width, height });
  return page;
}

function addSheet(
  document: PDFDocument,
  image: PDFImage,
  [short, long]: readonly [number, number],
  margin: number,
): PDFPage {
  const [width, height] = image.width > image.height ? [long, short] : [short, long];
  const inset = Math.min(Math.max(0, margin), short / 3);
  const scale = Math.min((width - 2 * inset) / image.width, (height - 2 * inset) / image.height);
  const page = document.addPage([width, height]);
  const drawn = { width: image.width * scale, height: image.height * scale };
  page.drawImage(image, { x: (width - drawn.width) / 2, y: (height - drawn.height) / 2, ...drawn });
  return page;
}
