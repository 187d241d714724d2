/** The package as the phone app imports it. Inside this repository, import the modules themselves. */
export * as backupAdapter from './backup/adapter.ts';
export * as backupBundle from './backup/bundle.ts';
export { configureBundle } from './backup/bundle-settings.ts';
export * as backupEnvelope from './backup/envelope.ts';
export * as backupFormat from './backup/format.ts';
export { CURRENT_KDF, KDF_SCHEMES } from './backup/kdf-schemes.ts';
export { normalizeRelativePath } from './backup/relative-path.ts';
export * as backupRestorable from './backup/restorable.ts';
export * as backupSerialization from './backup/serialize-bundle.ts';
export * as aad from './crypto/aad.ts';
export * as dbKey from './crypto/db-key.ts';
export * as documentKey from './crypto/document-key.ts';
export * as vaultCipher from './crypto/vault-cipher.ts';
export * as kdf from './kdf/schemes.ts';
export * as vaultUnlock from './kdf/vault-unlock.ts';
export * as canonicalJson from './sync/catalog/canonical-json.ts';
export { VERSION } from './version.ts';
