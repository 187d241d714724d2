/*
 * Plays an import from Google Drive from the first connection to the disconnect, against a local
 * `GoogleServer`. Small shell scripts take the place of the keyring and of the program that opens
 * addresses; the latter notes each address in a file, and `follow` takes it from there into a
 * second browser, as the person's own browser would. The server's list of files decides which
 * paper arrives, which is a duplicate and which breaks off. Server, scripts and settings must be
 * ready before the application starts, because it receives them through its environment.
 */
import { chmodSync, existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { GoogleServer } from '@korvano/main/services/testing/google-server.ts';
import { findBrowser } from '@korvano/platform/chromium/browser/find-browser.ts';
import { chromium } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, lockedHeading, unlockVault } from './vault-steps.ts';

/** A keyring and an opener of addresses, which notes what it is to open. */
function installPrograms(): string {
  const folder = makeTemporaryFolder();
  // `store` keeps what comes in on standard input; any other call prints it, or nothing while
  // there is no key. The opener writes to a second file and then renames it, so a reader never
  // meets half an address.
  const programs = {
    'secret-tool': `if [ "$1" = store ]; then cat > ${folder}/key; else cat ${folder}/key 2>/dev/null; fi`,
    'xdg-open': `printf %s "$1" > ${folder}/writing && mv ${folder}/writing ${folder}/opened`,
  };
  for (const [name, script] of Object.entries(programs)) {
    writeFileSync(join(folder, name), `#!/bin/sh\n${script}\n`);
    // A newly written file can't be executed, and these are to be run as programs.
    chmodSync(join(folder, name), 0o755);
  }
  return folder;
}

test('papers are chosen in Google Drive, come into the vault each for itself, and a disconnect leaves no token', async () => {
  const google = await new GoogleServer().start();
  onTestFinished(() => google.stop());
  // One file for each outcome: `lease` is new, `known` has the content of a paper already in the
  // vault under another name, and `cut` breaks off on its way.
  Object.assign(google.files, {
    lease: { name: 'Lease.txt', content: 'The lease of the flat in Harbour Street.' },
    known: { name: 'Policy from Drive.txt', content: 'The policy of the house.' },
    cut: { name: 'Contract.txt', content: 'A long contract. '.repeat(10_000), isCut: true },
  });
  google.picked = Object.keys(google.files);
  const programs = installPrograms();
  const application = await startApplication({
    env: {
      KORVANO_E2E_PROGRAMS: programs,
      KORVANO_GOOGLE_SERVER: google.address,
      KORVANO_GOOGLE_CLIENT_ID: 'client',
      KORVANO_GOOGLE_PICKER_API_KEY: 'key',
      KORVANO_GOOGLE_PICKER_APP_ID: '12',
    },
  });
  const { page, dataFolder } = application;
  await createVault(page);
  const known = join(makeTemporaryFolder(), 'Policy.txt');
  // The same words as the file `known` in Drive. The names differ, so it can be recognised by its
  // content alone.
  writeFileSync(known, 'The policy of the house.');
  await page.evaluate((path) => korvano.vault.importFiles([path]), known);

  const browser = await chromium.launch({ executablePath: findBrowser(process.env), args: ['--no-sandbox'] });
  onTestFinished(() => browser.close());
  const tab = await browser.newPage();
  // The file still holds the previous address until the next one is written. Waiting for the path
  // keeps the tab from opening the sign-in again when the picker is meant.
  const follow = async (path: string) => {
    // Until something has been opened there is no file; the empty string lets the poll go on.
    const opened = () => {
      const file = join(programs, 'opened');
      return existsSync(file) ? readFileSync(file, 'utf8') : '';
    };
    await expect.poll(opened).toContain(path);
    await tab.goto(opened());
  };

  await page.getByRole('gridcell', { name: /^Policy\.txt/ }).waitFor();
  await page.getByRole('button', { name: 'More ways to import' }).click();
  await page.getByRole('menuitem', { name: 'Import from Google Drive' }).click();
  await page.getByRole('button', { name: 'Connect Google Drive' }).click();
  await follow('/authorize');
  await tab.getByText('You can return to Korvano now.').waitFor();
  await page.getByText('Account: ada@example.com').waitFor();

  // `last` picks one button, should the page behind the dialog offer another of the same name.
  await page.getByRole('button', { name: 'Choose files' }).last().click();
  await follow('/picker');
  await tab.getByRole('heading', { name: 'Files selected' }).waitFor();
  await page.getByRole('table', { name: 'Drive files' }).waitFor();
  await page.getByRole('button', { name: 'Import 3 files' }).click();

  // Of the three files one is known, one is cut off, and the lease comes in, which is checked at
  // the end.
  await page.getByText('1 is already in your vault as Policy.txt.').waitFor();
  const missing = page.getByRole('region', { name: 'Not imported from Google Drive' });
  await missing.getByText('Contract.txt').waitFor();
  await missing.getByRole('button', { name: 'Show It' }).click();
  await page.getByText('The connection to Google Drive broke off. Try again.').waitFor();
  await page.getByRole('button', { name: 'Close', exact: true }).click();

  // What is missing stands there until it comes, also after a lock.
  google.files['cut'] = { name: 'Contract.txt', content: 'A long contract.' };
  // From here on the server has the contract whole, under the same id, so a second attempt can
  // succeed.
  await page.getByRole('button', { name: 'Lock vault' }).click();
  await lockedHeading(page).waitFor();
  await unlockVault(page);
  await missing.getByRole('button', { name: 'Import Again' }).click();
  await page
    .getByRole('gridcell', { name: /^Contract\.txt/ })
    .first()
    .waitFor();
  await expect.poll(() => missing.count()).toBe(0);

  const token = join(dataFolder, 'korvano/config/google-drive-token.json');
  // Shows that this is the right place to look. Otherwise the absence of the file after the
  // disconnect would prove nothing.
  expect(existsSync(token)).toBe(true);
  await page.getByRole('button', { name: 'More ways to import' }).click();
  await page.getByRole('menuitem', { name: 'Import from Google Drive' }).click();
  await page.getByRole('button', { name: 'Disconnect' }).click();
  await page.getByRole('button', { name: 'Connect Google Drive' }).waitFor();
  expect(existsSync(token)).toBe(false);
  // The disconnect removes the token here and is expected to send Google no request to revoke it.
  expect(google.requests).not.toContain('/revoke');
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await page
    .getByRole('gridcell', { name: /^Lease\.txt/ })
    .first()
    .waitFor();
  // Checked last, so that the output covers the whole run. Neither tokens nor words from the names
  // of the papers may appear in it.
  for (const secret of [...google.accessTokens, ...google.refreshTokens, 'Lease', 'Contract'])
    expect(application.output).not.toContain(secret);
});
