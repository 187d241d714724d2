/** What Argon2id costs: `memoryCost` counts KiB, `hashLength` bytes. */
export interface KdfParams {
  readonly timeCost: number;
  readonly memoryCost: number;
  readonly parallelism: number;
  readonly hashLength: number;
}

/**
 * The key derivations of authentication records. Each record names the scheme it was written with, so a scheme
 * never changes: a new cost is a new id, and vaults written under the old one keep opening.
 */
export const KDF_SCHEMES = Object.freeze({
  'argon2id-v1': Object.freeze({ timeCost: 3, memoryCost: 65536, parallelism: 1, hashLength: 32 }),
}) satisfies Readonly<Record<string, KdfParams>>;

export type KdfSchemeId = keyof typeof KDF_SCHEMES;

/** The scheme of every new record. */
export const CURRENT_KDF_SCHEME: KdfSchemeId = 'argon2id-v1';
/** The scheme of a record that names none: the oldest ones, and those that the phone app creates. */
export const LEGACY_KDF_SCHEME: KdfSchemeId = 'argon2id-v1';

/** Throws for an unlisted id: a record never talks a build into parameters of its own. */
export function kdfParamsForScheme(schemeId: string): KdfParams {
  if (!Object.hasOwn(KDF_SCHEMES, schemeId)) {
    throw new Error(
      `Unsupported KDF scheme "${schemeId}". This vault was written by a newer build of Korvano; update the app to unlock it.`,
    );
  }
  return KDF_SCHEMES[schemeId as KdfSchemeId];
}

export function kdfParamsFor(record: { kdfScheme?: string | null }): KdfParams {
  return kdfParamsForScheme(record.kdfScheme || LEGACY_KDF_SCHEME);
}

export function currentKdfParams(): KdfParams {
  return kdfParamsForScheme(CURRENT_KDF_SCHEME);
}
