/** One of the desktop shell's own processes. */
export interface ShellProcessMetric {
  readonly pid: number;
  /** Processor time since it started. */
  readonly cpuSeconds?: number;
  /** Percent of one core since whoever asked last. */
  readonly cpuPercent?: number;
  readonly residentBytes?: number;
}

export type ReadShellProcesses = () => readonly ShellProcessMetric[] | Promise<readonly ShellProcessMetric[]>;

interface Query {
  readonly atMs: number;
  readonly seconds: ReadonlyMap<number, number>;
}

/**
 * Gives, at each call, the processor time that the shell's processes used since the call before, in percent of one
 * core: 0 when they cannot be read.
 */
export function createShellCpuMeter(
  readProcesses: ReadShellProcesses,
  now: () => number,
): () => Promise<number> {
  let previous: Query | undefined;
  return async () => {
    let metrics: readonly ShellProcessMetric[];
    try {
      metrics = await readProcesses();
    } catch {
      return 0;
    }
    const seconds = new Map<number, number>();
    for (const { pid, cpuSeconds } of metrics)
      if (cpuSeconds !== undefined && Number.isFinite(cpuSeconds) && cpuSeconds >= 0)
        seconds.set(pid, cpuSeconds);
    // Percent figures measure from the last query of any caller, so cumulative seconds come first.
    if (seconds.size === 0) return metrics.reduce((sum, { cpuPercent }) => sum + (cpuPercent ?? 0), 0);
    const query = { atMs: now(), seconds };
    const percent = previous ? percentSince(previous, query) : 0;
    previous = query;
    return percent;
  };
}

function percentSince(previous: Query, current: Query): number {
  const elapsedSeconds = (current.atMs - previous.atMs) / 1000;
  if (elapsedSeconds <= 0) return 0;
  let used = 0;
  for (const [pid, seconds] of current.seconds) {
    // A process that has just started is counted from its second query on.
    const before = previous.seconds.get(pid);
    if (before !== undefined && seconds >= before) used += seconds - before;
  }
  return (used / elapsedSeconds) * 100;
}
