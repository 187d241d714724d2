import { membersOf } from '../../json/records.ts';
import type { HttpResponse } from './host.ts';

/** The one way in which the kit fails. Callers branch on `code` and `reason`; the message is for those who read logs. */
export class CloudReadingError extends Error {
  override readonly name = 'CloudReadingError';
  readonly code: string;
  /** Whether the same request may succeed later. */
  readonly retryable: boolean;
  /** By which the service knows the exchange that failed. */
  readonly correlationId: string | null;
  /** How long the service asks to be left alone. */
  readonly retryAfterSeconds: number | null;
  readonly reason?: string;

  constructor(
    code: string,
    message: string,
    retryable = false,
    correlationId: string | null = null,
    retryAfterSeconds: number | null = null,
    reason?: string,
  ) {
    super(message);
    this.code = code;
    this.retryable = retryable;
    this.correlationId = correlationId;
    this.retryAfterSeconds = retryAfterSeconds;
    if (reason !== undefined) this.reason = reason;
  }
}

/** What the service says of its refusal, however little that is. */
export function errorFromResponse(
  response: Pick<HttpResponse, 'headers'>,
  body: unknown,
  fallback: string,
): CloudReadingError {
  const envelope = membersOf(body);
  const error = membersOf(envelope.error);
  const seconds = /^\s*(\d+)/.exec(response.headers.get('retry-after') ?? '')?.[1];
  return new CloudReadingError(
    filledText(error.code) ?? 'CLOUD_AI_FAILED',
    filledText(error.message) ?? fallback,
    error.retryable === true,
    typeof envelope.correlationId === 'string' ? envelope.correlationId : null,
    seconds === undefined ? null : Number(seconds),
    filledText(error.reason ?? envelope.reason),
  );
}

export function hasCode(error: unknown, ...codes: readonly string[]): error is CloudReadingError {
  return error instanceof CloudReadingError && codes.includes(error.code);
}

function filledText(value: unknown): string | undefined {
  return typeof value === 'string' && value ? value : undefined;
}
