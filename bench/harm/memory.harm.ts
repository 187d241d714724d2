import { randomUUID } from 'node:crypto';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { countInMemory, processesBelow } from '@korvano/platform/testing/process-memory.ts';
import type { KorvanoApi } from '@korvano/shared/bridge/korvano-api.ts';
import { unlockWithPassword } from '@korvano/vault-core/kdf/vault-unlock.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { OpenApplication } from '../window/open-application.ts';
import type { HarmResult } from './harm-result.ts';

const SHOWN_MS = 2_000;
const AFTER_LOCK_MS = 60_000;
/** Said nowhere but in the paper. */
const OWNER = 'Ottokar Quillfeather';
const DIAGNOSIS = 'acute quorvenitis';
const PAPER = `Clifton Green Surgery
Medical report

Patient: ${OWNER}
Date of birth: 14.05.1961
Date: 03.02.2026

Diagnosis: ${DIAGNOSIS} of the left ear. The hearing test is to be repeated in six months.
Invoice number: CG-2026-0417   Total: 84.00 EUR
`;

/** Looks for what was open in the memory of every process of the application, a minute after a lock. */
export async function run(): Promise<HarmResult[]> {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-memory-'));
  const application = await OpenApplication.start(folder);
  try {
    const secrets = await openAndLock(application, folder);
    await wait(AFTER_LOCK_MS);
    const below = processesBelow(application.pid);
    const ofType = (type: string) =>
      below.filter(({ command }) => command.includes(type)).map(({ pid }) => pid);
    const pages = ofType('--type=renderer');
    const others = below.map(({ pid }) => pid).filter((pid) => !pages.includes(pid));
    return [
      toResult('the memory of the pages', search(pages, secrets), secrets.length),
      toResult('the memory of the main process', search([application.pid], secrets), secrets.length),
      // What a page sends passes through the browser, which nobody can make forget it before it ends.
      toResult("the memory of the browser's own processes, for information,", search(others, secrets), 0),
    ];
  } finally {
    await application.quit();
    rmSync(folder, { recursive: true, force: true, maxRetries: 20, retryDelay: 50 });
  }
}

type Secrets = readonly (readonly [name: string, secret: string | Uint8Array])[];

/** What was found, and how often. */
function search(pids: readonly number[], secrets: Secrets): string[] {
  const counts = secrets.map(() => 0);
  for (const pid of pids)
    for (const [index, count] of countInMemory(
      pid,
      secrets.map(([, secret]) => secret),
    ).entries())
      counts[index] = (counts[index] ?? 0) + count;
  return secrets.flatMap(([name], index) => (counts[index] ? [`${name} (${counts[index]} times)`] : []));
}

const toResult = (place: string, found: readonly string[], times: number): HarmResult => ({
  harm: `${place} searched a minute after a lock`,
  times,
  unharmed: Math.max(0, times - found.length),
  note: found.join(', '),
});

/** Opens a paper and an item as a person does, and locks the vault with it on the screen. */
async function openAndLock({ page }: OpenApplication, folder: string): Promise<Secrets> {
  const paper = join(folder, 'scan 1.txt');
  writeFileSync(paper, PAPER);
  // Put together only where they are used, so that the way by which the trial talks to the page holds none of them.
  const parts = [randomUUID(), randomUUID(), randomUUID()].map((id) => id.split('-'));
  const makeVault = async ([[master = [], password = [], seed = []], path]: readonly [
    string[][],
    string,
  ]) => {
    const { auth, stepUp, credentials, vault } = (globalThis as unknown as { korvano: KorvanoApi }).korvano;
    await auth.setupMasterPassword(master.join('+'));
    await stepUp.verify({ factor: 'password', password: master.join('+'), tier: 'secret' });
    await credentials.create({ title: 'Harbour', password: password.join('+'), notes: seed.join('+') });
    await vault.importFiles([path]);
    while ((await vault.getQueueStats()).pending > 0) await new Promise((go) => setTimeout(go, 200));
    location.hash = '#/vault';
    location.reload();
  };
  await page.evaluate(makeVault, [parts, paper] as const);
  const search = page.getByRole('searchbox', { name: 'Search in Korvano' });
  await search.fill('ear');
  await search.press('Enter');
  await page.locator('.searchResults [role="gridcell"]').first().click();
  await page.getByText(OWNER).first().waitFor();
  await wait(SHOWN_MS);
  await page.getByRole('link', { name: 'Documents', exact: true }).first().click();
  await page.getByRole('radio', { name: 'Passwords & cards' }).click();
  await page.getByRole('button', { name: 'Open Harbour', exact: true }).click();
  await page.getByRole('button', { name: 'Show Password' }).click();
  await wait(SHOWN_MS);
  await page.keyboard.press('Control+l');
  const lockedHeading = page.getByRole('heading', { name: 'Your vault is locked' });
  await lockedHeading.waitFor();
  // An unlock leaves other traces than the making of a vault.
  await page.evaluate(async (master = []) => {
    const { auth } = (globalThis as unknown as { korvano: KorvanoApi }).korvano;
    await auth.unlock(master.join('+'));
    location.reload();
  }, parts[0]);
  await wait(SHOWN_MS);
  await page.keyboard.press('Control+l');
  await lockedHeading.waitFor();
  const [master = '', ...others] = parts.map((part) => part.join('+'));
  const record = JSON.parse(readFileSync(join(folder, 'korvano/config/auth.json'), 'utf8'));
  const { wrappingKey } = await unlockWithPassword(record, master, nodeAdapter);
  return [
    ['the master password', master],
    // Of a block that is free again the beginning may be gone.
    ['the key that it gives', wrappingKey.subarray(wrappingKey.length / 2)],
    ["a paper's owner", OWNER],
    ["a paper's diagnosis", DIAGNOSIS],
    ...others.map((secret, index): Secrets[number] => [index === 0 ? 'a password' : 'a note', secret]),
  ];
}
