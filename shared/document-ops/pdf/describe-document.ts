import type { PDFDocument } from '@cantoo/pdf-lib';
import { visibleBox } from '../page-frame.ts';
import type { ToolFile, ToolOptions } from '../tool-file.ts';
import { contentsOf, type DocumentContents } from './document-contents.ts';
import { openDocument } from './open-document.ts';

/** As the page is shown. */
export interface PageSize {
  readonly widthPt: number;
  readonly heightPt: number;
}

export interface DocumentDescription {
  readonly pageCount: number;
  readonly pages: readonly PageSize[];
  readonly contents: DocumentContents;
}

/** Opens a PDF and says what it is. Fails as every tool does that opens it. */
export async function describeDocument(input: ToolFile, options: ToolOptions): Promise<DocumentDescription> {
  const document = await openDocument(input, options);
  const pages = pageSizesOf(document);
  return { pageCount: pages.length, pages, contents: contentsOf(document) };
}

export const pageSizesOf = (document: PDFDocument): readonly PageSize[] =>
  document.getPages().map((page) => {
    const { width, height } = visibleBox(page);
    const isUpright = page.getRotation().angle % 180 === 0;
    return isUpright ? { widthPt: width, heightPt: height } : { widthPt: height, heightPt: width };
  });
