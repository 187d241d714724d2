import type { MetadataCore, TrustedMetadata } from '../metadata/notes.ts';
import { cleanText } from '../text/text-forms.ts';
import { groupMatchOf, judgeDocumentPair, type PairJudgement, type PairSide } from './document-comparison.ts';
import { classifyField } from './document-field-classes.ts';
import { buildDocumentFields, type ComparedFact, type DocumentFieldsInput } from './document-fields.ts';
import { type DuplicateEdge, groupDuplicateEdges, PANEL_BARS, pairKey, pairsOf } from './duplicate-edges.ts';
import { isRenewal } from './duplicate-verdict.ts';
import { groupBy } from './group-by.ts';
import { normalizeValue } from './identifying-values.ts';
import type { RelationType, Verdict } from './relation-types.ts';
import {
  describeWithheldReason,
  isPossibleDuplicate,
  MIN_KEPT_APART_MATCH,
} from './withheld-duplicate-reasons.ts';

/** A document given to be compared with others; what is not known of it is absent. */
export interface DuplicateEntry {
  readonly id: string;
  /** Its file's name. */
  readonly name: string;
  /** The digest of its file. */
  readonly sha256?: string | null;
  readonly document?: (PairSide['document'] & DocumentFieldsInput['document']) | null;
  readonly core?: MetadataCore | null;
  readonly trusted?: TrustedMetadata | null;
  readonly facts?: readonly ComparedFact[] | null;
}

export interface PreparedEntry extends PairSide {
  readonly id: string;
  readonly name: string;
  readonly sha256: string;
  readonly document: PairSide['document'] & NonNullable<DocumentFieldsInput['document']>;
}

/** What a document is found by. */
export interface DuplicateIndexKey {
  readonly key: string;
  readonly value: string;
}

/** Two documents that look alike and were judged to be two. */
export interface KeptApartCandidate {
  readonly left: string;
  readonly right: string;
  readonly verdict: Verdict;
  readonly reason: string;
}

interface Match {
  readonly matchPercent: number | null;
  readonly matchDetails: string;
}

export interface CleanupGroup extends Match {
  readonly id: string;
  readonly kind: 'duplicate' | 'version';
  readonly relationTypes: readonly RelationType[];
  readonly documentIds: readonly string[];
  readonly reasons: readonly string[];
}

export interface CleanupKeptApart extends Match {
  readonly id: string;
  readonly documentIds: readonly [string, string];
  readonly verdict: Verdict;
  readonly reason: string;
  /** The reason in words. */
  readonly description: string;
}

export interface DuplicateCleanupList {
  readonly groups: readonly CleanupGroup[];
  readonly keptApart: readonly CleanupKeptApart[];
}

/** By pair key, what a person decided. Such a pair is neither judged nor listed. */
export type PairDecisions = ReadonlyMap<string, string>;

export const SUBTYPE_FALLBACK_LIMIT = 50;
/** The index key of a document's kind, beside those of its identifiers. */
export const DOCUMENT_KIND_KEY = 'document_kind';
const UNMEASURED_VERSION_SCORE = 0.5;

const MIN_INDEXED_LENGTH = 4;

export function prepareEntry(entry: DuplicateEntry): PreparedEntry {
  const document = entry.document ?? {};
  const core = entry.core ?? {};
  const facts = entry.facts ?? [];
  const isRead = entry.core != null || facts.length > 0;
  return {
    id: entry.id,
    name: entry.name,
    sha256: entry.sha256 ?? '',
    document,
    core,
    trusted: entry.trusted,
    fields: isRead ? buildDocumentFields({ document, core, facts }) : new Map(),
  };
}

/** Names, birthdays and whatever may change are judged, and never used to find a document. */
export function duplicateIndexKeys(entry: PreparedEntry): DuplicateIndexKey[] {
  const keys = new Map<string, DuplicateIndexKey>();
  const add = (key: string, value: string) => keys.set(`${key}:${value}`, { key, value });
  for (const [key, values] of entry.fields) {
    if (!['subject', 'document', 'group'].includes(classifyField(key))) continue;
    if (/name|holder|birth|dob/i.test(key)) continue;
    for (const value of values.map(normalizeValue)) if (value.length >= MIN_INDEXED_LENGTH) add(key, value);
  }
  const { subtype } = kindOf(entry);
  if (subtype) add(DOCUMENT_KIND_KEY, subtype);
  return [...keys.values()];
}

/** Files that are the same byte by byte: an edge for each two of them. */
export function exactCopyEdges(entries: readonly PreparedEntry[]): DuplicateEdge[] {
  const copies = groupBy(
    entries.filter(({ sha256 }) => sha256),
    ({ sha256 }) => sha256,
  );
  return [...copies].flatMap(([sha256, files]) =>
    pairsOf(files.map(({ id }) => id)).map(([left, right]) => ({
      left,
      right,
      relation: 'duplicate_exact' as const,
      anchor: `exact:${sha256}`,
      score: 1,
    })),
  );
}

/** The edge that a judged pair makes, or the pair itself when it was kept apart and is worth telling of. */
export function judgeCandidatePair(
  left: PreparedEntry,
  right: PreparedEntry,
): { readonly edge?: DuplicateEdge; readonly keptApart?: KeptApartCandidate } {
  const judgement = judgeDocumentPair(left, right);
  const edge = { left: left.id, right: right.id, anchor: judgement.anchor ?? judgement.reason };
  if (judgement.verdict === 'duplicate') return { edge: { ...edge, relation: 'duplicate_near', score: 1 } };
  if (judgement.verdict === 'version')
    return {
      edge: {
        ...edge,
        relation: 'version_of',
        score: versionScore(judgement),
      },
    };
  const keptApart = listableKeptApart(left, right, judgement);
  return keptApart ? { keptApart } : {};
}

/** How alike the texts of two versions are; a renewed paper is one for certain. */
export function versionScore(judgement: Pick<PairJudgement, 'reason' | 'contentSimilarity'>): number {
  return isRenewal(judgement) ? 1 : (judgement.contentSimilarity ?? UNMEASURED_VERSION_SCORE);
}

/** Two people's cards of one kind share nothing but the kind: only pairs that a person might ask about are kept. */
export function listableKeptApart(
  left: PreparedEntry,
  right: PreparedEntry,
  { verdict, reason }: Pick<PairJudgement, 'verdict' | 'reason'>,
): KeptApartCandidate | null {
  if (!isSameKind(kindOf(left), kindOf(right))) return null;
  const isListable = isPossibleDuplicate(reason) || isListedMatch(matchOf([left, right]));
  return isListable ? { left: left.id, right: right.id, verdict, reason } : null;
}

/** What Duplicate Cleanup shows of judged pairs, the closest match first. */
export function listDuplicateCleanup(input: {
  readonly edges: readonly DuplicateEdge[];
  readonly keptApart: readonly KeptApartCandidate[];
  /** Nothing for a document that is gone. */
  readonly entryOf: (id: string) => PreparedEntry | undefined;
  readonly decisions: PairDecisions;
}): DuplicateCleanupList {
  const { entryOf, decisions } = input;
  const entriesOf = (ids: readonly string[]) => ids.flatMap((id) => entryOf(id) ?? []);
  const isOpen = ({ left, right }: { left: string; right: string }) =>
    Boolean(entryOf(left) && entryOf(right)) && !decisions.has(pairKey(left, right));

  const components = groupDuplicateEdges(input.edges.filter(isOpen), {
    ...PANEL_BARS,
    pairMatchPercent: (left, right) => matchOf(entriesOf([left, right])).matchPercent,
  });
  const settled = new Set(components.flatMap(({ ids }) => pairsOf(ids).map((pair) => pairKey(...pair))));
  const keptApart: CleanupKeptApart[] = [];
  for (const candidate of input.keptApart) {
    const { left, right, verdict, reason } = candidate;
    const id = pairKey(left, right);
    if (settled.has(id) || !isOpen(candidate)) continue;
    settled.add(id);
    const match = matchOf(entriesOf([left, right]));
    if (isPossibleDuplicate(reason) || isListedMatch(match))
      keptApart.push({
        id,
        documentIds: [left, right],
        verdict,
        reason,
        description: describeWithheldReason(reason),
        ...match,
      });
  }
  return {
    groups: components
      .map(({ ids, edges }, place): CleanupGroup => {
        const documentIds = [...ids].sort();
        const relationTypes = [...new Set(edges.map(({ relation }) => relation))];
        const isExact = relationTypes.every((relation) => relation === 'duplicate_exact');
        return {
          id: `group-${place + 1}`,
          kind: relationTypes.every((relation) => relation === 'version_of') ? 'version' : 'duplicate',
          relationTypes,
          documentIds,
          reasons: [...new Set(edges.map(({ anchor }) => anchor ?? ''))],
          ...(isExact ? { matchPercent: 100, matchDetails: '' } : matchOf(entriesOf(documentIds))),
        };
      })
      .sort(closestFirst),
    keptApart: keptApart.sort(closestFirst),
  };
}

/** Every step over documents held in memory: finds the pairs worth judging, judges each once, and lists them. */
export function findDuplicateGroups(
  entries: readonly DuplicateEntry[],
  { decisions = new Map() }: { readonly decisions?: PairDecisions } = {},
): DuplicateCleanupList {
  const prepared = entries.map(prepareEntry);
  const byId = new Map(prepared.map((entry) => [entry.id, entry]));
  const edges = exactCopyEdges(prepared);
  const settled = new Set([...edges.map(({ left, right }) => pairKey(left, right)), ...decisions.keys()]);
  const keptApart: KeptApartCandidate[] = [];
  for (const [key, [one, other]] of candidatePairs(prepared)) {
    if (settled.has(key)) continue;
    const [left, right] = [one, other].sort().map((id) => byId.get(id));
    if (!left || !right) continue;
    const judged = judgeCandidatePair(left, right);
    if (judged.edge) edges.push(judged.edge);
    if (judged.keptApart) keptApart.push(judged.keptApart);
  }
  return listDuplicateCleanup({ edges, keptApart, entryOf: (id) => byId.get(id), decisions });
}

/**
 * The documents that share an identifier; and for one that shares none with any other, the latest of its own kind. Never
 * every pair.
 */
function candidatePairs(entries: readonly PreparedEntry[]): ReadonlyMap<string, readonly [string, string]> {
  const keys = entries.flatMap((entry) => duplicateIndexKeys(entry).map((key) => ({ entry, ...key })));
  const identifiers = keys.filter(({ key }) => key !== DOCUMENT_KIND_KEY);
  const pairs = new Map<string, readonly [string, string]>();
  const add = (pair: readonly [string, string]) => {
    const key = pairKey(...pair);
    if (!pairs.has(key)) pairs.set(key, pair);
  };
  for (const sharing of groupBy(identifiers, ({ key, value }) => `${key}:${value}`).values())
    pairsOf([...new Set(sharing.map(({ entry }) => entry.id))]).forEach(add);
  const partnered = new Set([...pairs.values()].flat());
  const latest = groupBy([...entries].sort(importedLastFirst), (entry) => kindOf(entry).subtype);
  for (const entry of entries) {
    const { subtype } = kindOf(entry);
    if (!subtype || partnered.has(entry.id)) continue;
    const peers = latest.get(subtype) ?? [];
    for (const peer of peers.filter(({ id }) => id !== entry.id).slice(0, SUBTYPE_FALLBACK_LIMIT))
      add([entry.id, peer.id]);
  }
  return pairs;
}

interface Kind {
  readonly subtype: string;
  readonly docType: string;
}

/** Whether both are of one subtype or, where one has none, of one type. */
export function isSameKind(left: Kind, right: Kind): boolean {
  if (left.subtype && right.subtype) return left.subtype === right.subtype;
  return left.docType !== '' && left.docType === right.docType;
}

export function kindOf({
  core,
  document,
}: {
  readonly core: MetadataCore;
  readonly document: { readonly docType?: string | null };
}): Kind {
  return {
    subtype: cleanText(core.documentSubtype).toLowerCase(),
    docType: (cleanText(core.docType) || cleanText(document.docType)).toLowerCase(),
  };
}

function matchOf(entries: readonly PreparedEntry[]): Match {
  const { percent, details } = groupMatchOf(entries);
  return { matchPercent: percent, matchDetails: details };
}

function isListedMatch({ matchPercent }: Match): boolean {
  return matchPercent !== null && matchPercent >= MIN_KEPT_APART_MATCH;
}

function closestFirst(one: Match, other: Match): number {
  return (other.matchPercent ?? -1) - (one.matchPercent ?? -1);
}

function importedLastFirst(one: PreparedEntry, other: PreparedEntry): number {
  const [time, otherTime] = [one.document.importedAt ?? '', other.document.importedAt ?? ''];
  return time === otherTime ? 0 : time > otherTime ? -1 : 1;
}
