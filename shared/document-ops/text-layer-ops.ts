import {
  beginText,
  endText,
  type PDFDocument,
  type PDFOperator,
  type PDFPage,
  popGraphicsState,
  pushGraphicsState,
  setTextRenderingMode,
  TextRenderingMode,
} from '@cantoo/pdf-lib';
import type { HostAdapters, RecognizedPage, RecognizedWord, Typefaces } from './host-adapters.ts';
import { type PageFrame, type Point, shownPageFrame } from './page-frame.ts';
import { openDocument, saveDocument } from './pdf/open-document.ts';
import { TextFaces } from './pdf/text-faces.ts';
import { writeText } from './pdf/written-text.ts';
import { nameFrom } from './pdf-ops.ts';
import {
  type Operation,
  onlyInput,
  opsError,
  passwordOf,
  type TextLayerReport,
  type ToolFile,
  type ToolOptions,
} from './tool-file.ts';

/** Of the height of a word's box: the size of its letters, and how far down the line stands that they are written on. */
const LETTER_SIZE = 0.85;
const BASELINE = 0.8;
/** The sine of the largest angle at which a paper lies askew in its scanner. */
const ASKEW = 0.2;

/** Lays recognised words over the pages, unseen, so that the text can be searched and copied. */
export type AddTextLayer = (
  input: ToolFile,
  pages: readonly RecognizedPage[],
  options: ToolOptions,
  name: string,
) => Promise<{ readonly output: ToolFile; readonly report: TextLayerReport }>;

export function createTextLayerOps({ recognizeText }: HostAdapters, typefaces?: Typefaces) {
  const addTextLayer: AddTextLayer = async (input, pages, options, name) => {
    const document = await openDocument(input, options);
    const report = await layWords(document, pages, new TextFaces(document, typefaces));
    return { output: await saveDocument(document, name), report };
  };

  const ops: Readonly<Record<string, Operation>> = {
    async 'searchable-pdf'(inputs, options) {
      if (!recognizeText) throw unsupportedHere();
      const input = onlyInput(inputs);
      // Says what is wrong with the file or its password in the same words as every other tool.
      const pageCount = (await openDocument(input, options)).getPageCount();
      const pages = await recognizeText(input, { password: passwordOf(options, input) });
      if (pages.every(({ words }) => words.length === 0)) {
        const report = { alreadySearchable: pages.length < pageCount, pagesWithoutText: pages.length };
        return { outputs: [input], report: { unchanged: true, ...report } };
      }
      const { output, report } = await addTextLayer(input, pages, options, nameFrom(input, 'searchable'));
      if (report.words === 0)
        return { outputs: [input], report: { unchanged: true, nothingWritten: true, searchable: report } };
      const sizes = { beforeBytes: input.bytes.length, afterBytes: output.bytes.length };
      return { outputs: [output], report: { ...sizes, searchable: report } };
    },
  };
  return { ops, addTextLayer };
}

export const unsupportedHere = () =>
  opsError('unsupported_here', 'This tool is not available on this device yet.');

async function layWords(
  document: PDFDocument,
  pages: readonly RecognizedPage[],
  faces: TextFaces,
): Promise<TextLayerReport> {
  const counts = { pages: 0, words: 0, skippedWords: 0, cutWords: 0, skippedPages: 0 };
  for (const { pageNumber, words } of pages) {
    const page = document.getPages()[pageNumber - 1];
    if (!page || words.length === 0) continue;
    const frame = shownPageFrame(page);
    if (!frame) {
      counts.skippedPages++;
      continue;
    }
    const operators: PDFOperator[] = [];
    let written = 0;
    for (const word of words) {
      const { shown, isCut } = await writeWord(page, frame, word, faces);
      operators.push(...shown);
      if (isCut) counts.cutWords++;
      if (shown.length > 0) written++;
      else counts.skippedWords++;
    }
    if (written === 0) continue;
    page.pushOperators(
      pushGraphicsState(),
      beginText(),
      setTextRenderingMode(TextRenderingMode.Invisible),
      ...operators,
      endText(),
      popGraphicsState(),
    );
    counts.pages++;
    counts.words += written;
  }
  return counts;
}

/** Shows nothing for a word that has no place or whose letters no face has. */
async function writeWord(
  page: PDFPage,
  frame: PageFrame,
  { text, corners }: RecognizedWord,
  faces: TextFaces,
): Promise<{ readonly shown: readonly PDFOperator[]; readonly isCut: boolean }> {
  // In points of the page as shown, upwards.
  const [topLeft, topRight, bottomLeft] = corners.map(
    ([across, down]): Point => [across * frame.shownWidth, (1 - down) * frame.shownHeight],
  ) as [Point, Point, Point];
  const [width, height] = [distance(topLeft, topRight), distance(topLeft, bottomLeft)];
  const { font, written } = await faces.faceFor(text);
  const shown = written.trim();
  if (!shown || !(width > 0) || !(height > 0)) return { shown: [], isCut: false };

  const size = Math.max(1, LETTER_SIZE * height);
  const middle = [
    (topLeft[0] + topRight[0]) / 2 + BASELINE * (bottomLeft[0] - topLeft[0]),
    (topLeft[1] + topRight[1]) / 2 + BASELINE * (bottomLeft[1] - topLeft[1]),
  ] as const;
  const along = straighten([(topRight[0] - topLeft[0]) / width, (topRight[1] - topLeft[1]) / width]);
  const operators = writeText(page, frame, {
    // The blank parts the words of a copied text.
    text: `${shown} `,
    font,
    size,
    start: frame.fromShown(middle[0] - (along[0] * width) / 2, middle[1] - (along[1] * width) / 2),
    along,
    stretch: width / (font.widthOfTextAtSize(shown, size) || 1),
  });
  return { shown: operators, isCut: shown.length < text.normalize('NFC').trim().length };
}

const distance = ([x, y]: Point, [otherX, otherY]: Point) => Math.hypot(otherX - x, otherY - y);

/** The direction, or that of the page's edges where a paper only lay askew: readers tear words apart that run aslant. */
function straighten([x, y]: Point): Point {
  if (Math.abs(y) < ASKEW) return [Math.sign(x), 0];
  return Math.abs(x) < ASKEW ? [0, Math.sign(y)] : [x, y];
}
