import type { RecognizedPage, RecognizedWord } from '@korvano/shared/document-ops/host-adapters.ts';
import {
  getPdfDocument,
  loadPdfLibrary,
  type PDFDocumentProxy,
  type PDFPageProxy,
} from '../../document-parsing/pdf/open-pdf.ts';
import { countCharacters, MIN_TEXT_CHARACTERS } from '../../document-parsing/pdf/page-kinds.ts';
import { readRuns } from '../../document-parsing/pdf/text-layer.ts';
import type { TextRun } from '../../document-parsing/pdf/typed-text.ts';
import { type LetterWidths, placeLetters, widthsOf } from './letter-places.ts';
import { listPaintedText } from './painted-text.ts';
import type { PlacedWord, Point } from './placed-word.ts';
import { findSeenWords, lookAt } from './seen-words.ts';

/** Of the size of its letters: how far a line reaches above and below the line that they stand on. */
const [ABOVE, BELOW] = [0.94, 0.24];
/** The same of a line that runs down: its letters hang from the middle of their upper edges. */
const BESIDE = 0.5;
/** What a font gives for letters that it doesn't name. */
const NO_LETTER = /[\p{Private_Use}\p{Control}\uFFFD]/gu;
const MOST_WITHOUT_NAME = 0.2;

/** The words of a PDF's own text, as far as they are seen on its pages. */
export class OwnWords {
  readonly #document: PDFDocumentProxy;
  readonly #isLayerHidden: IsHidden | undefined;

  private constructor(document: PDFDocumentProxy, isLayerHidden: IsHidden | undefined) {
    this.#document = document;
    this.#isLayerHidden = isLayerHidden;
  }

  static async open(bytes: Uint8Array, password: string): Promise<OwnWords> {
    const document = await getPdfDocument(bytes, { password });
    return new OwnWords(document, await findHiddenLayers(document));
  }

  get pageCount(): number {
    return this.#document.numPages;
  }

  /** Nothing for a page whose text can't stand for what is seen of it. */
  async read(pageNumber: number): Promise<RecognizedPage | null> {
    const page = await this.#document.getPage(pageNumber);
    try {
      const runs = await readRuns(page);
      return (await this.#isUsable(page, runs)) ? { pageNumber, words: await readSeen(page, runs) } : null;
    } finally {
      page.cleanup();
    }
  }

  async #isUsable(page: PDFPageProxy, runs: readonly TextRun[]): Promise<boolean> {
    // With less of it a page is a scan.
    if (countCharacters(runs) < MIN_TEXT_CHARACTERS || !hasMeaning(runs)) return false;
    return !(this.#isLayerHidden && (await usesLayer(page, this.#isLayerHidden)));
  }

  async close(): Promise<void> {
    await this.#document.loadingTask.destroy();
  }
}

async function readSeen(page: PDFPageProxy, runs: readonly TextRun[]): Promise<RecognizedWord[]> {
  const pixels = await lookAt(page);
  const painted = await listPaintedText(page);
  return findSeenWords(page, pixels, placeRuns(page, runs, widthsOf(painted)), painted);
}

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

function placeRuns(page: PDFPageProxy, runs: readonly TextRun[], widths: LetterWidths): PlacedWord[] {
  const viewport = page.getViewport({ scale: 1 });
  const toShown = ([x, y]: Point): Point => {
    const [across = 0, down = 0] = viewport.convertToViewportPoint(x, y) as number[];
    return [across / viewport.width, down / viewport.height];
  };
  return runs.flatMap((run) => {
    const corners = cornersOf(run)?.map(toShown) as [Point, Point, Point] | undefined;
    if (!corners || run.str.trim() === '') return [];
    const [, topRight, bottomLeft] = corners;
    const middle = [(topRight[0] + bottomLeft[0]) / 2, (topRight[1] + bottomLeft[1]) / 2];
    // What lies beyond the visible page isn't seen.
    if (middle.some((place) => place <= 0 || place >= 1)) return [];
    const [left = 0, bottom = 0, right = 0, top = 0] = run.field ?? [];
    const field = [toShown([left, top]), toShown([right, top]), toShown([left, bottom])] as const;
    const letters = placeLetters(run, widths);
    return [{ text: run.str, corners, letters, ...(run.field && { field }) }];
  });
}

/** The top left, top right and bottom left corner of the text as it is read; nothing when it has no extent. */
function cornersOf({ dir, width, height, transform }: TextRun): readonly [Point, Point, Point] | undefined {
  const [ownA = 0, ownB = 0, c = 0, d = 0, x = 0, y = 0] = transform as number[];
  // A line may begin with a letter that is mirrored, as in the names of some programs. The others run on as always.
  const [a, b] = ownA * d - ownB * c < 0 ? [-ownA, -ownB] : [ownA, ownB];
  const [across, size] = [Math.hypot(a, b), Math.hypot(c, d)];
  const runsDown = dir === 'ttb';
  const length = runsDown ? height : width;
  if (!(length > 0) || !(across > 0) || !(size > 0)) return undefined;
  const end: Point = runsDown
    ? [x - (c / size) * length, y - (d / size) * length]
    : [x + (a / across) * length, y + (b / across) * length];
  const [above, below] = runsDown ? [BESIDE, BESIDE] : [ABOVE, BELOW];
  const [upX, upY] = runsDown ? [a, b] : [c, d];
  return [
    [x + upX * above, y + upY * above],
    [end[0] + upX * above, end[1] + upY * above],
    [x - upX * below, y - upY * below],
  ];
}
