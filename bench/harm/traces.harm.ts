/*
 * Spawns a process that recognises a scan, kills it at up to five different moments and checks
 * whether a PDF is left in its runtime folder. The folder is handed over through XDG_RUNTIME_DIR
 * and shared by the rounds, so a round with a kill ends by emptying it.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { HarmResult } from './harm-result.ts';

const KILLS = 5;
/** In which whoever outlives the application has to notice. */
const AFTERMATH_MS = 2_000;

/** Kills the application while the text of a scan is recognised, and looks for the scan in the runtime folder. */
export async function run(): Promise<HarmResult[]> {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-runtime-'));
  const scans = () =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((name) => name.endsWith('.pdf'));
  let unharmed = 0;
  try {
    for (let kill = 0; kill < KILLS; kill += 1) {
      const child = spawn(process.execPath, [join(import.meta.dirname, 'recognising-process.js')], {
        env: { ...process.env, XDG_RUNTIME_DIR: folder },
        stdio: 'ignore',
      });
      const ended = once(child, 'exit');
      while (scans().length === 0 && child.exitCode === null) await wait(20);
      // A child that ended by itself was never killed, so the round doesn't count as unharmed.
      if (child.exitCode !== null) continue;
      await wait(200 * kill);
      // SIGKILL can't be caught, so the child has no chance to tidy up after itself.
      child.kill('SIGKILL');
      await ended;
      await wait(AFTERMATH_MS);
      if (scans().length === 0) unharmed += 1;
      // A scan left here would be taken for the next child's own.
      for (const name of readdirSync(folder)) rmSync(join(folder, name), { recursive: true, force: true });
    }
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
  return [{ harm: 'killed while a scan lies readable in memory', times: KILLS, unharmed }];
}
