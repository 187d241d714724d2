import { createHash } from 'node:crypto';
import { freshNonce } from '@korvano/vault-core/crypto/sealing.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';

const { randomBytes, hkdfSha256, aesGcmSeal, aesGcmOpen } = nodeAdapter;

export const { toBase64, fromBase64 } = nodeAdapter;

/** The primitives that document keys and credential halves are sealed with. */
export const gcmAdapter = Object.freeze({
  randomBytes,
  hkdfSha256,
  aesGcmSeal,
  aesGcmOpen,
  toBase64,
  fromBase64,
});

export interface EncryptedBuffer {
  readonly encrypted: Uint8Array;
  readonly iv: Uint8Array;
  readonly tag: Uint8Array;
}

/** AES-256-GCM of the whole buffer under a 32-byte key, with a nonce of its own. */
export function encryptBuffer(plaintext: Uint8Array, key: Uint8Array): EncryptedBuffer {
  const iv = freshNonce(nodeAdapter);
  const { ciphertext, tag } = aesGcmSeal({ plaintext, key, iv });
  return { encrypted: ciphertext, iv, tag };
}

/** Throws for a nonce or tag of another length, before decrypting, and when the tag does not verify. */
export function decryptBuffer(
  encrypted: Uint8Array,
  key: Uint8Array,
  iv: Uint8Array,
  tag: Uint8Array,
): Uint8Array {
  return aesGcmOpen({ ciphertext: encrypted, key, iv, tag });
}

/** A short digest for telling things apart: the first 16 hexadecimal digits of SHA-256. */
export function createFingerprint(value: string | Uint8Array): string {
  return createHash('sha256').update(value).digest('hex').slice(0, 16);
}
