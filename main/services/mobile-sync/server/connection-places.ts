import type { Socket } from 'node:net';

/** Together with the largest body they bound what the network can make this computer hold. */
const MOST = 32;
const MOST_PER_ADDRESS = 8;
/** No phone opens more at once. */
const FEW = 4;
/** By then a phone has sent its first request. */
const PATIENCE_MS = 5_000;

interface Place {
  readonly socket: Socket;
  readonly address: string;
  readonly openedAt: number;
}

const known = new WeakSet<Socket>();

/** The connection has carried a request whose signature holds. */
export function keepPlaceOf(socket: Socket): void {
  known.add(socket);
}

/** Whoever connects gets a place, if need be that of somebody else: full of strangers, the server still hears phones. */
export class ConnectionPlaces {
  /** In the order in which they were opened. */
  readonly #places = new Set<Place>();

  take(socket: Socket): void {
    const place = { socket, address: socket.remoteAddress ?? '', openedAt: performance.now() };
    this.#places.add(place);
    socket.once('close', () => this.#places.delete(place));
    const neighbours = [...this.#places].filter(({ address }) => address === place.address);
    if (neighbours.length > MOST_PER_ADDRESS) this.#free(neighbours);
    else if (this.#places.size > MOST) this.#free([...this.#places]);
  }

  /** Strangers go first, then those whose address holds the most places, then the oldest. */
  #free(candidates: readonly Place[]): void {
    const held = new Map<string, number>();
    for (const { address } of candidates) held.set(address, (held.get(address) ?? 0) + 1);
    const heldWith = ({ address }: Place) => held.get(address) ?? 0;
    const isStranger = (place: Place) =>
      !known.has(place.socket) && (heldWith(place) > FEW || performance.now() - place.openedAt > PATIENCE_MS);
    const [first] = candidates.toSorted(
      (a, b) => Number(isStranger(b)) - Number(isStranger(a)) || heldWith(b) - heldWith(a),
    );
    if (!first) return;
    this.#places.delete(first);
    first.socket.destroy();
  }
}
