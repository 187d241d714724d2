/** What the screens show of a document. The records of every list fit. */
export interface DocumentSummary {
  readonly id: string;
  /** The digest of its file, by which its thumbnail is kept. */
  readonly sha256?: string | null;
  readonly originalName?: string | null;
  readonly documentTitle?: string | null;
  readonly extension?: string | null;
  readonly docType?: string | null;
  readonly kind?: string | null;
  readonly providerName?: string | null;
  readonly ownerName?: string | null;
  readonly importedAt?: string | null;
  readonly status?: string | null;
  readonly reviewRequired?: boolean;
  readonly renameRevision?: number | null;
  readonly pipelineProgress?: {
    readonly currentStageLabel?: string | null;
    readonly percent?: number | null;
  } | null;
}
