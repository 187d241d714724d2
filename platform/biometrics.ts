import { createRequire } from 'node:module';
import { join } from 'node:path';
import type { BiometricSecretProvider } from './biometric-secrets.ts';
import { createTouchIdSecrets, loadSecureEnclave } from './touch-id-secrets.ts';
import type { UserVerification } from './user-verification.ts';

/** What this computer can do with a fingerprint or a face. */
export interface Biometrics {
  /** None where the computer has no sheet that only checks who is there. */
  readonly verification: UserVerification | undefined;
  readonly secrets: BiometricSecretProvider;
}

/** The native module for Windows Hello. */
interface WindowsHelloModule extends UserVerification {
  readonly keyProvider: BiometricSecretProvider;
}

/** The Keychain item that is made and released only to show the Touch ID sheet. */
const PRESENCE_ACCOUNT = 'app.korvano.presence';

/** Never throws: a native module that is missing or does not load reads as a computer without biometrics. */
export function createBiometrics(
  { platform, installFolder }: { platform: NodeJS.Platform; installFolder: string },
  load: (path: string) => unknown = createRequire(import.meta.url),
): Biometrics {
  if (platform === 'darwin') {
    const secureEnclave = loadSecureEnclave(join(installFolder, 'native/secure-enclave'), load);
    const secrets = createTouchIdSecrets({ platform, secureEnclave });
    return { verification: verifyByTouchId(secrets), secrets };
  }
  const hello = platform === 'win32' ? loadWindowsHello(installFolder, load) : undefined;
  return { verification: hello, secrets: hello?.keyProvider ?? NO_SECRETS };
}

/** Holds no secrets, and says so. */
export const NO_SECRETS: BiometricSecretProvider = {
  id: 'none',
  isAvailable: () => false,
  createCredential: refuse,
  deriveSecret: refuse,
  async deleteCredential(_accountId, { strict = false } = {}) {
    if (strict) throw new Error('OS biometric credential cleanup is unavailable.');
  },
};

async function refuse(): Promise<never> {
  throw new Error('Biometric unlock is not available on this device.');
}

function loadWindowsHello(
  installFolder: string,
  load: (path: string) => unknown,
): WindowsHelloModule | undefined {
  try {
    const module = load(join(installFolder, 'native/win-hello/build/Release/win_hello.node'));
    const { isAvailable, requestVerification } = module as Partial<WindowsHelloModule>;
    return isAvailable && requestVerification ? (module as WindowsHelloModule) : undefined;
  } catch {
    return undefined;
  }
}

/** macOS shows the sheet when it releases an item, so one is made that nobody needs. */
function verifyByTouchId(secrets: BiometricSecretProvider): UserVerification {
  return {
    isAvailable: () => secrets.isAvailable(),
    async requestVerification(reason) {
      await secrets.createCredential(PRESENCE_ACCOUNT);
      try {
        await secrets.deriveSecret(PRESENCE_ACCOUNT, new Uint8Array(1), reason);
        return true;
      } finally {
        await secrets.deleteCredential(PRESENCE_ACCOUNT);
      }
    },
  };
}
