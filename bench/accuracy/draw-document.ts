import {
  A4,
  makePdf,
  type PlacedText,
  scanPicture,
} from '@korvano/main/services/document-parsing/testing/make-documents.ts';
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas';
import sharp from 'sharp';

const MARGIN = 42;
const LINE_HEIGHT = 14;
const FONT_SIZE = 10;
/** Has the widths of the font in which PDFs are drawn. */
const FONT = 'Liberation Sans';
const CELL_GAP = 14;
const PIXELS_IN_POINT = 200 / 72;
const RESAVED_WIDTH = 1400;

/** How a document reached the computer. */
export type Medium = 'digital' | 'scanned' | 're-saved' | 'photographed';

export interface MadeFile {
  readonly extension: string;
  readonly bytes: Uint8Array;
}

/** The document as a file of that medium. Letters that the fonts lack leave a digital document a text file. */
export async function drawDocument(text: string, medium: Medium): Promise<MadeFile> {
  if (medium !== 'digital') return { extension: '.jpg', bytes: await takePicture(text, medium) };
  if (!isPrintable(text)) return { extension: '.txt', bytes: new TextEncoder().encode(text) };
  return { extension: '.pdf', bytes: await makePdf(placeOnPages(text)) };
}

/** Whether the text can be drawn; a picture of it would show empty boxes. */
export function isPrintable(text: string): boolean {
  return /^[\n\x20-\x7e\xa1-\xff€]*$/.test(text);
}

/** Lays the text out as it was typed: what stands behind several blanks starts in a column of its own. */
function placeOnPages(text: string): PlacedText[][] {
  const context = createCanvas(1, 1).getContext('2d');
  context.font = `${FONT_SIZE}px ${FONT}`;
  const widthOf = (words: string) => context.measureText(words).width;
  const lines = text.split('\n');
  const longestRow = Math.max(
    1,
    ...lines.filter((line) => /\S {2,}\S/.test(line)).map((line) => line.length),
  );
  const columnWidth = Math.min(5.2, (A4.width - 2 * MARGIN) / longestRow);

  const pages: PlacedText[][] = [[]];
  let y = MARGIN;
  for (const line of lines) {
    if (line.trim() === '') y += LINE_HEIGHT / 2;
    const rows = /\S {2,}\S/.test(line)
      ? [placeCells(line, columnWidth, widthOf)]
      : wrapLine(line.trimEnd(), widthOf).map((words) => [{ text: words, x: MARGIN }]);
    for (const row of rows) {
      y += LINE_HEIGHT;
      if (y > A4.height - MARGIN) {
        pages.push([]);
        y = MARGIN + LINE_HEIGHT;
      }
      pages.at(-1)?.push(...row.map((cell) => ({ ...cell, y, size: FONT_SIZE })));
    }
  }
  return pages;
}

function placeCells(line: string, columnWidth: number, widthOf: (words: string) => number) {
  let end = 0;
  return [...line.matchAll(/\S+(?: \S+)*/g)].map(({ 0: text, index }) => {
    const x = Math.max(MARGIN + index * columnWidth, end === 0 ? 0 : end + CELL_GAP);
    end = x + widthOf(text);
    return { text, x };
  });
}

function wrapLine(line: string, widthOf: (words: string) => number): string[] {
  const rows = [''];
  for (const word of line.split(' ')) {
    const longer = `${rows.at(-1)} ${word}`.trim();
    if (widthOf(longer) <= A4.width - 2 * MARGIN) rows[rows.length - 1] = longer;
    else rows.push(word);
  }
  return rows.filter((row) => row !== '');
}

/** The first page as a scanner or a telephone would give it, or as a messenger passes a scan on. */
async function takePicture(text: string, medium: Exclude<Medium, 'digital'>): Promise<Uint8Array> {
  if (medium === 're-saved')
    return sharp(await takePicture(text, 'scanned'))
      .resize({ width: RESAVED_WIDTH })
      .jpeg({ quality: 60 })
      .toBuffer();
  const canvas = createCanvas(
    Math.round(A4.width * PIXELS_IN_POINT),
    Math.round(A4.height * PIXELS_IN_POINT),
  );
  const context = canvas.getContext('2d');
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.scale(PIXELS_IN_POINT, PIXELS_IN_POINT);
  // A sheet held before a lens is a little wider at one side than the picture shows it.
  if (medium === 'photographed') context.transform(0.97, 0.012, -0.01, 0.98, 12, 2);
  context.fillStyle = '#1c1c1c';
  for (const { text: words, x, y } of placeOnPages(text)[0] ?? []) {
    context.font = `${FONT_SIZE}px ${FONT}`;
    context.fillText(words, x, y);
  }
  if (medium === 'photographed') castShadow(context);
  return scanPicture(
    canvas.toBuffer('image/png'),
    medium === 'scanned' ? { turned: 0.6, noise: 6, blur: 0.5 } : { turned: 1.4, noise: 12, blur: 0.6 },
  );
}

/** The shadow of the hand that holds the telephone. */
function castShadow(context: SKRSContext2D): void {
  const shadow = context.createLinearGradient(0, A4.height, A4.width * 0.8, 0);
  shadow.addColorStop(0, 'rgba(30, 25, 20, 0.45)');
  shadow.addColorStop(0.5, 'rgba(60, 50, 40, 0.15)');
  shadow.addColorStop(1, 'rgba(255, 250, 240, 0)');
  context.fillStyle = shadow;
  context.fillRect(0, 0, A4.width * 1.1, A4.height * 1.1);
}
