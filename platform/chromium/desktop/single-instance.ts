import { createHash, randomUUID } from 'node:crypto';
import { linkSync, readdirSync, readFileSync, realpathSync, rmSync, writeFileSync } from 'node:fs';
import { createConnection, createServer, type Server } from 'node:net';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { InstanceState } from '../../application.ts';
import type { FileLockState } from '../../shell-options.ts';

const LONGEST_MESSAGE = 2 ** 20;
const ATTEMPTS = 30;
const PAUSE = 100;
/** A running instance may look for its window for a minute; one that takes longer hangs. */
const LONGEST_ANSWER = 90_000;
const RECEIVED = 'received';
const ENDING = 'ending';

export interface Launch {
  readonly dataFolder: string;
  /** Where the instances of one person find each other. */
  readonly runtimeFolder: string;
  /** Where an instance may be that started while another place was the best. */
  readonly otherRuntimeFolders?: readonly string[] | undefined;
  /** Where sockets have no files: a new name for one, which is written into the file that stands for it. */
  readonly nameSocket?: (() => string) | undefined;
  readonly launchArguments: readonly string[];
  /** Takes the system's lock of the data folder, if this process doesn't have it yet. */
  readonly takeLock: () => FileLockState;
  /**
   * Does what a later launch asks for. It ends once it hears true; with false, or nothing, it waits until this process is
   * gone and is the next one.
   */
  readonly serve: (launchArguments: readonly string[]) => Promise<boolean>;
  readonly longestAnswer?: number;
}

/**
 * Makes this the one instance over a data folder, or hands its arguments to the one that is.
 *
 * The system's lock decides, by whatever path and as whomever the folder was reached. Only on a drive without locks the
 * door does by which instances talk.
 */
export async function becomeSingleInstance(launch: Launch): Promise<InstanceState> {
  for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
    if (launch.takeLock() !== 'held-by-another') return takeDoor(launch);
    const answer = await askAnywhere(launch);
    if (answer === RECEIVED) return 'handed-over';
    if (answer === 'hanging') return 'out-of-reach';
    // Its clean-up takes as long as it takes.
    if (answer === ENDING) attempt = 0;
    // It may still be starting.
    await wait(PAUSE);
  }
  return 'out-of-reach';
}

async function askAnywhere(launch: Launch): Promise<Answer> {
  for (const runtimeFolder of [launch.runtimeFolder, ...(launch.otherRuntimeFolders ?? [])]) {
    const { last, pathOf } = doorsOf({ ...launch, runtimeFolder });
    const answer = last() > 0 ? await send(pathOf(last()), launch) : 'gone';
    if (answer !== 'gone') return answer;
  }
  return 'gone';
}

function doorsOf({ dataFolder, runtimeFolder }: Launch) {
  const id = createHash('sha256').update(realPathOf(dataFolder)).digest('hex').slice(0, 24);
  const numbersTaken = () =>
    readdirSync(runtimeFolder).flatMap((name) => {
      const [owner, number, end] = name.split('.');
      return owner === id && end === 'sock' ? Number(number) : [];
    });
  return {
    pathOf: (number: number) => join(runtimeFolder, `${id}.${number}.sock`),
    numbersTaken,
    last: () => Math.max(0, ...numbersTaken()),
  };
}

/** One folder may be reached through links; one that doesn't exist yet is reached by no other name. */
function realPathOf(folder: string): string {
  try {
    return realpathSync(folder);
  } catch {
    return folder;
  }
}

/**
 * The door is a socket in a folder that only this person can enter. It answers as long as its process lives, however
 * that ends. Each taker gives it the next number, which the file system grants to one of them; the highest number is
 * never removed, so nobody can take an old one for the last.
 */
async function takeDoor(launch: Launch): Promise<InstanceState> {
  const { runtimeFolder } = launch;
  const doors = doorsOf(launch);
  const { pathOf, numbersTaken } = doors;
  const ownPath = join(runtimeFolder, `${randomUUID().slice(0, 13)}.sock`);
  const door = await openDoor(ownPath, launch);
  try {
    for (;;) {
      const last = doors.last();
      const answer = last > 0 ? await handOver(pathOf(last), launch) : 'gone';
      if (answer !== 'gone') {
        door.close();
        return answer === RECEIVED ? 'handed-over' : 'out-of-reach';
      }
      if (!takeName(ownPath, pathOf(last + 1))) continue;
      const others = numbersTaken().filter((number) => number !== last + 1);
      if (others.some((number) => number > last)) {
        // Others were faster by more than one number.
        rmSync(pathOf(last + 1), { force: true });
        continue;
      }
      for (const number of others) rmSync(pathOf(number), { force: true });
      return 'only-one';
    }
  } finally {
    rmSync(ownPath, { force: true });
  }
}

/** False when somebody has the name. */
function takeName(path: string, newPath: string): boolean {
  try {
    linkSync(path, newPath);
    return true;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'EEXIST') return false;
    throw error;
  }
}

function openDoor(path: string, { nameSocket, serve }: Launch): Promise<Server> {
  const door = createServer((connection) => {
    let text = '';
    connection.setEncoding('utf8');
    connection.on('error', () => {});
    connection.on('data', (part: string) => {
      text += part;
      if (text.length > LONGEST_MESSAGE) connection.destroy();
      // Not every system's sockets can tell that the other side has finished and still listens.
      if (!text.endsWith('\n')) return;
      void serve(JSON.parse(text) as string[])
        .then((isServed) => connection.write(isServed ? RECEIVED : ENDING))
        .finally(() => connection.end());
    });
  });
  const address = nameSocket?.();
  if (address) writeFileSync(path, address, { mode: 0o600 });
  return new Promise((resolve, reject) => {
    door.once('error', reject);
    door.listen(address ?? path, () => resolve(door));
    door.unref();
  });
}

/** An instance that is there and says nothing still has the door. */
async function handOver(path: string, launch: Launch): Promise<Answer> {
  for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
    const answer = await send(path, launch);
    if (answer === ENDING) attempt = 0;
    else if (answer !== 'silent') return answer;
    await wait(PAUSE);
  }
  return 'silent';
}

type Answer = typeof RECEIVED | typeof ENDING | 'silent' | 'hanging' | 'gone';

function send(
  path: string,
  { nameSocket, launchArguments, longestAnswer = LONGEST_ANSWER }: Launch,
): Promise<Answer> {
  const address = nameSocket ? readAddress(path) : path;
  if (!address) return Promise.resolve('gone');
  return new Promise((resolve) => {
    const connection = createConnection(address, () =>
      connection.write(`${JSON.stringify(launchArguments)}\n`),
    );
    connection.once('data', (answer) => resolve(String(answer) === ENDING ? ENDING : RECEIVED));
    connection.once('error', ({ code }: NodeJS.ErrnoException) =>
      resolve(code === 'ECONNREFUSED' || code === 'ENOENT' ? 'gone' : 'silent'),
    );
    connection.once('close', () => resolve('silent'));
    // The system takes the message also for a process that does nothing any more.
    connection.setTimeout(longestAnswer, () => {
      resolve('hanging');
      connection.destroy();
    });
  });
}

function readAddress(path: string): string {
  try {
    return readFileSync(path, 'utf8');
  } catch {
    return '';
  }
}
