/*
 * Runs searches one by one and grades each by where the right paper lands, or by whether the
 * search holds back when there is none. The grades are returned unprinted, with the held-back mark
 * carried along for the caller.
 */
import type { Services } from '@korvano/main/bootstrap/build-steps.ts';
import type { UnifiedResultPage } from '@korvano/shared/search/unified-search.ts';
import type { Search } from './searches.ts';

export interface JudgedSearch {
  readonly isHeldBack: boolean;
  readonly outcome: 'first' | 'among five' | 'missed';
  readonly told: string;
}

const SEARCHER = 'bench';

/** Asks as the window does, one search after the other. Where there is nothing to find, no paper may claim to be meant. */
export async function judgeSearches(
  { desktopSearchService }: Pick<Services, 'desktopSearchService'>,
  searches: readonly Search[],
): Promise<JudgedSearch[]> {
  const judged: JudgedSearch[] = [];
  for (const { kind, query, right, isHeldBack } of searches) {
    const answer = await desktopSearchService.search({ query, includePageInfo: true }, SEARCHER);
    const { results } = answer as UnifiedResultPage;
    const place = results.findIndex(({ id }) => right.includes(id));
    const isDeclined = !results.some(({ matchTier }) => matchTier === 'best');
    // With nothing to find, `place` is -1, so the outcome is `first` if no result has the tier
    // `best` and `missed` otherwise, never `among five`. Weaker results may still be listed.
    const isFirst = right.length > 0 ? place === 0 : isDeclined;
    const outcome = isFirst ? 'first' : place >= 0 && place < 5 ? 'among five' : 'missed';
    judged.push({ isHeldBack, outcome, told: `${kind}: ${query}` });
  }
  return judged;
}
