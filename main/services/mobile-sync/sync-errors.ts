import { PAIRING_EXPIRED } from '@korvano/vault-core/pairing/pairing-notices.ts';
/** Its message is written for the phone, which gets it as a plain answer 400. */
export class BadRequestError extends Error {}

/** A body that was damaged on its way. It is told as a failure of this computer: what phones are refused, they give up. */
export class UnreadableBodyError extends Error {}

/** The request proves nothing. Phones learn no cause, or they could find out which pairings exist. */
export class NotAuthenticatedError extends Error {}

/** The code was shown more than three minutes ago. Only a phone that holds its secret is told. */
export class PairingExpiredError extends Error {
  readonly code = PAIRING_EXPIRED;
  constructor() {
    super('This pairing code expired. Show a new one on your computer.');
  }
}

/** This computer can't prove to a phone who it is. The phone is told as of a busy computer, and comes back. */
export class KeyringClosedError extends Error {
  constructor() {
    super('The keyring with the identity key is closed.');
  }
}

/** The database is closed or busy. Phones try again, whereas they take a refusal for the end of the pairing. */
export class DatabaseUnavailableError extends Error {
  readonly code = 'db_unavailable';
  constructor(cause?: unknown) {
    super('Database not available.', { cause });
  }
}
