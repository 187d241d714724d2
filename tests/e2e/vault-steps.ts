import { setTimeout as wait } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import type { Frame, Page } from 'playwright-core';
import { expect } from 'vitest';

declare global {
  /** Whether the page would take what is held over it. */
  var takesDrop: boolean | undefined;
}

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

/** Whoever has proved that it is them is not asked again for a minute; a busy computer may take longer to the next step. */
export async function provePresence(page: Page, password = MASTER_PASSWORD): Promise<void> {
  const proof = { factor: 'password', password, tier: 'critical' } as const;
  await page.evaluate((given) => korvano.stepUp.verify(given), proof);
}

export const documentsHeading = (page: Page) => page.getByRole('heading', { name: 'Documents', level: 1 });
export const lockedHeading = (page: Page) => page.getByRole('heading', { name: 'Your vault is locked' });

/** Lets files from the disk fall on the middle of the window, as the person's own hand does. */
export async function dropFiles(page: Page, files: readonly string[]): Promise<void> {
  const session = await page.context().newCDPSession(page);
  const data = { items: [], files: [...files], dragOperationsMask: 1 };
  const drag = (type: 'dragEnter' | 'dragOver' | 'drop') =>
    session.send('Input.dispatchDragEvent', { type, x: 600, y: 400, data });
  const wasTaken = async () => {
    await page.evaluate(() => {
      const hear = ({ type, dataTransfer }: DragEvent) => {
        globalThis.takesDrop = type === 'dragover' && dataTransfer?.dropEffect === 'copy';
      };
      for (const type of ['dragenter', 'dragover'] as const) addEventListener(type, hear);
    });
    await drag('dragEnter');
    await drag('dragOver');
    // A page that has only just been drawn takes nothing yet, and the pointer shows so.
    if (!(await page.evaluate(() => globalThis.takesDrop))) return false;
    await drag('drop');
    // What falls on a place that was drawn since the last movement enters it, and is lost.
    return page.evaluate(() => globalThis.takesDrop);
  };
  await expect.poll(wasTaken).toBe(true);
  await session.detach();
}

/** Resolves with what is read as soon as it stays the same: a page is drawn in steps, and a list rolls on for a while. */
export async function onceStill<Value>(read: () => Promise<Value>): Promise<Value> {
  for (let earlier = await read(); ; ) {
    await wait(400);
    const now = await read();
    if (isDeepStrictEqual(now, earlier)) return now;
    earlier = now;
  }
}

const previewsOf = (page: Page) =>
  page.frames().filter((frame) => frame.url().startsWith('https://korvano-preview.internal'));

/** Resolves with the frame that shows the document. One that was closed may still be there for a moment. */
export async function findPreview(page: Page, name: string): Promise<Frame> {
  const shown: Frame[] = [];
  const look = async () => {
    for (const frame of previewsOf(page)) {
      const heading = frame.getByRole('heading', { name, exact: true });
      if (await heading.isVisible().catch(() => false)) shown.push(frame);
    }
    return shown.length;
  };
  await expect.poll(look).toBeGreaterThan(0);
  return shown[0] as Frame;
}

export const untilPreviewIsClosed = (page: Page) => expect.poll(() => previewsOf(page).length).toBe(0);
