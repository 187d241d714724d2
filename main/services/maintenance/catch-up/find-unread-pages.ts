import { membersOf } from '@korvano/shared/json/records.ts';
import { isUserAccepted } from '@korvano/shared/metadata/extraction-provenance.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { listPages } from '../../document-parsing/scans/recognize-pages.ts';
import { refreshPreview } from '../../processing-queue/run/stored-preview.ts';
import { readUnreadPages, storeUnreadPages } from '../../readings/unread-pages.ts';
import { isInWork } from '../jobs/reader-reprocess.ts';
import { passOverDocuments } from './pass-over-documents.ts';
import type { PreviewServices } from './renew-previews.ts';

/** What earlier builds noted of a scan that was not read whole, and nobody saw. With the recogniser's reason, if it had one. */
const NOTED =
  /Native OCR: Only \d+ of \d+ scanned pages were read|Native OCR was unavailable for [\w ]+ extraction: (.*)|Scanned pages could not be read by OCR/;

/** Tells of papers that an earlier build has read which of their pages it could not read. Gives how many there are. */
export async function findUnreadPages(services: PreviewServices): Promise<number> {
  let found = 0;
  await passOverDocuments(services.documentStoreService, {
    section: 'unread_pages_search',
    version: '1',
    visit(documentId) {
      const isFound = findPagesOf(services, documentId);
      found += Number(isFound);
      return isFound;
    },
  });
  return found;
}

function findPagesOf(services: PreviewServices, documentId: string): boolean {
  const { documentStoreService: store } = services;
  const listed = store.getListedDocument(documentId);
  const noted = listed?.notes.map((note) => NOTED.exec(String(note))).filter((match) => match !== null) ?? [];
  if (!listed || noted.length === 0 || isInWork(listed) || readUnreadPages(store, documentId)) return false;
  const read = new Set(
    store
      .listDocumentReaderOutputs(documentId, { includePages: true })
      .flatMap(({ pages = [] }) => pages.map((page) => numberOf(membersOf(page)['pageNumber']))),
  );
  const unreadPages = listPages(listed.pageCount ?? 1).filter((pageNumber) => !read.has(pageNumber));
  // Without any page there was no reading that could be taken for a whole one.
  if (unreadPages.length === 0 || read.size === 0) return false;
  const unreadReason = noted.map(([, reason]) => reason).find(Boolean) ?? null;
  store.db.transactionInPassing(() => {
    storeUnreadPages(store, documentId, {
      unreadPages,
      brokenPages: [],
      unreadReason,
      hasUnreadSheets: false,
    });
    if (listed.status !== 'ready' || isUserAccepted(listed)) return;
    store.updateDocumentStatus(documentId, 'needs_review', { reviewRequired: true });
    const policy = store.annotationOf(documentId, 'extraction_reliability_v1')?.policy;
    store.changeAnnotation(documentId, 'extraction_reliability_v1', {
      policy: { ...policy, reviewRequired: true },
    });
    refreshPreview(services, documentId);
  });
  return true;
}
