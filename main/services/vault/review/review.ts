import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import type { MetadataCore, TrustedMetadata } from '@korvano/shared/metadata/notes.ts';
import type { KnownValues } from '@korvano/shared/metadata/records/resolved-metadata.ts';
import type { MetadataFieldKey } from '@korvano/shared/metadata-field-registry/field-definitions.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { currencyOfSums, storedFormOf } from '../../readings/given-values.ts';

export const BY_REVIEW = 'manual_review';

/** Every field that a person reviews as one value. */
export const REVIEW_FIELD_KEYS = metadataFieldRegistry.reviewScalarFieldKeys;

export type SubmittedFields = Omit<MetadataCore, 'amount'> & { readonly amount?: number | null };

/** What the person says of a document, and what was stored before. */
export interface Review {
  /** The time of the save. */
  readonly savedAt: string;
  /** The person has looked at the document, and not only answered for the submitted fields. */
  readonly isWhole: boolean;
  /** The fields that the person confirms, corrects or, with null, clears; each in the form in which it is stored. */
  readonly submitted: SubmittedFields;
  /** How each value came about, by field. */
  readonly provenance: JsonRecord;
  /** The document with these values in its columns. */
  readonly approved: DocumentListRecord;
  /** The stored core before the save. */
  readonly core: MetadataCore;
  /** What was confirmed before the save. */
  readonly confirmed: NonNullable<TrustedMetadata['fields']>;
}

/**
 * What a save changes of the review fields, and no others: one that was only sent along says nothing, and neither does a
 * value that nobody can read.
 */
export function submittedFieldsOf(updates: JsonRecord, known: KnownValues): SubmittedFields {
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
  submitted: SubmittedFields,
  { known, confirmed }: Pick<Review, 'confirmed'> & { readonly known: KnownValues },
): JsonRecord {
  const given = membersOf(updates['fieldProvenance']);
  const originOf = (key: MetadataFieldKey) => {
    if (valueText(submitted[key]) !== known[key]) return ENTERED;
    const { provenance, value } = confirmed[key] ?? {};
    return provenance ?? { userEdited: true, reviewAction: value ? BY_REVIEW : FOUND_RIGHT };
  };
  const fields = REVIEW_FIELD_KEYS.filter((key) => key in submitted);
  return Object.fromEntries(fields.map((key) => [key, given[key] ?? originOf(key)]));
}

/** The text of a value; 0 is one. */
export const valueText = (value: unknown): string => (value === false ? '' : textOf(value).trim());

export const isSubmitted = ({ submitted }: Review, key: string): boolean => key in submitted;

/** What was sent, else the first of the fallbacks that says something, else what was confirmed before; may be blank. */
export function reviewedValue(review: Review, key: MetadataFieldKey, ...fallbacks: unknown[]): string {
  if (isSubmitted(review, key)) return valueText(review.submitted[key]);
  return [...fallbacks, review.confirmed[key]?.value].map(valueText).find(Boolean) ?? '';
}
