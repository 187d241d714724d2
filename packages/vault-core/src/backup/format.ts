import type { BackupKdfDescriptor } from '../crypto/adapter.ts';
import { KDF_SCHEMES } from './kdf-schemes.ts';

/*
 * What the desktop and the phone app agree on. Three versions move by themselves: how the payload is sealed (envelope),
 * how it is laid out (bundle), and what is recorded of each file (manifest). None is ever renumbered or given another
 * meaning; a reader refuses what is newer than it knows, and keeps the fields that it does not know.
 */

export const CURRENT_ENVELOPE_VERSION = 3;
export const MAX_SUPPORTED_ENVELOPE_VERSION = 3;
export const ENVELOPE_FORMAT_V3 = 'korvano-encrypted-backup-v3';
/** Read, never written. */
export const ENVELOPE_FORMAT_V2 = 'korvano-encrypted-backup-v2';

export const BUNDLE_FORMAT = 'korvano-archive-v1';
export const BUNDLE_VERSION_V1 = 1;
export const BUNDLE_VERSION_V2 = 2;
/** Phones in use read no other. */
export const CURRENT_BUNDLE_VERSION = BUNDLE_VERSION_V1;
export const MAX_SUPPORTED_BUNDLE_VERSION = BUNDLE_VERSION_V2;

export const CURRENT_MANIFEST_VERSION = 3;
export const MAX_SUPPORTED_MANIFEST_VERSION = 3;

/** The most that a backup may inflate to. Enforced while it inflates. */
export const MAX_EXPANDED_BACKUP_BYTES = 8 * 2 ** 30;
export const MINIMUM_PASSPHRASE_LENGTH = 10;

export const DATABASE_CIPHERS = Object.freeze({
  /** The desktop's: encrypted with the key that the bundle carries. */
  SQLCIPHER: 'sqlcipher',
  /** The phone's: plain SQLite. */
  NONE: 'none',
});

/** Who wrote a bundle. It words refusals, and nothing is decided by it. */
export const BACKUP_PLATFORMS = Object.freeze({ DESKTOP: 'desktop', MOBILE: 'mobile', UNKNOWN: 'unknown' });

/** Throws when the version is newer than this build reads. What is absent or no number passes. */
export function assertSupportedFormatVersion(
  kind: string,
  version: string | number | null | undefined,
  maxSupported: number,
): void {
  if (Number(version || 0) > maxSupported)
    throw new Error(
      `This backup's ${kind} format (v${version}) is newer than this version of Korvano supports (up to v${maxSupported}). ` +
        'Update Korvano, then try restoring again.',
    );
}

/** The scheme that a descriptor names. Throws unless what it records lies within the scheme's floors and ceilings. */
export function assertKdfCost(kdf: BackupKdfDescriptor | null | undefined) {
  const name = String(kdf?.name ?? '');
  if (!Object.hasOwn(KDF_SCHEMES, name))
    throw new Error(
      `This backup uses an unknown key-derivation scheme ("${name || 'missing'}"). ` +
        'It may have been written by a newer version of Korvano, or it may be corrupt.',
    );
  const scheme = KDF_SCHEMES[name as keyof typeof KDF_SCHEMES];
  const recorded = { ...kdf } as Readonly<Record<string, string | number | undefined>>;
  const defaults: Readonly<Record<string, number | string | undefined>> = scheme.defaults;
  for (const [parameter, floor] of Object.entries(scheme.minimum)) {
    const value = recorded[parameter];
    if (!(Number.isFinite(Number(value ?? Number.NaN)) && Number(value) >= floor))
      throw new Error(
        `Backup archive uses weak key derivation (${name} ${parameter}=${value}). ` +
          `The archive may have been tampered with. Minimum acceptable: ${parameter}=${floor}.`,
      );
  }
  for (const [parameter, ceiling] of Object.entries(scheme.maximum)) {
    const value = recorded[parameter] ?? '';
    const cost = Number(value === '' ? defaults[parameter] : value);
    if (!Number.isInteger(cost) || cost < 1 || cost > ceiling)
      throw new Error(
        `Backup archive asks for more key-derivation work than any Korvano build writes (${name} ${parameter}=${value}). ` +
          `The archive may have been tampered with. Maximum acceptable: ${parameter}=${ceiling}.`,
      );
  }
  return scheme;
}

/** The passphrase as it is: neither trimmed nor normalised. Throws when it is too short. */
export function validateBackupPassphrase(value: unknown): string {
  const passphrase = typeof value === 'string' ? value : '';
  if (passphrase.length < MINIMUM_PASSPHRASE_LENGTH)
    throw new Error(`Backup passphrase must be at least ${MINIMUM_PASSPHRASE_LENGTH} characters.`);
  return passphrase;
}
