import { drawSome, quantileOf } from './samples.ts';

export type Vector = readonly number[];

export const DESCRIPTION_QUANTILE = 0.95;
export const DESCRIPTION_SAMPLE = 40;
/** Fewer scores tell nothing. */
export const DESCRIPTION_MIN_SAMPLE = 20;
export const DESCRIPTION_FLOOR_MINIMUM = 0.8;

/**
 * How close a document must be to a collection's description: above nearly all documents that lie elsewhere. A sentence
 * and a page are never as alike as two pages, so it is measured for each description. Nothing with too few documents.
 */
export function measureDescriptionFloor(
  descriptionVector: Vector,
  documentIds: readonly string[],
  getVector: (documentId: string) => Vector | undefined,
  compare: (description: Vector, document: Vector) => number | undefined,
  {
    exclude = [],
    sample = DESCRIPTION_SAMPLE,
    quantile = DESCRIPTION_QUANTILE,
    minSample = DESCRIPTION_MIN_SAMPLE,
  }: {
    /** The collection's own members: the better its description, the higher they would set the floor. */
    readonly exclude?: Iterable<string>;
    readonly sample?: number;
    readonly quantile?: number;
    readonly minSample?: number;
  } = {},
): number | undefined {
  if (descriptionVector.length === 0) return undefined;
  const excluded = new Set(exclude);
  const scores = drawSome(
    documentIds.filter((id) => !excluded.has(id)),
    sample,
  )
    .flatMap((id) => {
      const vector = getVector(id);
      const score = vector && compare(descriptionVector, vector);
      return score !== undefined && Number.isFinite(score) ? score : [];
    })
    .sort((a, b) => a - b);
  return scores.length < minSample
    ? undefined
    : Math.max(DESCRIPTION_FLOOR_MINIMUM, quantileOf(scores, quantile));
}
