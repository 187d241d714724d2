import type { PdfTextLayerPage } from '@korvano/shared/metadata/records/reader-result.ts';
import { type PdfPassword, readPages, withPdfDocument } from './open-pdf.ts';
import {
  type PdfPageClassification,
  type PdfPageKindRecord,
  readPageKind,
  summarizePageKinds,
} from './page-kinds.ts';
import { createTextLayerPage, joinPageTexts, type PdfTextLayer, readRuns } from './text-layer.ts';

export interface PdfSurvey {
  readonly textLayer: PdfTextLayer;
  /** Absent when what a page draws could not be read. */
  readonly plan?: PdfPageClassification;
}

/** A PDF's text and the kind of each page, from one walk over the document. Fails when a page's text is unreadable. */
export async function surveyPdf(bytes: Uint8Array, options: PdfPassword): Promise<PdfSurvey> {
  return withPdfDocument(bytes, options, async (document) => {
    const pages: PdfTextLayerPage[] = [];
    const kinds: PdfPageKindRecord[] = [];
    for await (const page of readPages(document)) {
      const runs = await readRuns(page);
      pages.push(createTextLayerPage(page, runs));
      const kind = await readPageKind(page, runs).catch(() => undefined);
      if (kind) kinds.push(kind);
    }
    return {
      textLayer: { rawText: joinPageTexts(pages), pageCount: document.numPages, pages },
      ...(kinds.length === pages.length && { plan: summarizePageKinds(kinds) }),
    };
  });
}
