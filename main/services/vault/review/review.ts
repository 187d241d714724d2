import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { isRecord, type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { currencyOfSums, type KnownValues, storedFormOf } from '../../readings/given-values.ts';

export const BY_REVIEW = 'manual_review';

/** Every field that a person reviews as one value. */
export const REVIEW_FIELD_KEYS = metadataFieldRegistry.reviewScalarFieldKeys;

/** What the person says of a document, and what was stored before. */
export interface Review {
  /** The time of the save. */
  readonly savedAt: string;
  /** The person has looked at the document, and not only answered for the submitted fields. */
  readonly isWhole: boolean;
  /** The fields that the person confirms, corrects or, with null, clears; each in the form in which it is stored. */
  readonly submitted: JsonRecord;
  /** How each value came about, by field. */
  readonly provenance: JsonRecord;
  /** The document with these values in its columns. */
  readonly approved: DocumentListRecord;
  /** The content of `metadata_core_v1` before the save. */
  readonly core: JsonRecord;
  /** The fields of `trusted_metadata_v1` before the save. */
  readonly confirmed: JsonRecord;
}

/**
 * What a save changes of the review fields, and no others: one that was only sent along says nothing, and neither does a
 * value that nobody can read.
 */
export function submittedFieldsOf(updates: JsonRecord, known: KnownValues): JsonRecord {
  const provenance = membersOf(updates['fieldProvenance']);
  const isOnlySentAlong = (key: string) => membersOf(provenance[key])['userEdited'] === false;
  const currency = currencyOfSums(updates, known);
  const submitted = REVIEW_FIELD_KEYS.filter((key) => updates[key] !== undefined && !isOnlySentAlong(key))
    .map((key) => [key, storedFormOf(key, updates[key], { currency, known })] as const)
    .filter(([, value]) => value !== undefined);
  return Object.fromEntries(submitted);
}

/** How a value came to be the person's that they only found right as it was read. */
export const FOUND_RIGHT = 'found_right';

/** The origin of what a person entered, or answered when they were asked. */
export const ENTERED = { userEdited: true, reviewAction: BY_REVIEW } as const;

/** A value that came without a word on its origin is the person's own; one that stood there before keeps the origin it had. */
export function provenanceOfReview(
  updates: JsonRecord,
  submitted: JsonRecord,
  { known, confirmed }: Pick<Review, 'confirmed'> & { readonly known: KnownValues },
): JsonRecord {
  const given = membersOf(updates['fieldProvenance']);
  const originOf = (key: string) => {
    if (valueText(submitted[key]) !== known[key]) return ENTERED;
    const earlier = membersOf(confirmed[key]);
    return (
      earlier['provenance'] ?? { userEdited: true, reviewAction: earlier['value'] ? BY_REVIEW : FOUND_RIGHT }
    );
  };
  return Object.fromEntries(Object.keys(submitted).map((key) => [key, given[key] ?? originOf(key)]));
}

/** The text of a value; 0 is one. */
export const valueText = (value: unknown): string => (value === false ? '' : textOf(value).trim());

export const isSubmitted = ({ submitted }: Review, key: string): boolean => key in submitted;

/** What was sent, else the first of the fallbacks that says something, else what was confirmed before; may be blank. */
export function reviewedValue(review: Review, key: string, ...fallbacks: readonly unknown[]): string {
  if (isSubmitted(review, key)) return valueText(review.submitted[key]);
  const confirmed = review.confirmed[key];
  return [...fallbacks, isRecord(confirmed) ? confirmed['value'] : null].map(valueText).find(Boolean) ?? '';
}
