import { sameAuthState } from './auth/auth-fingerprint.ts';

/**
 * The versions of the protocol between desktop and phone, which are released apart. Both sides run the same
 * rules on each other's numbers before any data moves.
 *
 * The major is the gate: a change that older peers cannot follow raises it. The minor counts features added
 * within a major and starts again at 0. No number is ever given a second meaning.
 */
export const SYNC_PROTOCOL_VERSION = 8;
/** The oldest major of a peer that this build still syncs with. */
export const MIN_SUPPORTED_SYNC_PROTOCOL = 8;
export const SYNC_PROTOCOL_MINOR = 3;
/** From this major on phones speak of the catalogue: no older one syncs with a vault whose catalogue decides. */
export const CATALOGUE_PROTOCOL = 5;

export interface ProtocolVersion {
  readonly major: number;
  readonly minor: number;
}

/** The version that introduced each feature. */
export const PROTOCOL_FEATURES = Object.freeze({
  /** An uploaded document is filed into the folder that the phone names. */
  uploadIntoFolder: Object.freeze({ major: 8, minor: 1 }),
  /** Forward-secret sync sessions. */
  sessionKeys: Object.freeze({ major: 8, minor: 2 }),
  /** Device identity keys in sessions and pairing codes. */
  identityKeys: Object.freeze({ major: 8, minor: 3 }),
}) satisfies Readonly<Record<string, ProtocolVersion>>;

export const HANDSHAKE = Object.freeze({
  OK: 'OK',
  PEER_UPDATE_REQUIRED: 'PEER_UPDATE_REQUIRED',
  SELF_UPDATE_REQUIRED: 'SELF_UPDATE_REQUIRED',
  /** The versions fit, but the devices disagree about which master password opens the vault. */
  AUTH_EPOCH_STALE: 'AUTH_EPOCH_STALE',
} as const);

/** One side's numbers; a peer may leave out any of them. */
export interface ProtocolNumbers {
  protocol?: number | null;
  minSupported?: number | null;
  minor?: number | null;
}

export type Negotiation =
  | { action: 'OK'; agreed: number; agreedMinor: number }
  | { action: 'PEER_UPDATE_REQUIRED' | 'SELF_UPDATE_REQUIRED'; agreed: null; requiredProtocol: number };

/** Symmetric: each side calls it with its own numbers as `local` and comes to the matching answer. */
export function negotiateSync(
  local: { protocol: number; minSupported: number; minor?: number | null },
  peer: ProtocolNumbers | null | undefined,
): Negotiation {
  const peerProtocol = peer?.protocol;
  if (typeof peerProtocol !== 'number' || !(peerProtocol >= local.minSupported)) {
    return { action: 'PEER_UPDATE_REQUIRED', agreed: null, requiredProtocol: local.minSupported };
  }
  const peerFloor = peer?.minSupported || 0;
  if (local.protocol < peerFloor) {
    return { action: 'SELF_UPDATE_REQUIRED', agreed: null, requiredProtocol: peerFloor };
  }
  const localMinor = wholeMinor(local.minor);
  const peerMinor = wholeMinor(peer?.minor);
  if (local.protocol === peerProtocol) {
    return { action: 'OK', agreed: peerProtocol, agreedMinor: Math.min(localMinor, peerMinor) };
  }
  // A minor counts only within its own major, so it comes from the side whose major was agreed.
  return local.protocol < peerProtocol
    ? { action: 'OK', agreed: local.protocol, agreedMinor: localMinor }
    : { action: 'OK', agreed: peerProtocol, agreedMinor: peerMinor };
}

/** Whether both sides of a negotiation, or of its stored record, know a feature. */
export function peerHasFeature(
  negotiation: { action: string; agreed: number | null; agreedMinor?: number | null } | null | undefined,
  feature: string,
  features: Readonly<Record<string, ProtocolVersion>> = PROTOCOL_FEATURES,
): boolean {
  const since = Object.hasOwn(features, feature) ? features[feature] : undefined;
  if (!since || negotiation?.action !== HANDSHAKE.OK || !Number.isSafeInteger(negotiation.agreed))
    return false;
  const agreed = Number(negotiation.agreed);
  if (agreed !== since.major) return agreed > since.major;
  return wholeMinor(negotiation.agreedMinor) >= since.minor;
}

/** A version for logs and status screens. */
export function protocolLabel(major: unknown, minor?: unknown): string {
  return Number.isSafeInteger(major) ? `${Number(major)}.${wholeMinor(minor)}` : 'unknown';
}

export interface AuthVerdict {
  action: 'OK' | 'AUTH_EPOCH_STALE';
  localEpoch: number;
  peerEpoch: number;
}

/** Compares how often each device saw the master password replaced; a device that tells nothing reads as 1. */
export function compareAuthEpoch(local: unknown, peer: unknown): AuthVerdict {
  const localEpoch = wholeEpoch(local);
  const peerEpoch = wholeEpoch(peer);
  return { action: authAction(localEpoch === peerEpoch), localEpoch, peerEpoch };
}

export interface AuthState {
  epoch?: unknown;
  fingerprint?: unknown;
}

/**
 * Whether two devices agree about the master password. Fingerprints decide where both have one: epochs can come
 * back into agreement after an independent change on each device.
 */
export function compareAuthState(
  local: AuthState | null | undefined,
  peer: AuthState | null | undefined,
): AuthVerdict & { decidedBy: 'fingerprint' | 'epoch' } {
  const byEpoch = compareAuthEpoch(local?.epoch, peer?.epoch);
  const isSame = sameAuthState(local?.fingerprint, peer?.fingerprint);
  return isSame === null
    ? { ...byEpoch, decidedBy: 'epoch' }
    : { ...byEpoch, action: authAction(isSame), decidedBy: 'fingerprint' };
}

function authAction(agrees: boolean): AuthVerdict['action'] {
  return agrees ? HANDSHAKE.OK : HANDSHAKE.AUTH_EPOCH_STALE;
}

function wholeMinor(value: unknown): number {
  return Number.isSafeInteger(value) && Number(value) >= 0 ? Number(value) : 0;
}

function wholeEpoch(value: unknown): number {
  const epoch = typeof value === 'string' ? Number(value) : value;
  return Number.isSafeInteger(epoch) && Number(epoch) >= 1 ? Number(epoch) : 1;
}
