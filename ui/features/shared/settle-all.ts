export interface Settled {
  readonly done: number;
  /** The reasons of those that failed. */
  readonly failures: readonly unknown[];
}

const AT_ONCE = 16;

/** Does the same with each of them, some at a time, and goes on after a failure. */
export async function settleAll<Item>(
  items: readonly Item[],
  action: (item: Item) => Promise<unknown>,
): Promise<Settled> {
  const failures: unknown[] = [];
  let next = 0;
  const work = async () => {
    while (next < items.length) {
      const item = items[next++] as Item;
      await action(item).catch((failure) => failures.push(failure));
    }
  };
  await Promise.all(Array.from({ length: Math.min(AT_ONCE, items.length) }, work));
  return { done: items.length - failures.length, failures };
}
