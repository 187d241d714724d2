import type { IncomingMessage, ServerResponse } from 'node:http';
import { CATALOGUE_PROTOCOL } from '@korvano/shared/protocol-versions.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import {
  APPROVAL_REQUIRED,
  DEVICE_APPROVAL_ROUTE,
  DEVICE_HELLO_ROUTE,
  DEVICE_UNPAIR_ROUTE,
  REVOCATION_ACK_ROUTE,
} from '@korvano/vault-core/pairing/pairing-notices.ts';
import { deriveTransportKey } from '@korvano/vault-core/pairing/pairing-secret.ts';
import { type AuthHeader, parseAuthHeader } from '@korvano/vault-core/pairing/request-signature.ts';
import { RESPONSE_BINDING_HEADER, responseBindingAad } from '@korvano/vault-core/pairing/response-binding.ts';
import { sessionResponseAad } from '@korvano/vault-core/pairing/session.ts';
import {
  parseSessionHeader,
  SESSION_EXEMPT_ROUTES,
  SESSION_EXPIRED_CODE,
  SESSION_HEADER,
  SESSION_OPEN_ROUTE,
} from '@korvano/vault-core/pairing/session-values.ts';
import type { PairingRow } from '../../../store/pairings/pairing-repository.ts';
import { answerCatalogueFailure } from '../catalogue/catalogue-failure.ts';
import { type EndPairings, PAIRING_ENDED_NOTICE } from '../pairings/end-pairings.ts';
import {
  isOfAnotherInstall,
  isOfInstall,
  isWithoutItsName,
  keyThatBinds,
  PAIRING_IN_USE_REFUSAL,
  type Pairings,
} from '../pairings/pairings.ts';
import type { SignedRequests } from '../pairings/signed-requests.ts';
import type { SyncSessions } from '../pairings/sync-sessions.ts';
import type { PasswordGate } from '../protocol/password-gate.ts';
import type { VersionGate } from '../protocol/version-gate.ts';
import type { SyncDatabase } from '../sync-database.ts';
import {
  BadRequestError,
  DatabaseUnavailableError,
  NotAuthenticatedError,
  PairingExpiredError,
} from '../sync-errors.ts';
import type { SyncNews } from '../sync-news.ts';
import { tellRefusal } from '../tell-refusal.ts';
import { Answer, answerPlainly } from './answer.ts';
import type { ConnectionPlaces } from './connection-places.ts';
import { PhoneRequest } from './phone-request.ts';
import { readBody } from './read-body.ts';
import { bodyLimitFor, findRoute, type SyncRoute } from './sync-route.ts';

/** A phone calls them before the person has agreed to anything, or when it leaves: no pairing comes into use by them. */
const NEVER_ACTIVATE = new Set([
  'GET /adopt/status',
  'GET /sync-status',
  `GET ${DEVICE_APPROVAL_ROUTE}`,
  `POST ${DEVICE_HELLO_ROUTE}`,
  `POST ${DEVICE_UNPAIR_ROUTE}`,
]);

const APPROVAL_REQUIRED_REFUSAL = Object.freeze({
  ok: false,
  code: APPROVAL_REQUIRED,
  message: 'Allow this phone on your computer to finish connecting.',
});
const REVOCATION_NOTICE = Object.freeze({ revoked: true });
const NOT_FOUND = Object.freeze({ error: 'Not found.' });

/** Who sends a request, as far as it proves that. */
export interface Sender {
  /** As it was before this request. */
  readonly pairing: PairingRow;
  readonly isAllowed: boolean;
  /** What the header names, which anybody on the way can change. */
  readonly installId: string | undefined;
  /** Of the session whose keys open the answer; null outside of any. */
  readonly sessionId: string | null;
}

export interface PipelineParts {
  readonly database: SyncDatabase;
  readonly places: ConnectionPlaces;
  readonly requests: SignedRequests;
  readonly sessions: SyncSessions;
  readonly pairings: Pairings;
  readonly endings: EndPairings;
  readonly versions: VersionGate;
  readonly passwords: PasswordGate;
  readonly news: SyncNews;
  readonly routes: readonly SyncRoute[];
  readonly isSetupHost: () => boolean;
  /** Whether the catalogue decides about what phones change. */
  readonly isCatalogueActive: () => boolean;
  readonly openSession: (request: PhoneRequest, sender: Sender) => void;
}

/** The road of every request: who sends it, where that pairing stands, and only then what it asks for. */
export class RequestPipeline {
  readonly #parts: PipelineParts;

  constructor(parts: PipelineParts) {
    this.#parts = parts;
  }

  /** Always ends the answer. */
  async handle(incoming: IncomingMessage, response: ServerResponse, isOpen: () => boolean): Promise<void> {
    response.setHeader('Cache-Control', 'no-store');
    // By the clock that signatures are judged by, so that a phone can tell how far its own is off.
    response.setHeader('Date', new Date().toUTCString());
    const target = incoming.url ?? '';
    const method = incoming.method ?? '';
    if (!URL.canParse(target, 'http://localhost')) {
      answerPlainly(response, 400, { error: 'Bad request.' }, { close: true });
      return;
    }
    const url = new URL(target, 'http://localhost');
    if (url.pathname === '/ping') {
      answerPlainly(response, 200, { ok: true });
      return;
    }
    const header = parseAuthHeader(incoming.headers.authorization);
    if (!header) {
      tellRefusal(`no auth header for ${method} ${url.pathname}`);
      answerPlainly(response, 401, { error: 'Invalid or missing authentication.' });
      return;
    }
    try {
      await this.#answerSigned(incoming, response, url, header, isOpen);
    } catch (error) {
      tellRefusal(`auth failed for ${method} ${url.pathname} ${(error as Error).message}`);
      if (!response.headersSent) refuse(response, error);
    }
  }

  async #answerSigned(
    incoming: IncomingMessage,
    response: ServerResponse,
    url: URL,
    header: AuthHeader,
    isOpen: () => boolean,
  ): Promise<void> {
    const { places, requests, sessions, pairings, news, routes } = this.#parts;
    const method = incoming.method ?? '';
    requests.precheck(header);
    const sealedBody = await readBody(incoming, bodyLimitFor(routes, method, url.pathname));
    // The vault may have been locked while the body came.
    if (!isOpen()) throw new DatabaseUnavailableError();
    const pairing = requests.check(header, {
      method,
      requestTarget: incoming.url ?? '',
      bodyHash: nodeAdapter.sha256Hex(sealedBody),
    });
    places.keep(incoming.socket);
    const isAllowed = pairings.isAllowed(pairing);
    const activates = isAllowed && !NEVER_ACTIVATE.has(`${method} ${url.pathname}`);
    const sealing = this.#sealingOf(incoming, response, url, header, pairing);
    if (!sealing) return;
    const { sessionId, ...keys } = sealing;
    const sender: Sender = { pairing, isAllowed, installId: header.inst, sessionId };
    const isActivatedNow = isHeard(sender) && pairings.noteContact(pairing, { activates });

    const request = new PhoneRequest({
      pairingId: pairing.id,
      method,
      url,
      headers: incoming.headers,
      installId: header.inst,
      sealedBody,
      ...keys,
      onOpened: () => {
        if (!sessionId) return;
        places.keepFor(incoming.socket);
        if (sessions.prove(sessionId)) pairings.proved(pairing.id);
      },
      notes: sessions.notesOf(sessionId),
    });
    if (!pairing.phone_identity_key) places.keepFor(incoming.socket);
    if (pairing.revoked_at === null) {
      if (pairing.last_seen_at === null) news.progress(pairing.id, 'connected');
      if (isActivatedNow && !url.pathname.startsWith('/adopt/')) news.progress(pairing.id, 'syncing');
    }
    await this.#answerByStanding(request, sender);
  }

  /** With which keys the request is opened and answered. Null where the session is over, which has been answered. */
  #sealingOf(
    { headers, method = '', url: target = '' }: IncomingMessage,
    response: ServerResponse,
    { pathname }: URL,
    { nonce }: AuthHeader,
    pairing: PairingRow,
  ): { key: Uint8Array; answer: Answer; sessionId: string | null } | null {
    const transportKey = deriveTransportKey(pairing.pairing_secret, nodeAdapter);
    const answer = new Answer(response, transportKey);
    if (headers[RESPONSE_BINDING_HEADER] === '1')
      answer.bindTo(nodeAdapter.utf8ToBytes(responseBindingAad(method, target, nonce)));
    const sessionId = parseSessionHeader(headers[SESSION_HEADER]);
    if (!sessionId || SESSION_EXEMPT_ROUTES.includes(pathname))
      return { key: transportKey, answer, sessionId: null };
    const keys = this.#parts.sessions.use(pairing.id, sessionId);
    if (!keys) {
      askForSession(answer);
      return null;
    }
    answer.bindTo(sessionResponseAad(method, target, nonce, sessionId), keys.desktopToPhone);
    return { key: keys.phoneToDesktop, answer, sessionId };
  }

  async #answerByStanding(request: PhoneRequest, sender: Sender): Promise<void> {
    const { endings, openSession } = this.#parts;
    const { pairing, isAllowed, installId } = sender;
    const { answer, path } = request;
    const asks = (method: string, route: string) => request.method === method && path === route;
    // Before the goodbye: a second phone never ends the first one's pairing.
    if (isOfAnotherInstall(pairing, installId)) {
      tellRefusal(`${pairing.id} is bound to another install — ${path} refused`);
      answer.sealed(PAIRING_IN_USE_REFUSAL, 409);
    } else if (this.#mayBeStranger(sender) && !isBeforeKey(request)) {
      throw new DatabaseUnavailableError();
    } else if (asks('POST', DEVICE_UNPAIR_ROUTE)) {
      if (this.#isLeaving(request, sender)) endings.goodbye(request);
      else answer.sealed({ ok: true });
    } else if (pairing.revoked_at !== null) {
      if (asks('POST', REVOCATION_ACK_ROUTE)) {
        endings.acknowledged(request, pairing);
        return;
      }
      tellRefusal(`revoked device ${pairing.id} → revocation notice`);
      answer.sealed(REVOCATION_NOTICE, 403);
    } else if (asks('GET', DEVICE_APPROVAL_ROUTE)) {
      answer.sealed({ ok: true, approval: isAllowed ? 'approved' : 'pending' });
    } else if (!isAllowed && !asks('POST', DEVICE_HELLO_ROUTE)) {
      tellRefusal(`${pairing.id} not allowed on this computer yet — ${path} refused`);
      // 503, so that phones which don't know this answer try again and keep everything.
      answer.sealed(APPROVAL_REQUIRED_REFUSAL, 503);
    } else if (asks('POST', SESSION_OPEN_ROUTE)) {
      openSession(request, sender);
    } else if (!isPhoneItself(sender) && !SESSION_EXEMPT_ROUTES.includes(path)) {
      tellRefusal(`${pairing.id} has its key and asks outside a session — ${path} refused`);
      askForSession(answer);
    } else {
      await this.#dispatch(request);
    }
  }

  #mayBeStranger({ pairing, installId }: Sender): boolean {
    const { pairings, isSetupHost } = this.#parts;
    return isWithoutItsName(pairing, installId) || (pairings.awaitsKey(pairing) && !isSetupHost());
  }

  /** A phone that has shown its key leaves only by the word of whoever holds it; others hear nothing that tells them so. */
  #isLeaving(request: PhoneRequest, { pairing, sessionId }: Sender): boolean {
    if (!pairing.phone_identity_key) return true;
    if (!sessionId) return false;
    try {
      request.bytes();
    } catch {
      // It may have none.
    }
    return this.#parts.sessions.isProved(sessionId);
  }

  async #dispatch(request: PhoneRequest): Promise<void> {
    const { method, path, answer } = request;
    try {
      if (this.#isRefused(request)) return;
      const route = findRoute(this.#parts.routes, method, path);
      if (route) {
        await route.handle(request);
        return;
      }
      console.warn('[mobile-sync] 404', method, path);
      answer.plain(404, NOT_FOUND);
    } catch (error) {
      if (error instanceof DatabaseUnavailableError) throw error;
      const { message, stack } = error as Error;
      const isRefused = error instanceof BadRequestError;
      if (isRefused) console.warn('[mobile-sync] 400', method, path, message);
      else console.error('[mobile-sync] 500', method, path, message, stack);
      if (answer.isSent) {
        // Half an answer must not pass for a whole one.
        answer.cutOff();
        return;
      }
      if (isRefused) answer.plain(400, { error: message });
      else answer.plain(500, { error: 'Internal error.' });
    }
  }

  /** The gates before every route, in their order. Says whether one of them has answered. */
  #isRefused(request: PhoneRequest): boolean {
    const { database, routes, versions, passwords, isSetupHost } = this.#parts;
    const { pairingId, method, path, answer } = request;
    const route = findRoute(routes, method, path);
    if (isSetupHost() && !route?.onSetupHost) {
      answer.plain(404, NOT_FOUND);
      return true;
    }
    const pairing = database.ask(({ pairings }) => pairings.find(pairingId));
    if (!pairing) {
      answer.plain(401, { error: 'Unauthorized.' }, { close: true });
      return true;
    }
    if (pairing.ended_at !== null) {
      answer.sealed(PAIRING_ENDED_NOTICE, 402);
      return true;
    }
    const hasKey = pairing.phone_identity_key !== null;
    const refusal =
      (!route?.beforeHandshake &&
        versions.refusalOf(pairingId, request.stated('x-korvano-protocol', 'protocolVersion'), { hasKey })) ||
      (method === 'POST' && !route?.withStalePassword && passwords.refusalOf(request, { hasKey })) ||
      (route?.statesVersion && versions.refusalOf(pairingId, request.json()['protocolVersion'], { hasKey }));
    if (refusal) answer.sealed(refusal);
    else if (method === 'POST' && this.#isTakenOver(route, pairingId))
      answerCatalogueFailure(answer, { code: 'UPDATE_REQUIRED' });
    return answer.isSent;
  }

  #isTakenOver(route: SyncRoute | undefined, pairingId: string): boolean {
    const { isCatalogueActive, versions } = this.#parts;
    if (!route?.underCatalogue || !isCatalogueActive()) return false;
    return (
      route.underCatalogue === 'replaced' || (versions.statedProtocol(pairingId) ?? 0) < CATALOGUE_PROTOCOL
    );
  }
}

/** What a phone says until it has shown its key, and none of which tells anything of the vault. */
const isBeforeKey = ({ path }: PhoneRequest): boolean =>
  path === DEVICE_APPROVAL_ROUTE || SESSION_EXEMPT_ROUTES.includes(path);

/**
 * The pairing's secret stands in the code, which others may have seen. Once the phone has shown a key of its own, only a
 * session under that key proves that it is the phone. Phones without one have nothing but the secret.
 */
function isPhoneItself({ pairing, sessionId, installId }: Sender): boolean {
  return sessionId !== null || !keyThatBinds(pairing, installId);
}

/** Whoever has only seen the code does not make a phone look connected that has shown its key or its name. */
function isHeard(sender: Sender): boolean {
  const { pairing, installId } = sender;
  if (isWithoutItsName(pairing, installId)) return false;
  return isPhoneItself(sender) || !pairing.install_id || isOfInstall(pairing, installId);
}

/** Readable by anybody: the phone may have no key for its session any more. It opens a new one. */
function askForSession(answer: Answer): void {
  answer.plain(409, { ok: false, code: SESSION_EXPIRED_CODE }, { close: true });
}

/** What fails without saying why is a busy database: taken for a refusal, it would end the pairing on the phone. */
function refuse(response: ServerResponse, error: unknown): void {
  if (error instanceof BadRequestError) answerPlainly(response, 400, { error: error.message });
  else if (error instanceof PairingExpiredError)
    answerPlainly(response, 410, { ok: false, code: error.code, error: error.message });
  else if (error instanceof NotAuthenticatedError)
    answerPlainly(response, 401, { error: 'Unauthorized.' }, { close: true });
  else
    answerPlainly(
      response,
      503,
      { ok: false, code: 'db_unavailable', error: 'The computer is busy. Try again in a moment.' },
      { close: true },
    );
}
