import type { Page } from 'playwright-core';

export const MASTER_PASSWORD = 'four calm grey herons';

/** Walks a new person from the first screen into the open vault; resolves with their recovery key. */
export async function createVault(page: Page): Promise<string> {
  await page.getByRole('button', { name: 'Skip intro' }).click();
  return fillVaultForm(page);
}

/** The same for somebody who has the introduction behind them. */
export async function fillVaultForm(page: Page): Promise<string> {
  await page.getByLabel('Full name').fill('Ada Lovelace');
  await page.getByLabel('Master password', { exact: true }).fill(MASTER_PASSWORD);
  await page.getByLabel('Master password again').fill(MASTER_PASSWORD);
  await page.getByText('I am 18 or older').click();
  await page.getByRole('button', { name: 'Create My Vault' }).click();
  const groups = page.getByLabel('Recovery key', { exact: true }).locator('span');
  await groups.first().waitFor();
  const recoveryKey = (await groups.allTextContents()).join('-');
  await page.getByText('I have saved this key').click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'Go to my documents' }).click();
  await documentsHeading(page).waitFor();
  return recoveryKey;
}

export async function tryPassword(page: Page, password: string): Promise<void> {
  // The field of a prompt that is just going away is disabled.
  await page.getByLabel('Master password', { exact: true }).and(page.locator(':enabled')).fill(password);
  await page.getByRole('button', { name: 'Unlock', exact: true }).click();
}

/** Opens a locked vault with the master password. */
export async function unlockVault(page: Page, password = MASTER_PASSWORD): Promise<void> {
  await tryPassword(page, password);
  await documentsHeading(page).waitFor();
}

export const documentsHeading = (page: Page) => page.getByRole('heading', { name: 'Documents', level: 1 });
export const lockedHeading = (page: Page) => page.getByRole('heading', { name: 'Your vault is locked' });

/** Lets files from the disk fall on the middle of the window, as the person's own hand does. */
export async function dropFiles(page: Page, files: readonly string[]): Promise<void> {
  const session = await page.context().newCDPSession(page);
  const data = { items: [], files: [...files], dragOperationsMask: 1 };
  for (const type of ['dragEnter', 'dragOver', 'drop'] as const)
    await session.send('Input.dispatchDragEvent', { type, x: 600, y: 400, data });
  await session.detach();
}
