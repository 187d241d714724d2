/*
 * Seeds one vault, then opens the application on it again and again and quits it a little later
 * each time while a model process is at work. A round starts the application, unlocks it, finds
 * the model among the processes below it, waits and quits. It passes only if the exit status is 0
 * and the model's process is gone. The rounds share the folder, so they run one after another.
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { seedScenarioData } from '@korvano/main/scenarios/seed-scenario.ts';
import { processesBelow } from '@korvano/platform/testing/process-memory.ts';
import type { KorvanoApi } from '@korvano/shared/bridge/korvano-api.ts';
import { OpenApplication } from '../window/open-application.ts';
import type { HarmResult } from './harm-result.ts';
import { HarmedVault, PASSWORD } from './harmed-vault.ts';

const QUITS = 40;
/** Within the first of them the model is loaded, and within all of them many texts are embedded. */
const STEP_MS = 30;
const MODEL = 'embedding-runtime-worker';
const LONGEST_WAIT_MS = 30_000;

/** Quits the application at moments from the start of the search model on, while papers without vectors get theirs. */
export async function run(): Promise<HarmResult[]> {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-quit-'));
  try {
    await fillVault(folder);
    const problems: string[] = [];
    // The delays go from 0 ms in the first round to 39 * 30 = 1170 ms in the last, counted from
    // when the model's process was seen.
    for (let quit = 0; quit < QUITS; quit += 1) {
      const problem = await quitAfter(folder, quit * STEP_MS);
      if (problem) problems.push(`after ${quit * STEP_MS} ms ${problem}`);
    }
    return [
      {
        harm: 'quits while texts are embedded',
        times: QUITS,
        unharmed: QUITS - problems.length,
        note: problems.join(', '),
      },
    ];
  } finally {
    rmSync(folder, { recursive: true, force: true, maxRetries: 20, retryDelay: 50 });
  }
}

async function fillVault(folder: string): Promise<void> {
  const vault = new HarmedVault(folder);
  await vault.auth.setupMasterPassword(PASSWORD);
  seedScenarioData(
    { appPaths: vault.paths, authService: vault.auth, documentStoreService: vault.store },
    'large-vault-1000',
    process.cwd(),
  );
  // The application opens the same folder next, so this process lets go of it first.
  vault.close();
}

/** What was wrong with the quit, if anything. */
async function quitAfter(folder: string, ms: number): Promise<string | undefined> {
  const application = await OpenApplication.start(folder);
  await application.page.evaluate(
    (password) => (globalThis as unknown as { korvano: KorvanoApi }).korvano.auth.unlock(password),
    PASSWORD,
  );
  const model = await findModel(application.pid);
  await wait(ms);
  const status = await application.quit();
  if (status !== 0) return `the status was ${status}`;
  // Told only after the quit, so that a round without a model doesn't leave its application
  // running.
  if (model === undefined) return 'no model had been started';
  return isRunning(model) ? 'the model went on' : undefined;
}

async function findModel(application: number): Promise<number | undefined> {
  for (const deadline = Date.now() + LONGEST_WAIT_MS; Date.now() < deadline; await wait(5)) {
    const model = processesBelow(application).find(({ command }) => command.includes(MODEL));
    if (model) return model.pid;
  }
  return undefined;
}

/** One that has ended may still be listed, without its command. */
function isRunning(pid: number): boolean {
  try {
    // The command is looked at again because the system may have given the number to another
    // process.
    return readFileSync(`/proc/${pid}/cmdline`, 'utf8').includes(MODEL);
  } catch {
    return false;
  }
}
