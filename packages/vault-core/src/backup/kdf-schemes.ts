/**
 * The key derivations of backup archives. An archive records its scheme and parameters, so a scheme never
 * changes: a new cost is a new name. `memoryCost` counts KiB, `keyLength` bytes.
 *
 * Everything an archive records is hostile. The floors refuse one that would make its passphrase cheap to
 * guess, the ceilings one that would exhaust the reader before the passphrase is tried.
 */
export const KDF_SCHEMES = Object.freeze({
  /** Read only: the archives of earlier builds. */
  scrypt: Object.freeze({
    name: 'scrypt',
    write: false,
    defaults: Object.freeze({ N: 65536, r: 8, p: 1, keyLength: 32 }),
    minimum: Object.freeze({ N: 16384 }),
    maximum: Object.freeze({ N: 262144, r: 8, p: 4, keyLength: 32 }),
  }),
  argon2id: Object.freeze({
    name: 'argon2id',
    write: true,
    defaults: Object.freeze({ timeCost: 3, memoryCost: 65536, parallelism: 1, keyLength: 32 }),
    minimum: Object.freeze({ timeCost: 2, memoryCost: 32768 }),
    maximum: Object.freeze({ timeCost: 10, memoryCost: 262144, parallelism: 4, keyLength: 32 }),
  }),
});

/** The scheme that new archives record, always with its defaults. */
export const CURRENT_KDF = 'argon2id';
