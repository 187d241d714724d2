import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { factsFromCloudCore, normalizeCloudReading } from '@korvano/shared/metadata/cloud-reading.ts';
import { combineSources, isUserAccepted, SOURCE } from '@korvano/shared/metadata/extraction-provenance.ts';
import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import type { DocumentMetadataPreviewService } from '../../document-metadata-preview/document-metadata-preview-service.ts';
import { refreshPreview } from '../../processing-queue/run/stored-preview.ts';
import { clampIncomingCore, mergeIncomingCore } from './incoming-core.ts';

export interface ReadingParts {
  readonly documentStoreService: DocumentStoreService;
  readonly metadataPreviewService: Pick<DocumentMetadataPreviewService, 'buildPreviewFromDocument'>;
}

/** Stores what the cloud has read of a document on the phone's behalf, so that nobody reads its details again. */
export function storeAdoptedReading(parts: ReadingParts, documentId: string, reading: JsonRecord): void {
  const { documentStoreService: store } = parts;
  const core = normalizeCloudReading(reading);
  mergeIncomingCore(store, documentId, clampIncomingCore(core, { isConfirmed: false }));
  const document = store.getListedDocument(documentId);
  if (!document || isUserAccepted(document)) return;
  store.updateDocumentStatus(documentId, document.status, {
    extractionSource: combineSources(document.extractionSource, SOURCE.CLOUD_AI) ?? SOURCE.CLOUD_AI,
    reviewRequired: true,
  });
  try {
    store.db.transaction(() => storeSummary(parts, documentId, core));
  } catch (error) {
    console.warn('[documents/adopt] summary left to the pipeline:', (error as Error).message);
  }
}

function storeSummary(parts: ReadingParts, documentId: string, core: MetadataCore): void {
  const { documentStoreService: store } = parts;
  if (store.listDocumentFactValues(documentId, 1).length > 0) return;
  store.replaceDocumentFacts(documentId, factsFromCloudCore(core));
  refreshPreview(parts, documentId);
}
