import { type ChildProcess, spawn } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { buildSync } from 'esbuild';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { becomeSingleInstance } from './single-instance.ts';

/** Launches in processes of their own, which say whether they have the lock, and then what others hand them. */
const PROGRAM = `
  import { randomUUID } from 'node:crypto';
  import { becomeSingleInstance } from './single-instance.ts';
  const [runtimeFolder, name, hasNamedSockets] = process.argv.slice(2);
  const say = (text) => process.stdout.write(text + ' ');
  let isEnding = false;
  process.on('SIGTERM', () => { isEnding = true; say('ending'); });
  const state = await becomeSingleInstance({
    dataFolder: '/data',
    runtimeFolder,
    nameSocket: hasNamedSockets ? () => '\\0korvano-test-' + randomUUID() : undefined,
    launchArguments: [name],
    takeLock: () => 'unknown',
    serve: async ([other]) => {
      if (isEnding) return false;
      say(other);
      return other !== 'undecided' || new Promise(() => {});
    },
  });
  say(state === 'only-one' ? 'first' : 'second');
  if (state === 'only-one') setInterval(() => {}, 1000);
`;

let folder: string;
let running: ChildProcess[];
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'korvano-instance-'));
  running = [];
  buildSync({
    stdin: { contents: PROGRAM, resolveDir: import.meta.dirname },
    outfile: join(folder, 'program.mjs'),
    bundle: true,
    platform: 'node',
    format: 'esm',
  });
});
afterEach(() => {
  for (const child of running) child.kill('SIGKILL');
  rmSync(folder, { recursive: true });
});

interface Launched {
  readonly child: ChildProcess;
  readonly said: () => string[];
}

function launch(name: string, ...options: string[]): Launched {
  const child = spawn(process.execPath, [join(folder, 'program.mjs'), folder, name, ...options]);
  running.push(child);
  let output = '';
  child.stdout?.on('data', (text) => {
    output += text;
  });
  return { child, said: () => output.split(' ').filter(Boolean) };
}

test.each([
  ['sockets that are files', []],
  ['sockets that have only a name', ['named']],
])(
  'on a drive without locks and with %s, of launches at once one wins and hears of the others, a killed one makes room for the next, and one that ends or dies without an answer is waited for',
  async (_sockets, options) => {
    for (let round = 0; round < 3; round++) {
      const names = ['a', 'b', 'c', 'd', 'e'];
      const launched = names.map((name) => launch(name, ...options));
      await expect.poll(() => launched.every(({ said }) => said().length > 0)).toBe(true);
      const isFirst = ({ said }: Launched) => said().includes('first');
      const winners = launched.filter(isFirst);
      expect(winners).toHaveLength(1);
      const others = names.filter((_, index) => launched[index] !== winners[0]);
      await expect.poll(() => new Set(winners[0]?.said())).toEqual(new Set(['first', ...others]));
      winners[0]?.child.kill('SIGKILL');
      await new Promise((resolve) => winners[0]?.child.once('exit', resolve));
    }

    const ending = launch('ending', ...options);
    await expect.poll(ending.said).toEqual(['first']);
    ending.child.kill('SIGTERM');
    await expect.poll(ending.said).toEqual(['first', 'ending']);
    const next = launch('next', ...options);
    await wait(5_000);
    expect([next.said(), ending.said()]).toEqual([[], ['first', 'ending']]);
    ending.child.kill('SIGKILL');
    await expect.poll(next.said).toEqual(['first']);

    const undecided = launch('undecided', ...options);
    await expect.poll(next.said).toEqual(['first', 'undecided']);
    expect(undecided.said()).toEqual([]);
    next.child.kill('SIGKILL');
    await expect.poll(undecided.said).toEqual(['first']);
  },
);

test.each([
  ['a running instance whose place is no longer the best is found there', async () => true, 'handed-over'],
  ['one that hangs is told of, and not waited for', () => new Promise<boolean>(() => {}), 'out-of-reach'],
])('%s', async (_case, serve, state) => {
  const [full, spare] = ['full', 'spare'].map((name) => join(folder, name)) as [string, string];
  mkdirSync(full);
  mkdirSync(spare);
  const launch = { dataFolder: '/data', launchArguments: [], serve };
  expect(await becomeSingleInstance({ ...launch, runtimeFolder: full, takeLock: () => 'taken' })).toBe(
    'only-one',
  );

  const second = becomeSingleInstance({
    ...launch,
    runtimeFolder: spare,
    otherRuntimeFolders: [full],
    takeLock: () => 'held-by-another',
    // Only the hanging one is to use it up.
    longestAnswer: state === 'out-of-reach' ? 500 : 60_000,
  });

  expect(await second).toBe(state);
});
