import { effectiveAlertDate } from '../expiry/expiry-policy.ts';
import { requiresExpiryTracking } from './action-collections.ts';
import type { Category } from './category-keywords.ts';
import type { ClassifiedDocument } from './classified-document.ts';

/** From `autoAccept` on a document is filed without asking, from `suggested` on its category is proposed. */
export const CONFIDENCE_POLICY = { autoAccept: 0.85, suggested: 0.62, highBand: 0.82 } as const;

export interface LabelAlternative {
  readonly labelKey: Category;
  readonly labelName: string;
  readonly confidence: number;
  readonly matchedRules: readonly string[];
}

/** Why a document is where it is; stored with each of its filings. */
export interface ClassificationReason {
  readonly matchedRules: readonly string[];
  readonly ruleScore: number;
  readonly metadataScore: number;
  readonly extractionScore: number;
  readonly semanticScore: 0;
  readonly finalConfidence: number;
  readonly alternatives: readonly LabelAlternative[];
  /** What the rules would have liked to know. */
  readonly missingSignals: readonly string[];
  /** All of it in a sentence. */
  readonly decisionSummary: string;
  /** A person's decision on the category, which stands above the rules. */
  readonly userOverride?: UserLabelDecision;
}

/** A category as it is stored of a document. */
export interface RuleLabel {
  readonly labelKey: Category;
  readonly labelName: string;
  readonly status: 'accepted' | 'suggested';
  readonly confidence: number;
  readonly source: 'rule';
  readonly reasonJson: ClassificationReason;
}

/** A person's verdict on a category. */
export interface UserLabelDecision {
  readonly status: string;
  readonly labelKey: string;
  readonly labelName: string;
}

export interface RuleClassification {
  readonly category: Category | 'other';
  readonly autoAccepted: boolean;
  readonly suggested: boolean;
  readonly finalConfidence: number;
  /** The built-in collections that the document belongs in. */
  readonly membershipSlugs: readonly string[];
  readonly label?: RuleLabel;
  readonly reason: ClassificationReason;
  readonly userOverrideApplied: boolean;
}

const READABLE_TEXT_LENGTH = 120;
const LEAST_EXTRACTION_CONFIDENCE = 0.6;

export function computeMissingSignals(document: ClassifiedDocument): string[] {
  const missing: readonly (readonly [signal: string, isMissing: boolean])[] = [
    ['document type', !hasDocType(document)],
    ['provider', !document.providerName],
    ['readable text', (document.rawText?.trim().length ?? 0) < READABLE_TEXT_LENGTH],
    ['extraction confidence', !((document.extractionConfidence ?? 0) >= LEAST_EXTRACTION_CONFIDENCE)],
    ['expiry date', effectiveAlertDate(document) === null && requiresExpiryTracking(document)],
  ];
  return missing.filter(([, isMissing]) => isMissing).map(([signal]) => signal);
}

/** How much is known of the document, from 0 to 1. */
export function computeMetadataScore(document: ClassifiedDocument): number {
  const parts: readonly (readonly [weight: number, isKnown: unknown])[] = [
    [0.22, document.providerName],
    [0.22, document.docType && document.docType.toLowerCase() !== 'other'],
    [0.18, document.issueDate],
    [0.24, document.expiryDate || document.renewalDate],
    [0.14, (document.rawText?.trim().length ?? 0) > READABLE_TEXT_LENGTH],
  ];
  return clamp(
    parts.reduce((sum, [weight, isKnown]) => (isKnown ? sum + weight : sum), 0),
    0,
    1,
  );
}

export function buildDecisionSummary(decision: {
  readonly category: string;
  readonly confidence: number;
  readonly matchedRules: readonly string[];
  readonly missingSignals: readonly string[];
}): string {
  const { category, confidence, missingSignals } = decision;
  const tail = missingSignals.length > 0 ? ` Missing signals: ${missingSignals.join(', ')}.` : '';
  if (category === 'other' || confidence < CONFIDENCE_POLICY.suggested)
    return `No trusted category yet because the available evidence is weak.${tail}`;
  const label = toTitleCase(category);
  const [primaryRule] = decision.matchedRules;
  const because = primaryRule ? ` because ${primaryRule}` : '';
  return confidence >= CONFIDENCE_POLICY.autoAccept
    ? `Auto-filed as ${label}${because}.${tail}`
    : `Suggested ${label} for review${because}.${tail}`;
}

/** The words of a slug, each with a capital. */
export function toTitleCase(slug: string): string {
  return slug
    .split('-')
    .filter(Boolean)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
}

export function clamp(value: number, least: number, most: number): number {
  return Math.min(most, Math.max(least, value));
}

const hasDocType = ({ docType }: ClassifiedDocument): boolean =>
  !['', 'other'].includes(docType?.trim().toLowerCase() ?? '');
