/*
 * Folds the pairing events of one phone, one by one from null, into the state that is shown. A
 * stage is replaced by rank, while the name and the approval are kept beside it, so even a late
 * event can still add them.
 */
import type { PairingProgress as PairingEvent } from '@korvano/shared/bridge/mobile-sync.ts';

/** How far the phone has come that scanned the shown code. */
export interface PairingProgress {
  readonly stage: Exclude<PairingEvent['stage'], 'approved'>;
  readonly approved: boolean;
  readonly deviceName: string;
  readonly percent: number | null;
  readonly replaced: boolean | null;
}

/**
 * Stages without an entry rank 1.
 */
const RANKS: Readonly<Partial<Record<PairingEvent['stage'], number>>> = {
  syncing: 2,
  receiving: 2,
  received: 3,
};
const rankOf = (stage: PairingEvent['stage']): number => RANKS[stage] ?? 1;

/** Only moves on: an event that comes late takes nothing back. */
export function mergePairingProgress(
  progress: PairingProgress | null,
  event: Omit<PairingEvent, 'kind' | 'pairingId'>,
): PairingProgress {
  const before = progress ?? {
    stage: 'connected',
    approved: false,
    deviceName: '',
    percent: null,
    replaced: null,
  };
  const known = {
    ...before,
    deviceName: event.deviceName || before.deviceName,
    approved: before.approved || event.stage === 'approved' || rankOf(event.stage) > 1,
  };
  // An equal rank passes: syncing after receiving at 40 sets percent back to null.
  if (event.stage === 'approved' || rankOf(event.stage) < rankOf(before.stage)) return known;
  return { ...known, stage: event.stage, percent: event.percent ?? null, replaced: event.replaced ?? null };
}
