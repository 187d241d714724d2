import { chmodSync, existsSync, mkdirSync, rmSync } from 'node:fs';
import { createServer, type Server, type Socket } from 'node:net';
import { dirname } from 'node:path';
import type { PeerCredentials } from '@korvano/platform/peer-credentials.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { BridgeKey } from '@korvano/vault-core/bridge/bridge-crypto.ts';
import { BridgeConnection, errorFrame } from './bridge-connection.ts';
import { drawEndpoint, type Endpoint, isSocketLive, tokensMatch, writeTokenFile } from './endpoint.ts';
import { FillRequests, type FillRequestsOptions } from './fill-requests.ts';
import { type HandshakeOptions, shakeHands } from './handshake.ts';
import { type BridgePairingStore, createBridgePairingStore } from './pairing-store.ts';
import { VaultDoor, type VaultDoorOptions } from './vault-door.ts';

export interface BrowserBridgeOptions
  extends VaultDoorOptions,
    Omit<FillRequestsOptions, 'door' | 'authService' | 'stepUpService'>,
    Pick<HandshakeOptions, 'dialogs'> {
  readonly platform: NodeJS.Platform;
  /** On Windows the name is drawn at each start, and this one is never listened on. */
  readonly socketPath: string;
  readonly tokenPath: string;
  readonly pairingPath: string;
  /** Read for every caller. */
  readonly allowedOrigins: () => readonly string[];
  readonly peerCredentials: PeerCredentials;
}

/**
 * Serves the browser extension over a local socket, or a pipe on Windows. Callers are programs of this user that know the
 * run's token and come from an allowed extension; the extension then proves who it is by its key, and everything after
 * that is sealed.
 */
export class BrowserBridgeService {
  readonly pairingStore: BridgePairingStore;
  readonly #options: BrowserBridgeOptions;
  readonly #door: VaultDoor;
  readonly #requests: Readonly<
    Record<string, (connection: BridgeConnection, request: JsonRecord) => Promise<void>>
  >;
  readonly #connections = new Set<BridgeConnection>();
  #server: Server | undefined;
  #endpoint: Endpoint | undefined;
  #starting: Promise<void> | undefined;

  constructor(options: BrowserBridgeOptions) {
    this.#options = options;
    this.pairingStore = createBridgePairingStore({ filePath: options.pairingPath });
    this.#door = new VaultDoor(options);
    const requests = new FillRequests({ ...options, door: this.#door });
    this.#requests = {
      'detect-fields': (...call) => requests.detectFields(...call),
      search: (...call) => requests.search(...call),
      'reveal-selection': (...call) => requests.revealSelection(...call),
      'telemetry-batch': (...call) => requests.takeTelemetry(...call),
    };
  }

  get isServing(): boolean {
    return this.#server !== undefined;
  }

  /** Does nothing while it serves. Rejects when another application serves the socket, and leaves that one alone. */
  start(): Promise<void> {
    this.#starting ??= this.#start().finally(() => {
      this.#starting = undefined;
    });
    return this.#starting;
  }

  /** Ends every connection. Pairings stay, and so does what is counted against abuse. */
  stop(): void {
    const { platform, socketPath, tokenPath } = this.#options;
    if (!this.#server) return;
    this.#server.close();
    this.#server = undefined;
    this.#endpoint = undefined;
    this.disconnect();
    rmSync(tokenPath, { force: true });
    if (platform !== 'win32') rmSync(socketPath, { force: true });
  }

  /** Ends every connection. Whoever is still allowed and paired comes back by itself. */
  disconnect(): void {
    for (const connection of this.#connections) connection.close();
    this.#door.relock();
  }

  async #start(): Promise<void> {
    if (this.#server) return;
    const { platform, socketPath, tokenPath } = this.#options;
    const endpoint = drawEndpoint(platform, socketPath);
    if (platform !== 'win32') {
      if (existsSync(socketPath) && (await isSocketLive(socketPath)))
        throw new Error(
          `Another Korvano is already serving the browser bridge at ${socketPath}. Refusing to take it over — close the other instance first.`,
        );
      rmSync(socketPath, { force: true });
      mkdirSync(dirname(socketPath), { recursive: true, mode: 0o700 });
    }
    writeTokenFile(tokenPath, endpoint, platform);
    const server = createServer((socket) => this.#accept(socket));
    this.#server = server;
    this.#endpoint = endpoint;
    await new Promise<void>((resolve) => {
      server.once('listening', resolve).on('error', ({ message }) => {
        console.warn(`[browser-bridge] cannot listen: ${message}`);
        resolve();
      });
      server.listen(endpoint.address);
    });
    closeToOthers(endpoint.address, platform);
  }

  #accept(socket: Socket): void {
    socket.on('error', () => {});
    if (this.#isOfAnotherUser(socket)) {
      socket.destroy();
      return;
    }
    const connection = new BridgeConnection(socket, {
      authenticate: (message) => this.#isAllowed(message),
      shakeHands: (caller, message) => this.#shakeHands(caller, message),
      answer: (caller, request) => this.#answer(caller, request),
    });
    this.#connections.add(connection);
    void connection.serve().then(() => this.#connections.delete(connection));
  }

  /** A caller whom the system cannot tell is admitted by the token alone. */
  #isOfAnotherUser(socket: Socket): boolean {
    const ownUid = process.getuid?.();
    const { peerCredentials, platform } = this.#options;
    if (platform === 'win32' || ownUid === undefined || !peerCredentials.isAvailable()) return false;
    const uid = peerCredentials.peerUid(descriptorOf(socket));
    if (uid < 0 || uid === ownUid) return false;
    this.#noteRefusal('browser_autofill_peer_rejected', { uid });
    return true;
  }

  #isAllowed({ token, callerOrigin }: JsonRecord): boolean {
    if (!tokensMatch(token, this.#endpoint?.token)) return false;
    const origin = textOf(callerOrigin);
    if (origin && this.#options.allowedOrigins().includes(origin)) return true;
    this.#noteRefusal('browser_autofill_origin_rejected', { callerOrigin: origin });
    return false;
  }

  #shakeHands(connection: BridgeConnection, message: JsonRecord): Promise<BridgeKey | undefined> {
    const { pairingStore } = this;
    const vaultState = () => ({
      locked: !this.#options.authService.isUnlocked(),
      canUnlockWithBiometric: this.#door.canUnlockWithBiometric(),
    });
    return shakeHands({ ...this.#options, pairingStore, vaultState }, connection, message);
  }

  /** The switch is read for each request: turning it off ends fills at once. */
  async #answer(connection: BridgeConnection, request: JsonRecord): Promise<void> {
    if (!this.#options.isAutofillEnabled()) return connection.replySecure(errorFrame('autofill_disabled'));
    const type = String(request['type']);
    if (!Object.hasOwn(this.#requests, type))
      return connection.replySecure(errorFrame(`Unknown request type: ${type}`));
    await this.#requests[type]?.(connection, request);
  }

  /** Whoever is refused is refused, also when it can't be noted down. */
  #noteRefusal(event: string, payload: object): void {
    const { documentStoreService } = this.#options;
    try {
      documentStoreService.queuePostUnlockWork(() =>
        documentStoreService.logAuditEvent(event, null, payload),
      );
    } catch (error) {
      console.warn('[browser-bridge] a refusal was not recorded:', (error as Error).message);
    }
  }
}

/** The socket's own number in this process, which the system's questions about it need. */
function descriptorOf(socket: Socket): number {
  const { _handle: handle } = socket as unknown as { readonly _handle?: { readonly fd?: number } | null };
  return handle?.fd ?? -1;
}

/** Some systems have no rights for sockets; the token is needed everywhere. */
function closeToOthers(address: string, platform: NodeJS.Platform): void {
  if (platform === 'win32') return;
  try {
    chmodSync(address, 0o600);
  } catch {
    // The socket is gone already, or knows no rights.
  }
}
