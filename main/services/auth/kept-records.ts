import { isRecord } from '@korvano/shared/json/records.ts';
import { kdfParamsFor } from '@korvano/vault-core/kdf/schemes.ts';
import {
  deriveWrappingKey,
  spellingsOf,
  unwrapKey,
  type WrappedKey,
} from '@korvano/vault-core/kdf/vault-unlock.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import type { AuthParts } from './auth-parts.ts';
import { type AuthRecord, recordedVaultId } from './auth-record.ts';
import type { ProvenVault } from './proofs.ts';

/*
 * Beside the vault lie those that a restore replaced or that were set aside. One of the same vault has the same vault
 * key: a password that it still takes opens today's papers too. Whoever replaces a password or a recovery key therefore
 * seals anew what those records hold, each with its own keys: passwords stored there may need another credential key.
 */

/** What one half of a record opens. */
export interface VaultKeys {
  readonly vaultKey: Uint8Array;
  readonly credentialKey: Uint8Array | null;
}

/** Changes the records of this vault whose keys `open` gives. Never throws: what stays as it was is told in Settings. */
export async function resealKeptRecords(
  { keptRecords }: Pick<AuthParts, 'keptRecords'>,
  vaultKey: Uint8Array,
  open: (record: AuthRecord) => VaultKeys | null | Promise<VaultKeys | null>,
  seal: (record: AuthRecord, keys: VaultKeys) => Partial<AuthRecord>,
): Promise<void> {
  for (const records of keptRecords())
    try {
      const record = records.read();
      const keys = await open(record);
      if (!keys) continue;
      try {
        if (Buffer.compare(keys.vaultKey, vaultKey) === 0) records.change(record, seal(record, keys));
      } finally {
        keys.vaultKey.fill(0);
        keys.credentialKey?.fill(0);
      }
    } catch (error) {
      console.warn('[auth] a kept vault stays under its former keys:', (error as Error).message);
    }
}

/** Opens a kept record with the password that has just been proven, in whatever way it was typed. */
export async function openWithPassword(
  record: AuthRecord,
  proven: ProvenVault,
  password: string,
): Promise<VaultKeys | null> {
  const { passwordSalt, wrappedVaultKeyByPassword, wrappedCredentialKeyByPassword } = record;
  if (passwordSalt === proven.record.passwordSalt)
    return openHalf(wrappedVaultKeyByPassword, wrappedCredentialKeyByPassword, proven.wrappingKey);
  for (const typed of spellingsOf(password)) {
    const wrappingKey = await deriveWrappingKey(typed, passwordSalt, kdfParamsFor(record), nodeAdapter);
    const keys = openHalf(wrappedVaultKeyByPassword, wrappedCredentialKeyByPassword, wrappingKey);
    wrappingKey.fill(0);
    if (keys) return keys;
  }
  return null;
}

/** The same with the recovery key, unless it would leave the stored passwords of that vault behind. */
export async function openWithRecoveryKey(
  record: AuthRecord,
  recoveryKey: string,
): Promise<VaultKeys | null> {
  const { recoverySalt, wrappedVaultKeyByRecovery, wrappedCredentialKeyByRecovery } = record;
  if (record.wrappedCredentialKeyByPassword && !wrappedCredentialKeyByRecovery) return null;
  const wrappingKey = await deriveWrappingKey(recoveryKey, recoverySalt, kdfParamsFor(record), nodeAdapter);
  try {
    return openHalf(wrappedVaultKeyByRecovery, wrappedCredentialKeyByRecovery, wrappingKey);
  } finally {
    wrappingKey.fill(0);
  }
}

/** Null when the key opens not all of it. */
export function openHalf(
  wrappedVaultKey: WrappedKey | null | undefined,
  wrappedCredentialKey: WrappedKey | null | undefined,
  wrappingKey: Uint8Array,
): VaultKeys | null {
  if (!wrappedVaultKey) return null;
  try {
    return {
      vaultKey: unwrapKey(wrappedVaultKey, wrappingKey, nodeAdapter),
      credentialKey: wrappedCredentialKey ? unwrapKey(wrappedCredentialKey, wrappingKey, nodeAdapter) : null,
    };
  } catch {
    return null;
  }
}

/**
 * Whether a kept record opens this vault with another password or recovery key than the live one. Each has a salt of its
 * own, which a kept record takes over when it is sealed anew. A record that names no vault may be of this one.
 */
export function opensWithOtherSecrets(kept: AuthRecord, live: AuthRecord, vaultKey: Uint8Array): boolean {
  if (isRecord(kept.vaultIdentity) && recordedVaultId(kept, vaultKey) === null) return false;
  return (
    (Boolean(kept.wrappedVaultKeyByPassword) && kept.passwordSalt !== live.passwordSalt) ||
    (Boolean(kept.wrappedVaultKeyByRecovery) && kept.recoverySalt !== live.recoverySalt)
  );
}
