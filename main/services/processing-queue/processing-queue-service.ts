import { textOf } from '@korvano/shared/text/text-forms.ts';
import { vaultLockedError } from '../../domain/vault-locked-error.ts';
import { type AdmissionDecision, ProcessingAdmissionController } from './admission-controller.ts';
import { CooperativeProcessingGate } from './cooperative-gate.ts';
import { markDocumentPasswordRequired, markNoLongerBlocked } from './document-passwords.ts';
import { getImportPreflight, type ImportPreflight } from './import-preflight.ts';
import { enqueue, processNext } from './job-scheduler.ts';
import { storePressureOverride } from './processing-preferences.ts';
import type {
  EnqueueOptions,
  PasswordRetry,
  ProcessingQueue,
  ProcessingRequest,
} from './processing-queue.ts';
import {
  type ProcessingServices,
  type ProcessingWaitState,
  type QueueContext,
  QueueState,
} from './queue-context.ts';
import { resumePendingJobs } from './resumption.ts';
import { retryAllFailed, retryFailed } from './retries.ts';
import { noteWaitingForUnlock } from './run-endings.ts';
import { logAuditEvent, notifyDocumentsChanged } from './run-records.ts';
import {
  type CancelResult,
  cancel,
  type RemovalResult,
  removeFromQueue,
  shutdown,
  waitForActiveJobs,
} from './stopping.ts';
import {
  type DelayedRow,
  decorateProcessingQueue,
  getDocumentWaitState,
  type ProcessingRow,
} from './wait-states.ts';
import type { ProcessingJob } from './waiting-jobs.ts';

/** Why nothing may start. Each reason is lifted by whoever set it. */
export type QueueHoldReason = 'user' | 'vault_locked' | 'app_shutdown' | 'system';

export interface ProcessingQueueOptions extends ProcessingServices {
  /** Without one the computer's load holds nothing back. */
  readonly processingAdmissionController?: ProcessingAdmissionController;
  readonly cooperativeProcessingGate?: CooperativeProcessingGate;
  /** 2 unless given. */
  readonly maxConcurrency?: number;
  readonly metadataExtractionCacheEnabled?: boolean;
}

const DEFAULT_CONCURRENCY = 2;
const DRAIN_TIMEOUT_MS = 10_000;

/**
 * Reads the vault's documents in the background, a few at a time, and yields to the person and to the computer's other
 * work. What it is to do is saved in the vault, so that it goes on after a lock, a restart or a crash. Everything that
 * a person has confirmed stays as it is.
 */
export class ProcessingQueueService implements ProcessingQueue {
  readonly #context: QueueContext;
  readonly #stopListening: () => void;

  constructor({
    processingAdmissionController: admissionController = new ProcessingAdmissionController(),
    cooperativeProcessingGate: gate = new CooperativeProcessingGate({ admissionController }),
    maxConcurrency = DEFAULT_CONCURRENCY,
    metadataExtractionCacheEnabled = process.env['KORVANO_METADATA_EXTRACTION_CACHE'] !== '0',
    ...services
  }: ProcessingQueueOptions) {
    this.#context = {
      ...services,
      admissionController,
      gate,
      maxConcurrency,
      isExtractionCacheEnabled: metadataExtractionCacheEnabled,
      state: new QueueState(admissionController.getDecision({ configuredLimit: maxConcurrency })),
    };
    this.#stopListening = admissionController.subscribe(({ state }) => {
      if (state === 'normal' || state === 'pressured') processNext(this.#context);
    });
  }

  /** The documents that are being read. */
  get activeDocumentIds(): ReadonlySet<string> {
    return new Set(this.#context.state.running.keys());
  }

  /** Those that wait, in the order in which they are to start. */
  get queue(): readonly ProcessingJob[] {
    return this.#context.state.waiting.list;
  }

  enqueue(request: ProcessingRequest, options?: EnqueueOptions): void {
    enqueue(this.#context, request, options);
  }

  prepare(): void {
    if (!this.isPaused()) this.#context.documentProcessingService.prepare?.();
  }

  waitFor(arrival: Promise<unknown>): void {
    const { arrivals } = this.#context.state;
    arrivals.add(arrival);
    void arrival.then(() => {
      arrivals.delete(arrival);
      processNext(this.#context);
    });
  }

  pause(reason: QueueHoldReason = 'system'): void {
    const { holds, running, waiting, onQueueChanged } = this.#context.state;
    holds.add(reason);
    onQueueChanged();
    if (reason !== 'vault_locked') return;
    // The documents ask for their passwords again.
    for (const job of waiting.list) job.documentPassword = '';
    for (const document of running.values()) {
      document.job.documentPassword = '';
      document.sawLock = true;
      // Its file lies readable in memory, and for some readers on the disk.
      document.abort.abort();
    }
    for (const document of running.values())
      if (!document.isStopped) noteWaitingForUnlock(this.#context, document);
  }

  /** `*` lifts every hold. */
  resume(reason: QueueHoldReason | '*' = 'system'): void {
    const { holds, onQueueChanged } = this.#context.state;
    if (reason === '*') holds.clear();
    else holds.delete(reason);
    onQueueChanged();
    processNext(this.#context);
  }

  isPaused(): boolean {
    return this.#context.state.holds.size > 0;
  }

  /** In the order in which the reasons came. */
  pausedFor(): string[] {
    return [...this.#context.state.holds];
  }

  getPendingCount(): number {
    const { state, documentStoreService } = this.#context;
    return Math.max(
      documentStoreService.getPendingProcessingJobCount(),
      state.waiting.list.length + state.running.size,
    );
  }

  getFailedCount(): number {
    return this.#context.documentStoreService.getFailedProcessingJobCount();
  }

  /** Stops the document at its next boundary; it keeps the reading that it had. */
  cancel(documentId: string): CancelResult {
    return cancel(this.#context, documentId);
  }

  removeFromQueue(documentId: string): RemovalResult {
    return removeFromQueue(this.#context, documentId);
  }

  /** Throws unless the document's job has failed. */
  retryFailed(documentId: string): void {
    retryFailed(this.#context, documentId);
  }

  /** The most recent failures first, 100 unless told otherwise. Gives their number. */
  retryAllFailed(limit = 100): number {
    return retryAllFailed(this.#context, limit);
  }

  /** Has the document processed whatever the computer does, until its run ends. */
  continueUnderPressure(
    documentId: string,
  ):
    | { readonly continued: true; readonly documentId: string }
    | { readonly continued: false; readonly reason: 'no_document' } {
    const id = documentId.trim();
    if (!id) return { continued: false, reason: 'no_document' };
    const { documentStoreService, state } = this.#context;
    storePressureOverride(documentStoreService, id);
    const job = state.waiting.get(id);
    if (job) job.processingPreference = 'manual_override';
    for (const tell of state.running.get(id)?.overrideListeners ?? []) tell();
    processNext(this.#context);
    notifyDocumentsChanged(this.#context);
    return { continued: true, documentId: id };
  }

  /** Lets the document rest until a person gives its password. */
  markDocumentPasswordRequired(documentId: string, error: unknown): void {
    markDocumentPasswordRequired(this.#context, documentId, error);
  }

  /** Reads the document next. Fails, with nothing changed, when the password does not open it. */
  async enqueuePasswordProtectedRetry(retry: PasswordRetry): Promise<void> {
    const { documentId, plaintext } = retry;
    const documentPassword = textOf(retry.documentPassword);
    if (!documentId) throw new Error('Document id is required.');
    if (!documentPassword) throw new Error('Document password is required.');
    if (plaintext.length === 0)
      throw new Error('Could not open this document to read it. Try importing it again.');
    const extension = retry.extension || '.bin';
    await this.#context.documentProcessingService.verifyDocumentAccess({
      extension,
      plaintext,
      documentPassword,
    });
    if (!this.#context.canProcess()) throw vaultLockedError();
    markNoLongerBlocked(this.#context, documentId);
    enqueue(this.#context, { documentId, extension, documentPassword }, { front: true });
    logAuditEvent(this.#context, 'document_password_processing_resumed', documentId);
  }

  /** Takes up what an earlier session left. To be called after every unlock. */
  resumePendingJobs(): Promise<void> {
    return resumePendingJobs(this.#context);
  }

  /**
   * Ends the queue for the rest of the process: every document stops at its next boundary. Whatever still runs when the
   * time is over is noted down, to go on after the next start.
   */
  shutdown({ timeoutMs = DRAIN_TIMEOUT_MS } = {}): Promise<{
    readonly drained: boolean;
    readonly activeCount: number;
  }> {
    return shutdown(this.#context, timeoutMs);
  }

  /** Whether no document is being read any more within that time. */
  waitForActiveJobs({ timeoutMs = DRAIN_TIMEOUT_MS } = {}): Promise<boolean> {
    return waitForActiveJobs(this.#context, timeoutMs);
  }

  getImportPreflight(): ImportPreflight {
    return getImportPreflight(this.#context);
  }

  /** What holds the document back; null when nothing does, or when it only waits for its turn. */
  getDocumentWaitState(documentId: string): ProcessingWaitState | null {
    return getDocumentWaitState(this.#context, documentId);
  }

  /** The rows as they are, with the reason on those that wait for the computer. */
  decorateProcessingQueue<Row extends ProcessingRow>(rows: readonly Row[]): (Row & Partial<DelayedRow>)[] {
    return decorateProcessingQueue(this.#context, rows);
  }

  /** What was decided when a document was last to start. */
  getSystemAdmissionStatus(): AdmissionDecision {
    return this.#context.state.lastAdmission;
  }

  /** Told whenever the lists of documents are out of date. */
  setDocumentsChangedListener(listener: (() => void) | undefined): void {
    this.#context.state.onDocumentsChanged = listener;
  }

  /** Told when a document joins or leaves the queue, or the queue is held or goes on. It must not throw. */
  setQueueChangedListener(listener: () => void): void {
    this.#context.state.onQueueChanged = listener;
  }

  dispose(): void {
    this.#stopListening();
    clearTimeout(this.#context.state.admissionTimer);
  }
}
