import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { SOURCE } from '@korvano/shared/metadata/extraction-provenance.ts';
import { TIER } from '@korvano/shared/sync/metadata-tier.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { isDocumentPasswordError } from '../document-parsing/reader-errors.ts';
import { endsRun, messageOf } from './processing-errors.ts';
import type { ProcessingJob } from './waiting-jobs.ts';

const METADATA_CORE = 'metadata_core_v1';

export function getStoredMetadataCore(
  store: DocumentStoreService,
  documentId: string,
): JsonRecord | undefined {
  return store.getDocumentAnnotationByType(documentId, METADATA_CORE)?.content;
}

/** The document's metadata when a phone had it read in the cloud. */
export function getCloudReadMetadataCore(
  store: DocumentStoreService,
  documentId: string,
): JsonRecord | undefined {
  const core = getStoredMetadataCore(store, documentId);
  return core?.['extractionSource'] === SOURCE.CLOUD_AI ? core : undefined;
}

/** Whether the document stays with its cloud reading although this computer could not read it. */
export function keepsCloudReadingOnFailure(
  store: DocumentStoreService,
  { documentId, forceMetadataRead }: Pick<ProcessingJob, 'documentId' | 'forceMetadataRead'>,
  error: unknown,
): boolean {
  if (forceMetadataRead || endsRun(error) || isDocumentPasswordError(error)) return false;
  return getCloudReadMetadataCore(store, documentId) !== undefined;
}

/**
 * Writes down that this computer is to read the document itself, so that neither a restart nor a late copy from the
 * phone brings the cloud reading back. Never throws.
 */
export function releaseCloudRead(store: DocumentStoreService, documentId: string): void {
  try {
    const core = getCloudReadMetadataCore(store, documentId);
    if (!core) return;
    const provenance = membersOf(core['fieldProvenance']);
    const cloudStamp = membersOf(provenance['extractionSource']);
    const cloudSequence = numberOf(cloudStamp['sequence']) ?? 0;
    const clock = store.deviceClock;
    clock?.observe(cloudSequence);
    const stamp = clock?.tick();
    store.upsertDocumentAnnotation(documentId, METADATA_CORE, {
      ...core,
      extractionSource: SOURCE.PENDING,
      fieldProvenance: {
        ...provenance,
        extractionSource: {
          tier: numberOf(cloudStamp['tier']) ?? TIER.HEURISTIC,
          sequence: Math.max(cloudSequence + 1, stamp?.sequence ?? 0),
          deviceId: stamp?.deviceId || 'desktop',
          updatedAt: new Date().toISOString(),
        },
      },
    });
    store.logAuditEvent('cloud_read_released', documentId, { reason: 'person_requested_reread' });
  } catch (error) {
    console.warn('[processing-queue] could not record the re-read over the cloud reading:', messageOf(error));
  }
}
