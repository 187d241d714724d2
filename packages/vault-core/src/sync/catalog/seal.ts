import { assertBindsAad, buildAad, COMPONENT_CATALOGUE } from '../../crypto/aad.ts';
import type { CryptoAdapter } from '../../crypto/adapter.ts';
import { freshNonce, NONCE_LENGTH, sealChecked, TAG_LENGTH } from '../../crypto/sealing.ts';
import { type CanonicalValue, canonicalBytes, parseStrict } from './canonical-json.ts';

/**
 * Sealed catalogue records, the bytes of every `_cipher` column: a version byte, the nonce, the tag, and the encrypted
 * canonical JSON of the value. A record opens only as the row and record type, in the vault, that it was sealed for.
 */

export { assertBindsAad };

/** The only version written or read. */
export const VERSION = 1;

const HEADER_LENGTH = 1 + NONCE_LENGTH + TAG_LENGTH;

export interface RecordContext {
  readonly vaultId: string;
  readonly recordType: string;
  readonly primaryKey: readonly string[];
  /** Ignored for record types that outlive a generation of the history. */
  readonly generation?: string | null;
}

type SealingAdapter = Pick<CryptoAdapter, 'randomBytes' | 'aesGcmSeal' | 'aesGcmOpen'>;

/** Throws before anything is encrypted when the context or the value isn't one that could be opened again. */
export function sealRecord(
  context: RecordContext,
  value: unknown,
  payloadKey: Uint8Array,
  adapter: SealingAdapter,
): Uint8Array {
  assertBindsAad(adapter);
  const aad = aadOf(context);
  const iv = freshNonce(adapter);
  const { ciphertext, tag } = sealChecked(
    { plaintext: canonicalBytes(value), key: payloadKey, iv, aad },
    adapter,
  );
  const envelope = new Uint8Array(HEADER_LENGTH + ciphertext.length);
  envelope[0] = VERSION;
  envelope.set(iv, 1);
  envelope.set(tag, 1 + NONCE_LENGTH);
  envelope.set(ciphertext, HEADER_LENGTH);
  return envelope;
}

/** The sealed value; throws for anything that is not exactly what `sealRecord` made for this context. */
export function openRecord(
  context: RecordContext,
  envelope: Uint8Array,
  payloadKey: Uint8Array,
  adapter: SealingAdapter,
): CanonicalValue {
  assertBindsAad(adapter);
  if (!(envelope?.length >= HEADER_LENGTH) || envelope[0] !== VERSION) {
    throw new Error('not a catalogue envelope');
  }
  const plaintext = adapter.aesGcmOpen({
    ciphertext: envelope.subarray(HEADER_LENGTH),
    iv: envelope.subarray(1, 1 + NONCE_LENGTH),
    tag: envelope.subarray(1 + NONCE_LENGTH, HEADER_LENGTH),
    key: payloadKey,
    aad: aadOf(context),
  });
  return parseStrict(new TextDecoder('utf-8', { fatal: true }).decode(plaintext));
}

/** HMAC-SHA256 under one key, which stays inside the function. */
export function hmacWith(
  key: Uint8Array,
  adapter: Pick<CryptoAdapter, 'hmacSha256'>,
): (bytes: Uint8Array) => Uint8Array {
  return (bytes) => {
    const digest = adapter.hmacSha256(key, bytes);
    if (digest?.length !== 32) throw new Error('HMAC adapter must return 32 bytes');
    return Uint8Array.from(digest);
  };
}

function aadOf({ vaultId, recordType, primaryKey, generation = null }: RecordContext): Uint8Array {
  return buildAad({ component: COMPONENT_CATALOGUE, vaultId, recordType, primaryKey, generation });
}
