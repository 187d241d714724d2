import { isDatabaseDamage, isDiskRefusal } from '../../domain/disk-refusal.ts';
import { isVaultLockedError } from '../../domain/vault-locked-error.ts';
import { isStoppedReading } from '../document-parsing/reader-errors.ts';

/** Ends a run that did not fail. Every stage and every service that it passes through hands it on unchanged. */
class ProcessingStop extends Error {
  readonly code: 'processing_cancelled' | 'processing_interrupted';

  constructor(code: ProcessingStop['code'], message: string) {
    super(message);
    this.code = code;
  }
}

/** A person stopped the document, or a later request took its place. */
export function processingCancelledError(): Error {
  return new ProcessingStop('processing_cancelled', 'Processing was stopped.');
}

export function processingInterruptedError(documentId: string): Error {
  const error = new ProcessingStop(
    'processing_interrupted',
    'Processing was interrupted while Korvano was closing.',
  );
  return Object.assign(error, { documentId });
}

/** Whether the run itself is over, so that no stage may take this for a failure of its own. */
export function endsRun(error: unknown): boolean {
  return (
    isStoppedReading(error) || isVaultLockedError(error) || isDiskRefusal(error) || isDatabaseDamage(error)
  );
}

/** The error's message; nothing when it carries none. */
export function messageOf(error: unknown): string | undefined {
  return (error as Error | undefined)?.message || undefined;
}
