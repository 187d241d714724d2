import { readdirSync, readFileSync } from 'node:fs';

/** What the system counts in. */
const TICK_MS = 10;

/** How many milliseconds the process and all that it has started have worked so far; 0 where the system doesn't tell. */
export function workOf(pid: number): number {
  const processes = new Map(readProcesses().map((one) => [one.pid, one]));
  const isOurs = (candidate: number): boolean =>
    candidate === pid || (processes.has(candidate) && isOurs(processes.get(candidate)?.parent ?? 0));
  return [...processes.values()].reduce((sum, one) => sum + (isOurs(one.pid) ? one.workMs : 0), 0);
}

function readProcesses() {
  try {
    return readdirSync('/proc')
      .filter((name) => /^\d+$/.test(name))
      .flatMap(readProcess);
  } catch {
    return [];
  }
}

function readProcess(pid: string) {
  try {
    // Of itself, and of what it has started and outlived. What stands before is the program's name, which may hold anything.
    const fields = readFileSync(`/proc/${pid}/stat`, 'utf8').split(') ').at(-1)?.split(' ').map(Number) ?? [];
    const [, parent = 0] = fields;
    const times = fields.slice(11, 15);
    return [{ pid: Number(pid), parent, workMs: times.reduce((sum, ticks) => sum + ticks, 0) * TICK_MS }];
  } catch {
    return [];
  }
}

/** For how long some program has waited for a processor since the computer started; 0 where the system doesn't tell. */
export function busyMs(): number {
  try {
    const [, total = 0] = /^some .*total=(\d+)/.exec(readFileSync('/proc/pressure/cpu', 'utf8')) ?? [];
    return Number(total) / 1_000;
  } catch {
    return 0;
  }
}
