import type { MetadataFieldKey } from '../metadata-field-registry/field-definitions.ts';
import { metadataFieldRegistry } from '../metadata-field-registry.ts';
import { textOf } from '../text/text-forms.ts';

/**
 * One value, one stored key. Producers name the same fact differently (`ownerName`, `owner_name`,
 * `party_document_holder`); here each name finds the one field that it stands for.
 */

/** Begins the keys of a person's own fields. The review editor and phones know them by it: they keep it. */
export const CUSTOM_FIELD_PREFIX = 'custom_metadata_';

/** A fact by either of the names under which it may carry its key. */
export interface KeyedFact {
  readonly factKey?: string | null;
  readonly key?: string | null;
  readonly label?: string | null;
  readonly category?: string | null;
}

/** Fields that are never one fact. */
const NOT_A_FACT_FIELD = new Set([
  'partyDecision',
  'primaryIdentifier',
  'primaryIdentifierLabel',
  'primaryIdentifierValue',
]);
const STORED_KEY_OVERRIDES = new Map([['docType', 'document_type']]);
/** Other single words, such as "name" or "total", belong to printed captions and would fold unrelated facts. */
const SINGLE_WORD_KEY_ALIASES = new Set(
  [
    'owner address location residence premises dob issuer provider currency gender sex spouse husband wife',
    'nominee beneficiary recipient author preparer guardian parent father mother',
  ]
    .join(' ')
    .split(' '),
);
/** The name of any person that a caption introduced: folding it would make each of them the owner. */
const NEVER_FOLDED = 'person_name';
const EXTRA_KEY_ALIASES: readonly (readonly [string, MetadataFieldKey])[] = [
  ['primary_amount', 'amount'],
  ['document_owner', 'ownerName'],
];
const PARTY_PREFIX = 'party_';

const KEY_INDEX = buildKeyIndex();

/** "ownerName", "Owner Name" and "OWNER_NAME" all give "owner_name". */
export function toSnakeKey(text: unknown): string {
  return textOf(text)
    .replace(/([a-z0-9])([A-Z])/g, '$1_$2')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/^_|_$/g, '');
}

/** The key under which the field's facts are stored. */
export function storedKeyFor(fieldKey: string): string {
  return STORED_KEY_OVERRIDES.get(fieldKey) ?? toSnakeKey(fieldKey);
}

/** The field that a key or a label names, or null. */
export function fieldForKey(key: unknown): MetadataFieldKey | null {
  let name = toSnakeKey(key);
  while (name !== NEVER_FOLDED) {
    const field = KEY_INDEX.get(name);
    if (field) return field;
    if (!name.startsWith(PARTY_PREFIX)) break;
    name = name.slice(PARTY_PREFIX.length);
  }
  return null;
}

/** The key under which the fact is stored; identifiers and a person's own fields keep theirs. */
export function canonicalFactKey(fact: KeyedFact): string {
  const key = keyOf(fact);
  if (key === '' || isIdentifierFact(fact) || isCustomKey(key)) return key;
  const field = fieldForKey(key);
  return field ? storedKeyFor(field) : key;
}

/** The field that the fact describes when documents are compared; null for identifiers. */
export function comparisonFieldForFact(fact: KeyedFact): MetadataFieldKey | null {
  const key = keyOf(fact);
  if (isIdentifierFact(fact)) return null;
  if (!isCustomKey(key)) return fieldForKey(key);
  return fieldForKey(fact.label) ?? fieldForKey(key.slice(CUSTOM_FIELD_PREFIX.length));
}

function keyOf(fact: KeyedFact): string {
  return textOf(fact.factKey || fact.key).trim();
}

function isIdentifierFact(fact: KeyedFact): boolean {
  return textOf(fact.category).trim().toLowerCase() === 'identifier';
}

function isCustomKey(key: string): boolean {
  return key.toLowerCase().startsWith(CUSTOM_FIELD_PREFIX);
}

/** A field's own names come first; of the captions' aliases only those that name one field and no other. */
function buildKeyIndex(): ReadonlyMap<string, MetadataFieldKey> {
  const factFields = metadataFieldRegistry.fields.filter(
    ({ key, type }) => ['string', 'date', 'number'].includes(type) && !NOT_A_FACT_FIELD.has(key),
  );
  const factFieldKeys = new Set<string>(factFields.map(({ key }) => key));
  const index = new Map<string, MetadataFieldKey>();
  for (const { key, previewId } of factFields)
    for (const name of [key, storedKeyFor(key), previewId]) if (name) index.set(toSnakeKey(name), key);
  for (const [role, key] of Object.entries(metadataFieldRegistry.partyRoleFieldKeys)) {
    if (!factFieldKeys.has(key)) continue;
    index.set(toSnakeKey(role), key);
    index.set(PARTY_PREFIX + toSnakeKey(role), key);
  }

  const aliases = new Map<string, MetadataFieldKey | null>();
  for (const group of metadataFieldRegistry.canonicalFieldGroups) {
    if (!factFieldKeys.has(group.key)) continue;
    for (const alias of group.aliases.map(toSnakeKey)) {
      const isKey = alias.includes('_') || SINGLE_WORD_KEY_ALIASES.has(alias);
      if (!isKey || index.has(alias)) continue;
      const claimedBy = aliases.get(alias);
      aliases.set(alias, claimedBy === undefined || claimedBy === group.key ? group.key : null);
    }
  }
  for (const [alias, key] of [...aliases, ...EXTRA_KEY_ALIASES]) if (key) index.set(alias, key);
  return index;
}
