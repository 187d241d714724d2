import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { isRecord, type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';

export const BY_REVIEW = 'manual_review';

/** Every field that a person reviews as one value. */
export const REVIEW_FIELD_KEYS = metadataFieldRegistry.reviewScalarFieldKeys;

/** What the person sent, and what was stored before. */
export interface Review {
  /** The time of the save. */
  readonly savedAt: string;
  /** The review fields that were sent, and no others; a blank one clears its field. */
  readonly submitted: JsonRecord;
  /** How each value came about, by field. */
  readonly provenance: JsonRecord;
  /** The document with its reviewed columns. */
  readonly approved: DocumentRecord;
  /** The content of `metadata_core_v1` before the save. */
  readonly core: JsonRecord;
  /** The fields of `trusted_metadata_v1` before the save. */
  readonly confirmed: JsonRecord;
}

/** The review fields that the updates hold. A blank one is among them when the person stands behind it. */
export function submittedFieldsOf(updates: JsonRecord): JsonRecord {
  const isOnlySentAlong = (key: string) =>
    membersOf(membersOf(updates['fieldProvenance'])[key])['userEdited'] === false;
  const keys = REVIEW_FIELD_KEYS.filter(
    (key) => updates[key] !== undefined && (valueText(updates[key]) || !isOnlySentAlong(key)),
  );
  return Object.fromEntries(keys.map((key) => [key, updates[key] === false ? null : updates[key]]));
}

/** A value that came without a word on its origin is the person's own. */
export function provenanceOfReview(updates: JsonRecord, submitted: JsonRecord): JsonRecord {
  const edited = { userEdited: true, reviewAction: BY_REVIEW };
  return {
    ...Object.fromEntries(Object.keys(submitted).map((key) => [key, edited])),
    ...membersOf(updates['fieldProvenance']),
  };
}

/** The text of a value; 0 is one. */
export const valueText = (value: unknown): string => (value === false ? '' : textOf(value).trim());

export const isSubmitted = ({ submitted }: Review, key: string): boolean => key in submitted;

/** Whether the person stands behind what was sent of the field, a blank included. */
export function isClaimed(review: Review, key: string): boolean {
  return isSubmitted(review, key) && membersOf(review.provenance[key])['userEdited'] !== false;
}

/** What was sent, else the first of the fallbacks that says something, else what was confirmed before; may be blank. */
export function reviewedValue(review: Review, key: string, ...fallbacks: readonly unknown[]): string {
  if (isSubmitted(review, key)) return valueText(review.submitted[key]);
  const confirmed = review.confirmed[key];
  return [...fallbacks, isRecord(confirmed) ? confirmed['value'] : null].map(valueText).find(Boolean) ?? '';
}

/** What the stored core says of a field. The identifier stands in a record of its own. */
export function coreValue({ core }: Review, key: string): unknown {
  const identifier = membersOf(core['primaryIdentifier']);
  if (key === 'primaryIdentifierValue') return identifier['value'] || core[key];
  if (key === 'primaryIdentifierLabel') return identifier['label'] || core[key];
  if (key === 'primaryLocation')
    return core[key] || membersOf(membersOf(core['locationDecision'])['selected'])['value'];
  return core[key];
}
