import type { CustomMetadataRow, DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import {
  CUSTOM_METADATA_LIMITS,
  type ReviewProvenance,
  type ReviewUpdates,
} from '@korvano/shared/bridge/document-review.ts';
import { fieldForKey } from '@korvano/shared/metadata/canonical-fact-key.ts';
import { toUnambiguousIsoDate } from '@korvano/shared/metadata/date-metadata/date-normalization.ts';
import { coerceDate } from '@korvano/shared/metadata/value-coercion.ts';
import type {
  MetadataFieldDefinition,
  MetadataFieldKey,
} from '@korvano/shared/metadata-field-registry/field-definitions.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import {
  dueLabelOf,
  PLAIN_NUMBER_LABEL,
  readFieldValue,
  readPrimaryIdentifier,
  storedNumberLabel,
} from './field-values.ts';

/** A field that a person reviews as one row of the table. */
export interface MetadataPairField {
  readonly fieldKey: MetadataFieldKey;
  readonly label: string;
  readonly type: PairType;
}

export type PairType = 'string' | 'date';

/** One editable row: a label and its value. */
export interface MetadataPair {
  readonly id: string;
  readonly key: string;
  /** A date as its calendar day, `2027-02-15`; as it is written, where that may be several days. */
  readonly value: string;
  readonly type: PairType;
  /** Null for a detail that the person named themselves. */
  readonly fieldKey: MetadataFieldKey | null;
  readonly originalKey: string | null;
  /** Of a further number, as it was read: it is no detail of the person's own until they change it. */
  readonly readValue?: string;
  /** The person says that the document does not have this field. */
  readonly notPresent?: boolean;
}

/** What a person looks for first comes first; whatever is not listed follows in the registry's order. */
const ORDER: readonly MetadataFieldKey[] = [
  'documentTitle',
  'docType',
  'documentSubtype',
  'providerName',
  'ownerName',
  'issueDate',
  'paymentDueDate',
  'expiryDate',
  'renewalDate',
  'amount',
  'currency',
];

const EDITED_AS_TEXT_OR_DATE: ReadonlySet<string> = new Set(['string', 'date', 'number']);
/** They have a row of their own, whose label is the person's as well. */
const IDENTIFIER_FIELDS: ReadonlySet<MetadataFieldKey> = new Set([
  'primaryIdentifierLabel',
  'primaryIdentifierValue',
]);

export function buildMetadataPairFields(
  fields: readonly MetadataFieldDefinition[] = metadataFieldRegistry.fields,
): readonly MetadataPairField[] {
  const position = (key: MetadataFieldKey) => (ORDER.includes(key) ? ORDER.indexOf(key) : ORDER.length);
  return fields
    .filter(
      ({ key, type, review }) => review && EDITED_AS_TEXT_OR_DATE.has(type) && !IDENTIFIER_FIELDS.has(key),
    )
    .toSorted((one, other) => position(one.key) - position(other.key))
    .map(({ key, label, type }) => ({ fieldKey: key, label, type: type === 'date' ? 'date' : 'string' }));
}

export const METADATA_PAIR_FIELDS = buildMetadataPairFields();
const PAIR_FIELD_KEYS: ReadonlySet<string> = new Set(METADATA_PAIR_FIELDS.map(({ fieldKey }) => fieldKey));
const IDENTIFIER_FIELD: MetadataPairField = {
  fieldKey: 'primaryIdentifier',
  label: PLAIN_NUMBER_LABEL,
  type: 'string',
};
/** Every field that can have a row. */
export const REVIEWED_FIELDS: readonly MetadataPairField[] = [...METADATA_PAIR_FIELDS, IDENTIFIER_FIELD];

/** What is known of a document, as rows: its fields, its number, then what the person added. */
export function buildMetadataPairs(
  detail: DocumentDetail,
  { customMetadata = detail.customMetadata }: { readonly customMetadata?: readonly CustomMetadataRow[] } = {},
): readonly MetadataPair[] {
  const fields = METADATA_PAIR_FIELDS.flatMap((field): MetadataPair[] => {
    const read = readFieldValue(detail, field.fieldKey);
    const value = (field.type === 'date' && toUnambiguousIsoDate(read)) || read;
    const label = field.fieldKey === 'paymentDueDate' ? dueLabelOf(detail) : field.label;
    return value ? [{ ...buildFieldPair({ ...field, label }), value }] : [];
  });
  const { label, value } = readPrimaryIdentifier(detail);
  const identifier = { ...buildFieldPair({ ...IDENTIFIER_FIELD, label }), value };
  const own = customMetadata
    .map((row) => ({ ...row, label: row.label.trim(), value: row.value.trim() }))
    .filter((row) => row.label || row.value)
    .map((row, index) => ({
      ...buildCustomPair(`${index}`),
      key: row.label,
      value: row.value,
      type: row.type === 'date' ? ('date' as const) : ('string' as const),
    }));
  return [...fields, ...(label && value ? [identifier] : []), ...own];
}

/** The same for somebody who only reads them: what the person added under a name of a field that says so is there once. */
export function buildShownPairs(detail: DocumentDetail): readonly MetadataPair[] {
  const pairs = buildMetadataPairs(detail);
  const fields = pairs.filter((pair) => !isCustomPair(pair));
  const isRepeated = ({ key, value }: MetadataPair) =>
    fields.some(
      (field) =>
        (comparableAnyScript(field.key) === comparableAnyScript(key) ||
          field.fieldKey === fieldForKey(key)) &&
        field.value === (toUnambiguousIsoDate(value) ?? value),
    );
  return pairs.filter((pair) => !isCustomPair(pair) || !isRepeated(pair));
}

/** An empty row for a field that has none yet. */
export function buildFieldPair({ fieldKey, label, type }: MetadataPairField): MetadataPair {
  return { id: `field_${fieldKey}`, key: label, value: '', type, fieldKey, originalKey: label };
}

/** An empty row for a detail of the person's own. */
export function buildCustomPair(name: string): MetadataPair {
  return { id: `custom_${name}`, key: '', value: '', type: 'string', fieldKey: null, originalKey: null };
}

/** Whether the row says something that no field of the vault holds. */
export const isCustomPair = ({ fieldKey }: MetadataPair): boolean =>
  fieldKey !== 'primaryIdentifier' && !PAIR_FIELD_KEYS.has(fieldKey ?? '');

/** Whether the row is a further number that stands as it was read. */
const isAsRead = ({ readValue, key, originalKey, value }: MetadataPair): boolean =>
  value.trim() === readValue && key.trim() === originalKey;

/** Whether it is a detail of the person's own, or one that becomes theirs with the save. */
export const isOwnDetail = (pair: MetadataPair): boolean => isCustomPair(pair) && !isAsRead(pair);

/** Whether the row's name is the person's to choose; the vault's own fields have theirs. */
export const isNamedByPerson = (pair: MetadataPair): boolean =>
  pair.fieldKey === 'primaryIdentifier' || isCustomPair(pair);

export const saysSomething = (pair: MetadataPair): boolean =>
  pair.notPresent !== true && pair.value.trim() !== '' && (pair.key.trim() !== '' || !isNamedByPerson(pair));

/** Whether it is a date of the vault's own that may be several days, which only the person can tell. */
export const isUnclearDatePair = (pair: MetadataPair): boolean =>
  !isCustomPair(pair) && pair.type === 'date' && saysSomething(pair) && coerceDate(pair.value) === null;

/**
 * What a save of these rows sends: the fields that the person saw, and no others. One whose row is gone is sent empty,
 * which clears it. With the rows as they were before, it also tells which values are the person's own: only those hold
 * against later readings.
 */
export function buildReviewUpdatesFromPairs(
  pairs: readonly MetadataPair[],
  baseline: readonly MetadataPair[] | null = null,
): ReviewUpdates {
  const values: Partial<Record<MetadataFieldKey, string | null>> = {};
  const clear = (pair: MetadataPair) => {
    for (const target of targetsOf(pair)) values[target] = null;
  };
  baseline?.filter(saysSomething).forEach(clear);
  const provenance: Record<string, ReviewProvenance> = {};
  for (const pair of pairs.filter((one) => !isCustomPair(one))) {
    const fieldKey = pair.fieldKey as MetadataFieldKey;
    if (pair.notPresent) clear(pair);
    if (!saysSomething(pair)) continue;
    const targets = targetsOf(pair);
    const value = pair.value.trim();
    values[targets.at(-1) as MetadataFieldKey] = value;
    if (fieldKey === 'primaryIdentifier') values.primaryIdentifierLabel = storedNumberLabel(pair.key.trim());
    const before = baseline?.find((one) => one.fieldKey === fieldKey);
    // Whoever renames a number stands behind it.
    const isRenamed = isNamedByPerson(pair) && pair.key.trim() !== before?.key.trim();
    const userEdited = isRenamed || value !== before?.value.trim();
    if (baseline) for (const target of targets) provenance[target] = { userEdited };
  }
  const isChanged = (listOf: (rows: readonly MetadataPair[]) => object) =>
    baseline === null || JSON.stringify(listOf(pairs)) !== JSON.stringify(listOf(baseline));
  const readNumbers = pairs.filter(isAsRead).map(({ readValue }) => readValue);
  const refusedNumbers = (baseline ?? []).flatMap(({ readValue = '' }) =>
    readValue && !readNumbers.includes(readValue) ? [readValue] : [],
  );
  return {
    ...values,
    ...(isChanged(absentFieldsOf) && { fieldStates: absentFieldsOf(pairs) }),
    ...(isChanged(ownDetailsOf) && { customMetadata: ownDetailsOf(pairs) }),
    ...(refusedNumbers.length > 0 && { refusedNumbers }),
    ...(Object.keys(provenance).length > 0 && { fieldProvenance: provenance }),
  };
}

const absentFieldsOf = (pairs: readonly MetadataPair[]) =>
  Object.fromEntries(
    pairs
      .filter(({ notPresent }) => notPresent)
      .map(({ fieldKey }) => [fieldKey, { state: 'not_present' }] as const),
  );

const ownDetailsOf = (pairs: readonly MetadataPair[]) =>
  pairs
    .filter((pair) => isOwnDetail(pair) && saysSomething(pair))
    .slice(0, CUSTOM_METADATA_LIMITS.rows)
    .map(({ key, value, type }) => ({ key: key.trim(), value: value.trim(), type }));

/**
 * The review of somebody who found right what was on the screen, by the fields of its rows: they saw nothing else. Null when
 * a date there may be several days, which only they can tell.
 */
export function buildConfirmation(
  detail: DocumentDetail,
  shownFields: ReadonlySet<string>,
): ReviewUpdates | null {
  const isShown = (pair: MetadataPair) =>
    shownFields.has(pair.fieldKey ?? '') ||
    // An amount is shown with its currency.
    (pair.fieldKey === 'currency' && shownFields.has('amount'));
  const pairs = buildMetadataPairs(detail).filter(isShown);
  if (pairs.some(isUnclearDatePair)) return null;
  const { fieldStates: _, customMetadata: __, ...seen } = buildReviewUpdatesFromPairs(pairs);
  return seen;
}

/** The fields that a row of the vault's own fills. */
function targetsOf({ fieldKey }: MetadataPair): readonly MetadataFieldKey[] {
  if (fieldKey === 'primaryIdentifier') return [...IDENTIFIER_FIELDS];
  return fieldKey ? [fieldKey] : [];
}
