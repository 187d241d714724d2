import { cosineSimilarity } from '@korvano/shared/organization/vector-math.ts';
import { drawSome, quantileOf, randomBelow } from './samples.ts';

/** How close to each other a vault's documents normally are. */
export interface SimilarityBaseline {
  readonly quantile: number;
  readonly median: number;
  /** The number of pairs that were compared. */
  readonly sampled: number;
  readonly documents: number;
  /** All documents with a vector. */
  readonly population: number;
}

export interface BaselineOptions {
  readonly minDocuments?: number;
  readonly samplePairs?: number;
  readonly maxDocuments?: number;
  readonly quantile?: number;
}

export interface ResolvedFloor {
  readonly floor: number;
  readonly source: 'fixed' | 'derived';
  readonly baseline: SimilarityBaseline | null;
}

type Vector = readonly number[];

export const BASELINE_QUANTILE = 0.99;
export const MIN_DOCUMENTS = 30;
export const SAMPLE_PAIRS = 1500;
export const MAX_SAMPLED_DOCUMENTS = 200;
/** Documents that are nearly the same still have related ones. */
const HIGHEST_FLOOR = 0.99;

/**
 * Compares random pairs of documents. Nothing when there are too few to tell. Reading vectors is what takes time:
 * `getVector` may wait between them.
 */
export async function measureBaseline(
  listDocumentIds: () => readonly string[],
  getVector: (documentId: string) => Vector | undefined | Promise<Vector | undefined>,
  options: BaselineOptions = {},
): Promise<SimilarityBaseline | null> {
  const minDocuments = options.minDocuments || MIN_DOCUMENTS;
  const ids = listDocumentIds();
  if (ids.length < minDocuments) return null;
  // The order of the list is that of the imports, and what came together resembles each other.
  const sampledIds = drawSome(ids, options.maxDocuments || MAX_SAMPLED_DOCUMENTS);
  const vectors: (Vector | undefined)[] = [];
  for (const id of sampledIds) vectors.push(await getVector(id));

  const scores = Array.from({ length: options.samplePairs || SAMPLE_PAIRS }, () => {
    const [one, other] = [randomBelow(vectors.length), randomBelow(vectors.length)];
    return one === other ? null : scoreOf(vectors[one], vectors[other]);
  })
    .filter((score) => score !== null)
    .sort((a, b) => a - b);
  if (scores.length < minDocuments) return null;
  return {
    quantile: quantileOf(scores, options.quantile ?? BASELINE_QUANTILE),
    median: quantileOf(scores, 0.5),
    sampled: scores.length,
    documents: sampledIds.length,
    population: ids.length,
  };
}

/** The floor of "similar": above what this vault's documents normally are to each other, never below the fixed one. */
export function resolveSimilarityFloor(
  fixedFloor: number,
  baseline: SimilarityBaseline | null,
  ceiling = HIGHEST_FLOOR,
): ResolvedFloor {
  if (!baseline || !Number.isFinite(baseline.quantile))
    return { floor: fixedFloor, source: 'fixed', baseline: null };
  const derived = Math.min(baseline.quantile, ceiling);
  return derived > fixedFloor
    ? { floor: derived, source: 'derived', baseline }
    : { floor: fixedFloor, source: 'fixed', baseline };
}

function scoreOf(one: Vector | undefined, other: Vector | undefined): number | null {
  if (!one?.length || one.length !== other?.length) return null;
  const score = cosineSimilarity(one, other);
  return Number.isFinite(score) ? score : null;
}
