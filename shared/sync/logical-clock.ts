import { wireNumber, wireText, wireTextOrEmpty } from './wire-values.ts';

/**
 * The order of edits across devices. Wall clocks never agree, so each device counts its writes and the edits
 * it sees from others, and every row carries the count and the device of the write that produced it. Two
 * devices converge only because both apply these rules exactly.
 */

/** The largest count that every peer can hold without two neighbours comparing equal. */
export const MAX_SEQUENCE = Number.MAX_SAFE_INTEGER;
/** The largest advance adopted from one edit: a single hostile stamp must not use up the counter. */
export const MAX_OBSERVED_JUMP = 1_000_000;
/** The counter of a device that has never written, and the sequence of rows older than stamping. */
export const INITIAL_SEQUENCE = 0;

export interface Stamp {
  readonly sequence: number;
  readonly deviceId: string;
}

/** A stamp as a peer or a row may hold it. */
export interface LooseStamp {
  readonly sequence?: unknown;
  readonly deviceId?: unknown;
}

/** A row of the database or a payload of the phone; of each group the first field present counts. */
export interface StampedRow extends LooseStamp {
  readonly deviceSeq?: unknown;
  readonly device_seq?: unknown;
  readonly originDeviceId?: unknown;
  readonly origin_device_id?: unknown;
  readonly updatedAt?: unknown;
  readonly updated_at?: unknown;
  readonly rev?: unknown;
}

export type VerdictReason =
  | 'no_existing_row'
  | 'logical_clock'
  | 'logical_clock_tie'
  | 'wall_clock'
  | 'rev_tiebreak'
  | 'device_tiebreak'
  | 'wall_clock_tie';

export interface Verdict {
  /** Whether the incoming edit replaces the stored row. */
  readonly wins: boolean;
  readonly reason: VerdictReason;
}

export function isValidSequence(value: unknown): value is number {
  return Number.isSafeInteger(value) && (value as number) >= 0;
}

/** The sequence of this device's next write. Throws when the counter is used up. */
export function nextLocalTick(current: unknown): number {
  const base = sequenceOrInitial(current);
  if (base >= MAX_SEQUENCE)
    throw new Error(
      "This device's edit counter has reached its maximum. This should be impossible; please report it.",
    );
  return base + 1;
}

/** This device's counter after it has seen a remote edit, whether that edit then wins or not. */
export function observeRemote(current: unknown, remoteSequence: unknown): number {
  const base = sequenceOrInitial(current);
  if (!isValidSequence(remoteSequence) || remoteSequence - base > MAX_OBSERVED_JUMP) return base;
  return Math.max(base, remoteSequence);
}

/** Negative when `a` is the earlier edit, positive when `b` is, 0 for one and the same edit. */
export function compareStamps(a: LooseStamp | null | undefined, b: LooseStamp | null | undefined): number {
  const difference = sequenceOrInitial(a?.sequence) - sequenceOrInitial(b?.sequence);
  if (difference !== 0) return difference;
  const [left, right] = [wireTextOrEmpty(a?.deviceId), wireTextOrEmpty(b?.deviceId)];
  return left === right ? 0 : left < right ? -1 : 1;
}

export function isNewer(
  candidate: LooseStamp | null | undefined,
  existing: LooseStamp | null | undefined,
): boolean {
  return compareStamps(candidate, existing) > 0;
}

/** Whether the edits were made by two devices neither of which had seen the other's. */
export function isConcurrent(a: LooseStamp | null | undefined, b: LooseStamp | null | undefined): boolean {
  return (
    isValidSequence(a?.sequence) &&
    a.sequence === b?.sequence &&
    wireTextOrEmpty(a.deviceId) !== wireTextOrEmpty(b.deviceId)
  );
}

/** The stamp that a row or a payload carries; sequence 0 when it carries none. */
export function readStamp(source: StampedRow | null | undefined): Stamp {
  return {
    sequence: sequenceOrInitial(wireNumber(source?.sequence ?? source?.deviceSeq ?? source?.device_seq)),
    deviceId: wireText(source?.deviceId ?? source?.originDeviceId ?? source?.origin_device_id),
  };
}

/** A new list of the items, oldest edit first. */
export function sortByStamp<Item>(
  items: readonly Item[],
  stampOf: (item: Item) => LooseStamp = (item) => readStamp(item as StampedRow),
): Item[] {
  return [...items].sort((a, b) => compareStamps(stampOf(a), stampOf(b)));
}

/**
 * Whether an incoming edit replaces the stored row. A stamp on either side decides alone; rows that were
 * written before stamping are told apart by wall clock, revision (unless switched off) and device.
 */
export function incomingWins(
  incoming: StampedRow | null | undefined,
  existing: StampedRow | null | undefined,
  options: { readonly compareRev?: boolean } = {},
): Verdict {
  if (!existing) return { wins: true, reason: 'no_existing_row' };

  const [incomingStamp, existingStamp] = [readStamp(incoming), readStamp(existing)];
  if (incomingStamp.sequence > 0 || existingStamp.sequence > 0) {
    const order = compareStamps(incomingStamp, existingStamp);
    return { wins: order > 0, reason: order === 0 ? 'logical_clock_tie' : 'logical_clock' };
  }

  const [incomingClock, existingClock] = [wallClockOf(incoming), wallClockOf(existing)];
  if (incomingClock !== existingClock) return { wins: incomingClock > existingClock, reason: 'wall_clock' };

  const [incomingRevision, existingRevision] = [revisionOf(incoming), revisionOf(existing)];
  if (options.compareRev !== false && incomingRevision !== existingRevision)
    return { wins: incomingRevision > existingRevision, reason: 'rev_tiebreak' };

  return originOf(incoming) > originOf(existing)
    ? { wins: true, reason: 'device_tiebreak' }
    : { wins: false, reason: 'wall_clock_tie' };
}

function sequenceOrInitial(value: unknown): number {
  return isValidSequence(value) ? value : INITIAL_SEQUENCE;
}

function wallClockOf(row: StampedRow | null | undefined): string {
  return wireText(row?.updatedAt ?? row?.updated_at);
}

function originOf(row: StampedRow | null | undefined): string {
  return wireText(row?.originDeviceId ?? row?.origin_device_id);
}

/** An absent revision is the first, while a null one reads as 0. */
function revisionOf(row: StampedRow | null | undefined): number {
  const revision = wireNumber(row?.rev);
  return Number.isFinite(revision) ? revision : 1;
}
