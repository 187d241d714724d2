import { isDeviceFileName } from '@korvano/shared/documents/device-file-names.ts';
import { spokenNameOf, whoBeside } from '@korvano/shared/documents/spoken-name.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { formatDay, withWrittenDays } from '../formats.ts';
import type { DocumentSummary } from './document-summary.ts';

/** Between two facts of one line. */
export const FACT_SEPARATOR = ' · ';

/** The name that a person gave the file. Where a camera or a scanner gave it one, the document's title stands first. */
export function documentNameOf(document: DocumentSummary, fallback = 'Document'): string {
  return ownTitleOf(document) || document.originalName || document.documentTitle || fallback;
}

/** What the document is called besides: its title where that tells more than the file's name, or the file of a title. */
export function otherNameOf(document: DocumentSummary): string {
  return ownTitleOf(document) ? (document.originalName ?? '') : tellingTitleOf(document);
}

/** What takes the place of a name which tells nothing. */
const ownTitleOf = (document: DocumentSummary): string =>
  isDeviceFileName(document.originalName)
    ? spokenNameOf({ ...document, documentTitle: tellingTitleOf(document) })
    : '';

/** Why nobody may have to pay a bill. */
export const describeLineInVain = (line: string): string => `The paper says: "${line}"`;

/** What a list calls the document: its kind where that is certain, else its type. */
export function documentKindLabel(document: Pick<DocumentSummary, 'kind' | 'docType'>): string {
  return document.kind || documentTypeLabel(document);
}

/** The type in words; a document that fits none of them is simply a document. */
export function documentTypeLabel({ docType }: Pick<DocumentSummary, 'docType'>): string {
  return docType && docType !== 'Other' ? docType : 'Document';
}

/** The file's format as people know it: "PDF", "JPG". Empty when the name has no ending. */
export function documentFormatLabel({
  extension,
  originalName,
}: Pick<DocumentSummary, 'extension' | 'originalName'>): string {
  const ending = extension || /\.[^.\s]{1,10}$/.exec(originalName ?? '')?.[0] || '';
  const format = ending.replace(/^\./, '').toUpperCase();
  return SHORT_FORMATS[format] ?? format;
}

const SHORT_FORMATS: Readonly<Record<string, string>> = {
  JPEG: 'JPG',
  TIF: 'TIFF',
  HTM: 'HTML',
  MARKDOWN: 'MD',
};

/** The document's title where it tells more than its file's name. */
function tellingTitleOf({ documentTitle, originalName }: DocumentSummary): string {
  const title = documentTitle?.trim() ?? '';
  const fileName = originalName?.replace(/\.[^.\s]{1,10}$/, '') ?? '';
  return comparableAnyScript(fileName).includes(comparableAnyScript(title)) ? '' : withWrittenDays(title);
}

/** What a list says besides a document's name, so that people see which one it is: its title or what it is, and who it is of. */
export const detailsOf = (document: DocumentSummary): string =>
  [otherNameOf(document) || documentKindLabel(document), whoBeside(documentNameOf(document), document)]
    .filter(Boolean)
    .join(FACT_SEPARATOR);

/** The line under a document's name. Where it names nobody it says when the document came. */
export function describeDocument(document: DocumentSummary): string {
  const added = !whoBeside(documentNameOf(document), document) && formatDay(document.importedAt);
  return added ? `${detailsOf(document)}${FACT_SEPARATOR}Added ${added}` : detailsOf(document);
}

/**
 * The address of a document's page. `openFrom` is the screen that its way back leads to: a route under `/vault`
 * without that beginning, such as `search?q=car` or `?folder=f1`.
 */
export function documentDetailRoute(documentId: string, openFrom = ''): string {
  const origin = openFrom && `?from=${encodeURIComponent(openFrom)}`;
  return `/vault/doc/${encodeURIComponent(documentId)}${origin}`;
}
