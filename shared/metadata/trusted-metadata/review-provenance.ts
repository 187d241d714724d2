import { isRecord, type JsonRecord, membersOf } from '../../json/records.ts';
import { numberOf } from '../../text/number-forms.ts';
import { textOf, trimCharacters } from '../../text/text-forms.ts';

const MAX_EVIDENCE_KEYS = 12;
const LONGEST_ACTION = 80;
const LONGEST_FIELD_KEY = 80;

/** How a value came to be confirmed; only what was given is there. */
export interface TrustedFieldProvenance {
  readonly reviewAction?: string;
  readonly userEdited?: boolean;
  readonly confidence?: number;
  readonly titleEvidence?: readonly string[];
  readonly titleTrust?: Omit<TrustedTitleTrust, 'confidence'>;
}

export interface TrustedTitleTrust {
  readonly trusted: boolean;
  readonly reason: string | null;
  readonly evidence: readonly string[];
  readonly confidence: number | null;
}

/** A field that a person marked as not on the document. */
export interface TrustedFieldState {
  readonly state: 'not_present';
  readonly updatedAt: string;
  readonly source: string;
  readonly note: string | null;
}

/** Short keys of what speaks for a title, such as `user_edited_title`. */
export function evidenceKeys(value: unknown): string[] {
  return (Array.isArray(value) ? value : [])
    .map((item) =>
      trimCharacters(
        textOf(item)
          .trim()
          .toLowerCase()
          .replace(/[^a-z0-9_]+/g, '_'),
        '_',
      ),
    )
    .filter(Boolean)
    .slice(0, MAX_EVIDENCE_KEYS);
}

export function titleTrustOf(value: unknown): TrustedTitleTrust | undefined {
  if (!isRecord(value)) return undefined;
  return {
    trusted: Boolean(value.trusted),
    reason: textOf(value.reason).trim() || null,
    evidence: evidenceKeys(value.evidence),
    confidence: numberOf(value.confidence),
  };
}

export function provenanceOf(value: unknown): TrustedFieldProvenance | undefined {
  const given = membersOf(value);
  const reviewAction = textOf(given.reviewAction || given.action)
    .trim()
    .slice(0, LONGEST_ACTION);
  const confidence = clampedConfidence(given.confidence);
  const titleEvidence = evidenceKeys(given.titleEvidence);
  const titleTrust = titleTrustOf(given.titleTrust);
  const provenance: TrustedFieldProvenance = {
    ...(reviewAction && { reviewAction }),
    ...('userEdited' in given && { userEdited: Boolean(given.userEdited) }),
    ...(confidence !== undefined && { confidence }),
    ...(titleEvidence.length > 0 && { titleEvidence }),
    ...(titleTrust && {
      titleTrust: { trusted: titleTrust.trusted, reason: titleTrust.reason, evidence: titleTrust.evidence },
    }),
  };
  return Object.keys(provenance).length > 0 ? provenance : undefined;
}

export function clampedConfidence(value: unknown): number | undefined {
  const known = numberOf(value);
  return known === null ? undefined : Math.min(1, Math.max(0, known));
}

/** The states that mean something; whatever was left out comes from the record that holds them. */
export function fieldStatesOf(
  value: unknown,
  given: { readonly updatedAt: string; readonly source: string },
): Record<string, TrustedFieldState> {
  // A map, since a key may be any word, __proto__ too.
  const states = new Map<string, TrustedFieldState>();
  for (const [name, entry] of Object.entries(membersOf(value))) {
    const key = name
      .trim()
      .replace(/^missing_/, '')
      .replace(/\W/g, '')
      .slice(0, LONGEST_FIELD_KEY);
    const record: JsonRecord = isRecord(entry) ? entry : { state: entry };
    if (!key || textOf(record.state).trim().toLowerCase() !== 'not_present') continue;
    states.set(key, {
      state: 'not_present',
      updatedAt: textOf(record.updatedAt).trim() || given.updatedAt,
      source: textOf(record.source).trim() || given.source,
      note: textOf(record.note).trim() || null,
    });
  }
  return Object.fromEntries(states);
}
