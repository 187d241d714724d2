/** Codes, signed requests and sealed bodies, as the phone app imports them. */
export * from '../pairing/pairing-code.ts';
export * from '../pairing/pairing-notices.ts';
export * from '../pairing/pairing-secret.ts';
export * from '../pairing/request-signature.ts';
export * from '../pairing/sealed-body.ts';
