import { scoreOf } from '../../text/number-forms.ts';
import type { DocTypeDecision } from '../records/classification-records.ts';
import type { DocType } from './document-types.ts';

/** One rule that found a type on one page. */
export interface DocTypeCandidate {
  readonly type: DocType;
  readonly profileId?: string | null;
  /** The rule's name. */
  readonly signal: string;
  readonly matchedTerms: readonly string[];
  /** The rule's place among the rules, from 0. Without one it comes last. */
  readonly index?: number;
  /** From 1. */
  readonly page?: number;
}

/** Everything that speaks for one type. */
export interface DocTypeGroup {
  readonly type: DocType;
  readonly profileId: string | null;
  readonly index: number;
  readonly signals: readonly string[];
  readonly matchedTerms: readonly string[];
  readonly pages: readonly number[];
}

/** What an adjudicator chose among the types that have evidence. */
export type AdjudicatedDocType = DocType | { readonly type?: DocType | null; readonly confidence?: unknown };

export const DEFAULT_TYPE: DocType = 'Other';
/** A type that was chosen among several is never surer than one that nothing contests. */
export const ADJUDICATED_CONFIDENCE_CAP = 0.85;

const UNKNOWN_CONFIDENCE = 0.3;
const SINGLE_SIGNAL_CONFIDENCE = 0.9;
const CONTESTED_FALLBACK_CONFIDENCE = 0.55;

type Choice = Pick<DocTypeDecision, 'source' | 'reason' | 'confidence'> & { readonly group?: DocTypeGroup };

/**
 * The document's type. How much speaks for a type does not count: where several have evidence, the adjudicated
 * one is taken, and without an answer the one whose rule comes first.
 */
export function decideDocumentType(
  candidates: readonly DocTypeCandidate[],
  options: { readonly adjudicatedAnswer?: AdjudicatedDocType | null } = {},
): DocTypeDecision {
  const groups = groupCandidates(candidates);
  const { group, source, reason, confidence } = choose(groups, options.adjudicatedAnswer);
  return {
    version: 'v1',
    type: group?.type ?? DEFAULT_TYPE,
    profileId: group?.profileId ?? null,
    confidence: Number(confidence.toFixed(2)),
    source,
    reason,
    evidence: group ? { signals: group.signals, matchedTerms: group.matchedTerms } : null,
    contains: group ? findContainedParts(candidates, group.type) : [],
    alternatives: groups
      .filter((other) => other !== group)
      .map(({ type, profileId, signals, matchedTerms }) => ({ type, profileId, signals, matchedTerms })),
    contested: groups.length > 1,
    candidateCount: groups.length,
  };
}

/** The types that have evidence, in the order in which their first rules stand. */
export function groupCandidates(candidates: readonly DocTypeCandidate[]): DocTypeGroup[] {
  const types = distinct(candidates.map(({ type }) => type));
  return types
    .map((type): DocTypeGroup => {
      const own = candidates.filter((candidate) => candidate.type === type);
      return {
        type,
        profileId: own.find(({ profileId }) => profileId)?.profileId ?? null,
        index: own.reduce((first, { index = first }) => Math.min(first, index), Number.MAX_SAFE_INTEGER),
        signals: distinct(own.map(({ signal }) => signal)),
        matchedTerms: distinct(own.flatMap(({ matchedTerms }) => matchedTerms)),
        pages: distinct(own.map(pageOf)),
      };
    })
    .sort((left, right) => left.index - right.index);
}

/** Papers of another type that are bound in: pages on which their type is the only one. */
export function findContainedParts(
  candidates: readonly DocTypeCandidate[],
  primaryType: DocType,
): { readonly type: DocType; readonly pages: readonly number[] }[] {
  const typesByPage = new Map<number, Set<DocType>>();
  for (const candidate of candidates) {
    const page = pageOf(candidate);
    typesByPage.set(page, (typesByPage.get(page) ?? new Set()).add(candidate.type));
  }
  const pagesByType = new Map<DocType, number[]>();
  for (const [page, types] of [...typesByPage].sort(([left], [right]) => left - right)) {
    const [type, ...others] = types;
    if (!type || type === primaryType || others.length > 0) continue;
    pagesByType.set(type, [...(pagesByType.get(type) ?? []), page]);
  }
  return [...pagesByType].map(([type, pages]) => ({ type, pages }));
}

function choose(groups: readonly DocTypeGroup[], answer: AdjudicatedDocType | null | undefined): Choice {
  const [first, ...others] = groups;
  if (!first) return { source: 'no_evidence', reason: 'no_branch_matched', confidence: UNKNOWN_CONFIDENCE };
  if (others.length === 0) {
    const reason = 'only_one_type_has_evidence';
    return { group: first, source: 'single_signal', reason, confidence: SINGLE_SIGNAL_CONFIDENCE };
  }
  const { type, confidence } =
    typeof answer === 'string' ? { type: answer, confidence: null } : (answer ?? {});
  const adjudicated = groups.find((group) => group.type === type);
  if (adjudicated) {
    return {
      group: adjudicated,
      source: 'adjudicated',
      reason: 'adjudicated_among_evidenced_types',
      confidence: adjudicatedConfidence(confidence),
    };
  }
  return {
    group: first,
    source: 'cascade_order',
    reason: answer ? 'adjudicated_type_not_in_evidence' : 'contested_no_adjudicator',
    confidence: CONTESTED_FALLBACK_CONFIDENCE,
  };
}

export function adjudicatedConfidence(reported: unknown): number {
  const confidence = scoreOf(reported) ?? 0;
  return confidence > 0 ? Math.min(confidence, ADJUDICATED_CONFIDENCE_CAP) : ADJUDICATED_CONFIDENCE_CAP;
}

function pageOf({ page = 1 }: DocTypeCandidate): number {
  return page;
}

function distinct<Item>(items: readonly Item[]): Item[] {
  return [...new Set(items)];
}
