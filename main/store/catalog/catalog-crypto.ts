// Registers the record types that the catalogue seals.
import '@korvano/shared/crypto/app-record-types.ts';
import type { Digest } from '@korvano/shared/sync/catalog/digest.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import type { CanonicalValue } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import { deriveAuthorityKeys } from '@korvano/vault-core/sync/catalog/keys.ts';
import { hmacWith, openRecord, sealRecord } from '@korvano/vault-core/sync/catalog/seal.ts';

/** What the catalogue seals, opens and keys with. It holds the keys of an unlocked vault: let it go at the lock. */
export interface CatalogCrypto {
  readonly keyIds: { readonly nameIndex: string; readonly digest: string; readonly payload: string };
  readonly nameIndexHmac: Digest;
  readonly receiptHmac: Digest;
  /** The generation is ignored for what outlives one: folders, collections, their aliases and documents. */
  readonly seal: (
    recordType: string,
    primaryKey: readonly string[],
    generation: string | null,
    value: unknown,
  ) => Uint8Array;
  /** Throws for what was sealed as anything else. */
  readonly open: (
    recordType: string,
    primaryKey: readonly string[],
    generation: string | null,
    envelope: Uint8Array,
  ) => CanonicalValue;
}

export const desktopCatalogAdapter = nodeAdapter;

export function createDesktopCatalogCrypto(vaultKey: Uint8Array, vaultId: string): CatalogCrypto {
  const { nameIndex, digest, payload } = deriveAuthorityKeys(vaultKey, desktopCatalogAdapter);
  return {
    keyIds: { nameIndex: nameIndex.id, digest: digest.id, payload: payload.id },
    nameIndexHmac: hmacWith(nameIndex.key, desktopCatalogAdapter),
    receiptHmac: hmacWith(digest.key, desktopCatalogAdapter),
    seal: (recordType, primaryKey, generation, value) =>
      sealRecord({ vaultId, recordType, primaryKey, generation }, value, payload.key, desktopCatalogAdapter),
    open: (recordType, primaryKey, generation, envelope) =>
      openRecord(
        { vaultId, recordType, primaryKey, generation },
        envelope,
        payload.key,
        desktopCatalogAdapter,
      ),
  };
}
