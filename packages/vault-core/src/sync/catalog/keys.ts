import type { CryptoAdapter } from '../../crypto/adapter.ts';

/**
 * The keys of the catalogue. All are derived from the vault key, so that the desktop and the phone hold the same ones with
 * nothing to store. A key's id is its label; another key would take a new label.
 */

/** Bytes of stored seals and indexes: this text never changes. */
export const SALT = 'vellum/indexrecords';

export const LABELS = Object.freeze({
  /** Keys the equality of names. */
  nameIndex: 'name-index/v1',
  /** Keys the digests of receipts; the authority's alone. */
  digest: 'receipt-digest/v1',
  /** Seals every catalogue column. */
  payload: 'payload/v1',
} as const);

export interface CatalogueKey<Id extends string = string> {
  readonly id: Id;
  readonly key: Uint8Array;
}

export interface ReplicaKeys {
  readonly nameIndex: CatalogueKey<typeof LABELS.nameIndex>;
  readonly payload: CatalogueKey<typeof LABELS.payload>;
}

export interface AuthorityKeys extends ReplicaKeys {
  readonly digest: CatalogueKey<typeof LABELS.digest>;
}

type DerivingAdapter = Pick<CryptoAdapter, 'hkdfSha256'>;

const KEY_LENGTH = 32;

/** What every device holds. Throws for a vault key that is not 32 bytes long. */
export function deriveReplicaKeys(vaultKey: Uint8Array, adapter: DerivingAdapter): ReplicaKeys {
  return {
    nameIndex: deriveKey(vaultKey, LABELS.nameIndex, adapter),
    payload: deriveKey(vaultKey, LABELS.payload, adapter),
  };
}

/** What the desktop that decides about the catalogue holds besides. */
export function deriveAuthorityKeys(vaultKey: Uint8Array, adapter: DerivingAdapter): AuthorityKeys {
  return {
    ...deriveReplicaKeys(vaultKey, adapter),
    digest: deriveKey(vaultKey, LABELS.digest, adapter),
  };
}

function deriveKey<Id extends string>(
  vaultKey: Uint8Array,
  label: Id,
  adapter: DerivingAdapter,
): CatalogueKey<Id> {
  if (vaultKey?.length !== KEY_LENGTH) throw new Error('catalogue keys need the 32-byte vault key');
  const key = adapter.hkdfSha256({ key: vaultKey, salt: SALT, info: label, length: KEY_LENGTH });
  if (key?.length !== KEY_LENGTH) throw new Error(`could not derive the catalogue ${label} key`);
  return { id: label, key: Uint8Array.from(key) };
}
