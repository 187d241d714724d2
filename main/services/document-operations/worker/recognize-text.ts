import type {
  HostAdapters,
  RecognizedPage,
  RecognizedWord,
} from '@korvano/shared/document-ops/host-adapters.ts';
import type { NativeOcrFragment } from '@korvano/shared/metadata/records/reader-result.ts';
import type { NativeOcrEngine } from '../../document-parsing/ocr-engines.ts';
import { classifyPdfPages, PAGE_KIND } from '../../document-parsing/pdf/page-kinds.ts';

/** The recogniser whose boxes are measured from the bottom of the page. */
const MEASURES_FROM_BELOW = 'macos_vision';

/** Recognises text. A long scan takes several calls, each of which has a limit of time. */
export const createTextRecognition =
  (engine: NativeOcrEngine): NonNullable<HostAdapters['recognizeText']> =>
  async ({ bytes }, { password, pageNumbers }) => {
    let waiting = pageNumbers ?? (await findScannedPages(bytes, password));
    const read: RecognizedPage[] = [];
    while (waiting.length > 0) {
      const answer = await engine.recognize({
        extension: '.pdf',
        buffer: bytes,
        documentPassword: password,
        pageNumbers: waiting,
        withCorners: true,
      });
      const isFromBelow = answer.provider === MEASURES_FROM_BELOW;
      const wanted: readonly number[] = waiting;
      const found = answer.pages.filter(({ pageNumber }) => wanted.includes(pageNumber));
      if (found.length === 0) throw new Error('The text could not be recognised in the time allowed.');
      for (const { pageNumber, fragments } of found)
        read.push({ pageNumber, words: fragments.map((fragment) => toWord(fragment, isFromBelow)) });
      const done = new Set(found.map(({ pageNumber }) => pageNumber));
      waiting = wanted.filter((pageNumber) => !done.has(pageNumber));
    }
    return read;
  };

async function findScannedPages(bytes: Uint8Array, password: string): Promise<readonly number[]> {
  const { pages } = await classifyPdfPages(bytes, { password });
  return pages.filter(({ kind }) => kind === PAGE_KIND.scanned).map(({ pageNumber }) => pageNumber);
}

function toWord({ text, boundingBox, corners }: NativeOcrFragment, isFromBelow: boolean): RecognizedWord {
  if (corners) return { text, corners };
  const { x, width, height } = boundingBox;
  const y = isFromBelow ? 1 - boundingBox.y - height : boundingBox.y;
  return {
    text,
    corners: [
      [x, y],
      [x + width, y],
      [x, y + height],
    ],
  };
}
