import type { Readable, Writable } from 'node:stream';
import { decode, ENVELOPE_HEAD, encode, messageSize } from './cbor.ts';

/** A page, frame or worker of the browser. */
export interface Target {
  readonly targetId: string;
  readonly type: string;
  readonly url: string;
  readonly browserContextId?: string;
}

/** The browser refused a command, or what it was meant for is gone. */
export class ProtocolError extends Error {
  override readonly name = 'ProtocolError';
}

interface Command {
  readonly method: string;
  readonly session: string | undefined;
  resolve(result: unknown): void;
  reject(error: Error): void;
}

interface Message {
  id?: number;
  sessionId?: string;
  method?: string;
  params?: unknown;
  result?: unknown;
  error?: { message: string };
}

/** One conversation with the browser: with itself, or with one of its targets. */
export class ProtocolSession {
  readonly target: Target | undefined;
  readonly #send: (method: string, params: object) => Promise<unknown>;
  readonly #listeners = new Map<string, Set<(params: never) => void>>();
  #isDetached = false;

  constructor(send: (method: string, params: object) => Promise<unknown>, target?: Target) {
    this.#send = send;
    this.target = target;
  }

  get isDetached(): boolean {
    return this.#isDetached;
  }

  send<Result = void>(method: string, params: object = {}): Promise<Result> {
    return this.#send(method, params) as Promise<Result>;
  }

  /** For commands whose only way to fail is that their page is gone. */
  tell(method: string, params: object = {}): void {
    this.#send(method, params).catch(() => {});
  }

  /**
   * Listens to an event of the protocol, or to `attached` (a target inside this one, paused until it is told to run,
   * as a session of its own) and `detached` (this target is gone).
   */
  on<Params>(event: string, listener: (params: Params) => void): () => void {
    const listeners = this.#listeners.get(event) ?? new Set();
    this.#listeners.set(event, listeners.add(listener));
    return () => listeners.delete(listener);
  }

  /** For the connection: an event arrived. */
  emit(event: string, params: unknown): void {
    if (event === 'detached') this.#isDetached = true;
    for (const listener of Array.from(this.#listeners.get(event) ?? [])) listener(params as never);
  }
}

/** As one buffer, the only one that still has them. */
function joinAndWipe(parts: readonly Buffer[]): Buffer {
  const [first] = parts;
  if (first && parts.length === 1) return first;
  const all = Buffer.concat(parts);
  for (const part of parts) part.fill(0);
  return all;
}

/** The browser's protocol over the two pipes that it was started with. */
export class ProtocolConnection {
  /** The browser itself; emits `detached` when the connection ends. */
  readonly browser: ProtocolSession;
  readonly #output: Writable;
  readonly #sessions = new Map<string, ProtocolSession>();
  readonly #commands = new Map<number, Command>();
  #lastId = 0;
  #received: Buffer[] = [];
  #receivedSize = 0;

  constructor(output: Writable, input: Readable) {
    this.#output = output;
    this.browser = this.#makeSession(undefined);
    input.on('data', (data: Buffer) => this.#receive(data));
    for (const stream of [input, output]) {
      stream.on('error', () => this.#end());
      stream.on('close', () => this.#end());
    }
  }

  #makeSession(id: string | undefined, target?: Target): ProtocolSession {
    return new ProtocolSession((method, params) => this.#send(id, method, params), target);
  }

  #send(session: string | undefined, method: string, params: object): Promise<unknown> {
    if (this.browser.isDetached) return Promise.reject(new ProtocolError(`${method}: the browser is gone`));
    const id = ++this.#lastId;
    return new Promise((resolve, reject) => {
      this.#commands.set(id, { method, session, resolve, reject });
      this.#output.cork();
      for (const part of encode({ id, method, params, sessionId: session })) this.#output.write(part);
      this.#output.uncork();
    });
  }

  #receive(data: Buffer): void {
    this.#received.push(data);
    this.#receivedSize += data.length;
    while (this.#receivedSize >= ENVELOPE_HEAD) {
      const [start] = this.#received;
      if (!start || start.length < ENVELOPE_HEAD) this.#received = [joinAndWipe(this.#received)];
      const size = messageSize(this.#received[0] as Buffer);
      if (size > this.#receivedSize) return;
      const all = joinAndWipe(this.#received);
      this.#received = all.length > size ? [all.subarray(size)] : [];
      this.#receivedSize -= size;
      const bytes = all.subarray(0, size);
      const message = decode(bytes) as Message;
      // What a page sends may be a password. It comes as text, of which the message has a copy now.
      if (message.method === 'Runtime.bindingCalled') bytes.fill(0);
      this.#dispatch(message);
    }
  }

  #dispatch(message: Message): void {
    if (message.id !== undefined) {
      const command = this.#commands.get(message.id);
      this.#commands.delete(message.id);
      if (message.error) command?.reject(new ProtocolError(`${command.method}: ${message.error.message}`));
      else command?.resolve(message.result);
      return;
    }
    const session = message.sessionId ? this.#sessions.get(message.sessionId) : this.browser;
    if (message.method === 'Target.attachedToTarget')
      this.#attach(session, message.params as { sessionId: string; targetInfo: Target });
    else if (message.method === 'Target.detachedFromTarget')
      this.#detach((message.params as { sessionId: string }).sessionId);
    else if (message.method) session?.emit(message.method, message.params);
  }

  #attach(
    parent: ProtocolSession | undefined,
    { sessionId, targetInfo }: { sessionId: string; targetInfo: Target },
  ) {
    const session = this.#makeSession(sessionId, targetInfo);
    this.#sessions.set(sessionId, session);
    parent?.emit('attached', session);
  }

  #detach(id: string): void {
    const session = this.#sessions.get(id);
    this.#sessions.delete(id);
    this.#failCommands((command) => command.session === id, 'the page is gone');
    session?.emit('detached', undefined);
  }

  #failCommands(concerned: (command: Command) => boolean, reason: string): void {
    for (const [id, command] of this.#commands) {
      if (!concerned(command)) continue;
      this.#commands.delete(id);
      command.reject(new ProtocolError(`${command.method}: ${reason}`));
    }
  }

  #end(): void {
    if (this.browser.isDetached) return;
    const sessions = [...this.#sessions.values()];
    this.#sessions.clear();
    this.browser.emit('detached', undefined);
    this.#failCommands(() => true, 'the browser is gone');
    for (const session of sessions) session.emit('detached', undefined);
  }
}
