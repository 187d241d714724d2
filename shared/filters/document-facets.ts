import type { StoredPreview } from '../metadata/notes.ts';
import type { PreviewFact } from '../metadata/records/metadata-preview.ts';
import { peopleIn } from '../names/joint-names.ts';
import { namesByPerson } from '../names/same-name.ts';
import { cleanText, comparableAnyScript, textOf, trimCharacters } from '../text/text-forms.ts';

/**
 * Filter values that no column of a document holds: whose it is, what kind it is, who issued it and how it is tagged.
 * They come from what was read from the document, so a name that is read differently is another value.
 */

export type FacetKind = 'person' | 'type' | 'category' | 'provider' | 'tag';

export interface FacetGroup {
  readonly kind: FacetKind;
  /** In lower case. */
  readonly key: string;
  /** As the first document of the group writes it. */
  readonly label: string;
  readonly count: number;
}

/** Most documents first, then by label. */
export interface FacetIndex {
  readonly people: readonly FacetGroup[];
  readonly types: readonly FacetGroup[];
  readonly categories: readonly FacetGroup[];
  readonly providers: readonly FacetGroup[];
  readonly tags: readonly FacetGroup[];
}

export interface FacetedDocument {
  readonly id: string;
  readonly docType?: string | null;
  readonly providerName?: string | null;
  readonly tags?: readonly string[] | null;
  readonly metadataPreview?: StoredPreview | null;
}

export const FACET_LISTS: Readonly<Record<FacetKind, keyof FacetIndex>> = {
  person: 'people',
  type: 'types',
  category: 'categories',
  provider: 'providers',
  tag: 'tags',
};

/** The parties that a document belongs to. Issuers, authors and places are none of them. */
export const SUBJECT_PARTY_ROLES: ReadonlySet<string> = new Set([
  'owner',
  'holder',
  'document_holder',
  'account_holder',
  'insured',
  'patient',
  'employee',
  'student',
  'taxpayer',
  'applicant',
  'beneficiary',
  'nominee',
  'guardian',
  'parent_or_guardian',
  'spouse',
  'child',
  'tenant',
  'buyer',
  'seller',
  'payer',
  'payee',
]);

const SUBJECT_FACT_KEYS: ReadonlySet<string> = new Set([
  'owner_name',
  'account_holder',
  'patient_name',
  'employee_name',
  'student_name',
  'taxpayer_name',
  'parent_guardian_name',
  'spouse_name',
  'nominee_name',
  'beneficiary_name',
]);
const PARTY_KEY_START = 'party_';

const NO_PERSON_CATEGORIES: readonly string[] = ['location', 'organization', 'property'];
const NO_PERSON_VALUE_TYPES: readonly string[] = ['location', 'organization'];
const LONGEST_NAME = 80;
const LONGEST_TAG_KEY = 64;

/** What one document contributes to each kind, as it is written there. */
export type FacetValues = Readonly<Record<FacetKind, readonly string[]>>;

/** Comparing through one collator is many times faster than `localeCompare`. */
const COLLATOR = new Intl.Collator();

export function buildFacetIndex(documents: readonly FacetedDocument[] | null | undefined): FacetIndex {
  const values = (Array.isArray(documents) ? documents : []).map(facetValuesOf);
  const shown = namesByPerson(values.flatMap(({ person }) => person));
  const shownIn = ({ person, ...others }: FacetValues): FacetValues => ({
    ...others,
    person: [...new Set(person.map((name) => shown.get(name) ?? name))],
  });
  return facetIndexOf((kind) =>
    values.flatMap((own) => shownIn(own)[kind].map((value) => ({ value, count: 1 }))),
  );
}

/** For whoever has counted already which value how many documents have. Of one group the first value names it. */
export function facetIndexOf(
  valuesOf: (kind: FacetKind) => readonly { readonly value: string; readonly count: number }[],
): FacetIndex {
  const groupsOf = (kind: FacetKind) => {
    const groups = new Map<string, { kind: FacetKind; key: string; label: string; count: number }>();
    for (const { value, count } of valuesOf(kind)) {
      const key = facetKeyOf(kind, value);
      const group = groups.get(key) ?? { kind, key, label: value, count: 0 };
      groups.set(key, group);
      group.count += count;
    }
    return [...groups.values()].sort(
      (left, right) => right.count - left.count || COLLATOR.compare(left.label, right.label),
    );
  };
  return {
    people: groupsOf('person'),
    types: groupsOf('type'),
    categories: groupsOf('category'),
    providers: groupsOf('provider'),
    tags: groupsOf('tag'),
  };
}

function facetValuesOf(document: FacetedDocument): FacetValues {
  return {
    person: extractPeople(document),
    type: [extractDocType(document)],
    category: listOf(extractSubtype(document)),
    provider: listOf(extractProvider(document)),
    tag: document.tags ?? [],
  };
}

/** Whether the document belongs to the group. Never, for a kind that there is not. */
export function documentMatchesFacet(document: FacetedDocument, kind: string, key: string): boolean {
  if (!isFacetKind(kind)) return false;
  const wanted = facetKeyOf(kind, key);
  return facetValuesOf(document)[kind].some((value) => facetKeyOf(kind, value) === wanted);
}

export function isFacetKind(kind: string): kind is FacetKind {
  return Object.hasOwn(FACET_LISTS, kind);
}

/** The people that a document belongs to, each once. */
export function extractPeople(document: FacetedDocument): string[] {
  const facts = document.metadataPreview?.facts ?? [];
  const parties = (document.metadataPreview?.partyDecision?.items ?? []).filter(({ role }) =>
    SUBJECT_PARTY_ROLES.has(textOf(role).toLowerCase()),
  );
  const named = [
    ...parties.map(({ value, name }) => value ?? name),
    ...facts
      .filter(({ factKey }) => isSubjectFactKey(factKey))
      // The normalized form of a name is in lower case; lists show it as it is written.
      .map(({ normalizedValue, value }) =>
        cleanText(value).toLowerCase() === normalizedValue ? value : normalizedValue || value,
      ),
  ];

  const taken = nonPersonValues(document, facts);
  return named
    .flatMap((name) => peopleIn(cleanName(name)))
    .filter((name) => {
      const compared = name.toLowerCase();
      if (!name || taken.has(compared)) return false;
      taken.add(compared);
      return true;
    });
}

/** The document's own kind below its type; null when nothing but "Other" is known. */
export function extractSubtype(document: FacetedDocument): string | null {
  for (const fact of document.metadataPreview?.facts ?? []) {
    const value = cleanText(fact.value);
    const isSubtype = textOf(fact.factKey).toLowerCase() === 'document_subtype';
    if (isSubtype && value && value.toLowerCase() !== 'other') return value;
  }
  return null;
}

export function extractDocType(document: FacetedDocument): string {
  return textOf(document.docType).trim() || 'Other';
}

export function extractProvider(document: FacetedDocument): string | null {
  return cleanText(document.providerName) || null;
}

/** A tag's key. A tag without a letter or digit of the Latin alphabet is its own. */
export function slugifyTag(name: string): string {
  const lower = name.trim().toLowerCase();
  const slug = trimCharacters(lower.replace(/[^a-z0-9]+/g, '-'), '-');
  return slug.slice(0, LONGEST_TAG_KEY) || lower;
}

/** Whether the fact names somebody whom the document belongs to. */
export function isSubjectFactKey(factKey: unknown): boolean {
  const key = textOf(factKey).toLowerCase();
  return (
    SUBJECT_FACT_KEYS.has(key) ||
    (key.startsWith(PARTY_KEY_START) && SUBJECT_PARTY_ROLES.has(key.slice(PARTY_KEY_START.length)))
  );
}

/** Values with the same key are one group. */
export function facetKeyOf(kind: FacetKind, value: string): string {
  if (kind === 'tag') return slugifyTag(value);
  return kind === 'person' ? comparableAnyScript(value) : value.toLowerCase();
}

/** Names that are read for people but belong to the issuer, a place or an organisation. */
function nonPersonValues(document: FacetedDocument, facts: readonly Partial<PreviewFact>[]): Set<string> {
  const others = facts.filter(
    ({ category, valueType }) =>
      NO_PERSON_CATEGORIES.includes(textOf(category).toLowerCase()) ||
      NO_PERSON_VALUE_TYPES.includes(textOf(valueType).toLowerCase()),
  );
  const values = [
    document.providerName,
    ...others.flatMap(({ value, normalizedValue }) => [value, normalizedValue]),
  ];
  return new Set(values.map((value) => cleanText(value).toLowerCase()).filter(Boolean));
}

/** The text when it can be a person's name, else the empty text. */
function cleanName(value: unknown): string {
  const name = cleanText(value);
  const isPlausible =
    name.length >= 2 && name.length <= LONGEST_NAME && /[a-z]/i.test(name) && !/\d/.test(name);
  return isPlausible ? name : '';
}

function listOf(value: string | null): readonly string[] {
  return value === null ? [] : [value];
}
