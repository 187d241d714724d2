/*
 * Turns the codes and times of email alerts into the words that the settings show. Problems with
 * proving an address and problems with sending have a table each, and both lookups fall back to a
 * general text, so a code without an entry still gives the person something to read.
 */
import type { VerificationProblem } from '@korvano/shared/bridge/email-alerts.ts';
import { formatDateTime } from '../../shared/formats.ts';

/**
 * Partial, so the compiler does not ask for a text when a VerificationProblem has no entry; the
 * caller's fallback stands in then.
 */
const VERIFICATION_PROBLEMS: Readonly<Partial<Record<VerificationProblem, string>>> = {
  invalid_email: 'That is not an email address we can write to. Check it and try again.',
  too_many_codes: 'Too many codes were asked for. Try again in an hour.',
  verification_in_progress:
    'A code was sent to this address just now. Wait two minutes before asking for another.',
  no_pending_email: 'No address is waiting for a code. Send a new one.',
  invalid_code: 'That code is not right. Check the latest email, or send a new code.',
  expired: 'The code has expired. Send a new one.',
};

export const describeVerificationProblem = (error: VerificationProblem, otherwise: string): string =>
  VERIFICATION_PROBLEMS[error] ?? otherwise;

interface Problem {
  readonly title: string;
  readonly detail: string;
}

const RETRY = 'Korvano will retry automatically — no action needed unless this continues.';
const CONFIRM = 'Remove the address below and confirm one that works.';

/**
 * Keyed by plain string, so a lookup may miss although its type does not say so.
 */
const SENDING_PROBLEMS: Readonly<Record<string, Problem>> = {
  verification_required: { title: 'The address must be confirmed again', detail: CONFIRM },
  unsubscribed: { title: 'Alerts to this address were unsubscribed', detail: CONFIRM },
  undelivered_expired: { title: 'Some alerts could not be sent in time', detail: RETRY },
  state_unreadable: {
    title: 'The email alert settings cannot be read',
    detail: 'Unlock the keychain of your computer and start Korvano again.',
  },
};

export const describeSendingProblem = (code: string): Problem =>
  SENDING_PROBLEMS[code] ?? {
    title: 'Alerts could not be sent from this device recently.',
    detail: RETRY,
  };

/**
 * Null and an empty string both count as nothing sent. The result has no full stop, because the
 * row that shows it adds one.
 */
export const describeLastSent = (lastSentAt: string | null): string =>
  lastSentAt ? `Last sent ${formatDateTime(lastSentAt)}` : 'Nothing sent yet';
