import type { AuthParts, InTurn } from './auth-parts.ts';
import { unlockWithBiometric } from './biometric-unlock.ts';
import { credentialKeyOfSession, unwrapCredentialBiometric } from './credential-key.ts';

export interface UnlockedWithSecrets {
  readonly credentialKey: Uint8Array | null;
  /** False when the person opened the vault by other means while the sheet was up. */
  readonly hasOpenedVault: boolean;
}

/** One biometric sheet for a locked vault and its stored secrets. Honours a lockout. */
export async function unlockWithSecrets(
  parts: AuthParts,
  inTurn: InTurn,
  reason: string,
): Promise<UnlockedWithSecrets> {
  const { biometrics, session, throttle } = parts;
  throttle.guard();
  if (biometrics.isVaultEnrolled() && biometrics.isCredentialEnrolled() && biometrics.vaultKeyLink.exists()) {
    const credentialKey = await unwrapCredentialBiometric(parts, reason);
    if (session.isUnlocked()) return { credentialKey, hasOpenedVault: false };
    const vaultKey = openLink(parts, credentialKey);
    if (vaultKey)
      try {
        const hasOpenedVault = await inTurn(() => {
          if (session.isUnlocked()) return false;
          session.open(vaultKey);
          return true;
        });
        return { credentialKey, hasOpenedVault };
      } catch (error) {
        credentialKey.fill(0);
        throw error;
      } finally {
        vaultKey.fill(0);
      }
    credentialKey.fill(0);
  }
  let hasOpenedVault = false;
  const noteOpening: InTurn = (open) =>
    inTurn(() => {
      hasOpenedVault = !session.isUnlocked();
      return open();
    });
  await unlockWithBiometric(parts, noteOpening, reason);
  return { credentialKey: credentialKeyOfSession(parts), hasOpenedVault };
}

/** A link that does not open is of no use to anybody. */
function openLink({ biometrics }: AuthParts, credentialKey: Uint8Array): Uint8Array | null {
  try {
    return biometrics.vaultKeyLink.open(credentialKey);
  } catch {
    biometrics.vaultKeyLink.remove();
    return null;
  }
}
