import { textOf } from '../../text/text-forms.ts';
import type { IdentifierItem, IdentifierSignals } from '../records/identifier-records.ts';
import { addCaptionedIdentifierCandidates } from './captioned-identifiers.ts';
import { CompactText } from './compact-text.ts';
import { addContextualShapeIdentifierCandidates } from './contextual-shapes.ts';
import {
  type IdentifierCandidate,
  type IdentifierReading,
  startIdentifierReading,
} from './identifier-candidates.ts';
import { enrichIdentifierFamily } from './identifier-family-resolver.ts';
import { classifyIdentifierShape } from './identifier-screening.ts';
import { readIdentifierSegments } from './identifier-segments.ts';
import { compactIdentifierValue } from './identifier-text.ts';
import { addLabeledPatternCandidates } from './labeled-patterns.ts';
import { addNamedNumbers } from './named-numbers.ts';
import { Surroundings } from './surroundings.ts';
import { addTaxpayerNumber } from './taxpayer-numbers.ts';
import {
  addUnlabeledIdentifierCandidates,
  isUnlabeledIdentifierFalsePositive,
} from './unlabeled-identifiers.ts';

export interface IdentifierSignalOptions {
  readonly rawText?: unknown;
  /** A second reader's text: a value that it holds too is confirmed. */
  readonly comparisonText?: unknown;
  readonly docType?: string;
  /** The file name. */
  readonly originalName?: string;
  readonly maxIdentifiers?: number;
  readonly maxChars?: number;
}

const DEFAULT_MAX_IDENTIFIERS = 6;
const DEFAULT_MAX_CHARS = 120_000;
const MAX_REJECTED = 12;

const CONFIRMED_SCORE = 1.2;
const SHORTEST_CONFIRMED_VALUE = 5;
const CLOSE_SCORES = 0.75;
const ACCEPTED_CONFIDENCE = 0.6;
const NEAR_EVIDENCE_CONFIDENCE = 0.75;

/** They know a number by what stands around it. */
const UNCAPTIONED: ReadonlySet<string> = new Set([
  'unlabeled_identifier_context',
  'identifier_context_shape',
]);
const FORMER_NUMBER =
  /\b(?:previous(?:ly)?|old|former(?:ly)?)\b[^\d,;]{0,25}\b(?:passport|policy|licen[cs]e|permit|card|account)\b[^\d]{0,12}$/i;
/** A shop's bills, numbered by the year. */
const RUNNING_NUMBER = /^[a-z]{2,5}[/-](?:20)?\d{2}[/-]\d{3,6}$/i;

/** Reads a document's identifiers from its text, best first. */
export function extractIdentifierSignals(options: IdentifierSignalOptions): IdentifierSignals {
  const { docType = 'Other', originalName = '', maxIdentifiers = DEFAULT_MAX_IDENTIFIERS } = options;
  const text = textOf(options.rawText).slice(0, options.maxChars || DEFAULT_MAX_CHARS);
  const reading = startIdentifierReading(text, docType, textOf(originalName));
  const segments = readIdentifierSegments(text);
  addLabeledPatternCandidates(reading, segments, maxIdentifiers);
  addTaxpayerNumber(reading, segments);
  addNamedNumbers(reading);
  addContextualShapeIdentifierCandidates(reading, segments);
  addUnlabeledIdentifierCandidates(reading, segments);
  addCaptionedIdentifierCandidates(reading, segments);
  addIdentityFallback(reading);

  const candidates = withoutRunningNumbers(reading.candidates.filter((one) => !isFormerNumber(one)));
  const comparison = new CompactText(options.comparisonText);
  const items = selectBest(candidates, maxIdentifiers).map((candidate) =>
    finishItem(candidate, docType, comparison),
  );
  return {
    items,
    candidateCount: candidates.length,
    rejected: reading.rejected.slice(0, MAX_REJECTED),
    ambiguous: areScoresClose(items),
    reviewRequired: items.some(({ status }) => status !== 'accepted'),
  };
}

/** Whether the best two items score too close to tell them apart. */
export function areScoresClose(items: readonly Pick<IdentifierItem, 'score'>[]): boolean {
  const [first, second] = items;
  return (
    first !== undefined &&
    second !== undefined &&
    Math.abs((first.score ?? 0) - (second.score ?? 0)) <= CLOSE_SCORES
  );
}

/** The first word in capitals and digits, for an identity document on which nothing else was found. */
function addIdentityFallback(reading: IdentifierReading): void {
  if (reading.docType !== 'Identity' || reading.candidates.length > 0) return;
  const word = /\b[A-Z0-9]{6,14}\b/.exec(reading.text)?.[0];
  if (!word || !/[A-Z]/.test(word)) return;
  if (isUnlabeledIdentifierFalsePositive(word, new Surroundings(reading.text))) return;
  reading.candidates.push({
    id: 'identity_reference_1',
    key: 'identity_reference',
    label: 'Identity Reference',
    value: word,
    canonicalValue: word,
    confidence: 0.55,
    evidence: 'Generic identity token',
    source: 'identifier_signal',
    isPrimaryDocumentId: false,
    rank: null,
    score: 4,
    shape: classifyIdentifierShape(word),
    checksumValid: null,
    occurrenceCount: 0,
    contextStrength: null,
    status: 'needs_review',
  });
}

/** "Previously travelled on passport No. KE0009182": another paper had it. */
function isFormerNumber({ evidence, value }: IdentifierCandidate): boolean {
  return FORMER_NUMBER.test(evidence.slice(0, Math.max(0, evidence.indexOf(value))));
}

/** A bill's number identifies a document only when nothing else does. */
function withoutRunningNumbers(candidates: readonly IdentifierCandidate[]): readonly IdentifierCandidate[] {
  const others = candidates.filter(
    ({ key, source, value }) =>
      source !== 'identifier_label_next_line' ||
      (key !== 'invoice_number' && key !== 'receipt_number') ||
      !RUNNING_NUMBER.test(value),
  );
  return others.length > 0 ? others : candidates;
}

/** The best candidates, each value once and none that is only the tail of another. */
function selectBest(candidates: readonly IdentifierCandidate[], count: number): IdentifierCandidate[] {
  // Words around a number say less than its caption.
  const named = new Set(
    candidates
      .filter(({ source }) => !UNCAPTIONED.has(source))
      .map(({ canonicalValue }) => compactIdentifierValue(canonicalValue)),
  );
  const ranked = candidates
    .filter(
      ({ source, canonicalValue }) =>
        source !== 'unlabeled_identifier_context' || !named.has(compactIdentifierValue(canonicalValue)),
    )
    .toSorted((left, right) => right.score - left.score || right.confidence - left.confidence)
    .map((candidate) => ({ candidate, compact: compactIdentifierValue(candidate.canonicalValue) }));
  const isTail = ({ candidate, compact }: (typeof ranked)[number]) =>
    ranked.some(
      (other) =>
        other.candidate.key === candidate.key &&
        other.candidate.score >= candidate.score &&
        other.compact.length > compact.length &&
        other.compact.includes(compact),
    );
  const kept = new Map<string, IdentifierCandidate>();
  for (const entry of ranked) {
    if (kept.size >= count) break;
    if (!kept.has(entry.compact) && !isTail(entry)) kept.set(entry.compact, entry.candidate);
  }
  return [...kept.values()];
}

function finishItem(
  candidate: IdentifierCandidate,
  docType: string,
  comparison: CompactText,
): IdentifierItem {
  const { evidence, label, canonicalValue, score, confidence, source, status } = candidate;
  const { length } = compactIdentifierValue(canonicalValue);
  const crossReaderConfirmed = length >= SHORTEST_CONFIRMED_VALUE && comparison.includes(canonicalValue);
  const item = {
    ...candidate,
    rawValue: canonicalValue,
    score: crossReaderConfirmed ? score + CONFIRMED_SCORE : score,
    crossReaderConfirmed,
    reason: reasonOf(source, confidence, status),
  };
  return enrichIdentifierFamily(item, { docType, evidence, label });
}

function reasonOf(
  source: IdentifierCandidate['source'],
  confidence: number,
  status: IdentifierCandidate['status'],
): string {
  if (source !== 'unlabeled_identifier_context') {
    return confidence >= ACCEPTED_CONFIDENCE ? 'labeled_identifier_pattern' : 'weak_identifier_signal';
  }
  return status === 'needs_review' || confidence < NEAR_EVIDENCE_CONFIDENCE
    ? 'unlabeled_identifier_needs_local_evidence'
    : 'unlabeled_identifier_context';
}
