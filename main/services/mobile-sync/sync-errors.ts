import { PAIRING_EXPIRED } from '@korvano/vault-core/pairing/pairing-notices.ts';
/** Its message is written for the phone, which gets it as a plain answer 400. */
export class BadRequestError extends Error {}

/** The request proves nothing. Phones learn no cause, or they could find out which pairings exist. */
export class NotAuthenticatedError extends Error {}

/** The code was shown more than three minutes ago. Only a phone that holds its secret is told. */
export class PairingExpiredError extends Error {
  readonly code = PAIRING_EXPIRED;
  constructor() {
    super('This pairing code expired. Show a new one on your computer.');
  }
}

/** The database is closed or busy. Phones try again, whereas they take a refusal for the end of the pairing. */
export class DatabaseUnavailableError extends Error {
  readonly code = 'db_unavailable';
  constructor(cause?: unknown) {
    super('Database not available.', { cause });
  }
}
