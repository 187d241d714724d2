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
import { type PageFrame, shownPageFrame } from './page-frame.ts';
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
      await openDocument(input, options);
      const pages = await recognizeText(input, { password: passwordOf(options) });
      if (pages.every(({ words }) => words.length === 0))
        return { outputs: [input], report: { unchanged: true, alreadySearchable: true } };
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
  const counts = { pages: 0, words: 0, skippedWords: 0, skippedPages: 0 };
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
      const shown = await writeWord(page, frame, word, faces);
      operators.push(...shown);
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

/** Nothing for a word that has no place or whose letters no face has. */
async function writeWord(
  page: PDFPage,
  frame: PageFrame,
  { text, corners }: RecognizedWord,
  faces: TextFaces,
): Promise<readonly PDFOperator[]> {
  const [topLeft, topRight, bottomLeft] = corners;
  const { shownWidth, shownHeight } = frame;
  const along = [(topRight[0] - topLeft[0]) * shownWidth, (topLeft[1] - topRight[1]) * shownHeight] as const;
  const down = [
    (bottomLeft[0] - topLeft[0]) * shownWidth,
    (topLeft[1] - bottomLeft[1]) * shownHeight,
  ] as const;
  const [width, height] = [Math.hypot(...along), Math.hypot(...down)];
  const { font, written } = await faces.faceFor(text);
  const shown = written.trim();
  if (!shown || !(width > 0) || !(height > 0)) return [];

  const size = Math.max(1, LETTER_SIZE * height);
  const stretch = width / (font.widthOfTextAtSize(shown, size) || 1);
  const start = frame.toPage(
    topLeft[0] + BASELINE * (bottomLeft[0] - topLeft[0]),
    topLeft[1] + BASELINE * (bottomLeft[1] - topLeft[1]),
  );
  return writeText(page, frame, {
    // The blank parts the words of a copied text.
    text: `${shown} `,
    font,
    size,
    start,
    along: [along[0] / width, along[1] / width],
    upwards: [-down[0] / height, -down[1] / height],
    stretch,
  });
}
