import { createSocket, type RemoteInfo, type Socket } from 'node:dgram';
import { networkInterfaces } from 'node:os';
import { type Interfaces, pickLanIp } from '../server/lan-address.ts';
import { buildAnswer, type DnsRecord, parseQuery } from './dns-message.ts';

const GROUP = '224.0.0.251';
const MDNS_PORT = 5353;
const SERVICE = '_korvano._tcp.local';
const INSTANCE = `korvano.${SERVICE}`;
const HOST = 'korvano.local';
const TTL_S = 120;
const JOIN_EVERY_MS = 10_000;
/** The address may change with the network. */
const ADDRESS_TTL_S = 10;
/** A text of a record holds this many fingerprints of 32 characters, with its name and their commas. */
const FINGERPRINTS_IN_TEXT = 7;

export interface Advertisement {
  /** Of the sync server. */
  readonly port: number;
  readonly desktopId: string;
  readonly fingerprints: Fingerprints;
}

/** Of all pairings: each phone looks for its own. An answer has room for a few. */
export interface Fingerprints {
  /** Of phones that sync, or have to be told to erase their copy. */
  readonly awaited: readonly string[];
  readonly others: readonly string[];
}

interface MdnsOptions {
  readonly port?: number;
  readonly lanAddress?: () => string | null;
  readonly interfaces?: () => Interfaces;
}

/** Tells phones in the local network where this computer is. It only answers; it says nothing unasked. */
export class MdnsService {
  readonly #port: number;
  readonly #lanAddress: () => string | null;
  readonly #interfaces: () => Interfaces;
  #socket: Socket | null = null;
  #advertisement: Advertisement | null = null;
  #answers = 0;

  constructor({
    port = MDNS_PORT,
    lanAddress = pickLanIp,
    interfaces = networkInterfaces,
  }: MdnsOptions = {}) {
    this.#port = port;
    this.#interfaces = interfaces;
    this.#lanAddress = lanAddress;
  }

  /** Where the system lets nobody listen, phones still find this computer by the address in the code. */
  start(advertisement: Advertisement): void {
    this.stop();
    this.#advertisement = advertisement;
    const socket = createSocket({ type: 'udp4', reuseAddr: true });
    this.#socket = socket;
    socket.on('error', (error) => {
      console.warn('[mdns] phones cannot look for this computer:', error.message);
      if (this.#socket === socket) this.stop();
    });
    socket.on('message', (packet, sender) => {
      try {
        this.#answer(socket, packet, sender);
      } catch (error) {
        // The network went away between two lines; the phone asks again.
        console.warn('[mdns] no answer:', (error as Error).message);
      }
    });
    socket.bind(this.#port, () => {
      socket.setMulticastTTL(255);
      const unreachable = new Set<string>();
      const join = () => joinEveryNetwork(socket, this.#interfaces(), unreachable);
      join();
      // A computer is opened before its network is up, and carried from one into another.
      const joining = setInterval(join, JOIN_EVERY_MS).unref();
      socket.once('close', () => clearInterval(joining));
    });
  }

  refreshFingerprints(fingerprints: Fingerprints): void {
    if (this.#advertisement) this.#advertisement = { ...this.#advertisement, fingerprints };
  }

  isRunning(): boolean {
    return this.#socket !== null;
  }

  stop(): void {
    this.#socket?.close();
    this.#socket = null;
    this.#advertisement = null;
  }

  #answer(socket: Socket, packet: Buffer, sender: RemoteInfo): void {
    const query = parseQuery(packet);
    const address = this.#lanAddress();
    if (!query?.names.some((name) => name === SERVICE || `${name}.local` === SERVICE)) return;
    if (!this.#advertisement || !address) return;
    const records = recordsOf(this.#advertisement, address, this.#answers++);
    // Whoever asks from another port is no full participant, and waits for an answer of its own.
    if (sender.port === MDNS_PORT) {
      socket.setMulticastInterface(address);
      socket.send(buildAnswer(records), MDNS_PORT, GROUP, ignore);
    } else socket.send(buildAnswer(records, query), sender.port, sender.address, ignore);
  }
}

/** Phones may ask in each of them. One that can't be joined is no reason to be silent in the others, and is told once. */
function joinEveryNetwork(socket: Socket, interfaces: Interfaces, unreachable: Set<string>): void {
  for (const { address, family, internal } of Object.values(interfaces).flatMap((known) => known ?? []))
    if (family === 'IPv4' && !internal)
      try {
        socket.addMembership(GROUP, address);
      } catch (error) {
        const isJoined = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
        if (isJoined || unreachable.has(address)) continue;
        unreachable.add(address);
        console.warn('[mdns] not reachable in one network:', (error as Error).message);
      }
}

/** At most so many of them, and at the next turn those that follow. */
function inTurn(fingerprints: readonly string[], room: number, turn: number): string[] {
  const start = fingerprints.length > room ? (turn * room) % fingerprints.length : 0;
  return [...fingerprints.slice(start), ...fingerprints.slice(0, start)].slice(0, room);
}

/** The phone asks again. */
const ignore = (): void => undefined;

function recordsOf(
  { port, desktopId, fingerprints: { awaited, others } }: Advertisement,
  address: string,
  turn: number,
): DnsRecord[] {
  const named = inTurn(awaited, FINGERPRINTS_IN_TEXT, turn);
  named.push(...inTurn(others, FINGERPRINTS_IN_TEXT - named.length, turn));
  const texts = ['v=2', `fp=${named.join(',')}`, `id=${desktopId}`];
  return [
    { name: SERVICE, type: 'PTR', ttl: TTL_S, target: INSTANCE },
    { name: INSTANCE, type: 'SRV', ttl: TTL_S, port, target: HOST },
    { name: INSTANCE, type: 'TXT', ttl: TTL_S, texts },
    { name: HOST, type: 'A', ttl: ADDRESS_TTL_S, address },
  ];
}
