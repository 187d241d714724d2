import { fork } from 'node:child_process';
import { constants, setPriority } from 'node:os';
import { workerPath } from '../../workers/worker-path.ts';

/**
 * Reads every page of an encrypted database, which takes a minute in a large vault, while others work with it. Resolves
 * with the first thing wrong, and with nothing when all is well or the signal came first. Fails when it could not look.
 *
 * It runs in a process, since nothing ends a thread in the middle of a check: neither a quit nor a restore can wait.
 */
export function findDamage(path: string, key: Uint8Array, signal: AbortSignal): Promise<string | undefined> {
  if (signal.aborted) return Promise.resolve(undefined);
  const checker = fork(workerPath('database-check-worker'), [], {
    env: {},
    execArgv: [],
    stdio: ['ignore', 'ignore', 'ignore', 'ipc'],
  });
  if (checker.pid !== undefined) setPriority(checker.pid, constants.priority.PRIORITY_LOW);
  const stop = () => checker.kill('SIGKILL');
  signal.addEventListener('abort', stop);
  checker.send({ path, key: Buffer.from(key).toString('base64') });
  return new Promise<string | undefined>((resolve, reject) => {
    checker.once('message', (result) => resolve(result === 'ok' ? undefined : (result as string)));
    checker.once('error', reject);
    checker.once('exit', () => {
      if (signal.aborted) resolve(undefined);
      else reject(new Error('The check of the database broke down.'));
    });
  }).finally(() => signal.removeEventListener('abort', stop));
}
