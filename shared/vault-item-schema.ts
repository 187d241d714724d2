import {
  CANONICAL_FIELDS,
  type CanonicalFieldId,
  type FieldGroup,
} from './vault-item-schema/canonical-fields.ts';
import {
  canonicalField,
  fieldKindFor,
  ITEM_TYPES,
  type ItemFieldKey,
  type ItemType,
  type ItemTypeId,
} from './vault-item-schema/item-types.ts';

/** What a vault item can be, for this computer and the phone alike: its types, their fields and what each value is. */

export type { CanonicalFieldId, ItemFieldKey, ItemType, ItemTypeId };
export { CANONICAL_FIELDS, fieldKindFor, ITEM_TYPES };

/** What recognises one canonical field on a web page. */
export interface WebRule {
  readonly canonical: CanonicalFieldId;
  readonly group: FieldGroup;
  readonly autocomplete: readonly string[];
  readonly keywords: readonly string[];
  readonly inputType: string | null;
}

/** Every item has a title; no type lists it. */
export const TITLE_IS_IMPLICIT = true;

export const ITEM_TYPES_BY_ID: ReadonlyMap<string, ItemType> = new Map(
  ITEM_TYPES.map((type) => [type.id, type]),
);

export const ALLOWED_TYPE_IDS: ReadonlySet<string> = new Set(ITEM_TYPES_BY_ID.keys());

/** Every key under which some type keeps a value. */
export const ALL_FIELD_KEYS: readonly ItemFieldKey[] = [
  ...new Set(ITEM_TYPES.flatMap((type) => type.fields.map((field) => field.key))),
];

const LABELS = new Map<string, string>(
  ITEM_TYPES.flatMap(({ fields }) => fields.map(({ key, label }) => [key, label] as const)).reverse(),
);

/** What a field is called in the middle of a sentence: "card number", but "PIN". */
export function fieldNameWithin(key: string): string {
  const label = LABELS.get(key) ?? key;
  return /^.[A-Z]/.test(label) ? label : label.charAt(0).toLowerCase() + label.slice(1);
}

/** In the order in which a page's field is compared with them: the first that fits is what the field is. */
export const WEB_CANONICAL_ORDER: readonly CanonicalFieldId[] = (
  Object.keys(CANONICAL_FIELDS) as CanonicalFieldId[]
)
  .filter((id) => CANONICAL_FIELDS[id].web)
  .sort((a, b) => priorityOf(a) - priorityOf(b));

const WEB_RULES: readonly WebRule[] = WEB_CANONICAL_ORDER.map((canonical) => {
  const { group, autocomplete = [], keywords = [], type = null } = canonicalField(canonical) ?? {};
  return { canonical, group: group as FieldGroup, autocomplete, keywords, inputType: type };
});

export const getWebRules = (): readonly WebRule[] => WEB_RULES;

export const getItemType = (typeId: string): ItemType | null => ITEM_TYPES_BY_ID.get(typeId) ?? null;

export const isAllowedType = (typeId: string): typeId is ItemTypeId => ALLOWED_TYPE_IDS.has(typeId);

/** The field of the type that holds such a value. */
export function canonicalToFieldKey(typeId: string, canonicalId: string): ItemFieldKey | null {
  const field = getItemType(typeId)?.fields.find(({ canonical }) => canonical === canonicalId);
  return (field?.key as ItemFieldKey | undefined) ?? null;
}

export const groupForCanonical = (canonicalId: string): FieldGroup | 'other' =>
  canonicalField(canonicalId)?.group ?? 'other';

function priorityOf(id: CanonicalFieldId): number {
  return canonicalField(id)?.priority ?? 999;
}
