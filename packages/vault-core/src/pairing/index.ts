/** Everything that a phone and this computer need to speak to each other, in one place for both apps. */
export * from './pairing-code.ts';
export * from './pairing-secret.ts';
export * from './request-signature.ts';
export * from './response-binding.ts';
export * from './sealed-body.ts';
export * from './session.ts';
export * from './session-messages.ts';
export * from './session-values.ts';
