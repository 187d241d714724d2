import { type KdfParams, kdfParamsFor } from '@korvano/vault-core/kdf/schemes.ts';
import {
  deriveWrappingKey,
  normaliseRecoveryKey,
  type OpenedVault,
  spellingsOf,
  unwrapKey,
} from '@korvano/vault-core/kdf/vault-unlock.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { hash, verify } from '@node-rs/argon2';
import type { AuthParts } from './auth-parts.ts';
import { type AuthRecord, hasRecoveryKey } from './auth-record.ts';

/** Argon2id in the library's own numbering. */
const ARGON2ID = 2;

/** The record that was proven against, and the two keys that the proof opened. */
export interface ProvenVault extends OpenedVault {
  readonly record: AuthRecord;
}

/**
 * Opens the vault key with the master password. Opening it is the proof; a wrong password counts against the lockout
 * and throws the refusal. The caller zeroes both keys.
 */
export async function provePassword(
  { throttle, records }: AuthParts,
  password: string,
  refusal = 'Invalid master password.',
): Promise<ProvenVault> {
  throttle.guard();
  const record = records.read();
  const { wrappedVaultKeyByPassword, passwordSalt, passwordHash } = record;
  if (!wrappedVaultKeyByPassword)
    throw new Error('This vault has no password wrapping. Use your recovery key instead.');
  for (const typed of spellingsOf(password)) {
    const wrappingKey = await deriveWrappingKey(typed, passwordSalt, kdfParamsFor(record), nodeAdapter);
    try {
      const vaultKey = unwrapKey(wrappedVaultKeyByPassword, wrappingKey, nodeAdapter);
      throttle.success();
      return { record, vaultKey, wrappingKey };
    } catch {
      wrappingKey.fill(0);
    }
    if (!(await matchesVerifier(passwordHash, typed))) continue;
    // The password is right: nobody is guessing.
    throttle.success();
    throw new Error(
      "This vault's key record is damaged. Use your recovery key, or restore the vault from a backup.",
    );
  }
  throw throttle.failure(refusal);
}

/** The same with the recovery key, in whatever form it was typed. Only a key that could be one is counted. */
export async function proveRecoveryKey(
  { throttle, records }: AuthParts,
  input: unknown,
): Promise<ProvenVault> {
  throttle.guard();
  const recoveryKey = normaliseRecoveryKey(input);
  if (!recoveryKey) throw new Error('That does not look like a recovery key.');
  const record = records.read();
  const { wrappedVaultKeyByRecovery, recoverySalt } = record;
  if (!wrappedVaultKeyByRecovery || !hasRecoveryKey(record))
    throw new Error('This vault has no recovery key on file. Use your master password.');
  const wrappingKey = await deriveWrappingKey(recoveryKey, recoverySalt, kdfParamsFor(record), nodeAdapter);
  try {
    const vaultKey = unwrapKey(wrappedVaultKeyByRecovery, wrappingKey, nodeAdapter);
    throttle.success();
    return { record, vaultKey, wrappingKey };
  } catch {
    wrappingKey.fill(0);
    throw throttle.failure('That recovery key does not open this vault.');
  }
}

/** The verifier of a new secret beside the key that is derived from it. The caller zeroes the key. */
export async function deriveNewSecret(
  secret: string,
  salt: Uint8Array,
  params: KdfParams,
): Promise<{ verifier: string; wrappingKey: Uint8Array }> {
  const { timeCost, memoryCost, parallelism } = params;
  const [verifier, wrappingKey] = await Promise.all([
    hash(secret, { algorithm: ARGON2ID, timeCost, memoryCost, parallelism }),
    deriveWrappingKey(secret, salt, params, nodeAdapter),
  ]);
  return { verifier, wrappingKey };
}

async function matchesVerifier(verifier: string | undefined, secret: string): Promise<boolean> {
  try {
    return verifier !== undefined && (await verify(verifier, secret));
  } catch {
    return false;
  }
}
