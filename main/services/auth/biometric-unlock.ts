import { BIOMETRIC_PROMPTS } from '../biometrics/biometric-prompts.ts';
import type { AuthParts, InTurn } from './auth-parts.ts';
import { enrolFromSession } from './enrol-from-session.ts';

const NO_HARDWARE = 'Biometric unlock is not available on this device.';
const NO_SECURE_STORAGE = 'Secure storage is not available on this device.';

/** Lets a biometric open the vault from now on. Shows one sheet. */
export async function enableBiometric({ session, biometrics, platform }: AuthParts) {
  const { vaultKey, passwordKey } = session;
  if (!vaultKey) throw new Error('Unlock your vault before enabling biometric unlock.');
  // Changing how the vault opens costs a password.
  if (!passwordKey)
    throw new Error(
      session.viaRecovery
        ? 'This session was opened with your recovery key. Set a new master password before enabling biometric unlock.'
        : 'Unlock with your master password before enabling biometric unlock.',
    );
  const { gate, hardwareKey, legacyKey } = biometrics;
  if (!gate.isAvailable()) throw new Error(NO_HARDWARE);

  if (hardwareKey.isAvailable()) {
    await enrolFromSession(session, hardwareKey, vaultKey, BIOMETRIC_PROMPTS.enable);
    legacyKey.removeQuietly();
    return { enabled: true, hardwareBacked: true } as const;
  }
  if (platform === 'win32')
    throw new Error(
      'Biometric unlock on Windows requires Windows Hello. Set up Windows Hello (fingerprint or PIN) in Windows Settings, then try again.',
    );
  const requireSameSession = session.watch();
  await gate.prompt(BIOMETRIC_PROMPTS.enable);
  requireSameSession();
  if (!legacyKey.isUsable()) throw new Error(NO_SECURE_STORAGE);
  legacyKey.write({ vaultKey, derivedKey: passwordKey });
  return { enabled: true, hardwareBacked: false } as const;
}

/**
 * Honours a lockout, but neither counts towards one nor ends it. Only what follows the sheet waits for its turn: nobody who
 * types their password waits for a sheet.
 */
export async function unlockWithBiometric(parts: AuthParts, inTurn: InTurn, reason = '') {
  const { throttle, session, biometrics } = parts;
  throttle.guard();
  if (!biometrics.isVaultEnrolled()) throw new Error('Biometric unlock is not set up.');
  const prompt = reason || BIOMETRIC_PROMPTS.unlock;

  if (biometrics.hardwareKey.isEnrolled()) {
    const vaultKey = await biometrics.hardwareKey.unwrap(prompt);
    try {
      const sessionId = await inTurn(() => session.open(vaultKey));
      return { unlocked: true, sessionId, hardwareBacked: true } as const;
    } finally {
      vaultKey.fill(0);
    }
  }
  const { vaultKey, derivedKey } = await openLegacyKey(parts, prompt);
  try {
    const sessionId = await inTurn(() => session.open(vaultKey, { passwordKey: derivedKey ?? null }));
    return { unlocked: true, sessionId, hardwareBacked: await moveToHardware(parts, vaultKey) } as const;
  } finally {
    vaultKey.fill(0);
    derivedKey?.fill(0);
  }
}

/** Proves presence, and neither opens nor closes anything. Only the hardware's own sheet counts. */
export async function verifyBiometric({ biometrics }: AuthParts, reason = '') {
  if (!biometrics.hardwareKey.isEnrolled()) throw new Error('Hardware-backed biometric is not set up.');
  const vaultKey = await biometrics.hardwareKey.unwrap(reason || BIOMETRIC_PROMPTS.confirm);
  vaultKey.fill(0);
  return { verified: true, factor: 'biometric' } as const;
}

async function openLegacyKey({ biometrics }: AuthParts, prompt: string) {
  const { gate, legacyKey } = biometrics;
  if (!gate.isAvailable()) throw new Error(NO_HARDWARE);
  await gate.prompt(prompt);
  if (!legacyKey.isUsable()) throw new Error(NO_SECURE_STORAGE);
  try {
    const { vaultKey, derivedKey } = legacyKey.read('vaultKey', 'derivedKey');
    if (vaultKey) return { vaultKey, derivedKey };
  } catch {
    // Told below.
  }
  throw new Error('Biometric data is unreadable. Unlock with your master password.');
}

/** Best effort, right after the person has proved presence. A failure leaves the old enrolment working. */
async function moveToHardware({ session, biometrics }: AuthParts, vaultKey: Uint8Array): Promise<boolean> {
  if (!biometrics.hardwareKey.isAvailable()) return false;
  try {
    await enrolFromSession(session, biometrics.hardwareKey, vaultKey, BIOMETRIC_PROMPTS.upgrade);
    biometrics.legacyKey.removeQuietly();
    return true;
  } catch {
    return false;
  }
}
