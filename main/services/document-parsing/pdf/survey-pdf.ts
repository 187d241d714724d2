import { type PDFDocumentProxy, type PdfPassword, withPdfDocument } from './open-pdf.ts';
import {
  type PdfPageClassification,
  type PdfPageKindRecord,
  readPageKind,
  summarizePageKinds,
} from './page-kinds.ts';
import { isWorthSharing, surveyByHelper, takePages } from './survey-helpers.ts';
import { createPagesSurvey, type PagesSurvey, surveyPages } from './survey-pages.ts';
import { joinPageTexts, type PdfTextLayer, readRuns } from './text-layer.ts';

export interface PdfSurvey {
  readonly textLayer: PdfTextLayer;
  /** Absent when what a page draws could not be read. */
  readonly plan?: PdfPageClassification;
}

/**
 * A PDF's text and the kind of each page, from one walk over the document. What a page draws takes as long to read as its
 * text, so in a long document only some of the pages that are full of text are asked for it: when each of them is a
 * page of text the others are too, and else all are asked. Fails when a page's text is unreadable.
 */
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
    const kinds = (survey.areSamplesText ? survey.kinds : await lookAgain(document, survey)).toSorted(
      byPageNumber,
    );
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
  return {
    pages: [...own.pages, ...other.pages],
    kinds: [...own.kinds, ...other.kinds],
    presumed: [...own.presumed, ...other.presumed],
    areSamplesText: own.areSamplesText && other.areSamplesText,
  };
}

async function lookAgain(
  document: PDFDocumentProxy,
  { kinds, presumed }: PagesSurvey,
): Promise<PdfPageKindRecord[]> {
  const known: PdfPageKindRecord[] = [];
  for (const kind of kinds) {
    const page = presumed.includes(kind.pageNumber) && (await document.getPage(kind.pageNumber));
    const found = page ? await readPageKind(page, await readRuns(page)).catch(() => undefined) : kind;
    if (found) known.push(found);
    if (page) page.cleanup();
  }
  return known;
}

const byPageNumber = (a: { readonly pageNumber: number }, b: { readonly pageNumber: number }) =>
  a.pageNumber - b.pageNumber;
