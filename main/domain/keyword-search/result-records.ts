import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import type { SearchDocumentDto } from '@korvano/shared/search/search-results.ts';

/** A document with what else may be known of it where it was read. */
export type SearchedDocument = DocumentListRecord &
  Pick<SearchDocumentDto, 'fileType' | 'metadataCore' | 'documentTitle' | 'documentSubtype'>;

/**
 * What goes out of the document with a hit: everything else of it stays. Written out, since objects that are put together
 * name by name cost many times more, and each search makes many.
 */
export function toSearchDocumentDto(document: SearchedDocument): SearchDocumentDto {
  return {
    id: document.id,
    originalName: document.originalName,
    extension: document.extension,
    fileType: document.fileType,
    sizeBytes: document.sizeBytes,
    importedAt: document.importedAt,
    status: document.status,
    docType: document.docType,
    kind: document.kind,
    providerName: document.providerName,
    ownerName: document.ownerName,
    issueDate: document.issueDate,
    expiryDate: document.expiryDate,
    renewalDate: document.renewalDate,
    amount: document.amount,
    currency: document.currency,
    extractionConfidence: document.extractionConfidence,
    ocrConfidence: document.ocrConfidence,
    textSource: document.textSource,
    extractionSource: document.extractionSource,
    reviewRequired: document.reviewRequired,
    reviewedAt: document.reviewedAt,
    folderId: document.folderId,
    sourceType: document.sourceType,
    statementPeriodStart: document.statementPeriodStart,
    statementPeriodEnd: document.statementPeriodEnd,
    createdAt: document.createdAt,
    updatedAt: document.updatedAt,
    processingJobStatus: document.processingJobStatus,
    processingAttempts: document.processingAttempts,
    processingLastError: document.processingLastError,
    processingJobCreatedAt: document.processingJobCreatedAt,
    processingJobUpdatedAt: document.processingJobUpdatedAt,
    metadataCore: document.metadataCore,
    documentTitle: document.documentTitle,
    documentSubtype: document.documentSubtype,
  };
}
