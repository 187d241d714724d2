/**
 * Resolves once the work has ended, however it did. Whatever is queued behind work waits for this: its result, perhaps a
 * paper's text, would otherwise stay in memory until the next.
 */
export const endOf = (work: Promise<unknown>): Promise<void> =>
  work.then(
    () => {},
    () => {},
  );
