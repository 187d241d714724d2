import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { DocumentMetadataPreviewService } from '../document-metadata-preview/document-metadata-preview-service.ts';
import type { DocumentProcessingService } from '../document-processing-service.ts';
import type { PressureReason, PressureState } from '../system-state/pressure-policy.ts';
import type { AdmissionDecision, ProcessingAdmissionController } from './admission-controller.ts';
import type { CheckpointResult, CooperativeProcessingGate } from './cooperative-gate.ts';
import type { ProcessingRequest } from './processing-queue.ts';
import type {
  CloudReadingRules,
  DocumentEmbedder,
  DocumentOrganizer,
  MetadataExtractor,
  PassageIndexer,
  ProcessingNotifier,
} from './stage-services.ts';
import { type ProcessingJob, WaitingJobs } from './waiting-jobs.ts';

/**
 * What documents are processed with. Without one of the optional services its stage is skipped, and the document's own
 * record says so.
 */
export interface ProcessingServices {
  readonly documentStoreService: DocumentStoreService;
  readonly documentProcessingService: Pick<
    DocumentProcessingService,
    'process' | 'verifyDocumentAccess' | 'getRuntimeReadiness'
  > &
    Partial<Pick<DocumentProcessingService, 'prepare'>>;
  readonly metadataExtractionService: MetadataExtractor;
  readonly metadataPreviewService: Pick<DocumentMetadataPreviewService, 'buildPreviewFromDocument'>;
  readonly ragRetrievalService?: PassageIndexer;
  readonly embeddingService?: DocumentEmbedder;
  /** Whether the model that searches by meaning can be had where it is missing: nobody is told to set up what they can't. */
  readonly isSearchModelOffered?: () => boolean;
  /** Makes the document's vectors once nothing is being read any more. */
  readonly makeVectorsLater?: (documentId: string) => void;
  readonly smartOrganizationService?: DocumentOrganizer;
  readonly notificationService?: ProcessingNotifier;
  readonly cloudReadingRules?: CloudReadingRules;
  /** Holds the last days that a phone's cloud reading names against the document's stored text. */
  readonly judgeCloudDays?: (documentId: string) => Promise<unknown>;
  /** Has the database mended where the error tells of damage; no document starts meanwhile. Gives what stands against that. */
  readonly tellDamage?: (error: unknown) => Error | undefined;
  /** Whether the vault is open: no document starts otherwise, and none goes on. */
  readonly canProcess: () => boolean;
  /** The document's readable bytes, which the queue overwrites after use. */
  readonly loadPersistedJobPayload: (
    documentId: string,
  ) => Promise<{ readonly plaintext: Uint8Array; readonly extension: string }>;
}

/** What the parts of the queue share. */
export interface QueueContext extends ProcessingServices {
  readonly admissionController: ProcessingAdmissionController;
  readonly gate: CooperativeProcessingGate;
  /** How many documents run at once when the computer has nothing else to do. */
  readonly maxConcurrency: number;
  readonly isExtractionCacheEnabled: boolean;
  readonly state: QueueState;
}

/** Why a document that should be processed is not. */
export type ProcessingWaitState =
  | { readonly reason: 'paused_by_user' }
  | {
      readonly reason: 'system_resources';
      readonly pressureState: PressureState;
      readonly reasonCodes: readonly PressureReason[];
      /** Where in its run the document waits. */
      readonly boundary?: string;
    };

/** A document whose run is under way. Everything here ends with the run. */
export interface RunningDocument {
  readonly job: ProcessingJob;
  /** Ends the reading of the file, or a wait at a checkpoint. */
  readonly abort: AbortController;
  /** The run ends at its next boundary. */
  isStopped: boolean;
  /** The vault was locked since the run began; it may be open again. */
  sawLock?: true;
  /** What follows this run. When the run was stopped for it, the stop is nobody's wish. */
  next?: ProcessingRequest;
  /** Set while the run waits for the computer. */
  waitState?: ProcessingWaitState & { readonly reason: 'system_resources' };
  /** The waits under way, by their place in the run. */
  readonly checkpointWaits: Map<string, Promise<CheckpointResult>>;
  /** Told when a person wants the document to go on under pressure. */
  readonly overrideListeners: Set<() => void>;
}

/** Everything that the queue knows; the rest stands in the vault. */
export class QueueState {
  readonly waiting = new WaitingJobs();
  readonly running = new Map<string, RunningDocument>();
  /** What was read since the queue was last empty, and whether it needs a look. */
  readonly ready = new Map<string, boolean>();
  /** What could not be read since then, each with the sentence that tells why. */
  readonly failed = new Map<string, string>();
  /** Why nothing may start, in the order in which the reasons came. */
  readonly holds = new Set<string>();
  /** Documents on their way into the vault, for which the others wait a moment. */
  readonly arrivals = new Set<Promise<unknown>>();
  /** The application is quitting; it stays so. */
  isClosing = false;
  readonly drainListeners = new Set<() => void>();
  onDocumentsChanged: (() => void) | undefined;
  /** Told when a document joins or leaves the queue, or the queue is held or goes on. */
  onQueueChanged: () => void = () => {};
  lastAdmission: AdmissionDecision;
  admissionTimer: NodeJS.Timeout | undefined;

  constructor(firstAdmission: AdmissionDecision) {
    this.lastAdmission = firstAdmission;
  }
}

/** Whether a person stopped the running document, rather than a request that takes its place. */
export function isStoppedByPerson({ isStopped, next }: RunningDocument): boolean {
  return isStopped && !next;
}
