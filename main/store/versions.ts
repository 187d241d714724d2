/**
 * The versions of this build's stored formats. A number is never given another meaning; readers refuse what
 * is newer than the highest version they know.
 */

/** Of the vault database, in `PRAGMA user_version`. At 8 the catalogue is installed. */
export const SCHEMA_VERSION = 8;

/** The oldest schema that this build migrates forward. */
export const MIN_SUPPORTED_SCHEMA_VERSION = 1;

/** Of the envelope in which vault items are serialised. */
export const SERIALIZER_VERSION = 1;

/** The first byte of a standalone sealed payload. */
export const CIPHER_VERSION = 1;
