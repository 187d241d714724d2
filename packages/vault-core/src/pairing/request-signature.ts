import type { CryptoAdapter } from '../crypto/adapter.ts';
import { fromHex, toHex } from '../crypto/bytes.ts';
import { keyedHash, type PairingSecret } from './pairing-secret.ts';

/** Every request between the devices but the liveness ping is signed so. */
export const SIGNING_VERSION = 'OLSCSR-w2';
export const AUTH_SCHEME = 'KorvanoHMAC';
export const REQUEST_NONCE_LENGTH = 16;

/** What a signature covers, with the fields as the header writes them. */
export interface SignedRequest {
  readonly method: string;
  /** Path and query exactly as in the request line. */
  readonly requestTarget: string;
  readonly ts: string | number;
  readonly nonce: string;
  /** SHA-256 of the body as sent, in lower-case hex. */
  readonly bodyHash: string;
}

export interface AuthHeader {
  readonly ts: string;
  readonly nonce: string;
  readonly sig: string;
  readonly id: string;
  /** The phone's install id; outside the signature. */
  readonly inst?: string;
}

/** Path and query of a URL, as the request line will hold them. */
export function requestTargetOf(url: string): string {
  return url.replace(/^[a-z][a-z0-9+.-]*:\/\/[^/?#]*/i, '').replace(/#.*$/s, '') || '/';
}

export function buildSigningString(request: {
  readonly method: string;
  readonly requestTarget: string;
  readonly ts: string;
  readonly nonce: string;
  readonly bodyHashHex: string;
}): string {
  const { method, requestTarget, ts, nonce, bodyHashHex } = request;
  return [SIGNING_VERSION, method, requestTarget, ts, nonce, bodyHashHex].join('\n');
}

/** No body hashes as zero bytes. */
export function bodyHashHex(body: Uint8Array | null | undefined, adapter: Pick<CryptoAdapter, 'sha256Hex'>) {
  return adapter.sha256Hex(body ?? new Uint8Array());
}

export function signRequest(
  secret: PairingSecret,
  request: SignedRequest,
  adapter: Pick<CryptoAdapter, 'hmacSha256' | 'utf8ToBytes'>,
): string {
  return toHex(signature(secret, request, adapter));
}

/** The header of a phone's request. */
export function buildAuthHeader(
  secret: PairingSecret,
  deviceId: string,
  request: { readonly method: string; readonly url: string; readonly body?: Uint8Array | null },
  adapter: Pick<CryptoAdapter, 'hmacSha256' | 'utf8ToBytes' | 'sha256Hex' | 'randomBytes'>,
  { now, installId = '' }: { readonly now: number; readonly installId?: string },
): string {
  const ts = String(Math.floor(now / 1000));
  const nonce = toHex(adapter.randomBytes(REQUEST_NONCE_LENGTH));
  const requestTarget = requestTargetOf(request.url);
  const bodyHash = bodyHashHex(request.body, adapter);
  const sig = signRequest(secret, { method: request.method, requestTarget, ts, nonce, bodyHash }, adapter);
  return `${AUTH_SCHEME} ts=${ts},nonce=${nonce},sig=${sig},id=${deviceId}${installId && `,inst=${installId}`}`;
}

/** Null where the header isn't one of a signed request. */
export function parseAuthHeader(header: string | null | undefined): AuthHeader | null {
  const scheme = `${AUTH_SCHEME} `;
  if (!header?.startsWith(scheme)) return null;
  const parameters = new Map<string, string>();
  for (const piece of header.slice(scheme.length).split(',')) {
    const [key, value] = piece.trim().split('=');
    if (key !== undefined && value !== undefined) parameters.set(key.trim(), value.trim());
  }
  const [ts, nonce, sig, id] = ['ts', 'nonce', 'sig', 'id'].map((key) => parameters.get(key));
  if (!ts || !nonce || !sig || !id) return null;
  const inst = parameters.get('inst');
  return { ts, nonce, sig, id, ...(inst ? { inst } : {}) };
}

/** Judges the signature alone, neither the time nor whether the nonce was used. */
export function verifyRequestSignature(
  secret: PairingSecret,
  { sig, ...request }: SignedRequest & { readonly sig: string },
  adapter: Pick<CryptoAdapter, 'hmacSha256' | 'utf8ToBytes'>,
): boolean {
  let given: Uint8Array;
  try {
    given = fromHex(sig);
  } catch {
    return false;
  }
  return sameInConstantTime(given, signature(secret, request, adapter));
}

function signature(
  secret: PairingSecret,
  { method, requestTarget, ts, nonce, bodyHash }: SignedRequest,
  adapter: Pick<CryptoAdapter, 'hmacSha256' | 'utf8ToBytes'>,
): Uint8Array {
  const text = buildSigningString({
    method: method.toUpperCase(),
    requestTarget,
    ts: String(ts),
    nonce,
    bodyHashHex: bodyHash,
  });
  return keyedHash(secret, adapter.utf8ToBytes(text), adapter);
}

/** Looks at every byte, so that the time tells nothing about where two signatures part. */
function sameInConstantTime(a: Uint8Array, b: Uint8Array): boolean {
  if (a.length !== b.length) return false;
  let difference = 0;
  for (let index = 0; index < a.length; index++) difference |= (a[index] as number) ^ (b[index] as number);
  return difference === 0;
}
