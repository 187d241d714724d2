/*
 * Searches seeded vaults through the window and checks that leaving a result and coming back
 * restores what was there: the query, the filters, the results and the place in a long list. A
 * last test asks a question beside the results and follows the citation to its document and back.
 * Each test opens its own application with a named scenario, and the expected counts belong to
 * that scenario. Results may still change after they appear, so the checks poll or wait for a
 * steady value before they compare.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { startApplication } from './start-application.ts';
import { createVault, onceStill } from './vault-steps.ts';

const searchBox = (page: Page) => page.getByRole('searchbox', { name: 'Search in Korvano' });
/**
 * Narrowed to the named grid, so cells elsewhere on the page do not count as results.
 */
const results = (page: Page) => page.getByRole('grid', { name: 'Search results' }).getByRole('gridcell');

async function openVaultWith(scenario: string) {
  const { page } = await startApplication();
  await createVault(page);
  await page.evaluate((name) => korvano.e2e?.seedScenario(name), scenario);
  return page;
}

/**
 * Filling replaces the former query, so searches do not add up, and Enter sets the new one off.
 */
async function searchFor(page: Page, query: string) {
  await searchBox(page).fill(query);
  await searchBox(page).press('Enter');
}

test('a paper is found through the search box, narrowed, opened, and left for the same results', async () => {
  const page = await openVaultWith('site-walkthrough');
  await page.reload();
  await searchFor(page, 'passport');
  await results(page).first().waitFor();
  // What is known of a document may be made anew meanwhile.
  const namesOf = async () => (await results(page).allTextContents()).map((text) => text.split('.pdf')[0]);
  // Keeps the part of each cell before '.pdf', so details that change later do not matter. These
  // names are the measure for the list after Back.
  const names = await onceStill(namesOf);
  expect(names[0]).toMatch(/passport/i);
  await results(page).first().click();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect.poll(namesOf).toEqual(names);
  await expect.poll(() => searchBox(page).inputValue()).toBe('passport');

  await searchFor(page, 'type:insurance');
  // A condition typed into the box becomes a filter that can be removed, and the button for
  // filters below counts it as one.
  await page.getByRole('button', { name: 'Remove filter Type: insurance' }).waitFor();
  await results(page).getByText('home-insurance-2027.pdf').waitFor();
  await expect.poll(() => results(page).count()).toBe(2);
  await page.getByRole('button', { name: 'Filters, 1 active' }).click();
  // The label announces one match, and the list has to shrink from two results to one to agree
  // with it.
  await page.getByRole('combobox', { name: 'Expiry' }).selectOption({ label: 'After 180 days (1)' });
  await page.getByRole('button', { name: 'Remove filter Expiry: After 180 days' }).waitFor();
  await expect.poll(() => results(page).count()).toBe(1);
  await page.keyboard.press('Escape');
  await results(page).getByText('home-insurance-2027.pdf').click();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await results(page).getByText('home-insurance-2027.pdf').waitFor();
  // One result and not two shows that the expiry filter has outlasted the visit to the document.
  await expect.poll(() => results(page).count()).toBe(1);

  await searchFor(page, 'person:clara type:insurance tag:nothing');
  await page.getByText('No matching items').waitFor();
  await page.getByRole('button', { name: 'Clear Filters' }).last().click();
  // The person and type alone leave two results, as the next search shows. More than five means
  // that the conditions were really lifted.
  await expect.poll(() => results(page).count()).toBeGreaterThan(5);
  await searchFor(page, 'person:clara type:insurance');
  await expect.poll(() => results(page).count()).toBe(2);

  await searchFor(page, '990817 443002');
  await page.getByText('No matching items').waitFor();
  await page.getByRole('button', { name: 'Use Fewer Terms' }).click();
  // The last term goes and the first stays: '990817 443002' becomes '990817'.
  await expect.poll(() => searchBox(page).inputValue()).toBe('990817');
});

test('whoever comes back from far down the results finds the same place', async () => {
  const page = await openVaultWith('large-vault-1000');
  await page.evaluate(() => {
    location.hash = '#/vault/search';
  });
  await results(page).first().waitFor();
  const placeOf = () => page.evaluate(() => document.querySelector('.kvFrameMain')?.scrollTop ?? 0);
  // The wheel turns what lies under the pointer, so it has to rest over the results first. The
  // same point later serves to read and to click a result.
  await page.mouse.move(700, 500);
  // At 900 a turn it takes at least 17 turns to pass 15,000. The pauses give further results time
  // to load, without which the list would end early.
  while ((await placeOf()) < 15_000) {
    await page.mouse.wheel(0, 900);
    await page.waitForTimeout(50);
  }
  // The address keeps how many results are loaded, and going back depends on that to reach so far
  // down. While the number is absent the comparison is with NaN, which is false, so the wait goes
  // on.
  await page.waitForFunction(() => Number(/loaded=(\d+)/.exec(location.hash)?.[1]) > 200);
  const place = await onceStill(placeOf);
  const resultInSight = () =>
    page.evaluate(() => document.elementFromPoint(700, 500)?.closest('[role="gridcell"]')?.ariaLabel);
  // Noted before the click, since the place alone would not show that the same result lies there
  // again.
  const left = await resultInSight();
  await page.mouse.click(700, 500);
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect.poll(placeOf).toBe(place);
  await expect.poll(resultInSight).toBe(left);
});

test('a question beside the results is answered with the place that says it', async () => {
  const page = await openVaultWith('site-walkthrough');
  await page.evaluate(() => {
    // The override lies in the browser's storage and the query in the address, so both outlast the
    // reload that follows.
    localStorage.setItem('korvano.featureFlagOverrides', '{"searchCitedAnswers":true}');
    location.hash = '#/vault/search?q=insurance';
  });
  await page.reload();
  const ask = async (question: string) => {
    await page.getByLabel('Question for your vault').fill(question);
    await page.getByRole('button', { name: 'Get answer' }).click();
  };
  await ask('Where is my submarine?');
  await page.getByText('I could not find enough supporting evidence').waitFor();
  await ask('When does the home insurance end?');
  await page.getByRole('button', { name: 'Open citation 1 from home-insurance-2027.pdf' }).click();
  await page.getByRole('heading', { name: 'Evidence From Your Vault Answer' }).waitFor();
  // Takes any date written as month, day and year, so it does not depend on the day the scenario
  // gives.
  await page.getByText(/^Expiry Date: \w+ \d+, \d+$/).waitFor();
  await page.getByRole('button', { name: 'Back to Search' }).click();
  // The answer must still stand there after the return, without being asked for again.
  await page.getByRole('button', { name: /^Open citation 1/ }).waitFor();
});
