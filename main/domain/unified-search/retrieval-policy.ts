import type { HitSource } from '@korvano/shared/search/unified-search.ts';
import type { TermGroup } from './purpose-evidence.ts';
import { RRF_K, SEMANTIC_ADMISSION } from './retrieval-config.ts';
import type { SearchHit } from './searchable-document.ts';
import { type Agreement, agreement } from './term-groups.ts';

export interface AdmissionDecision {
  readonly documentId: string;
  readonly score: number;
  readonly decision: 'admitted' | 'rejected';
  readonly reasons: readonly string[];
  /** How far the score lies below the top one; missing, as the rest, where the words had found the document. */
  readonly scoreGap?: number;
  readonly evidenceCoverage?: number;
  readonly evidenceMatched?: number;
  readonly evidenceTotal?: number;
}

export interface AdmissionOptions {
  /** What the words found. */
  readonly lexical: readonly SearchHit[];
  readonly queryGroups: readonly TermGroup[];
  readonly documentText: (id: string) => string;
  /** Measures a document's agreement in place of its text as a whole. */
  readonly corroborate?: ((id: string, queryGroups: readonly TermGroup[]) => Agreement) | undefined;
  readonly onDecision?: ((decision: AdmissionDecision) => void) | undefined;
}

/**
 * Of the documents that are near in meaning, best first, those that count: found by the words too, or close to the best
 * one and backed by words of the query.
 */
export function admitSemantic(hits: readonly SearchHit[], options: AdmissionOptions): SearchHit[] {
  const { lexical, queryGroups, documentText, corroborate, onDecision } = options;
  const foundByWords = new Set(lexical.map(({ id }) => id));
  const [topScore = 0, secondScore = 0] = hits.map(({ score }) => score);
  const leads =
    lexical.length === 0 &&
    topScore >= SEMANTIC_ADMISSION.isolatedLeaderMin &&
    isAtLeast(topScore - secondScore, SEMANTIC_ADMISSION.isolatedLeaderGap);

  return hits.filter((hit, index) => {
    const { id: documentId, score } = hit;
    if (foundByWords.has(documentId)) {
      onDecision?.({ documentId, score, decision: 'admitted', reasons: ['lexical_overlap'] });
      return true;
    }
    const evidence =
      corroborate?.(documentId, queryGroups) ?? agreement(queryGroups, documentText(documentId));
    const isLeader = leads && index === 0 && evidence.matched > 0;
    const reasons = reasonsAgainst({ score, gap: topScore - score, evidence, isLeader });
    const isAdmitted = reasons.length === 0;
    onDecision?.({
      documentId,
      score,
      decision: isAdmitted ? 'admitted' : 'rejected',
      reasons: isAdmitted ? [isLeader ? 'isolated_leader' : 'corroborated'] : reasons,
      scoreGap: topScore - score,
      evidenceCoverage: evidence.coverage,
      evidenceMatched: evidence.matched,
      evidenceTotal: evidence.total,
    });
    return isAdmitted;
  });
}

/** Both lanes as one list by reciprocal rank. A document of both keeps what its first lane told of it. */
export function fuse(lexical: readonly SearchHit[], semantic: readonly SearchHit[]): SearchHit[] {
  const scoreAt = (index: number) => 1 / (RRF_K + index + 1);
  // The words may have found tens of thousands, whose order stays.
  if (semantic.length === 0)
    return lexical.map((hit, index) => ({
      ...hit,
      score: scoreAt(index),
      sources: hit.sources ?? [hit.source],
    }));
  const fused = new Map<string, SearchHit & { readonly sources: readonly HitSource[] }>();
  for (const lane of [lexical, semantic])
    lane.forEach((hit, index) => {
      const known = fused.get(hit.id);
      fused.set(hit.id, {
        ...(known ?? hit),
        score: (known?.score ?? 0) + scoreAt(index),
        sources: [...(known?.sources ?? []), hit.source],
      });
    });
  return [...fused.values()].sort(byScore);
}

/** Best first; documents of one score always come in one order. */
export function byScore(a: SearchHit, b: SearchHit): number {
  return b.score - a.score || compareIds(a, b);
}

export function compareIds(a: { readonly id: string }, b: { readonly id: string }): number {
  return a.id < b.id ? -1 : Number(a.id > b.id);
}

function reasonsAgainst({
  score,
  gap,
  evidence,
  isLeader,
}: {
  readonly score: number;
  readonly gap: number;
  readonly evidence: Agreement;
  readonly isLeader: boolean;
}): string[] {
  const isCorroborated = evidence.coverage >= SEMANTIC_ADMISSION.corroboratedCoverage && evidence.matched > 0;
  const reasons: string[] = [];
  if (score < SEMANTIC_ADMISSION.floor) reasons.push('below_score_floor');
  if (!isAtLeast(SEMANTIC_ADMISSION.leaderBand, gap)) reasons.push('outside_leader_band');
  if (isCorroborated || isLeader) return reasons;
  return [
    ...reasons,
    evidence.matched > 0 ? 'insufficient_query_coverage' : 'no_query_term_match',
    'not_isolated_leader',
  ];
}

/** Differences of scores are rounded, which must not decide: 0.9 - 0.86 is a little less than 0.04. */
export const isAtLeast = (value: number, least: number): boolean => value >= least - 1e-9;
