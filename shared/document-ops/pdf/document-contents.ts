import { PDFArray, PDFDict, type PDFDocument, PDFName } from '@cantoo/pdf-lib';
import { annotationsOf } from './copy-pages.ts';
import { hasForm } from './flatten-form.ts';
import { hasHiddenLayers } from './layers.ts';

/** What a PDF has beside its pages. Some tools leave it behind, and say so first. */
export interface DocumentContents {
  readonly attachments: boolean;
  readonly bookmarks: boolean;
  readonly form: boolean;
  /** A digital one, which any change ends. */
  readonly signature: boolean;
  readonly comments: boolean;
  /** Layers that are switched off. */
  readonly hiddenLayers: boolean;
}

export function contentsOf(document: PDFDocument): DocumentContents {
  const { catalog, context } = document;
  const names = catalog.lookup(PDFName.of('Names'));
  const outlines = catalog.lookup(PDFName.of('Outlines'));
  const hasAttachedFiles = names instanceof PDFDict && names.has(PDFName.of('EmbeddedFiles'));
  const annotations = document.getPages().flatMap((page) => annotationsOf(page.node));
  const fields = context
    .enumerateIndirectObjects()
    .flatMap(([, object]) => (object instanceof PDFDict ? [object] : []));
  return {
    attachments: hasAttachedFiles || annotations.some(isAttachment),
    bookmarks: outlines instanceof PDFDict && outlines.has(PDFName.of('First')),
    form: hasForm(document),
    signature: fields.some(
      (field) =>
        field.lookup(PDFName.of('ByteRange')) instanceof PDFArray && field.has(PDFName.of('Contents')),
    ),
    comments: annotations.some(isComment),
    hiddenLayers: hasHiddenLayers(document),
  };
}

const NO_COMMENTS: ReadonlySet<unknown> = new Set(
  ['Link', 'Widget', 'Popup', 'FileAttachment'].map((subtype) => PDFName.of(subtype)),
);

const isComment = (annotation: PDFDict): boolean =>
  !NO_COMMENTS.has(annotation.lookup(PDFName.of('Subtype'))) && annotation.has(PDFName.of('Contents'));

export const isAttachment = (annotation: PDFDict): boolean =>
  annotation.lookup(PDFName.of('Subtype')) === PDFName.of('FileAttachment');
