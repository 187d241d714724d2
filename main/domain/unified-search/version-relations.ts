import { normalize } from './normalize.ts';
import type { SearchableDocument } from './searchable-document.ts';

const NAMES_PREDECESSOR =
  /\b(?:succeeding|superseding|replacing|supersedes|replaces)\s+([a-z0-9]+(?:[-_][a-z0-9]+)+)/gi;
const IS_HISTORICAL = [
  /^[^\S\r\n]*(?:ARCHIVED|SUPERSEDED|PREVIOUS VERSION)\b/im,
  /(?:^|[.!?]\s+)(?:this (?:document|policy|agreement)\s+(?:(?:is|was)\s+)?)?superseded by\b/im,
];

/** From each document to those that it says to replace. */
type Successions = ReadonlyMap<SearchableDocument, ReadonlySet<SearchableDocument>>;

/** Of which owner, from whom and of what kind a document is; null when one of these is not known. */
export function familyOf({ owner, provider, subtype }: SearchableDocument): string | null {
  const parts = [owner, provider, subtype].map(normalize);
  return parts.every(Boolean) ? parts.join('\n') : null;
}

/** Whether the document says of itself that it is out of use. */
export function historicalEvidence({ pages }: SearchableDocument): boolean {
  return pages.some(({ text }) => IS_HISTORICAL.some((marker) => marker.test(text)));
}

/**
 * The documents that another one of their family names as replaced. A history that runs in a circle proves nothing, nor
 * does whatever rests on it; dates alone never make a document an earlier version.
 */
export function predecessorIds(documents: readonly SearchableDocument[]): Set<string> {
  const successions = findSuccessions(documents);
  const invalid = findInvalid(successions);
  const ids = new Set<string>();
  for (const [successor, predecessors] of successions)
    for (const predecessor of predecessors)
      if (!invalid.has(successor) && !invalid.has(predecessor)) ids.add(predecessor.id);
  return ids;
}

function findSuccessions(documents: readonly SearchableDocument[]): Successions {
  const holders = new Map<string, SearchableDocument[]>();
  const placeOf = (family: string, identifier: string) => `${family}\n${identifier}`;
  for (const document of documents) {
    const family = familyOf(document);
    const identifier = normalize(document.fields['identifier']);
    if (!family || !identifier) continue;
    const place = placeOf(family, identifier);
    holders.set(place, [...(holders.get(place) ?? []), document]);
  }

  const successions = new Map<SearchableDocument, Set<SearchableDocument>>();
  if (holders.size === 0) return successions;
  for (const successor of documents) {
    const family = familyOf(successor);
    if (!family) continue;
    const own = normalize(successor.fields['identifier']);
    for (const reference of referencesOf(successor).map(normalize)) {
      const [predecessor, ...others] = holders.get(placeOf(family, reference)) ?? [];
      if (!predecessor || others.length > 0 || predecessor === successor || reference === own) continue;
      const [earlier, later] = [predecessor.dates.issue, successor.dates.issue];
      if (earlier && later && earlier > later) continue;
      successions.set(successor, (successions.get(successor) ?? new Set()).add(predecessor));
    }
  }
  return successions;
}

function referencesOf({ pages, fields }: SearchableDocument): string[] {
  const named = pages.flatMap(({ text }) =>
    [...text.matchAll(NAMES_PREDECESSOR)].map(([, name = '']) => name),
  );
  const { previousIdentifier } = fields;
  return typeof previousIdentifier === 'string' ? [...named, previousIdentifier] : named;
}

/** Every document on a circle, and every one whose history leads into it. */
function findInvalid(successions: Successions): Set<SearchableDocument> {
  const invalid = findCircles(successions);
  const successorsOf = new Map<SearchableDocument, SearchableDocument[]>();
  for (const [successor, predecessors] of successions)
    for (const predecessor of predecessors)
      successorsOf.set(predecessor, [...(successorsOf.get(predecessor) ?? []), successor]);
  // A set that grows is walked to its new end.
  for (const document of invalid)
    for (const successor of successorsOf.get(document) ?? []) invalid.add(successor);
  return invalid;
}

/** Long chains of versions need no call depth: the path is kept here. */
function findCircles(successions: Successions): Set<SearchableDocument> {
  const onCircle = new Set<SearchableDocument>();
  const finished = new Set<SearchableDocument>();
  const stepsFrom = (document: SearchableDocument) => (successions.get(document) ?? new Set()).values();
  for (const start of successions.keys()) {
    if (finished.has(start)) continue;
    const path = [{ document: start, steps: stepsFrom(start) }];
    const placeOnPath = new Map([[start, 0]]);
    for (let end = path.at(-1); end; end = path.at(-1)) {
      const { value: next, done } = end.steps.next();
      if (done) {
        finished.add(end.document);
        placeOnPath.delete(end.document);
        path.pop();
        continue;
      }
      const place = placeOnPath.get(next);
      if (place !== undefined) for (const { document } of path.slice(place)) onCircle.add(document);
      else if (!finished.has(next)) {
        placeOnPath.set(next, path.length);
        path.push({ document: next, steps: stepsFrom(next) });
      }
    }
  }
  return onCircle;
}
