import { createHash, randomBytes } from 'node:crypto';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import type { BiometricSecretProvider } from './biometric-secrets.ts';

/** Keychain items that macOS releases only to the fingerprints enrolled when they were stored. */
export interface SecureEnclaveModule {
  available(): unknown;
  /** Replaces an earlier item of the account. Gives a Keychain status, 0 for success. */
  storeSecret(accountId: string, secret: Buffer): number;
  /** Shows the Touch ID sheet. Rejects with a `code`: 1 no item, 2 declined, others for an item that is void. */
  loadSecret(accountId: string, reason: string): Promise<Uint8Array>;
  deleteSecret(accountId: string): number;
}

const SECRET_BYTES = 32;

const RESULT_OK = 0;
const RESULT_NOT_FOUND = 1;
const RESULT_DENIED = 2;
/** macOS refused a caller that lacks the signed entitlement. */
const ERR_MISSING_ENTITLEMENT = -34018;

const UNAVAILABLE = 'Touch ID is not available on this device.';
const NO_LONGER_VALID =
  'Biometric unlock is no longer valid. Unlock with your master password and set it up again.';
const NOT_AUTHORISED =
  'Biometric unlock is unavailable because this build is not authorised for Korvano Keychain access. Install an official signed build or unlock with your master password.';

/** The native module below its folder, the release build first; null when neither loads. */
export function loadSecureEnclave(
  folder: string,
  load: (path: string) => unknown = createRequire(import.meta.url),
): SecureEnclaveModule | null {
  for (const build of ['Release', 'Debug']) {
    try {
      return load(join(folder, 'build', build, 'secure_enclave.node')) as SecureEnclaveModule;
    } catch {
      // Missing, or built for another system: the next build, or none.
    }
  }
  return null;
}

/**
 * Biometric secrets on macOS: random bytes rest in a Keychain item behind Touch ID, and a secret is their
 * digest with the challenge.
 */
export function createTouchIdSecrets(options: {
  platform: string;
  secureEnclave: SecureEnclaveModule | null;
}): BiometricSecretProvider {
  const { platform, secureEnclave } = options;

  /** The native module when Touch ID works now, else null. */
  function usableEnclave(): SecureEnclaveModule | null {
    try {
      return platform === 'darwin' && secureEnclave?.available() ? secureEnclave : null;
    } catch {
      return null;
    }
  }

  function requireEnclave(): SecureEnclaveModule {
    const enclave = usableEnclave();
    if (!enclave) throw new Error(UNAVAILABLE);
    return enclave;
  }

  return {
    id: 'macos-touchid',
    isAvailable: () => usableEnclave() !== null,

    async createCredential(accountId) {
      const enclave = requireEnclave();
      const secret = randomBytes(SECRET_BYTES);
      try {
        const status = enclave.storeSecret(accountId, secret);
        if (status === ERR_MISSING_ENTITLEMENT) throw new Error(NOT_AUTHORISED);
        if (status !== RESULT_OK) {
          throw new Error(`Could not store the biometric key in the Keychain (status ${status}).`);
        }
      } finally {
        secret.fill(0);
      }
    },

    async deriveSecret(accountId, challenge, reason) {
      const stored = await loadStored(requireEnclave(), accountId, reason || 'Unlock your Korvano vault');
      try {
        return new Uint8Array(createHash('sha256').update(stored).update(challenge).digest());
      } finally {
        stored.fill(0);
      }
    },

    async deleteCredential(accountId, { strict = false } = {}) {
      const enclave = usableEnclave();
      if (!enclave) {
        if (strict) throw new Error('Touch ID Keychain cleanup is unavailable in this build.');
        return;
      }
      try {
        if (enclave.deleteSecret(accountId) !== RESULT_OK) {
          throw new Error('Could not remove the biometric key from the Keychain.');
        }
      } catch (error) {
        // Without its blob the key is out of reach already; only a full wipe must know.
        if (strict) throw error;
      }
    },
  };
}

async function loadStored(
  enclave: SecureEnclaveModule,
  accountId: string,
  reason: string,
): Promise<Uint8Array> {
  try {
    return await enclave.loadSecret(accountId, reason);
  } catch (error) {
    const code = Number((error as { code?: unknown } | null)?.code);
    if (code === RESULT_NOT_FOUND) throw new Error('Biometric unlock is not set up on this device.');
    if (code === RESULT_DENIED) throw new Error('Touch ID was declined.');
    throw new Error(NO_LONGER_VALID);
  }
}
