/**
 * What joins two documents. `duplicate_exact`: their files are the same byte by byte; `duplicate_near`: one document
 * held twice; `version_of`: one record at two moments, from the older document to the newer; `similar`: related, no more.
 */
export type RelationType = 'duplicate_exact' | 'duplicate_near' | 'version_of' | 'similar';

/** How two documents relate, judged by what was read from them. */
export const VERDICTS = Object.freeze(['duplicate', 'version', 'similar', 'unrelated'] as const);
export type Verdict = (typeof VERDICTS)[number];
