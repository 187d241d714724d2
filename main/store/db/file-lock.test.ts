import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, readdirSync, rmSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { buildSync } from 'esbuild';
import { afterAll, beforeAll, expect, test } from 'vitest';

/** A launch in a process of its own, with a child that outlives it. */
const PROGRAM = `
  import { spawn } from 'node:child_process';
  import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
  import { becomeSingleInstance } from '@korvano/platform/chromium/desktop/single-instance.ts';
  import { takeFileLock } from './file-lock.ts';
  const [dataFolder, runtimeFolder] = process.argv.slice(2);
  let isEnding = false;
  process.on('SIGTERM', () => { isEnding = true; console.log('ending'); });
  const state = await becomeSingleInstance({
    dataFolder,
    runtimeFolder,
    launchArguments: [],
    takeLock: () => takeFileLock(join(dataFolder, 'instance.lock')),
    serve: async () => !isEnding,
  });
  if (state === 'only-one') {
    setInterval(() => {}, 1000);
    spawn('sleep', ['20'], { detached: true, stdio: 'ignore' }).unref();
  }
  console.log(state);
`;

let folder: string;
const running: ChildProcess[] = [];
const at = (name: string) => join(folder, name);

beforeAll(() => {
  folder = mkdtempSync(join(import.meta.dirname, '../../../.cache/lock-'));
  for (const name of ['data', 'runtime', 'other-runtime']) mkdirSync(at(name));
  symlinkSync(at('data'), at('link'));
  buildSync({
    stdin: { contents: PROGRAM, resolveDir: import.meta.dirname },
    outfile: at('program.mjs'),
    bundle: true,
    platform: 'node',
    format: 'esm',
    external: ['better-sqlite3-multiple-ciphers'],
  });
});
afterAll(() => {
  for (const child of running) child.kill('SIGKILL');
  rmSync(folder, { recursive: true });
});

async function launch(dataFolder: string, runtimeFolder: string) {
  const child = spawn(process.execPath, [at('program.mjs'), at(dataFolder), at(runtimeFolder)]);
  running.push(child);
  const [said] = await once(child.stdout, 'data');
  return { child, state: String(said).trim() };
}

test('by whatever way a data folder is reached it has one instance, and after a kill the next', async () => {
  const first = await launch('data', 'runtime');
  const others = [
    launch('link', 'runtime'),
    launch('link', 'other-runtime'),
    launch('data', 'other-runtime'),
  ];
  const states = (await Promise.all(others)).map(({ state }) => state);
  expect([first.state, ...states]).toEqual(['only-one', 'handed-over', 'out-of-reach', 'out-of-reach']);
  expect(readdirSync(at('data'))).toEqual(['instance.lock']);
  first.child.kill('SIGKILL');
  await once(first.child, 'exit');
  const next = await launch('data', 'other-runtime');
  expect(next.state).toBe('only-one');
  next.child.kill('SIGKILL');
  await once(next.child, 'exit');
});

test('who starts while the one before still ends waits for it, longer than for any other answer', async () => {
  const first = await launch('data', 'other-runtime');
  first.child.kill('SIGTERM');
  await once(first.child.stdout, 'data');
  let next: string | undefined;
  const launched = launch('data', 'other-runtime').then(({ state }) => {
    next = state;
  });
  await wait(5_000);
  expect(next).toBeUndefined();
  first.child.kill('SIGKILL');
  await launched;
  expect(next).toBe('only-one');
});
