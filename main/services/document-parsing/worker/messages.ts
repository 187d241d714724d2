import type { OcrFeatureFlags } from '../../../config/feature-flags.ts';
import type { NativeOcrOptions } from '../../native-ocr/native-ocr-service.ts';
import { codeOf, messageOf, ReaderError } from '../reader-errors.ts';
import type { ParserMode } from '../reader-modes.ts';

/** What a reading process is asked to do with a document. */
export interface ReadingJob {
  readonly task: 'read' | 'classify';
  readonly extension: string;
  readonly documentPassword: string;
  /** The readers' pages come packed, as they are stored. */
  readonly packsPages?: boolean;
  readonly keptPages?: KeptPagesPacked;
  readonly setup: ReadingSetup;
}

/** The platform's pages of earlier readings of the same file, each list as `packJsonList` makes it; see `KeptPages`. */
export interface KeptPagesPacked {
  readonly read: readonly string[];
  readonly earlier: readonly string[];
}

/** How documents are read, as plain values that a process can be given. */
export interface ReadingSetup {
  readonly mode: ParserMode;
  readonly lowConfidenceThreshold?: number;
  readonly nativeOcrMode: string;
  readonly flags: OcrFeatureFlags;
  /** Absent when there is no such service. */
  readonly nativeOcr?: NativeOcrOptions;
  readonly hasVisionOcr: boolean;
}

/** What the reader asks of the vision service, which lives in the main process. */
export type VisionRequest =
  | { readonly operation: 'getReadiness' }
  | { readonly operation: 'recognize'; readonly pageNumbers?: readonly number[] };

export type MessageToReader =
  /** A document may soon follow: what reads it is loaded meanwhile. */
  | { readonly kind: 'prepare' }
  /** As many bytes of the document follow on the standard input. */
  | { readonly kind: 'job'; readonly job: ReadingJob; readonly length: number }
  | { readonly kind: 'visionAnswer'; readonly id: number; readonly answer: Outcome }
  /** Nobody waits for the reading any more. */
  | { readonly kind: 'stop' }
  /** Asks for the next pages of the result. */
  | { readonly kind: 'more' };

export type MessageFromReader =
  | { readonly kind: 'visionRequest'; readonly id: number; readonly request: VisionRequest }
  /** A recogniser that the reader started, and the end of one. */
  | { readonly kind: 'helperStarted' | 'helperEnded'; readonly pid: number }
  /** Pages that the platform's OCR has just read, packed, for the next reading if this one comes to no end. */
  | { readonly kind: 'recognised'; readonly pages: string }
  /** The result, with its page lists still to come. */
  | { readonly kind: 'done'; readonly outcome: Outcome; readonly lists: number }
  | { readonly kind: 'pages'; readonly list: number; readonly pages: readonly unknown[] }
  /** `isLarge`: the reader holds so much memory that it should serve no other document. */
  | { readonly kind: 'end'; readonly isLarge: boolean };

export type Outcome = { readonly value: unknown } | { readonly failure: FailureRecord };

/** An error as it crosses between processes, which would lose its code. */
export interface FailureRecord {
  readonly name: string;
  readonly message: string;
  readonly code?: string;
  readonly details?: ReaderError['details'];
}

export async function settle(work: () => unknown): Promise<Outcome> {
  try {
    return { value: await work() };
  } catch (error) {
    return { failure: recordFailure(error) };
  }
}

/** The value of the outcome; throws the failure that it records. */
export function unwrap(outcome: Outcome): unknown {
  if ('value' in outcome) return outcome.value;
  const { name, message, code, details } = outcome.failure;
  throw code ? new ReaderError(code, message, details) : Object.assign(new Error(message), { name });
}

function recordFailure(error: unknown): FailureRecord {
  const code = codeOf(error);
  const details = error instanceof ReaderError ? error.details : undefined;
  return {
    name: error instanceof Error ? error.name : 'Error',
    message: messageOf(error, String(error)),
    ...(code && { code }),
    ...(details && { details }),
  };
}
