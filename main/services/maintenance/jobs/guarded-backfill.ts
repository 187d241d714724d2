import type { GuardedBackfillStatus } from '@korvano/shared/bridge/maintenance-jobs.ts';
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { SOURCE } from '@korvano/shared/metadata/extraction-provenance.ts';
import { getTrustedOverrideInfo } from '@korvano/shared/metadata/trusted-metadata.ts';
import type { ReviewDecision } from '../../../domain/review-decision.ts';
import type { MetadataExtractionService } from '../../metadata-extraction/metadata-extraction-service.ts';
import { isMisread, openStoredSources } from '../../readings/stored-sources.ts';
import type { MaintenanceServices } from '../maintenance-services.ts';
import { applyExtractionToDocument, buildPolicyFromExtraction } from '../write-gate.ts';
import type { RunningJob } from './job-slot.ts';

export type BackfillServices = MaintenanceServices & {
  readonly metadataExtractionService: Pick<
    MetadataExtractionService,
    'extract' | 'applyFamilyGraphContext' | 'openPages'
  >;
};

const RELIABILITY = 'extraction_reliability_v1';
const REASON = 'Guarded extraction backfill refresh';

/**
 * Makes out the details of documents again from their stored texts. What a person confirmed stays, and so does a model's
 * reading where only the rules answer.
 */
export async function runGuardedBackfill(
  services: BackfillServices,
  job: RunningJob<GuardedBackfillStatus>,
): Promise<void> {
  const { documentStoreService: store, metadataExtractionService } = services;
  const documents = store.listLongestUnread(job.status.maxDocuments);
  job.update({ scanned: documents.length });
  await job.forEach(
    documents,
    async ({ id }, signal) => {
      const document = store.getDocument(id);
      const core = store.annotationOf(id, 'metadata_core_v1') ?? {};
      // A phone had it read for good; only a person asks for another reading.
      if (core.extractionSource === SOURCE.CLOUD_AI)
        return job.update({ skippedCloudRead: job.status.skippedCloudRead + 1 });
      const text = document?.rawText?.trim();
      if (!document || !text) return job.update({ skippedNoText: job.status.skippedNoText + 1 });

      const readerSources = await openStoredSources(services, document);
      if (!readerSources && Object.values(core.fieldQuality ?? {}).some(isMisread)) {
        // Whether its doubts are over, only the readers' words would tell. It goes to the end of the line.
        const earlier = store.annotationOf(id, RELIABILITY);
        if (earlier) store.upsertDocumentAnnotation(id, RELIABILITY, earlier);
        return job.update({ skippedNoText: job.status.skippedNoText + 1 });
      }

      job.update({ attempted: job.status.attempted + 1 });
      const trustedContent = store.annotationOf(id, 'trusted_metadata_v1') ?? null;
      const trusted = getTrustedOverrideInfo(trustedContent, new Date());
      const found = await metadataExtractionService.extract(text, {
        trustedMetadata: trustedContent,
        originalName: document.originalName,
        readerSources,
        signal,
      });
      const extraction = metadataExtractionService.applyFamilyGraphContext(found, {
        documentId: id,
        rawText: text,
        trustedMetadata: trustedContent,
      });
      const policy = buildPolicyFromExtraction(store, document, extraction);
      applyExtractionToDocument(services, document, extraction, keepStanding(policy, document), {
        reason: trusted.active ? `${REASON} (trusted overrides applied)` : REASON,
      });
      job.update({
        updatedReliability: job.status.updatedReliability + 1,
        updatedPreview: job.status.updatedPreview + 1,
      });
    },
    ({ id }, reason) => {
      job.update({ lastError: reason });
      store.logAuditEvent('guarded_backfill_failed', id, { reason });
    },
  );
}

/** A document that reminds of its dates goes on doing so: only a person's or the readers' work changes its state. */
function keepStanding(policy: ReviewDecision, { status, reviewRequired }: DocumentRecord): ReviewDecision {
  const isStanding = status === 'ready' || status === 'needs_review';
  return isStanding ? { ...policy, finalStatus: status, reviewRequired } : policy;
}
