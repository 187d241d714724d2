import {
  existsSync,
  lstatSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmdirSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const REMOVAL_ATTEMPTS = 50;
const REMOVAL_PAUSE = 10;

/** A run keeps at least the browser's profile there. */
const LEAST_ROOM = Buffer.alloc(2 ** 20);

export interface RuntimeFolders {
  readonly runtimeFolder: string;
  /** A run that began while another place was full, or had room, is there. */
  readonly otherRuntimeFolders: readonly string[];
}

/**
 * A folder that only this person can enter, for sockets and for what must not outlive the run. The places are best first:
 * in memory where the computer has such a place, so that nothing of it lies on the disk. Somebody else may hold the names
 * in those open to all; the last one is the person's own.
 */
export function findRuntimeFolders(name: string, places: readonly (string | undefined)[]): RuntimeFolders {
  const folders = places
    .filter((place) => place && existsSync(place))
    .map((place) => join(place ?? '', `${name}-${process.getuid?.() ?? 0}`));
  const runtimeFolder =
    folders.find((folder) => makeOwnerOnly(folder) && hasRoom(folder)) ??
    mkdtempSync(join(tmpdir(), `${name}-`));
  return {
    runtimeFolder,
    otherRuntimeFolders: folders.filter((folder) => folder !== runtimeFolder && isOwnerOnly(folder)),
  };
}

/** In a place open to everybody somebody else may have made the folder first; then it is of no use. */
function makeOwnerOnly(folder: string): boolean {
  try {
    mkdirSync(folder, { recursive: true, mode: 0o700 });
    return isOwnerOnly(folder);
  } catch {
    return false;
  }
}

function isOwnerOnly(folder: string): boolean {
  try {
    const found = lstatSync(folder);
    return found.isDirectory() && found.uid === process.getuid?.() && (found.mode & 0o077) === 0;
  } catch {
    return false;
  }
}

/**
 * For programs that start only where they can make a temporary folder: names the runtime folder to them where the disk is full
 * or the usual place is missing. Otherwise they know better.
 */
export function withTemporaryFolder(
  environment: NodeJS.ProcessEnv,
  runtimeFolder: string,
  usualPlace = tmpdir(),
): NodeJS.ProcessEnv {
  try {
    rmdirSync(mkdtempSync(join(usualPlace, 'room-')));
    return environment;
  } catch {
    return { ...environment, TMPDIR: runtimeFolder };
  }
}

function hasRoom(folder: string): boolean {
  const probe = join(folder, `room-${process.pid}`);
  try {
    writeFileSync(probe, LEAST_ROOM);
    return true;
  } catch {
    return false;
  } finally {
    removeRunFolder(probe);
  }
}

/** A folder of this run; `removeAbandonedFolders` takes it away once the process is gone. */
export function makeRunFolder(runtimeFolder: string): string {
  return mkdtempSync(join(runtimeFolder, `run-${process.pid}-${readStartTime(process.pid)}-`));
}

/**
 * Removes the folder before it returns, as a process that ends has no later. A program that was just killed may still
 * write for a moment; what it leaves is found at the next start.
 */
export function removeRunFolder(folder: string): void {
  for (let attempt = 0; attempt < REMOVAL_ATTEMPTS; attempt++) {
    try {
      return rmSync(folder, { recursive: true, force: true });
    } catch {
      Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, REMOVAL_PAUSE);
    }
  }
}

/** Removes the folders of runs that ended without doing so themselves. */
export async function removeAbandonedFolders(runtimeFolder: string): Promise<void> {
  const abandoned = readdirSync(runtimeFolder).filter((name) => {
    const [kind, pid, startTime] = name.split('-');
    return kind === 'run' && readStartTime(Number(pid)) !== startTime;
  });
  await Promise.all(
    abandoned.map((name) => rm(join(runtimeFolder, name), { recursive: true, force: true, maxRetries: 3 })),
  );
}

/** When the process started: together with its id this names it for good. Empty when there is none. */
function readStartTime(pid: number): string {
  try {
    const status = readFileSync(`/proc/${pid}/stat`, 'utf8');
    // The program's name, in parentheses, may hold blanks; the start time is the 20th field after it.
    return status.slice(status.lastIndexOf(')') + 2).split(' ')[19] ?? '';
  } catch {
    return isRunning(pid) ? 'unknown' : '';
  }
}

/** For systems that don't tell the time. A process that we may not reach is not one of ours. */
function isRunning(pid: number): boolean {
  try {
    return process.kill(pid, 0);
  } catch {
    return false;
  }
}
