import type { Socket } from 'node:net';

/** Together with the largest body they bound what the network can make this computer hold. */
const MOST = 32;
const MOST_PER_ADDRESS = 8;
/** No phone opens more at once. */
const FEW = 4;
/** By then a phone has sent its first request, unless it sends a long one. */
const PATIENCE_MS = 5_000;
/** So long after its last word a phone is taken to be still there. */
const LATELY_MS = 900_000;

interface Place {
  readonly socket: Socket;
  readonly address: string;
  readonly openedAt: number;
}

/** Whoever connects gets a place, if need be that of somebody else: full of strangers, the server still hears phones. */
export class ConnectionPlaces {
  /** In the order in which they were opened. */
  readonly #places = new Set<Place>();
  readonly #known = new WeakSet<Socket>();
  /** Where phones are, and when each was heard there last. */
  readonly #phones = new Map<string, number>();

  take(socket: Socket): void {
    const place = { socket, address: socket.remoteAddress ?? '', openedAt: performance.now() };
    this.#places.add(place);
    socket.once('close', () => this.#places.delete(place));
    const neighbours = [...this.#places].filter(({ address }) => address === place.address);
    if (neighbours.length > MOST_PER_ADDRESS) this.#free(neighbours);
    else if (this.#places.size > MOST) this.#free([...this.#places]);
  }

  /** The connection has carried a request whose signature holds, which takes no more than the code. */
  keep(socket: Socket): void {
    this.#known.add(socket);
  }

  /** A phone itself speaks from there. Its next connection is kept before it has said anything. */
  keepFor(socket: Socket): void {
    if (socket.remoteAddress) this.#phones.set(socket.remoteAddress, performance.now());
  }

  /** Strangers go first and phones last, then those whose address holds the most places, then the oldest. */
  #free(candidates: readonly Place[]): void {
    const [first] = candidates
      .map((place) => {
        const neighbours = candidates.filter(({ address }) => address === place.address);
        return { place, held: neighbours.length, rank: this.#rankOf(place, neighbours) };
      })
      .toSorted((a, b) => a.rank - b.rank || b.held - a.held);
    if (!first) return;
    this.#places.delete(first.place);
    first.place.socket.destroy();
  }

  #rankOf(place: Place, neighbours: readonly Place[]): number {
    const now = performance.now();
    const heardAt = this.#phones.get(place.address);
    if (heardAt !== undefined && now - heardAt < LATELY_MS && neighbours.indexOf(place) < FEW) return 2;
    if (this.#known.has(place.socket)) return 1;
    return neighbours.length > FEW || now - place.openedAt > PATIENCE_MS ? 0 : 1;
  }
}
