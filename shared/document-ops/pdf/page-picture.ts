import {
  arrayAsString,
  decodePDFRawStream,
  PDFArray,
  PDFDict,
  PDFName,
  PDFNumber,
  type PDFPage,
  PDFRawStream,
  PDFStream,
} from '@cantoo/pdf-lib';
import { jpegSegments } from '../image-orientation.ts';
import { shownPageFrame } from '../page-frame.ts';

/** The one picture that a scanned page consists of. Who has it need not draw the page. */
export interface PagePicture {
  readonly jpeg: Uint8Array;
  /** In pixels, as it is stored. */
  readonly width: number;
  readonly height: number;
  /** By how many degrees it has to be turned clockwise to stand as the page is shown. */
  readonly turn: 0 | 90 | 180 | 270;
  /** The page as it is shown, in points. */
  readonly shownWidth: number;
  readonly shownHeight: number;
  /** Its colours are not those of a screen: a profile in the document tells what they look like. */
  readonly hasProfile: boolean;
}

/** Pages that draw more than a picture say it at greater length. */
const LONGEST_CONTENT = 1000;
const ONLY_A_PICTURE = /^\s*((?:q\s+|(?:[-+.\d]+\s+){6}cm\s+)*)\/(\S+)\s+Do(?:\s+Q)*\s*$/;
/** In points: how far a picture's edges may lie from those of its page. */
const EDGE = 1;
/** Whatever else the entries of a picture say changes how it looks. */
const PLAIN_ENTRIES: ReadonlySet<string> = new Set(
  ['Type', 'Subtype', 'Name', 'Width', 'Height', 'ColorSpace', 'BitsPerComponent', 'Filter', 'Length']
    .concat('Interpolate', 'Intent', 'Metadata')
    .map((entry) => `/${entry}`),
);

/** Markers of the kinds of JPEG that every program reads. */
const FRAMES: ReadonlySet<number> = new Set([0xc0, 0xc1, 0xc2]);
const SCREEN_PROFILE = /s\0?R\0?G\0?B/;

const name = (text: string) => PDFName.of(text);

/** Null for a page that shows anything else, or less of it, or whose picture is packed otherwise. */
export function pictureOfPage(page: PDFPage): PagePicture | null {
  try {
    return findPicture(page);
  } catch {
    return null; // What is damaged is for those who draw pages.
  }
}

function findPicture(page: PDFPage): PagePicture | null {
  const { node } = page;
  const frame = shownPageFrame(page);
  const [, placing = '', key = ''] = ONLY_A_PICTURE.exec(contentOf(node.Contents())) ?? [];
  if (!frame || !key || node.Annots()?.size() || node.has(name('UserUnit'))) return null;
  if (!fillsPage(page, placing)) return null;
  const stream = node.Resources()?.lookupMaybe(name('XObject'), PDFDict)?.lookup(name(key));
  if (!(stream instanceof PDFRawStream)) return null;
  const { dict, contents: jpeg } = stream;
  const colours = readColours(dict.lookup(name('ColorSpace')));
  const [width, height] = [dict.lookup(name('Width')), dict.lookup(name('Height'))].map(numberIn);
  const isPlain =
    dict.lookup(name('Subtype')) === name('Image') &&
    dict.keys().every((entry) => PLAIN_ENTRIES.has(entry.asString())) &&
    isJpegAlone(dict.lookup(name('Filter')));
  if (!isPlain || !colours || !width || !height) return null;
  if (!isDescribedBy(jpeg, { width, height, components: colours.components })) return null;
  const { rotation: turn, shownWidth, shownHeight } = frame;
  return { jpeg, width, height, turn, shownWidth, shownHeight, hasProfile: colours.hasProfile };
}

/** Nothing when it is longer than that of a scan. */
function contentOf(contents: PDFStream | PDFArray | undefined): string {
  const streams =
    contents instanceof PDFArray ? contents.asArray().map((_, at) => contents.lookup(at)) : [contents];
  let text = '';
  for (const stream of streams) {
    if (!(stream instanceof PDFRawStream) || stream.contents.length > LONGEST_CONTENT) return '';
    text += `${arrayAsString(decodePDFRawStream(stream).decode())}\n`;
  }
  return text.length > LONGEST_CONTENT ? '' : text;
}

/** Follows the unit square that a picture is drawn in. None of the matrices may turn or mirror it. */
function fillsPage(page: PDFPage, placing: string): boolean {
  let [width, height, x, y] = [1, 1, 0, 0];
  for (const [matrix] of placing.matchAll(/(?:[-+.\d]+\s+){6}(?=cm)/g)) {
    const [a = 0, b, c, d = 0, e = 0, f = 0] = matrix.trim().split(/\s+/).map(Number);
    if (b !== 0 || c !== 0 || !(a > 0 && d > 0)) return false;
    [x, y, width, height] = [x + e * width, y + f * height, a * width, d * height];
  }
  const sheet = page.getMediaBox();
  const shown = page.getCropBox();
  return [sheet, shown].every(
    (box) =>
      Math.abs(x - box.x) < EDGE &&
      Math.abs(y - box.y) < EDGE &&
      Math.abs(x + width - box.x - box.width) < EDGE &&
      Math.abs(y + height - box.y - box.height) < EDGE,
  );
}

function readColours(space: unknown): { readonly components: number; readonly hasProfile: boolean } | null {
  if (space === name('DeviceRGB')) return { components: 3, hasProfile: false };
  if (space === name('DeviceGray')) return { components: 1, hasProfile: false };
  if (!(space instanceof PDFArray) || space.lookup(0) !== name('ICCBased')) return null;
  const profile = space.lookup(1, PDFRawStream);
  const components = numberIn(profile.dict.lookup(name('N')));
  if (components !== 1 && components !== 3) return null;
  const isOfScreens =
    components === 3 && SCREEN_PROFILE.test(arrayAsString(decodePDFRawStream(profile).decode()));
  return { components, hasProfile: !isOfScreens };
}

const numberIn = (object: unknown) => (object instanceof PDFNumber ? object.asNumber() : 0);

function isJpegAlone(filter: unknown): boolean {
  const only = filter instanceof PDFArray && filter.size() === 1 ? filter.lookup(0) : filter;
  return only === name('DCTDecode');
}

interface FrameHeader {
  readonly width: number;
  readonly height: number;
  readonly components: number;
}

/** Whether the picture itself says the same as the document. */
function isDescribedBy(jpeg: Uint8Array, { width, height, components }: FrameHeader): boolean {
  const frame = [...jpegSegments(jpeg)].find(({ marker }) => FRAMES.has(marker));
  if (!frame) return false;
  const view = new DataView(jpeg.buffer, jpeg.byteOffset + frame.start, 6);
  return view.getUint16(1) === height && view.getUint16(3) === width && view.getUint8(5) === components;
}
