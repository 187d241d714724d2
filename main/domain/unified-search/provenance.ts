/** How far the answer of a search can be trusted to be complete. */
export const PROVENANCE = ['exact', 'ranked', 'approximate', 'none'] as const;
export type Provenance = (typeof PROVENANCE)[number];

/** What the number of results counts. */
export type CountKind = 'exact_metadata' | 'literal_matches' | 'ranked_candidates';

export const EXACT_COUNT_KINDS: ReadonlySet<CountKind | undefined> = new Set([
  'exact_metadata',
  'literal_matches',
]);

export function resultProvenance(result: {
  readonly countKind?: CountKind | undefined;
  readonly semanticFallback?: { readonly approximate: boolean } | undefined;
}): Provenance {
  if (result.semanticFallback?.approximate) return 'approximate';
  if (EXACT_COUNT_KINDS.has(result.countKind)) return 'exact';
  return result.countKind === 'ranked_candidates' ? 'ranked' : 'none';
}
