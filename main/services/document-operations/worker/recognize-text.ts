import type { HostAdapters, RecognizedWord } from '@korvano/shared/document-ops/host-adapters.ts';
import { opsError } from '@korvano/shared/document-ops/tool-file.ts';
import type { NativeOcrFragment } from '@korvano/shared/metadata/records/reader-result.ts';
import type { NativeOcrEngine } from '../../document-parsing/ocr-engines.ts';
import { classifyPdfPages, PAGE_KIND } from '../../document-parsing/pdf/page-kinds.ts';
import { recognizePages } from '../../document-parsing/scans/recognize-pages.ts';

/** The recogniser whose boxes are measured from the bottom of the page. */
const MEASURES_FROM_BELOW = 'macos_vision';

/** Recognises text, and fails when a page could not be read. */
export const createTextRecognition =
  (engine: NativeOcrEngine): NonNullable<HostAdapters['recognizeText']> =>
  async ({ bytes }, { password, pageNumbers }) => {
    const wanted = pageNumbers ?? (await findScannedPages(bytes, password));
    if (wanted.length === 0) return [];
    const { result, error } = await recognizePages(engine, {
      extension: '.pdf',
      buffer: bytes,
      documentPassword: password,
      pageNumbers: wanted,
      withCorners: true,
    });
    if (!result || result.pages.length < wanted.length)
      throw error ?? opsError('too_demanding', 'The text could not be recognised in the time allowed.');
    const isFromBelow = result.provider === MEASURES_FROM_BELOW;
    return result.pages.map(({ pageNumber, fragments }) => ({
      pageNumber,
      words: fragments.map((fragment) => toWord(fragment, isFromBelow)),
    }));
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
