/**
 * The name under which an alert is known to the alert service. The phone makes the same one of the same alert, so that
 * the second copy is dropped: a change here sends people everything twice.
 */

export const ALERT_KINDS = ['expiry', 'renewal', 'reminder'] as const;
export type AlertKind = (typeof ALERT_KINDS)[number];

/** The stretches before a date, by the days ahead at which their alerts fire. */
export const WINDOW_BY_LEAD_DAYS: Readonly<Record<number, string>> = {
  30: 'thirty_days',
  7: 'seven_days',
  1: 'one_day',
  0: 'today',
};

export interface AlertKeyParts {
  readonly kind: string;
  /** The document's, the card's or the reminder's. */
  readonly sourceId: string;
  readonly date: string;
  readonly window: string;
}

/** Null for a kind that has no alerts, and when anything is missing. */
export function alertKeyInput({ kind, sourceId, date, window }: AlertKeyParts): string | null {
  if (!isAlertKind(kind) || !sourceId || !date || !window) return null;
  return [kind, sourceId, date, window].join('\0');
}

/**
 * 43 characters that tell nothing of what they were made of. The digest is the platform's own: SHA-256 of the text in
 * UTF-8, in URL-safe base64 without padding.
 */
export function alertKey(parts: AlertKeyParts, digest: (text: string) => string): string | null {
  const input = alertKeyInput(parts);
  return input === null ? null : digest(input);
}

export function windowForLeadDays(leadDays: number): string | null {
  return WINDOW_BY_LEAD_DAYS[leadDays] ?? null;
}

function isAlertKind(kind: string): kind is AlertKind {
  return (ALERT_KINDS as readonly string[]).includes(kind);
}
