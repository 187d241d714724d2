export interface Done<Item, Result> {
  readonly item: Item;
  readonly outcome: PromiseSettledResult<Result>;
}

interface Started<Item, Result> {
  readonly item: Item;
  readonly end: Promise<unknown>;
  outcome?: PromiseSettledResult<Result>;
}

/**
 * The items with their results, in order and in groups: whatever is done when the last group has been dealt with, and no
 * more than `most` at once. The work on the next few items goes on meanwhile. `onWait` is told the item that comes next.
 */
export async function* workTogether<Item, Result>(
  items: readonly Item[],
  most: number,
  work: (item: Item) => Promise<Result>,
  onWait: (item: Item, index: number) => void,
): AsyncGenerator<readonly Done<Item, Result>[]> {
  const waiting = items.values();
  const started: Started<Item, Result>[] = [];
  const startMore = () => {
    while (started.length < 2 * most) {
      const { value: item, done } = waiting.next();
      if (done) return;
      const end = work(item).then(
        (value) => settle({ status: 'fulfilled', value }),
        (reason) => settle({ status: 'rejected', reason }),
      );
      const entry: Started<Item, Result> = { item, end };
      const settle = (outcome: PromiseSettledResult<Result>) => {
        entry.outcome = outcome;
      };
      started.push(entry);
    }
  };

  let done = 0;
  startMore();
  while (started[0]) {
    onWait(started[0].item, done);
    await started[0].end;
    const unfinished = started.findIndex(({ outcome }) => !outcome);
    const count = Math.min(unfinished < 0 ? started.length : unfinished, most);
    const group = started.splice(0, count);
    done += count;
    startMore();
    yield group.flatMap(({ item, outcome }) => (outcome ? [{ item, outcome }] : []));
  }
}
