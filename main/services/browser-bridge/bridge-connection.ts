import type { Socket } from 'node:net';
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import type { CanonicalFieldId } from '@korvano/shared/vault-item-schema.ts';
import { type BridgeKey, open, seal } from '@korvano/vault-core/bridge/bridge-crypto.ts';
import { FrameLines } from '@korvano/vault-core/bridge/frame-lines.ts';

/** What a caller was offered last: the next reveal takes it, whatever becomes of that. */
export interface FillApproval {
  readonly origin: string;
  readonly canonicals: ReadonlySet<CanonicalFieldId>;
  readonly candidateIds: ReadonlySet<string>;
  /** The items of the page's own site, or that the person has searched for: only they give a login there, and no other login gives anything. */
  readonly loginIds: ReadonlySet<string>;
  readonly approvedAt: number;
}

export const FIRST_BYTE_TIMEOUT_MS = 10_000;
export const MAX_PENDING_FRAME_BYTES = 262_144;

/** What the bridge makes of the frames of a connection, by how far the connection has come. */
export interface FrameHandlers {
  /** False refuses the caller. */
  authenticate(message: JsonRecord): boolean;
  /** Gives the session's key; without one the handshake was answered with a refusal. */
  shakeHands(connection: BridgeConnection, message: JsonRecord): Promise<BridgeKey | undefined>;
  /** Answers a request through `replySecure`. */
  answer(connection: BridgeConnection, request: JsonRecord): Promise<void>;
}

/**
 * One caller. Its frames are taken in their order, each after the one before it, while requests are answered side by side:
 * whoever waits for the person holds up nothing else.
 */
export class BridgeConnection {
  /** What the person was shown last for this caller, until it is used. */
  approval: FillApproval | undefined;
  /** When the latest usage events of this caller were passed on. */
  relayedEventTimes: readonly number[] = [];
  readonly #socket: Socket;
  readonly #handlers: FrameHandlers;
  #isAuthenticated = false;
  #sessionKey: BridgeKey | undefined;
  #received = 0;
  #sent = 0;
  #sending: Promise<void> = Promise.resolve();

  constructor(socket: Socket, handlers: FrameHandlers) {
    this.#socket = socket;
    this.#handlers = handlers;
  }

  get isOpen(): boolean {
    return !this.#socket.destroyed && this.#socket.writable;
  }

  /** Serves the caller until the connection ends, whoever ends it. Never rejects. */
  async serve(): Promise<void> {
    const silence = setTimeout(() => this.close(), FIRST_BYTE_TIMEOUT_MS).unref();
    this.#socket.once('close', () => clearTimeout(silence));
    const lines = new FrameLines();
    try {
      for await (const chunk of this.#socket) {
        clearTimeout(silence);
        for (const line of lines.take(chunk)) {
          if (!this.isOpen) return;
          await this.#take(line);
        }
        if (lines.pendingBytes > MAX_PENDING_FRAME_BYTES) return;
      }
    } catch {
      // The caller is gone.
    } finally {
      this.close();
    }
  }

  /** A frame that anybody on the way could read. Dropped when the connection has ended. */
  reply(message: object): void {
    if (this.isOpen) this.#socket.write(`${JSON.stringify(message)}\n`);
  }

  /** A frame for the other side alone. Frames leave in the order in which this is called. */
  replySecure(message: object): void {
    const key = this.#sessionKey;
    if (!key) return;
    const seq = this.#sent++;
    this.#sending = this.#sending
      .then(async () => this.reply(await seal(key, message, { direction: 's2c', seq })))
      .catch(() => this.close());
  }

  /** Says why and ends the connection. Resolves when both are done. */
  async refuse(message: object): Promise<void> {
    if (this.isOpen)
      await new Promise<void>((resolve) => this.#socket.end(`${JSON.stringify(message)}\n`, resolve));
    this.close();
  }

  close(): void {
    this.#sessionKey = undefined;
    this.approval = undefined;
    this.#socket.destroy();
  }

  async #take(line: string): Promise<void> {
    const message = parseFrame(line);
    if (!message) return this.reply(errorFrame('Malformed request.'));
    try {
      if (this.#sessionKey) await this.#takeSealed(this.#sessionKey, message);
      else if (this.#isAuthenticated) await this.#takeHandshake(message);
      else await this.#takeAuthentication(message);
    } catch (error) {
      this.#tell(error);
    }
  }

  async #takeAuthentication(message: JsonRecord): Promise<void> {
    this.#isAuthenticated = message['type'] === 'auth' && this.#handlers.authenticate(message);
    if (this.#isAuthenticated) this.reply({ type: 'auth', ok: true });
    else await this.refuse(errorFrame('unauthenticated'));
  }

  async #takeHandshake(message: JsonRecord): Promise<void> {
    if (message['type'] !== 'handshake') return this.refuse(errorFrame('handshake_required'));
    this.#sessionKey = await this.#handlers.shakeHands(this, message);
  }

  async #takeSealed(key: BridgeKey, frame: JsonRecord): Promise<void> {
    let request: unknown;
    try {
      if (frame['t'] !== 'enc') throw new Error('Every frame is sealed now.');
      request = await open(key, frame, { direction: 'c2s', expectedSeq: this.#received });
    } catch {
      return this.refuse(errorFrame('bad_frame'));
    }
    this.#received += 1;
    this.#handlers.answer(this, membersOf(request)).catch((error: unknown) => this.#tell(error));
  }

  #tell(error: unknown): void {
    this.reply(errorFrame((error instanceof Error && error.message) || 'Internal error.'));
  }
}

export const errorFrame = (error: string) => ({ type: 'error', error });

/** Null for what is no JSON. */
function parseFrame(line: string): JsonRecord | null {
  try {
    const frame: unknown = JSON.parse(line);
    return frame === null ? null : membersOf(frame);
  } catch {
    return null;
  }
}
