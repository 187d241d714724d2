import { existsSync, readFileSync, rmSync } from 'node:fs';
import type { BiometricSecretProvider } from '@korvano/platform/biometric-secrets.ts';
import {
  challengeOf,
  type HardwareWrapBlob,
  newChallenge,
  openWithHardwareSecret,
  sealWithHardwareSecret,
} from '@korvano/vault-core/crypto/hardware-wrap.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { replaceFile } from '../replace-file.ts';
import { BIOMETRIC_PROMPTS } from './biometric-prompts.ts';

/** The system's credentials of the two slots. They differ and never change, or enrolled slots no longer open. */
export const VAULT_KEY_ACCOUNT = 'app.korvano.vault-key';
export const CREDENTIAL_KEY_ACCOUNT = 'app.korvano.credential-key';

/**
 * A slot for one 32-byte key, which only this computer's security hardware gives back, and only after a live
 * biometric check. Every failure leaves the person the master password.
 */
export interface HardwareKeyService {
  isAvailable(): boolean;
  /** Whether a key is in the slot. Opens and shows nothing. */
  isEnrolled(): boolean;
  /** Shows the sheet once and then puts the key in the slot. A failure may leave the slot empty, never unusable. */
  enroll(key: Uint8Array, reason?: string): Promise<void>;
  /** The sheet that releases the key is the check itself. The key belongs to the caller. */
  unwrap(reason?: string): Promise<Uint8Array>;
  /** Empties the slot. With `strict` it also throws while the system still holds the slot's credential. */
  clear(options?: { strict?: boolean }): Promise<void>;
}

export function createHardwareKeyService({
  filePath,
  accountId,
  provider,
}: {
  filePath: string;
  accountId: string;
  provider: BiometricSecretProvider;
}): HardwareKeyService {
  const isAvailable = (): boolean => {
    try {
      return provider.isAvailable() === true;
    } catch {
      return false;
    }
  };
  const requireHardware = (): void => {
    if (!isAvailable()) throw new Error('Biometric unlock is not available on this device.');
  };

  return {
    isAvailable,
    isEnrolled: () => existsSync(filePath),

    async enroll(lentKey, reason = BIOMETRIC_PROMPTS.enable) {
      if (!lentKey?.length) throw new Error('A vault key is required to enable biometric unlock.');
      requireHardware();
      // Its owner may overwrite the key while the sheet is open.
      const key = Uint8Array.from(lentKey);
      try {
        const challenge = newChallenge(nodeAdapter);
        const secret = await newSecret(provider, accountId, challenge, reason);
        const blob = sealWithHardwareSecret({ key, secret, challenge, provider: provider.id }, nodeAdapter);
        replaceFile(filePath, JSON.stringify(blob));
      } catch (error) {
        // The credential was replaced, so an earlier file can never be opened again.
        rmSync(filePath, { force: true });
        throw error;
      } finally {
        key.fill(0);
      }
    },

    async unwrap(reason = BIOMETRIC_PROMPTS.unlock) {
      if (!existsSync(filePath)) throw new Error('Biometric unlock is not set up.');
      requireHardware();
      const blob = readBlob(filePath);
      const secret = await provider.deriveSecret(accountId, challengeOf(blob, nodeAdapter), reason);
      return openWithHardwareSecret(blob, secret, nodeAdapter);
    },

    async clear({ strict = false } = {}) {
      if (!strict) {
        try {
          rmSync(filePath, { force: true });
        } finally {
          // Without the file the key is out of reach, whatever becomes of the credential.
          await provider.deleteCredential(accountId).catch(() => undefined);
        }
        return;
      }
      if (!existsSync(filePath) && !isAvailable()) return;
      // The file goes last: while it is there, a retry knows that something is left to remove.
      await provider.deleteCredential(accountId, { strict });
      rmSync(filePath, { force: true });
    },
  };
}

/** A new credential and its answer to the challenge, which proves that it works before anything is written. */
async function newSecret(
  provider: BiometricSecretProvider,
  accountId: string,
  challenge: Uint8Array,
  reason: string,
): Promise<Uint8Array> {
  await provider.createCredential(accountId);
  const secret: unknown = await provider.deriveSecret(accountId, challenge, reason);
  if (!(secret instanceof Uint8Array) || secret.length === 0)
    throw new Error('The security hardware did not return a usable key.');
  return secret;
}

function readBlob(path: string): HardwareWrapBlob {
  try {
    return JSON.parse(readFileSync(path, 'utf8'));
  } catch {
    throw new Error('Biometric data is unreadable. Unlock with your master password.');
  }
}
