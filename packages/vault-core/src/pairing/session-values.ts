import { toHex } from '../crypto/bytes.ts';

export const SESSION_VERSION = 1;
/** With the long-term identity keys of both devices. */
export const SESSION_VERSION_IDENTITY = 2;
export const SESSION_FEATURE = 'sessionKeys';
export const IDENTITY_FEATURE = 'identityKeys';
export const SESSION_OPEN_ROUTE = '/session/open';
export const SESSION_HEADER = 'x-korvano-session';
export const SESSION_EXPIRED_CODE = 'session_expired';
export const IDENTITY_MISMATCH_CODE = 'identity_mismatch';
/** A session unused so long is dropped. */
export const SESSION_IDLE_MS = 900_000;
export const SESSION_MAX_MS = 3_600_000;
export const SESSION_ID_LENGTH = 16;
export const X25519_KEY_LENGTH = 32;
export const MAX_SESSIONS_PER_DEVICE = 4;
/** They exchange versions and the pairing's state, and are what a phone uses before it has a session. */
export const SESSION_EXEMPT_ROUTES: readonly string[] = [
  '/ping',
  '/sync-handshake',
  '/device/hello',
  SESSION_OPEN_ROUTE,
];

/** The bytes in hex, where they are as many as they have to be. */
export function hexOf(bytes: Uint8Array, what: string, length = X25519_KEY_LENGTH): string {
  if (bytes?.length !== length) throw new Error(`session: the ${what} must be ${length} bytes.`);
  return toHex(bytes);
}

/** The session that a request names; any other form counts as no header. */
export function parseSessionHeader(value: unknown): string | null {
  return typeof value === 'string' && /^[0-9a-f]{32}$/.test(value) ? value : null;
}
