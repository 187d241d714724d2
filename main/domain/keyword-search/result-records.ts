import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import type { SearchDocumentDto } from '@korvano/shared/search/search-results.ts';

/** A document with what else may be known of it where it was read. */
export type SearchedDocument = DocumentListRecord &
  Pick<SearchDocumentDto, 'fileType' | 'metadataCore' | 'documentTitle' | 'documentSubtype'>;

const SENT = [
  'id',
  'originalName',
  'extension',
  'fileType',
  'sizeBytes',
  'importedAt',
  'status',
  'docType',
  'providerName',
  'ownerName',
  'issueDate',
  'expiryDate',
  'renewalDate',
  'amount',
  'currency',
  'extractionConfidence',
  'ocrConfidence',
  'textSource',
  'extractionSource',
  'reviewRequired',
  'reviewedAt',
  'folderId',
  'sourceType',
  'statementPeriodStart',
  'statementPeriodEnd',
  'createdAt',
  'updatedAt',
  'processingJobStatus',
  'processingAttempts',
  'processingLastError',
  'processingJobCreatedAt',
  'processingJobUpdatedAt',
  'metadataCore',
  'documentTitle',
  'documentSubtype',
] as const satisfies readonly (keyof SearchDocumentDto)[];

/** What goes out of the document with a hit: everything else of it stays. */
export function toSearchDocumentDto(document: SearchedDocument): SearchDocumentDto {
  const sent: Record<string, unknown> = {};
  for (const name of SENT) if (document[name] !== undefined) sent[name] = document[name];
  return sent as unknown as SearchDocumentDto;
}
