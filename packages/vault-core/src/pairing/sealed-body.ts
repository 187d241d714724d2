import type { CryptoAdapter } from '../crypto/adapter.ts';

/** A sealed request or answer: nonce, tag, then as many bytes as the plaintext has. */
export const NONCE_LENGTH = 12;
export const TAG_LENGTH = 16;
export const HEADER_LENGTH = NONCE_LENGTH + TAG_LENGTH;

interface Binding {
  readonly aad?: Uint8Array | null;
}

export function sealTransport(
  plaintext: Uint8Array,
  key: Uint8Array,
  adapter: Pick<CryptoAdapter, 'randomBytes' | 'aesGcmSeal'>,
  { aad = null }: Binding = {},
): Uint8Array {
  const iv = adapter.randomBytes(NONCE_LENGTH);
  const { ciphertext, tag } = adapter.aesGcmSeal({ plaintext, key, iv, aad });
  if (tag.length !== TAG_LENGTH) throw new Error('AES-GCM adapter returned a bad tag.');
  const sealed = new Uint8Array(HEADER_LENGTH + ciphertext.length);
  sealed.set(iv);
  sealed.set(tag, NONCE_LENGTH);
  sealed.set(ciphertext, HEADER_LENGTH);
  return sealed;
}

/** Throws unless the body was sealed with this key and this associated data, and not altered since. */
export function openTransport(
  sealed: Uint8Array,
  key: Uint8Array,
  adapter: Pick<CryptoAdapter, 'aesGcmOpen'>,
  { aad = null }: Binding = {},
): Uint8Array {
  if (sealed.length < HEADER_LENGTH) throw new Error('Encrypted body too short.');
  return adapter.aesGcmOpen({
    iv: sealed.subarray(0, NONCE_LENGTH),
    tag: sealed.subarray(NONCE_LENGTH, HEADER_LENGTH),
    ciphertext: sealed.subarray(HEADER_LENGTH),
    key,
    aad,
  });
}
