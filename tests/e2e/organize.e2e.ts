/*
 * Follows one letter from its import to the collections it is filed in, and then through a
 * restart. The letter comes in through the page's own interface, but the decisions about it are
 * made with the buttons a person would use. Each step builds on the one before: the collection
 * must exist before the letter can be put into it, and the proposal must be undone before it can
 * be changed.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { drawDocument } from '../../bench/accuracy/draw-document.ts';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, unlockVault } from './vault-steps.ts';

/** Only its heading tells where it may belong. */
const LETTER = `PURCHASE AGREEMENT

Peter sells the piano to Anna.
She picks it up on Sunday with two friends.
Whoever scratches it on the stairs bakes a cake.
The stool comes along.`;

const press = (page: Page, name: string) => page.getByRole('button', { name }).first().click();
/**
 * Asks the vault and not the screen, and leaves out collections of the kind action. A collection
 * without the document gives an empty list, which flattening removes: ['Legal', [], 'Flat in
 * Porto'] becomes ['Legal', 'Flat in Porto'].
 */
const placesOf = (page: Page, name: string) =>
  page.evaluate(async (originalName) => {
    const collections = await korvano.organization.listCollections();
    const lists = await Promise.all(
      collections
        .filter(({ kind }) => kind !== 'action')
        .map(async ({ id, name: place }) => {
          const documents = await korvano.organization.getCollectionDocuments(id);
          return documents.some((document) => document.originalName === originalName) ? place : [];
        }),
    );
    return lists.flat();
  }, name);

test('a person accepts a proposal, changes one, makes a collection of their own, and finds it all after a restart', async () => {
  const application = await startApplication();
  const { page } = application;
  await createVault(page);
  const letter = join(makeTemporaryFolder(), 'letter.pdf');
  writeFileSync(letter, (await drawDocument(LETTER, 'digital')).bytes);
  const { imported } = await page.evaluate((file) => korvano.vault.importFiles([file]), letter);
  const lastStage = () =>
    page.evaluate(
      async (id) => (await korvano.documents.getDetail(id)).pipelineStatus.stages.organization.status,
      imported[0]?.id ?? '',
    );
  // The import returns before the letter has been through all stages, and the steps below need its
  // organization to be finished.
  await expect.poll(lastStage).toBe('succeeded');
  // The passport notice looked for later is not imported by this test, so it has to come from this
  // scenario.
  await page.evaluate(async () => {
    await korvano.e2e?.seedScenario('site-walkthrough');
    await korvano.organization.classifyAll({ all: true });
  });
  await page.getByRole('link', { name: 'Organize' }).click();

  await press(page, 'New Collection');
  await page.getByLabel('New collection').fill('Flat in Porto');
  await page.keyboard.press('Enter');
  await page.getByText('"Flat in Porto" is ready.').waitFor();
  await press(page, 'Done');

  await page.getByRole('radio', { name: /^To Decide/ }).click();
  await press(page, 'Accept letter.pdf');
  await page.getByText('"letter.pdf" is filed in Legal.').waitFor();
  // Takes the letter out of Legal again, so that the same proposal can be reviewed and changed.
  await press(page, 'Undo');
  await press(page, 'Review letter.pdf');
  await page.getByRole('checkbox', { name: 'Flat in Porto' }).click();
  await press(page, 'Done');
  // Done keeps the changed choice but does not file the letter yet; that takes the second Accept.
  await page.getByText('Your choice, waiting for you to accept it').waitFor();
  await press(page, 'Accept letter.pdf');
  await page.getByText(/"letter.pdf" is filed in .*Flat in Porto/).waitFor();

  await page.getByRole('radio', { name: 'Collections' }).click();
  await press(page, 'Open Flat in Porto collection, 1 document');
  // A locator searches anew each time it is used, so the same one finds the letter before it is
  // opened and after the way back.
  const will = page.getByRole('gridcell', { name: /^letter.pdf/ });
  await will.click();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await will.waitFor();
  await press(page, 'Collection filters');
  await page.getByRole('button', { name: /^Identity/ }).click();
  await page.getByRole('gridcell', { name: /^passport-renewal-notice.pdf/ }).waitFor();

  // The restart brings a new page and a locked vault, so what is found below was read from what
  // had been saved.
  const restarted = await application.restart();
  await unlockVault(restarted.page);
  expect(await placesOf(restarted.page, 'passport-renewal-notice.pdf')).toEqual(['Identity']);
  // Sorted, because the order in which collections are listed is not what is tested. Legal is
  // still there, so the changed choice added a place and did not replace the proposed one.
  expect((await placesOf(restarted.page, 'letter.pdf')).sort()).toEqual(['Flat in Porto', 'Legal']);
});
