import { wordsOf } from '@korvano/shared/search/query-terms.ts';
import type { SearchableDocument, SearchHit } from './searchable-document.ts';
import { deniesIn, groups } from './term-groups.ts';
import { familyOf, historicalEvidence, predecessorIds } from './version-relations.ts';

/** Names that are months too. */
const MONTHS: ReadonlySet<string> = new Set(['may', 'june', 'april', 'august']);
const LEAST_NAME = 3;
/** Whoever asks for what is left out wants the very papers that leave it out. */
const ASKS_FOR_EXCLUSION = /\b(?:no|not|without|exclu\w+)\b/i;
const OF_ANIMAL = /\b(?:pets?|veterinar\w+)\b/i;
/** In characters: there a paper says what it is. */
const TOP = 300;

/**
 * A first name among the words of a search means its person: tells which hits lack it. Null where the words name nobody whom
 * the vault's papers belong to.
 */
export function personLack(query: string, owners: readonly string[]): ((hit: SearchHit) => boolean) | null {
  const words = new Set(wordsOf(query).filter((word) => word.length >= LEAST_NAME && !MONTHS.has(word)));
  // Of thousands of names few begin like any word of the search.
  const initials = new Set([...words].map((word) => word.charAt(0)));
  const named = owners
    .filter((owner) => initials.has(owner.charAt(0).toLowerCase()))
    .flatMap((owner) => wordsOf(owner)[0] ?? [])
    .filter((name) => words.has(name));
  if (named.length === 0) return null;
  return ({ source, saidInstead }) =>
    source === 'semantic' || named.some((name) => saidInstead?.has(name) ?? false);
}

/** Whether a paper has the words of a search and says that it isn't meant: by denying them, or being of an animal. */
export function contradicts(query: string): (document: SearchableDocument) => boolean {
  const denies = ASKS_FOR_EXCLUSION.test(query) ? () => false : deniesIn(groups(query));
  const isOfHuman = /\bhuman\b/i.test(query);
  return ({ subtype, fields, pages }) =>
    (isOfHuman &&
      (Boolean(fields['species']) || OF_ANIMAL.test(`${subtype} ${pages[0]?.text.slice(0, TOP) ?? ''}`))) ||
    denies(pages.map(({ text }) => text));
}

/** Whether a query means one of several versions. */
export const ASKS_FOR_VERSION = /\b(?:latest|old|older|previous)\b/i;
const ASKS_FOR_OLD = /\b(?:old|older|previous)\b/i;
const ISO_DAY = /^\d{4}-\d{2}-\d{2}$/;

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
