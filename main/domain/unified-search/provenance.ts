import type { CountKind, Provenance } from '@korvano/shared/search/unified-search.ts';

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
