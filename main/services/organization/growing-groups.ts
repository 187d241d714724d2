import { DisjointSets } from '@korvano/shared/duplicates/duplicate-edges.ts';

/** In a group of this size every edge counts: what is said of it is made of all of them. */
const SMALL_GROUP = 6;

/** The groups that edges have made so far, by which an edge is known that needs no look any more. */
export class GrowingGroups {
  readonly #sets = new DisjointSets();
  readonly #sizes = new Map<string, number>();
  readonly #most: number;

  /** No group needs more documents than that. */
  constructor(most: number) {
    this.#most = most;
  }

  /** Whether the edge joins two documents that are not in one group yet, and neither is in one that is full. */
  needs(left: string, right: string): boolean {
    const [one, other] = [this.#sets.rootOf(left), this.#sets.rootOf(right)];
    if (one === other) return this.#sizeOf(one) <= SMALL_GROUP;
    return Math.max(this.#sizeOf(one), this.#sizeOf(other)) < this.#most;
  }

  join(left: string, right: string): void {
    const [one, other] = [this.#sets.rootOf(left), this.#sets.rootOf(right)];
    if (one === other) return;
    const size = this.#sizeOf(one) + this.#sizeOf(other);
    this.#sets.join(one, other);
    this.#sizes.set(this.#sets.rootOf(one), size);
  }

  #sizeOf(root: string): number {
    return this.#sizes.get(root) ?? 1;
  }
}
