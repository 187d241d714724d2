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
import { type Box, findOnlyPicture, type PaintedPicture } from './only-picture.ts';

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

/** In bytes, packed and unpacked. The text of a scan says no more. */
const LONGEST_INSTRUCTIONS = { packed: 50_000, unpacked: 500_000 };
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
  if (!frame || node.Annots()?.size() || node.has(name('UserUnit'))) return null;
  const painted = findOnlyPicture(instructionsOf(node.Contents()));
  if (!painted || !fillsPage(page, painted)) return null;
  const stream = node.Resources()?.lookupMaybe(name('XObject'), PDFDict)?.lookup(name(painted.name));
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

/** What the page draws; nothing when that is longer than a scan's. */
export function instructionsOf(contents: PDFStream | PDFArray | undefined): string {
  const streams =
    contents instanceof PDFArray ? contents.asArray().map((_, at) => contents.lookup(at)) : [contents];
  const texts: string[] = [];
  for (const stream of streams) {
    if (!(stream instanceof PDFRawStream) || stream.contents.length > LONGEST_INSTRUCTIONS.packed) return '';
    const bytes = decodePDFRawStream(stream).decode();
    if (bytes.length > LONGEST_INSTRUCTIONS.unpacked) return '';
    texts.push(arrayAsString(bytes));
  }
  return texts.join('\n');
}

function fillsPage(page: PDFPage, { box, clips }: PaintedPicture): boolean {
  return [page.getMediaBox(), page.getCropBox()].every(
    (sheet) => holds(box, sheet) && holds(sheet, box) && clips.every((clip) => holds(clip, sheet)),
  );
}

const holds = (outer: Box, inner: Box) =>
  outer.x < inner.x + EDGE &&
  outer.y < inner.y + EDGE &&
  outer.x + outer.width > inner.x + inner.width - EDGE &&
  outer.y + outer.height > inner.y + inner.height - EDGE;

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
