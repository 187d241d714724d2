import { membersOf } from '../json/records.ts';
import type { AlertKind } from './alert-key.ts';

/** An alert that is to be sent. Instants are milliseconds since 1970. */
export interface ScheduledAlert {
  readonly key: string;
  readonly kind: AlertKind;
  readonly date: string;
  readonly sendAt: number;
  /** The same for all alerts of one date of one document. It never leaves this computer. */
  readonly subject?: string;
}

export interface QueuedAlert extends ScheduledAlert {
  /** How often it has failed. */
  readonly attempts: number;
  /** Not before then; 0 for no wait. */
  readonly nextAttemptAt: number;
}

/** All that is kept of e-mail alerts: hardly more than what the alert service gets anyway. */
export interface EmailAlertsState {
  /** Whether this device sends. */
  readonly enabled: boolean;
  readonly email: string | null;
  /** Proves to the alert service that the address was confirmed. */
  readonly token: string | null;
  readonly verifiedAt: string | null;
  /** Of an address that waits for its confirmation. */
  readonly pendingEmail: string | null;
  readonly pendingClaim: string | null;
  readonly pendingMatchWord: string | null;
  readonly pendingStartedAt: number | null;
  /** When the address was last set or removed on any device. */
  readonly addressUpdatedAt: number;
  readonly queue: readonly QueuedAlert[];
  /** What the service has taken, so that it is not sent again. */
  readonly sent: readonly { readonly key: string; readonly at: number }[];
  readonly lastError: string | null;
  /** When the service ended them, until the person has seen to it. */
  readonly endedAt: string | null;
  readonly lastSentAt: string | null;
}

export const EMPTY_STATE: EmailAlertsState = {
  enabled: false,
  email: null,
  token: null,
  verifiedAt: null,
  pendingEmail: null,
  pendingClaim: null,
  pendingMatchWord: null,
  pendingStartedAt: null,
  addressUpdatedAt: 0,
  queue: [],
  sent: [],
  lastError: null,
  endedAt: null,
  lastSentAt: null,
};

/** Any stored value read as state. What other builds have added is kept. */
export function normalizeState(value: unknown): EmailAlertsState {
  const state = { ...EMPTY_STATE, ...membersOf(value) };
  return {
    ...state,
    queue: Array.isArray(state.queue) ? state.queue : [],
    sent: Array.isArray(state.sent) ? state.sent : [],
  };
}
