const BASE_Z_SCORE = 1.5;
const Z_SCORE_PER_DOUBLING = 0.35;
const MAX_Z_SCORE = 2.5;
const CALIBRATION_POOL_SIZE = 6;
const NEAR_TOP_MARGIN = 0.03;

/**
 * The score from which a hit stands out of its query's own pool of candidates, never below the absolute
 * floor; a pool of fewer than `minSampleSize` finite scores says nothing and gives the absolute floor.
 */
export function computeAdaptiveFloor(
  scores: readonly number[] | null | undefined,
  absoluteFloor: number,
  minSampleSize = CALIBRATION_POOL_SIZE,
): number {
  const pool = (scores ?? []).filter(Number.isFinite);
  const size = pool.length;
  if (size === 0 || size < minSampleSize) return absoluteFloor;
  const mean = pool.reduce((sum, score) => sum + score, 0) / size;
  const deviation = Math.sqrt(pool.reduce((sum, score) => sum + (score - mean) ** 2, 0) / size);
  const highest = pool.reduce((top, score) => Math.max(top, score));
  return Math.max(
    absoluteFloor,
    Math.min(highest - NEAR_TOP_MARGIN, mean + requiredZScore(size) * deviation),
  );
}

/** Among many unrelated candidates some clear a fixed bar by chance, so large pools ask for more. */
function requiredZScore(poolSize: number): number {
  const doublings = Math.max(0, Math.log2(poolSize / CALIBRATION_POOL_SIZE));
  return Math.min(MAX_Z_SCORE, BASE_Z_SCORE + Z_SCORE_PER_DOUBLING * doublings);
}
