import { cosineSimilarity } from '@korvano/shared/organization/vector-math.ts';

/** How a search by vector went. */
export interface VectorSearchDiagnostics {
  /** Whether the index chose what to compare, or everything was compared. */
  readonly vectorIndexMode: 'lsh' | 'exact_scan_fallback';
  readonly candidateCount: number;
  readonly scannedCount: number;
}

/** A row with its sealed vector. */
export interface VectorRow {
  readonly vector: string;
}

export type ScoredRow<Row extends VectorRow> = Omit<Row, 'vector'> & { readonly score: number };

export interface NearestVectors<Row extends VectorRow> {
  /** Best first; equal scores keep the order of the rows. */
  readonly hits: readonly ScoredRow<Row>[];
  readonly scannedCount: number;
}

/** Never more vectors than this are compared for a search that the index serves. */
export const MAX_CANDIDATES = 900;

/**
 * The rows whose vectors point most nearly the way of the query. Rows come one by one and their vectors are let go
 * at once, so that a whole vault can be compared. A vector of another length, or none, is passed over.
 */
export function nearestVectors<Row extends VectorRow>(
  query: readonly number[],
  rows: Iterable<Row>,
  vectorOf: (row: Row) => readonly number[],
  limit: number,
): NearestVectors<Row> {
  const hits: ScoredRow<Row>[] = [];
  let scannedCount = 0;
  for (const row of rows) {
    scannedCount++;
    const vector = vectorOf(row);
    if (vector.length !== query.length) continue;
    const score = cosineSimilarity(query, vector);
    const { vector: _, ...kept } = row;
    if (Number.isFinite(score)) hits.push({ ...kept, score });
  }
  hits.sort((a, b) => b.score - a.score);
  return { hits: hits.slice(0, limit), scannedCount };
}

export function vectorSearchDiagnostics(
  candidates: readonly string[] | null,
  scannedCount: number,
): VectorSearchDiagnostics {
  return {
    vectorIndexMode: candidates ? 'lsh' : 'exact_scan_fallback',
    candidateCount: candidates?.length ?? scannedCount,
    scannedCount,
  };
}
