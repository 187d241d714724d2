/** The package as the phone app imports it. Inside this repository, import the modules themselves. */
export * as aad from './crypto/aad.ts';
export * as dbKey from './crypto/db-key.ts';
export * as documentKey from './crypto/document-key.ts';
export * as vaultCipher from './crypto/vault-cipher.ts';
export * as kdf from './kdf/schemes.ts';
export * as vaultUnlock from './kdf/vault-unlock.ts';
export * as responseBinding from './pairing/response-binding.ts';
export * as session from './pairing/session.ts';
export * as sessionMessages from './pairing/session-messages.ts';
export * as sessionValues from './pairing/session-values.ts';
export * as backup from './phone/backup.ts';
export { createPhoneCryptoAdapter } from './phone/crypto-adapter.ts';
export * as pairingTransport from './phone/pairing-transport.ts';
export * as canonicalJson from './sync/catalog/canonical-json.ts';
export * as catalogKeys from './sync/catalog/keys.ts';
export * as catalogSeal from './sync/catalog/seal.ts';
export { VERSION } from './version.ts';
