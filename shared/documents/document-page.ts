import type { DocumentListRecord } from './document-record.ts';
import { limitWithin } from './row-limits.ts';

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

const MAX_OFFSET = 1_000_000;

/** Which part of a list a page is. What was asked for is kept within its bounds. */
export const pageBounds = (options: {
  readonly limit?: number | null;
  readonly offset?: number | null;
}): { readonly limit: number; readonly offset: number } => ({
  limit: limitWithin(options.limit, 100, 200),
  offset: limitWithin(options.offset, 0, MAX_OFFSET, 0),
});

/** The page that these documents of a list of `total` make. */
export function pageOf<Document>(
  documents: readonly Document[],
  total: number,
  { limit, offset }: { readonly limit: number; readonly offset: number },
): DocumentPage<Document> {
  const end = offset + documents.length;
  const nextOffset = end < total ? end : null;
  return {
    documents,
    offset,
    limit,
    total,
    hasMore: nextOffset !== null,
    nextOffset,
    nextCursor: nextOffset === null ? null : String(nextOffset),
  };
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
