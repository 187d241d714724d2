/** When a document that is near in meaning counts as found. */
export const SEMANTIC_ADMISSION = {
  floor: 0.7,
  /** The greatest distance below the top score. */
  leaderBand: 0.025,
  /** The share of the query's words that a document must hold to back its score. */
  corroboratedCoverage: 0.75,
  /** A document that stands alone this far ahead needs one of the words only. */
  isolatedLeaderMin: 0.86,
  isolatedLeaderGap: 0.04,
} as const;

/** When nothing else was found, nearness in meaning alone may answer. */
export const SEMANTIC_FALLBACK = { floor: 0.7, band: 0.04, limit: 20 } as const;

/** Words that text recognition may have damaged. */
export const OCR_FUZZY = { minTermLength: 5, minSimilarity: 0.8, credit: 0.85 } as const;

/** The least likeness with which stored vectors propose a document. */
export const SEMANTIC_CANDIDATE_FLOOR = 0.58;

/** The share of the query's words that a document must hold to be found by them. */
export const LEXICAL_COVERAGE_MIN = 0.85;

/** Of reciprocal-rank fusion: the higher, the less the first places count. */
export const RRF_K = 60;

export const CANDIDATE_LIMIT = 200;
export const MAX_CANDIDATE_LIMIT = 1000;

/** Shorter texts are not narrowed by a model. */
export const INTERPRETATION_MIN_WORDS = 4;
