import { randomUUID } from 'node:crypto';
import type { Answer } from './browser/paused-request.ts';
import type { PageReply } from './page-scripts/messages.ts';

export const BYTES_PATH = '/_bytes/';
export const BYTES_KEY = '\0bytes';
/** The browser drops the connection at messages of about 100 MB. */
export const BYTES_PART = 32 * 2 ** 20;
/** Longer texts travel faster as bytes. */
const LONG_TEXT = 2 ** 18;

/** Carries the handlers' values into a page: byte arrays wait here until the page has fetched them. */
export class ReplyBytes {
  readonly #waiting = new Map<string, { arrays: Uint8Array[]; unread: number }>();

  pack(value: unknown): PageReply {
    const arrays: Uint8Array[] = [];
    const text = toJson(value, arrays);
    const isLong = (text?.length ?? 0) > LONG_TEXT;
    if (text !== undefined && isLong) arrays.push(Buffer.from(text, 'utf8'));
    if (arrays.length === 0) return { text };
    const ticket = randomUUID();
    const unread = arrays.reduce((total, array) => total + array.length, 0);
    if (unread > 0) this.#waiting.set(ticket, { arrays, unread });
    return { text: isLong ? undefined : text, ticket, sizes: arrays.map((array) => array.length) };
  }

  /** One part of one array; each is given once. */
  take(pathname: string): Answer {
    const [ticket = '', index, start] = pathname.slice(BYTES_PATH.length).split('/');
    const reply = this.#waiting.get(ticket);
    const part = reply?.arrays[Number(index)]?.subarray(Number(start), Number(start) + BYTES_PART);
    if (!reply || !part) return { status: 404 };
    reply.unread -= part.length;
    if (reply.unread <= 0) this.#waiting.delete(ticket);
    return {
      status: 200,
      headers: { 'Content-Type': 'application/octet-stream', 'Cache-Control': 'no-store' },
      body: part,
    };
  }

  /** The page that asked is gone. */
  clear(): void {
    this.#waiting.clear();
  }
}

function holdsBytes(value: unknown): boolean {
  if (typeof value !== 'object' || value === null) return false;
  return value instanceof Uint8Array || Object.values(value).some(holdsBytes);
}

/** To ask about every value on the way takes as long again as the text of a long list. */
function toJson(value: unknown, arrays: Uint8Array[]): string | undefined {
  if (!holdsBytes(value)) return JSON.stringify(value);
  return JSON.stringify(value, function (this: Record<string, unknown>, key, given) {
    // A buffer turns itself into a record before it gets here.
    const original = this[key];
    if (!(original instanceof Uint8Array)) return given;
    return { [BYTES_KEY]: arrays.push(original) - 1 };
  });
}
