import type { ConfidenceBand, DetailToCheck } from '../../domain/review-decision.ts';

/** What a review decided, as it is stored with the document. */
export interface ExtractionPolicy {
  readonly confidenceBand?: ConfidenceBand | '';
  readonly compositeConfidence?: number | null;
  /** The policy's reason code. */
  readonly reason?: string;
  readonly reviewRequired?: boolean;
  readonly detailsToCheck?: readonly DetailToCheck[];
}

/** What is stored about a document beside its own record, as far as the caller has it. */
export interface PreviewOptions {
  /** The content of `metadata_core_v1`. */
  readonly metadataCore?: unknown;
  /** The content of `trusted_metadata_v1`. */
  readonly trustedMetadata?: unknown;
  readonly dateDecision?: unknown;
  readonly financialDecision?: unknown;
  readonly identifierDecision?: unknown;
  readonly ownerDecision?: unknown;
  readonly locationDecision?: unknown;
  readonly documentFacts?: readonly object[] | null;
  /** With or without its dot. */
  readonly fileType?: string | null;
  /** A person has dealt with its date, another paper took its place, or it was over long before it came. */
  readonly isDateSettled?: boolean;
  readonly extractionPolicy?: ExtractionPolicy | null;
}
