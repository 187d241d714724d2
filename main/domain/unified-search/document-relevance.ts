import { normalize, wordsIn } from './normalize.ts';
import type { SearchableDocument, SearchHit } from './searchable-document.ts';
import { subtypeFamilyLabels } from './subtype-family.ts';
import { familyOf, historicalEvidence, predecessorIds } from './version-relations.ts';
import { DOCUMENT_TYPE_PREFERENCES, NON_NAME_FIRST_WORDS } from './vocabulary.ts';

const MIN_NAME_LENGTH = 3;

const END_OF_EMPLOYMENT = /\b(?:leaving (?:the )?job|employment ends|employment termination)\b/i;
const EMPLOYMENT = /\b(?:employ\w*|jobs?|workplace)\b/i;
const ASKS_FOR_MENTION = /\b(?:mention|reference|attachment)/i;
const ASKS_FOR_HUMAN = /\bhuman\b/i;
const OF_ANIMAL = /\b(?:pets?|veterinary)\b/i;

/** Whether a query means one of several versions. */
export const ASKS_FOR_VERSION = /\b(?:latest|old|older|previous)\b/i;
const ASKS_FOR_OLD = /\b(?:old|older|previous)\b/i;
const ISO_DAY = /^\d{4}-\d{2}-\d{2}$/;

/** The first names of owners: one of them in a query ties it to the documents that hold that name. */
export function primaryNames(owners: Iterable<string>): Set<string> {
  const names = new Set<string>();
  for (const owner of new Set(owners)) {
    const [name = ''] = normalize(owner).split(' ');
    if (name.length >= MIN_NAME_LENGTH && !NON_NAME_FIRST_WORDS.has(name)) names.add(name);
  }
  return names;
}

/**
 * Prepares one query; what it gives tells whether a document can belong to the answer at all, by the people and the kind of
 * document that the query names. `names` are the first names of those whom the documents in question belong to. With
 * `anyKind` the kind does not matter.
 */
export function primaryMatcher(
  query: string,
  names: ReadonlySet<string>,
  { anyKind = false } = {},
): (document: SearchableDocument) => boolean {
  const isAfterEmployment = END_OF_EMPLOYMENT.test(query);
  const askedNames = wordsIn(query).filter((word) => names.has(word));
  const isAnyKind = ASKS_FOR_MENTION.test(query);
  const preference = anyKind || isAnyKind ? undefined : preferenceOf(query);
  const isForHumans = !isAnyKind && ASKS_FOR_HUMAN.test(query);
  const isOfKind = preference && kindMatcher(preference.document);
  return (document) =>
    !(isAfterEmployment && !speaksOfEmployment(document)) &&
    (askedNames.length === 0 || holdsWords(document, askedNames)) &&
    (!isOfKind || isOfKind(document)) &&
    !(isForHumans && isOfAnimal(document));
}

const preferenceOf = (query: string) => DOCUMENT_TYPE_PREFERENCES.find((row) => row.query.test(query));

/** Only the latest, or only the earlier versions, where the query asks for them. */
export function versionPreference(
  hits: readonly SearchHit[],
  query: string,
  byId: ReadonlyMap<string, SearchableDocument>,
): readonly SearchHit[] {
  if (!ASKS_FOR_VERSION.test(query)) return hits;
  return ASKS_FOR_OLD.test(query) ? earlierVersions(hits, byId) : latestVersions(hits, byId);
}

function earlierVersions(
  hits: readonly SearchHit[],
  byId: ReadonlyMap<string, SearchableDocument>,
): readonly SearchHit[] {
  const found = hits.flatMap(({ id }) => byId.get(id) ?? []);
  // Versions follow one another within a family: no other document needs to be read.
  const families = new Set(found.map(familyOf));
  const related = [...byId.values()].filter((document) => {
    const family = familyOf(document);
    return family !== null && families.has(family);
  });
  const replaced = predecessorIds(related);
  const historical = new Set(
    found.filter((document) => replaced.has(document.id) || historicalEvidence(document)),
  );
  return hits.filter(({ id }) => historical.has(byId.get(id) as SearchableDocument));
}

/** The newest of each owner, provider and subtype; all of them where a date is missing. */
function latestVersions(
  hits: readonly SearchHit[],
  byId: ReadonlyMap<string, SearchableDocument>,
): readonly SearchHit[] {
  const issueDate = (hit: SearchHit) => byId.get(hit.id)?.dates.issue ?? '';
  const versions = new Map<string, SearchHit[]>();
  for (const hit of hits) {
    const { owner, provider, subtype } = byId.get(hit.id) ?? {};
    const key = JSON.stringify([owner, provider, subtype]);
    const known = versions.get(key);
    if (known) known.push(hit);
    else versions.set(key, [hit]);
  }
  return [...versions.values()].flatMap((group) => {
    const dates = group.map(issueDate);
    if (!dates.every((date) => ISO_DAY.test(date))) return group;
    const latest = dates.reduce((a, b) => (a > b ? a : b));
    return group.filter((hit) => issueDate(hit) === latest);
  });
}

function speaksOfEmployment({ subtype, pages }: SearchableDocument): boolean {
  return EMPLOYMENT.test(subtype) || pages.some(({ text }) => EMPLOYMENT.test(text));
}

function holdsWords(document: SearchableDocument, words: readonly string[]): boolean {
  const missing = new Set(words);
  const { filename, owner, docType, subtype } = document;
  const texts = function* () {
    yield* [filename, owner, docType, subtype];
    for (const value of Object.values(document.fields)) yield* Array.isArray(value) ? value : [value];
    yield* document.facts;
    for (const { text } of document.pages) yield text;
  };
  for (const text of texts()) {
    for (const word of wordsIn(text)) missing.delete(word);
    if (missing.size === 0) return true;
  }
  return false;
}

/** Whether anything that tells a document's kind has the pattern. Very many documents are of few kinds. */
function kindMatcher(pattern: RegExp): (document: SearchableDocument) => boolean {
  const known = new Map<string, boolean>();
  const isMatching = (docType: string, subtype: string) => {
    const kind = `${docType}\n${subtype}`;
    const matches = known.get(kind) ?? typeEvidence(docType, subtype).some((type) => pattern.test(type));
    known.set(kind, matches);
    return matches;
  };
  // In a large vault the types are known before the subtypes are.
  return (document) => isMatching(document.docType, '') || isMatching(document.docType, document.subtype);
}

/** Everything that tells the kind, as it stands and with words in place of joined names. */
function typeEvidence(docType: string, subtype: string): string[] {
  const types = [docType, subtype, ...subtypeFamilyLabels(subtype, docType)].filter(Boolean);
  return types.flatMap((type) => [type, normalize(type.replace(/[_-]+/g, ' '))]);
}

function isOfAnimal({ subtype, fields }: SearchableDocument): boolean {
  return OF_ANIMAL.test(subtype) || Boolean(fields['species']);
}
