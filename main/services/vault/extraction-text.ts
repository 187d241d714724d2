import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

/** The text from which a document's metadata was read; empty when there is none. */
export function resolveMetadataExtractionInputText(
  store: Pick<DocumentStoreService, 'annotationOf'>,
  documentId: string,
  document: Pick<DocumentRecord, 'rawText'>,
): string {
  const core = store.annotationOf(documentId, 'metadata_core_v1');
  const text = core?.focus?.text || core?.extractionTrace?.focus?.text || (document.rawText ?? '');
  return text.replace(/\r\n?/g, '\n');
}
