/** The quantile of sorted numbers, between two of them in proportion. */
export function quantileOf(sorted: readonly number[], quantile: number): number {
  const position = (sorted.length - 1) * quantile;
  const [below, above] = [sorted[Math.floor(position)] ?? 0, sorted[Math.ceil(position)] ?? 0];
  return below + (above - below) * (position - Math.floor(position));
}

/** That many of the items, chosen at random. */
export function drawSome<Item>(items: readonly Item[], count: number): Item[] {
  const left = [...items];
  return Array.from({ length: Math.min(count, items.length) }, () => {
    const place = randomBelow(left.length);
    const [drawn] = left.splice(place, 1);
    return drawn as Item;
  });
}

export const randomBelow = (count: number): number => Math.floor(Math.random() * count);
