import { membersOf } from '@korvano/shared/json/records.ts';
import { buildCustomPair, type MetadataPair } from './metadata-pairs.ts';

/** The rows of a review as they stood when it was interrupted, and what they were made from. */
export interface ReviewDraft {
  readonly baseline: readonly MetadataPair[];
  readonly pairs: readonly MetadataPair[];
}

/**
 * One that the vault has kept, perhaps since an earlier build: what its rows don't tell is as in an empty one. Null for one
 * that this build doesn't know.
 */
export function readReviewDraft(content: unknown): ReviewDraft | null {
  const { baseline, pairs } = membersOf(content);
  if (!Array.isArray(baseline) || !Array.isArray(pairs)) return null;
  return { baseline: baseline.map(readPair), pairs: pairs.map(readPair) };
}

const readPair = (row: unknown): MetadataPair => ({ ...buildCustomPair(''), ...membersOf(row) });
