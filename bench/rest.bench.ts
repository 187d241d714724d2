import { setTimeout as wait } from 'node:timers/promises';
import type { BenchResult } from './bench-result.ts';
import { MASTER_PASSWORD } from './vaults/read-papers.ts';
import { readVaultFolder } from './vaults/read-vault.ts';
import { OpenApplication } from './window/open-application.ts';
import { memoryOf, workOf } from './window/work-of.ts';

/** What an unlock starts has ended by then, and its memory has gone back to the computer. */
const UNTIL_REST_MS = 120_000;
const WATCHED_MS = 30_000;
const PAPERS = 10_000;

/** What the application takes of the computer while nobody uses it. */
export async function run([papers = PAPERS]: readonly number[] = []): Promise<BenchResult[]> {
  const application = await OpenApplication.start(await readVaultFolder(papers), {
    // Watching for pauses is work, and a forced state would hide what it costs to look after the computer.
    KORVANO_BENCH_PAUSES: '',
    KORVANO_E2E_SYSTEM_PRESSURE_STATE: '',
  });
  try {
    const { page, pid } = application;
    const password = page.getByLabel('Master password', { exact: true });
    await password.waitFor();
    const locked = memoryOf(pid);
    await password.fill(MASTER_PASSWORD);
    await page.getByRole('button', { name: 'Unlock', exact: true }).click();
    await wait(UNTIL_REST_MS);
    const work = workOf(pid);
    await wait(WATCHED_MS);
    const share = (workOf(pid) - work) / WATCHED_MS;
    const open = memoryOf(pid);
    return [
      {
        name: `memory at rest with ${papers} papers / before the vault is opened`,
        ratio: open / locked,
        limit: 1.7,
        note: `${open.toFixed(0)} against ${locked.toFixed(0)} MB`,
      },
      {
        name: 'work at rest / 2 % of a processor',
        ratio: share / 0.02,
        limit: 1,
        note: `${(share * 100).toFixed(1)} %`,
      },
    ];
  } finally {
    await application.quit();
  }
}
