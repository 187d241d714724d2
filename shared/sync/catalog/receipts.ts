import type { Dependency, Effect, OperationRef } from './operations.ts';

/** What the authority answers to an operation. */

export type Outcome = 'accepted' | 'no_change' | 'conflict' | 'rejected';

export type ConflictReason =
  | 'unknown_dependency'
  | 'blocked_dependency'
  | 'stale_revision'
  | 'stale_incarnation'
  | 'stale_field'
  | 'identity_exists'
  | 'sibling_name_collision'
  | 'folder_cycle'
  | 'subtree_changed'
  | 'recovery_unavailable'
  | 'source_not_active';

export type RejectionReason = 'invalid_command' | 'invalid_clock' | 'limit_exceeded' | 'permission_denied';

export type Notice = 'parent_deleted_relocated_to_root';

/** An effect that a decision established, with the revision it got. */
export interface EffectEntry {
  readonly effect: Effect;
  /** A sequence string. */
  readonly revision: string;
}

/** A decision for good: the same operation is always answered with it. */
export interface TerminalReceipt {
  readonly schemaVersion: 1;
  readonly vaultId: string;
  readonly authorityGeneration: string;
  readonly operation: OperationRef;
  readonly requestDigest: string;
  readonly digestKeyId: string;
  readonly outcome: Outcome;
  readonly reason: ConflictReason | RejectionReason | null;
  /** The commit sequence that the sender has to have seen to know the outcome. */
  readonly publicationFence: string;
  readonly groupId: string | null;
  readonly conflictId: string | null;
  readonly effects: readonly EffectEntry[];
  readonly notices: readonly Notice[];
}

/** Nothing was decided: the same operation may come again. */
export interface RetryResult {
  readonly operation: OperationRef;
  readonly outcome: 'retry_dependency' | 'temporarily_unavailable';
  readonly retryAfterMs: number;
  readonly missing: readonly Dependency[];
}

export type FailureCode =
  | 'TEMPORARILY_UNAVAILABLE'
  | 'GENERATION_MISMATCH'
  | 'LIMIT_EXCEEDED'
  | 'INVALID_REQUEST'
  | 'AUTH_BLOCKED'
  | 'ID_REUSE'
  | 'TOKEN_EXPIRED'
  | 'INTEGRITY_FAILURE';

/** The request was not admitted, and nothing is recorded of it. */
export interface Failure {
  readonly schemaVersion: 1;
  readonly code: FailureCode;
  readonly retryable: boolean;
  readonly authorityGeneration: string | null;
  readonly retryAfterMs: number | null;
}

const RETRY_AFTER_MS = 5000;

export function failureOf(code: FailureCode, authorityGeneration: string | null, retryable = false): Failure {
  return {
    schemaVersion: 1,
    code,
    retryable,
    authorityGeneration,
    retryAfterMs: retryable ? RETRY_AFTER_MS : null,
  };
}
