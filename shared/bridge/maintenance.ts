import type { DocumentRecord } from '../documents/document-record.ts';
import type { LocalSetupRepairResult } from '../documents/local-setup-repair.ts';
import type { MaintenanceJobsApi } from './maintenance-jobs.ts';

export interface MaintenanceApi extends MaintenanceJobsApi {
  /**
   * Reads a document again, keeping what it says now as a version. Of a document that the person confirmed it answers
   * `confirmationRequired` and changes nothing, unless they agreed to overwrite it.
   */
  rerunDocumentExtraction(
    documentId: string,
    options?: { readonly overwriteConfirmed?: boolean },
  ): Promise<RereadResult>;
  /**
   * Looks whether the readers and the models are in order, puts back model files of which there are copies on this
   * computer, and tells what is left to do. Works on a locked vault, and before there is one.
   */
  repairLocalSetup(): Promise<LocalSetupRepairResult>;
  /**
   * Deletes everything of the application on this computer once the person has agreed in a dialog of the system's, and ends it.
   * `error` says why nothing was deleted.
   */
  wipeAllData(): Promise<{ readonly wiped: boolean; readonly error?: string }>;
  /** Shows the folder of this computer's logs; `error` says why it could not. */
  openDiagnosticLogs(): Promise<{
    readonly opened: boolean;
    readonly path: string;
    readonly error: string | null;
  }>;
}

export type RereadResult = RereadNeedsConsent | RereadQueued;

export interface RereadNeedsConsent {
  readonly queued: false;
  readonly confirmationRequired: true;
  readonly reason: 'user_accepted';
}

/** The document is first in the queue; how its reading goes on is in its detail. */
export interface RereadQueued {
  readonly documentId: string;
  readonly queued: true;
  readonly finalStatus: 'queued';
  readonly reviewRequired: false;
  readonly passwordRequired: false;
  readonly readerRefreshed: false;
  readonly embeddingRefreshed: false;
  readonly document: DocumentRecord;
}
