/*
 * Moves the application's clock by hand and checks what then falls due: notifications in the
 * window, alerts sent to a local server, and automatic backups. One further test walks through a
 * renewal, from choosing the papers to the tracking of the letter. Days are reckoned back from the
 * alert dates of the seeded documents, so the checks hold no fixed calendar dates. The order of
 * locking, setting the clock and unlocking matters, since it decides whether something falls due
 * while the vault is closed.
 */
import { readdirSync, writeFileSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, lockedHeading, unlockVault } from './vault-steps.ts';

const titlesOf = async (page: Page) => {
  const notifications = await page.evaluate(() => korvano.notifications.list({ limit: 200 }));
  return notifications.map(({ title }) => title);
};
/**
 * Noon lies far from both midnights, so a shift of a few hours does not turn the day into another.
 */
const setClock = (page: Page, day: string) =>
  page.evaluate((now) => korvano.e2e?.setClock({ now }), `${day}T12:00:00`);
/**
 * A plain date is read as UTC and written as UTC, so neither the local zone nor summer time moves
 * the result. Five days before 2027-03-03 gives 2027-02-26, and a negative count goes forward.
 */
const daysBefore = (date: string, days: number) =>
  new Date(Date.parse(date) - days * 86_400_000).toISOString().slice(0, 10);

test('a document that ends in 5 days is told once, also over a lock, and so is a reminder of one’s own', async () => {
  const { page } = await startApplication();
  await createVault(page);
  await page.evaluate(() => korvano.e2e?.seedScenario('core'));
  const { items } = await page.evaluate(() => korvano.reminders.listUpcoming());
  const ending = items.at(-1);
  // Stops with a clear message if the scenario has nothing to offer, and lets the lines below use
  // the item without further checks.
  if (!ending) throw new Error('No document of the scenario ends.');
  const told = `Renewal due in 5 days: ${ending.originalName}`;

  await setClock(page, daysBefore(ending.alertDate, 5));
  // The same day is set twice on purpose: the second pass is the chance for a repeated
  // notification, and the list below may hold just one.
  await setClock(page, daysBefore(ending.alertDate, 5));
  // Falls due at nine on the day with four days left. The clock stands at five days and jumps to
  // three during the lock, so this moment passes while the vault is closed.
  await page.evaluate(
    ([id, scheduledAt]) => korvano.documentReminders.create(id, { scheduledAt, message: 'Call the office' }),
    [ending.id, `${daysBefore(ending.alertDate, 4)}T09:00`] as const,
  );
  const titlesWith = async (text: string) => (await titlesOf(page)).filter((title) => title.includes(text));
  await expect.poll(() => titlesWith('Renewal due in 5 days')).toEqual([told]);

  await page.getByRole('button', { name: 'Lock vault' }).click();
  await lockedHeading(page).waitFor();
  await setClock(page, daysBefore(ending.alertDate, 3));
  await unlockVault(page);
  // The list is compared as a whole: the notice of 3 days has taken the place of the one of 5
  // days, and does not stand beside it. The reminder that came due during the lock is there too.
  await expect
    .poll(() => titlesWith(`: ${ending.originalName}`))
    .toEqual([`Reminder: ${ending.originalName}`, told.replace('5 days', '3 days')]);

  // The count of -200 puts the expiry 200 days after the old alert date, and the renewal date is
  // emptied. The renewal notice has lost its ground, while the person's own reminder stays.
  await page.evaluate(
    ([id, expiryDate]) => korvano.vault.approveDocument(id, { expiryDate, renewalDate: null }),
    [ending.id, daysBefore(ending.alertDate, -200)] as const,
  );
  // Read once and not polled, so the notice has to be gone by the time the approval has returned.
  expect(await titlesWith(`: ${ending.originalName}`)).toEqual([`Reminder: ${ending.originalName}`]);
});

test('a renewal runs from its start to its end, and keeps what was entered', async () => {
  const { page } = await startApplication();
  await createVault(page);
  await page.evaluate(() => korvano.e2e?.seedScenario('site-walkthrough'));
  await page.getByRole('link', { name: 'Alerts' }).click();
  await page.getByRole('button', { name: 'passport-renewal-notice.pdf', exact: true }).click();
  await page.getByRole('link', { name: 'Prepare Renewal' }).click();

  await page.getByText('Existing Passport').click();
  await page.getByText('Forms and Proofs').click();
  await page.getByRole('button', { name: 'Continue to Step 2' }).click();
  // The test has not typed this name, so the form must have filled it in itself.
  await expect.poll(() => page.getByLabel('Full Legal Name').inputValue()).toBe('Clara Winslow');
  await page.getByLabel('Mailing Address').fill('1 Harbour Street');
  // Nobody saves before they look at something else.
  await page.getByRole('link', { name: 'Alerts' }).click();
  // Going back must bring the form with the address still in it. The printed text below is what
  // proves it.
  await page.goBack();

  await page.getByRole('button', { name: 'Continue to Review & Print' }).click();
  await page.getByRole('button', { name: 'Print Securely' }).waitFor();
  await page.emulateMedia({ media: 'print' });
  // The text of the body leaves out what the styles hide, so under print media it holds what would
  // reach the paper. That is why the button may not appear in it.
  const printed = await page.locator('body').innerText();
  expect(printed).toMatch(/^Passport Renewal\n[^]*Mailing Address\n1 Harbour Street\n/);
  expect(printed).not.toContain('Print Securely');
  // Back to the screen's styles, since the next steps need controls that print may hide.
  await page.emulateMedia({ media: null });
  for (const check of ['Full name is correct', 'Date of birth is correct', 'Signature is present'])
    await page.getByText(check).click();
  await page.getByRole('button', { name: 'Continue to Step 4' }).click();

  const trackingId = page.getByLabel('Transit Identifier');
  const link = page.getByRole('link', { name: 'Track with Carrier' });
  // Without an identifier there is no link to the carrier at all.
  expect([await trackingId.inputValue(), await link.count()]).toEqual(['', 0]);
  await trackingId.fill('9400 1000 0000');
  await page.getByRole('textbox', { name: 'Carrier' }).fill('USPS');
  // The spaces are dropped on the way into the link: '9400 1000 0000' becomes 940010000000.
  expect(await link.getAttribute('href')).toContain('=940010000000');
  await page.getByRole('textbox', { name: 'Status' }).fill('On its way');
  await page.getByRole('button', { name: 'Save Tracking' }).click();
  await page.getByText('All four steps are done.').waitFor();
  await page.getByRole('list', { name: 'Timeline' }).getByText('On its way').waitFor();
  await expect.poll(() => page.getByRole('progressbar').getAttribute('aria-valuenow')).toBe('100');
});

/** Plays the alert service: agrees to every address and notes every alert. */
async function startAlertService() {
  // Keeps the bodies sent to the alerts address alone, so the steps of the verification do not mix
  // with them.
  const received: unknown[] = [];
  // Polling gets the same empty reply each time, and the token comes from the confirm address,
  // whichever code is sent. Any other path is answered with 404.
  const answers: Readonly<Record<string, readonly [status: number, body: object]>> = {
    '/api/v1/verify/start': [202, { claim: 'claim', matchWord: 'HERN' }],
    '/api/v1/verify/poll': [202, {}],
    '/api/v1/verify/confirm': [200, { token: 'token' }],
    '/api/v1/alerts': [202, {}],
  };
  const answer = async (request: IncomingMessage, response: ServerResponse) => {
    const [status, body] = answers[request.url ?? ''] ?? [404, {}];
    const sent = JSON.parse(await text(request));
    if (request.url === '/api/v1/alerts') received.push(sent);
    response.writeHead(status, { 'content-type': 'application/json' }).end(JSON.stringify(body));
  };
  const server = createServer((request, response) => void answer(request, response));
  // Port 0 lets the system choose a free one, which can be read only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return { received, address: `http://127.0.0.1:${port}/api`, stop: () => server.close() };
}

test('a confirmed address gets what is due by e-mail, also while the vault is locked', async () => {
  const service = await startAlertService();
  // The address of the service is passed in the environment, so the service has to run before the
  // application starts.
  const { page } = await startApplication({ env: { KORVANO_EMAIL_ALERTS_API: service.address } });
  await createVault(page);
  await page.evaluate(() => korvano.e2e?.seedScenario('core'));
  await page.getByRole('link', { name: 'Settings' }).click();
  await page
    .getByRole('navigation', { name: 'Settings' })
    .getByRole('link', { name: 'Notifications' })
    .click();
  await page.getByLabel('Email address for alerts').fill('ada@example.com');
  await page.getByRole('button', { name: 'Send code' }).click();
  // The word comes from the service's reply to the start of the verification, so its showing
  // proves that the request went there and back.
  await page.getByText('the page must show HERN').waitFor();
  await page.getByLabel('Verification code').fill('123456');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByText('waiting to send').waitFor();
  const { items } = await page.evaluate(() => korvano.reminders.listUpcoming(80));
  // More than eight days leave room for the clock to go forward to the seventh day before the
  // alert date.
  const ending = items.findLast(({ daysUntilExpiry }) => daysUntilExpiry > 8);
  if (!ending) throw new Error('No document of the scenario ends in time.');

  await page.getByRole('button', { name: 'Lock vault' }).click();
  await lockedHeading(page).waitFor();
  // Set after the lock, so the alert falls due while the vault is closed.
  await setClock(page, daysBefore(ending.alertDate, 7));
  // Alerts arrive in batches, which are laid end to end before the search. The match is on the
  // whole object, so an alert that also carried a file name would not pass.
  await expect
    .poll(() => service.received.flatMap((batch) => (batch as { alerts: object[] }).alerts))
    .toContainEqual({
      key: expect.stringMatching(/^[\w-]{43}$/),
      kind: ending.dateKind,
      date: ending.alertDate,
    });
  service.stop();
});

test('automatic backups are written by themselves, each when its time has come', async () => {
  const folder = makeTemporaryFolder();
  const dialogs = join(makeTemporaryFolder(), 'dialogs');
  // Hands the folder over as one line of JSON, for the choice that pickDestination makes below. It
  // is written before the application starts.
  writeFileSync(dialogs, `${JSON.stringify([folder])}\n`);
  const { page } = await startApplication({ env: { KORVANO_E2E_DIALOGS: dialogs } });
  await createVault(page);
  await page.evaluate(async () => {
    const autoBackupDir = (await korvano.backup.pickDestination()) ?? '';
    await korvano.settings.updateSection('backup', { autoBackupEnabled: true, autoBackupDir });
    await korvano.e2e?.setClock({ advanceMs: 0 });
  });
  // Names with a leading dot are left out and do not count as backups.
  const written = () => readdirSync(folder).filter((name) => !name.startsWith('.')).length;
  const completed = () =>
    page.evaluate(async () => {
      const { runs, healthy } = await korvano.backup.getHealth();
      // Each is read once it is written.
      if (!healthy) return [];
      // The label is cut to its first five characters, enough to show that the backup was an
      // automatic one.
      return runs
        .filter(({ operation }) => operation === 'backup')
        .map(({ status, destinationLabel }) => `${status} ${destinationLabel?.slice(0, 5)}`);
    });
  await expect.poll(completed).toEqual(['completed auto:']);
  const days = (count: number) =>
    page.evaluate((advanceMs) => korvano.e2e?.setClock({ advanceMs }), count * 86_400_000);
  // Both steps together make eight days, and just one more backup may come of them.
  await days(6);
  await days(2);
  await expect.poll(completed).toEqual(['completed auto:', 'completed auto:']);
  // The runs on record must agree with what lies in the folder.
  expect(written()).toBe(2);
});
