import { createHash } from 'node:crypto';
import { rmSync } from 'node:fs';
import { createConnection, createServer, type Server } from 'node:net';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

const LONGEST_MESSAGE = 2 ** 20;
/** The first instance may still be opening its door. */
const ATTEMPTS = 30;
const PAUSE = 100;

/**
 * Takes the lock of a data folder. It is an abstract socket: binding it is atomic, and the kernel frees it however the
 * process ends. When another instance holds it, that one is handed the arguments through a socket that only this
 * person can reach, and the result is false.
 */
export async function takeSingleInstanceLock(
  dataFolder: string,
  runtimeFolder: string,
  launchArguments: readonly string[],
  onSecondLaunch: (launchArguments: readonly string[]) => void,
): Promise<boolean> {
  const id = createHash('sha256').update(`${process.getuid?.()}:${dataFolder}`).digest('hex').slice(0, 24);
  const door = join(runtimeFolder, `${id}.sock`);
  const lock = createServer((connection) => connection.destroy());
  if (!(await listen(lock, `\0korvano-${id}`))) {
    if (!(await handOver(door, launchArguments)))
      console.warn('[shell] another instance runs but does not answer');
    return false;
  }
  rmSync(door, { force: true });
  await listen(openDoor(onSecondLaunch), door);
  process.once('exit', () => rmSync(door, { force: true }));
  return true;
}

function listen(server: Server, path: string): Promise<boolean> {
  return new Promise((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) =>
      error.code === 'EADDRINUSE' ? resolve(false) : reject(error),
    );
    server.listen(path, () => resolve(true));
    server.unref();
  });
}

function openDoor(onSecondLaunch: (launchArguments: readonly string[]) => void): Server {
  return createServer({ allowHalfOpen: true }, (connection) => {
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
}

async function handOver(door: string, launchArguments: readonly string[]): Promise<boolean> {
  for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
    if (await send(door, JSON.stringify(launchArguments))) return true;
    await wait(PAUSE);
  }
  return false;
}

function send(door: string, message: string): Promise<boolean> {
  return new Promise((resolve) => {
    const connection = createConnection({ path: door, allowHalfOpen: true }, () => connection.end(message));
    connection.once('data', () => resolve(true));
    connection.once('error', () => resolve(false));
    connection.once('close', () => resolve(false));
  });
}
