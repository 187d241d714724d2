import type { IncomingHttpHeaders } from 'node:http';
import { setImmediate as nextTurn } from 'node:timers/promises';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { openTransport } from '@korvano/vault-core/pairing/sealed-body.ts';
import type { SessionNotes } from '../pairings/sync-sessions.ts';
import { UnreadableBodyError } from '../sync-errors.ts';
import type { Answer } from './answer.ts';

/** A request whose signature holds, as a route's handler gets it. Every handler ends `answer`, or throws. */
export class PhoneRequest {
  readonly pairingId: string;
  readonly method: string;
  readonly path: string;
  readonly query: URLSearchParams;
  readonly headers: IncomingHttpHeaders;
  readonly answer: Answer;
  readonly notes: SessionNotes;
  /** What the header names, which anybody on the way can change. */
  readonly installId: string | undefined;
  /** The body as it came; a body without length was none. */
  readonly sealedBody: Uint8Array;
  readonly #key: Uint8Array;
  readonly #onOpened: () => void;
  #json: Readonly<Record<string, unknown>> | undefined;

  constructor(parts: {
    readonly pairingId: string;
    readonly method: string;
    readonly url: URL;
    readonly headers: IncomingHttpHeaders;
    readonly installId: string | undefined;
    readonly answer: Answer;
    readonly sealedBody: Uint8Array;
    readonly key: Uint8Array;
    /** The body shows that whoever sent it has the key. */
    readonly onOpened: () => void;
    readonly notes: SessionNotes;
  }) {
    this.pairingId = parts.pairingId;
    this.method = parts.method;
    this.path = parts.url.pathname;
    this.query = parts.url.searchParams;
    this.headers = parts.headers;
    this.installId = parts.installId;
    this.answer = parts.answer;
    this.sealedBody = parts.sealedBody;
    this.#key = parts.key;
    this.#onOpened = parts.onOpened;
    this.notes = parts.notes;
  }

  /** What the phone sealed. Throws `UnreadableBodyError` when it was sealed with another key. */
  bytes(): Uint8Array {
    let bytes: Uint8Array;
    try {
      bytes = openTransport(this.sealedBody, this.#key, nodeAdapter);
    } catch {
      throw new UnreadableBodyError('The request could not be opened.');
    }
    this.#onOpened();
    return bytes;
  }

  /** The sealed JSON object. */
  json(): Readonly<Record<string, unknown>> {
    this.#json ??= parseObject(textOf(this.bytes()));
    return this.#json;
  }

  /** The same for a body of megabytes: each step has a turn of its own, so that nobody waits for all of them. */
  async largeJson(): Promise<Readonly<Record<string, unknown>>> {
    await nextTurn();
    const bytes = this.bytes();
    await nextTurn();
    const text = textOf(bytes);
    await nextTurn();
    const object = parseObject(text);
    await nextTurn();
    return object;
  }

  /** A header, or the query parameter that stands in for it. */
  stated(header: string, parameter: string): string | undefined {
    const value = this.headers[header];
    return typeof value === 'string' ? value : (this.query.get(parameter) ?? undefined);
  }
}

const textOf = (bytes: Uint8Array): string =>
  Buffer.from(bytes.buffer, bytes.byteOffset, bytes.length).toString('utf8');

function parseObject(text: string): Readonly<Record<string, unknown>> {
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    // Told below.
  }
  if (typeof value !== 'object' || value === null || Array.isArray(value))
    throw new UnreadableBodyError('The request must be a JSON object.');
  return value as Record<string, unknown>;
}
