/*
 * Creates the first vault: it refuses where a record or an encrypted database already exists,
 * derives one wrapping key from the password and one from a generated recovery key, and draws two
 * random keys. Both random keys go into the record wrapped under each secret, so either secret
 * opens them without the other. The record is written before the session opens, so a write that
 * throws leaves no open vault. The caller gets the recovery key itself, while the record gets its
 * verifier, its fingerprint and the wrappings made with it.
 */
import { MINIMUM_PASSWORD_LENGTH } from '@korvano/shared/auth/secret-limits.ts';
import type { VaultCreation } from '@korvano/shared/bridge/auth.ts';
import { CURRENT_KDF_SCHEME, currentKdfParams } from '@korvano/vault-core/kdf/schemes.ts';
import { generateSalt, wrapKey } from '@korvano/vault-core/kdf/vault-unlock.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { isEncryptedDatabase, isNewDatabase } from '../../store/db/database-files.ts';
import { createFingerprint } from '../crypto-utils.ts';
import type { AuthParts } from './auth-parts.ts';
import { AUTH_RECORD_VERSION } from './auth-record.ts';
import { deriveNewSecret } from './proofs.ts';
import { generateRecoveryKey } from './recovery-key.ts';

const KEY_LENGTH = 32;

/** Makes the vault's keys and its record, and opens it. */
export async function setUpVault(
  parts: AuthParts,
  password: string,
  databasePath: string,
): Promise<VaultCreation> {
  const { records, session, biometrics, deviceId } = parts;
  if (records.exists()) throw new Error('Master password is already configured.');
  // Under new keys that database could never be opened again.
  if (!isNewDatabase(databasePath) && isEncryptedDatabase(databasePath))
    throw new Error(
      'This computer already holds a vault, but the record of its keys is missing. Restore the vault from a backup to open it.',
    );
  // `length` counts UTF-16 units, so an emoji may count as two or more.
  if (password.length < MINIMUM_PASSWORD_LENGTH)
    throw new Error(`Master password must be at least ${MINIMUM_PASSWORD_LENGTH} characters.`);
  // Comes after the checks, so a refused set-up leaves the enrolment as it was.
  await biometrics.disable();

  // The same parameters serve both derivations and the record, because later proofs derive with
  // what the record says; any difference would yield a wrapping key that opens nothing.
  const params = currentKdfParams();
  const [passwordSalt, recoverySalt] = [generateSalt(nodeAdapter), generateSalt(nodeAdapter)];
  const recoveryKey = generateRecoveryKey();
  const recoveryKeyFingerprint = createFingerprint(recoveryKey);
  const byPassword = await deriveNewSecret(password, passwordSalt, params);
  const byRecovery = await deriveNewSecret(recoveryKey, recoverySalt, params);
  const vaultKey = nodeAdapter.randomBytes(KEY_LENGTH);
  const credentialKey = nodeAdapter.randomBytes(KEY_LENGTH);
  try {
    records.write({
      version: AUTH_RECORD_VERSION,
      authEpoch: 1,
      recordStamp: { sequence: 1, deviceId },
      createdAt: new Date().toISOString(),
      kdfScheme: CURRENT_KDF_SCHEME,
      kdfParams: { kdf: 'argon2id', ...params },
      passwordHash: byPassword.verifier,
      passwordSalt: nodeAdapter.toBase64(passwordSalt),
      recoveryHash: byRecovery.verifier,
      recoverySalt: nodeAdapter.toBase64(recoverySalt),
      wrappedVaultKeyByPassword: wrapKey(vaultKey, byPassword.wrappingKey, nodeAdapter),
      wrappedVaultKeyByRecovery: wrapKey(vaultKey, byRecovery.wrappingKey, nodeAdapter),
      wrappedCredentialKeyByPassword: wrapKey(credentialKey, byPassword.wrappingKey, nodeAdapter),
      wrappedCredentialKeyByRecovery: wrapKey(credentialKey, byRecovery.wrappingKey, nodeAdapter),
      recoveryFingerprint: recoveryKeyFingerprint,
    });
    const sessionId = session.open(vaultKey, { passwordKey: byPassword.wrappingKey });
    return { recoveryKey, recoveryKeyFingerprint, sessionId };
  } finally {
    // Runs after success and failure alike, and wipes the very arrays that `session.open` was
    // given.
    for (const key of [vaultKey, credentialKey, byPassword.wrappingKey, byRecovery.wrappingKey]) key.fill(0);
  }
}
