import type { Answer } from '../server/answer.ts';

/** Phones decide by the code whether to try again; older ones take a 403 for the end of the pairing. */
const STATUS = {
  INVALID_REQUEST: 400,
  LIMIT_EXCEEDED: 400,
  AUTH_BLOCKED: 403,
  AUTH_EPOCH_STALE: 403,
  ID_REUSE: 409,
  GENERATION_MISMATCH: 409,
  INTEGRITY_FAILURE: 409,
  TOKEN_EXPIRED: 410,
  UPDATE_REQUIRED: 503,
  TEMPORARILY_UNAVAILABLE: 503,
} as const;

const RETRY_AFTER_MS = 5_000;

export interface CatalogueFailure {
  readonly code: keyof typeof STATUS;
  readonly retryable?: boolean;
  readonly authorityGeneration?: string | null;
}

export function answerCatalogueFailure(
  answer: Answer,
  { code, retryable = false, authorityGeneration = null }: CatalogueFailure,
): void {
  const retryAfterMs = retryable ? RETRY_AFTER_MS : null;
  answer.sealed({ schemaVersion: 1, code, retryable, authorityGeneration, retryAfterMs }, STATUS[code]);
}
