/**
 * Every version of the desktop's stored formats, and the protocol versions that phones hold it to.
 *
 * Versions are additive: a number is never given another meaning. Readers refuse what is newer than they know,
 * and keep the fields they don't know in anything else.
 */

/**
 * The vault database, kept in its `user_version`. 8 means that the catalogue is installed, which takes the vault
 * key: the climb from 7 happens during an unlock, and a build that knows only 7 refuses the vault from then on.
 */
export const SCHEMA_VERSION = 8;
/** The oldest database that is migrated forward. */
export const MIN_SUPPORTED_SCHEMA_VERSION = 1;
/** The envelope in which an item of the credentials vault is serialised. */
export const SERIALIZER_VERSION = 1;
/** First byte of a sealed payload that stands alone, before its 12-byte iv, 16-byte tag and ciphertext. */
export const CIPHER_VERSION = 1;

export {
  compareAuthEpoch,
  compareAuthState,
  HANDSHAKE,
  MIN_SUPPORTED_SYNC_PROTOCOL,
  negotiateSync,
  PROTOCOL_FEATURES,
  peerHasFeature,
  protocolLabel,
  SYNC_PROTOCOL_MINOR,
  SYNC_PROTOCOL_VERSION,
} from '@korvano/shared/protocol-versions.ts';
export { CURRENT_KDF_SCHEME, KDF_SCHEMES } from '@korvano/vault-core/kdf/schemes.ts';
