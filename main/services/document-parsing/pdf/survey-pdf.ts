import { type PDFDocumentProxy, type PdfPassword, withPdfDocument } from './open-pdf.ts';
import { type PdfPageClassification, summarizePageKinds } from './page-kinds.ts';
import { isWorthSharing, surveyByHelper, takePages } from './survey-helpers.ts';
import { createPagesSurvey, type PagesSurvey, surveyPages } from './survey-pages.ts';
import { joinPageTexts, type PdfTextLayer } from './text-layer.ts';

export interface PdfSurvey {
  readonly textLayer: PdfTextLayer;
  /** Absent when what a page draws could not be read. */
  readonly plan?: PdfPageClassification;
}

/** A PDF's text and the kind of each page, from one walk over the document. Fails when a page's text is unreadable. */
export async function surveyPdf(bytes: Uint8Array, options: PdfPassword): Promise<PdfSurvey> {
  return withPdfDocument(bytes, options, async (document) => {
    // A document that reports no pages is asked for its first one, and fails with the library's reason.
    const pageNumbers = Array.from({ length: Math.max(1, document.numPages) }, (_, index) => index + 1);
    const survey = isWorthSharing(bytes, pageNumbers.length)
      ? await surveyWithHelper(document, bytes, options)
      : createPagesSurvey();
    const read = new Set(survey.pages.map((page) => page.pageNumber));
    await surveyPages(
      document,
      pageNumbers.filter((pageNumber) => !read.has(pageNumber)),
      survey,
    );
    const pages = survey.pages.toSorted(byPageNumber);
    const kinds = survey.kinds.toSorted(byPageNumber);
    return {
      textLayer: { rawText: joinPageTexts(pages), pageCount: document.numPages, pages },
      ...(kinds.length === pages.length && { plan: summarizePageKinds(kinds) }),
    };
  });
}

/** What two threads found together. Neither fails: the pages from which something kept them are missing. */
async function surveyWithHelper(
  document: PDFDocumentProxy,
  bytes: Uint8Array,
  options: PdfPassword,
): Promise<PagesSurvey> {
  const begun = new Int32Array(new SharedArrayBuffer(Int32Array.BYTES_PER_ELEMENT));
  const turns = { pageCount: document.numPages, begun };
  const help = surveyByHelper({ ...options, ...turns, bytes });
  const own = createPagesSurvey();
  await surveyPages(document, takePages(turns), own).catch(() => {});
  const other = (await help) ?? createPagesSurvey();
  return { pages: [...own.pages, ...other.pages], kinds: [...own.kinds, ...other.kinds] };
}

const byPageNumber = (a: { readonly pageNumber: number }, b: { readonly pageNumber: number }) =>
  a.pageNumber - b.pageNumber;
