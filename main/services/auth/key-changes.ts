import { CONSEQUENCE } from '@korvano/shared/auth/key-change.ts';
import { MINIMUM_PASSWORD_LENGTH } from '@korvano/shared/auth/secret-limits.ts';
import type { ChangedPassword, ResetPassword, RotatedRecoveryKey } from '@korvano/shared/bridge/auth.ts';
import { kdfParamsFor } from '@korvano/vault-core/kdf/schemes.ts';
import {
  generateSalt,
  normaliseRecoveryKey,
  spellingsOf,
  unwrapKey,
  type WrappedKey,
  wrapKey,
} from '@korvano/vault-core/kdf/vault-unlock.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { createFingerprint } from '../crypto-utils.ts';
import type { AuthParts } from './auth-parts.ts';
import {
  AUTH_RECORD_VERSION,
  type AuthRecord,
  authEpochOf,
  keyChangeStamp,
  recordedVaultId,
} from './auth-record.ts';
import {
  openHalf,
  openWithPassword,
  openWithRecoveryKey,
  resealKeptRecords,
  type VaultKeys,
} from './kept-records.ts';
import { deriveNewSecret, type ProvenVault, provePassword, proveRecoveryKey } from './proofs.ts';
import { generateRecoveryKey } from './recovery-key.ts';

/** Replaces the master password of a person who knows it, and leaves the vault open under the new one. */
export async function changeMasterPassword(
  parts: AuthParts,
  currentPassword: string,
  newPassword: string,
): Promise<ChangedPassword> {
  requireLongEnough(newPassword);
  if (spellingsOf(newPassword).has(currentPassword))
    throw new Error('Your new master password must be different from your current one.');
  const proven = await provePassword(parts, currentPassword, 'That is not your current master password.');
  return usingKeys(proven, async () => {
    const { wrappedCredentialKeyByPassword } = proven.record;
    const credentialKey = openCredentialKey(wrappedCredentialKeyByPassword, proven.wrappingKey, 'password');
    const sessionId = await replacePassword(parts, proven, credentialKey, newPassword, 'password', (kept) =>
      openWithPassword(kept, proven, currentPassword),
    );
    return {
      changed: true,
      sessionId,
      biometricCleared: true,
      pairedDevicesNeedRepair: false,
      peerConsequence: CONSEQUENCE.ASK_FOR_NEW_PASSWORD,
      documentsUnaffected: true,
    };
  });
}

/**
 * Replaces a forgotten master password, with the recovery key as the proof. `credentialVaultReset` is true when the
 * stored passwords were wrapped under the old password alone and so are lost.
 */
export async function resetMasterPassword(
  parts: AuthParts,
  recoveryKeyInput: unknown,
  newPassword: string,
): Promise<ResetPassword> {
  requireLongEnough(newPassword);
  const proven = await proveRecoveryKey(parts, recoveryKeyInput);
  return usingKeys(proven, async () => {
    const { wrappedCredentialKeyByRecovery, wrappedCredentialKeyByPassword } = proven.record;
    const credentialKey = openCredentialKey(
      wrappedCredentialKeyByRecovery,
      proven.wrappingKey,
      'recovery key',
    );
    const recoveryKey = normaliseRecoveryKey(recoveryKeyInput) ?? '';
    const sessionId = await replacePassword(
      parts,
      proven,
      credentialKey,
      newPassword,
      'recovery_key',
      (kept) => openWithRecoveryKey(kept, recoveryKey),
    );
    return {
      reset: true,
      sessionId,
      biometricCleared: true,
      credentialVaultReset: !credentialKey && Boolean(wrappedCredentialKeyByPassword),
    };
  });
}

/** The keys that a rotation wraps anew, copied when it was asked for: their owners may overwrite them at any time. */
export interface RotatedKeys {
  readonly vaultKey: Uint8Array;
  readonly credentialKey: Uint8Array | null;
  /** Null in a session that was opened without the password. */
  readonly passwordKey: Uint8Array | null;
  /** Throws once the session has ended in which the rotation was asked for. */
  readonly requireSameSession: () => void;
}

/** Replaces the recovery key; the old one then opens nothing on this computer. */
export async function rotateRecoveryKey(parts: AuthParts, keys: RotatedKeys): Promise<RotatedRecoveryKey> {
  const { records, deviceId } = parts;
  keys.requireSameSession();
  const record = records.read();
  if (record.wrappedCredentialKeyByPassword && !keys.credentialKey)
    throw new Error('Confirm your master password to rotate the recovery key.');
  const recoveryKey = generateRecoveryKey();
  const recoveryKeyFingerprint = createFingerprint(recoveryKey);
  const recoverySalt = generateSalt(nodeAdapter);
  const { verifier, wrappingKey } = await deriveNewSecret(recoveryKey, recoverySalt, kdfParamsFor(record));
  try {
    keys.requireSameSession();
    const sealHalf = (changed: AuthRecord, { vaultKey, credentialKey }: VaultKeys) => ({
      ...keyChangeStamp(changed, deviceId),
      recoveryHash: verifier,
      recoverySalt: nodeAdapter.toBase64(recoverySalt),
      wrappedVaultKeyByRecovery: wrapKey(vaultKey, wrappingKey, nodeAdapter),
      ...(credentialKey && {
        wrappedCredentialKeyByRecovery: wrapKey(credentialKey, wrappingKey, nodeAdapter),
      }),
      recoveryFingerprint: recoveryKeyFingerprint,
    });
    const changes = sealHalf(record, keys);
    records.change(record, changes);
    await resealKeptRecords(parts, keys.vaultKey, (kept) => openForRotation(kept, record, keys), sealHalf);
    return { recoveryKey, recoveryKeyFingerprint, rotatedAt: String(changes.updatedAt) };
  } finally {
    wrappingKey.fill(0);
  }
}

/** Nobody has typed the former recovery key: what opens the kept record is the session, or that it holds the same keys. */
function openForRotation(kept: AuthRecord, live: AuthRecord, keys: RotatedKeys): VaultKeys | null {
  const { wrappedVaultKeyByPassword, wrappedCredentialKeyByPassword: wrapped } = kept;
  const opened = keys.passwordKey && openHalf(wrappedVaultKeyByPassword, wrapped, keys.passwordKey);
  if (opened) return opened;
  const holdsSameKeys =
    recordedVaultId(kept, keys.vaultKey) !== null &&
    wrapped?.encrypted === live.wrappedCredentialKeyByPassword?.encrypted;
  return holdsSameKeys
    ? {
        vaultKey: Uint8Array.from(keys.vaultKey),
        credentialKey: keys.credentialKey && Uint8Array.from(keys.credentialKey),
      }
    : null;
}

function requireLongEnough(newPassword: string): void {
  if (newPassword.length < MINIMUM_PASSWORD_LENGTH)
    throw new Error(`Your new master password must be at least ${MINIMUM_PASSWORD_LENGTH} characters.`);
}

/**
 * Writes the new password's half of the record, which is the point of no return, and goes on in a session under it.
 * The scheme stays the recorded one: the recovery half was made under it.
 */
async function replacePassword(
  parts: AuthParts,
  { record, vaultKey }: ProvenVault,
  credentialKey: Uint8Array | null,
  newPassword: string,
  via: AuthRecord['lastPasswordChangeVia'] & string,
  openKept: (record: AuthRecord) => Promise<VaultKeys | null>,
): Promise<string> {
  const { records, session, biometrics, deviceId } = parts;
  const passwordSalt = generateSalt(nodeAdapter);
  const { verifier, wrappingKey } = await deriveNewSecret(newPassword, passwordSalt, kdfParamsFor(record));
  try {
    const sealHalf = (changed: AuthRecord, keys: VaultKeys): Partial<AuthRecord> => {
      const stamp = keyChangeStamp(changed, deviceId);
      return {
        ...stamp,
        version: AUTH_RECORD_VERSION,
        authEpoch: authEpochOf(changed) + 1,
        passwordChangedAt: stamp.updatedAt ?? '',
        lastPasswordChangeVia: via,
        passwordHash: verifier,
        passwordSalt: nodeAdapter.toBase64(passwordSalt),
        wrappedVaultKeyByPassword: wrapKey(keys.vaultKey, wrappingKey, nodeAdapter),
        // One that nobody can open any more goes, so that the next proof makes a new one.
        wrappedCredentialKeyByPassword: keys.credentialKey
          ? wrapKey(keys.credentialKey, wrappingKey, nodeAdapter)
          : undefined,
      };
    };
    records.change(record, sealHalf(record, { vaultKey, credentialKey }));
    await biometrics.disable();
    const sessionId = session.open(vaultKey, { passwordKey: wrappingKey });
    // A restored vault that does not open leaves the one to go back to as it was.
    await resealKeptRecords(parts, vaultKey, openKept, sealHalf);
    return sessionId;
  } finally {
    wrappingKey.fill(0);
    credentialKey?.fill(0);
  }
}

function openCredentialKey(
  wrapped: WrappedKey | undefined,
  wrappingKey: Uint8Array,
  proof: 'password' | 'recovery key',
): Uint8Array | null {
  if (!wrapped) return null;
  try {
    return unwrapKey(wrapped, wrappingKey, nodeAdapter);
  } catch {
    throw new Error(
      `The credential key on this vault could not be opened with that ${proof}. Your password was not changed.`,
    );
  }
}

async function usingKeys<Result>(proven: ProvenVault, work: () => Promise<Result>): Promise<Result> {
  try {
    return await work();
  } finally {
    proven.vaultKey.fill(0);
    proven.wrappingKey.fill(0);
  }
}
