import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { makeTemporaryFolder } from '../e2e/start-application.ts';
import { Phone } from './phone.ts';
import { scanCode } from './scan-code.ts';

/** The dialog's opening is over in the picture: a code that is still fading in can't be read. */
export async function scanWithPhone(page: Page, installId?: string): Promise<Phone> {
  const picture = page.getByRole('img', { name: 'Pairing code' });
  const bytes = await picture.screenshot({ scale: 'css', animations: 'disabled' });
  return new Phone(await scanCode(bytes, makeTemporaryFolder()), installId ? { installId } : {});
}

/** Scans the code that the page shows, is allowed, and gets its first answer. Its name tells it from other phones. */
export async function pairPhone(page: Page, name = 'Ada’s phone'): Promise<Phone> {
  const phone = await scanWithPhone(page, name.replace(/\W+/g, '-'));
  await phone.hello(name);
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  await phone.waitForAllow();
  await expect
    .poll(async () => (await phone.call('GET', '/sync-status')).status, { timeout: 20_000 })
    .not.toBe(503);
  return phone;
}

/**
 * Once the link has opened by itself after an unlock. Another program may have taken the port meanwhile: the network tells
 * phones where the computer listens now.
 */
export async function findAgain(page: Page, phone: Phone): Promise<void> {
  await expect
    .poll(() => page.evaluate(() => korvano.mobileSync.getStatus()))
    .toMatchObject({ running: true });
  phone.followTo((await page.evaluate(() => korvano.mobileSync.start())).port);
}
