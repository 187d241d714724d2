import { listOf } from '@korvano/shared/json/records.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

/** Goes with all that was read of a file when another takes its place. */
const UNREAD_PAGES = 'unread_pages_v1';

type Annotations = Pick<
  DocumentStoreService,
  'getDocumentAnnotationByType' | 'upsertDocumentAnnotation' | 'deleteDocumentAnnotationByType'
>;

/** The pages of which nobody knows what they say, by their numbers. */
export function readUnreadPages(
  store: Pick<Annotations, 'getDocumentAnnotationByType'>,
  documentId: string,
): readonly number[] {
  const stored = store.getDocumentAnnotationByType(documentId, UNREAD_PAGES)?.content;
  return listOf(stored?.['pages'])
    .map(numberOf)
    .filter((page) => page !== null);
}

export function storeUnreadPages(store: Annotations, documentId: string, pages: readonly number[]): void {
  if (pages.length > 0) store.upsertDocumentAnnotation(documentId, UNREAD_PAGES, { pages });
  else store.deleteDocumentAnnotationByType(documentId, UNREAD_PAGES);
}
