import { buildMetadataCoreAnnotation } from '@korvano/shared/metadata/metadata-core.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { repairMetadataCoreContentForDocument } from '../../document-detail/normalized-core.ts';
import type { DocumentMetadataPreviewService } from '../../document-metadata-preview/document-metadata-preview-service.ts';
import { refreshPreview } from '../../processing-queue/run/stored-preview.ts';
import { isInWork } from '../jobs/reader-reprocess.ts';
import { passOverDocuments } from './pass-over-documents.ts';

export interface PreviewServices {
  readonly documentStoreService: DocumentStoreService;
  readonly metadataPreviewService: DocumentMetadataPreviewService;
}

/** Makes previews anew that an earlier build made, so that lists, phones and the document itself show the same. */
export function renewPreviews(services: PreviewServices): Promise<void> {
  return passOverDocuments(services.documentStoreService, {
    section: 'metadata_preview_backfill',
    version: services.metadataPreviewService.getPreviewVersion(),
    visit: (documentId) => renewPreview(services, documentId),
  });
}

function renewPreview(services: PreviewServices, documentId: string): boolean {
  const { documentStoreService: store, metadataPreviewService } = services;
  const stored = store.annotationOf(documentId, 'metadata_preview_v1');
  const preview = metadataPreviewService.normalizeExistingPreview(stored);
  if (preview?.version.trim() === metadataPreviewService.getPreviewVersion()) return false;
  const document = store.getDocument(documentId);
  if (!document || isInWork(document)) return false;
  const core = store.annotationOf(documentId, 'metadata_core_v1');
  const repaired = core && repairMetadataCoreContentForDocument(core, document);
  store.db.transaction(() => {
    if (repaired?.changed) store.upsertDocumentAnnotation(documentId, 'metadata_core_v1', repaired.content);
    if (!core) {
      const { originalName, extractionSource, extractionConfidence, ...known } = document;
      const read = { source: extractionSource || 'unknown', confidence: extractionConfidence ?? 0 };
      store.upsertDocumentAnnotation(
        documentId,
        'metadata_core_v1',
        buildMetadataCoreAnnotation({ ...known, ...read }, { now: new Date(), originalName }),
      );
    }
    refreshPreview(services, documentId);
  });
  return true;
}
