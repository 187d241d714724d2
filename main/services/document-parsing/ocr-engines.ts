import type { NativeOcrPage, VisionOcrPage } from '@korvano/shared/metadata/records/reader-result.ts';
import type { FieldPair } from '@korvano/shared/metadata/records/reader-sources.ts';

/**
 * Told before each page that the vision model reads, and waited for: the caller may hold the reading there. Ends the
 * reading by failing with `processing_cancelled` or `processing_interrupted`.
 */
export type OnPageProgress = (page: number, pageCount: number) => unknown;

export interface OcrRequest {
  readonly extension: string;
  readonly buffer: Uint8Array;
  readonly documentPassword?: string;
  readonly onPageProgress?: OnPageProgress;
  /** The only pages that are wanted. The answer lacks those that could not be read, or not in time. */
  readonly pageNumbers?: readonly number[];
  /** Ends the reading, which then fails with `processing_cancelled`. */
  readonly signal?: AbortSignal | undefined;
  /** Whether each word is to tell where it stands on the page as shown. */
  readonly withCorners?: boolean;
}

/** A recogniser of text in pictures. It fails with an error that carries a code. */
export interface OcrEngine<Result extends OcrResult = OcrResult> {
  recognize(request: OcrRequest): Promise<Result>;
}

/** What the readers take from a recogniser's answer. */
export interface OcrResult {
  readonly rawText: string;
  readonly pageCount: number;
  /** 0 to 1. */
  readonly confidence: number;
  readonly sourceType: string;
  readonly provider: string;
  readonly pages: readonly { readonly pageNumber: number; readonly text: string }[];
  readonly warnings: readonly string[];
}

export interface NativeOcrResult extends OcrResult {
  readonly pages: readonly NativeOcrPage[];
}

export interface VisionOcrResult extends OcrResult {
  readonly pages: readonly VisionOcrPage[];
  readonly model: string;
  /** Captions with their values from the first page; null when nobody looked for them. */
  readonly fieldPairs: readonly Partial<FieldPair>[] | null;
  /** A run of the model stopped because it had used up its tokens. */
  readonly truncated: boolean;
}

export type NativeOcrEngine = OcrEngine<NativeOcrResult>;

export interface VisionOcrEngine extends OcrEngine<VisionOcrResult> {
  getReadiness(): VisionOcrReadiness | Promise<VisionOcrReadiness>;
}

export interface VisionOcrReadiness {
  readonly ready: boolean;
  readonly supported: boolean;
  readonly provider: string;
  readonly enabled?: boolean;
  readonly supportsPdf?: boolean;
  /** Why it is not ready, in words for a person. */
  readonly startupIssue: string | null;
  readonly [detail: string]: unknown;
}
