import { PDFArray, PDFDict, type PDFDocument, PDFName } from '@cantoo/pdf-lib';
import { annotationsOf } from './copy-pages.ts';
import { hasForm } from './flatten-form.ts';

/** What a PDF has beside its pages. Some tools leave it behind, and say so first. */
export interface DocumentContents {
  readonly attachments: boolean;
  readonly bookmarks: boolean;
  readonly form: boolean;
  /** A digital one, which any change ends. */
  readonly signature: boolean;
}

export function contentsOf(document: PDFDocument): DocumentContents {
  const { catalog, context } = document;
  const names = catalog.lookup(PDFName.of('Names'));
  const outlines = catalog.lookup(PDFName.of('Outlines'));
  const hasAttachedFiles = names instanceof PDFDict && names.has(PDFName.of('EmbeddedFiles'));
  const fields = context
    .enumerateIndirectObjects()
    .flatMap(([, object]) => (object instanceof PDFDict ? [object] : []));
  return {
    attachments:
      hasAttachedFiles || document.getPages().some((page) => annotationsOf(page.node).some(isAttachment)),
    bookmarks: outlines instanceof PDFDict && outlines.has(PDFName.of('First')),
    form: hasForm(document),
    signature: fields.some(
      (field) =>
        field.lookup(PDFName.of('ByteRange')) instanceof PDFArray && field.has(PDFName.of('Contents')),
    ),
  };
}

export const isAttachment = (annotation: PDFDict): boolean =>
  annotation.lookup(PDFName.of('Subtype')) === PDFName.of('FileAttachment');
