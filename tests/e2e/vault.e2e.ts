/*
 * Drives the running application through its own window to test what a vault goes through:
 * creation, locking, the pause after wrong tries, starting over, and repair of a damaged database.
 * Each test starts its own application. Whatever must outlive the process is checked by a restart,
 * or by a second start on the same data folder. A restart hands out a new page, so the old one
 * must be replaced before the next step. Steps within a test build on each other and can't be
 * reordered.
 */
import { readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { VaultWithPassword } from '@korvano/main/services/testing/vault-with-password.ts';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import {
  createVault,
  dropFiles,
  lockedHeading,
  MASTER_PASSWORD,
  tryPassword,
  unlockVault,
} from './vault-steps.ts';

/** Whom the page asks for anything, and what it complains about in its console. */
function listenTo(page: Page) {
  const heard = { origins: new Set<string>(), complaints: [] as string[] };
  page.on('request', (request) => {
    const { origin, protocol } = new URL(request.url());
    // The origin of a data: address is the string "null", which would end up in the set and break
    // the exact comparison in the test.
    if (protocol !== 'data:') heard.origins.add(origin);
  });
  page.on('console', (message) => {
    if (['warning', 'error'].includes(message.type())) heard.complaints.push(message.text());
  });
  return heard;
}

/** Each lock ends its page, so the reasons that it was told are kept beyond it. */
const listenForLocks = (page: Page) =>
  page.evaluate(() =>
    korvano.auth.onForceLock((reason) => {
      // Each reason is added behind a space, so the first lock gives " a" and the second " a b". A
      // missing entry counts as empty text.
      localStorage.setItem('locks', `${localStorage.getItem('locks') ?? ''} ${reason}`);
    }),
  );

/**
 * Drops the leading "#", so "#/vault" becomes "/vault".
 */
const routeOf = (page: Page) => page.evaluate(() => location.hash.slice(1));

test('a new person creates a vault, which locks when told to and when idle, and keeps its theme', async () => {
  const application = await startApplication();
  let { page } = application;
  const heard = listenTo(page);
  // The page had already loaded when the listeners were attached. Loading it again lets them hear
  // its first requests and messages too.
  await page.reload();
  await createVault(page);
  expect(await routeOf(page)).toBe('/vault');
  await listenForLocks(page);
  await page.evaluate(() => korvano.settings.updateSection('appearance', { theme: 'dark' }));

  await page.keyboard.press('Control+l');
  await lockedHeading(page).waitFor();
  expect(await routeOf(page)).toBe('/setup/secure-access');
  await unlockVault(page);

  // The listener went with the page that the lock ended, so it has to be registered again or the
  // second reason would be lost.
  await listenForLocks(page);
  await page.evaluate(() => korvano.e2e?.setSystemIdleSeconds(15 * 60));
  await page.getByText('the computer was not in use').waitFor();
  // The pretended idleness is taken back before unlocking, so that it doesn't still hold once the
  // vault is open.
  await page.evaluate(() => korvano.e2e?.setSystemIdleSeconds(0));
  await unlockVault(page);
  // The leading space comes from the way the reasons are joined. The shortcut accounts for the
  // first reason, the 900 idle seconds for the second.
  expect(await page.evaluate(() => localStorage.getItem('locks'))).toBe(' unattributed auto_lock_idle');
  // Compared before the restart, because the listeners hang on this page and hear nothing of the
  // next one.
  expect(heard).toEqual({ origins: new Set(['https://korvano-app.internal']), complaints: [] });

  ({ page } = await application.restart());
  const colorScheme = () => page.evaluate(() => document.documentElement.dataset['colorScheme']);
  // The theme is looked at while the vault is still locked, so it has to be known without the
  // password, and once more after unlocking.
  await lockedHeading(page).waitFor();
  expect(await colorScheme()).toBe('dark');
  await unlockVault(page);
  expect(await colorScheme()).toBe('dark');
});

test('a link that starts the application leads to its screen once the vault is open', async () => {
  const first = await startApplication();
  await createVault(first.page);
  await first.quit();
  const { page } = await startApplication({
    dataFolder: first.dataFolder,
    args: ['korvano://settings/autofill'],
  });
  await lockedHeading(page).waitFor();
  await tryPassword(page, MASTER_PASSWORD);
  await page.getByRole('heading', { name: 'Settings', level: 1 }).waitFor();
  // It stands far down on its page, whose other panels come in after it.
  const panel = page.locator('[data-section-id="settings.autofill"]');
  // True once the lower edge of the panel is above the lower edge of the window, say 700 in a
  // window 800 high. A failed look counts as "not yet", so the polling goes on.
  const isInSight = () =>
    panel.evaluate((element) => element.getBoundingClientRect().bottom < innerHeight).catch(() => false);
  await expect.poll(isInSight).toBe(true);
});

test('five wrong tries lock every way in for five minutes, also after a restart', async () => {
  const application = await startApplication();
  let { page } = application;
  const recoveryKey = await createVault(page);
  await page.getByRole('button', { name: 'Lock vault' }).click();

  // Four tries go to the password and the fifth to the recovery key, which shows that both ways in
  // share one count.
  for (let attempt = 1; attempt <= 4; attempt++) {
    await tryPassword(page, `wrong password ${attempt}`);
    // A new try begins only when the button can be pressed again, so that tries don't overlap.
    await page.getByRole('button', { name: 'Unlock', exact: true, disabled: false }).waitFor();
    await page.getByText('Invalid master password.').waitFor();
  }
  await page.getByRole('button', { name: 'Forgot your password?' }).click();
  const openByRecoveryKey = async (key: string) => {
    await page.getByLabel('Recovery key').fill(key);
    await page.getByRole('button', { name: 'Open the vault' }).click();
  };
  await openByRecoveryKey('0000-0000-0000-0000-0000-0000');
  await page.getByText('Too many wrong tries').waitFor();

  ({ page } = await application.restart());
  // This password is the right one, so only the pause itself, kept across the restart, can be what
  // refuses it.
  await tryPassword(page, MASTER_PASSWORD);
  await page.getByText('Too many wrong tries').waitFor();

  // Moves the clock on by 300,000 ms instead of waiting five minutes.
  await page.evaluate(() => korvano.e2e?.setClock({ advanceMs: 5 * 60_000 }));
  await page.getByRole('button', { name: 'Forgot your password?' }).click();
  await openByRecoveryKey(recoveryKey);
  await page.getByLabel('New master password', { exact: true }).fill('a brand new password');
  await page.getByLabel('New master password again').fill('a brand new password');
  await page.getByRole('button', { name: 'Save new password' }).click();
  await page.getByRole('button', { name: 'Lock vault' }).click();
  await unlockVault(page, 'a brand new password');
});

test('whoever has neither password nor recovery key begins anew, and what was set aside is still a vault', async () => {
  const place = makeTemporaryFolder();
  // The data folder lies one level down, so that it can be renamed to a neighbour within the same
  // temporary folder.
  const dataFolder = join(place, 'korvano');
  const first = await startApplication({ dataFolder });
  await createVault(first.page);
  await first.page.keyboard.press('Control+l');
  await first.page.getByRole('button', { name: 'Forgot your password?' }).click();
  await first.page.getByRole('button', { name: 'No recovery key?' }).click();
  await first.page.getByText(dataFolder, { exact: true }).waitFor();
  await first.quit();
  // Happens only after the application has quit. The next start then finds nothing at the old path
  // and must greet a new person.
  renameSync(dataFolder, join(place, 'aside'));

  const second = await startApplication({ dataFolder });
  await second.page.getByRole('button', { name: 'Skip intro' }).waitFor();
  await second.quit();
  const { page } = await startApplication({ dataFolder: join(place, 'aside') });
  await unlockVault(page);
});

test('a vault whose list of papers was damaged on the disk says that it is being mended, and then shows them', async () => {
  const application = await startApplication();
  await createVault(application.page);
  const letter = join(makeTemporaryFolder(), 'letter.txt');
  writeFileSync(letter, 'A letter, kept with care.');
  await dropFiles(application.page, [letter]);
  const paperOn = (page: Page) => page.getByRole('gridcell', { name: /^letter/ });
  await paperOn(application.page).waitFor();
  await application.quit();

  const { dataFolder } = application;
  const vault = new VaultWithPassword(dataFolder);
  // The test opens the vault itself, while the application is not running, to learn where in the
  // file the table begins.
  await vault.auth.unlock(MASTER_PASSWORD);
  const root =
    vault.store.db.value<number>("SELECT rootpage FROM sqlite_master WHERE name = 'documents'") ?? 0;
  const { dbFile } = vault.paths;
  // Closed before the file is changed, so that this connection can't write anything over the
  // damage.
  vault.close();
  const bytes = readFileSync(dbFile);
  // SQLite counts its pages from 1. With pages of 4096 bytes, a root page of 5 begins at 16384,
  // and the byte to be damaged is at 18384.
  const place = (root - 1) * 4096 + 2000;
  // Flipping one bit changes the byte whatever it held: 16 becomes 20, and 20 becomes 16.
  bytes[place] = Number(bytes[place]) ^ 4;
  writeFileSync(dbFile, bytes);

  const { page } = await application.restart();
  // It is said for a moment only, so the page itself looks out for it.
  const mending = page.waitForFunction(() => document.body.innerText.includes('Your vault is being mended'));
  await Promise.all([mending, tryPassword(page, MASTER_PASSWORD)]);
  await paperOn(page).waitFor();
});
