import type { JsonRecord } from '@korvano/shared/json/records.ts';

/** Whether a question had more tokens than the model has room for. */
export function isTooLongError(error: unknown): boolean {
  return /too long prompt|context shift|context size|exceed context|cannot be compressed/i.test(
    error instanceof Error ? error.message : String(error),
  );
}

/** A failure of local model work. Callers branch on its code; its message is a sentence for a person. */
export class ModelError extends Error {
  override readonly name = 'ModelError';
  readonly code: string;
  readonly details?: JsonRecord;

  constructor(
    code: string,
    message: string,
    { details, cause }: { details?: JsonRecord; cause?: unknown } = {},
  ) {
    super(message, cause === undefined ? undefined : { cause });
    this.code = code;
    if (details) this.details = details;
  }
}
