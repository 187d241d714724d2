import { expect, test } from 'vitest';
import { serve } from './recorder.ts';
import { startApplication } from './start-application.ts';
import { createVault, lockedHeading, unlockVault } from './vault-steps.ts';

test('an update is found, told when it is ready, put off, and required after a day', async () => {
  const feed = await serve((_request, response) => response.end("version: '2.0.0'\n"));
  const { page } = await startApplication({ env: { KORVANO_MOCK_BASE: feed } });
  await createVault(page);
  const dialog = page.getByRole('dialog');
  await page.getByRole('link', { name: 'Settings' }).click();
  await page.getByRole('link', { name: 'This computer' }).click();
  await page.getByRole('button', { name: 'Check for Updates' }).click();
  await page.getByText(/^Korvano 2\.0\.0 is downloading in the background/).waitFor();
  await page.getByTestId('update-download-progress').waitFor();

  const simulate = (step: Record<string, unknown>) =>
    page.evaluate((given) => korvano.e2e?.updateSimulate(given), step);
  await simulate({ event: 'update-downloaded', version: '2.0.0' });
  await dialog.getByText(/^Korvano 2\.0\.0 is ready/).waitFor();
  await dialog.getByRole('button', { name: 'Later', exact: true }).click();
  await dialog.waitFor({ state: 'detached' });
  // A lock begins a new page, which leaves the person in peace too.
  await page.getByRole('button', { name: 'Lock vault' }).click();
  await lockedHeading(page).waitFor();
  await unlockVault(page);
  expect(await dialog.count()).toBe(0);

  await page.evaluate(() => korvano.e2e?.setClock({ advanceMs: 25 * 3_600_000 }));
  await simulate({ event: 'update-downloaded', version: '2.0.0' });
  await dialog.getByRole('button', { name: 'Restart now' }).click();
  await expect.poll(() => simulate({})).toEqual({ installRequests: 1 });
});
