import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { DocumentMetadataPreviewService } from '../../document-metadata-preview/document-metadata-preview-service.ts';
import type { ProcessingServices } from '../queue-context.ts';
import { tracePreview } from './trace.ts';

const metadataPreviewService = new DocumentMetadataPreviewService();

/** Phones know of a document what its preview shows, and a computer that takes a phone's vault over knows no more. */
export function renewPreview(documentStoreService: DocumentStoreService, documentId: string): void {
  refreshPreview({ documentStoreService, metadataPreviewService }, documentId);
}

/**
 * Makes the document's preview anew from what is stored of it, so that it never shows a value that lost against a
 * person's. False for a document that is not there. Whoever has just stored its text gives it along: a long one takes a
 * while to be opened.
 */
export function refreshPreview(
  {
    documentStoreService: store,
    metadataPreviewService,
  }: Pick<ProcessingServices, 'documentStoreService' | 'metadataPreviewService'>,
  documentId: string,
  rawText = '',
): boolean {
  const listed = rawText.trim() ? store.getListedDocument(documentId) : null;
  const document = listed ? { ...listed, rawText } : store.getDocument(documentId);
  if (!document) return false;
  const reliability = store.annotationOf(documentId, 'extraction_reliability_v1') ?? {};
  const preview = metadataPreviewService.buildPreviewFromDocument(document, {
    fileType: document.extension,
    metadataCore: store.annotationOf(documentId, 'metadata_core_v1') ?? {},
    trustedMetadata: store.annotationOf(documentId, 'trusted_metadata_v1') ?? {},
    financialDecision: reliability.financial,
    dateDecision: reliability.dates,
    identifierDecision: reliability.identifiers,
    ownerDecision: reliability.owner,
    locationDecision: reliability.location,
    documentFacts: store.listDocumentFacts(documentId),
    isDateSettled: store.isPaperSilent(documentId),
    extractionPolicy: { ...reliability.policy, reviewRequired: document.reviewRequired },
  });
  tracePreview(documentId, preview);
  store.upsertDocumentAnnotation(documentId, 'metadata_preview_v1', preview);
  return true;
}
