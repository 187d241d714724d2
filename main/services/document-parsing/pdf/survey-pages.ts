import type { PdfTextLayerPage } from '@korvano/shared/metadata/records/reader-result.ts';
import type { PDFDocumentProxy } from './open-pdf.ts';
import { PAGE_KIND, type PdfPageKindRecord, readPageKind, textPageKind } from './page-kinds.ts';
import { createTextLayerPage, readRuns } from './text-layer.ts';

/** What a walk over pages has found so far. */
export interface PagesSurvey {
  readonly pages: PdfTextLayerPage[];
  /** Without the pages of which nobody could tell what they draw. */
  readonly kinds: PdfPageKindRecord[];
  /** Pages of text whose kind was concluded from others. */
  readonly presumed: number[];
  /** Whether each page that was full of text and asked for its kind was a page of text. */
  areSamplesText: boolean;
}

export const createPagesSurvey = (): PagesSurvey => ({
  pages: [],
  kinds: [],
  presumed: [],
  areSamplesText: true,
});

/** Adds what the pages hold to the survey. Fails at the first page whose text is unreadable. */
export async function surveyPages(
  document: PDFDocumentProxy,
  pageNumbers: Iterable<number>,
  survey: PagesSurvey,
): Promise<void> {
  for (const pageNumber of pageNumbers) {
    const page = await document.getPage(pageNumber);
    const runs = await readRuns(page);
    const read = createTextLayerPage(page, runs);
    const isFull = read.characterCount >= FULL_PAGE_CHARACTERS;
    survey.pages.push(read);
    if (isFull && survey.areSamplesText && !isSample(pageNumber)) {
      survey.presumed.push(pageNumber);
      survey.kinds.push(textPageKind(page, runs));
    } else {
      const kind = await readPageKind(page, runs).catch(() => undefined);
      if (kind) survey.kinds.push(kind);
      if (isFull && kind?.kind !== PAGE_KIND.text) survey.areSamplesText = false;
    }
    page.cleanup();
  }
}

const FULL_PAGE_CHARACTERS = 600;
const FIRST_PAGES = 20;
const SAMPLE_EVERY = 8;

const isSample = (pageNumber: number) => pageNumber <= FIRST_PAGES || pageNumber % SAMPLE_EVERY === 0;
