/*
 * Boils the relations inside a group of documents down to counts and top scores, and offers two
 * small helpers for the same kind of summary: a mean score and the commonest document type. A
 * missing score counts as 0 throughout, and the scores given out are rounded to three decimals.
 */
import type { ClusterEdgeSummary } from '@korvano/shared/bridge/relationships.ts';
import type { RelationType } from '@korvano/shared/duplicates/relation-types.ts';

interface ScoredRelation {
  readonly relationType: RelationType;
  readonly score: number | null;
}

/** What joins the documents of a group, in numbers. */
export function summarizeClusterEdges(rows: readonly ScoredRelation[]): ClusterEdgeSummary {
  const scoresOf = (type: RelationType) =>
    rows.filter(({ relationType }) => relationType === type).map(({ score }) => score ?? 0);
  const exact = scoresOf('duplicate_exact');
  const near = scoresOf('duplicate_near');
  const versions = scoresOf('version_of');
  const similar = scoresOf('similar');
  // Only a score above 0 can win, as the search starts from nothing at 0. Between equal scores the
  // earlier row stays. With no winner the result has score 0 and an empty type.
  const strongest = rows.reduce<ScoredRelation | null>(
    (best, row) => ((row.score ?? 0) > (best?.score ?? 0) ? row : best),
    null,
  );
  return {
    totalEdges: rows.length,
    exactDuplicateCount: exact.length,
    nearDuplicateCount: near.length,
    versionCount: versions.length,
    similarCount: similar.length,
    // Copies of one file are as alike as can be, whatever was stored.
    maxDuplicateScore: rounded(Math.max(0, ...near, ...exact.map((score) => Math.max(1, score)))),
    maxVersionScore: rounded(Math.max(0, ...versions)),
    maxSimilarScore: rounded(Math.max(0, ...similar)),
    strongestScore: rounded(strongest?.score ?? 0),
    strongestRelationType: strongest?.relationType ?? '',
  };
}

/**
 * Rows without a score still count in the divisor: 0.9 and null give 0.45. No rows give 0, not
 * NaN.
 */
export function averageScore(rows: readonly { readonly score?: number | null }[]): number {
  return rounded(rows.reduce((sum, { score }) => sum + (score ?? 0), 0) / Math.max(1, rows.length));
}

/** The type of most of the documents; the one met first where several are as common. */
export function findDominantDocType(documents: readonly { readonly docType?: string | null }[]): string {
  const counts = new Map<string, number>();
  for (const { docType } of documents) {
    const type = docType?.trim() || 'Other';
    counts.set(type, (counts.get(type) ?? 0) + 1);
  }
  // The map keeps the order of first sight and the sort is stable, which settles ties.
  const [first] = [...counts].sort(([, one], [, other]) => other - one);
  return first?.[0] ?? 'Other';
}

const rounded = (score: number): number => Math.round(score * 1000) / 1000;
