import type { UnreadPages } from '@korvano/shared/bridge/document-detail.ts';
import { listOf } from '@korvano/shared/json/records.ts';
import type { ReaderResult } from '@korvano/shared/metadata/records/reader-result.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { toUserFacingProcessingMessage } from '../../domain/processing-message.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

/** Goes with all that was read of a file when another takes its place. */
const UNREAD_PAGES = 'unread_pages_v1';

type Annotations = Pick<
  DocumentStoreService,
  'annotationOf' | 'upsertDocumentAnnotation' | 'deleteDocumentAnnotationByType'
>;

type UnreadOfReading = Pick<ReaderResult, 'unreadPages' | 'brokenPages' | 'unreadReason' | 'hasUnreadSheets'>;

/** The pages of which nobody knows all that they say; null when the document was read whole, or not yet. */
export function readUnreadPages(
  store: Pick<Annotations, 'annotationOf'>,
  documentId: string,
): UnreadPages | null {
  const stored = store.annotationOf(documentId, UNREAD_PAGES);
  const [pages = [], brokenPages = []] = ['pages', 'brokenPages'].map((list) =>
    listOf(stored?.[list])
      .map(numberOf)
      .filter((page) => page !== null),
  );
  if (pages.length === 0 && brokenPages.length === 0) return null;
  return { pages, brokenPages, reason: textOf(stored?.['reason']) };
}

/** Nobody is asked to look at such a workbook: its page only tells. */
export const hasUnreadSheets = (store: Pick<Annotations, 'annotationOf'>, documentId: string): boolean =>
  store.annotationOf(documentId, UNREAD_PAGES)?.['hasUnreadSheets'] === true;

/** What a picture lacks stays missing where a tool made a sound one of it: only another file brings it back. */
export function storeUnreadPages(
  store: Annotations,
  documentId: string,
  { unreadPages: pages, brokenPages: found, unreadReason, hasUnreadSheets }: UnreadOfReading,
): void {
  const brokenPages = found.length > 0 ? found : (readUnreadPages(store, documentId)?.brokenPages ?? []);
  const reason = toUserFacingProcessingMessage(unreadReason, '');
  if (pages.length > 0 || brokenPages.length > 0 || hasUnreadSheets)
    store.upsertDocumentAnnotation(documentId, UNREAD_PAGES, { pages, brokenPages, reason, hasUnreadSheets });
  else store.deleteDocumentAnnotationByType(documentId, UNREAD_PAGES);
}
