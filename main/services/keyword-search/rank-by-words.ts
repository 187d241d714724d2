import { entryMask } from '../../domain/keyword-search/entry-mask.ts';
import type { DocumentWords, RankedEntry } from '../../store/search/document-words.ts';
import type { FoundByWords } from './find-by-words.ts';

export interface RankedByWords {
  readonly entry: number;
  /** 0 to 1. */
  readonly closeness: number;
}

interface Ranking {
  readonly most: number;
  readonly entries: readonly RankedEntry[];
}

/**
 * What the words found, the closest first, as many as asked for. Those whose names and details hold the words come before
 * those whose texts do, however often. `isFiltered` says that the search lets only some documents through, and `expected` how
 * many will be asked for at last: to rank a single one takes as long as to rank very many.
 */
export function rankByWords(
  index: DocumentWords,
  found: FoundByWords,
  { isFiltered, expected }: { readonly isFiltered: boolean; readonly expected: number },
): (most: number) => readonly RankedByWords[] {
  const { weighed } = found;
  if (weighed)
    return (most) =>
      [...weighed.closeness]
        .sort(([, left], [, right]) => right - left)
        .slice(0, most)
        .map(([entry, closeness]) => ({ entry, closeness }));

  const { matching, related } = found;
  const allowed = isFiltered ? [...matching, ...related] : undefined;
  const isFound = entryMask(matching, related);
  const rankings = new Map<string, Ranking>();
  const bestFor = (expression: string, most: number): readonly RankedEntry[] => {
    let ranking = rankings.get(expression);
    if (!ranking || ranking.most < most) {
      const asked = Math.max(most, expected);
      ranking = { most: asked, entries: index.bestFor(expression, asked, allowed) };
      rankings.set(expression, ranking);
    }
    return ranking.entries.slice(0, most);
  };
  return (most) => {
    const best = new Map<number, number>();
    for (const expression of found.rankedBy) {
      if (best.size >= Math.min(most, matching.length + related.length)) break;
      const ranked = bestFor(expression, most);
      for (const { entry, rank } of ranked)
        if (!best.has(entry) && isFound(entry))
          best.set(entry, 1 / (1 + Math.max(0, rank - (ranked[0]?.rank ?? 0))));
    }
    return [...best].map(([entry, closeness]) => ({ entry, closeness }));
  };
}
