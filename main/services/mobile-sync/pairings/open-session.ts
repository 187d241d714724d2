import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { pairingFingerprint } from '@korvano/vault-core/pairing/pairing-secret.ts';
import { RESPONSE_BINDING_HEADER } from '@korvano/vault-core/pairing/response-binding.ts';
import {
  createEphemeral,
  createSessionId,
  deriveSessionKeys,
  type SessionKeyInput,
  sameIdentity,
} from '@korvano/vault-core/pairing/session.ts';
import {
  encodeOpenAnswer,
  type OpenRequest,
  parseOpenRequest,
} from '@korvano/vault-core/pairing/session-messages.ts';
import { IDENTITY_MISMATCH_CODE, SESSION_MAX_MS } from '@korvano/vault-core/pairing/session-values.ts';
import type { PairingRow } from '../../../store/pairings/pairing-repository.ts';
import type { VersionGate } from '../protocol/version-gate.ts';
import type { PhoneRequest } from '../server/phone-request.ts';
import type { Sender } from '../server/request-pipeline.ts';
import type { SyncDatabase } from '../sync-database.ts';
import { BadRequestError, KeyringClosedError } from '../sync-errors.ts';
import type { SyncNews } from '../sync-news.ts';
import { tellRefusal } from '../tell-refusal.ts';
import { isOfInstall, keyThatBinds } from './pairings.ts';
import type { IdentityKey } from './sync-identity-store.ts';
import type { SyncSessions } from './sync-sessions.ts';

const MALFORMED = 'Malformed session request.';

/**
 * A phone shows its key as soon as it is allowed. One that has done without for longer has none, or names itself with it.
 */
const FIRST_KEY_MS = 3_600_000;

export interface SessionParts {
  readonly database: SyncDatabase;
  readonly sessions: SyncSessions;
  readonly versions: VersionGate;
  /** Null while the keyring is closed. */
  readonly identity: () => IdentityKey | null;
  readonly news: SyncNews;
  /** What the pairing is bound to has changed. */
  readonly onChanged: () => void;
  readonly now: () => number;
}

/** Answers a phone that asks for a session's keys. */
export function openSession(
  request: PhoneRequest,
  { pairing, installId }: Pick<Sender, 'pairing' | 'installId'>,
  parts: SessionParts,
): void {
  if (request.headers[RESPONSE_BINDING_HEADER] !== '1')
    throw new BadRequestError('A session must be opened with response binding.');
  const open = orMalformed(() => parseOpenRequest(request.bytes()));
  const { sessions, versions } = parts;
  const pinned = keyThatBinds(pairing, installId);
  const identity = parts.identity();
  if (!identity && (pinned || (open.phoneIdentity && pairing.phone_identity_key)))
    throw new KeyringClosedError();
  if (pinned && !(open.phoneIdentity && sameIdentity(open.phoneIdentity, pinned))) {
    tellRefusal(`${pairing.id} opened a session without its pinned identity key — refused`);
    noteSecondDevice(open.phoneIdentity, { pairing, installId }, parts);
    request.answer.sealed({ ok: false, code: IDENTITY_MISMATCH_CODE }, 409);
    return;
  }
  if (open.phoneIdentity && !identity)
    throw new BadRequestError('This computer does not offer identity sessions.');

  const ephemeral = createEphemeral(nodeAdapter);
  const sessionId = createSessionId(nodeAdapter);
  const keys = orMalformed(() =>
    deriveSessionKeys(
      {
        privateKey: ephemeral.privateKey,
        peerPublic: open.phonePublic,
        phonePublic: open.phonePublic,
        desktopPublic: ephemeral.publicKey,
        sessionId,
        fingerprint: pairingFingerprint(pairing.pairing_secret, nodeAdapter),
        deviceId: pairing.id,
        identity: identitiesOf(open, identity),
      },
      nodeAdapter,
    ),
  );
  const { phoneIdentity } = open;
  if (phoneIdentity && pin(phoneIdentity, { pairing, installId }, parts))
    versions.prove(pairing.id, versions.numbers({ hasIdentity: true }));
  sessions.add(pairing.id, sessionId, keys);
  request.answer.sealedBytes(
    encodeOpenAnswer({
      sessionId,
      desktopPublic: ephemeral.publicKey,
      expiresIn: SESSION_MAX_MS / 1000,
      identityPublic: phoneIdentity && identity ? identity.publicKey : null,
    }),
  );
}

/**
 * Binds the pairing to the key, and tells whether it is the phone's. The first one counts from then on; when it came without
 * the name of the phone's install, which anybody on the way can take off, only until one comes with it.
 */
function pin(
  key: Uint8Array,
  { pairing, installId }: Pick<Sender, 'pairing' | 'installId'>,
  parts: SessionParts,
): boolean {
  const { phone_identity_key: known, identity_key_unnamed } = pairing;
  const isNamed = isNamedAsPhone(pairing, installId);
  if (known && !(identity_key_unnamed && isNamed)) return true;
  if (!isNamed && !isNewlyAllowed(pairing, parts)) return false;
  parts.database.ask(({ pairings }) => pairings.pinIdentityKey(pairing.id, key, { isNamed }));
  // Until now somebody else could open one.
  if (!known || !sameIdentity(known, key)) parts.sessions.end(pairing.id);
  if (known && !sameIdentity(known, key)) noteStanding('refused', pairing, parts);
  parts.onChanged();
  console.info(`[mobile-sync] ${pairing.id} identity key pinned`);
  return true;
}

/**
 * Whoever has seen the code and listens in the network shows a key in the phone's name. Right after the Allow that may have been
 * the first of the two as well: then neither gets anything before the person has chosen.
 */
function noteSecondDevice(
  key: Uint8Array | null,
  { pairing, installId }: Pick<Sender, 'pairing' | 'installId'>,
  parts: SessionParts,
): void {
  const isEither = key && isNamedAsPhone(pairing, installId) && isNewlyAllowed(pairing, parts);
  if (isEither) parts.sessions.end(pairing.id);
  noteStanding(isEither ? 'undecided' : 'refused', pairing, parts);
  parts.onChanged();
}

function noteStanding(
  standing: 'refused' | 'undecided',
  { id, second_device }: PairingRow,
  { database, news }: SessionParts,
): void {
  if (second_device === standing) return;
  database.ask(({ pairings }) => pairings.noteSecondDevice(id, standing));
  news.tell({ kind: 'devices' });
}

const isNamedAsPhone = (pairing: PairingRow, installId: string | undefined): boolean =>
  !pairing.install_id || isOfInstall(pairing, installId);

const isNewlyAllowed = ({ activated_at }: PairingRow, { now }: SessionParts): boolean =>
  !(now() - Date.parse(activated_at ?? '') > FIRST_KEY_MS);

function identitiesOf(
  { phoneIdentity }: OpenRequest,
  identity: IdentityKey | null,
): SessionKeyInput['identity'] {
  if (!phoneIdentity || !identity) return null;
  return {
    role: 'desktop',
    privateKey: identity.privateKey,
    phoneIdentity,
    desktopIdentity: identity.publicKey,
  };
}

function orMalformed<Result>(work: () => Result): Result {
  try {
    return work();
  } catch {
    throw new BadRequestError(MALFORMED);
  }
}
