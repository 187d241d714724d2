import { type ChildProcess, spawn } from 'node:child_process';
import {
  BRIDGE_PROTOCOL_VERSION,
  type BridgeKey,
  deriveSessionKey,
  exportPublicKey,
  generateKeyPair,
  importPublicKey,
  open,
  seal,
} from '@korvano/vault-core/bridge/bridge-crypto.ts';
import { onTestFinished } from 'vitest';

type Message = Readonly<Record<string, unknown>>;

/** An extension as the application sees it: its browser starts the registered program and talks to it. */
export class ScriptedExtension {
  /** Of all connections, as the browser keeps it. */
  static newIdentity = () => generateKeyPair(false);

  readonly #program: ChildProcess;
  readonly #identity: { readonly privateKey: BridgeKey; readonly publicKey: BridgeKey };
  readonly #waiting: ((message: Message | null) => void)[] = [];
  readonly #arrived: (Message | null)[] = [];
  #pending = Buffer.alloc(0);
  #key: BridgeKey | undefined;
  #sent = 0;
  #received = 0;

  constructor(
    wrapperPath: string,
    origin: string,
    identity: { readonly privateKey: BridgeKey; readonly publicKey: BridgeKey },
  ) {
    this.#identity = identity;
    this.#program = spawn(wrapperPath, [origin], { stdio: ['pipe', 'pipe', 'inherit'] });
    this.#program.stdout?.on('data', (chunk: Buffer) => this.#take(chunk));
    this.#program.stdout?.on('end', () => this.#deliver(null));
    this.#program.stdin?.on('error', () => {});
    onTestFinished(() => void this.#program.kill('SIGKILL'));
  }

  /** The next message, or null once the program has ended. */
  receive(): Promise<Message | null> {
    const [message] = this.#arrived;
    if (message !== undefined) {
      // After its end nothing comes.
      if (message) this.#arrived.shift();
      return Promise.resolve(message);
    }
    return new Promise((resolve) => this.#waiting.push(resolve));
  }

  send(message: object): void {
    const text = Buffer.from(JSON.stringify(message));
    const length = Buffer.alloc(4);
    length.writeUInt32LE(text.length);
    this.#program.stdin?.write(Buffer.concat([length, text]));
  }

  /** Pairs where it has to, and gives the application's answer to the handshake. */
  async shakeHands(changes: object = {}): Promise<Message | null> {
    const accepted = await this.receive();
    if (accepted?.['type'] !== 'auth') return accepted;
    const clientNonce = 'nonce of the extension';
    this.send({
      type: 'handshake',
      pub: await exportPublicKey(this.#identity.publicKey),
      nonce: clientNonce,
      protocolVersion: BRIDGE_PROTOCOL_VERSION,
      minSupportedProtocol: 1,
      ...changes,
    });
    const reply = await this.receive();
    if (!reply?.['paired']) return reply;
    this.#key = await deriveSessionKey({
      privateKey: this.#identity.privateKey,
      peerPublicKey: await importPublicKey(String(reply['pub'])),
      clientNonce,
      serverNonce: String(reply['nonce']),
    });
    return reply;
  }

  /** Sends a sealed request and gives the next sealed answer. */
  async ask(request: object): Promise<Message> {
    await this.request(request);
    return this.answer();
  }

  async request(request: object): Promise<void> {
    this.send(await seal(this.#openKey, request, { direction: 'c2s', seq: this.#sent++ }));
  }

  async answer(): Promise<Message> {
    const frame = (await this.receive()) ?? {};
    if (frame['t'] !== 'enc') return frame;
    return (await open(this.#openKey, frame, {
      direction: 's2c',
      expectedSeq: this.#received++,
    })) as Message;
  }

  get #openKey(): BridgeKey {
    if (!this.#key) throw new Error('There is no session.');
    return this.#key;
  }

  #take(chunk: Buffer): void {
    this.#pending = Buffer.concat([this.#pending, chunk]);
    while (this.#pending.length >= 4 && this.#pending.length >= 4 + this.#pending.readUInt32LE()) {
      const end = 4 + this.#pending.readUInt32LE();
      this.#deliver(JSON.parse(this.#pending.toString('utf8', 4, end)));
      this.#pending = this.#pending.subarray(end);
    }
  }

  #deliver(message: Message | null): void {
    const next = this.#waiting.shift();
    if (next) next(message);
    else this.#arrived.push(message);
  }
}
