import { UNSEEN_GAP } from '@korvano/shared/search/query-terms.ts';

/** In SQL: what a full-text table holds in the column, as it was before its letters were parted. */
export const readable = (column: string): string => `REPLACE(${column}, '${UNSEEN_GAP}', '')`;
