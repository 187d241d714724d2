import { isRecord, type JsonRecord, memberOf } from '../json/records.ts';
import type { MetadataCore } from '../metadata/notes.ts';
import { isBlank } from '../text/text-forms.ts';
import { compareStamps, type LooseStamp } from './logical-clock.ts';
import { wireNumber, wireText, wireTextOrEmpty } from './wire-values.ts';

/**
 * Whose reading of a document's field stands. Every field of a stored metadata core keeps the tier of the
 * reader that produced it and the stamp of that write; cores are merged field by field, and two devices end
 * with the same core in whatever order the writes reach them.
 */

export const TIER = { NONE: 0, HEURISTIC: 1, MODEL: 2, USER: 3 } as const;

/** The core's bookkeeping: never stamped, and never merged per field. */
export const RESERVED_KEYS: readonly string[] = [
  'version',
  'generatedAt',
  'fieldProvenance',
  'source',
  'confidence',
];
/** What the merged core takes as a whole from the stronger side. */
const BOOKKEEPING_KEYS = ['version', 'generatedAt', 'source', 'confidence'];

export interface FieldProvenance {
  readonly tier: number;
  readonly sequence: number;
  readonly deviceId: string;
  readonly updatedAt: string | null;
}

export interface ProvenanceStamp extends LooseStamp {
  readonly tier?: unknown;
  readonly updatedAt?: unknown;
}

/** One side's value of a field, with the tier and the stamp that it claims. */
export interface FieldCandidate extends LooseStamp {
  readonly value?: unknown;
  readonly tier?: unknown;
}

const PERSON_SOURCE = /(?:^|[_\-+ ])(?:manual|user|trusted|confirmed|review)(?:$|[_\-+ ])/;
const MODEL_SOURCE = /llama|llm|qwen|localai|local_ai|local-ai|model|vision/;

/** The tier of a whole reading, from its source label. An unknown label never outranks a model or a person. */
export function tierForSource(source: unknown, options: { readonly userConfirmed?: boolean } = {}): number {
  const label = wireTextOrEmpty(source).toLowerCase();
  if (options.userConfirmed === true || PERSON_SOURCE.test(label)) return TIER.USER;
  return MODEL_SOURCE.test(label) ? TIER.MODEL : TIER.HEURISTIC;
}

/** Whether the incoming value replaces the existing one. */
export function fieldWins(incoming: FieldCandidate, existing: FieldCandidate | null | undefined): boolean {
  if (!existing) return true;
  const [incomingTier, existingTier] = [tierOf(incoming), tierOf(existing)];
  if (incomingTier !== existingTier) return incomingTier > existingTier;
  // A reader that found nothing does not show that there is nothing; a person may clear a field.
  if (incomingTier < TIER.USER && isBlank(incoming.value) && !isBlank(existing.value)) return false;
  const order = compareStamps(stampOf(incoming), stampOf(existing));
  return order === 0 ? jsonText(incoming.value) > jsonText(existing.value) : order > 0;
}

/** A copy of the core in which every field carries the one stamp, whatever it carried before. */
export function withProvenance(metadataCore: unknown, stamp: ProvenanceStamp): MetadataCore {
  const core = isRecord(metadataCore) ? metadataCore : {};
  const provenance: FieldProvenance = {
    tier: wireNumber(stamp.tier) || TIER.HEURISTIC,
    sequence: wireNumber(stamp.sequence) || 0,
    deviceId: wireTextOrEmpty(stamp.deviceId),
    updatedAt: wireTextOrEmpty(stamp.updatedAt) || null,
  };
  const records = fieldKeysOf(core).map((key) => [key, { ...provenance }]);
  return { ...core, fieldProvenance: Object.fromEntries(records) };
}

/**
 * The stored core with the incoming one merged into it, field by field; null when there is neither. A field
 * without provenance stands on its own core's source label, below everything stamped in the same tier.
 */
export function mergeMetadataCore(current: unknown, incoming: unknown): MetadataCore | null {
  if (!isRecord(current) || !isRecord(incoming)) {
    const only = [current, incoming].find(isRecord);
    return only ? { ...only } : null;
  }
  const [currentSide, incomingSide] = [sideOf(current), sideOf(incoming)];
  // Maps and entries, since a peer's core may hold a key like __proto__.
  const merged = new Map(Object.entries(current));
  const provenance = new Map(Object.entries(currentSide.provenance));
  for (const key of new Set([...fieldKeysOf(current), ...fieldKeysOf(incoming)])) {
    const winner = strongerSide(key, currentSide, incomingSide);
    merged.set(key, winner.core[key]);
    provenance.set(key, claimOf(winner, key));
  }
  if (isStrongerOverall(incomingSide, currentSide))
    for (const key of BOOKKEEPING_KEYS) if (Object.hasOwn(incoming, key)) merged.set(key, incoming[key]);
  merged.set('fieldProvenance', Object.fromEntries(provenance));
  return Object.fromEntries(merged);
}

/** The fields that a person confirmed or edited. */
export function userOwnedFields(metadataCore: unknown): string[] {
  const provenance = isRecord(metadataCore) ? sideOf(metadataCore).provenance : {};
  return Object.keys(provenance).filter((key) => tierOf(provenance[key]) === TIER.USER);
}

/** A copy in which whatever stands in that tier gives way to the next reading, also to one that finds nothing. */
export function withoutTier(metadataCore: MetadataCore, tier: number): MetadataCore {
  const side = sideOf(metadataCore);
  const open = fieldKeysOf(metadataCore)
    .map((key) => [key, claimOf(side, key)] as const)
    .filter(([, claim]) => tierOf(claim) === tier)
    .map(([key, claim]) => [key, { ...claim, tier: TIER.NONE }]);
  return {
    ...metadataCore,
    ...(tierForSource(memberOf(metadataCore, 'source')) === tier && { source: 'pending' }),
    fieldProvenance: Object.fromEntries([...Object.entries(side.provenance), ...open]),
  };
}

/**
 * A copy in which the fields that the core did not have before give way to any reading: nobody read or said them, though
 * without a record of their own they would count as the word of whoever the core as a whole is by.
 */
export function withoutClaimOnAdded(metadataCore: MetadataCore, before: MetadataCore): MetadataCore {
  const added = fieldKeysOf(metadataCore).filter((key) => !Object.hasOwn(before, key));
  if (added.length === 0) return metadataCore;
  const nobodys: FieldProvenance = { tier: TIER.NONE, sequence: 0, deviceId: '', updatedAt: null };
  return {
    ...metadataCore,
    fieldProvenance: {
      ...metadataCore.fieldProvenance,
      ...Object.fromEntries(added.map((key) => [key, nobodys])),
    },
  };
}

interface Side {
  readonly core: JsonRecord;
  readonly provenance: JsonRecord;
  /** What a field without a provenance record claims. */
  readonly legacyClaim: JsonRecord;
}

function sideOf(core: JsonRecord): Side {
  const provenance = memberOf(core, 'fieldProvenance');
  return {
    core,
    provenance: isRecord(provenance) ? provenance : {},
    legacyClaim: { tier: tierForSource(memberOf(core, 'source')), sequence: 0, deviceId: '' },
  };
}

function strongerSide(key: string, current: Side, incoming: Side): Side {
  if (!Object.hasOwn(incoming.core, key)) return current;
  if (!Object.hasOwn(current.core, key)) return incoming;
  const candidateOf = (side: Side) => ({ ...claimOf(side, key), value: side.core[key] });
  return fieldWins(candidateOf(incoming), candidateOf(current)) ? incoming : current;
}

function claimOf(side: Side, key: string): JsonRecord {
  const record = memberOf(side.provenance, key);
  if (!record) return side.legacyClaim;
  return isRecord(record) ? record : {};
}

function isStrongerOverall(incoming: Side, current: Side): boolean {
  const [incomingTier, currentTier] = [topTierOf(incoming), topTierOf(current)];
  if (incomingTier !== currentTier) return incomingTier > currentTier;
  const generatedAt = (side: Side) => wireText(memberOf(side.core, 'generatedAt'));
  return generatedAt(incoming) > generatedAt(current);
}

function topTierOf({ provenance }: Side): number {
  return Object.values(provenance).reduce<number>((top, record) => Math.max(top, tierOf(record)), TIER.NONE);
}

function fieldKeysOf(core: JsonRecord): string[] {
  return Object.keys(core).filter((key) => !RESERVED_KEYS.includes(key));
}

function tierOf(record: unknown): number {
  return isRecord(record) ? wireNumber(record.tier) || TIER.NONE : TIER.NONE;
}

function stampOf({ sequence, deviceId }: LooseStamp): LooseStamp {
  return { sequence: wireNumber(sequence), deviceId };
}

function jsonText(value: unknown): string {
  return JSON.stringify(value) ?? 'null';
}
