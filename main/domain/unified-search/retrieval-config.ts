/** Words that text recognition may have damaged. */
export const OCR_FUZZY = { minTermLength: 5, minSimilarity: 0.8, credit: 0.85 } as const;

/** The share of the query's words that a document must hold to be found by them. */
export const LEXICAL_COVERAGE_MIN = 0.85;

/** Of reciprocal-rank fusion: the higher, the less the first places count. */
export const RRF_K = 60;

export const CANDIDATE_LIMIT = 200;
export const MAX_CANDIDATE_LIMIT = 1000;

/** Shorter texts are not narrowed by a model. */
export const INTERPRETATION_MIN_WORDS = 4;
