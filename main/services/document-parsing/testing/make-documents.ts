import { PDFDocument, type PDFFont, type PDFImage, StandardFonts } from '@cantoo/pdf-lib';
import sharp from 'sharp';

// Documents made for tests and measurements: every page has words that are known.

export const A4 = { width: 595, height: 842 };
const MARGIN = 56;
const LINE_HEIGHT = 15;

export interface PlacedText {
  readonly text: string;
  readonly x: number;
  /** From the top of the page, in points. */
  readonly y: number;
  readonly size?: number;
}

/** A PDF whose pages hold the given texts, each at its place. */
export async function makePdf(
  pages: readonly (readonly PlacedText[])[],
  options: { readonly password?: string } = {},
): Promise<Uint8Array> {
  const document = await PDFDocument.create();
  const font = await document.embedFont(StandardFonts.Helvetica);
  for (const texts of pages) drawTexts(document, font, texts);
  if (options.password)
    document.encrypt({ userPassword: options.password, ownerPassword: options.password, permissions: {} });
  return document.save();
}

function drawTexts(document: PDFDocument, font: PDFFont, texts: readonly PlacedText[]): void {
  const page = document.addPage([A4.width, A4.height]);
  for (const { text, x, y, size = 11 } of texts) page.drawText(text, { x, y: A4.height - y, size, font });
}

/** A page of lines from the top down. */
export function textPage(lines: readonly string[]): PlacedText[] {
  return lines.map((text, index) => ({ text, x: MARGIN, y: MARGIN + (index + 1) * LINE_HEIGHT }));
}

/** What a scanner did to a page. */
export interface ScanFaults {
  /** In degrees, clockwise. */
  readonly turned?: number;
  /** Standard deviation of the grain, of 255 shades. */
  readonly noise?: number;
  readonly blur?: number;
}

/** The picture as a scanner would give it, as a JPEG. */
export async function scanPicture(
  picture: Uint8Array,
  { turned = 0, noise = 0, blur = 0 }: ScanFaults,
): Promise<Buffer> {
  let scan = sharp(picture).flatten({ background: 'white' }).rotate(turned, { background: 'white' });
  if (blur > 0) scan = scan.blur(blur);
  const { data, info } = await scan.greyscale().raw().toBuffer({ resolveWithObject: true });
  const random = seededRandom(info.width);
  if (noise > 0)
    for (let index = 0; index < data.length; index++) {
      // The sum of a few even numbers is close to a normal one.
      const grain = random() + random() + random() + random() - 2;
      data[index] = Math.max(0, Math.min(255, (data[index] ?? 0) * 0.9 + 12 + grain * noise * 1.7));
    }
  return sharp(data, { raw: { width: info.width, height: info.height, channels: 1 } })
    .jpeg({ quality: 85 })
    .toBuffer();
}

/** A PDF whose pages are the pictures, each with the text behind it that a scanner would add. */
export async function makeScanPdf(
  pictures: readonly Uint8Array[],
  hiddenTexts: readonly (readonly PlacedText[])[] = [],
): Promise<Uint8Array> {
  const document = await PDFDocument.create();
  const font = await document.embedFont(StandardFonts.Helvetica);
  const images = new Map<Uint8Array, PDFImage>();
  for (const [index, picture] of pictures.entries()) {
    const page = document.addPage([A4.width, A4.height]);
    for (const { text, x, y, size = 11 } of hiddenTexts[index] ?? [])
      page.drawText(text, { x, y: A4.height - y, size, font });
    const image = images.get(picture) ?? (await document.embedJpg(picture));
    images.set(picture, image);
    page.drawImage(image, { x: 0, y: 0, width: A4.width, height: A4.height });
  }
  return document.save();
}

function seededRandom(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 1_103_515_245 + 12_345) % 2_147_483_648;
    return state / 2_147_483_648;
  };
}

const WORDS = (
  'account policy holder insurance premium address renewal certificate payment invoice contract deposit interest ' +
  'balance statement customer reference number district street office department authority vehicle registration ' +
  'passport national identity employer salary pension medical hospital treatment receipt warranty product delivery ' +
  'period agreement property tenant landlord mortgage council service electricity water telephone internet provider'
).split(' ');

/** A page of running text with numbers in it; the same seed gives the same page. */
export function makeLines(seed: number, lineCount = 45, wordsInLine = 11): string[] {
  const random = seededRandom(seed * 7919 + 17);
  const word = () =>
    random() < 0.12
      ? String(Math.floor(random() * 100_000))
      : (WORDS[Math.floor(random() * WORDS.length)] ?? '');
  return Array.from({ length: lineCount }, () => Array.from({ length: wordsInLine }, word).join(' '));
}
