import type { JsonRecord } from '@korvano/shared/json/records.ts';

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
