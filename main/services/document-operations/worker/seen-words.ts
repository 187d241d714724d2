import { setImmediate } from 'node:timers/promises';
import type { RecognizedWord } from '@korvano/shared/document-ops/host-adapters.ts';
import { createCanvas } from '@napi-rs/canvas';
import type { PDFPageProxy } from '../../document-parsing/pdf/open-pdf.ts';
import { renderPage } from '../../document-parsing/pdf/render-page.ts';
import { longEdgeFor } from './draw-pages.ts';
import type { PaintedText } from './painted-text.ts';
import type { Corners, PlacedWord, Point } from './placed-word.ts';
import { layText } from './text-layers.ts';

// Who turns a page into a picture expects that what lies under a box, or is as white as the paper, is gone. So the page is
// drawn with its text and without: where both look the same, no text is seen.

const LONG_EDGE_PX = 1100;
/** From 0 to 255: so much differs what can be made out from what it stands on. */
const LEAST_CONTRAST = 24;
/** Between these parts of a line's height every letter and figure has ink, and none of another line. */
const [FROM_TOP, TO_TOP] = [0.2, 0.8];
/** So much of this is left out above and below at most, where a cover may end. */
const MOST_EDGE = 0.15;

export interface PagePixels {
  readonly width: number;
  readonly height: number;
  /** Red, green, blue and how opaque, for each pixel. */
  readonly data: Uint8ClampedArray;
}

/** Draws the page, or all of it but these operators. */
export async function lookAt(page: PDFPageProxy, leftOut?: ReadonlySet<number>): Promise<PagePixels> {
  const shown = page.getViewport({ scale: 1 });
  const longEdge = longEdgeFor(LONG_EDGE_PX, shown.width, shown.height);
  const viewport = page.getViewport({ scale: longEdge / Math.max(shown.width, shown.height) });
  const [width, height] = [Math.ceil(viewport.width), Math.ceil(viewport.height)];
  const canvas = createCanvas(width, height);
  await renderPage(page, viewport, canvas, leftOut && ((operator) => !leftOut.has(operator)));
  const { data } = canvas.getContext('2d').getImageData(0, 0, width, height);
  // Its pixels would wait for a collector that doesn't know how many they are.
  canvas.width = 0;
  // Only between two turns of the loop are the pixels that were read let go.
  await setImmediate();
  return { width, height, data };
}

/** The parts of the words that are seen on the page, which looks like this. */
export async function findSeenWords(
  page: PDFPageProxy,
  whole: PagePixels,
  words: readonly PlacedWord[],
  painted: readonly PaintedText[],
): Promise<RecognizedWord[]> {
  const { operators, layersOf } = layText(words, painted);
  /** For each pixel a bit for each layer whose text is seen there. */
  const ink = new Uint8Array(whole.width * whole.height);
  for (const [layer, leftOut] of operators.entries())
    markInk(ink, 1 << layer, whole, await lookAt(page, leftOut));
  const seen = words.flatMap((word, index) => {
    const bits = [...(layersOf[index] ?? [])].reduce((sum, layer) => sum | (1 << layer), 0);
    return seenPartsOf(word, (box) => pixelsIn(box, whole).some((pixel) => ((ink[pixel] ?? 0) & bits) !== 0));
  });
  // The text of a scan is never seen itself: it stands for what the picture shows.
  if (lengthOf(seen) >= lengthOf(words) / 2) return seen;
  return words.flatMap((word) =>
    seenPartsOf(word, (box) => hasContrast(pixelsIn(withoutEdges(box, whole), whole), whole)),
  );
}

const lengthOf = (words: readonly RecognizedWord[]) => words.reduce((sum, { text }) => sum + text.length, 0);

/** Notes where the page looks otherwise without some of its text. */
function markInk(ink: Uint8Array, bit: number, whole: PagePixels, textless: PagePixels): void {
  const [before, after] = [whole, textless].map(({ data }) => new Uint32Array(data.buffer)) as [
    Uint32Array,
    Uint32Array,
  ];
  for (let pixel = 0; pixel < ink.length; pixel++)
    if (before[pixel] !== after[pixel] && isFarFrom(whole.data, textless.data, 4 * pixel))
      ink[pixel] = (ink[pixel] ?? 0) | bit;
}

const isFarFrom = (one: Uint8ClampedArray, other: Uint8ClampedArray, at: number) =>
  [at, at + 1, at + 2].some((colour) => Math.abs((one[colour] ?? 0) - (other[colour] ?? 0)) > LEAST_CONTRAST);

type IsSeen = (box: Corners) => boolean;

/** The longest parts whose letters and figures are all seen. Other signs go with what stands before them. */
function seenPartsOf({ text, corners, letters, field }: PlacedWord, isSeen: IsSeen): RecognizedWord[] {
  if (field) return isSeen(field) ? [{ text, corners }] : [];
  const signs = Array.from(text).map((sign, index) => ({
    sign,
    from: letters[index] ?? 0,
    to: letters[index + 1] ?? 1,
  }));
  const isShown = (from: number, to: number) => isSeen(bandOf(corners, from, to));
  const hidden = findHiddenStretches(signs, isShown);
  const parts: { text: string; from: number; to: number }[] = [];
  let after = 0;
  for (const { start, end } of [...hidden, { start: signs.length, end: signs.length }]) {
    const part = signs.slice(after, start);
    const [first, last] = [part[0], part.at(-1)];
    if (first && last)
      parts.push({ text: part.map(({ sign }) => sign).join(''), from: first.from, to: last.to });
    after = end;
  }
  return parts.map((part) => ({ text: part.text, corners: cut(corners, part.from, part.to) }));
}

interface Sign {
  readonly sign: string;
  readonly from: number;
  readonly to: number;
}

/** Of the usual width of a letter: a gap that is narrower comes from a letter that stands a little aside. */
const LEAST_GAP = 0.75;
const IS_LETTER = /[\p{L}\p{N}]/u;
const IS_MARK = /[^\p{L}\p{N}\s]/u;

/** At the very side of a letter the end of a cover may be seen, and nothing of the letter. */
const FROM_SIDE = 0.2;
const partOf = ({ from, to }: Sign, share: number) => from + share * (to - from);

/** The next one of the same word, beyond a point or a comma. */
function letterBeside(signs: readonly Sign[], from: number, step: 1 | -1): Sign | undefined {
  let at = from;
  while (IS_MARK.test(signs[at]?.sign ?? '')) at += step;
  const found = signs[at];
  return found && IS_LETTER.test(found.sign) ? found : undefined;
}

function findHiddenStretches(
  signs: readonly Sign[],
  isShown: (from: number, to: number) => boolean,
): { start: number; end: number }[] {
  const stretches: { start: number; end: number }[] = [];
  for (const [index, { sign, from, to }] of signs.entries()) {
    const last = stretches.at(-1);
    const isGoingOn = last?.end === index;
    if (IS_LETTER.test(sign) ? isShown(from, to) : !isGoingOn) continue;
    if (last && isGoingOn) last.end = index + 1;
    else stretches.push({ start: index, end: index + 1 });
  }
  const widthOf = ({ start, end }: { start: number; end: number }) =>
    Math.abs((signs[end - 1]?.to ?? 1) - (signs[start]?.from ?? 0));
  const wide = stretches.filter((stretch) => widthOf(stretch) > LEAST_GAP / signs.length);
  // What hides a word may end within a letter, of which then less than half is seen.
  for (const stretch of wide) {
    const [before, behind] = [
      letterBeside(signs, stretch.start - 1, -1),
      letterBeside(signs, stretch.end, 1),
    ];
    if (before && !isShown(partOf(before, FROM_SIDE), partOf(before, 0.5)))
      stretch.start = signs.indexOf(before);
    if (behind && !isShown(partOf(behind, 0.5), partOf(behind, 1 - FROM_SIDE)))
      stretch.end = signs.indexOf(behind) + 1;
  }
  return wide;
}

function bandOf(corners: Corners, from: number, to: number): Corners {
  const [topLeft, topRight, bottomLeft] = cut(corners, from, to);
  return [
    move(topLeft, topLeft, bottomLeft, FROM_TOP),
    move(topRight, topLeft, bottomLeft, FROM_TOP),
    move(topLeft, topLeft, bottomLeft, TO_TOP),
  ];
}

/** A part of the line, whichever way its letters run. */
function cut([topLeft, topRight, bottomLeft]: Corners, one: number, other: number): Corners {
  const [from, to] = [Math.min(one, other), Math.max(one, other)];
  return [
    move(topLeft, topLeft, topRight, from),
    move(topLeft, topLeft, topRight, to),
    move(bottomLeft, topLeft, topRight, from),
  ];
}

/** Goes a share of the way that leads from one point to another. */
const move = ([x, y]: Point, from: Point, to: Point, share: number): Point => [
  x + share * (to[0] - from[0]),
  y + share * (to[1] - from[1]),
];

/** Without its uppermost and lowest pixels: a cover that ends there has contrast, and shows nothing. */
function withoutEdges(corners: Corners, { width, height }: PagePixels): Corners {
  const [topLeft, topRight, bottomLeft] = corners;
  const tall = Math.hypot((bottomLeft[0] - topLeft[0]) * width, (bottomLeft[1] - topLeft[1]) * height);
  const edge = Math.min(MOST_EDGE, 1 / tall);
  const inwards = (corner: Point, share: number) => move(corner, topLeft, bottomLeft, share);
  return [inwards(topLeft, edge), inwards(topRight, edge), inwards(bottomLeft, -edge)];
}

function pixelsIn([topLeft, topRight, bottomLeft]: Corners, { width, height }: PagePixels): number[] {
  const stepsTo = (to: Point) =>
    Math.max(1, Math.ceil(Math.hypot((to[0] - topLeft[0]) * width, (to[1] - topLeft[1]) * height)));
  const [across, down] = [stepsTo(topRight), stepsTo(bottomLeft)];
  const pixels: number[] = [];
  for (let column = 0; column <= across; column++)
    for (let row = 0; row <= down; row++) {
      const [x, y] = move(move(topLeft, topLeft, topRight, column / across), topLeft, bottomLeft, row / down);
      if (x >= 0 && x < 1 && y >= 0 && y < 1)
        pixels.push(Math.floor(y * height) * width + Math.floor(x * width));
    }
  return pixels;
}

function hasContrast(pixels: readonly number[], { data }: PagePixels): boolean {
  return [0, 1, 2].some((colour) => {
    let [least, most] = [255, 0];
    for (const pixel of pixels) {
      const value = data[4 * pixel + colour] ?? 0;
      least = Math.min(least, value);
      most = Math.max(most, value);
    }
    return most - least > LEAST_CONTRAST;
  });
}
