import { spawn } from 'node:child_process';

/** Starts a program, given by its path, and kills it at a moment after it has begun its work. */
export async function runUntilKilled(
  program: string,
  values: readonly string[],
  moment: () => Promise<unknown>,
): Promise<void> {
  const child = spawn(process.execPath, [program, ...values], { stdio: ['ignore', 'pipe', 'ignore'] });
  const ended = new Promise((resolve) => child.once('close', resolve));
  await Promise.race([new Promise((resolve) => child.stdout.once('data', resolve)), ended]);
  await Promise.race([moment(), ended]);
  child.kill('SIGKILL');
  await ended;
}
