import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import type { ResolvedMetadata } from '@korvano/shared/metadata/records/resolved-metadata.ts';
import { resolveDocumentMetadata } from '../../domain/resolved-metadata.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

/** The one record of a document, from all that is stored of it. */
export function readKnownMetadata(
  store: Pick<DocumentStoreService, 'getDocumentAnnotationByType'>,
  document: DocumentListRecord,
): ResolvedMetadata {
  const contentOf = (type: string) => store.getDocumentAnnotationByType(document.id, type)?.content;
  return resolveDocumentMetadata({
    document,
    metadataCore: contentOf('metadata_core_v1'),
    trustedMetadata: contentOf('trusted_metadata_v1'),
    dateDecision: membersOf(contentOf('extraction_reliability_v1'))['dates'],
  });
}
