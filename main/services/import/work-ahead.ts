/** Each item with its result, in order, while the work on the next few items goes on. */
export function* workAhead<Item, Result>(
  items: readonly Item[],
  count: number,
  work: (item: Item) => Promise<Result>,
): Generator<readonly [Item, Promise<Result>]> {
  const started: (readonly [Item, Promise<Result>])[] = [];
  for (const item of items) {
    const result = work(item);
    // A failure is met when its turn comes.
    result.catch(() => {});
    started.push([item, result]);
    const first = started.length > count && started.shift();
    if (first) yield first;
  }
  yield* started;
}
