import { readdirSync, readFileSync } from 'node:fs';

/** What the system counts in. */
const TICK_MS = 10;
const SAMPLED_EVERY_MS = 5;

interface Process {
  readonly pid: number;
  readonly parent: number;
  readonly workMs: number;
}

/** How many milliseconds the process and all that it has started have worked so far; 0 where the system doesn't tell. */
export const workOf = (pid: number): number => processesOf(pid).reduce((sum, { workMs }) => sum + workMs, 0);

/** What the process and all that it has started hold of the computer's memory, in MB; 0 where the system doesn't tell. */
export const memoryOf = (pid: number): number =>
  processesOf(pid).reduce((sum, one) => {
    // What several share counts for each in part.
    const [, kilobytes = 0] = /^Pss:\s+(\d+)/m.exec(read(`/proc/${one.pid}/smaps_rollup`)) ?? [];
    return sum + Number(kilobytes) / 1024;
  }, 0);

/** The thread that draws the page: of all that the application has started to draw one, that which has worked most. */
export function drawingThreadOf(pid: number): number | undefined {
  const drawing = processesOf(pid).filter((one) => commandOf(one.pid).includes('--type=renderer'));
  return drawing.toSorted((one, other) => other.workMs - one.workMs)[0]?.pid;
}

/**
 * Follows how long a thread waits for a processor. The function that it returns ends that, and gives another one, which tells
 * how much of a time between two moments the thread itself took: when others hold the processors, that is no fault of ours.
 */
export function watchOwnTime(thread: number | undefined): () => (from: number, to: number) => number {
  const samples = [{ at: Date.now(), queuedMs: queuedMs(thread) }];
  const timer = setInterval(
    () => samples.push({ at: Date.now(), queuedMs: queuedMs(thread) }),
    SAMPLED_EVERY_MS,
  );
  return () => {
    clearInterval(timer);
    const queuedUntil = (time: number) =>
      (samples.find(({ at }) => at >= time) ?? samples.at(-1))?.queuedMs ?? 0;
    return (from, to) => Math.max(to - from - (queuedUntil(to) - queuedUntil(from)), 0);
  };
}

/** For how long some program has waited for a processor since the computer started; 0 where the system doesn't tell. */
export function busyMs(): number {
  const [, total = 0] = /^some .*total=(\d+)/.exec(read('/proc/pressure/cpu')) ?? [];
  return Number(total) / 1_000;
}

const queuedMs = (thread: number | undefined): number =>
  Number(read(`/proc/${thread}/schedstat`).split(' ')[1] ?? 0) / 1e6;

const commandOf = (pid: number): string => read(`/proc/${pid}/cmdline`);

function processesOf(pid: number): readonly Process[] {
  const processes = new Map(readProcesses().map((one) => [one.pid, one]));
  const isOurs = (candidate: number): boolean => {
    const parent = processes.get(candidate)?.parent;
    return candidate === pid || (parent !== undefined && isOurs(parent));
  };
  return [...processes.values()].filter((one) => isOurs(one.pid));
}

function readProcesses(): readonly Process[] {
  try {
    return readdirSync('/proc')
      .filter((name) => /^\d+$/.test(name))
      .flatMap((name) => {
        // What stands before is the program's name, which may hold anything.
        const fields = read(`/proc/${name}/stat`).split(') ').at(-1)?.split(' ').map(Number) ?? [];
        // Its own work, and that of what it has started and outlived.
        const ticks = fields.slice(11, 15).reduce((sum, part) => sum + part, 0);
        return fields.length > 15
          ? [{ pid: Number(name), parent: fields[1] ?? 0, workMs: ticks * TICK_MS }]
          : [];
      });
  } catch {
    return [];
  }
}

/** Nothing where it isn't told, or the process has just ended. */
function read(path: string): string {
  try {
    return readFileSync(path, 'utf8');
  } catch {
    return '';
  }
}
