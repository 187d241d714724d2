import type { BiometricStatus } from '@korvano/shared/bridge/auth.ts';
import type { BiometricGate } from '../biometrics/biometric-service.ts';
import type { HardwareKeyService } from '../biometrics/hardware-key-service.ts';
import type { KeychainBlob } from './keychain-blob.ts';
import type { VaultKeyLink } from './vault-key-link.ts';

interface Slots {
  readonly gate: BiometricGate;
  readonly hardwareKey: HardwareKeyService;
  readonly credentialHardwareKey: HardwareKeyService;
  readonly legacyKey: KeychainBlob;
  readonly legacyCredentialKey: KeychainBlob;
  readonly vaultKeyLink: VaultKeyLink;
}

/**
 * Which keys a biometric can open on this computer, and the removal of all of them. The questions ask no keychain and
 * show no sheet, so every screen may ask them.
 */
export class BiometricSlots implements Slots {
  readonly gate: BiometricGate;
  readonly hardwareKey: HardwareKeyService;
  readonly credentialHardwareKey: HardwareKeyService;
  readonly legacyKey: KeychainBlob;
  readonly legacyCredentialKey: KeychainBlob;
  readonly vaultKeyLink: VaultKeyLink;

  constructor(slots: Slots) {
    this.gate = slots.gate;
    this.hardwareKey = slots.hardwareKey;
    this.credentialHardwareKey = slots.credentialHardwareKey;
    this.legacyKey = slots.legacyKey;
    this.legacyCredentialKey = slots.legacyCredentialKey;
    this.vaultKeyLink = slots.vaultKeyLink;
  }

  isVaultEnrolled(): boolean {
    return this.hardwareKey.isEnrolled() || this.legacyKey.exists();
  }

  isCredentialEnrolled(): boolean {
    return this.credentialHardwareKey.isEnrolled() || this.legacyCredentialKey.exists();
  }

  status(): BiometricStatus {
    return {
      available: this.gate.isAvailable(),
      enrolled: this.isVaultEnrolled(),
      hardwareBacked: this.hardwareKey.isEnrolled(),
    };
  }

  /** Afterwards no biometric opens the vault or its stored secrets. Throws only with `strict`, after every step. */
  async disable({ strict = false } = {}): Promise<void> {
    const failures = await failuresOf([
      () => this.legacyKey.remove(),
      () => this.hardwareKey.clear({ strict }),
      () => this.clearCredentialKey({ strict }),
    ]);
    if (strict && failures.length > 0)
      throw new AggregateError(
        failures,
        'Could not remove all biometric credentials. Try again before deleting the vault.',
      );
  }

  /** The same for the stored secrets alone. */
  async clearCredentialKey({ strict = false } = {}): Promise<void> {
    const [failure] = await failuresOf([
      () => this.vaultKeyLink.remove(),
      () => this.credentialHardwareKey.clear({ strict }),
      () => this.legacyCredentialKey.remove(),
    ]);
    if (strict && failure) throw failure;
  }
}

async function failuresOf(steps: readonly (() => unknown)[]): Promise<unknown[]> {
  const failures: unknown[] = [];
  for (const step of steps)
    try {
      await step();
    } catch (error) {
      failures.push(error);
    }
  return failures;
}
