import type { CryptoAdapter } from './adapter.ts';
import { freshNonce, sealChecked } from './sealing.ts';

/**
 * A key sealed under a secret that this computer's security hardware gives out only after a biometric check. The
 * blob holds nothing that opens it: a copy elsewhere, or a program without the check, never yields the key.
 */

export const FORMAT_VERSION = 1;
export const HKDF_INFO = 'korvano-vault-key-wrap-v1';

const CHALLENGE_BYTES = 32;
const SALT_BYTES = 32;
const KEY_LENGTH = 32;

/** The stored form; byte values are base64 text. */
export interface HardwareWrapBlob {
  version: number;
  /** The id of the provider at enrolment. */
  provider: string;
  /** What the hardware answers with the secret; new at every enrolment. */
  challenge: string;
  salt: string;
  iv: string;
  tag: string;
  ciphertext: string;
}

export function newChallenge(adapter: Pick<CryptoAdapter, 'randomBytes'>): Uint8Array {
  return adapter.randomBytes(CHALLENGE_BYTES);
}

export function sealWithHardwareSecret(
  input: { key: Uint8Array; secret: Uint8Array; challenge: Uint8Array; provider: string },
  adapter: Pick<CryptoAdapter, 'randomBytes' | 'hkdfSha256' | 'aesGcmSeal' | 'toBase64'>,
): HardwareWrapBlob {
  const { key, secret, challenge, provider } = input;
  if (!key?.length) throw new Error('A vault key is required to enable biometric unlock.');
  if (!secret?.length) throw new Error('The security hardware did not return a usable key.');
  const salt = adapter.randomBytes(SALT_BYTES);
  const iv = freshNonce(adapter);
  const wrappingKey = deriveWrappingKey(secret, salt, adapter);
  try {
    const { ciphertext, tag } = sealChecked({ plaintext: key, key: wrappingKey, iv }, adapter);
    return {
      version: FORMAT_VERSION,
      provider,
      challenge: adapter.toBase64(challenge),
      salt: adapter.toBase64(salt),
      iv: adapter.toBase64(iv),
      tag: adapter.toBase64(tag),
      ciphertext: adapter.toBase64(ciphertext),
    };
  } finally {
    wrappingKey.fill(0);
  }
}

/** Throws for a blob of another version, before anybody is prompted. */
export function challengeOf(
  blob: HardwareWrapBlob | null | undefined,
  adapter: Pick<CryptoAdapter, 'fromBase64'>,
): Uint8Array {
  return adapter.fromBase64(currentBlob(blob).challenge);
}

/** Whatever the reason that a blob does not open, enrolling again is the only way back. */
export function openWithHardwareSecret(
  blob: HardwareWrapBlob | null | undefined,
  secret: Uint8Array,
  adapter: Pick<CryptoAdapter, 'hkdfSha256' | 'aesGcmOpen' | 'fromBase64'>,
): Uint8Array {
  const { salt, iv, tag, ciphertext } = currentBlob(blob);
  let wrappingKey: Uint8Array | undefined;
  try {
    wrappingKey = deriveWrappingKey(secret, adapter.fromBase64(salt), adapter);
    return adapter.aesGcmOpen({
      ciphertext: adapter.fromBase64(ciphertext),
      key: wrappingKey,
      iv: adapter.fromBase64(iv),
      tag: adapter.fromBase64(tag),
    });
  } catch {
    throw new Error(
      'Biometric unlock is no longer valid. Unlock with your master password and set it up again.',
    );
  } finally {
    wrappingKey?.fill(0);
  }
}

function currentBlob(blob: HardwareWrapBlob | null | undefined): HardwareWrapBlob {
  if (blob?.version !== FORMAT_VERSION) {
    throw new Error('Biometric data is from an older version. Set it up again.');
  }
  return blob;
}

/** HKDF makes a uniform key of either provider's answer. */
function deriveWrappingKey(
  secret: Uint8Array,
  salt: Uint8Array,
  adapter: Pick<CryptoAdapter, 'hkdfSha256'>,
): Uint8Array {
  return adapter.hkdfSha256({ key: secret, salt, info: HKDF_INFO, length: KEY_LENGTH });
}
