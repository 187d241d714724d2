import type { HitSource } from '@korvano/shared/search/unified-search.ts';
import { RRF_K } from './retrieval-config.ts';
import type { SearchHit } from './searchable-document.ts';

/** Both lanes as one list by reciprocal rank. A document of both keeps what its first lane told of it. */
export function fuse(lexical: readonly SearchHit[], semantic: readonly SearchHit[]): SearchHit[] {
  const scoreAt = (index: number) => 1 / (RRF_K + index + 1);
  // The words may have found tens of thousands, whose order stays.
  if (semantic.length === 0)
    return lexical.map((hit, index) => ({
      ...hit,
      score: scoreAt(index),
      sources: hit.sources ?? [hit.source],
    }));
  const fused = new Map<string, SearchHit & { readonly sources: readonly HitSource[] }>();
  for (const lane of [lexical, semantic])
    lane.forEach((hit, index) => {
      const known = fused.get(hit.id);
      fused.set(hit.id, {
        ...(known ?? hit),
        score: (known?.score ?? 0) + scoreAt(index),
        sources: [...(known?.sources ?? []), hit.source],
      });
    });
  return [...fused.values()].sort(byScore);
}

/** Best first; documents of one score always come in one order. */
export function byScore(a: SearchHit, b: SearchHit): number {
  return b.score - a.score || compareIds(a, b);
}

export function compareIds(a: { readonly id: string }, b: { readonly id: string }): number {
  return a.id < b.id ? -1 : Number(a.id > b.id);
}
