import { numberOf } from '../text/number-forms.ts';
import { cleanText, textOf } from '../text/text-forms.ts';
import { canonicalFactKey } from './canonical-fact-key.ts';
import {
  type CanonicalIdentifierReason,
  type IdentifierRole,
  resolveCanonicalIdentifier,
} from './identifier-metadata/canonical-identifier.ts';

/** A fact as an extraction or the store holds it; either may name its key and its evidence in its own way. */
export interface MergeableFact {
  readonly id?: string | null;
  readonly factKey?: string | null;
  readonly key?: string | null;
  readonly label?: string | null;
  readonly value?: string | null;
  readonly normalizedValue?: string | null;
  readonly category?: string | null;
  readonly confidence?: number | null;
  readonly evidenceQuote?: string | null;
  readonly evidence?: string | null;
  readonly pageNumber?: number | null;
  readonly source?: string | null;
  readonly status?: string | null;
  readonly createdAt?: string | null;
}

/** What the merge adds to a fact. */
export interface FactCanonicalization {
  readonly canonicalizationReason?: 'canonical_fact_key' | CanonicalIdentifierReason;
  readonly canonicalizationConfidence?: number;
  readonly identifierRole?: IdentifierRole;
  /** The ids of every fact that this one stands for. */
  readonly mergedSourceIds?: readonly string[];
}

export type CanonicalFact<Fact extends MergeableFact> = Fact & FactCanonicalization;

/** The document that the facts are about, as far as it tells identifiers apart. */
export interface IdentifierContext {
  readonly docType?: string | null;
  readonly documentSubtype?: string | null;
  readonly documentTitle?: string | null;
  readonly providerName?: string | null;
}

const LONGEST_COMPARED_VALUE = 220;

/** How far a source is trusted, told by a part of its name; the first that fits decides. */
const SOURCE_RANKS: readonly (readonly [rank: number, names: RegExp])[] = [
  [5, /manual|user|review/],
  [4, /trusted/],
  [3, /deterministic|heuristic|pattern|layout/],
  [2, /model|local_ai|cloud|extraction/],
];
const STATUS_RANK: Readonly<Record<string, number>> = {
  accepted: 5,
  reviewed: 5,
  needs_review: 3,
  extracted: 2,
  rejected: 0,
};
const UNKNOWN_RANK = 1;

/**
 * Gives every fact its stored key and joins those that then say the same. A joined fact keeps the id and the
 * evidence of its strongest source together, since evidence is sealed under its fact's id.
 */
export function canonicalizeAndMergeDocumentFacts<Fact extends MergeableFact>(
  facts: readonly Fact[] | null | undefined,
  context: IdentifierContext = {},
): CanonicalFact<Fact>[] {
  const unmerged: CanonicalFact<Fact>[] = [];
  const merged = new Map<string, CanonicalFact<Fact>>();
  for (const fact of facts ?? []) {
    const canonical = canonicalizeDocumentFact(fact, context);
    const signature = mergeSignature(canonical);
    const earlier = signature && merged.get(signature);
    if (!signature) unmerged.push(canonical);
    else if (earlier) merged.set(signature, mergeFactPair(earlier, canonical));
    else merged.set(signature, { ...canonical, mergedSourceIds: idsOf(canonical) });
  }
  return [...unmerged, ...merged.values()];
}

export function canonicalizeDocumentFact<Fact extends MergeableFact>(
  fact: Fact,
  context: IdentifierContext = {},
): CanonicalFact<Fact> {
  if (!isIdentifier(fact)) {
    const key = canonicalFactKey(fact);
    if (!key || key === keyOf(fact)) return { ...fact };
    return { ...fact, factKey: key, key, canonicalizationReason: 'canonical_fact_key' };
  }
  const { storageKey, compactValue, role, reason, confidence } = resolveCanonicalIdentifier(fact, context);
  return {
    ...fact,
    factKey: storageKey,
    key: storageKey,
    normalizedValue: compactValue.toLowerCase(),
    identifierRole: role,
    canonicalizationReason: reason,
    canonicalizationConfidence: confidence,
  };
}

/** 5 for what a person entered, down to 1 for a label that says nothing. */
export function sourceRank(source: unknown): number {
  const label = textOf(source).toLowerCase();
  return SOURCE_RANKS.find(([, names]) => names.test(label))?.[0] ?? UNKNOWN_RANK;
}

/** 1 when the left fact is the stronger one, -1 when the right one is, 0 when neither. */
export function compareRank(left: MergeableFact, right: MergeableFact): -1 | 0 | 1 {
  const [leftRank, rightRank] = [rankOf(left), rankOf(right)];
  for (const [index, value] of leftRank.entries()) {
    const other = rightRank[index] ?? '';
    if (value !== other) return value > other ? 1 : -1;
  }
  return 0;
}

/** The fact that stands for both: the stronger one, with what only the other one knows. */
export function mergeFactPair<Fact extends MergeableFact>(
  left: CanonicalFact<Fact>,
  right: CanonicalFact<Fact>,
): CanonicalFact<Fact> {
  const [winner, loser] = compareRank(left, right) >= 0 ? [left, right] : [right, left];
  return {
    ...winner,
    mergedSourceIds: [...new Set([...idsOf(left), ...idsOf(right)])],
    evidenceQuote: winner.evidenceQuote || winner.evidence || loser.evidenceQuote || loser.evidence,
    evidence: winner.evidence || winner.evidenceQuote || loser.evidence || loser.evidenceQuote,
    pageNumber: winner.pageNumber ?? loser.pageNumber,
    createdAt: earlierOf(left.createdAt, right.createdAt),
    label: winner.label || loser.label,
    value: winner.value || loser.value,
  };
}

/** Of two times as text, the earlier; an absent one is none. */
function earlierOf(
  one: string | null | undefined,
  other: string | null | undefined,
): string | null | undefined {
  if (!one || !other) return one || other;
  return one < other ? one : other;
}

/** Facts with one signature would meet on the store's unique key. Empty when the fact stands alone. */
function mergeSignature(fact: CanonicalFact<MergeableFact>): string {
  if (!isIdentifier(fact)) {
    const key = keyOf(fact).toLowerCase();
    const value = comparedValue(fact.normalizedValue || fact.value);
    return key && value && `fact:${key}:${value}`;
  }
  // A father's number and a nominee's stay apart even when they read alike.
  const relative = fact.identifierRole === 'related_party' ? cleanText(fact.label).toLowerCase() : '';
  return `${keyOf(fact)}:${fact.normalizedValue || textOf(fact.value)}:${relative}`;
}

function rankOf(fact: MergeableFact): readonly (number | string)[] {
  const status = textOf(fact.status).toLowerCase();
  const statusRank = Object.hasOwn(STATUS_RANK, status) ? STATUS_RANK[status] : undefined;
  return [
    sourceRank(fact.source),
    statusRank ?? UNKNOWN_RANK,
    numberOf(fact.confidence) ?? -1,
    textOf(fact.id),
  ];
}

const comparedValue = (value: unknown): string =>
  cleanText(value).toLowerCase().slice(0, LONGEST_COMPARED_VALUE);
const keyOf = (fact: MergeableFact): string => textOf(fact.factKey || fact.key).trim();
const isIdentifier = (fact: MergeableFact): boolean => textOf(fact.category).toLowerCase() === 'identifier';
const idsOf = (fact: CanonicalFact<MergeableFact>): readonly string[] =>
  fact.mergedSourceIds ?? (fact.id ? [fact.id] : []);
