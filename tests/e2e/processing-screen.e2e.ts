/*
 * Checks the processing screen, the notifications and the lock with three imported papers, one of
 * which is stopped while the queue is paused. Reading resumes after that, so just two papers are
 * left to be finished.
 */
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { startApplication } from './start-application.ts';
import { createVault, lockedHeading, unlockVault } from './vault-steps.ts';

const FOLDER = join(import.meta.dirname, '../fixtures/site-walkthrough');
const FILES = ['last-will.pdf', 'tenancy-agreement.pdf', 'train-ticket-lisbon.pdf'];

test('a person sees what waits, stops one document, and is told when the others have been read', async () => {
  const { page } = await startApplication();
  await createVault(page);
  await page.evaluate(
    async (paths) => {
      // Paused before the import and within the same call, so that none of the three is read
      // before the panel has listed them.
      await korvano.vault.pauseProcessing();
      await korvano.vault.importFiles(paths);
    },
    FILES.map((name) => join(FOLDER, name)),
  );
  await page.getByRole('button', { name: /^Processing: 3 documents in progress/ }).click();
  const panel = page.getByRole('dialog', { name: 'Processing status' });
  await expect.poll(() => panel.getByRole('listitem').count()).toBe(3);
  await panel.getByRole('button', { name: 'View all' }).click();

  await page.getByText('Processing paused by you').waitFor();
  await page.getByRole('button', { name: 'Stop processing last-will.pdf' }).click();
  await page.getByText('Stopped reading "last-will.pdf".').waitFor();
  await page.getByRole('button', { name: 'Resume' }).click();
  await page.getByText('Nothing is waiting').waitFor();

  await page.getByRole('button', { name: /^Notifications: \d/ }).click();
  const center = page.getByRole('dialog', { name: 'Notifications' });
  // Three papers less the stopped one make the two that are told as read. The checks with count()
  // don't wait, so they come after this line has appeared.
  await center.getByText('2 documents were read').waitFor();
  // Nothing waits any more.
  expect(await center.getByText('3 documents queued for processing').count()).toBe(0);
  expect(await center.getByText(/last-will/).count()).toBe(0);
  await center.getByRole('button', { name: 'Mark all read' }).click();
  await center.getByText('All caught up').waitFor();

  await page.getByRole('button', { name: 'Lock vault' }).click();
  await lockedHeading(page).waitFor();
  // The names of papers must leave the window with the lock, and the poll allows for a moment's
  // delay.
  await expect.poll(() => page.getByText(/tenancy-agreement/).count()).toBe(0);
  await unlockVault(page);
  // What the person stopped stays stopped.
  await page.getByRole('button', { name: 'Processing: Everything is read and searchable' }).waitFor();
});
