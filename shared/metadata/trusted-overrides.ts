import { isRecord } from '../json/records.ts';
import { textOf } from '../text/text-forms.ts';
import type { Confirmed } from './notes.ts';
import type { Reading } from './records/reading.ts';
import { resolveTitleTrustDecision, type TitleTrustContext } from './titles/title-trust.ts';
import { evidenceKeys } from './trusted-metadata/review-provenance.ts';
import {
  TRUSTED_FIELD_KEYS,
  type TrustedFieldKey,
  type TrustedValue,
} from './trusted-metadata/trusted-values.ts';
import { normalizeTrustedMetadataContent, type TrustedFields } from './trusted-metadata.ts';
import {
  DECIDED_DATES,
  trustedDateDecision,
  trustedFinancialDecision,
  trustedIdentifierDecision,
  trustedLocationDecision,
  trustedOwnerDecision,
  trustedPartyDecision,
} from './trusted-overrides/trusted-decisions.ts';

const TRUSTED_SOURCE = 'trusted_metadata_v1';
const CONFIDENCE_FLOOR = 0.98;
const REVIEW_THRESHOLD = 0.85;
const DECISIONS = [
  'financialDecision',
  'dateDecision',
  'identifierDecision',
  'ownerDecision',
  'partyDecision',
  'locationDecision',
] as const;

export type TrustedOverrides = Readonly<Partial<Record<TrustedFieldKey, TrustedValue>>>;

export interface OverriddenExtraction<Extraction> {
  /** The given one itself when nothing was confirmed. */
  readonly extraction: Extraction;
  readonly applied: boolean;
  /** The fields that now hold a person's value, and no others. */
  readonly appliedFields: readonly TrustedFieldKey[];
}

export interface OverrideOptions {
  readonly now: Date;
  /** With less confidence the document asks for review. */
  readonly reviewThreshold?: number | null;
}

/** The confirmed values that win over a reading, or null. */
export function extractTrustedOverrides(content: Confirmed, now: Date): TrustedOverrides | null {
  const trusted = normalizeTrustedMetadataContent(content, now);
  if (!trusted?.active) return null;
  const overrides: Partial<Record<TrustedFieldKey, TrustedValue>> = {};
  for (const key of TRUSTED_FIELD_KEYS) {
    const entry = trusted.fields[key];
    const applies = key !== 'documentTitle' || shouldApplyTrustedDocumentTitleOverride(trusted.fields);
    if (entry && applies) overrides[key] = entry.value;
  }
  return Object.keys(overrides).length > 0 ? overrides : null;
}

/** A title that a person typed always applies; one that was merely sent along must stand on its own. */
export function shouldApplyTrustedDocumentTitleOverride(fields: TrustedFields): boolean {
  const title = fields.documentTitle;
  if (!title || !textOf(title.value).trim()) return false;
  const confirmed = (key: TrustedFieldKey): string => textOf(fields[key]?.value);
  const context = {
    source: title.source || TRUSTED_SOURCE,
    confidence: title.confidence ?? title.titleTrust?.confidence,
    documentSubtype: confirmed('documentSubtype'),
    providerName: confirmed('providerName'),
    ownerName: confirmed('ownerName'),
    fieldProvenance: title.provenance,
    titleEvidence: title.titleEvidence,
    titleTrust: title.titleTrust,
  } as TitleTrustContext;
  return resolveTitleTrustDecision(title.value, context).trusted;
}

/** Writes what a person confirmed into a fresh reading, and says of each field that a person decided it. */
export function applyTrustedOverridesToExtraction<Extraction extends object>(
  extraction: Extraction,
  content: Confirmed,
  options: OverrideOptions,
): OverriddenExtraction<Extraction> {
  const overrides = extractTrustedOverrides(content, options.now);
  const appliedFields = TRUSTED_FIELD_KEYS.filter((key) => overrides && key in overrides).filter(
    (key) => key !== 'primaryIdentifierValue' || !isMasked(overrides?.primaryIdentifierValue),
  );
  if (!isRecord(extraction) || appliedFields.length === 0)
    return { extraction, applied: false, appliedFields: [] };
  const confirmed = Object.fromEntries(appliedFields.map((key) => [key, overrides?.[key]]));
  const own = extraction as Reading;
  const settled = settleDecisions({ ...own, ...confirmed }, new Set(appliedFields));
  const title = appliedFields.includes('documentTitle') && confirmedTitle(content, options.now);
  const confidence = Math.max(settled.confidence ?? 0, CONFIDENCE_FLOOR);
  const threshold = options.reviewThreshold || REVIEW_THRESHOLD;
  const result = {
    ...settled,
    ...title,
    confidence,
    confirmedFields: appliedFields,
    readValues: {
      ...Object.fromEntries(appliedFields.map((key) => [key, own[key] ?? null])),
      ...(appliedFields.includes('primaryIdentifierValue') && {
        primaryIdentifierValue: own.primaryIdentifier?.value ?? null,
      }),
    },
    source: settled.source ? `${settled.source}+trusted_override` : 'trusted_override',
    needsReview: confidence < threshold || DECISIONS.some((key) => settled[key]?.reviewRequired === true),
  };
  return { extraction: result as unknown as Extraction, applied: true, appliedFields };
}

function settleDecisions(extraction: Reading, confirmed: ReadonlySet<string>): Reading {
  const settled: { -readonly [Member in keyof Reading]: Reading[Member] } = { ...extraction };
  if (confirmed.has('amount') || confirmed.has('currency'))
    settled.financialDecision = trustedFinancialDecision(extraction);
  if (DECIDED_DATES.some((date) => confirmed.has(date)))
    settled.dateDecision = trustedDateDecision(extraction, confirmed);
  if (confirmed.has('primaryIdentifierValue')) {
    const decision = trustedIdentifierDecision(extraction);
    settled.identifierDecision = decision;
    [settled.primaryIdentifier] = decision.items;
  }
  if (confirmed.has('ownerName')) settled.ownerDecision = trustedOwnerDecision(extraction);
  if (confirmed.has('primaryLocation')) settled.locationDecision = trustedLocationDecision(extraction);
  if (confirmed.has('parties')) {
    const decision = trustedPartyDecision(extraction);
    settled.partyDecision = decision;
    // The name that is shown is the parties'; the decision about the owner keeps the confirmed owner.
    settled.ownerName = decision.primaryDisplay;
  }
  return settled;
}

function confirmedTitle(content: Confirmed, now: Date): object {
  const entry = normalizeTrustedMetadataContent(content, now)?.fields.documentTitle;
  return {
    documentTitleSource: TRUSTED_SOURCE,
    documentTitleConfidence: 1,
    documentTitleTrust: entry?.titleTrust ?? null,
    documentTitleEvidence: evidenceKeys([
      ...(entry?.titleEvidence ?? []),
      ...(entry?.titleTrust?.evidence ?? []),
      ...(entry?.provenance?.userEdited ? ['user_edited_title'] : []),
    ]),
  };
}

/** A number that was saved while numbers were shown with their digits hidden. */
const isMasked = (value: unknown): boolean => /[*•]/.test(textOf(value));
