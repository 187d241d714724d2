import type { ImportReadiness } from '@korvano/shared/documents/import-readiness.ts';
import type { ProcessingPreference } from '@korvano/shared/documents/processing-preference.ts';

/** A document to be read. The queue takes its content from the vault. */
export interface ProcessingRequest {
  readonly documentId: string;
  /** With its leading dot. */
  readonly extension: string;
  /** What the person chose; without one the queue decides. */
  readonly processingPreference?: ProcessingPreference;
}

export interface EnqueueOptions {
  /** A reading of the document that is still running stops, and this one follows it. */
  readonly supersede?: boolean;
  /** Its file is the one that was read before. */
  readonly sameFile?: boolean;
}

/** Where documents are handed over to be read. */
export interface ProcessingQueue {
  /** Saves the document's job, which outlasts a crash, before it returns. */
  enqueue(request: ProcessingRequest, options?: EnqueueOptions): void;
  /** Stops the reading of a document, also one that only waits. */
  cancel?(documentId: string): unknown;
  getImportPreflight?(): ImportReadiness;
}
