import { SOURCE } from '@korvano/shared/metadata/extraction-provenance.ts';
import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import { TIER } from '@korvano/shared/sync/metadata-tier.ts';
import { isDatabaseDamage } from '../../domain/disk-refusal.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { isDocumentPasswordError } from '../document-parsing/reader-errors.ts';
import { endsRun, messageOf } from './processing-errors.ts';
import type { ProcessingJob } from './waiting-jobs.ts';

/** The document's metadata when a phone had it read in the cloud. */
export function getCloudReadMetadataCore(
  store: DocumentStoreService,
  documentId: string,
): MetadataCore | undefined {
  const core = store.annotationOf(documentId, 'metadata_core_v1');
  return core?.extractionSource === SOURCE.CLOUD_AI ? core : undefined;
}

/** Whether the document stays with its cloud reading although this computer could not read it. */
export function keepsCloudReadingOnFailure(
  store: DocumentStoreService,
  { documentId, forceMetadataRead }: Pick<ProcessingJob, 'documentId' | 'forceMetadataRead'>,
  error: unknown,
): boolean {
  if (forceMetadataRead || isDocumentPasswordError(error)) return false;
  if (endsRun(error) && !isDatabaseDamage(error)) return false;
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
    const cloudStamp = core.fieldProvenance?.['extractionSource'];
    const cloudSequence = cloudStamp?.sequence ?? 0;
    const clock = store.deviceClock;
    clock?.observe(cloudSequence);
    const stamp = clock?.tick();
    store.changeAnnotation(documentId, 'metadata_core_v1', {
      extractionSource: SOURCE.PENDING,
      fieldProvenance: {
        ...core.fieldProvenance,
        extractionSource: {
          tier: cloudStamp?.tier ?? TIER.HEURISTIC,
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
