import { type PdfPassword, readPages, withPdfDocument } from './open-pdf.ts';
import { readRuns } from './text-layer.ts';

export interface PdfInspection {
  readonly pageCount: number;
  readonly sampledPages: number;
  readonly totalCharacters: number;
  readonly averageCharsPerPage: number;
  readonly scannedThreshold: number;
  readonly pdfKind: 'digital_text' | 'visual_scanned' | 'hybrid';
  readonly pages: readonly {
    readonly pageNumber: number;
    readonly characterCount: number;
    readonly textItemCount: number;
    readonly route: 'visual_scanned' | 'digital_text';
  }[];
}

/** Whether a PDF's first pages have a text of their own. A page with fewer characters than the threshold has none. */
export async function inspectPdf(
  bytes: Uint8Array,
  options: PdfPassword & { readonly samplePageLimit?: number; readonly scannedThreshold?: number } = {},
): Promise<PdfInspection> {
  const samplePageLimit = Math.max(1, options.samplePageLimit || 2);
  const scannedThreshold = Math.max(1, options.scannedThreshold || 50);
  return withPdfDocument(bytes, options, async (document) => {
    const pages: PdfInspection['pages'][number][] = [];
    for await (const page of readPages(document, samplePageLimit)) {
      const texts = (await readRuns(page)).map((run) => run.str).filter(Boolean);
      const characterCount = texts.reduce((sum, text) => sum + text.length, 0);
      pages.push({
        pageNumber: page.pageNumber,
        characterCount,
        textItemCount: texts.length,
        route: characterCount < scannedThreshold ? 'visual_scanned' : 'digital_text',
      });
    }
    const totalCharacters = pages.reduce((sum, page) => sum + page.characterCount, 0);
    return {
      pageCount: document.numPages,
      sampledPages: pages.length,
      totalCharacters,
      averageCharsPerPage: totalCharacters / Math.max(1, pages.length),
      scannedThreshold,
      pdfKind:
        new Set(pages.map((page) => page.route)).size > 1 ? 'hybrid' : (pages[0]?.route ?? 'visual_scanned'),
      pages,
    };
  });
}
