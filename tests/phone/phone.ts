import { request as httpRequest } from 'node:http';
import { toHex } from '@korvano/vault-core/crypto/bytes.ts';
import { nodeAdapter as adapter } from '@korvano/vault-core/node/adapter.ts';
import { type PairingCode, parsePairingQr } from '@korvano/vault-core/pairing/pairing-code.ts';
import { deriveTransportKey } from '@korvano/vault-core/pairing/pairing-secret.ts';
import { buildAuthHeader, parseAuthHeader } from '@korvano/vault-core/pairing/request-signature.ts';
import { RESPONSE_BINDING_HEADER, responseBindingAad } from '@korvano/vault-core/pairing/response-binding.ts';
import { openTransport, sealTransport } from '@korvano/vault-core/pairing/sealed-body.ts';
import {
  createEphemeral,
  createIdentityKey,
  deriveSessionKeys,
  type SessionKeys,
  sessionResponseAad,
} from '@korvano/vault-core/pairing/session.ts';
import { encodeOpenRequest, parseOpenAnswer } from '@korvano/vault-core/pairing/session-messages.ts';
import { SESSION_EXEMPT_ROUTES, SESSION_HEADER } from '@korvano/vault-core/pairing/session-values.ts';

export interface PhoneAnswer {
  readonly status: number;
  /** Whether only the computer can have written it. */
  readonly isSealed: boolean;
  /** By the computer's clock; nothing for one that doesn't tell it. */
  readonly date?: string | undefined;
  readonly bytes: Uint8Array;
  readonly json: Record<string, unknown>;
}

export interface WireRequest {
  readonly method: string;
  readonly path: string;
  readonly headers: Record<string, string>;
  readonly body?: Uint8Array | undefined;
}

/**
 * A phone, as far as this computer can tell. It speaks to 127.0.0.1 alone, whatever address a code names.
 */
export class Phone {
  code: PairingCode;
  readonly installId: string;
  readonly identity = createIdentityKey(adapter);
  /** How far this phone's clock is ahead. */
  clockDifference = 0;
  /** What somebody in the network makes of a request on its way. */
  onTheWay = (wire: WireRequest): WireRequest => wire;
  #session: { readonly id: string; readonly keys: SessionKeys } | null = null;

  constructor(code: string, { installId = 'phone-install-1' } = {}) {
    this.code = parsePairingQr(code);
    this.installId = installId;
  }

  /** The network tells a phone when the computer listens elsewhere than its code says. */
  followTo(port: number): void {
    this.code = { ...this.code, port };
  }

  /** Takes the computer's time for its own: a test may have moved the one there. */
  async setClock(): Promise<void> {
    const { date = '' } = await send(this.code.port, { method: 'GET', path: '/ping', headers: {} });
    this.clockDifference = Date.parse(date) - Date.now();
  }

  hello(name = 'Test phone'): Promise<PhoneAnswer> {
    return this.call('POST', '/device/hello', { name, platform: 'android', installId: this.installId });
  }

  /** Resolves once the person has pressed Allow. */
  async waitForAllow(everyMs = 200): Promise<void> {
    while ((await this.call('GET', '/device/approval')).json['approval'] !== 'approved')
      await new Promise((resolve) => setTimeout(resolve, everyMs));
  }

  handshake(stated: object = {}): Promise<PhoneAnswer> {
    return this.call('POST', '/sync-handshake', {
      protocol: 8,
      minSupported: 8,
      protocolMinor: 3,
      ...stated,
    });
  }

  /** Everything after it travels under the session's keys. */
  async openSession({ withIdentity = false } = {}): Promise<PhoneAnswer> {
    this.#session = null;
    const ephemeral = createEphemeral(adapter);
    const identityPublic = withIdentity ? this.identity.publicKey : null;
    const answer = await this.#callWith(
      'POST',
      '/session/open',
      encodeOpenRequest(ephemeral.publicKey, { identityPublic }),
    );
    if (answer.status !== 200) return answer;
    const { sessionId, desktopPublic, desktopIdentity } = parseOpenAnswer(answer.bytes);
    const keys = deriveSessionKeys(
      {
        privateKey: ephemeral.privateKey,
        peerPublic: desktopPublic,
        phonePublic: ephemeral.publicKey,
        desktopPublic,
        sessionId,
        fingerprint: this.code.fp,
        deviceId: this.code.id,
        identity: desktopIdentity && {
          role: 'phone',
          privateKey: this.identity.privateKey,
          phoneIdentity: this.identity.publicKey,
          desktopIdentity,
        },
      },
      adapter,
    );
    this.#session = { id: toHex(sessionId), keys };
    return answer;
  }

  call(method: string, path: string, body?: object): Promise<PhoneAnswer> {
    return this.#callWith(method, path, body && adapter.utf8ToBytes(JSON.stringify(body)));
  }

  /** A request as it goes over the wire, for whoever wants to send it altered, late or twice. */
  prepare(method: string, path: string, plaintext?: Uint8Array): WireRequest {
    const session = this.#sessionFor(path);
    const key = session?.keys.phoneToDesktop ?? this.#transportKey;
    const body = plaintext && sealTransport(plaintext, key, adapter);
    const authorization = buildAuthHeader(
      this.code.secret,
      this.code.id,
      { method, url: path, body: body ?? null },
      adapter,
      { now: Date.now() + this.clockDifference, installId: this.installId },
    );
    const headers = { authorization, [RESPONSE_BINDING_HEADER]: '1' };
    return { method, path, body, headers: session ? { ...headers, [SESSION_HEADER]: session.id } : headers };
  }

  async #callWith(method: string, path: string, plaintext?: Uint8Array): Promise<PhoneAnswer> {
    const wire = this.prepare(method, path, plaintext);
    const answer = await send(this.code.port, this.onTheWay(wire));
    return answer.isSealed ? this.open(answer, wire) : answer;
  }

  /** Throws unless the computer wrote this answer to this request. */
  open(answer: PhoneAnswer, { method, path, headers }: WireRequest): PhoneAnswer {
    const session = this.#sessionFor(path);
    const nonce = parseAuthHeader(headers['authorization'])?.nonce ?? '';
    const aad = session
      ? sessionResponseAad(method, path, nonce, session.id)
      : adapter.utf8ToBytes(responseBindingAad(method, path, nonce));
    const bytes = openTransport(answer.bytes, session?.keys.desktopToPhone ?? this.#transportKey, adapter, {
      aad,
    });
    return { ...answer, bytes, json: jsonOf(bytes) };
  }

  #sessionFor(path: string) {
    return SESSION_EXEMPT_ROUTES.includes(path.replace(/\?.*/, '')) ? null : this.#session;
  }

  get #transportKey(): Uint8Array {
    return deriveTransportKey(this.code.secret, adapter);
  }
}

/** Resolves with whatever comes back; a connection that is cut off rejects. */
export function send(port: number, { method, path, headers, body }: WireRequest): Promise<PhoneAnswer> {
  return new Promise((resolve, reject) => {
    const request = httpRequest(
      {
        host: '127.0.0.1',
        port,
        method,
        path,
        agent: false,
        headers: { ...headers, 'content-length': body?.length ?? 0 },
      },
      (response) => {
        const chunks: Buffer[] = [];
        response.on('data', (chunk: Buffer) => chunks.push(chunk));
        response.once('error', reject);
        response.once('end', () => {
          const bytes = Buffer.concat(chunks);
          const isSealed = response.headers['content-type'] === 'application/octet-stream';
          const { statusCode: status = 0, headers: answered } = response;
          resolve({ status, isSealed, date: answered.date, bytes, json: isSealed ? {} : jsonOf(bytes) });
        });
      },
    );
    request.once('error', reject);
    request.end(body);
  });
}

function jsonOf(bytes: Uint8Array): Record<string, unknown> {
  try {
    return JSON.parse(Buffer.from(bytes).toString('utf8'));
  } catch {
    return {};
  }
}
