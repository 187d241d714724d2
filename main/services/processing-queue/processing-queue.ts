import type { ImportReadiness } from '@korvano/shared/documents/import-readiness.ts';
import type { ProcessingPreference } from '@korvano/shared/documents/processing-preference.ts';

/** A document to be read. The queue takes its content from the vault. */
export interface ProcessingRequest {
  readonly documentId: string;
  /** With its leading dot. */
  readonly extension: string;
  /** What the person chose; without one the queue decides. */
  readonly processingPreference?: ProcessingPreference;
  /** Opens the document itself. Kept in memory only, until the document has been read. */
  readonly documentPassword?: string;
  /** The file is another than the one that the document had: no earlier reading of it may stand. */
  readonly afterReplace?: boolean;
  /** A person asked for another try after a failure. */
  readonly retried?: boolean;
  /** A person asked for a new reading: none that is there is used in its place. */
  readonly forceMetadataRead?: boolean;
  /** Starts although the person has paused the queue. */
  readonly bypassUserHold?: boolean;
  /** Nobody waits for it: all others that wait go first, also those that come later. */
  readonly givesWay?: boolean;
}

export interface EnqueueOptions {
  /** False when the caller has saved the document's job. */
  readonly persist?: boolean;
  /** Before every other document that waits. */
  readonly front?: boolean;
  /** A reading of the document that is still running stops, and this one follows it. */
  readonly supersede?: boolean;
  /** Its file is the one that was read before, or shows the same paper: what was read of that stands until then. */
  readonly sameFile?: boolean;
}

/** A document that a person has given the password of. */
export interface PasswordRetry {
  readonly documentId: string;
  readonly extension: string;
  /** The document's content, which stays the caller's. */
  readonly plaintext: Uint8Array;
  readonly documentPassword: string;
}

/** Where documents are handed over to be read. */
export interface ProcessingQueue {
  /** Saves the document's job, which outlasts a crash, before it returns. */
  enqueue(request: ProcessingRequest, options?: EnqueueOptions): void;
  /** Told when documents are about to come, so that they need not wait for what reads them. */
  prepare?(): void;
  /**
   * Lets others come before it starts any, until `arrival` has settled: what reading takes of the application would hold them
   * up. `arrival` must not reject.
   */
  waitFor?(arrival: Promise<unknown>): void;
  /** Stops the reading of a document, also one that only waits. */
  cancel?(documentId: string): unknown;
  getImportPreflight?(): ImportReadiness;
  /** Reads the document next. Fails, with nothing changed, when the password does not open it. */
  enqueuePasswordProtectedRetry?(retry: PasswordRetry): Promise<void>;
  /** Lets the document rest until a person gives its password. */
  markDocumentPasswordRequired?(documentId: string, error: unknown): void;
}
