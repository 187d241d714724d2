import type { Page } from 'playwright-core';
import { expect, vi } from 'vitest';
import { makeTemporaryFolder } from '../e2e/start-application.ts';
import { Phone } from './phone.ts';
import { scanCode } from './scan-code.ts';

/** As a camera does it looks until it can read the code, which may still be fading in. */
export async function scanWithPhone(page: Page, installId?: string): Promise<Phone> {
  const picture = page.getByRole('img', { name: 'Pairing code' });
  const folder = makeTemporaryFolder();
  const scan = async () => scanCode(await picture.screenshot({ scale: 'css' }), folder);
  return new Phone(await vi.waitFor(scan, { timeout: 15_000 }), installId ? { installId } : {});
}

/** Scans the code that the page shows, is allowed, and gets its first answer. Its name tells it from other phones. */
export async function pairPhone(page: Page, name = 'Ada’s phone'): Promise<Phone> {
  const phone = await scanWithPhone(page, name.replace(/\W+/g, '-'));
  await phone.setClock();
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
