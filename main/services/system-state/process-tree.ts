import { readdirSync, readFileSync } from 'node:fs';
import type { ShellProcessMetric } from './shell-cpu-meter.ts';

/** The kernel counts processor time in hundredths of a second. */
const TICKS_PER_SECOND = 100;

interface ProcessEntry {
  readonly pid: number;
  readonly parent: number;
  readonly cpuSeconds: number;
  readonly residentBytes: number;
}

/**
 * Linux: gives a function that reads this process and everything it has started, the browser that draws the window included,
 * as one. Memory that processes share counts for none of them; the time of those that have ended still does, as most
 * recognisers run for a second or two. The computer's other processes are looked at once: reading them all each time would
 * be most of what the application does at rest.
 */
export function createProcessTreeReader(
  root = process.pid,
  folder = '/proc',
): () => Required<Pick<ShellProcessMetric, 'pid' | 'cpuSeconds' | 'residentBytes'>> {
  let others = new Set<string>();
  return () => {
    const children = new Map<number, ProcessEntry[]>();
    const listed = readdirSync(folder).filter((name) => /^\d+$/.test(name));
    let self: ProcessEntry | undefined;
    for (const name of listed) {
      const entry = others.has(name) ? undefined : readEntry(folder, Number(name));
      if (entry?.pid === root) self = entry;
      else if (entry) children.set(entry.parent, [...(children.get(entry.parent) ?? []), entry]);
    }
    const tree = self ? [self] : [];
    for (const entry of tree) tree.push(...(children.get(entry.pid) ?? []));
    const own = new Set(tree.map(({ pid }) => String(pid)));
    // Those that have ended are forgotten, since their number may come again.
    others = new Set(listed.filter((name) => !own.has(name)));
    const sumOf = (count: (entry: ProcessEntry) => number) =>
      tree.reduce((sum, entry) => sum + count(entry), 0);
    return {
      pid: root,
      cpuSeconds: sumOf(({ cpuSeconds }) => cpuSeconds),
      residentBytes: sumOf(({ residentBytes }) => residentBytes),
    };
  };
}

function readEntry(folder: string, pid: number): ProcessEntry | undefined {
  try {
    const stat = readFileSync(`${folder}/${pid}/stat`, 'latin1');
    // The program's name stands in parentheses and may hold anything.
    const fields = stat.slice(stat.lastIndexOf(')') + 2).split(' ');
    // `statm` would be shorter, but counts in pages, which are larger on some computers.
    const [, ownKilobytes] =
      /^RssAnon:\s*(\d+) kB$/m.exec(readFileSync(`${folder}/${pid}/status`, 'latin1')) ?? [];
    return {
      pid,
      parent: Number(fields[1]),
      // Its own time, and that of its children that have ended.
      cpuSeconds: fields.slice(11, 15).reduce((sum, ticks) => sum + Number(ticks), 0) / TICKS_PER_SECOND,
      // The kernel's own threads have none.
      residentBytes: Number(ownKilobytes ?? 0) * 1024,
    };
  } catch {
    // It has ended since the folder was listed.
    return undefined;
  }
}
