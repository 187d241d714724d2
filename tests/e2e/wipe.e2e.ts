/*
 * Checks that deleting all data removes what the application made, spares a stranger's file in the
 * same folder, and leaves the next start looking like a first one. The answer to the confirmation
 * is written to a file before the button is pressed, first to cancel and then to agree.
 */
import { existsSync, mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault } from './vault-steps.ts';

test('after everything was deleted nothing of ours is left, and the next start is a first one', async () => {
  const folder = makeTemporaryFolder();
  const dialogs = join(makeTemporaryFolder(), 'answers');
  const application = await startApplication({ dataFolder: folder, env: { KORVANO_E2E_DIALOGS: dialogs } });
  const { page } = application;
  await createVault(page);
  // A copy of the vault that a restore has left, and what belongs to somebody else.
  mkdirSync(join(folder, 'korvano-pre-restore-1'));
  writeFileSync(join(folder, 'mine.txt'), 'mine');
  await page.getByRole('link', { name: 'Settings' }).click();
  await page.getByRole('link', { name: 'Delete data' }).click();
  const answer = async (button: 'Delete Everything' | 'Cancel') => {
    // The dialog is answered by the position of its button: 0 deletes and 1 cancels.
    writeFileSync(dialogs, `${button === 'Cancel' ? 1 : 0}\n`);
    await page.getByRole('button', { name: 'Delete all data…' }).click();
  };
  await answer('Cancel');
  // The button can be pressed again once the cancelled question is done with. Only then does the
  // check for the file mean anything.
  await page.getByRole('button', { name: 'Delete all data…', disabled: false }).waitFor();
  expect(existsSync(join(folder, 'korvano/config/auth.json'))).toBe(true);
  await answer('Delete Everything');
  // The application ends by itself after deleting, with exit code 0.
  expect(await application.ended).toBe(0);
  // The copy left by the restore must be gone too, and only the other person's file may remain.
  expect(readdirSync(folder).filter((name) => name !== 'automation-address')).toEqual(['mine.txt']);
  const again = await startApplication({ dataFolder: folder });
  await again.page.getByRole('button', { name: 'Skip intro' }).waitFor();
});
