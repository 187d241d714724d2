import type { LibraryDocument } from '@korvano/shared/bridge/library.ts';
import { statusOf } from '../../shared/documents/document-status.ts';

const SEARCHABLE: ReadonlySet<string> = new Set(['ready', 'needs_review']);
const REMEMBERED_OPENINGS = 20;

/** What the home of the vault tells of all its documents. */
export function summarizeVault(documents: readonly LibraryDocument[]) {
  return {
    documents,
    /** Opened last comes first. */
    recentlyOpened: documents
      .filter(({ lastOpenedAt }) => lastOpenedAt !== null)
      .toSorted((one, other) => compareTimes(other.lastOpenedAt, one.lastOpenedAt))
      .slice(0, REMEMBERED_OPENINGS),
    /** Changed last comes first. */
    starredDocuments: documents
      .filter(({ starred }) => starred)
      .toSorted((one, other) => compareTimes(other.updatedAt, one.updatedAt)),
    searchable: documents.filter((document) => SEARCHABLE.has(statusOf(document))).length,
    toReview: documents.filter((document) => statusOf(document) === 'needs_review').length,
  };
}

/** Stored times are in one form, which sorts as text. */
function compareTimes(one: string | null, other: string | null): number {
  return (one ?? '') < (other ?? '') ? -1 : Number((one ?? '') > (other ?? ''));
}

export type VaultSummary = ReturnType<typeof summarizeVault>;
