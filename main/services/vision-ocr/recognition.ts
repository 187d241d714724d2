import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { readingStoppedError } from '../document-parsing/reader-errors.ts';

/** A run of the model that stopped because it had used up its tokens. */
export interface VisionTruncatedRead {
  readonly imageCount: number;
  readonly maxTokens: number;
  readonly completionTokens: number | null;
  readonly chars: number;
}

/** How a document was read, for whoever looks into it. It holds counts and reasons, and nothing of the text. */
export interface VisionOcrTraceEntry extends JsonRecord {
  readonly stage: string;
}

/** One document being read by the vision model: what its steps share. */
export class Recognition {
  /** Holds everything readable; it goes with the recognition. */
  readonly folder: string;
  readonly signal: AbortSignal;
  readonly trace: VisionOcrTraceEntry[] = [];
  readonly truncatedReads: VisionTruncatedRead[] = [];

  constructor(folder: string, signal: AbortSignal) {
    this.folder = folder;
    this.signal = signal;
  }

  throwIfStopped(): void {
    if (this.signal.aborted) throw readingStoppedError();
  }

  /** The work's result, or what stands for its failure. Only a stop goes on to the caller. */
  async attempt<Result>(work: () => Promise<Result>, otherwise: Result): Promise<Result> {
    try {
      return await work();
    } catch {
      this.throwIfStopped();
      return otherwise;
    }
  }
}

/** Settles as the work does, but at once when the signal fires. */
export function unlessStopped<Result>(work: Promise<Result>, signal: AbortSignal): Promise<Result> {
  return new Promise((resolve, reject) => {
    const onAbort = () => reject(readingStoppedError());
    if (signal.aborted) onAbort();
    signal.addEventListener('abort', onAbort, { once: true });
    work.then(resolve, reject).finally(() => signal.removeEventListener('abort', onAbort));
  });
}
