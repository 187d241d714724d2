import type { DateFieldKey } from './metadata/records/field-candidate.ts';
import {
  CANONICAL_FIELD_GROUPS,
  type CanonicalFieldGroup,
} from './metadata-field-registry/canonical-field-groups.ts';
import {
  FIELD_DEFINITIONS,
  type MetadataFieldCategory,
  type MetadataFieldDefinition,
  type MetadataFieldKey,
} from './metadata-field-registry/field-definitions.ts';
import { MISSING_FIELD_INPUTS } from './metadata-field-registry/missing-field-inputs.ts';
import { comparableCaption, textOf } from './text/text-forms.ts';

/** Which field a row is, and the control that edits it. */
export interface FieldIdentity extends Pick<MetadataFieldDefinition, 'key' | 'label' | 'type' | 'category'> {
  readonly inputName: MetadataFieldKey;
}

export interface DatePreviewField {
  readonly key: DateFieldKey;
  readonly id: string;
  readonly label: string;
}

/** The rank of a caption that no group knows. */
const UNKNOWN_LABEL_PRIORITY = 99;

/** The members by which a row of the confidence list or of the review editor may name its field, most telling first. */
const ROW_KEYS = ['inputName', 'canonicalFieldKey', 'fieldKey', 'fieldId', 'key', 'factKey', 'id'] as const;

const COMPARED_FIELDS = [
  'documentTitle',
  'docType',
  'documentSubtype',
  'providerName',
  'ownerName',
  'authorName',
  'primaryIdentifierValue',
  'issueDate',
  'expiryDate',
  'renewalDate',
  'dateOfBirth',
  'generatedDate',
  'eventDate',
  'registrationDate',
  'statementStartDate',
  'statementEndDate',
  'amount',
  'currency',
] as const satisfies readonly MetadataFieldKey[];

const fields: readonly MetadataFieldDefinition[] = deepFreeze([...FIELD_DEFINITIONS]);
const canonicalFieldGroups = deepFreeze([...CANONICAL_FIELD_GROUPS]);
const fieldsByKey = new Map<string, MetadataFieldDefinition>(fields.map((field) => [field.key, field]));
const captions = indexCaptions(canonicalFieldGroups);

const qualityFieldKeys = keysWhere((field) => field.quality === true);
const dateFieldKeys = keysWhere((field) => field.previewId !== undefined) as readonly DateFieldKey[];

/**
 * The one list of metadata fields. Every other list of fields derives from it, in its order. No operation
 * throws, whatever it is given.
 */
export const metadataFieldRegistry = Object.freeze({
  fields,
  canonicalFieldGroups,
  getField,
  getCanonicalFieldGroup,
  getCanonicalFieldLabelPriority,
  /** What the local model may be asked for. */
  grammarFieldKeys: keysWhere((field) => field.grammar === true),
  /** What is scored. */
  qualityFieldKeys,
  reviewQualityFieldKeys: qualityFieldKeys,
  /** The field that holds the person of a party role. Other roles have none. */
  partyRoleFieldKeys: frozenMap(fields, (field) => (field.partyRole ? [field.partyRole, field.key] : null)),
  /** What a person can review, edit, confirm and synchronise. */
  reviewScalarFieldKeys: keysWhere(
    (field) => field.review === true && ['string', 'date', 'number'].includes(field.type),
  ),
  /** The dates that are read. */
  dateFieldKeys,
  /** The dates as the metadata preview lists them. */
  datePreviewFields: deepFreeze(fields.flatMap(toDatePreviewField)),
  keyDateFieldKeys: keysWhere((field) => field.category === 'key_dates'),
  optionalDateFieldKeys: keysWhere((field) => field.category === 'optional_dates'),
  documentFieldKeys: reviewKeysOf('document'),
  peoplePlacesFieldKeys: reviewKeysOf('people_places'),
  referenceFieldKeys: reviewKeysOf('references'),
  /** The fields on which the readings of different readers are compared, each with its label. */
  comparisonFieldDefs: deepFreeze(
    COMPARED_FIELDS.map((key): readonly [key: MetadataFieldKey, label: string] => [
      key,
      getField(key)?.label ?? key,
    ]),
  ),
  resolveFieldIdentity,
  isSameField,
  missingFieldInputMap: Object.freeze<Readonly<Record<string, MetadataFieldKey>>>({
    ...MISSING_FIELD_INPUTS,
  }),
  /** The control that edits each scored field. */
  qualityFieldInputMap: frozenMap(fields, (field) =>
    field.quality ? [field.key, inputNameOf(field)] : null,
  ),
});

/** The field with exactly this key. */
function getField(key: unknown): MetadataFieldDefinition | undefined {
  return fieldsByKey.get(textOf(key));
}

/** The group that a printed caption, a label or a field key names. */
function getCanonicalFieldGroup(value: unknown): CanonicalFieldGroup | undefined {
  return captions.get(comparableCaption(value))?.group;
}

/** How canonical a caption's wording is within its group: 0 is best, 99 is no group's. */
function getCanonicalFieldLabelPriority(value: unknown): number {
  return captions.get(comparableCaption(value))?.priority ?? UNKNOWN_LABEL_PRIORITY;
}

/**
 * Which field a row of the confidence list or of the review editor is. Keys decide before the label, since
 * two fields can print the same caption. A bare text is a key.
 */
function resolveFieldIdentity(input: unknown): FieldIdentity | undefined {
  const row = typeof input === 'string' ? { key: input } : input;
  if (row === null || typeof row !== 'object') return undefined;
  const values = row as Readonly<Record<string, unknown>>;
  const candidates = ROW_KEYS.map((name) => textOf(values[name]).trim()).filter(Boolean);
  const key =
    candidates.find((candidate) => fieldsByKey.has(candidate)) ??
    candidates.map(missingFieldInput).find(Boolean) ??
    getCanonicalFieldGroup(values.label)?.key;
  const field = key && fieldsByKey.get(key);
  return field ? toFieldIdentity(field) : undefined;
}

/** Whether two rows are known to be one field. */
function isSameField(left: unknown, right: unknown): boolean {
  const identity = resolveFieldIdentity(left);
  return identity !== undefined && identity.key === resolveFieldIdentity(right)?.key;
}

function missingFieldInput(id: string): MetadataFieldKey | undefined {
  return Object.hasOwn(MISSING_FIELD_INPUTS, id)
    ? MISSING_FIELD_INPUTS[id as keyof typeof MISSING_FIELD_INPUTS]
    : undefined;
}

function toFieldIdentity(field: MetadataFieldDefinition): FieldIdentity {
  const { key, label, type, category } = field;
  return Object.freeze({ key, label, type, category, inputName: inputNameOf(field) });
}

function inputNameOf(field: MetadataFieldDefinition): MetadataFieldKey {
  return field.reviewInput ?? field.key;
}

function toDatePreviewField(field: MetadataFieldDefinition): DatePreviewField[] {
  if (field.type !== 'date' || !field.previewId) return [];
  const label = field.label.replace(/^(Statement (?:Start|End)) Date$/, '$1');
  return [{ key: field.key as DateFieldKey, id: field.previewId, label }];
}

function keysWhere(test: (field: MetadataFieldDefinition) => boolean): readonly MetadataFieldKey[] {
  return Object.freeze(fields.filter(test).map((field) => field.key));
}

function reviewKeysOf(category: MetadataFieldCategory): readonly MetadataFieldKey[] {
  return keysWhere((field) => field.category === category && field.review === true);
}

function frozenMap(
  definitions: readonly MetadataFieldDefinition[],
  toEntry: (field: MetadataFieldDefinition) => [string, MetadataFieldKey] | null,
): Readonly<Record<string, MetadataFieldKey>> {
  return Object.freeze(Object.fromEntries(definitions.map(toEntry).filter((entry) => entry !== null)));
}

interface CaptionOwner {
  readonly group: CanonicalFieldGroup;
  readonly priority: number;
}

/** Label, key and aliases of every group. A caption that is listed again belongs to where it stands last. */
function indexCaptions(groups: readonly CanonicalFieldGroup[]): ReadonlyMap<string, CaptionOwner> {
  const index = new Map<string, CaptionOwner>();
  for (const group of groups) {
    for (const [priority, caption] of [group.label, group.key, ...group.aliases].entries()) {
      index.set(comparableCaption(caption), { group, priority });
    }
  }
  return index;
}

function deepFreeze<T extends object>(value: T): Readonly<T> {
  for (const member of Object.values(value)) if (member && typeof member === 'object') deepFreeze(member);
  return Object.freeze(value);
}
