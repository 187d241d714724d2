import type { DocumentListRecord } from './document-record.ts';

/** One page of the library. */
export interface DocumentPage<Document = DocumentListRecord> {
  readonly documents: readonly Document[];
  readonly offset: number;
  readonly limit: number;
  /** How many live documents the filters let through. */
  readonly total: number;
  readonly hasMore: boolean;
  readonly nextOffset: number | null;
  /** The same as text. */
  readonly nextCursor: string | null;
}

/** Counts of the live documents, unless their name says otherwise. */
export interface VaultSummary {
  readonly totalDocuments: number;
  /** A document has at least one. */
  readonly totalPages: number;
  readonly totalBytes: number;
  readonly reviewRequiredDocuments: number;
  readonly failedDocuments: number;
  /** Being read, or waiting for it. */
  readonly activeDocuments: number;
  readonly trashDocuments: number;
  readonly pendingJobs: number;
  readonly failedJobs: number;
}
