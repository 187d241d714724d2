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
import type { PhoneRequest } from '../server/phone-request.ts';
import type { Sender } from '../server/request-pipeline.ts';
import type { SyncDatabase } from '../sync-database.ts';
import { BadRequestError } from '../sync-errors.ts';
import { tellRefusal } from '../tell-refusal.ts';
import { isOfInstall } from './pairings.ts';
import type { IdentityKey } from './sync-identity-store.ts';
import type { SyncSessions } from './sync-sessions.ts';

const MALFORMED = 'Malformed session request.';

/** Answers a phone that asks for a session's keys. */
export function openSession(
  request: PhoneRequest,
  { pairing, installId }: Pick<Sender, 'pairing' | 'installId'>,
  parts: {
    readonly database: SyncDatabase;
    readonly sessions: SyncSessions;
    readonly identity: IdentityKey | null;
    readonly onPinned: () => void;
  },
): void {
  if (request.headers[RESPONSE_BINDING_HEADER] !== '1')
    throw new BadRequestError('A session must be opened with response binding.');
  const open = orMalformed(() => parseOpenRequest(request.bytes()));
  const { database, sessions, identity } = parts;
  if (pairing.phone_identity_key && !showsPinnedKey(open, pairing.phone_identity_key, identity)) {
    tellRefusal(`${pairing.id} opened a session without its pinned identity key — refused`);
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
  // Whoever has only seen the code does not know the install that has named itself, and must not lock it out.
  const isOwner = !pairing.install_id || isOfInstall(pairing, installId);
  if (phoneIdentity && !pairing.phone_identity_key && isOwner) {
    database.ask(({ pairings }) => pairings.pinIdentityKey(pairing.id, phoneIdentity));
    // Until now the code alone was enough to open one.
    sessions.end(pairing.id);
    parts.onPinned();
    console.info(`[mobile-sync] ${pairing.id} identity key pinned`);
  }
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

function showsPinnedKey(open: OpenRequest, pinned: Uint8Array, identity: IdentityKey | null): boolean {
  return identity !== null && open.phoneIdentity !== null && sameIdentity(open.phoneIdentity, pinned);
}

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
