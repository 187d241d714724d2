import type { QueueAnswer } from '@korvano/shared/bridge/library.ts';

export const NOT_IN_QUEUE = 'This document is no longer being processed.';

/** What a stop really did: a document that is being read stops only after the step it is on. */
export function describeStop({ cancelled, was }: QueueAnswer): string {
  if (!cancelled) return NOT_IN_QUEUE;
  return was === 'processing'
    ? 'Stopping — this finishes the step it is on, then stops.'
    : 'Processing stopped.';
}

/** The same where the page is about many documents. */
export function describeStopOf(name: string, { was }: QueueAnswer): string {
  return was === 'processing'
    ? `Stopping "${name}" — this finishes the step it is on, then stops.`
    : `Stopped reading "${name}".`;
}

export function describeContinue({ continued }: QueueAnswer): string {
  return continued ? 'Processing will continue now, even while your computer is busy.' : NOT_IN_QUEUE;
}
