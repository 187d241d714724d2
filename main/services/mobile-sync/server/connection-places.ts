import type { IncomingMessage, ServerResponse } from 'node:http';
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
  /** Requests that it has carried and that were not answered yet; null before the first. */
  open: number | null;
}

/** Whoever connects gets a place, if need be that of somebody else: full of strangers, the server still hears phones. */
export class ConnectionPlaces {
  /** In the order in which they were opened. */
  readonly #places = new Set<Place>();
  readonly #known = new WeakSet<Socket>();
  /** Where phones are, and when each was heard there last. */
  readonly #phones = new Map<string, number>();

  take(socket: Socket): void {
    const place: Place = {
      socket,
      address: socket.remoteAddress ?? '',
      openedAt: performance.now(),
      open: null,
    };
    this.#places.add(place);
    socket.once('close', () => this.#places.delete(place));
    const neighbours = [...this.#places].filter(({ address }) => address === place.address);
    if (neighbours.length > MOST_PER_ADDRESS) this.#free(neighbours);
    else if (this.#places.size > MOST) this.#free([...this.#places]);
  }

  /** A request comes by the connection, and has ended with its answer. */
  serve({ socket }: IncomingMessage, response: ServerResponse): void {
    const place = [...this.#places].find((taken) => taken.socket === socket);
    if (!place) return;
    place.open = (place.open ?? 0) + 1;
    response.once('close', () => {
      place.open = (place.open ?? 1) - 1;
    });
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
    const isPhoneNear = heardAt !== undefined && now - heardAt < LATELY_MS;
    // Nothing is lost with a connection that only waits for the next request.
    const first = neighbours.toSorted((a, b) => Number(a.open === 0) - Number(b.open === 0)).slice(0, FEW);
    if (isPhoneNear && first.includes(place)) return 2;
    if (this.#known.has(place.socket)) return 1;
    return neighbours.length > FEW || now - place.openedAt > PATIENCE_MS ? 0 : 1;
  }
}
