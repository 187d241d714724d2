import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import type { ResolvedMetadata } from '@korvano/shared/metadata/records/resolved-metadata.ts';
import { withoutNextPart } from '../../domain/next-part.ts';
import { resolveDocumentMetadata } from '../../domain/resolved-metadata.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

type Annotations = Pick<DocumentStoreService, 'annotationOf'>;

/** The one record of a document, from all that is stored of it. */
export function readKnownMetadata(store: Annotations, document: DocumentListRecord): ResolvedMetadata {
  return resolveDocumentMetadata(storedOf(store, document));
}

/** The same with the day to pay that was read or said, whichever part of the bill has been paid since. */
export function readMetadataBeforeParts(store: Annotations, document: DocumentListRecord): ResolvedMetadata {
  const stored = storedOf(store, document);
  return resolveDocumentMetadata({ ...stored, dateDecision: withoutNextPart(stored.dateDecision) });
}

const storedOf = (store: Annotations, document: DocumentListRecord) => ({
  document,
  metadataCore: store.annotationOf(document.id, 'metadata_core_v1'),
  trustedMetadata: store.annotationOf(document.id, 'trusted_metadata_v1'),
  dateDecision: store.annotationOf(document.id, 'extraction_reliability_v1')?.dates,
});
