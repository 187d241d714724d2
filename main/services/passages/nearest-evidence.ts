import { SURE } from '../../domain/answers/certainty.ts';
import { placesNear, quoteFrom } from '../../domain/answers/nearest.ts';
import type { AskedQuestion } from '../../domain/answers/own-words.ts';
import type { FoundPassage } from '../../store/search/passage-words.ts';
import type { PassageEvidence } from './find-evidence.ts';

/** Whatever only comes close stays below what answers for sure. */
const NEAR = SURE - 0.01;

/**
 * The places that come closest to a question which nothing answers for sure, best first: a person may find there what no
 * rule could. `nearness` tells which passages stand out by their meaning, whatever their words.
 */
export function findNearest(
  passages: readonly FoundPassage[],
  asked: AskedQuestion,
  nearness: ReadonlyMap<number, number>,
  limit: number,
): PassageEvidence[] {
  const places = passages
    .flatMap((passage): PassageEvidence[] => {
      const semanticScore = nearness.get(passage.chunkId) ?? 0;
      const byWords = placesNear(passage, asked);
      const found =
        byWords.length === 0 && semanticScore > 0
          ? [{ ...quoteFrom(passage.text, 0), closeness: semanticScore }]
          : byWords;
      return found.map(({ quote, start, end, closeness }) => ({
        ...passage,
        statement: quote,
        share: Math.min(1, Math.max(closeness, semanticScore)) * NEAR,
        order: closeness,
        value: '',
        isSure: false,
        semanticScore,
        startOffset: passage.startOffset + start,
        endOffset: passage.startOffset + end,
      }));
    })
    .sort((left, right) => right.share - left.share || right.order - left.order);
  const chosen: PassageEvidence[] = [];
  for (const place of places) {
    if (chosen.length === limit) break;
    if (!chosen.some((one) => overlap(one, place))) chosen.push(place);
  }
  return chosen;
}

const overlap = (one: PassageEvidence, other: PassageEvidence): boolean =>
  one.documentId === other.documentId &&
  one.startOffset < other.endOffset &&
  other.startOffset < one.endOffset;
