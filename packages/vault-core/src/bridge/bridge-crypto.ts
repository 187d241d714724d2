import type { webcrypto } from 'node:crypto';

/**
 * How the application and the browser extension talk in secret. Both run this very module, so it uses nothing but the
 * Web Cryptography API: an extension can then keep a private key that nobody, not even itself, can read.
 */

/** The protocol that this build speaks, and the oldest one of an extension that it still accepts. */
export const BRIDGE_PROTOCOL_VERSION = 1;
export const MIN_SUPPORTED_PROTOCOL = 1;

/** A key that is used and never read. */
export type BridgeKey = webcrypto.CryptoKey;

/** Extension to application, or back. */
export type BridgeDirection = 'c2s' | 's2c';

export interface SealedFrame {
  readonly t: 'enc';
  /** The sealed message in base64. */
  readonly data: string;
}

export type Negotiation =
  { readonly ok: true; readonly version: number } | { readonly ok: false; readonly reason: OutdatedSide };
export type OutdatedSide = 'peer_outdated' | 'bridge_outdated';

const CURVE = { name: 'ECDH', namedCurve: 'P-256' } as const;
const LABEL = 'korvano:browser-bridge:v1';
/** The first byte of every nonce, so that no frame opens when it is sent back. */
const DIRECTION_BYTES: Readonly<Record<BridgeDirection, number>> = { c2s: 1, s2c: 2 };

/** Decides by the versions that a handshake names. */
export function negotiateProtocol(handshake: {
  readonly protocolVersion?: unknown;
  readonly minSupportedProtocol?: unknown;
}): Negotiation {
  const theirs = Number(handshake.protocolVersion);
  if (!Number.isInteger(theirs) || theirs < MIN_SUPPORTED_PROTOCOL)
    return { ok: false, reason: 'peer_outdated' };
  if (Number(handshake.minSupportedProtocol ?? theirs) > BRIDGE_PROTOCOL_VERSION)
    return { ok: false, reason: 'bridge_outdated' };
  return { ok: true, version: Math.min(theirs, BRIDGE_PROTOCOL_VERSION) };
}

/** The private key of a pair that is not `extractable` never leaves the program that made it. */
export const generateKeyPair = (
  extractable: boolean,
): Promise<{ privateKey: BridgeKey; publicKey: BridgeKey }> =>
  crypto.subtle.generateKey(CURVE, extractable, ['deriveBits']);

/** The public key as it is sent. */
export const exportPublicKey = async (key: BridgeKey): Promise<string> =>
  toBase64(new Uint8Array(await crypto.subtle.exportKey('raw', key)));

/** Rejects what is no key. */
export const importPublicKey = async (text: string): Promise<BridgeKey> =>
  crypto.subtle.importKey('raw', fromBase64(text), CURVE, true, []);

/** By which a person's approval of an extension is remembered, in hexadecimal. */
export async function fingerprint(publicKey: string): Promise<string> {
  const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', fromBase64(publicKey)));
  return Array.from(digest, (byte) => byte.toString(16).padStart(2, '0')).join('');
}

/** Short enough to be compared by eye. */
export const shortFingerprint = (hex: string): string =>
  (hex.slice(0, 16).toUpperCase().match(/.{4}/g) ?? []).join('-');

export const randomBytes = (count: number): Uint8Array => crypto.getRandomValues(new Uint8Array(count));

/** The key of one connection: both sides get the same, and no other connection has it. */
export async function deriveSessionKey({
  privateKey,
  peerPublicKey,
  clientNonce,
  serverNonce,
}: {
  readonly privateKey: BridgeKey;
  readonly peerPublicKey: BridgeKey;
  readonly clientNonce: string;
  readonly serverNonce: string;
}): Promise<BridgeKey> {
  const secret = await crypto.subtle.deriveBits({ name: 'ECDH', public: peerPublicKey }, privateKey, 256);
  const salt = encode(JSON.stringify([clientNonce, serverNonce]));
  const material = await crypto.subtle.importKey('raw', secret, 'HKDF', false, ['deriveKey']);
  return crypto.subtle.deriveKey(
    { name: 'HKDF', hash: 'SHA-256', salt, info: encode(LABEL) },
    material,
    { name: 'AES-GCM', length: 256 },
    false,
    ['encrypt', 'decrypt'],
  );
}

/** Each number may be used once for a direction. */
export async function seal(
  key: BridgeKey,
  message: object,
  { direction, seq }: { readonly direction: BridgeDirection; readonly seq: number },
): Promise<SealedFrame> {
  const algorithm = { name: 'AES-GCM', iv: nonceOf(direction, seq) };
  const sealed = await crypto.subtle.encrypt(algorithm, key, encode(JSON.stringify(message)));
  return { t: 'enc', data: toBase64(new Uint8Array(sealed)) };
}

/** Rejects a frame that was altered, or sealed with another key, for another direction or with another number. */
export async function open(
  key: BridgeKey,
  frame: { readonly data?: unknown },
  { direction, expectedSeq }: { readonly direction: BridgeDirection; readonly expectedSeq: number },
): Promise<unknown> {
  if (typeof frame.data !== 'string') throw new Error('The frame holds no message.');
  const algorithm = { name: 'AES-GCM', iv: nonceOf(direction, expectedSeq) };
  const message = await crypto.subtle.decrypt(algorithm, key, fromBase64(frame.data));
  return JSON.parse(new TextDecoder().decode(message));
}

export const toBase64 = (bytes: Uint8Array): string =>
  btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));

const fromBase64 = (text: string): Uint8Array =>
  Uint8Array.from(atob(text), (character) => character.charCodeAt(0));

const encode = (text: string): Uint8Array => new TextEncoder().encode(text);

function nonceOf(direction: BridgeDirection, seq: number): Uint8Array {
  const nonce = new Uint8Array(12);
  nonce[0] = DIRECTION_BYTES[direction];
  new DataView(nonce.buffer).setBigUint64(4, BigInt(seq));
  return nonce;
}
