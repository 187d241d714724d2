import type { CryptoAdapter } from '../crypto/adapter.ts';
import { fromHex, toHex } from '../crypto/bytes.ts';

/**
 * The secret that a pairing code carries and no request ever does. What both devices derive from it are bytes
 * between apps of different releases: labels and lengths here keep their meaning for good.
 */
export const PAIRING_SECRET_LENGTH = 32;
export const TRANSPORT_KEY_INFO = 'korvano-transport-v2';
export const FINGERPRINT_INFO = 'korvano-fp-v1';
export const FINGERPRINT_HEX_LENGTH = 32;

/** As the database keeps it, or as the pairing code writes it. */
export type PairingSecret = Uint8Array | string;

type Derivation = Pick<CryptoAdapter, 'hmacSha256' | 'utf8ToBytes'>;

export function generatePairingSecret(adapter: Pick<CryptoAdapter, 'randomBytes'>): Uint8Array {
  const secret = adapter.randomBytes(PAIRING_SECRET_LENGTH);
  if (secret.length !== PAIRING_SECRET_LENGTH) throw new Error('Could not generate a pairing secret.');
  return secret;
}

/** The key of every body outside a sync session, for the whole life of the pairing. */
export function deriveTransportKey(secret: PairingSecret, adapter: Derivation): Uint8Array {
  return keyedHash(secret, adapter.utf8ToBytes(TRANSPORT_KEY_INFO), adapter);
}

/** By which the phone knows the desktop on the local network; it may be published. */
export function pairingFingerprint(secret: PairingSecret, adapter: Derivation): string {
  const hash = keyedHash(secret, adapter.utf8ToBytes(FINGERPRINT_INFO), adapter);
  return toHex(hash).slice(0, FINGERPRINT_HEX_LENGTH);
}

export function keyedHash(
  secret: PairingSecret,
  message: Uint8Array,
  adapter: Pick<CryptoAdapter, 'hmacSha256'>,
): Uint8Array {
  const hash = adapter.hmacSha256(secretBytes(secret), message);
  if (hash.length !== 32) throw new Error('HMAC adapter must return 32 bytes.');
  return hash;
}

function secretBytes(secret: PairingSecret): Uint8Array {
  const isHex = typeof secret === 'string' && /^[0-9a-f]{64}$/i.test(secret);
  const bytes = isHex ? fromHex(secret) : secret;
  if (bytes instanceof Uint8Array && bytes.length === PAIRING_SECRET_LENGTH) return bytes;
  throw new Error('A pairing secret must be 32 bytes.');
}
