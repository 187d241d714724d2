import { SURE } from '../../domain/answers/certainty.ts';
import { type NearPlace, placesNear, placesOfKind, quoteFrom } from '../../domain/answers/nearest.ts';
import type { AskedQuestion } from '../../domain/answers/own-words.ts';
import type { FoundPassage } from '../../store/search/passage-words.ts';
import type { PassageEvidence } from './find-evidence.ts';

/** Whatever only comes close stays below what answers for sure. */
const NEAR = SURE - 0.01;

export interface NearSources {
  readonly passages: readonly FoundPassage[];
  /** Which passages stand out by their meaning, whatever their words. */
  readonly nearness: ReadonlyMap<number, number>;
  /** Of the one document that is asked: places that hold what such questions ask for help where its words don't. */
  readonly beginning: readonly FoundPassage[];
}

/**
 * The places that come closest to a question which nothing answers for sure, best first: a person may find there what no
 * rule could.
 */
export function findNearest(
  { passages, nearness, beginning }: NearSources,
  asked: AskedQuestion,
  limit: number,
): PassageEvidence[] {
  const placesIn = (passage: FoundPassage, find: typeof placesNear): PassageEvidence[] => {
    const semanticScore = nearness.get(passage.chunkId) ?? 0;
    const found = find(passage, asked);
    const isNearAlone = found.length === 0 && semanticScore > 0;
    const places = isNearAlone ? [{ ...quoteFrom(passage.text, 0), closeness: semanticScore }] : found;
    return places.map((place) => toEvidence(passage, place, semanticScore));
  };
  const places = [
    ...passages.flatMap((passage) => placesIn(passage, placesNear)),
    ...beginning.flatMap((passage) => placesIn(passage, placesOfKind)),
  ].sort((left, right) => right.share - left.share || right.order - left.order);
  const chosen: PassageEvidence[] = [];
  for (const place of places) {
    if (chosen.length === limit) break;
    if (!chosen.some((one) => overlap(one, place))) chosen.push(place);
  }
  return chosen;
}

const toEvidence = (
  passage: FoundPassage,
  { quote, start, end, closeness }: NearPlace,
  semanticScore: number,
): PassageEvidence => ({
  ...passage,
  statement: quote,
  share: Math.min(1, Math.max(closeness, semanticScore)) * NEAR,
  order: closeness,
  value: '',
  isSure: false,
  semanticScore,
  startOffset: passage.startOffset + start,
  endOffset: passage.startOffset + end,
});

const overlap = (one: PassageEvidence, other: PassageEvidence): boolean =>
  one.documentId === other.documentId &&
  one.startOffset < other.endOffset &&
  other.startOffset < one.endOffset;
