import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { startApplication } from './start-application.ts';
import { createVault, lockedHeading, unlockVault } from './vault-steps.ts';

const PASSPORT = join(import.meta.dirname, '../fixtures/printed-documents/indian-passport.txt');

/** What keeps itself while a person types: where it stands, and what the vault has of it. */
const FIELDS = [
  {
    route: (id: string) => `/vault/doc/${id}`,
    open: async (page: Page) => {
      const more = page.getByRole('button', { name: 'More Info' });
      if ((await more.getAttribute('aria-expanded')) === 'false') await more.click();
    },
    label: 'Private note',
    read: (page: Page, id: string) =>
      page.evaluate(async (of) => (await korvano.documents.getDetail(of)).userNote.noteText, id),
  },
  {
    route: (id: string) => `/alerts/renew/${id}`,
    open: (page: Page) => page.getByRole('radio', { name: '2. Application' }).click({ force: true }),
    label: 'Full Legal Name',
    read: (page: Page, id: string) =>
      page.evaluate(async (of) => {
        const { id: renewal } = await korvano.renewal.createCase(of);
        return (await korvano.renewal.listSteps(renewal))[1]?.data['fullLegalName'];
      }, id),
  },
  {
    route: () => '/settings?section=profile-details',
    open: async () => {},
    label: 'Full Name',
    read: (page: Page) => page.evaluate(async () => (await korvano.settings.getAll()).profile.fullName),
  },
];

test('what is typed last is kept, whoever locks the vault or ends the application', async () => {
  let application = await startApplication();
  await createVault(application.page);
  const { imported } = await application.page.evaluate((path) => korvano.vault.importFiles([path]), PASSPORT);
  const id = imported[0]?.id ?? '';
  const readStatus = () =>
    application.page.evaluate(async (of) => (await korvano.documents.getDetail(of)).status, id);
  // Which steps a renewal has depends on what was read.
  await expect.poll(readStatus).toMatch(/ready|needs_review/);
  const lock = (page: Page) => page.keyboard.press('Control+l');
  const lockByItself = (page: Page) => page.evaluate(() => void korvano.e2e?.setSystemIdleSeconds(15 * 60));
  const quit = () => application.quit();
  const closeWindow = async (page: Page) => {
    await page.close();
    await application.ended;
  };
  for (const leave of [lock, lockByItself, quit, closeWindow])
    for (const { route, open, label, read } of FIELDS) {
      const { page } = application;
      page.setDefaultTimeout(20_000);
      await page.evaluate((to) => {
        location.hash = to;
      }, route(id));
      await open(page);
      const field = page.getByLabel(label, { exact: true });
      const text = `${label} before ${leave.name}`;
      await field.fill('');
      await field.pressSequentially(text);
      await leave(page);
      if (leave === quit || leave === closeWindow) application = await application.restart();
      await lockedHeading(application.page).waitFor();
      await application.page.evaluate(() => korvano.e2e?.setSystemIdleSeconds(0));
      await unlockVault(application.page);
      expect(await read(application.page, id)).toBe(text);
    }
}, 600_000);
