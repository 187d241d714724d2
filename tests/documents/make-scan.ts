import { degrees, PDFDocument } from '@cantoo/pdf-lib';
import { createCanvas } from '@napi-rs/canvas';
import sharp from 'sharp';

export interface ScanOptions {
  readonly lines: readonly string[];
  /** By how many degrees the paper lay askew, clockwise. */
  readonly skew?: number;
  /** How the picture is stored: turned, with the page turned back. */
  readonly rotation?: 0 | 90 | 180 | 270;
  /** What stands in the picture's own metadata. */
  readonly exif?: Record<string, string>;
  readonly pages?: number;
  /** How far the paper's own shade strays, which makes the picture large. */
  readonly grain?: number;
}

const [WIDTH, HEIGHT] = [1240, 1754];

/** A PDF as a scanner makes it: a picture for each A4 page, and no text. */
export async function makeScan({
  lines,
  skew = 0,
  rotation = 0,
  exif,
  pages = 1,
  grain = 0,
}: ScanOptions): Promise<Uint8Array> {
  const canvas = createCanvas(WIDTH, HEIGHT);
  const context = canvas.getContext('2d');
  context.fillStyle = '#fdfcf8';
  context.fillRect(0, 0, WIDTH, HEIGHT);
  context.translate(WIDTH / 2, HEIGHT / 2);
  context.rotate((skew * Math.PI) / 180);
  context.translate(-WIDTH / 2, -HEIGHT / 2);
  context.fillStyle = '#1b1b1b';
  context.font = '34px sans-serif';
  for (const [index, line] of lines.entries()) context.fillText(line, 150, 220 + index * 62);
  const picture = sharp(await canvas.encode('png')).rotate(-rotation);
  if (grain > 0)
    picture.composite([
      { input: makeGrain(grain), raw: { width: 620, height: 620, channels: 4 }, tile: true },
    ]);
  const jpeg = await (exif ? picture.withExif({ IFD0: exif }) : picture).jpeg({ quality: 90 }).toBuffer();
  const document = await PDFDocument.create();
  const [width, height] = rotation % 180 === 0 ? [595.28, 841.89] : [841.89, 595.28];
  for (let page = 0; page < pages; page++) {
    const added = document.addPage([width, height]);
    // A picture of its own, as a scanner takes one of each page.
    added.drawImage(await document.embedJpg(jpeg), { x: 0, y: 0, width, height });
    added.setRotation(degrees(rotation));
  }
  return document.save();
}

/** Always the same stains. */
function makeGrain(strength: number): Buffer {
  const pixels = Buffer.alloc(620 * 620 * 4);
  let seed = 7;
  for (let at = 3; at < pixels.length; at += 4) {
    seed = (seed * 48_271) % 2_147_483_647;
    pixels[at] = seed % (strength * 2);
  }
  return pixels;
}

export const LETTER = [
  'Insurance certificate for Clara Winslow',
  'Policy number 4711-2290 valid until 30 June',
  'The insured person has to report every change of address',
  'within fourteen days to the office named above.',
  'Payment is due on the first day of every month.',
  'This certificate was issued without a signature.',
];
