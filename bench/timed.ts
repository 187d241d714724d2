/** How many milliseconds the work takes. */
export async function timed(work: () => unknown): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

/** The same for work that nothing waits for. */
export function timedAtOnce(work: () => void): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}
