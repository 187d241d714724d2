/*
 * Splits the pages of a PDF among three readers and merges their texts by page number. The plan
 * and the quality of the text layer decide which pages need OCR; vision gets these first, and
 * native OCR gets those for which vision brought no words. The steps must run in this order,
 * because each works on the page set that the one before has left. What remains wordless either
 * falls back to its text layer or goes without text, and pages that nobody looked at are reported
 * if they show something.
 */
import type { PdfTextLayerPage } from '@korvano/shared/metadata/records/reader-result.ts';
import { cleanBlockText } from '@korvano/shared/text/block-text.ts';
import { scoreOcrText } from '../../../domain/ocr/ocr-text-score.ts';
import { pairLayoutOf } from '../field-pairs.ts';
import {
  type DocumentToRead,
  type FormatReading,
  mayRunNativeOcr,
  type OcrSetup,
} from '../format-reading.ts';
import type { OcrResult, VisionOcrEngine } from '../ocr-engines.ts';
import { type OcrAttempt, skipOcr, tryNativeOcr, tryVisionOcr } from '../scans/ocr-attempts.ts';
import { assemblePdfResult } from './assemble-pdf-result.ts';
import { findDrawnPages, PAGE_KIND, type PdfPageClassification } from './page-kinds.ts';
import type { PdfReaderId } from './select-primary-text.ts';
import { joinPageTexts, type PdfTextLayer } from './text-layer.ts';
import { rebuildTextLayerRows } from './text-layer-rows.ts';

type PageNumbers = ReadonlySet<number>;

/**
 * Reads text pages from the PDF itself and the others by OCR: first the vision model, then the platform's OCR for what
 * the model left out. A page that neither reads keeps the text layer that it has. No page list that is handed on holds
 * a page of another reader.
 */
export async function parsePdfRouted(
  document: DocumentToRead,
  setup: OcrSetup,
  textLayer: PdfTextLayer,
  plan: PdfPageClassification,
): Promise<FormatReading> {
  // The larger count wins where text layer and plan differ, and it never falls below 1.
  const pageCount = Math.max(textLayer.pageCount, plan.pages.length, 1);
  const scannedPages = findScannedPages(textLayer, plan);
  const vision = await readByVision(document, setup, scannedPages);
  const unseenPages = withoutPagesOf(scannedPages, vision);
  // The last argument is true when native OCR gets every page of the plan, so that nothing was
  // read by vision or left to the text layer.
  const native = await readByPlatform(document, setup, unseenPages, unseenPages.size === plan.pages.length);
  const wordlessPages = withoutPagesOf(unseenPages, native);
  const unreadPages = await findUnreadPages(document, unseenPages, native);

  // Pages sent to OCR that get their text layer back, because neither reader found words. Those of
  // kind `scanned` are left out and lose theirs, even when OCR failed.
  const keptScans = new Set(
    plan.pages
      .filter((page) => page.kind !== PAGE_KIND.scanned && wordlessPages.has(page.pageNumber))
      .map((page) => page.pageNumber),
  );
  const textPages = textLayer.pages
    .filter(({ pageNumber }) => !scannedPages.has(pageNumber) || keptScans.has(pageNumber))
    .map((page): PdfTextLayerPage => {
      // The rebuilt rows can differ in length from the old text, so the count is taken anew.
      const text = rebuildTextLayerRows(page);
      return { ...page, text, characterCount: text.length };
    });
  // Called after both OCR attempts, since only then is it known which pages fall back to their
  // text layer.
  document.onTextPages?.(textPages);

  // A page that vision returned blank can stand here beside its native or text layer entry. The
  // sort is stable, so such entries keep the order of these three lists.
  const pages = [
    ...readersPages('pdfjs_text_layer', textPages),
    ...readersPages('qwen_vision_ocr', vision.result?.pages),
    ...readersPages('native_ocr', native.result?.pages),
  ].sort((a, b) => a.pageNumber - b.pageNumber);
  // One page from the text layer is enough to make it the primary reader, even among fifty read by
  // vision. Native OCR is also the answer when no reader has any text.
  const primaryReader = pages.some((page) => page.reader === 'pdfjs_text_layer')
    ? 'pdfjs_text_layer'
    : pages.some((page) => page.reader === 'qwen_vision_ocr' && page.text !== '')
      ? 'qwen_vision_ocr'
      : 'native_ocr';

  // With 10 of 10 planned pages sent to OCR the document counts as scanned, with 9 of 10 it
  // doesn't.
  return assemblePdfResult(
    {
      textLayer: { rawText: joinPageTexts(textPages), pageCount, pages: textPages },
      classification: document.classification,
      isScannedLike: scannedPages.size === plan.pages.length,
      shouldCombine: false,
      attempts: { native, vision },
      unreadPages,
      routing: {
        primaryText: { id: primaryReader, text: joinPageTexts(pages) },
        useNativeText: pages.some((page) => page.reader === 'native_ocr' && page.text !== ''),
        pairLayout: pairLayoutOf(textPages, pageCount),
      },
    },
    setup,
  );
}

/** Pages without a trustworthy text layer. Some PDFs draw their letters correctly and name them as noise. */
function findScannedPages(textLayer: PdfTextLayer, plan: PdfPageClassification): PageNumbers {
  // A page of kind `text` still goes to OCR when its cleaned text scores as poor.
  const texts = new Map(textLayer.pages.map((page) => [page.pageNumber, page.text]));
  const isReadable = (pageNumber: number) => !scoreOcrText(cleanBlockText(texts.get(pageNumber))).poor;
  return new Set(
    plan.pages
      .filter((page) => page.kind !== PAGE_KIND.text || !isReadable(page.pageNumber))
      .map((page) => page.pageNumber),
  );
}

async function readByVision(document: DocumentToRead, { visionOcr }: OcrSetup, pageNumbers: PageNumbers) {
  // With no pages to read, the engine isn't even asked whether it is ready.
  if (pageNumbers.size === 0 || !(await isQwenReadyForPdf(visionOcr))) return skipOcr();
  const { buffer, extension, documentPassword, onPageProgress } = document;
  const request = {
    extension,
    buffer,
    documentPassword,
    pageNumbers: [...pageNumbers],
    ...(onPageProgress && { onPageProgress }),
  };
  // Pages that weren't asked for are dropped, or they would compete with those of the text layer.
  return narrowTo(pageNumbers, await tryVisionOcr(visionOcr, request));
}

async function readByPlatform(
  document: DocumentToRead,
  setup: OcrSetup,
  pageNumbers: PageNumbers,
  isWhole: boolean,
) {
  if (pageNumbers.size === 0 || !mayRunNativeOcr(setup)) return skipOcr();
  const { buffer, extension, documentPassword, keptPages } = document;
  const request = { extension, buffer, documentPassword, pageNumbers: [...pageNumbers] };
  return narrowTo(pageNumbers, await tryNativeOcr(setup.nativeOcr, request, { kept: keptPages, isWhole }));
}

/** Those that nobody has looked at, and that show something. Whoever looked at one and found no words has read it. */
async function findUnreadPages(
  { buffer, documentPassword }: DocumentToRead,
  pageNumbers: PageNumbers,
  { result }: OcrAttempt,
): Promise<readonly number[]> {
  // Pages without words count as seen here, unlike in `withoutPagesOf`. Only native OCR's look
  // counts: a page that vision returned blank is still checked for drawings if native OCR didn't
  // return it.
  const seen = new Set(result?.pages.map((page) => page.pageNumber));
  const unseen = [...pageNumbers].filter((pageNumber) => !seen.has(pageNumber));
  return unseen.length === 0 ? [] : findDrawnPages(buffer, { documentPassword }, unseen);
}

async function isQwenReadyForPdf(visionOcr: VisionOcrEngine | undefined): Promise<boolean> {
  // A failing readiness check counts as not ready, so the pages go on to native OCR instead of
  // failing the document.
  try {
    const readiness = await visionOcr?.getReadiness();
    // `ready` must be true, while the other two block only when they are exactly false; left
    // undefined, they pass.
    return readiness?.ready === true && readiness.enabled !== false && readiness.supportsPdf !== false;
  } catch {
    return false;
  }
}

/** The attempt with those pages only, and their texts as its text. */
function narrowTo<Result extends OcrResult>(
  pageNumbers: PageNumbers,
  { result, error }: OcrAttempt<Result>,
): OcrAttempt<Result> {
  if (!result) return { error };
  const pages = result.pages.filter((page) => pageNumbers.has(page.pageNumber));
  return { result: { ...result, pages, rawText: joinPageTexts(pages) }, error };
}

/**
 * Pages with blank text stay in the set: of 2, 3 and 5, with words for 3 and a space for 5, it
 * leaves 2 and 5.
 */
function withoutPagesOf(pageNumbers: PageNumbers, { result }: OcrAttempt): PageNumbers {
  const read = new Set(
    (result?.pages ?? []).filter((page) => page.text.trim() !== '').map((page) => page.pageNumber),
  );
  return new Set([...pageNumbers].filter((pageNumber) => !read.has(pageNumber)));
}

function readersPages(
  reader: PdfReaderId,
  pages: readonly { readonly pageNumber: number; readonly text: string }[] = [],
) {
  // A reader without a result hands in undefined, which the default turns into no pages.
  return pages.map(({ pageNumber, text }) => ({ reader, pageNumber, text: cleanBlockText(text) }));
}
