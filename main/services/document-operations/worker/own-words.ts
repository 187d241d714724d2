import type {
  HostAdapters,
  RecognizedPage,
  RecognizedWord,
} from '@korvano/shared/document-ops/host-adapters.ts';
import {
  loadPdfLibrary,
  type PDFDocumentProxy,
  type PDFPageProxy,
  readPages,
  withPdfDocument,
} from '../../document-parsing/pdf/open-pdf.ts';
import { PAGE_KIND, readPageKind } from '../../document-parsing/pdf/page-kinds.ts';
import { readRuns } from '../../document-parsing/pdf/text-layer.ts';
import type { TextRun } from '../../document-parsing/pdf/typed-text.ts';

type Point = readonly [x: number, y: number];

/** Of the size of its letters: how far a line reaches above and below the line that they stand on. */
const [ABOVE, BELOW] = [0.94, 0.24];
/** Of the size of the letters: what stands closer together is one word, drawn in pieces. */
const LETTER_GAP = 0.05;
/** What a font gives for letters that it doesn't name. */
const NO_LETTER = /[\p{Private_Use}\p{Control}\uFFFD]/gu;
const MOST_WITHOUT_NAME = 0.2;

/** The words of every page whose text can stand for what is seen of it. */
export const readOwnWords: NonNullable<HostAdapters['readOwnWords']> = ({ bytes }, { password }) =>
  withPdfDocument(bytes, { password }, async (document) => {
    const isLayerHidden = await findHiddenLayers(document);
    const read: RecognizedPage[] = [];
    for await (const page of readPages(document, Number.POSITIVE_INFINITY)) {
      const runs = await readRuns(page);
      const isUsable =
        hasMeaning(runs) &&
        !(isLayerHidden && (await usesLayer(page, isLayerHidden))) &&
        (await readPageKind(page, runs)).kind !== PAGE_KIND.scanned;
      if (isUsable) read.push({ pageNumber: page.pageNumber, words: placeRuns(page, runs) });
    }
    return read;
  });

function hasMeaning(runs: readonly TextRun[]): boolean {
  const text = runs.map(({ str }) => str.replace(/\s/g, '')).join('');
  return (text.match(NO_LETTER)?.length ?? 0) <= MOST_WITHOUT_NAME * text.length;
}

type IsHidden = (layer: unknown) => boolean;

/** Nothing when every layer is shown. */
async function findHiddenLayers(document: PDFDocumentProxy): Promise<IsHidden | undefined> {
  const layers = await document.getOptionalContentConfig({ intent: 'display' });
  const isHidden: IsHidden = (layer) => !layers.isVisible(layer);
  const ids = Array.from(layers as Iterable<[string, unknown]>, ([id]) => id);
  return ids.some((id) => isHidden({ type: 'OCG', id })) ? isHidden : undefined;
}

/** Which of the page's words lie on a hidden layer isn't told, so of such a page only what is seen counts. */
async function usesLayer(page: PDFPageProxy, isHidden: IsHidden): Promise<boolean> {
  const { OPS } = await loadPdfLibrary();
  const { fnArray, argsArray } = await page.getOperatorList();
  return fnArray.some((operator, index) => {
    if (operator !== OPS.beginMarkedContentProps) return false;
    const [tag, layer] = argsArray[index] as [string, unknown];
    return tag === 'OC' && isHidden(layer);
  });
}

function placeRuns(page: PDFPageProxy, runs: readonly TextRun[]): RecognizedWord[] {
  const viewport = page.getViewport({ scale: 1 });
  const toShown = (x: number, y: number): Point => {
    const [across = 0, down = 0] = viewport.convertToViewportPoint(x, y) as number[];
    return [across / viewport.width, down / viewport.height];
  };
  return joinPieces(runs).flatMap(({ str, width, transform }) => {
    const [a = 0, b = 0, c = 0, d = 0, x = 0, y = 0] = transform as number[];
    const [along, size] = [Math.hypot(a, b), Math.hypot(c, d)];
    if (str.trim() === '' || !(width > 0) || !(along > 0) || !(size > 0)) return [];
    const end: Point = [x + (a / along) * width, y + (b / along) * width];
    const corners = [
      toShown(x + c * ABOVE, y + d * ABOVE),
      toShown(end[0] + c * ABOVE, end[1] + d * ABOVE),
      toShown(x - c * BELOW, y - d * BELOW),
    ] as const;
    const [middleX, middleY] = [0, 1].map(
      (axis) => ((corners[1][axis] ?? 0) + (corners[2][axis] ?? 0)) / 2,
    ) as [number, number];
    // What lies beyond the visible page isn't seen.
    const isSeen = middleX > 0 && middleX < 1 && middleY > 0 && middleY < 1;
    return isSeen ? [{ text: str, corners }] : [];
  });
}

type Piece = Pick<TextRun, 'str' | 'width' | 'transform' | 'hasEOL'>;

function joinPieces(runs: readonly TextRun[]): Piece[] {
  const joined: Piece[] = [];
  for (const run of runs) {
    const before = joined.at(-1);
    if (before && isContinued(before, run))
      joined[joined.length - 1] = {
        ...run,
        transform: before.transform,
        str: before.str + run.str,
        width: before.width + run.width,
      };
    else joined.push(run);
  }
  return joined;
}

function isContinued({ str, width, transform, hasEOL }: Piece, next: Piece): boolean {
  const [a = 0, b = 0, c = 0, d = 0, x = 0, y = 0] = transform as number[];
  const [nextA = 0, nextB = 0, , , nextX = 0, nextY = 0] = next.transform as number[];
  const along = Math.hypot(a, b);
  const isAlike = Math.abs(a - nextA) + Math.abs(b - nextB) < 0.01 * along;
  if (!isAlike || hasEOL || /\s$/.test(str) || /^\s/.test(next.str) || next.str === '' || str === '')
    return false;
  const gap = Math.hypot(nextX - x - (a / along) * width, nextY - y - (b / along) * width);
  return gap < LETTER_GAP * Math.hypot(c, d);
}
