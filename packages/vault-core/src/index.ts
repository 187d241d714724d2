/** The package as the phone app imports it. Inside this repository, import the modules themselves. */
export * as aad from './crypto/aad.ts';
export * as dbKey from './crypto/db-key.ts';
export * as documentKey from './crypto/document-key.ts';
export * as vaultCipher from './crypto/vault-cipher.ts';
export * as kdf from './kdf/schemes.ts';
export * as vaultUnlock from './kdf/vault-unlock.ts';
export * as canonicalJson from './sync/catalog/canonical-json.ts';
export { VERSION } from './version.ts';
