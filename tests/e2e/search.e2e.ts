import { expect, test } from 'vitest';
import { startApplication } from './start-application.ts';
import { createVault } from './vault-steps.ts';

test('a paper is found through the search box, opened, and left for the same results', async () => {
  const { page } = await startApplication();
  await createVault(page);
  await page.evaluate(() => korvano.e2e?.seedScenario('site-walkthrough'));
  await page.reload();
  const box = page.getByRole('searchbox', { name: 'Search in Korvano' });
  await box.fill('passport');
  await box.press('Enter');
  const results = page.getByRole('grid', { name: 'Search results' });
  const first = results.getByRole('gridcell').first();
  await first.waitFor();
  const names = await results.getByRole('gridcell').allTextContents();
  expect(names[0]).toMatch(/passport/i);
  await first.click();
  await page.getByRole('button', { name: /back/i }).first().click();
  await first.waitFor();
  expect(await results.getByRole('gridcell').allTextContents()).toEqual(names);
  expect(await box.inputValue()).toBe('passport');

  await box.fill('type:insurance');
  await box.press('Enter');
  await page.getByRole('button', { name: 'Remove filter type:insurance' }).waitFor();
  await results.getByText('home-insurance-2027.pdf').waitFor();
  expect(await results.getByRole('gridcell').count()).toBe(2);
});
