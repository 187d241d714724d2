import type { CloudReadingError } from './errors.ts';

/** What a refusal means for the document: never again, or not now. */

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** The least wait before the same document is sent again, by the code or by the code and its reason. */
export const REFUSAL_WAIT_MS: Readonly<Record<string, number>> = Object.freeze({
  RATE_LIMITED: 5 * MINUTE,
  NETWORK_UNAVAILABLE: 5 * MINUTE,
  DEADLINE_EXCEEDED: 5 * MINUTE,
  PROVIDER_UNAVAILABLE: 5 * MINUTE,
  'PROVIDER_UNAVAILABLE:provider_allowance_used': HOUR,
  FEATURE_DISABLED: HOUR,
  UNAUTHORIZED: HOUR,
  /** The phone's own: it can get no session at all. */
  ATTESTATION_UNAVAILABLE: 6 * HOUR,
});

export const LONG_REFUSALS: readonly string[] = Object.freeze([
  'FEATURE_DISABLED',
  'UNAUTHORIZED',
  'ATTESTATION_UNAVAILABLE',
]);

/** A stored wait beyond this shows that the device's clock has jumped. */
export const MAX_REFUSAL_WAIT_MS: number = 32 * 24 * HOUR;

/** A minute more than the longest pause of the host's own retries. */
export const LONGEST_ORDINARY_WAIT_MS: number = 11 * MINUTE;

export type FinalAnswer = 'too_large' | 'unsupported';

/** The codes that no second attempt changes. */
export const FINAL_ANSWERS: Readonly<Record<string, FinalAnswer>> = Object.freeze({
  CONTENT_TOO_LARGE: 'too_large',
  UNSUPPORTED_MEDIA: 'unsupported',
  CONTENT_REJECTED: 'unsupported',
});

export interface RefusalWait {
  readonly waitMs: number;
  /** Worth giving the document to another reader, where there is one. */
  readonly long: boolean;
}

export function refusalKey(code: string, reason?: string | null): string {
  return reason ? `${code}:${reason}` : code;
}

export function finalAnswer(code: string): FinalAnswer | undefined {
  return own(FINAL_ANSWERS, code);
}

/** How long to leave the service alone with this document; nothing for a failure that is no refusal. */
export function refusalWait({
  code,
  reason,
  retryAfterSeconds,
}: Pick<CloudReadingError, 'code'> & Partial<Pick<CloudReadingError, 'reason' | 'retryAfterSeconds'>>):
  | RefusalWait
  | undefined {
  const least = own(REFUSAL_WAIT_MS, refusalKey(code, reason)) ?? own(REFUSAL_WAIT_MS, code);
  if (least === undefined) return undefined;
  const waitMs = Math.min(Math.max(least, (retryAfterSeconds ?? 0) * 1000), MAX_REFUSAL_WAIT_MS);
  return { waitMs, long: LONG_REFUSALS.includes(code) || waitMs > LONGEST_ORDINARY_WAIT_MS };
}

function own<Value>(table: Readonly<Record<string, Value>>, key: string): Value | undefined {
  return Object.hasOwn(table, key) ? table[key] : undefined;
}
