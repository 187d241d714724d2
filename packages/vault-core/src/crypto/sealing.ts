import type { CryptoAdapter, GcmPlaintext, GcmSealed } from './adapter.ts';

/** Bytes of an AES-GCM nonce. */
export const NONCE_LENGTH = 12;
/** Bytes of an AES-GCM tag. */
export const TAG_LENGTH = 16;

/** A random nonce: one key seals many values, so none is ever derived or counted. */
export function freshNonce(adapter: Pick<CryptoAdapter, 'randomBytes'>): Uint8Array {
  const nonce = adapter.randomBytes(NONCE_LENGTH);
  if (nonce?.length !== NONCE_LENGTH) throw new Error('The platform returned a bad nonce.');
  return nonce;
}

/** Seals, and refuses a platform whose tag no reader would accept. */
export function sealChecked(input: GcmPlaintext, adapter: Pick<CryptoAdapter, 'aesGcmSeal'>): GcmSealed {
  const sealed = adapter.aesGcmSeal(input);
  if (sealed.tag?.length !== TAG_LENGTH) throw new Error('AES-GCM adapter returned a bad tag.');
  return sealed;
}
