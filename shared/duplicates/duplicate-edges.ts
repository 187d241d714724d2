import { groupBy } from './group-by.ts';
import type { RelationType } from './relation-types.ts';
import { MIN_KEPT_APART_MATCH } from './withheld-duplicate-reasons.ts';

/** What joins two documents, with whatever else its owner carries along. */
export interface DuplicateEdge {
  readonly left: string;
  readonly right: string;
  readonly relation: RelationType;
  /** What the two share: only documents with the same anchor stand in one group. `content` when absent. */
  readonly anchor?: string | null;
  readonly score?: number | null;
}

/** How strong an edge must be to be listed. */
export interface EdgeListingOptions {
  /** For `similar` edges; without it none is listed. */
  readonly minScore?: number | null;
  readonly minDuplicateScore?: number | null;
  readonly minVersionScore?: number | null;
  /** Lists a version whose texts are too unalike when this share of its fields agrees, in percent. */
  readonly minVersionMatchPercent?: number | null;
  readonly pairMatchPercent?: (left: string, right: string) => number | null;
}

export interface EdgeComponent<Edge extends DuplicateEdge = DuplicateEdge> {
  readonly ids: readonly string[];
  readonly edges: readonly Edge[];
}

export const STRONG_DUPLICATE_SCORE = 0.95;
export const STRONG_VERSION_SCORE = 0.9;

/** What Duplicate Cleanup lists: scores end at 1, so no edge that says no more than `similar`. */
export const PANEL_BARS = Object.freeze({
  minScore: 1.01,
  minDuplicateScore: STRONG_DUPLICATE_SCORE,
  minVersionScore: STRONG_VERSION_SCORE,
  minVersionMatchPercent: MIN_KEPT_APART_MATCH,
});

/** The same for both orders of the two ids. */
export function pairKey(left: string, right: string): string {
  return left < right ? `${left}|${right}` : `${right}|${left}`;
}

/** Every two of them, in their order. */
export function pairsOf<Item>(items: readonly Item[]): (readonly [Item, Item])[] {
  return items.flatMap((item, place) => items.slice(place + 1).map((other) => [item, other] as const));
}

export function isListedEdge(edge: DuplicateEdge, options: EdgeListingOptions): boolean {
  const score = edge.score ?? 0;
  switch (edge.relation) {
    case 'similar':
      return score >= (options.minScore ?? Number.POSITIVE_INFINITY);
    case 'duplicate_near':
      return score >= (options.minDuplicateScore ?? 0);
    case 'version_of':
      return score >= (options.minVersionScore ?? 0) || hasAgreeingFields(edge, options);
    default:
      return true;
  }
}

/**
 * Joins the listed edges into groups, in the order in which they begin. Only what shares an anchor is joined, so that
 * one document cannot bridge two groups that have nothing to do with each other; it may stand in both.
 */
export function groupDuplicateEdges<Edge extends DuplicateEdge>(
  edges: readonly Edge[],
  options: EdgeListingOptions,
): EdgeComponent<Edge>[] {
  const nodes = new DisjointSets();
  const kept = new Map<string, { readonly edge: Edge; readonly node: string }>();
  for (const edge of edges) {
    const { left, right, relation } = edge;
    if (!left || !right || left === right || !isListedEdge(edge, options)) continue;
    const anchor = nodeAnchor(edge);
    const key = [pairKey(left, right), relation, anchor].join('::');
    if (kept.has(key)) continue;
    const node = `${left}::${anchor}`;
    kept.set(key, { edge, node });
    nodes.join(node, `${right}::${anchor}`);
  }

  const components = new Map<string, EdgeComponent<Edge>>();
  for (const members of groupBy(kept.values(), ({ node }) => nodes.rootOf(node)).values()) {
    const ids = [...new Set(members.flatMap(({ edge }) => [edge.left, edge.right]))];
    const key = [...ids].sort().join('|');
    if (!components.has(key)) components.set(key, { ids, edges: members.map(({ edge }) => edge) });
  }
  return [...components.values()];
}

/** Asked only when the texts have not settled it. */
function hasAgreeingFields({ left, right }: DuplicateEdge, options: EdgeListingOptions): boolean {
  const { minVersionMatchPercent, pairMatchPercent } = options;
  if (minVersionMatchPercent == null || !pairMatchPercent) return false;
  const percent = pairMatchPercent(left, right);
  return percent !== null && percent >= minVersionMatchPercent;
}

/** Copies of one month's statement and the next month's share the account, and are two matters. */
function nodeAnchor({ left, right, relation, anchor }: DuplicateEdge): string {
  if (relation === 'similar') return `similar_pair:${pairKey(left, right)}`;
  return relation === 'version_of' ? `version:${anchor || 'content'}` : anchor || 'content';
}

/** Things that belong together, each set known by one of them. */
export class DisjointSets {
  readonly #parents = new Map<string, string>();

  rootOf(node: string): string {
    const path: string[] = [];
    let root = node;
    for (let parent = this.#parents.get(root); parent !== undefined; parent = this.#parents.get(root)) {
      path.push(root);
      root = parent;
    }
    for (const passed of path) this.#parents.set(passed, root);
    return root;
  }

  join(one: string, other: string): void {
    const [root, otherRoot] = [this.rootOf(one), this.rootOf(other)];
    if (root !== otherRoot) this.#parents.set(otherRoot, root);
  }
}
