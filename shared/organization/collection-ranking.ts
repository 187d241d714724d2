import { compareIds } from './compare-ids.ts';
import { cosineSimilarity } from './vector-math.ts';

export type Vector = readonly number[];

/** A collection as documents are compared with it. */
export interface RankedCollection {
  readonly id: string;
  /** Without the document that is ranked. */
  readonly memberVectors?: readonly (Vector | null | undefined)[];
  readonly descriptionVector?: Vector | null;
}

export interface CollectionMatch {
  readonly collectionId: string;
  readonly score: number;
  /** The document that lies there, or the collection's own description, that is closest. */
  readonly basis: 'members' | 'description';
  /** The closest member's place; -1 for a description. */
  readonly memberIndex: number;
}

export interface RankingOptions {
  /** With fewer members a collection is judged by its description. */
  readonly minMembers?: number;
  /** How close the closest member must be; any is close enough without it. */
  readonly similarityFloor?: number;
  /** Nothing for a collection whose description can't be judged: it is not offered by it. */
  readonly descriptionFloorFor?: (collectionId: string) => number | null | undefined;
}

export const MIN_MEMBERS_FOR_MEMBER_SCORING = 3;
export const DEFAULT_SUGGESTION_LIMIT = 2;
/** How far above its floor a description must score. */
export const DESCRIPTION_MARGIN = 0.02;

/** Whether a vector can be compared at all: a cosine of 0 would outrank documents that point the other way. */
export function isUsableVector(vector: Vector | null | undefined): vector is Vector {
  if (!Array.isArray(vector)) return false;
  for (const value of vector) {
    if (!Number.isFinite(value)) return false;
    if (value !== 0) return true;
  }
  return false;
}

/** Nothing for two vectors that can't be compared. */
export function compareVectors(one: Vector | null | undefined, other: Vector | null | undefined) {
  if (!isUsableVector(one) || !isUsableVector(other) || one.length !== other.length) return undefined;
  const score = cosineSimilarity(one, other);
  return Number.isFinite(score) ? score : undefined;
}

export function nearestMember(
  candidate: Vector,
  memberVectors: readonly (Vector | null | undefined)[],
): Pick<CollectionMatch, 'score' | 'memberIndex'> | undefined {
  let nearest: Pick<CollectionMatch, 'score' | 'memberIndex'> | undefined;
  memberVectors.forEach((vector, memberIndex) => {
    const score = compareVectors(candidate, vector);
    if (score !== undefined && (!nearest || score > nearest.score)) nearest = { score, memberIndex };
  });
  return nearest;
}

/** The collections that a document resembles, best first. Its closest member places it, never their mean. */
export function rankCollectionsForDocument(
  candidate: Vector,
  collections: readonly RankedCollection[],
  options: RankingOptions = {},
): CollectionMatch[] {
  return collections
    .flatMap((collection) => matchOf(candidate, collection, options) ?? [])
    .sort((a, b) => b.score - a.score || compareIds(a.collectionId, b.collectionId));
}

/** The best of them, without those that are excluded. */
export function selectSuggestions<Match extends Pick<CollectionMatch, 'collectionId'>>(
  ranked: readonly Match[],
  options: { readonly limit?: number; readonly excludeCollectionIds?: Iterable<string> } = {},
): Match[] {
  const excluded = new Set(options.excludeCollectionIds);
  return ranked
    .filter(({ collectionId }) => !excluded.has(collectionId))
    .slice(0, Math.max(1, options.limit || DEFAULT_SUGGESTION_LIMIT));
}

function matchOf(
  candidate: Vector,
  { id: collectionId, memberVectors = [], descriptionVector }: RankedCollection,
  { minMembers, similarityFloor, descriptionFloorFor }: RankingOptions,
): CollectionMatch | undefined {
  const leastMembers = Number.isFinite(minMembers) ? (minMembers as number) : MIN_MEMBERS_FOR_MEMBER_SCORING;
  if (memberVectors.length >= leastMembers) {
    const nearest = nearestMember(candidate, memberVectors);
    if (nearest)
      return nearest.score >= (similarityFloor ?? Number.NEGATIVE_INFINITY)
        ? { collectionId, ...nearest, basis: 'members' }
        : undefined;
  }
  const score = compareVectors(candidate, descriptionVector);
  const floor = descriptionFloorFor?.(collectionId) ?? Number.POSITIVE_INFINITY;
  return score !== undefined && score >= floor + DESCRIPTION_MARGIN
    ? { collectionId, score, basis: 'description', memberIndex: -1 }
    : undefined;
}
