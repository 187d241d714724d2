import type { SearchableDocument, SearchHit } from './searchable-document.ts';
import { familyOf, historicalEvidence, predecessorIds } from './version-relations.ts';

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
