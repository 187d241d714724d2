import { unwrapKey, wrapKey } from '@korvano/vault-core/kdf/vault-unlock.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { BIOMETRIC_PROMPTS } from '../biometrics/biometric-prompts.ts';
import type { AuthParts } from './auth-parts.ts';
import { keyChangeStamp } from './auth-record.ts';
import { enrolFromSession } from './enrol-from-session.ts';
import { provePassword } from './proofs.ts';

/**
 * The credential master key seals the secret half of every stored credential. Nothing here keeps it: each caller owns
 * the copy it gets and zeroes it.
 */

/** The macOS provider's refusals of a build, not of a person: only then may the keychain stand in for the hardware. */
const HARDWARE_SLOT_UNUSABLE =
  /not authori[sz]ed for Korvano Keychain access|Could not store the biometric key/i;

export interface EnrolmentOptions {
  /** The person has touched the reader a moment ago; a second sheet would only follow the first. */
  readonly presenceAlreadyProven?: boolean;
}

export type CredentialEnrolment =
  | { readonly enrolled: true; readonly hardwareBacked: boolean }
  | { readonly enrolled: false; readonly reason: string };

/**
 * Proves the master password and opens the key with it. A vault from before such keys gets one now, wrapped under the
 * password alone: the recovery key is not at hand.
 */
export async function unwrapCredentialKey(parts: AuthParts, password: string): Promise<Uint8Array> {
  const { record, vaultKey, wrappingKey } = await provePassword(parts, password);
  try {
    const wrapped = record.wrappedCredentialKeyByPassword;
    if (wrapped) return unwrapKey(wrapped, wrappingKey, nodeAdapter);
    const credentialKey = nodeAdapter.randomBytes(32);
    parts.records.change(record, {
      ...keyChangeStamp(record, parts.deviceId),
      wrappedCredentialKeyByPassword: wrapKey(credentialKey, wrappingKey, nodeAdapter),
    });
    return credentialKey;
  } finally {
    vaultKey.fill(0);
    wrappingKey.fill(0);
  }
}

/**
 * Lets a biometric open the stored secrets, where one already opens the vault. The caller is in the middle of
 * something the person asked for, so this never rejects.
 */
export async function enrollCredentialBiometric(
  parts: AuthParts,
  lentKey: Uint8Array,
  reason: string = BIOMETRIC_PROMPTS.enable,
  { presenceAlreadyProven = false }: EnrolmentOptions = {},
): Promise<CredentialEnrolment> {
  const { session, biometrics } = parts;
  if (!lentKey?.length) return { enrolled: false, reason: 'no_credential_key' };
  if (!biometrics.isVaultEnrolled()) return { enrolled: false, reason: 'vault_biometric_not_enrolled' };
  // Its owner zeroes the key when its time is up, whatever sheet is open.
  const credentialKey = Uint8Array.from(lentKey);
  try {
    const requireSameSession = session.watch();
    if (await enrolInHardware(parts, credentialKey, reason)) {
      biometrics.legacyCredentialKey.removeQuietly();
      linkVaultKey(parts, credentialKey);
      return { enrolled: true, hardwareBacked: true };
    }
    if (!isKeychainUsable(parts)) return { enrolled: false, reason: 'unavailable' };
    if (!presenceAlreadyProven) await biometrics.gate.prompt(reason);
    requireSameSession();
    biometrics.legacyCredentialKey.write({ credentialKey });
    linkVaultKey(parts, credentialKey);
    return { enrolled: true, hardwareBacked: false };
  } catch (error) {
    return { enrolled: false, reason: messageOf(error) || 'enroll_failed' };
  } finally {
    credentialKey.fill(0);
  }
}

/**
 * Does the same right after an unlock that left the password key in the session. Shows a sheet only when it is about
 * to fill an empty slot.
 */
export async function sealCredentialBiometricFromSession(
  parts: AuthParts,
  options: EnrolmentOptions = {},
): Promise<{ sealed: boolean; reason?: string }> {
  const { session, records, biometrics } = parts;
  const { passwordKey } = session;
  if (!passwordKey) return { sealed: false, reason: 'no_password_session' };
  if (biometrics.isCredentialEnrolled()) return { sealed: false, reason: 'already_sealed' };
  if (!biometrics.isVaultEnrolled() || !isCredentialBiometricAvailable(parts))
    return { sealed: false, reason: 'unavailable' };
  const wrapped = records.read().wrappedCredentialKeyByPassword;
  if (!wrapped) return { sealed: false, reason: 'no_credential_key' };
  let credentialKey: Uint8Array;
  try {
    credentialKey = unwrapKey(wrapped, passwordKey, nodeAdapter);
  } catch {
    return { sealed: false, reason: 'unwrap_failed' };
  }
  try {
    const enrolment = await enrollCredentialBiometric(
      parts,
      credentialKey,
      BIOMETRIC_PROMPTS.enableSecrets,
      options,
    );
    if (enrolment.enrolled) return { sealed: true };
    console.warn(
      `[auth-service] stored secrets will keep asking for the master password — could not seal the credential biometric slot: ${enrolment.reason}`,
    );
    return { sealed: false, reason: enrolment.reason };
  } finally {
    credentialKey.fill(0);
  }
}

/** Lets the next sheet that opens the stored secrets open a locked vault as well. */
function linkVaultKey({ session, biometrics }: AuthParts, credentialKey: Uint8Array): void {
  if (session.vaultKey && biometrics.isVaultEnrolled())
    biometrics.vaultKeyLink.keep(session.vaultKey, credentialKey);
}

/** The key, by the password that opened this session; null when another proof did, or the vault has no such key. */
export function credentialKeyOfSession({ session, records }: AuthParts): Uint8Array | null {
  const wrapped = records.read().wrappedCredentialKeyByPassword;
  if (!session.passwordKey || !wrapped) return null;
  try {
    return unwrapKey(wrapped, session.passwordKey, nodeAdapter);
  } catch {
    return null;
  }
}

/** Opens the key with a live biometric: the one sheet is the proof. */
export async function unwrapCredentialBiometric(parts: AuthParts, reason = ''): Promise<Uint8Array> {
  const credentialKey = await openBySheet(parts, reason);
  // An enrolment of an earlier build has no link yet.
  if (!parts.biometrics.vaultKeyLink.exists()) linkVaultKey(parts, credentialKey);
  return credentialKey;
}

async function openBySheet(parts: AuthParts, reason: string): Promise<Uint8Array> {
  const { biometrics } = parts;
  if (!biometrics.isCredentialEnrolled())
    throw new Error(
      'Biometric access to stored secrets is not set up on this device yet. Use your master password once to enable it.',
    );
  const prompt = reason || BIOMETRIC_PROMPTS.unlock;
  if (biometrics.credentialHardwareKey.isEnrolled()) return biometrics.credentialHardwareKey.unwrap(prompt);

  if (!isKeychainUsable(parts)) throw new Error('Biometric unlock is not available on this device.');
  await biometrics.gate.prompt(prompt);
  try {
    const { credentialKey } = biometrics.legacyCredentialKey.read('credentialKey');
    if (credentialKey) return credentialKey;
  } catch {
    // Told below.
  }
  throw new Error('Stored-secret biometric data is unreadable. Use your master password.');
}

export function isCredentialBiometricAvailable(parts: AuthParts): boolean {
  return parts.biometrics.credentialHardwareKey.isAvailable() || isKeychainUsable(parts);
}

function isKeychainUsable({ biometrics }: AuthParts): boolean {
  return biometrics.legacyCredentialKey.isUsable() && biometrics.gate.isAvailable();
}

/** False where the keychain has to stand in. A declined sheet is the person's answer: no second one follows. */
async function enrolInHardware(
  parts: AuthParts,
  credentialKey: Uint8Array,
  reason: string,
): Promise<boolean> {
  const { credentialHardwareKey } = parts.biometrics;
  if (!credentialHardwareKey.isAvailable()) return false;
  try {
    await enrolFromSession(parts.session, credentialHardwareKey, credentialKey, reason);
    return true;
  } catch (error) {
    if (HARDWARE_SLOT_UNUSABLE.test(messageOf(error)) && isKeychainUsable(parts)) return false;
    throw error;
  }
}

const messageOf = (error: unknown): string => (error instanceof Error ? error.message : '');
