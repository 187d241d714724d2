import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { HarmResult } from './harm-result.ts';

const ROUNDS = 10;
/** The ways to one vault: the folder and a link to it, each with either place where instances meet. */
const WAYS = ['data', 'link'].flatMap((data) => ['runtime', 'elsewhere'].map((runtime) => [data, runtime]));

/** Starts several at once over one vault, by every way there is to it, and kills the one that has it. */
export async function run(): Promise<HarmResult[]> {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-launch-'));
  for (const name of ['data', 'runtime', 'elsewhere']) mkdirSync(join(folder, name));
  symlinkSync(join(folder, 'data'), join(folder, 'link'));
  let unharmed = 0;
  try {
    for (let round = 0; round < ROUNDS; round += 1) {
      const launched = await Promise.all(WAYS.map((way) => launch(way.map((name) => join(folder, name)))));
      const running = launched.filter(({ state }) => state === 'only-one');
      if (running.length === 1) unharmed += 1;
      for (const { child } of running) {
        child.kill('SIGKILL');
        await once(child, 'exit');
      }
    }
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
  return [{ harm: 'four applications started at once over one vault', times: ROUNDS, unharmed }];
}

async function launch(folders: readonly string[]): Promise<{ child: ChildProcess; state: string }> {
  const program = join(import.meta.dirname, 'launching-process.js');
  const child = spawn(process.execPath, [program, ...folders], { stdio: ['ignore', 'pipe', 'ignore'] });
  const [state] = await once(child.stdout, 'data');
  return { child, state: String(state) };
}
