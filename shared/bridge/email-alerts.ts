/** Alerts by e-mail: the alert service learns an address and the kind and date of each alert, and nothing else. */
export interface EmailAlertsApi {
  getStatus(): Promise<EmailAlertsStatus>;
  /** Has a code sent to the address. */
  startVerification(email: string): Promise<EmailAlertsAnswer>;
  confirmVerification(code: string): Promise<EmailAlertsAnswer>;
  /** Whether the button in the e-mail was pressed. */
  pollVerification(): Promise<EmailAlertsAnswer>;
  /** Alerts stay off without a confirmed address. */
  setEnabled(enabled: boolean): Promise<EmailAlertsStatus>;
  /** Forgets the address and everything that waits for it. */
  forget(): Promise<EmailAlertsStatus>;
  /** Sends now what is due. */
  drain(): Promise<EmailAlertsStatus>;
}

export interface EmailAlertsStatus {
  /** False in a build that knows no alert service: there is nothing to set up then. */
  readonly isOffered: boolean;
  readonly enabled: boolean;
  readonly email: string | null;
  readonly pendingEmail: string | null;
  /** What the page behind the e-mail's button must show. */
  readonly pendingMatchWord: string | null;
  readonly verified: boolean;
  readonly queued: number;
  readonly lastSentAt: string | null;
  readonly lastError: string | null;
  /** When the service ended them, for the reason in `lastError`, and the person has not seen to it since. */
  readonly endedAt: string | null;
  readonly encryptedAtRest: boolean;
}

export type EmailAlertsAnswer =
  { readonly ok: true } | { readonly ok: false; readonly error: VerificationProblem };

export type VerificationProblem =
  | 'invalid_email'
  | 'too_many_codes'
  | 'verification_in_progress'
  | 'service_unavailable'
  | 'no_pending_email'
  | 'invalid_code'
  | 'pending'
  | 'expired';
