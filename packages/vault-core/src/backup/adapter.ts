import type { CryptoAdapter, GcmCiphertext } from '../crypto/adapter.ts';

/** In the order in which a refusal names those that are missing. */
export const REQUIRED_METHODS = [
  'randomBytes',
  'sha256Hex',
  'deriveKey',
  'aesGcmSeal',
  'aesGcmOpen',
  'gzip',
  'gunzip',
  'toBase64',
  'fromBase64',
  'utf8ToBytes',
  'bytesToUtf8',
] as const satisfies readonly (keyof CryptoAdapter)[];

/**
 * What the backup format asks of a platform. With `now` and `randomBytes` fixed, the same bundle seals to the same bytes
 * every time.
 */
export interface BackupAdapter extends Pick<CryptoAdapter, (typeof REQUIRED_METHODS)[number]> {
  /** The time in ISO-8601; the system's clock without it. */
  readonly now?: () => string;
  /** `gzip` of all parts as one, for a platform on which a vault may take most of the memory. */
  readonly gzipParts?: (parts: Iterable<Uint8Array>) => Promise<Uint8Array>;
  /**
   * `aesGcmOpen` of a text with a single damaged spot, whose plaintext begins with these four bytes. Null when more is
   * wrong with it, or the key is another one.
   */
  readonly mendGcm?: (input: GcmCiphertext, beginning: Uint8Array) => Uint8Array | null;
}

/** Every routine of the format that takes an adapter asks this first, so that half an adapter fails at the call. */
export function assertAdapter(adapter: BackupAdapter): BackupAdapter {
  if (typeof adapter !== 'object' || adapter === null)
    throw new Error('A backup adapter is required. See src/backup/adapter in vault-core.');
  const missing = REQUIRED_METHODS.filter((name) => typeof adapter[name] !== 'function');
  if (missing.length > 0)
    throw new Error(
      `Backup adapter is missing: ${missing.join(', ')}. See src/backup/adapter in vault-core.`,
    );
  return adapter;
}

export function timestamp(adapter: BackupAdapter): string {
  // oxlint-disable-next-line house/no-clock -- Of an adapter without a clock, the system's counts.
  return adapter.now?.() ?? new Date().toISOString();
}
