import { expect, test } from 'vitest';
import { startApplication } from './start-application.ts';
import { createVault, MASTER_PASSWORD } from './vault-steps.ts';

test('weighty changes ask for the master password, and go on or back by themselves', async () => {
  const { page } = await startApplication();
  const firstKey = await createVault(page);
  await page.evaluate(() => korvano.e2e?.expireStepUp());
  await page.getByRole('link', { name: 'Settings' }).click();
  const prompt = page.getByRole('dialog', { name: 'Enter your master password' });
  const autoLock = page.getByLabel('Automatic lock');

  await autoLock.selectOption({ label: 'Never' });
  await prompt.getByRole('button', { name: 'Cancel' }).first().click();
  await page.getByText(/^Not saved — /).waitFor();
  await expect.poll(() => autoLock.inputValue()).toBe('15');

  await page.getByRole('button', { name: 'Change…' }).click();
  await page.getByRole('button', { name: 'Replace recovery key' }).click();
  await page
    .getByRole('alertdialog')
    .getByRole('button', { name: /replace/i })
    .click();
  await prompt.getByLabel('Master password', { exact: true }).fill(MASTER_PASSWORD);
  await prompt.getByRole('button', { name: 'Confirm' }).click();
  const groups = page.getByLabel('Recovery key', { exact: true }).locator('span');
  await groups.first().waitFor();
  expect((await groups.allTextContents()).join('-')).not.toBe(firstKey);
});
