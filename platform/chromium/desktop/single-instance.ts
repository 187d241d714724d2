import { createHash, randomUUID } from 'node:crypto';
import { linkSync, readdirSync, rmSync } from 'node:fs';
import { createConnection, createServer, type Server } from 'node:net';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

const LONGEST_MESSAGE = 2 ** 20;
const ATTEMPTS = 30;
const PAUSE = 100;

/**
 * Takes the lock of a data folder, or hands the arguments to the instance that has it and gives false.
 *
 * The lock is a socket in a folder that only this person can enter. It answers as long as its process lives, however
 * that ends. Each taker gives it the next number, which the file system grants to one of them; the highest number is
 * never removed, so nobody can take an old one for the last.
 */
export async function takeSingleInstanceLock(
  dataFolder: string,
  runtimeFolder: string,
  launchArguments: readonly string[],
  onSecondLaunch: (launchArguments: readonly string[]) => void,
): Promise<boolean> {
  const id = createHash('sha256').update(dataFolder).digest('hex').slice(0, 24);
  const pathOf = (number: number) => join(runtimeFolder, `${id}.${number}.sock`);
  const numbersTaken = () =>
    readdirSync(runtimeFolder).flatMap((name) => {
      const [owner, number, end] = name.split('.');
      return owner === id && end === 'sock' ? Number(number) : [];
    });

  const ownPath = join(runtimeFolder, `${randomUUID().slice(0, 13)}.sock`);
  const door = await openDoor(ownPath, onSecondLaunch);
  try {
    for (;;) {
      const last = Math.max(0, ...numbersTaken());
      if (last > 0 && (await handOver(pathOf(last), launchArguments))) {
        door.close();
        return false;
      }
      if (!takeName(ownPath, pathOf(last + 1))) continue;
      const others = numbersTaken().filter((number) => number !== last + 1);
      if (others.some((number) => number > last)) {
        // Others were faster by more than one number.
        rmSync(pathOf(last + 1), { force: true });
        continue;
      }
      for (const number of others) rmSync(pathOf(number), { force: true });
      return true;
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

function openDoor(
  path: string,
  onSecondLaunch: (launchArguments: readonly string[]) => void,
): Promise<Server> {
  const door = createServer({ allowHalfOpen: true }, (connection) => {
    let text = '';
    connection.setEncoding('utf8');
    connection.on('error', () => {});
    connection.on('data', (part: string) => {
      text += part;
      if (text.length > LONGEST_MESSAGE) connection.destroy();
    });
    connection.on('end', () => {
      connection.end('received');
      onSecondLaunch(JSON.parse(text) as string[]);
    });
  });
  return new Promise((resolve, reject) => {
    door.once('error', reject);
    door.listen(path, () => resolve(door));
    door.unref();
  });
}

/** False when nobody is behind the door any more. An instance that is there and says nothing still has the lock. */
async function handOver(path: string, launchArguments: readonly string[]): Promise<boolean> {
  for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
    const answer = await send(path, JSON.stringify(launchArguments));
    if (answer !== 'silent') return answer === 'received';
    await wait(PAUSE);
  }
  console.warn('[shell] another instance runs but does not answer');
  return true;
}

function send(path: string, message: string): Promise<'received' | 'silent' | 'gone'> {
  return new Promise((resolve) => {
    const connection = createConnection({ path, allowHalfOpen: true }, () => connection.end(message));
    connection.once('data', () => resolve('received'));
    connection.once('error', ({ code }: NodeJS.ErrnoException) =>
      resolve(code === 'ECONNREFUSED' || code === 'ENOENT' ? 'gone' : 'silent'),
    );
    connection.once('close', () => resolve('silent'));
  });
}
