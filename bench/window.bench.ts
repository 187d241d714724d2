/*
 * Drives the built application through a fixed list of steps, in a small, a middle and a large
 * vault, and turns the waits into ratios with limits. For each size `run` takes a vault folder,
 * fills it with logins in a start of its own, then starts the application again and goes through
 * `STEPS` in that one window. Most steps bring the window to a known page first and hand only the
 * last action to `waitAfter`, so the way there is not measured. The waits are gathered by step
 * across the vaults, and `resultsOf` compares them with the goal, with the first vault and with
 * the longest pause allowed. What a step compares with other work it reports through `tell`.
 */
import { mkdtempSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join, resolve } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import type { KorvanoApi } from '@korvano/shared/bridge/korvano-api.ts';
import { KDF_SCHEMES } from '@korvano/vault-core/kdf/schemes.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import type { BenchResult } from './bench-result.ts';
import { encryptAlone } from './encrypt-alone.ts';
import { timedAtOnce } from './timed.ts';
import { openVaultKey } from './vault-key.ts';
import { MASTER_PASSWORD } from './vaults/read-papers.ts';
import { readVaultFolder } from './vaults/read-vault.ts';
import { fillFolder, fillItems, removeNewest, writeLetters } from './window/fill-vault.ts';
import { OpenApplication, type Waiting } from './window/open-application.ts';
import { busyMs, workOf } from './window/work-of.ts';

/**
 * Smallest first: `resultsOf` takes the first vault as the base for growth, and the size of the
 * database is judged by the last.
 */
const VAULTS = [200, 5_000, 50_000];
/** A block of this length is a frame that a person sees missing. */
const LONGEST_PAUSE_MS = 50;
/** More time than in the smallest vault, in any larger one. */
const MOST_GROWTH = 2;

const PAPER_KILOBYTES = 60;
/**
 * The folder is filled up to this number; one that holds more already keeps what it has.
 */
const FOLDER_PAPERS = 50;
/**
 * Counts the first search too: 5 means one search and four repetitions.
 */
const ROUNDS = 5;
/**
 * A total, not an addition: `fillItems` begins at the number of logins found, so a kept vault
 * doesn't grow with each run.
 */
const ITEMS = 5_000;
const FILES = 1_000;
/** Against encrypting and writing the same files. */
const MOST_FOR_FILES = 2;
/** What the next dialogs for files answer. */
const DIALOGS = resolve('.cache/bench-vaults/dialogs');

/** A document that is there with its name, not only a place for one. */
const SHOWN = '.library [role="grid"]:not([aria-busy="true"]) [role="gridcell"]:not([aria-busy="true"])';

/** After which a search begins as if there had been none. */
const SEARCH_PAUSE_MS = 65_000;

interface Step {
  readonly name: string;
  /** Without one nobody waits for it, and only the pauses count that it makes for others. */
  readonly goalMs?: number;
  /** What is held against other work than a number of milliseconds is told by itself. */
  run(application: OpenApplication, tell: (result: BenchResult) => void): Promise<Waiting>;
}

/**
 * The order matters, as all steps of a vault share one window. The first needs the locked vault of
 * a fresh start, "the way back" needs the document that the step before opened, and the search
 * among passwords needs their list on the screen. A step put between such a pair breaks the second
 * one.
 */
const STEPS: readonly Step[] = [
  {
    name: 'first unlock of a run, over the work for the key',
    goalMs: 500,
    async run(application) {
      const keyMs = await timeKey();
      const waiting = await unlock(application);
      // An unlock of 900 ms with a key of 600 ms counts as 300 ms. The key is timed separately and
      // may come out slower than the whole unlock, so the difference stops at 0.
      return { ...waiting, ms: Math.max(waiting.ms - keyMs, 0) };
    },
  },
  {
    name: 'the alerts right after an unlock',
    goalMs: 200,
    async run(application) {
      // Returns only when documents are drawn, so the unlock itself is not part of the wait.
      await openAnew(application);
      return application.waitAfter(() => clickLink(application, 'Alerts'), '.alertGroups .kvRow');
    },
  },
  {
    name: 'the first search right after an unlock',
    goalMs: 400,
    async run(application) {
      await openAnew(application);
      return search(application, 'agreement');
    },
  },
  {
    name: 'coming back to the library',
    goalMs: 200,
    async run(application) {
      // `waitAfter` ends as soon as its selector matches. The library has to be left first, or its
      // old cells would end the wait at once.
      await openPage(application, 'Settings');
      return application.waitAfter(() => clickLink(application, 'Documents'), SHOWN);
    },
  },
  {
    name: 'a document, opened from the library',
    goalMs: 200,
    run: (application) =>
      application.waitAfter(() => application.page.locator(SHOWN).nth(2).click(), '.documentDetailMain'),
  },
  {
    name: 'the way back from it',
    goalMs: 200,
    run: (application) =>
      application.waitAfter(() => application.page.locator('.documentDetail button').first().click(), SHOWN),
  },
  {
    name: 'the last document of all',
    goalMs: 200,
    async run(application) {
      // The key goes to the focused element, so a cell needs the focus first. Focusing doesn't
      // start the clock; the keydown of End does.
      await application.page.locator(SHOWN).first().focus();
      return application.waitAfter(() => application.page.keyboard.press('End'), `${SHOWN}:focus`);
    },
  },
  {
    name: 'a folder',
    goalMs: 200,
    async run(application) {
      await openPage(application, 'Settings');
      // Moves documents through the bridge, without clicks, and gives the id by which the link is
      // found below.
      const folderId = await fillFolder(application, FOLDER_PAPERS);
      await openPage(application, 'Documents');
      await application.page.locator(SHOWN).first().waitFor();
      const folder = application.page.locator(`a[href*="folder=${folderId}"]`);
      // The library's cells are already there and match `SHOWN` alone; the part with `nav` keeps
      // them from ending the wait.
      return application.waitAfter(() => folder.click(), `.vaultPage:has(nav) ${SHOWN}`);
    },
  },
  {
    name: 'the alerts',
    goalMs: 200,
    async run(application) {
      await openPage(application, 'Settings');
      return application.waitAfter(() => clickLink(application, 'Alerts'), '.alertGroups .kvRow');
    },
  },
  {
    name: 'the duplicates',
    goalMs: 500,
    async run(application) {
      await openPage(application, 'Settings');
      // Two clicks, one wait: the clock starts with the first click and isn't started again by the
      // second.
      return application.waitAfter(async () => {
        await application.page
          .getByRole('link', { name: /^Organize/ })
          .first()
          .click();
        await application.page.getByText('To Decide').click();
      }, '.duplicateMatch');
    },
  },
  {
    name: 'a search by a common word',
    goalMs: 300,
    run: (application) => searchAgain(application, 'insurance'),
  },
  {
    name: 'a search by a misspelt word',
    goalMs: 400,
    run: (application) => searchAgain(application, 'insurence'),
  },
  {
    name: 'the first search after a pause',
    goalMs: 600,
    async run(application) {
      // Not measured, as the clock starts only with the Enter key in `search`.
      await setTimeout(SEARCH_PAUSE_MS);
      return search(application, 'agreement');
    },
  },
  {
    name: `${ITEMS} passwords`,
    goalMs: 300,
    async run(application) {
      await openPage(application, 'Documents');
      const passwords = application.page.getByRole('radio', { name: 'Passwords & cards' });
      return application.waitAfter(() => passwords.click(), '.credentialEntry');
    },
  },
  {
    name: 'a search among them',
    goalMs: 200,
    run: (application) =>
      application.waitAfter(
        () => application.page.getByRole('searchbox', { name: 'Search passwords' }).press('h'),
        '[aria-label="Search results"] .credentialEntry',
      ),
  },
  { name: 'a backup', run: backUp },
  {
    name: 'a paper that is dropped in',
    goalMs: 1_000,
    async run(application) {
      await openPage(application, 'Settings');
      await openPage(application, 'Documents');
      await application.page.locator(SHOWN).first().waitFor();
      // The name holds a new UUID, so the selector below can't match a paper from an earlier run.
      const [path = ''] = writeLetters(1);
      return application.waitAfter(
        () => dropFiles(application, [path]),
        `.library [aria-label^="${basename(path)}"]`,
      );
    },
  },
  {
    name: `${FILES} files that are dropped in`,
    async run(application, tell) {
      await openPage(application, 'Settings');
      await openPage(application, 'Documents');
      await application.page.locator(SHOWN).first().waitFor();
      const paths = writeLetters(FILES);
      // Before and after, as the speed of a disk changes with what it has been given.
      const before = timedAtOnce(() => paths.forEach(encryptAlone));
      // A message that carries an error doesn't match, so a failed import doesn't pass for a
      // finished one.
      const waiting = await application.waitAfter(
        () => dropFiles(application, paths),
        '.vaultDockMessage:not([data-error])',
      );
      const after = timedAtOnce(() => paths.forEach(encryptAlone));
      // With 900 ms before, 1,100 ms after and a wait of 1,800 ms the ratio is 1,800 / 1,000 =
      // 1.8, within the limit of 2.
      tell({
        name: `${FILES} files that are dropped in / encrypting and writing them`,
        ratio: waiting.ms / ((before + after) / 2),
        limit: MOST_FOR_FILES,
        note: `${waiting.ms.toFixed(0)} ms`,
      });
      // The folder is kept for later runs, so without this each run would leave the vault 1,000
      // documents larger.
      await removeNewest(application, FILES);
      return waiting;
    },
  },
  {
    name: 'opening the vault again after a lock, over the work for the key',
    goalMs: 500,
    async run(application) {
      // Timed before the lock, so that this work doesn't run beside the unlock that is measured.
      const keyMs = await timeKey();
      await application.page.getByRole('button', { name: 'Lock vault' }).click();
      const waiting = await unlock(application);
      return { ...waiting, ms: Math.max(waiting.ms - keyMs, 0) };
    },
  },
];

/** What a person waits for in the window, from their click to the picture, however full the vault is. */
export async function run(vaults: readonly number[] = VAULTS): Promise<BenchResult[]> {
  const sizes: number[] = [];
  const told: BenchResult[] = [];
  // A Map keeps the order of insertion, so the results come out in the order of `STEPS`.
  const measured = new Map<Step, Waiting[]>(STEPS.map((step) => [step, []]));
  for (const papers of vaults) {
    const folder = await readVaultFolder(papers);
    // In units of 1,000 bytes: a file of 300,000,000 bytes with 5,000 papers gives 60. It is read
    // before this run adds any logins.
    const kilobytes = statSync((await openVaultKey(folder)).path).size / papers / 1_000;
    sizes.push(kilobytes);
    // Has to be over before the next start: both applications work on the same folder, and each
    // start removes the address and pause files there.
    await keepItems(folder);
    const application = await OpenApplication.start(folder, { KORVANO_E2E_DIALOGS: DIALOGS });
    try {
      const busy = busyMs();
      const start = performance.now();
      for (const step of STEPS) {
        const waiting = await step.run(application, (result) => told.push(result));
        measured.get(step)?.push(waiting);
        console.log(`  ${papers} papers, ${step.name}: ${describe(waiting)}`);
      }
      // 3,000 ms of waiting within 60,000 ms give 5 %. A high share warns whoever reads the times
      // that the computer was busy with more than it could run at once.
      const share = (busyMs() - busy) / (performance.now() - start);
      console.log(`  Somebody waited for a processor ${(share * 100).toFixed(0)} % of the time.`);
    } finally {
      // Also when a step throws, so that no application stays behind with the folder open.
      await application.quit();
    }
  }
  return [
    ...[...measured].flatMap(([step, waitings]) => resultsOf(step, waitings)),
    ...told,
    {
      name: `the database, for each paper / ${PAPER_KILOBYTES} KB`,
      ratio: (sizes.at(-1) ?? 0) / PAPER_KILOBYTES,
      limit: 1,
      note: `${sizes.map((size) => size.toFixed(0)).join(' → ')} KB`,
    },
  ];
}

/** The first unlock finds the passwords there, as that of every day does. */
async function keepItems(folder: string): Promise<void> {
  // Ends with the application closed, so that the measured one starts with a locked vault.
  const application = await OpenApplication.start(folder);
  await unlock(application);
  await fillItems(application, ITEMS);
  await application.quit();
}

/**
 * Expects the waits in the order of the vaults. A step gives one result for its pauses, and with a
 * goal also one for the time and, from two vaults on, one for the growth.
 */
function resultsOf({ name, goalMs }: Step, waitings: readonly Waiting[]): BenchResult[] {
  const listed = (pick: (waiting: Waiting) => number) =>
    waitings.map((one) => pick(one).toFixed(0)).join(' → ');
  const [small, ...larger] = waitings.map(({ ms }) => ms);
  // Both processes and all vaults together: a single pause of 60 ms in one of them gives 1.2 and
  // exceeds the limit.
  const pauses = waitings.flatMap(({ mainPauseMs, pagePauseMs }) => [mainPauseMs, pagePauseMs]);
  const pause: BenchResult = {
    name: `${name}: longest pause / ${LONGEST_PAUSE_MS} ms`,
    ratio: Math.max(...pauses) / LONGEST_PAUSE_MS,
    limit: 1,
    note: `main process ${listed(({ mainPauseMs }) => mainPauseMs)}, page ${listed(({ pagePauseMs }) => pagePauseMs)} ms`,
  };
  if (goalMs === undefined) return [pause];
  // The base is at least 50 ms: waits of 20, 40 and 90 ms give 90 / 50 = 1.8, within the limit,
  // where 90 / 20 would be 4.5.
  const growth: BenchResult = {
    name: `${name}: large vault / small one`,
    // Differences within a few frames are chance.
    ratio: Math.max(...larger) / Math.max(small ?? 0, 50),
    limit: MOST_GROWTH,
  };
  // With one vault there is nothing to compare, and the largest of no numbers would be -Infinity,
  // so growth is left out.
  return [
    {
      name: `${name} / ${goalMs} ms`,
      ratio: Math.max(...waitings.map(({ ms }) => ms)) / goalMs,
      limit: 1,
      note: `${listed(({ ms }) => ms)} ms, in which the application worked ${listed(({ workMs }) => workMs)} ms`,
    },
    ...(larger.length > 0 ? [growth] : []),
    pause,
  ];
}

const describe = ({ ms, workMs, mainPauseMs, pagePauseMs }: Waiting) =>
  `${ms.toFixed(0)} ms, ${workMs.toFixed(0)} ms of work; longest pause of the main process ${mainPauseMs.toFixed(0)}, of the page ${pagePauseMs.toFixed(0)} ms`;

/** The vault is locked and opened again, and its documents are there. */
async function openAnew({ page }: OpenApplication): Promise<void> {
  await page.getByRole('button', { name: 'Lock vault' }).click();
  await page.getByLabel('Master password', { exact: true }).fill(MASTER_PASSWORD);
  await page.getByRole('button', { name: 'Unlock', exact: true }).click();
  await page.locator(SHOWN).first().waitFor();
}

/**
 * Needs the lock screen. The password is filled in before the clock starts, which happens with the
 * click on the button.
 */
async function unlock(application: OpenApplication): Promise<Waiting> {
  const { page } = application;
  await page.getByLabel('Master password', { exact: true }).fill(MASTER_PASSWORD);
  return application.waitAfter(
    () => page.getByRole('button', { name: 'Unlock', exact: true }).click(),
    SHOWN,
  );
}

/** From the key to the first result that is drawn. */
async function search(application: OpenApplication, text: string): Promise<Waiting> {
  // Leaves the results of an earlier search, which would otherwise match at once and end the wait.
  await openPage(application, 'Settings');
  const box = application.page.getByRole('searchbox', { name: 'Search in Korvano' });
  // Sets the text without key events, so the keydown of Enter is what starts the clock.
  await box.fill(text);
  return application.waitAfter(
    () => box.press('Enter'),
    '.searchResults [role="grid"]:not([aria-busy="true"]) [role="gridcell"]',
  );
}

/** The same several times, of which the one that others on the computer disturbed least tells most. */
async function searchAgain(application: OpenApplication, text: string): Promise<Waiting> {
  let best = await search(application, text);
  for (let round = 1; round < ROUNDS; round++) {
    const next = await search(application, text);
    // The whole `Waiting` is replaced, so the pauses and the work reported are those of the
    // fastest round, not the worst of all rounds.
    if (next.ms < best.ms) best = next;
  }
  return best;
}

/** Into a folder that the person has chosen in a dialog, which `DIALOGS` answers. */
async function backUp(application: OpenApplication): Promise<Waiting> {
  const folder = mkdtempSync(join(tmpdir(), 'window-bench-'));
  try {
    // Has to stand there before `pickDestination` asks; the application got the path of this file
    // when it started.
    writeFileSync(DIALOGS, `${JSON.stringify([folder])}\n`);
    // The time of day, as the pauses of the main process are written down by that clock and not by
    // `performance.now`.
    const startedAt = Date.now();
    const workBefore = workOf(application.pid);
    // This function runs in the page and can't see variables from here, so the password is passed
    // in. Its clock starts after the proof and the dialog, and `ms` covers `create` alone.
    const ms = await application.page.evaluate(async (password) => {
      const { backup, stepUp } = (globalThis as unknown as { korvano: KorvanoApi }).korvano;
      await stepUp.verify({ factor: 'password', password, tier: 'critical' });
      const destination = await backup.pickDestination();
      if (!destination) throw new Error('No folder was chosen.');
      const start = performance.now();
      await backup.create(destination);
      return performance.now() - start;
    }, MASTER_PASSWORD);
    const workMs = workOf(application.pid) - workBefore;
    // Work and pauses of the main process include the proof and the dialog, unlike `ms`. The page
    // isn't watched here, so its pause counts as 0.
    return { ms, workMs, mainPauseMs: application.longestPauseSince(startedAt), pagePauseMs: 0 };
  } finally {
    rmSync(folder, { recursive: true });
  }
}

/** What the password's key takes by itself, whatever the vault holds. Single runs may take three times as long. */
async function timeKey(): Promise<number> {
  const times: number[] = [];
  for (let count = 0; count < 5; count += 1) {
    const salt = nodeAdapter.randomBytes(16);
    const start = performance.now();
    await nodeAdapter.argon2idRaw({ secret: MASTER_PASSWORD, salt, ...KDF_SCHEMES['argon2id-v1'] });
    times.push(performance.now() - start);
  }
  // Other programs can only lengthen a run, so the shortest comes closest to the cost of the key
  // itself.
  return Math.min(...times);
}

const clickLink = ({ page }: OpenApplication, name: string) =>
  page.getByRole('link', { name, exact: true }).first().click();

async function openPage(application: OpenApplication, name: string): Promise<void> {
  await clickLink(application, name);
  // Works only for pages whose main heading has the same name as their link.
  await application.page.getByRole('heading', { name, level: 1 }).waitFor();
}

/** As the person's own hand lets it fall on the middle of the window. */
async function dropFiles({ page }: OpenApplication, files: string[]): Promise<void> {
  const session = await page.context().newCDPSession(page);
  const data = { items: [], files, dragOperationsMask: 1 };
  // The order of a real drag. The `dragover` that the page gets from the second event starts the
  // clock in `waitAfter`.
  for (const type of ['dragEnter', 'dragOver', 'drop'] as const)
    await session.send('Input.dispatchDragEvent', { type, x: 600, y: 400, data });
  await session.detach();
}
