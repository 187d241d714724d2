import type { RereadResult } from '@korvano/shared/bridge/maintenance.ts';
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import type { LocalSetupRepairResult } from '@korvano/shared/documents/local-setup-repair.ts';
import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import type { ReviewDecision } from '../../domain/review-decision.ts';
import type { MaintenanceServices } from './maintenance-services.ts';
import { repairLocalSetup } from './repair-local-setup.ts';
import { type RereadOptions, rerunDocumentExtraction } from './reread-document.ts';
import { applyExtractionToDocument } from './write-gate.ts';

/** The work on documents that are in the vault already, which a person starts from a document or from the settings. */
export class MaintenanceService {
  readonly #services: MaintenanceServices;

  constructor(services: MaintenanceServices) {
    this.#services = services;
  }

  /**
   * Has a document read again from its beginning. What a person confirmed is replaced only with their consent, and always
   * kept in a version first; without the version nothing changes.
   */
  rerunDocumentExtraction(documentId: string, options?: RereadOptions): RereadResult {
    return rerunDocumentExtraction(this.#services, documentId, options);
  }

  /** Puts back model files that are found elsewhere on this computer, and tells what only the person can do. */
  repairLocalSetup(): Promise<LocalSetupRepairResult> {
    return repairLocalSetup(this.#services);
  }

  /** Replaces what was read of a document, unless a person has confirmed it by now. */
  applyExtractionToDocument(
    document: Pick<DocumentRecord, 'id' | 'notes'>,
    extraction: MetadataExtractionResult,
    policy: ReviewDecision,
    context?: { readonly reason?: string },
  ): void {
    applyExtractionToDocument(this.#services, document, extraction, policy, context);
  }
}
