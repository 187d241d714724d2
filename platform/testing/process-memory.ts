import { closeSync, openSync, readdirSync, readFileSync, readSync } from 'node:fs';

export interface RunningProcess {
  readonly pid: number;
  readonly command: string;
}

/** The processes that one has started, and those that they have; only on Linux. */
export function processesBelow(root: number): RunningProcess[] {
  const all = readdirSync('/proc').flatMap((name) => {
    if (!/^\d+$/.test(name)) return [];
    const status = read(`/proc/${name}/stat`);
    const parent = Number(status.slice(status.lastIndexOf(')') + 2).split(' ')[1]);
    const command = read(`/proc/${name}/cmdline`).replaceAll('\0', ' ').trim();
    return [{ pid: Number(name), parent, command }];
  });
  const below = (parent: number): RunningProcess[] =>
    all.filter((child) => child.parent === parent).flatMap((child) => [child, ...below(child.pid)]);
  return below(root);
}

/** Ends those at once, as the system does when memory runs out. */
export function killProcesses(processes: readonly RunningProcess[]): void {
  for (const { pid } of processes)
    try {
      process.kill(pid, 'SIGKILL');
    } catch (error) {
      if (!hasEnded(error)) throw error;
    }
}

const PART = 4 * 2 ** 20;

/**
 * How often each text, however it is written, or key stands in what a process has in its memory. One that has ended has
 * none.
 */
export function countInMemory(pid: number, secrets: readonly (string | Uint8Array)[]): number[] {
  const counts = secrets.map(() => 0);
  const wanted = secrets.map((secret) =>
    typeof secret === 'string'
      ? [Buffer.from(secret, 'utf8'), Buffer.from(secret, 'utf16le')]
      : [Buffer.from(secret)],
  );
  const overlap = Math.max(...wanted.flat().map(({ length }) => length)) - 1;
  const memory = openMemory(pid);
  if (memory === undefined) return counts;
  const part = Buffer.alloc(PART);
  try {
    for (const [start, end] of writableRegions(pid))
      for (let from = start; from < end; from += PART - overlap) {
        const length = readAt(memory, part, from, Math.min(PART, end - from));
        const bytes = part.subarray(0, length);
        for (const [index, forms] of wanted.entries())
          for (const form of forms) counts[index] = (counts[index] ?? 0) + count(bytes, form);
        if (length < PART) break;
      }
  } finally {
    closeSync(memory);
    part.fill(0);
  }
  return counts;
}

function openMemory(pid: number): number | undefined {
  try {
    return openSync(`/proc/${pid}/mem`, 'r');
  } catch (error) {
    if (hasEnded(error)) return undefined;
    throw error;
  }
}

/** A process may end between being listed and being opened, or while it is. */
const hasEnded = (error: unknown): boolean =>
  ['ENOENT', 'ESRCH'].includes((error as NodeJS.ErrnoException).code ?? '');

function writableRegions(pid: number): (readonly [number, number])[] {
  return read(`/proc/${pid}/maps`)
    .split('\n')
    .flatMap((line) => {
      const [, start = '', end = ''] = /^([\da-f]+)-([\da-f]+) rw/.exec(line) ?? [];
      return start ? [[Number.parseInt(start, 16), Number.parseInt(end, 16)] as const] : [];
    });
}

/** Nothing, where the process has given the place back meanwhile. */
function readAt(file: number, into: Buffer, position: number, length: number): number {
  try {
    return readSync(file, into, 0, length, position);
  } catch {
    return 0;
  }
}

function count(bytes: Buffer, wanted: Buffer): number {
  let found = 0;
  for (let at = bytes.indexOf(wanted); at >= 0; at = bytes.indexOf(wanted, at + 1)) found += 1;
  return found;
}

/** Empty when the process has just ended. */
function read(path: string): string {
  try {
    return readFileSync(path, 'utf8');
  } catch {
    return '';
  }
}
