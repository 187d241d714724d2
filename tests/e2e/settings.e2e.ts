/*
 * Changes weighty settings and checks when the master password is asked for, what happens on
 * refusal, and how an unconfirmed recovery key is brought up again. The first test carries one
 * session from a cancelled change over a new recovery key to a new password, and ends by unlocking
 * with it. The second leaves a new key unconfirmed and looks for the warning after a lock and
 * after a restart. Steps build on each other, down to where the keyboard focus was left.
 */
import { expect, test } from 'vitest';
import { startApplication } from './start-application.ts';
import { createVault, lockedHeading, MASTER_PASSWORD, provePresence, unlockVault } from './vault-steps.ts';

const NEW_PASSWORD = 'five calm white storks';

test('weighty changes ask for the master password, and go on or back by themselves', async () => {
  const { page } = await startApplication();
  const firstKey = await createVault(page);
  // Ends the proof of presence that the session holds, so that the next weighty change has to ask
  // for the password.
  await page.evaluate(() => korvano.e2e?.expireStepUp());
  await page.getByRole('link', { name: 'Settings' }).click();
  const prompt = page.getByRole('dialog', { name: 'Enter your master password' });
  const autoLock = page.getByLabel('Automatic lock');
  const change = page.getByRole('button', { name: 'Change…' });

  await autoLock.selectOption({ label: 'Never' });
  await prompt.getByRole('button', { name: 'Cancel' }).first().click();
  await page.getByText(/^Not saved — /).waitFor();
  // The choice was cancelled, so the field must return from 'Never' to the 15 it had before, by
  // itself.
  await expect.poll(() => autoLock.inputValue()).toBe('15');

  await change.click();
  await page.getByRole('button', { name: 'Replace your recovery key: With your master password' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Replace recovery key' }).click();
  await prompt.getByLabel('Master password', { exact: true }).fill(MASTER_PASSWORD);
  // Nothing is clicked again after this: the replacement that was waiting for the password goes on
  // and shows the new key.
  await prompt.getByRole('button', { name: 'Confirm' }).click();
  const groups = page.getByLabel('Recovery key', { exact: true }).locator('span');
  await groups.first().waitFor();
  // The groups are joined with hyphens to compare them with the key that createVault returned.
  expect((await groups.allTextContents()).join('-')).not.toBe(firstKey);
  await page.getByText('I have saved this key').click();
  await page.getByRole('button', { name: 'Continue' }).click();
  // The keyboard goes on where it was.
  await expect.poll(() => change.evaluate((button) => button === document.activeElement)).toBe(true);

  // Works because the focus is back on the button, as just checked.
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Set a new master password: With your current password' }).click();
  const form = page.getByRole('dialog', { name: 'Change master password' });
  // The password is typed at the keyboard and not into a named field, so one field must have the
  // focus first or the keys would go astray.
  await expect.poll(() => form.locator('input:focus').count()).toBe(1);
  await page.keyboard.type(MASTER_PASSWORD);
  await page.getByLabel('New master password', { exact: true }).fill(NEW_PASSWORD);
  await page.getByLabel('New master password again').fill(NEW_PASSWORD);
  await page.keyboard.press('Enter');
  await page.getByText('Master password changed.').waitFor();
  await page.getByRole('button', { name: 'Lock vault' }).click();
  await lockedHeading(page).waitFor();
  // Only an unlock shows that the new password is really the one in force.
  await unlockVault(page, NEW_PASSWORD);
});

test('who has not saved a replaced recovery key hears of it after a lock, and after a new start', async () => {
  // A restart gives a new application with a new page, so this is reassigned and the helpers read
  // its page at each call. The page taken here belongs to the first run.
  let application = await startApplication();
  const { page } = application;
  await createVault(page);
  const replaceKey = async () => {
    // Proves presence beforehand, so no password prompt comes between the steps.
    await provePresence(application.page);
    await application.page.getByRole('link', { name: 'Settings' }).click();
    await application.page.getByRole('button', { name: 'Change…' }).click();
    await application.page
      .getByRole('button', { name: 'Replace your recovery key: With your master password' })
      .click();
    await application.page
      .getByRole('alertdialog')
      .getByRole('button', { name: 'Replace recovery key' })
      .click();
    // Stops once the key is shown, without confirming that it was saved. That is the state the
    // warning is about.
    await application.page.getByLabel('Recovery key', { exact: true }).waitFor();
  };
  const warning = () => application.page.getByText(/^Recovery key not confirmed/);

  await replaceKey();
  // Locks by a direct call, as an idle lock would, while the new key is still on display.
  await page.evaluate(() => korvano.auth.lock('auto_lock_idle'));
  await lockedHeading(page).waitFor();
  await unlockVault(page);
  await warning().waitFor();

  // A second unconfirmed key, this time followed by a restart, so the warning must outlast the
  // process and not just the lock.
  await replaceKey();
  application = await application.restart();
  await unlockVault(application.page);
  await warning().waitFor();
});
