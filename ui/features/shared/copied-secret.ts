import type { CopiedSecret } from '@korvano/shared/bridge/credentials.ts';

/** What becomes of a secret that was copied just now. */
export function tellHowLongCopied({ forgottenAfterMs }: CopiedSecret): string {
  if (forgottenAfterMs === null) return 'It may stay on the clipboard until you copy something else.';
  const seconds = forgottenAfterMs / 1000;
  if (seconds < 60) return `It is cleared from the clipboard in ${seconds} seconds.`;
  return `It is cleared from the clipboard in ${seconds / 60} minutes, and when Korvano is locked or closed.`;
}
