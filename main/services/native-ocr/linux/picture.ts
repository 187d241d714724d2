import type { PagePicture } from '@korvano/shared/document-ops/pdf/page-picture.ts';
import type { LayoutBox } from '@korvano/shared/metadata/records/normalized-layout.ts';
import sharp, { type Sharp } from 'sharp';
import { findSkew } from './find-skew.ts';
import type { Picture } from './grey-picture.ts';

// Only the formats of documents: others may name files and addresses that would be opened.
sharp.block({ operation: ['VipsForeignLoad'] });
sharp.unblock({
  operation: ['VipsForeignLoadJpeg', 'VipsForeignLoadPng', 'VipsForeignLoadTiff', 'VipsForeignLoadWebp'],
});

const POINTS_PER_INCH = 72;
const DOTS_PER_INCH = 200;
/** Larger sheets are drawn coarser. */
const MAX_PAGE_EDGE = 4000;

/** From a PDF page's points to the pixels in which it is read. */
export function scaleOfPage({ width, height }: { readonly width: number; readonly height: number }) {
  const scale = Math.min(DOTS_PER_INCH / POINTS_PER_INCH, MAX_PAGE_EDGE / Math.max(width, height));
  return { scale, dotsPerInch: Math.round(scale * POINTS_PER_INCH) };
}

/** The letters of a smaller photograph are too small to be read well. A till receipt has few of them in a row. */
const MIN_PHOTO_WIDTH = 1600;
const MIN_RECEIPT_WIDTH = 900;
/** Height by width, from which on a picture is one of a till receipt. */
const RECEIPT_SHAPE = 1.6;
const MAX_PHOTO_EDGE = 4000;

/** How small a picture still shows how its lines run. */
const SKEW_SAMPLE_WIDTH = 700;
/** In degrees. Lines that are turned less are read as well as straight ones. */
export const MIN_SKEW = 0.4;

export async function countPictures(file: string): Promise<number> {
  return (await sharp(file).metadata()).pages ?? 1;
}

/**
 * One picture of the file, upright as its camera held it, with full contrast and large enough to be read. Of a file that
 * breaks off, as some scanners leave it, what is there is read.
 */
export async function pictureOfPhoto(file: string, pageNumber: number): Promise<Picture> {
  const photo = sharp(file, { page: pageNumber - 1, failOn: 'none' });
  const { width, height } = (await photo.metadata()).autoOrient;
  const minWidth = height / width > RECEIPT_SHAPE ? MIN_RECEIPT_WIDTH : MIN_PHOTO_WIDTH;
  const scale = Math.min(Math.max(1, minWidth / width), MAX_PHOTO_EDGE / Math.max(width, height));
  return toPicture(
    photo
      .autoOrient()
      .flatten({ background: 'white' })
      .greyscale()
      .resize({ width: Math.round(width * scale), kernel: 'cubic' })
      // From the darkest shade: few words are less than the usual hundredth of a page, and its grain would become black.
      .normalise({ lower: 0 }),
  );
}

/** A scanned page with the dots to the inch that every page is drawn with, upright as it is shown. */
export async function pictureOfScan({ jpeg, turn, shownWidth, shownHeight }: PagePicture): Promise<Picture> {
  const { scale, dotsPerInch } = scaleOfPage({ width: shownWidth, height: shownHeight });
  const size = { width: Math.ceil(shownWidth * scale), height: Math.ceil(shownHeight * scale) };
  const [width, height] = turn % 180 === 0 ? [size.width, size.height] : [size.height, size.width];
  const stored = await toPicture(
    sharp(jpeg, { failOn: 'none', ignoreIcc: true })
      .greyscale()
      .resize({ width, height, fit: 'fill', kernel: 'cubic' }),
  );
  const upright = turn === 0 ? stored : await toPicture(fromPicture(stored).rotate(turn));
  return { ...upright, dotsPerInch };
}

/** The picture with the angle at which its lines run. */
export async function measureSkew(picture: Picture): Promise<Picture> {
  const sample = await toPicture(fromPicture(picture).resize({ width: SKEW_SAMPLE_WIDTH }));
  return { ...picture, skew: findSkew(sample) };
}

/** The picture with its lines running straight. */
export async function straighten(picture: Picture): Promise<Picture> {
  return { ...(await turnPicture(picture, -(picture.skew ?? 0))), skew: 0 };
}

/** The picture so many times as large, but no larger than a page may be. */
export async function resizePicture(picture: Picture, scale: number): Promise<Picture> {
  const largest = MAX_PHOTO_EDGE / Math.max(picture.width, picture.height);
  const width = Math.round(picture.width * Math.min(scale, Math.max(1, largest)));
  const resized = await toPicture(fromPicture(picture).resize({ width, kernel: 'cubic' }));
  const dotsPerInch = picture.dotsPerInch && Math.round((picture.dotsPerInch * width) / picture.width);
  return { ...resized, ...(dotsPerInch && { dotsPerInch }) };
}

/** The picture turned clockwise, on white. */
export async function turnPicture(picture: Picture, degrees: number): Promise<Picture> {
  const turned = await toPicture(fromPicture(picture).rotate(degrees, { background: 'white' }));
  return { ...picture, ...turned, turned: (picture.turned ?? 0) + degrees };
}

/** Room around a word that is cut out, by its height. */
const ROOM = 0.35;
/** In pixels. */
const SMALLEST_CUT = 5;
const CUT_HEIGHT = 56;
const CUT_EDGE = { top: 12, bottom: 12, left: 20, right: 20, background: 'white' };

/** What stands in the box, large and alone on white; null for what is too small to be a word. */
export async function cutOut(picture: Picture, box: LayoutBox): Promise<Picture | null> {
  const room = ROOM * box.height * picture.height;
  const left = Math.max(0, Math.floor(box.x * picture.width - room));
  const top = Math.max(0, Math.floor(box.y * picture.height - room));
  const width = Math.min(picture.width - left, Math.ceil(box.width * picture.width + 2 * room));
  const height = Math.min(picture.height - top, Math.ceil(box.height * picture.height + 2 * room));
  if (Math.min(width, height) < SMALLEST_CUT) return null;
  return toPicture(
    fromPicture(picture)
      .extract({ left, top, width, height })
      .resize({ height: CUT_HEIGHT, kernel: 'cubic' })
      .normalise()
      .extend(CUT_EDGE),
  );
}

/** The picture as a file that needs no unpacking. */
export function toPgm({ width, height, pixels }: Picture): Uint8Array {
  return Buffer.concat([Buffer.from(`P5\n${width} ${height}\n255\n`), pixels]);
}

function fromPicture({ width, height, pixels }: Picture): Sharp {
  return sharp(pixels, { raw: { width, height, channels: 1 } });
}

async function toPicture(image: Sharp): Promise<Picture> {
  const { data, info } = await image
    .toColourspace('b-w')
    .extractChannel(0)
    .raw()
    .toBuffer({ resolveWithObject: true });
  return { width: info.width, height: info.height, pixels: data };
}
