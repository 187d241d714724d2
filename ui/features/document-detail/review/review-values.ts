/*
 * Builds the values that a review sends for a document. `buildReviewFormValues` reads the present
 * ones, `buildReviewSavePayload` lays the reviewed rows over them, and `buildConfirmation` sends
 * the document's own rows down that same path. For each row `resolveReviewFieldKey` names a field;
 * a row that names none, or that may not replace what its field holds, becomes a custom detail
 * instead. Provenance then says of every field whether a row spoke of it.
 */
import type { CustomMetadataRow, DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { ReviewProvenance } from '@korvano/shared/bridge/document-review.ts';
import type { MetadataFieldKey } from '@korvano/shared/metadata-field-registry/field-definitions.ts';
import { comparableWords, holdsWords } from '@korvano/shared/text/comparable-words.ts';
import { readFieldValue, readPrimaryIdentifier } from './field-values.ts';
import { buildMetadataPairs } from './metadata-pairs.ts';

/** The fields that are confirmed as they are shown, in one go. */
const TEXT_FIELDS = [
  'docType',
  'providerName',
  'expiryDate',
  'issueDate',
  'renewalDate',
  'dateOfBirth',
  'generatedDate',
  'statementStartDate',
  'statementEndDate',
  'currency',
  'documentTitle',
  'documentSubtype',
  'ownerName',
  'authorName',
  'primaryLocation',
  'eventDate',
  'registrationDate',
] as const satisfies readonly MetadataFieldKey[];

/**
 * Follows from the list, so a key added to `TEXT_FIELDS` is also read, sent and given provenance.
 */
type TextField = (typeof TEXT_FIELDS)[number];
/**
 * `primaryIdentifier` is not among these: it names a row, and that row fills two values, the label
 * and the number.
 */
type ReviewField = TextField | 'amount' | 'primaryIdentifierLabel' | 'primaryIdentifierValue';

export interface DocumentReviewValues extends Readonly<Record<TextField, string>> {
  readonly amount: number | string | null;
  readonly primaryIdentifierLabel: string;
  readonly primaryIdentifierValue: string;
  readonly customMetadata: readonly CustomMetadataRow[];
  /**
   * Absent from the values as read; `buildReviewSavePayload` adds it.
   */
  readonly fieldProvenance?: Readonly<Record<string, ReviewProvenance>>;
}

/** A key detail that the person looked at. */
export interface ReviewedRow {
  readonly fieldKey?: string | null;
  readonly focusFieldId?: string | null;
  readonly id?: string | null;
  readonly label?: string | null;
  readonly value?: string | null;
  /**
   * Wins over `value` unless it is blank.
   */
  readonly normalizedValue?: string | null;
}

/**
 * A list of pairs and not a record, because the first entry that matches decides.
 */
type WordTable = readonly (readonly [field: string, words: readonly string[]])[];

/** Tried in this order: "Passport expiry" names the passport's number. */
const FIELD_WORDS: WordTable = [
  ['documentTitle', ['document title', 'title']],
  ['docType', ['document type', 'doc type']],
  ['documentSubtype', ['document subtype', 'subtype']],
  ['providerName', ['provider', 'issuer']],
  ['ownerName', ['owner', 'subject', 'holder']],
  ['authorName', ['author', 'preparer']],
  ['primaryLocation', ['location', 'address', 'premises']],
  [
    'primaryIdentifier',
    ['identifier', 'number', 'id', 'aadhaar', 'passport', 'pan', 'policy', 'account', 'certificate'],
  ],
  ['issueDate', ['issue']],
  ['expiryDate', ['expiry', 'expiration', 'expires']],
  ['renewalDate', ['renewal', 'renew']],
  ['dateOfBirth', ['date of birth', 'birth date', 'dob']],
  ['generatedDate', ['generated', 'printed']],
  ['eventDate', ['event']],
  ['registrationDate', ['registration', 'registered']],
  ['statementStartDate', ['statement start', 'period from']],
  ['statementEndDate', ['statement end', 'period to']],
  ['amount', ['amount', 'premium', 'total', 'balance', 'payment']],
  ['currency', ['currency']],
];

/** Labels that name a field so clearly that their row may replace what the field holds. */
const STRONG_LABELS: Readonly<Record<string, readonly string[]>> = {
  documentTitle: ['document title', 'title'],
  docType: ['document type', 'doc type', 'type'],
  documentSubtype: ['document subtype', 'subtype'],
  providerName: ['provider', 'issuer'],
  ownerName: ['owner', 'subject'],
  authorName: ['author', 'preparer'],
  primaryLocation: ['primary location', 'property location'],
  amount: ['amount', 'premium', 'total', 'balance', 'payment'],
  currency: ['currency'],
};

/** What a document says now, as a review sends it. */
export function buildReviewFormValues(detail: DocumentDetail): DocumentReviewValues {
  const texts = Object.fromEntries(TEXT_FIELDS.map((key) => [key, readFieldValue(detail, key)]));
  const { label, value } = readPrimaryIdentifier(detail);
  // An empty type becomes "Other", so `docType` never counts as free when rows are laid over these
  // values.
  return {
    ...(texts as Record<TextField, string>),
    docType: texts['docType'] || 'Other',
    amount: detail.amount,
    primaryIdentifierLabel: label,
    primaryIdentifierValue: value,
    customMetadata: detail.customMetadata,
  };
}

/** The same with the reviewed rows in it. They are the person's own word; the other values are only sent along. */
export function buildReviewSavePayload(
  detail: DocumentDetail,
  rows?: readonly ReviewedRow[] | null,
): DocumentReviewValues {
  const values = { ...buildReviewFormValues(detail) } as Record<ReviewField, string | number | null>;
  // A copy, because the spread above still shares the array with `detail`, and the pushes below
  // would add to the document's own list.
  const customMetadata = [...detail.customMetadata];
  const edited = new Set<string>();
  for (const row of rows ?? []) {
    const value = row.normalizedValue?.trim() || row.value?.trim();
    // A blank row is passed over, so a row can fill or replace a value here but not clear one.
    if (!value) continue;
    const label = row.label?.trim() ?? '';
    const field = resolveReviewFieldKey(row);
    if (field === 'primaryIdentifier') {
      // A row without a label keeps the name that the number already has.
      values.primaryIdentifierLabel = label || values.primaryIdentifierLabel || 'Primary Identifier';
      values.primaryIdentifierValue = value;
      edited.add('primaryIdentifierLabel').add('primaryIdentifierValue');
    } else if (isReviewField(field, values)) {
      // Null and blank count as free, but an amount of 0 reads as "0" and is held.
      const isFree = `${values[field] ?? ''}`.trim() === '';
      // A filled field gives way only to a label that names it clearly. "Account Holder" leads to
      // `ownerName` through "holder", which is no strong label for it: with an owner known, the
      // value becomes a custom detail, and with none it fills the field.
      if (isFree || labelMatchesReviewField(field, row)) values[field] = value;
      else customMetadata.push({ label, value, type: 'text' });
      edited.add(field);
    } else customMetadata.push({ label, value, type: 'text' });
  }
  // The values still carry the document's old list of custom details. It is taken out so that it
  // gets no provenance and the extended copy takes its place.
  const { customMetadata: _, ...fields } = values as unknown as DocumentReviewValues;
  const provenance = Object.keys(fields).map((field) => [
    field,
    edited.has(field) ? { userEdited: true, reviewAction: 'manual_review' } : { userEdited: false },
  ]);
  return { ...fields, customMetadata, fieldProvenance: Object.fromEntries(provenance) };
}

/** The review of somebody who found everything right as it stands. */
export function buildConfirmation(detail: DocumentDetail): DocumentReviewValues {
  const values = buildReviewFormValues(detail);
  // Rows without a field of their own are left out: the payload already starts from the document's
  // custom details, and pushing them again would double them. `primaryIdentifier` is let in by
  // name, since the values only have its two parts.
  const rows = buildMetadataPairs(detail)
    .filter(({ fieldKey }) => fieldKey === 'primaryIdentifier' || Object.hasOwn(values, fieldKey ?? ''))
    .map(({ fieldKey, key, value }) => ({ fieldKey, label: key, value }));
  return buildReviewSavePayload(detail, rows);
}

/** The field that a row speaks of: a key of the review's values, `primaryIdentifier`, or empty. */
export function resolveReviewFieldKey({ fieldKey, focusFieldId, label, id }: ReviewedRow): string {
  // A given key is taken as it is. One that the values don't have fails `isReviewField` later, and
  // its row becomes a custom detail.
  if (fieldKey?.trim()) return fieldKey.trim();
  const words = comparableWords([focusFieldId, label, id].filter(Boolean).join(' '));
  return FIELD_WORDS.find(([, names]) => names.some((name) => holdsWords(words, name)))?.[0] ?? '';
}

/**
 * A field without strong labels, such as `expiryDate`, accepts whatever label the row has.
 */
export function labelMatchesReviewField(field: string, { label }: ReviewedRow): boolean {
  const names = Object.hasOwn(STRONG_LABELS, field) ? STRONG_LABELS[field] : undefined;
  const words = comparableWords(label);
  return !names || names.some((name) => holdsWords(words, name));
}

/**
 * `customMetadata` is a key of the values too, but a row's text must not overwrite that list. Only
 * own keys count, so a field called "toString" is not taken for one.
 */
const isReviewField = (field: string, values: object): field is ReviewField =>
  field !== 'customMetadata' && Object.hasOwn(values, field);
