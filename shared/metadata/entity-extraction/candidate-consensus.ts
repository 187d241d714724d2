import { comparableWords } from '../../text/comparable-words.ts';
import type { AnyEvidenceRef } from '../records/evidence-ref.ts';
import type { CandidateLineage } from '../records/field-candidate.ts';

/** What is read and joined of a candidate, whatever field it is for. */
interface JoinedCandidate extends CandidateLineage {
  readonly id?: string;
  readonly source?: string;
  readonly reason?: string;
  readonly confidence?: number;
  readonly score?: number | null;
  readonly evidence?: string | null;
  readonly evidenceRef?: AnyEvidenceRef | null;
}

/**
 * Each value once, the first candidate standing for all that name it. Readings that agree independently make it a
 * consensus with a higher score; its status never changes. A candidate without a word in its key is left out.
 */
export function uniqueCandidates<Candidate extends JoinedCandidate>(
  candidates: readonly Candidate[],
  keyOf: (candidate: Candidate) => string | null | undefined,
): Candidate[] {
  const distinct = new Map<string, Candidate>();
  for (const candidate of candidates) {
    const key = comparableWords(keyOf(candidate));
    if (!key) continue;
    const known = distinct.get(key);
    const traced = { ...candidate, ...lineageOf(candidate) };
    distinct.set(key, known ? joinCandidates(known, traced) : traced);
  }
  return [...distinct.values()];
}

function lineageOf({ id, source, rootCandidateId, derivationFamily }: JoinedCandidate): CandidateLineage {
  return {
    sources: distinctTexts(source),
    rootCandidateIds: distinctTexts(rootCandidateId || id),
    derivationFamilies: distinctTexts(derivationFamily || source),
  };
}

function joinCandidates<Candidate extends JoinedCandidate>(known: Candidate, later: Candidate): Candidate {
  const rootCandidateIds = joinTexts(known.rootCandidateIds, later.rootCandidateIds);
  const derivationFamilies = joinTexts(known.derivationFamilies, later.derivationFamilies);
  const isConsensus = rootCandidateIds.length > 1 && derivationFamilies.length > 1;
  return {
    ...known,
    sources: joinTexts(known.sources, later.sources),
    rootCandidateIds,
    derivationFamilies,
    confidence: Math.max(known.confidence ?? 0, later.confidence ?? 0),
    score: Math.max(known.score ?? 0, later.score ?? 0) + Number(isConsensus),
    evidence: known.evidence || later.evidence || null,
    evidenceRef: known.evidenceRef ?? later.evidenceRef ?? null,
    ...(isConsensus && { source: 'candidate_consensus', reason: 'independent_candidate_agreement' }),
  };
}

function joinTexts(known: readonly string[] = [], later: readonly string[] = []): string[] {
  return distinctTexts(...known, ...later);
}

function distinctTexts(...texts: readonly (string | null | undefined)[]): string[] {
  return [...new Set(texts.flatMap((text) => text || []))];
}
