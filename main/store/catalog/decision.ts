import type { ConflictReason, RejectionReason } from '@korvano/shared/sync/catalog/receipts.ts';

/** Ends a command with a receipt that refuses it. Everything else that is thrown is a fault and leaves no trace. */
export class Decision extends Error {
  override readonly name = 'Decision';
  readonly outcome: 'conflict' | 'rejected';
  readonly reason: ConflictReason | RejectionReason;
  /** The revision of the state that stands against the command, or 0. */
  readonly winnerRevision: number;

  constructor(outcome: Decision['outcome'], reason: Decision['reason'], winnerRevision = 0) {
    super(`${outcome}: ${reason}`);
    this.outcome = outcome;
    this.reason = reason;
    this.winnerRevision = winnerRevision;
  }
}

export function conflict(reason: ConflictReason, winnerRevision = 0): never {
  throw new Decision('conflict', reason, winnerRevision);
}

export function rejected(reason: RejectionReason): never {
  throw new Decision('rejected', reason);
}
