import type { PdfTextLayerPage } from '@korvano/shared/metadata/records/reader-result.ts';
import type { PDFDocumentProxy } from './open-pdf.ts';
import { type PdfPageKindRecord, readPageKind } from './page-kinds.ts';
import { createTextLayerPage, readRuns } from './text-layer.ts';

/** What a walk over pages has found so far. */
export interface PagesSurvey {
  readonly pages: PdfTextLayerPage[];
  /** Without the pages of which nobody could tell what they draw. */
  readonly kinds: PdfPageKindRecord[];
}

export const createPagesSurvey = (): PagesSurvey => ({ pages: [], kinds: [] });

/** Adds what the pages hold to the survey. Fails at the first page whose text is unreadable. */
export async function surveyPages(
  document: PDFDocumentProxy,
  pageNumbers: Iterable<number>,
  survey: PagesSurvey,
): Promise<void> {
  for (const pageNumber of pageNumbers) {
    const page = await document.getPage(pageNumber);
    const runs = await readRuns(page);
    survey.pages.push(createTextLayerPage(page, runs));
    const kind = await readPageKind(page, runs).catch(() => undefined);
    if (kind) survey.kinds.push(kind);
    page.cleanup();
  }
}
