/** Work in the background over many documents. At most one of each kind runs at a time. */
export interface JobStatus {
  /** Null before the first. */
  readonly jobId: string | null;
  readonly state: 'idle' | 'running' | 'cancelling' | 'completed' | 'cancelled' | 'failed';
  readonly startedAt: string | null;
  readonly updatedAt: string;
  readonly finishedAt: string | null;
  readonly maxDocuments: number;
  /** How many documents there are to do, and how many are done. */
  readonly scanned: number;
  readonly processed: number;
  readonly failed: number;
  readonly currentDocumentId: string | null;
  readonly currentDocumentName: string | null;
}

/** Details are made out again from the texts that are stored. */
export interface GuardedBackfillStatus extends JobStatus {
  readonly attempted: number;
  readonly updatedReliability: number;
  readonly updatedPreview: number;
  readonly skippedNoText: number;
  readonly skippedCloudRead: number;
  readonly lastError: string;
}

/** Documents go back to the readers. */
export interface ReaderReprocessStatus extends JobStatus {
  readonly documentId: string | null;
  readonly includeAlreadyProcessed: boolean;
  readonly queued: number;
  readonly skippedAlreadyProcessed: number;
  readonly skippedActive: number;
  readonly skippedUnsupported: number;
  /** How many documents the queue still has. */
  readonly queuePending: number;
  readonly lastError: string;
}

/** What searches and answers rest on is made again where it is missing or outdated. */
export interface SearchRepairStatus extends JobStatus {
  readonly rebuildSemantic: boolean;
  readonly searchIndexed: number;
  readonly repairedDocuments: number;
  readonly errors: readonly string[];
  /** Not everything is done. */
  readonly partial: boolean;
}

/** Of a repair that somebody waited for. */
export interface SearchRepairResult extends Omit<SearchRepairStatus, 'state'> {
  readonly state: SearchRepairStatus['state'] | 'completed_with_issues';
}

export interface JobCancellation<Status extends JobStatus> {
  readonly cancelled: boolean;
  readonly status: Status;
}

export interface BackfillOptions {
  readonly maxDocuments?: number;
}
export interface ReprocessOptions extends BackfillOptions {
  readonly documentId?: string;
  readonly includeAlreadyProcessed?: boolean;
}
export interface SearchRepairOptions extends BackfillOptions {
  readonly rebuildSemantic?: boolean;
}

type JobId = string | null;

export interface MaintenanceJobsApi {
  /** Answers with the running one when there is one. So do the others. */
  startGuardedBackfill(options?: BackfillOptions): Promise<GuardedBackfillStatus>;
  getGuardedBackfillStatus(jobId?: JobId): Promise<GuardedBackfillStatus>;
  cancelGuardedBackfill(jobId?: JobId): Promise<JobCancellation<GuardedBackfillStatus>>;
  startReaderReprocess(options?: ReprocessOptions): Promise<ReaderReprocessStatus>;
  getReaderReprocessStatus(jobId?: JobId): Promise<ReaderReprocessStatus>;
  cancelReaderReprocess(jobId?: JobId): Promise<JobCancellation<ReaderReprocessStatus>>;
  startSearchRepair(options?: SearchRepairOptions): Promise<SearchRepairStatus>;
  getSearchRepairStatus(jobId?: JobId): Promise<SearchRepairStatus>;
  cancelSearchRepair(jobId?: JobId): Promise<JobCancellation<SearchRepairStatus>>;
  /** Answers once the repair has ended. */
  repairSearchInfrastructure(options?: SearchRepairOptions): Promise<SearchRepairResult>;
}
