/*
 * Builds the object that a pairing code shows and reads a scanned text back into the same shape.
 * Whether there is an identity key decides the version on building, and on reading the version
 * decides whether such a key is demanded. Reading checks one field after another and throws at the
 * first wrong one, so the order of the checks decides which message the person sees.
 */
import { toHex } from '../crypto/bytes.ts';
import type { PairingSecret } from './pairing-secret.ts';

export const PAIRING_QR_VERSION = 2;
/** The code also carries the desktop's identity key. */
export const PAIRING_QR_VERSION_IDENTITY = 3;
/** The life of a code that no phone has made use of; also what the dialog counts down. */
export const PAIRING_TTL_MS = 180_000;

/** What the shown code says, as JSON with its keys in this order. */
export interface PairingCode {
  readonly v: number;
  readonly id: string;
  readonly secret: string;
  readonly fp: string;
  readonly ip: string;
  readonly port: number;
  /**
   * Hex of the 32-byte identity key; the builder sets it together with version 3 and leaves it out
   * of version 2.
   */
  readonly spk?: string;
}

/**
 * A secret given as text goes into the code unchanged, so it must already be 64 lower-case hex
 * digits: parsePairingQr refuses upper case.
 */
export function buildPairingQrPayload(pairing: {
  readonly deviceId: string;
  readonly secret: PairingSecret;
  readonly fingerprint: string;
  readonly ip: string;
  readonly port: number;
  readonly identityKey?: Uint8Array | null;
}): PairingCode {
  const { deviceId, secret, fingerprint, ip, port, identityKey } = pairing;
  const code = {
    v: PAIRING_QR_VERSION,
    id: deviceId,
    secret: typeof secret === 'string' ? secret : toHex(secret),
    fp: fingerprint,
    ip,
    port,
  };
  if (!identityKey) return code;
  if (identityKey.length !== 32) throw new Error('A desktop identity key must be 32 bytes.');
  return { ...code, v: PAIRING_QR_VERSION_IDENTITY, spk: toHex(identityKey) };
}

/** Reads a scanned code. The messages of its errors are shown to the person. */
export function parsePairingQr(raw: string): PairingCode {
  const code = jsonOf(raw);
  if (typeof code !== 'object' || code === null) throw new Error('Not a pairing QR code.');
  const { v, id, secret, fp, ip, port, spk } = code as Record<string, unknown>;
  const isNewer = typeof v === 'number' && v > PAIRING_QR_VERSION_IDENTITY;
  // Must come before the version check, which would refuse version 4 as no pairing code at all. Id
  // and fingerprint have to be text, so that foreign JSON with a large v isn't answered with a
  // call to update.
  if (isNewer && typeof id === 'string' && typeof fp === 'string')
    throw new Error('This QR code needs a newer version of Korvano. Update the app and try again.');
  const refuseUnless = (isRight: boolean, message: string) => {
    if (!isRight) throw new Error(message);
  };
  refuseUnless(v === PAIRING_QR_VERSION || v === PAIRING_QR_VERSION_IDENTITY, 'Not a pairing QR code.');
  // Version 2 passes without a look at spk; version 3 needs 64 hex digits there.
  refuseUnless(v === PAIRING_QR_VERSION || isKeyHex(spk), 'Invalid computer identity key in QR.');
  refuseUnless(isFilled(id), 'Missing device ID in QR.');
  refuseUnless(isKeyHex(secret), 'Invalid pairing secret in QR.');
  refuseUnless(isFilled(fp), 'Missing fingerprint in QR.');
  refuseUnless(isFilled(ip), 'Missing IP in QR.');
  refuseUnless(typeof port === 'number' && port >= 1 && port <= 65535, 'Invalid port in QR.');
  return code as PairingCode;
}

function jsonOf(raw: string): unknown {
  try {
    return JSON.parse(raw);
  } catch {
    throw new Error('QR code does not contain valid JSON.');
  }
}

const isFilled = (value: unknown): boolean => typeof value === 'string' && value !== '';

const isKeyHex = (value: unknown): boolean => typeof value === 'string' && /^[0-9a-f]{64}$/.test(value);
