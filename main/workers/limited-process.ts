import { type ChildProcess, spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { PRLIMIT } from '../config/system-tools.ts';
import { openSharedMemory, SharedMemory } from './shared-memory.ts';
import { type Command, WaitingProcesses } from './waiting-processes.ts';
import { workerPath } from './worker-path.ts';

/** How an operating system keeps a program, and each that it starts, from taking more memory. */
type LimitMemory = (command: Command, bytes: number) => Command;

/** The others have no limit that holds: there the process's own guard is the only one. */
const PLATFORMS: Partial<Record<NodeJS.Platform, LimitMemory>> = {
  linux: ({ program, args }, bytes) =>
    existsSync(PRLIMIT)
      ? { program: PRLIMIT, args: [`--data=${bytes}`, program, ...args] }
      : { program, args },
};

/** Where such a process writes bytes for the application: large ones would hold up both as messages. */
export const OUTPUT_PIPE = 4;

/** Where it has the memory that it shares with the application, if there is any. */
export const SHARED_FILE = 5;

const sharedMemories = new WeakMap<ChildProcess, SharedMemory>();

/** The application's end of it. */
export const sharedMemoryOf = (child: ChildProcess): SharedMemory | undefined => sharedMemories.get(child);

/**
 * The system's limit stands above the one that the process's own guard watches. At the system's limit JavaScript collects
 * its garbage again and again, for minutes, rather than end: the guard has to come first.
 */
const SYSTEM_LIMIT_SHARE = 1.25;
/** The share of its memory that a process may fill with JavaScript's own objects. */
const HEAP_SHARE = 0.7;
const MEGABYTE = 2 ** 20;
/**
 * So much room Node 24 sets aside for compiled code, and uses little of it; the system counts all of it.
 * Each thread would do the same: those that limited processes start get `THREAD_LIMITS`.
 */
const CODE_ROOM_BYTES = Number.parseInt(process.versions.node, 10) >= 24 ? 512 * MEGABYTE : 0;

/** For every thread of a limited process. */
export const THREAD_LIMITS = { codeRangeSizeMb: 32 };

/**
 * The canvas library would take a gigabyte at once and use little of it, which the limit counts all the same. It would also
 * look through the computer's fonts before anything else, though documents are drawn with their own and ours.
 */
const CANVAS_SETTINGS = { MIMALLOC_ARENA_EAGER_COMMIT: '0', DISABLE_SYSTEM_FONTS_LOAD: '1' };

/**
 * Starts a built worker in a process of its own, which ends when it needs more memory. Messages of any shape go both
 * ways; bytes that it is to receive go to its standard input, which needs no copy of them. Nothing that it prints is
 * kept, as that may be a document's text. What it makes comes back through a pipe of its own, `OUTPUT_PIPE`.
 */
export function startLimitedProcess(worker: string, memoryBytes: number): ChildProcess {
  const node = {
    program: process.execPath,
    args: [
      `--max-old-space-size=${Math.round((memoryBytes * HEAP_SHARE) / MEGABYTE)}`,
      workerPath(worker),
      String(memoryBytes),
    ],
  };
  const systemLimit = Math.round(memoryBytes * SYSTEM_LIMIT_SHARE) + CODE_ROOM_BYTES;
  return start(PLATFORMS[process.platform]?.(node, systemLimit) ?? node);
}

/** So few objects does a worker make at a time whose work another library does: with more room, garbage fills it. */
const SMALL_NURSERY = '--max-semi-space-size=2';

/** The same for one that opens no stranger's file, and needs as much memory as it needs. */
export const startUnlimitedProcess = (worker: string): ChildProcess =>
  start({
    program: process.execPath,
    args: [SMALL_NURSERY, workerPath(worker), String(Number.POSITIVE_INFINITY)],
  });

const waiting = new WaitingProcesses(startWithPipes);

const start = (command: Command): ChildProcess => waiting.become(command) ?? startWithPipes(command);

/** Has the next ones started ahead, from now on. */
export const keepProcessesWaiting = (): void => waiting.keep();

function startWithPipes({ program, args }: Command): ChildProcess {
  const shared = openSharedMemory();
  const child = spawn(program, args, {
    env: { ...process.env, ...CANVAS_SETTINGS },
    stdio: ['pipe', 'ignore', 'ignore', 'ipc', 'pipe', shared ?? 'ignore'],
    serialization: 'advanced',
    windowsHide: true,
  });
  // A process that ends tells so by its end, whatever was on the way to it.
  child.stdin?.on('error', () => {});
  if (shared !== null) {
    const memory = new SharedMemory(shared);
    sharedMemories.set(child, memory);
    // Not its `close`: that waits for whoever reads the pipes.
    child.once('exit', () => memory.close()).once('error', () => memory.close());
  }
  return child;
}
