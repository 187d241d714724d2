/*
 * Runs the biometric paths of the auth service end to end against a test reader that records its
 * sheets and credentials and can be told to refuse. Each test starts from a fresh vault that setup
 * has left open with a password key, which enrolling needs. `restart` then gives a locked service
 * over the same stored enrolments, so what opens afterwards comes from them and not from the old
 * session.
 */
import { existsSync, rmSync } from 'node:fs';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { PASSWORD, TestAuth } from '../testing/test-auth.ts';

let vault: TestAuth;
let recoveryKey: string;

beforeEach(async () => {
  vault = new TestAuth();
  ({ recoveryKey } = await vault.service.setupMasterPassword(PASSWORD));
});
afterEach(() => vault.remove());

/** A Mac whose keychain refuses this build its hardware items. */
const refuseHardware = () => {
  // Only the creation of a credential fails. The hardware still reports itself available, so the
  // fallback has to start from a failed attempt.
  vault.reader.createCredential = async () => {
    throw new Error('Could not store the biometric key in the Keychain (status -1).');
  };
};

test('a biometric opens the vault after one sheet, until the password changes', async () => {
  // Copied, so that the comparison after the restart does not rest on an array the earlier session
  // owns.
  const vaultKey = Buffer.from(vault.service.getVaultKeyOrThrow());
  expect(await vault.service.enableBiometric()).toEqual({ enabled: true, hardwareBacked: true });
  vault.restart();
  expect(await vault.service.unlockWithBiometric()).toMatchObject({ unlocked: true, hardwareBacked: true });
  expect(Buffer.from(vault.service.getVaultKeyOrThrow())).toEqual(vaultKey);
  expect(vault.reader.sheets).toEqual(['enable biometric unlock for Korvano', 'unlock your Korvano vault']);
  // The hardware path opens the session without a password key, so this unlocked vault still may
  // not enrol. The matched text tells this refusal from the one for a locked vault and the one for
  // a recovery session.
  await expect(vault.service.enableBiometric()).rejects.toThrow('Unlock with your master password before');

  await vault.service.changeMasterPassword(PASSWORD, 'another password');
  expect(vault.service.getBiometricStatus()).toEqual({
    available: true,
    enrolled: false,
    hardwareBacked: false,
  });
});

test('a session opened with the recovery key cannot change how the vault opens', async () => {
  // Replaces the session that setup opened, and with it the password key, by one marked
  // `viaRecovery`.
  await vault.service.unlockWithRecoveryKey(recoveryKey);
  await expect(vault.service.enableBiometric()).rejects.toThrow('opened with your recovery key');
});

test('an enrolment that is confirmed only after the vault was locked does not stand', async () => {
  // The lock falls after `enableBiometric` has read the keys from the session and before the sheet
  // is answered. Checking the session only at the start would let this enrolment through.
  vault.reader.whileSheetIsOpen = () => vault.service.lock();
  await expect(vault.service.enableBiometric()).rejects.toThrow('Vault is locked.');
  expect(vault.service.isBiometricEnrolled()).toBe(false);
});

test('stored secrets open by biometric once the password has been given on this computer', async () => {
  const credentialKey = await vault.service.unwrapCredentialKey(PASSWORD);
  // With no biometric for the vault itself, the stored secrets get none either. This comes back as
  // a reason, not as an error.
  expect(await vault.service.enrollCredentialBiometric(credentialKey)).toMatchObject({
    reason: 'vault_biometric_not_enrolled',
  });
  await vault.service.enableBiometric();
  expect(await vault.service.sealCredentialBiometricFromSession()).toEqual({ sealed: true });
  expect(await vault.service.sealCredentialBiometricFromSession()).toMatchObject({
    reason: 'already_sealed',
  });
  expect(await vault.service.unwrapCredentialBiometric()).toEqual(credentialKey);
  vault.restart();
  await vault.service.unlockWithBiometric();
  // The biometric has opened the vault but brought no password key, and sealing from the session
  // depends on one.
  expect(await vault.service.sealCredentialBiometricFromSession()).toMatchObject({
    reason: 'no_password_session',
  });
  // One credential belongs to the vault and one to the stored secrets; disabling has to clear
  // both.
  expect(vault.reader.credentials.size).toBe(2);
  await vault.service.disableBiometric();
  expect(vault.reader.credentials.size).toBe(0);
  await expect(vault.service.unwrapCredentialBiometric()).rejects.toThrow('Use your master password once');
});

test('a new master password ends the biometric for the vault and for stored secrets', async () => {
  await vault.service.enableBiometric();
  await vault.service.sealCredentialBiometricFromSession();
  // Shows that both enrolments existed, so that the zero after the password change proves a
  // removal.
  expect(vault.reader.credentials.size).toBe(2);
  await vault.service.changeMasterPassword(PASSWORD, 'another password');
  expect(vault.service.isBiometricEnrolled()).toBe(false);
  expect(vault.service.isCredentialBiometricEnrolled()).toBe(false);
  expect(vault.reader.credentials.size).toBe(0);
});

test('a key that its holder zeroes while the sheet is open is sealed as it was lent', async () => {
  const credentialKey = await vault.service.unwrapCredentialKey(PASSWORD);
  await vault.service.enableBiometric();
  // `lent` is a second copy, which leaves `credentialKey` intact for the comparison. If enrolment
  // read the lent array only after the sheet, it would seal zeros and the last check would fail.
  const lent = Uint8Array.from(credentialKey);
  vault.reader.whileSheetIsOpen = () => lent.fill(0);
  expect(await vault.service.enrollCredentialBiometric(lent)).toMatchObject({ enrolled: true });
  expect(await vault.service.unwrapCredentialBiometric()).toEqual(credentialKey);
});

test('an unsigned build on a Mac keeps keys in the keychain, and a declined sheet is final', async () => {
  await vault.service.enableBiometric();
  vault.reader.refusal = 'Touch ID was declined.';
  // A declined sheet must not lead on to the keychain, or the person would be asked again for what
  // they have just refused.
  expect(await vault.service.sealCredentialBiometricFromSession()).toEqual({
    sealed: false,
    reason: 'Touch ID was declined.',
  });
  vault.reader.refusal = undefined;
  refuseHardware();
  // Here the hardware itself fails, not the person, so the key goes to the keychain file instead.
  expect(await vault.service.sealCredentialBiometricFromSession()).toEqual({ sealed: true });
  expect(existsSync(vault.paths.credentialBiometricFile)).toBe(true);
  expect(await vault.service.unwrapCredentialBiometric()).toEqual(
    await vault.service.unwrapCredentialKey(PASSWORD),
  );

  // Set before the restart, because the service takes its platform when it is constructed. On
  // Windows the keychain file does not count as an enrolment, and it is gone once the question has
  // been asked.
  vault.platform = 'win32';
  expect(vault.restart().isCredentialBiometricEnrolled()).toBe(false);
  expect(existsSync(vault.paths.credentialBiometricFile)).toBe(false);
});

test('an enrolment in the keychain opens the vault and moves to the hardware when there is some', async () => {
  const { hardwareKeyFile, biometricFile } = vault.paths;
  vault.reader.holdsKeys = false;
  expect(await vault.service.enableBiometric()).toEqual({ enabled: true, hardwareBacked: false });
  vault.restart();
  // The keychain enrolment can open the vault but does not count as proof of presence, which takes
  // the hardware's own sheet.
  await expect(vault.service.verifyBiometric()).rejects.toThrow('Hardware-backed biometric is not set up.');
  expect(await vault.service.unlockWithBiometric()).toMatchObject({ hardwareBacked: false });
  vault.reader.holdsKeys = true;
  // This unlock still reads the keychain copy, then enrols the same vault key in the hardware and
  // removes the old file. Hence `hardwareBacked` turns true within a single call.
  expect(await vault.service.unlockWithBiometric()).toMatchObject({ hardwareBacked: true });
  expect([existsSync(hardwareKeyFile), existsSync(biometricFile)]).toEqual([true, false]);
  // With the keychain copy already moved away, losing this file leaves no enrolment at all, and
  // the unlock refuses before it shows a sheet.
  rmSync(hardwareKeyFile);
  await expect(vault.service.unlockWithBiometric()).rejects.toThrow('Biometric unlock is not set up.');
});

test('one sheet opens a locked vault with its stored secrets, until a biometric opens them no more', async () => {
  const credentialKey = await vault.service.unwrapCredentialKey(PASSWORD);
  const vaultKey = Buffer.from(vault.service.getVaultKeyOrThrow());
  await vault.service.enableBiometric();
  await vault.service.enrollCredentialBiometric(credentialKey);
  vault.restart();
  // Drops the sheets of the two enrolments, so that the list below holds only what
  // `unlockWithSecrets` shows.
  vault.reader.sheets.length = 0;
  expect(await vault.service.unlockWithSecrets('fill')).toEqual({ credentialKey, hasOpenedVault: true });
  expect(Buffer.from(vault.service.getVaultKeyOrThrow())).toEqual(vaultKey);
  expect(vault.reader.sheets).toEqual(['fill']);

  await vault.service.disableBiometric();
  // The link to the vault key goes along with the credential enrolment. Disabling does not close
  // the open session, hence the explicit lock before the last attempt.
  expect(existsSync(`${vault.paths.credentialBiometricFile}.vault-key`)).toBe(false);
  vault.service.lock();
  await expect(vault.service.unlockWithSecrets('fill')).rejects.toThrow('not set up');
});
