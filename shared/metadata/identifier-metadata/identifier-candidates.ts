import { wholeWords } from '../../text/word-patterns.ts';
import type { IdentifierItem, RejectedIdentifier } from '../records/identifier-records.ts';
import { CompactText } from './compact-text.ts';
import { canonicalizeIdentifier } from './identifier-canonicalizer.ts';
import type { IdentifierKey } from './identifier-keys.ts';
import { identifierPriorityForDocType } from './identifier-priorities.ts';
import {
  classifyIdentifierShape,
  type IdentifierShape,
  isLikelyFalsePositive,
  isLikelyIdentifierValue,
} from './identifier-screening.ts';
import {
  IDENTIFIER_MONTH_WORD_REGEX,
  looksLikeUrl,
  normalizeIdentifierValue,
  valueLooksDateLike,
} from './identifier-text.ts';
import { Surroundings } from './surroundings.ts';
import { hasValidVerhoeffChecksum } from './verhoeff.ts';

/** The pass that found a value. */
export type IdentifierSource =
  | 'identifier_signal'
  | 'identifier_repaired_text_signal'
  | 'identifier_context_shape'
  | 'unlabeled_identifier_context'
  | 'identifier_label_value'
  | 'identifier_repaired_label_value'
  | 'identifier_table_pair'
  | 'identifier_label_previous_line'
  | 'identifier_label_next_line';

/** An item before a second reader's text and its final score are known. */
export interface IdentifierCandidate
  extends Pick<
    IdentifierItem,
    | 'id'
    | 'value'
    | 'label'
    | 'confidence'
    | 'isPrimaryDocumentId'
    | 'rank'
    | 'checksumValid'
    | 'occurrenceCount'
  > {
  readonly key: IdentifierKey;
  readonly source: IdentifierSource;
  readonly evidence: string;
  readonly canonicalValue: string;
  readonly score: number;
  readonly shape: IdentifierShape;
  readonly contextStrength: NonNullable<IdentifierItem['contextStrength']> | null;
  readonly status: 'accepted' | 'needs_review';
}

/** A value that a pass proposes. */
export interface IdentifierProposal {
  readonly key: IdentifierKey;
  readonly label: string;
  readonly rawValue: string;
  /** The line or lines it was read from. */
  readonly evidence: string;
  readonly score: number;
  readonly source: IdentifierSource;
  readonly isPrimaryDocumentId?: boolean;
  readonly contextStrength?: IdentifierCandidate['contextStrength'];
}

/** One document while its identifiers are being read. */
export interface IdentifierReading {
  readonly text: string;
  /** Prepared once, since every candidate is counted in it. */
  readonly compactText: CompactText;
  readonly docType: string;
  /** In lower case. */
  readonly fileName: string;
  readonly isImmigrationNotice: boolean;
  readonly candidates: IdentifierCandidate[];
  /** Key and compact value of every candidate: the first pass to propose a value keeps it. */
  readonly seen: Set<string>;
  readonly rejected: RejectedIdentifier[];
}

const IMMIGRATION_WORDS = wholeWords('uscis|i-797|i797|citizenship and immigration|notice of action');
const PROSE_WORD = /\b[a-z]{3,}\b/;
const EXCLUSION_CODE = /\b(?:code-excl|excl)\d/i;

const EXPLICITLY_LABELED: ReadonlySet<IdentifierSource> = new Set<IdentifierSource>([
  'identifier_signal',
  'identifier_repaired_text_signal',
  'identifier_label_value',
  'identifier_repaired_label_value',
  'identifier_table_pair',
  'identifier_label_next_line',
]);
const ACCEPTED_CONFIDENCE = 0.6;

export function startIdentifierReading(text: string, docType: string, fileName: string): IdentifierReading {
  return {
    text,
    compactText: new CompactText(text),
    docType,
    fileName: fileName.trim().toLowerCase(),
    isImmigrationNotice: IMMIGRATION_WORDS.test(text),
    candidates: [],
    seen: new Set(),
    rejected: [],
  };
}

/** The gate that every proposed value passes: it becomes a candidate, or is refused with a reason, or is a repeat. */
export function addIdentifierCandidate(reading: IdentifierReading, original: IdentifierProposal): void {
  const proposal = rekeyByShape(original, reading);
  const { key, label, evidence, source, contextStrength = null } = proposal;
  const rawValue = normalizeIdentifierValue(proposal.rawValue);
  const { canonicalValue, compactValue } = canonicalizeIdentifier(rawValue, { label });

  const rejectedReason = findRejection(rawValue, canonicalValue, compactValue, proposal, reading.fileName);
  if (rejectedReason) {
    if (compactValue)
      reading.rejected.push({ key, label, value: rawValue, evidence, source, rejectedReason });
    return;
  }
  const identity = `${key}:${compactValue.toLowerCase()}`;
  if (reading.seen.has(identity)) return;
  reading.seen.add(identity);

  const shape = classifyIdentifierShape(canonicalValue, key);
  const checksumValid = shape === 'aadhaar_12_digit' ? hasValidVerhoeffChecksum(compactValue) : null;
  const occurrenceCount = reading.compactText.count(compactValue);
  const score = scoreCandidate(proposal, reading.docType, compactValue, checksumValid, occurrenceCount);
  const isCorroborated = occurrenceCount > 1 || checksumValid === true;
  const confidence = confidenceOf(score, source, contextStrength, isCorroborated);
  // What a number without a caption is for is a guess, unless the number itself tells.
  const isFarFetched = source === 'unlabeled_identifier_context' && !isCorroborated;
  const isAccepted = !isFarFetched && confidence >= ACCEPTED_CONFIDENCE && checksumValid !== false;
  reading.candidates.push({
    id: `${key}_${reading.candidates.length + 1}`,
    key,
    label,
    value: canonicalValue,
    confidence,
    evidence,
    source,
    canonicalValue,
    isPrimaryDocumentId: proposal.isPrimaryDocumentId === true,
    rank: proposal.isPrimaryDocumentId ? 1 : null,
    score,
    shape,
    checksumValid,
    occurrenceCount,
    contextStrength,
    status: isAccepted ? 'accepted' : 'needs_review',
  });
}

/** Some numbers say by their form that they are another kind than their caption. */
function rekeyByShape(proposal: IdentifierProposal, reading: IdentifierReading): IdentifierProposal {
  const value = normalizeIdentifierValue(proposal.rawValue).replaceAll(' ', '');
  // A person's number is printed NNN-NN-NNNN.
  if (proposal.key === 'tax_id' && /^\d{2}-\d{7}$/.test(value)) {
    return { ...proposal, key: 'ein', label: 'Employer Identification Number' };
  }
  const isReceipt = ['receipt_number', 'uscis_receipt_number', 'identity_reference'].includes(proposal.key);
  if (isReceipt && reading.isImmigrationNotice && /^[A-Z][A-Z0][A-Z]\d{10}$/.test(value)) {
    // OCR reads the O of the prefix as a zero.
    const rawValue = value.slice(0, 3).replace('0', 'O') + value.slice(3);
    return { ...proposal, key: 'uscis_receipt_number', label: 'USCIS Receipt Number', rawValue };
  }
  return proposal;
}

function findRejection(
  rawValue: string,
  canonicalValue: string,
  compactValue: string,
  { key, evidence, source }: IdentifierProposal,
  fileName: string,
): string | null {
  if (!isLikelyIdentifierValue(canonicalValue, key)) return 'identifier_shape_invalid';
  const isSeveralWords = rawValue.includes(' ');
  if (valueLooksDateLike(rawValue) || (isSeveralWords && IDENTIFIER_MONTH_WORD_REGEX.test(rawValue))) {
    return 'identifier_value_is_date';
  }
  if (isSeveralWords && PROSE_WORD.test(rawValue)) return 'identifier_value_is_prose';
  if (
    isLikelyFalsePositive(canonicalValue, new Surroundings(evidence), key) ||
    EXCLUSION_CODE.test(canonicalValue) ||
    looksLikeUrl(canonicalValue)
  ) {
    return 'identifier_local_false_positive';
  }
  // People name files after their numbers: that speaks against a number only when nothing else speaks for it.
  const isInFileName = [rawValue, compactValue].some((value) => fileName.includes(value.toLowerCase()));
  return source === 'unlabeled_identifier_context' && isInFileName ? 'identifier_matches_file_name' : null;
}

function scoreCandidate(
  { key, score: baseScore, source }: IdentifierProposal,
  docType: string,
  compactValue: string,
  checksumValid: boolean | null,
  occurrenceCount: number,
): number {
  let score = baseScore + identifierPriorityForDocType(key, docType) / 2;
  if (docType === 'Tax' && ['pan_number', 'tax_id', 'certificate_number'].includes(key)) score += 1;
  if (checksumValid !== null) score += checksumValid ? 1.5 : -0.75;
  if (occurrenceCount > 1) score += Math.min(1.5, (occurrenceCount - 1) / 2);
  if (EXPLICITLY_LABELED.has(source)) score += 1.5;
  // Masked, and so only a part of the number.
  if (/xxx/i.test(compactValue)) score -= 3;
  return Math.max(0, score);
}

function confidenceOf(
  score: number,
  source: IdentifierSource,
  contextStrength: IdentifierCandidate['contextStrength'],
  isCorroborated: boolean,
): number {
  const confidence = Math.min(1, Math.max(0.45, Number((score / 10).toFixed(2))));
  if (source !== 'unlabeled_identifier_context') return confidence;
  return Math.min(confidence, contextStrength === 'local' ? 0.86 : isCorroborated ? 0.82 : 0.72);
}
