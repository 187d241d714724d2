import { open } from 'node:fs/promises';
import type { ServerResponse } from 'node:http';
import { pipeline } from 'node:stream/promises';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { sealTransport } from '@korvano/vault-core/pairing/sealed-body.ts';
import { sealFile } from './sealed-file.ts';

const SEALED = 'application/octet-stream';

export interface PlainOptions {
  /** Also closes the connection, so that a body that was refused unread is not waited for. */
  readonly close?: boolean;
}

export interface Sealing {
  readonly key: Uint8Array;
  readonly aad: Uint8Array | null;
}

/** JSON that anybody can read: never anything of the vault. */
export function answerPlainly(
  response: ServerResponse,
  status: number,
  body: object,
  { close = false }: PlainOptions = {},
): void {
  if (close) response.setHeader('Connection', 'close');
  send(response, status, 'application/json', Buffer.from(JSON.stringify(body)));
}

/** The answer to one request of a phone. With what it is sealed is settled once, before any handler runs. */
export class Answer {
  readonly #response: ServerResponse;
  #key: Uint8Array;
  #aad: Uint8Array | null = null;

  constructor(response: ServerResponse, key: Uint8Array) {
    this.#response = response;
    this.#key = key;
  }

  get isSent(): boolean {
    return this.#response.headersSent;
  }

  /** For an answer that was begun and can't be finished. */
  cutOff(): void {
    if (!this.#response.writableEnded) this.#response.destroy();
  }

  /** Binds the answer to its request, so that it answers no other. */
  bindTo(aad: Uint8Array, key = this.#key): void {
    this.#aad = aad;
    this.#key = key;
  }

  plain(status: number, body: object, options?: PlainOptions): void {
    answerPlainly(this.#response, status, body, options);
  }

  /** Says that it was done, and nothing else. */
  empty(): void {
    this.#response.writeHead(204);
    this.#response.end();
  }

  /** Only the phone can read it, and nobody else can have written it. */
  sealed(body: object, status = 200): void {
    this.sealedBytes(Buffer.from(JSON.stringify(body)), status);
  }

  sealedBytes(bytes: Uint8Array, status = 200): void {
    const sealed = sealTransport(bytes, this.#key, nodeAdapter, { aad: this.#aad });
    send(this.#response, status, SEALED, sealed);
  }

  /** For what a thread makes and seals: `seal` gets a copy of the key, which is overwritten afterwards. */
  async sealedBy(seal: (sealing: Sealing) => Promise<Uint8Array>): Promise<void> {
    const key = Uint8Array.from(this.#key);
    try {
      send(this.#response, 200, SEALED, await seal({ key, aad: this.#aad }));
    } finally {
      key.fill(0);
    }
  }

  /** A whole file, sealed while it is sent; a missing one is no error. */
  async sealedFile(path: string): Promise<void> {
    const file = await open(path).catch(() => null);
    if (!file) {
      this.plain(404, { error: 'Not found.' });
      return;
    }
    try {
      const { size } = await file.stat();
      const { body, length } = await sealFile(file, size, { key: this.#key, aad: this.#aad });
      this.#response.writeHead(200, { 'Content-Type': SEALED, 'Content-Length': length });
      await pipeline(body, this.#response);
    } finally {
      await file.close();
    }
  }
}

function send(response: ServerResponse, status: number, type: string, bytes: Uint8Array): void {
  response.writeHead(status, { 'Content-Type': type, 'Content-Length': bytes.length });
  response.end(bytes);
}
