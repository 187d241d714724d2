import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import type { ResolvedMetadata } from '@korvano/shared/metadata/records/resolved-metadata.ts';
import { withoutNextPart } from '../../domain/next-part.ts';
import { resolveDocumentMetadata } from '../../domain/resolved-metadata.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

type Annotations = Pick<DocumentStoreService, 'getDocumentAnnotationByType'>;

/** The one record of a document, from all that is stored of it. */
export function readKnownMetadata(store: Annotations, document: DocumentListRecord): ResolvedMetadata {
  return resolveDocumentMetadata(storedOf(store, document));
}

/** The same with the day to pay that was read or said, whichever part of the bill has been paid since. */
export function readMetadataBeforeParts(store: Annotations, document: DocumentListRecord): ResolvedMetadata {
  const stored = storedOf(store, document);
  return resolveDocumentMetadata({ ...stored, dateDecision: withoutNextPart(stored.dateDecision) });
}

function storedOf(store: Annotations, document: DocumentListRecord) {
  const contentOf = (type: string) => store.getDocumentAnnotationByType(document.id, type)?.content;
  return {
    document,
    metadataCore: contentOf('metadata_core_v1'),
    trustedMetadata: contentOf('trusted_metadata_v1'),
    dateDecision: membersOf(contentOf('extraction_reliability_v1'))['dates'],
  };
}
