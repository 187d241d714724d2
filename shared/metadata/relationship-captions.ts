import { metadataFieldRegistry } from '../metadata-field-registry.ts';
import { cleanText, comparableText } from '../text/text-forms.ts';
import { wholeWords } from '../text/word-patterns.ts';
import type { RelationshipAmbiguity } from './records/extraction-result.ts';
import type { LabelValueSignal } from './records/label-value-signal.ts';

export type RelationshipFieldKey = 'parentGuardianName' | 'spouseName' | 'nomineeName' | 'beneficiaryName';

export type RelationshipFields = { readonly [Field in RelationshipFieldKey]?: string };

/** The captions under which documents print each relation's name, in the order of the fields. */
export const RELATIONSHIP_FIELD_ALIASES: Readonly<Record<RelationshipFieldKey, readonly string[]>> =
  Object.freeze({
    parentGuardianName: captions(
      "father's name|father name|fathers name|name of father|mother's name|mother name|mothers name|name of mother",
      "parent name|name of parent|parent or guardian|guardian's name|guardian name|name of guardian|guardian",
      'father|mother|s/o|d/o|son of|daughter of|son/daughter/wife of|care of|c/o',
    ),
    spouseName: captions(
      "spouse's name|spouse name|name of spouse|spouse|husband's name|husband name|name of husband|husband",
      "wife's name|wife name|name of wife|wife|w/o|partner name",
    ),
    nomineeName: captions(
      "nominee name|nominee's name|name of nominee|nominee|nominee details|appointee name",
    ),
    beneficiaryName: captions(
      "beneficiary name|beneficiary's name|name of beneficiary|beneficiary|beneficiary details|payee name",
    ),
  });

export const RELATIONSHIP_FIELD_KEYS = Object.freeze(
  Object.keys(RELATIONSHIP_FIELD_ALIASES) as RelationshipFieldKey[],
);

/** How OCR misreads the slashed abbreviations. They count only as the whole caption. */
const OCR_MISREAD_EXACT_ALIASES: ReadonlyMap<string, RelationshipFieldKey> = new Map([
  ['dio', 'parentGuardianName'],
  ['sio', 'parentGuardianName'],
  ['wio', 'spouseName'],
]);

/** A shorter caption, such as "name", is no part of an alias by intent. */
const SHORTEST_PARTIAL_CAPTION = 6;

/** What a caption asks about a relation, when it does not ask for the name. */
const ATTRIBUTES = wholeWords(
  'tongue|language|occupation|profession|designation|qualification|education|income|salary|age|dob|date|year|birth',
  'death|gender|sex|religion|caste|nationality|citizenship|blood|status|type|relation|relationship|related',
  'address|place|country|phone|telephone|mobile|contact|email|signature|sign|thumb|photo|photograph|consent',
  'number|no|id|identifier|code|reference|aadhaar|aadhar|pan|passport|ssn|account|iban|ifsc|swift|bic|share',
  'percentage|percent|amount',
);
/** What has a name of its own, or another relation. */
const OTHER_NAMES = wholeWords(
  'bank|branch|employer|company|firm|business|organi[sz]ation|office|school|hospital|in law',
);

/**
 * Which relation's name each caption gives. Of several captions for one field the first counts. A caption that
 * could mean several fields fills none of them and is recorded.
 */
export function resolveRelationshipLabels(signals: readonly LabelValueSignal[]): {
  readonly fields: RelationshipFields;
  readonly ambiguous: readonly RelationshipAmbiguity[];
} {
  const fields: Partial<Record<RelationshipFieldKey, string>> = {};
  const ambiguous: RelationshipAmbiguity[] = [];
  for (const { label, normalizedLabel, value: printedValue } of signals) {
    const value = printedValue.trim();
    const candidateFields = value ? fieldsNamedBy(comparableText(normalizedLabel || label)) : [];
    const [field, ...others] = candidateFields;
    if (!field) continue;
    if (others.length > 0) {
      ambiguous.push({ value, candidateFields, printedLabel: (label || normalizedLabel).trim() || null });
    } else fields[field] ??= value;
  }
  return { fields, ambiguous };
}

/**
 * Settles captions that could mean several fields: by what the document cannot carry, else by a party of the
 * same name whose role is known. What stays open keeps the fields that are still possible.
 */
export function resolveAmbiguityFromParties(
  ambiguous: readonly RelationshipAmbiguity[] | null | undefined,
  partyItems:
    | readonly { readonly role: string; readonly value?: string; readonly name?: string }[]
    | null
    | undefined,
  options: { readonly isFieldImpossible?: (field: string) => boolean } = {},
): { readonly resolved: RelationshipFields; readonly unresolved: readonly RelationshipAmbiguity[] } {
  const { isFieldImpossible = () => false } = options;
  const parties = (partyItems ?? []).map(({ role, value, name }) => ({
    field: metadataFieldRegistry.partyRoleFieldKeys[comparedName(role)],
    name: comparedName(value || name),
  }));
  const resolved: Record<string, string> = {};
  const unresolved: RelationshipAmbiguity[] = [];
  for (const entry of ambiguous ?? []) {
    const possible = entry.candidateFields.filter((field) => !isFieldImpossible(field));
    const party = parties.find(
      ({ field, name }) => field && possible.includes(field) && name === comparedName(entry.value),
    );
    const field = possible.length === 1 ? possible[0] : party?.field;
    if (field) resolved[field] = entry.value;
    else
      unresolved.push({ ...entry, candidateFields: possible.length > 0 ? possible : entry.candidateFields });
  }
  return { resolved, unresolved };
}

/** Whether a caption in comparable form asks something else about somebody than the name, as "Nominee Relationship" does. */
export function asksForAttribute(caption: string): boolean {
  return ATTRIBUTES.test(caption) && !holdsWords(caption, 'name');
}

/** The fields that a caption in comparable form could mean. */
function fieldsNamedBy(caption: string): RelationshipFieldKey[] {
  const misread = OCR_MISREAD_EXACT_ALIASES.get(caption);
  if (misread) return [misread];
  // "c/o 5 Mill Road" is an address.
  if (!caption || OTHER_NAMES.test(caption) || /[a-z].*\d/.test(caption)) return [];
  if (asksForAttribute(caption)) return [];
  return RELATIONSHIP_FIELD_KEYS.filter((field) =>
    RELATIONSHIP_FIELD_ALIASES[field].some(
      (alias) =>
        holdsWords(caption, alias) ||
        (caption.length >= SHORTEST_PARTIAL_CAPTION && holdsWords(alias, caption)),
    ),
  );
}

/** Whether the words stand in the text as whole words: "registered owner" holds no "d o". */
function holdsWords(text: string, words: string): boolean {
  return ` ${text} `.includes(` ${words} `);
}

function comparedName(name: string | undefined): string {
  return cleanText(name).toLowerCase();
}

function captions(...lists: readonly string[]): readonly string[] {
  return Object.freeze(lists.flatMap((list) => list.split('|')).map(comparableText));
}
