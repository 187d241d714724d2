import type { CryptoAdapter, X25519PrivateKey } from '../crypto/adapter.ts';
import { hexOf, SESSION_ID_LENGTH, X25519_KEY_LENGTH } from './session-values.ts';

/**
 * The keys of a sync session. Both devices derive them from a fresh exchange, so that whoever learns the pairing
 * secret later reads nothing recorded before; with identity keys, the secret alone doesn't let anybody pretend.
 */
export const TRANSCRIPT_LABEL = 'kvno-sess-v1';
export const TRANSCRIPT_LABEL_V2 = 'kvno-sess-v2';
export const KEY_INFO_PHONE_TO_DESKTOP = 'korvano-session-v1 phone->desktop';
export const KEY_INFO_DESKTOP_TO_PHONE = 'korvano-session-v1 desktop->phone';
export const KEY_INFO_V2_PHONE_TO_DESKTOP = 'korvano-session-v2 phone->desktop';
export const KEY_INFO_V2_DESKTOP_TO_PHONE = 'korvano-session-v2 desktop->phone';
export const RESPONSE_AAD_LABEL = 'kvno-resp-v2';

export interface SessionKeys {
  readonly phoneToDesktop: Uint8Array;
  readonly desktopToPhone: Uint8Array;
}

/** What both devices know of a session before they have its keys. */
export interface SessionFields {
  readonly fingerprint: string;
  readonly deviceId: string;
  readonly sessionId: Uint8Array;
  readonly phonePublic: Uint8Array;
  readonly desktopPublic: Uint8Array;
}

export interface SessionIdentities {
  readonly phoneIdentity: Uint8Array;
  readonly desktopIdentity: Uint8Array;
}

export interface SessionKeyInput extends SessionFields {
  /** This side's ephemeral key. */
  readonly privateKey: X25519PrivateKey;
  /** The other side's ephemeral key. */
  readonly peerPublic: Uint8Array;
  /** Null where the session is opened without identity keys. */
  readonly identity?:
    | (SessionIdentities & { readonly role: 'phone' | 'desktop'; readonly privateKey: Uint8Array })
    | null;
}

type Generator = Pick<CryptoAdapter, 'x25519GenerateKeyPair'>;
type Exchanger = Pick<CryptoAdapter, 'x25519SharedSecret'>;
type Deriver = Exchanger & Pick<CryptoAdapter, 'sha256' | 'hkdfSha256' | 'utf8ToBytes'>;

/** To be used once. */
export const createEphemeral = (adapter: Generator) => adapter.x25519GenerateKeyPair();

/** The private key comes out as bytes, for the caller to store. */
export const createIdentityKey = (adapter: Generator) =>
  adapter.x25519GenerateKeyPair({ exportPrivate: true });

export const createSessionId = (adapter: Pick<CryptoAdapter, 'randomBytes'>): Uint8Array =>
  adapter.randomBytes(SESSION_ID_LENGTH);

export function sessionTranscript(fields: SessionFields, adapter: Pick<Deriver, 'sha256' | 'utf8ToBytes'>) {
  return adapter.sha256(adapter.utf8ToBytes([TRANSCRIPT_LABEL, ...transcriptLines(fields)].join('\n')));
}

export function sessionTranscriptV2(
  fields: SessionFields & SessionIdentities,
  adapter: Pick<Deriver, 'sha256' | 'utf8ToBytes'>,
) {
  const identities = [
    hexOf(fields.phoneIdentity, 'phone identity key'),
    hexOf(fields.desktopIdentity, 'desktop identity key'),
  ];
  const lines = [TRANSCRIPT_LABEL_V2, ...transcriptLines(fields), ...identities];
  return adapter.sha256(adapter.utf8ToBytes(lines.join('\n')));
}

/** The same keys on both sides, and others as soon as one of the inputs differs. */
export function deriveSessionKeys(input: SessionKeyInput, adapter: Deriver): SessionKeys {
  if (!input.identity) {
    const salt = sessionTranscript(input, adapter);
    const shared = exchange(input.privateKey, input.peerPublic, adapter);
    return expand(shared, salt, [KEY_INFO_PHONE_TO_DESKTOP, KEY_INFO_DESKTOP_TO_PHONE], adapter);
  }
  const salt = sessionTranscriptV2({ ...input, ...input.identity }, adapter);
  const material = identityMaterial(input, input.identity, adapter);
  return expand(material, salt, [KEY_INFO_V2_PHONE_TO_DESKTOP, KEY_INFO_V2_DESKTOP_TO_PHONE], adapter);
}

/** Public keys: the time that the comparison takes may tell where they part. */
export function sameIdentity(a: Uint8Array, b: Uint8Array): boolean {
  return a.length === b.length && a.every((byte, index) => byte === b[index]);
}

/** What an answer within a session is bound to. */
export function sessionResponseAad(
  method: string,
  requestTarget: string,
  nonce: string,
  sessionIdHex: string,
): Uint8Array {
  const lines = [RESPONSE_AAD_LABEL, method.toUpperCase(), requestTarget, nonce, sessionIdHex];
  return new TextEncoder().encode(lines.join('\n'));
}

function transcriptLines({
  fingerprint,
  deviceId,
  sessionId,
  phonePublic,
  desktopPublic,
}: SessionFields): string[] {
  if (!/^[0-9a-f]{32}$/.test(fingerprint)) throw new Error('session: a pairing fingerprint is required.');
  if (!deviceId || /[\r\n]/.test(deviceId))
    throw new Error('session: a device id without line breaks is required.');
  return [
    fingerprint,
    deviceId,
    hexOf(sessionId, 'session id', SESSION_ID_LENGTH),
    hexOf(phonePublic, 'phone key'),
    hexOf(desktopPublic, 'desktop key'),
  ];
}

/** Three exchanges in one order on both sides: each identity key meets the other side's ephemeral one. */
function identityMaterial(
  { privateKey, phonePublic, desktopPublic }: SessionKeyInput,
  identity: NonNullable<SessionKeyInput['identity']>,
  adapter: Exchanger,
): Uint8Array {
  const { role, privateKey: own, phoneIdentity, desktopIdentity } = identity;
  if (role !== 'phone' && role !== 'desktop')
    throw new Error('session: the identity role must be "phone" or "desktop".');
  const pairs: [X25519PrivateKey, Uint8Array][] =
    role === 'phone'
      ? [
          [privateKey, desktopPublic],
          [own, desktopPublic],
          [privateKey, desktopIdentity],
        ]
      : [
          [privateKey, phonePublic],
          [privateKey, phoneIdentity],
          [own, phonePublic],
        ];
  const material = new Uint8Array(pairs.length * X25519_KEY_LENGTH);
  pairs.forEach(([mine, theirs], index) => {
    const shared = exchange(mine, theirs, adapter);
    material.set(shared, index * X25519_KEY_LENGTH);
    shared.fill(0);
  });
  return material;
}

function exchange(privateKey: X25519PrivateKey, peerPublic: Uint8Array, adapter: Exchanger): Uint8Array {
  hexOf(peerPublic, 'peer key');
  let shared: Uint8Array;
  try {
    shared = adapter.x25519SharedSecret(privateKey, peerPublic);
  } catch (cause) {
    throw new Error('session: the key exchange produced no secret (a low-order or invalid public key).', {
      cause,
    });
  }
  if (shared.length !== X25519_KEY_LENGTH)
    throw new Error('session: the key exchange produced no secret (a low-order or invalid public key).');
  if (shared.every((byte) => byte === 0))
    throw new Error('session: the key exchange produced no secret (a low-order public key).');
  return shared;
}

function expand(
  material: Uint8Array,
  salt: Uint8Array,
  [toDesktop, toPhone]: readonly [string, string],
  adapter: Pick<CryptoAdapter, 'hkdfSha256'>,
): SessionKeys {
  const keyFor = (info: string) => adapter.hkdfSha256({ key: material, salt, info, length: 32 });
  const keys = { phoneToDesktop: keyFor(toDesktop), desktopToPhone: keyFor(toPhone) };
  material.fill(0);
  return keys;
}
