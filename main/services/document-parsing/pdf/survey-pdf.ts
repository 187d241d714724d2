import type { PdfTextLayerPage } from '@korvano/shared/metadata/records/reader-result.ts';
import { type PDFDocumentProxy, type PdfPassword, readPages, withPdfDocument } from './open-pdf.ts';
import {
  PAGE_KIND,
  type PdfPageClassification,
  type PdfPageKindRecord,
  readPageKind,
  summarizePageKinds,
  textPageKind,
} from './page-kinds.ts';
import { createTextLayerPage, joinPageTexts, type PdfTextLayer, readRuns } from './text-layer.ts';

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
    const pages: PdfTextLayerPage[] = [];
    const kinds: PdfPageKindRecord[] = [];
    const presumed = new Set<number>();
    let areSamplesText = true;
    for await (const page of readPages(document)) {
      const runs = await readRuns(page);
      const read = createTextLayerPage(page, runs);
      pages.push(read);
      const isFull = read.characterCount >= FULL_PAGE_CHARACTERS;
      if (isFull && areSamplesText && !isSample(page.pageNumber)) {
        presumed.add(page.pageNumber);
        kinds.push(textPageKind(page, runs));
        continue;
      }
      const kind = await readPageKind(page, runs).catch(() => undefined);
      if (kind) kinds.push(kind);
      if (isFull && kind?.kind !== PAGE_KIND.text) areSamplesText = false;
    }
    const known = areSamplesText ? kinds : await lookAgain(document, kinds, presumed);
    return {
      textLayer: { rawText: joinPageTexts(pages), pageCount: document.numPages, pages },
      ...(known.length === pages.length && { plan: summarizePageKinds(known) }),
    };
  });
}

async function lookAgain(
  document: PDFDocumentProxy,
  kinds: readonly PdfPageKindRecord[],
  presumed: ReadonlySet<number>,
): Promise<PdfPageKindRecord[]> {
  const known: PdfPageKindRecord[] = [];
  for (const kind of kinds) {
    const page = presumed.has(kind.pageNumber) && (await document.getPage(kind.pageNumber));
    const found = page ? await readPageKind(page, await readRuns(page)).catch(() => undefined) : kind;
    if (found) known.push(found);
    if (page) page.cleanup();
  }
  return known;
}

const FULL_PAGE_CHARACTERS = 600;
const FIRST_PAGES = 20;
const SAMPLE_EVERY = 8;

const isSample = (pageNumber: number) => pageNumber <= FIRST_PAGES || pageNumber % SAMPLE_EVERY === 0;
