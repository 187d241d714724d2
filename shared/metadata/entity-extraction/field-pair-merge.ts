import { foldCase } from '../../text/fold-case.ts';
import { cleanText } from '../../text/text-forms.ts';
import { type LooseFieldPair, projectFieldPairs } from '../pipeline-contracts.ts';
import type { FieldPair } from '../records/reader-sources.ts';
import { confidenceForFieldPairSource } from './field-pair-sources.ts';

export interface FieldPairMerge {
  readonly pairs: readonly FieldPair[];
  /** Counts only, never a text of the document. */
  readonly diagnostics: {
    readonly status: 'ok' | 'empty';
    /** Pairs with a caption and a value that came in. */
    readonly pairs: number;
    /** Pairs that several producers found. */
    readonly duplicates: number;
    /** Merged pairs by producer. */
    readonly sources: Readonly<Record<string, number>>;
  };
}

/**
 * One list of the pairs of several producers, in order of first appearance. What several of them found is
 * kept once, as the most reliable producer read it; one caption with two values stays two pairs.
 */
export function mergeFieldPairs(
  ...lists: readonly (readonly LooseFieldPair[] | null | undefined)[]
): FieldPairMerge {
  const incoming = lists.flatMap((list) => projectFieldPairs(list));
  const merged = new Map<string, FieldPair>();
  for (const pair of incoming) {
    const key = comparisonKey(pair);
    const known = merged.get(key);
    if (!known || confidenceForFieldPairSource(pair.source) > confidenceForFieldPairSource(known.source))
      merged.set(key, pair);
  }
  const pairs = [...merged.values()];
  const sources: Record<string, number> = {};
  for (const { source } of pairs) sources[source] = (sources[source] ?? 0) + 1;
  return {
    pairs,
    diagnostics: {
      status: pairs.length > 0 ? 'ok' : 'empty',
      pairs: incoming.length,
      duplicates: incoming.length - pairs.length,
      sources,
    },
  };
}

/** Captions compare by their words in any script; a value by its text, in which a sign or a point counts. */
function comparisonKey({ label, value }: FieldPair): string {
  const caption = foldCase(label).replace(/[^\p{L}\p{M}\p{N}]+/gu, ' ');
  return `${caption.trim()}\n${foldCase(cleanText(value))}`;
}
