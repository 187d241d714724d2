/*
 * Drives the page of one document, an imported car insurance, to check that what a person types
 * there survives leaving, locking, a refused save and a new reading of the file. openDocument
 * brings both tests to the same start: the paper imported, its last stage over and its page open.
 * The tests then type and click in the window and compare what the page shows with what getDetail
 * returns.
 */
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { startApplication } from './start-application.ts';
import { createVault, documentsHeading, lockedHeading, MASTER_PASSWORD, tryPassword } from './vault-steps.ts';

const INSURANCE = join(import.meta.dirname, '../fixtures/printed-documents/us-car-insurance.txt');

/**
 * Returns the id of the document once its page is open. The poll ends when the organization stage
 * has succeeded or was skipped; opening the page earlier could let the pipeline change details
 * while the person edits.
 */
async function openDocument(page: Page): Promise<string> {
  const { imported } = await page.evaluate((path) => korvano.vault.importFiles([path]), INSURANCE);
  const id = imported[0]?.id ?? '';
  const lastStage = async () =>
    (await page.evaluate((documentId) => korvano.documents.getDetail(documentId), id)).pipelineStatus.stages
      .organization.status;
  await expect.poll(lastStage).toMatch(/succeeded|skipped/);
  await page.getByRole('gridcell', { name: /^us-car-insurance.txt/ }).dblclick();
  await page.getByRole('button', { name: 'Edit' }).waitFor();
  return id;
}

const reviewedDetails = (page: Page) => page.getByRole('region', { name: 'Reviewed document details' });

test('what a person types on the page of a document is saved whole, refused in words, or there after a lock', async () => {
  const { page } = await startApplication();
  await createVault(page);
  const id = await openDocument(page);
  // Locators are looked up again at each use, so these can be made before the fields are on the
  // page and still hold after a lock or a change of view.
  const note = page.getByLabel('Private note');
  const issuer = page.getByLabel('Value for Issuer / Provider');
  const save = page.getByRole('button', { name: 'Save Details' });
  const reviewed = reviewedDetails(page);
  const question = page.getByRole('alertdialog', { name: 'Discard your changes?' });

  // A note has no button: it is stored with the last letter, whatever comes then.
  await page.getByRole('button', { name: 'More Info' }).click();
  await note.pressSequentially('Ask for the no-claims letter');
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await documentsHeading(page).waitFor();
  await page.goForward();
  await expect.poll(() => note.inputValue()).toBe('Ask for the no-claims letter');

  // Leaving an edit asks, whichever way it is left.
  await page.getByRole('button', { name: 'Edit' }).click();
  await issuer.fill('My own insurer');
  for (const way of [
    page.getByRole('button', { name: 'Back', exact: true }),
    page.getByRole('link', { name: 'Settings' }),
    page.getByRole('button', { name: 'Cancel' }),
  ]) {
    // Cancel in the question keeps the edit open, so that the next way can be tried on the same
    // unsaved text. The question must be gone before that, or it could still lie over the next
    // button.
    await way.click();
    await question.getByRole('button', { name: 'Cancel' }).click();
    await question.waitFor({ state: 'detached' });
    await expect.poll(() => issuer.inputValue()).toBe('My own insurer');
  }

  await page.getByRole('button', { name: 'Lock vault' }).click();
  await lockedHeading(page).waitFor();
  await tryPassword(page, MASTER_PASSWORD);
  // The unsaved issuer is back after the lock, with no save in between.
  await expect.poll(() => issuer.inputValue()).toBe('My own insurer');

  await page.getByRole('button', { name: 'Add a Detail of Your Own' }).click();
  await page.getByLabel('Value for entry').fill('In the glove box');
  // The new detail has a value but no name, so this save is refused and the edit stays open.
  await save.click();
  await page.getByText('Give this detail a name.').waitFor();
  // The person is led to the field and types on.
  await expect.poll(() => page.evaluate(() => document.activeElement?.ariaLabel)).toBe('Key for entry');
  await page.keyboard.type('Papers');
  // The field's label follows the detail's own name: once this is saved, the same field is called
  // Key for Contract No., as used further down.
  await page.getByLabel('Key for Policy Number').fill('Contract No.');
  // The amount is typed with the minus sign U+2212 instead of a hyphen and must still be stored as
  // the number -25.75.
  await page.getByLabel('Value for Amount').fill('\u221225.75');
  await save.click();
  await reviewed.waitFor();
  const saved = await page.evaluate((documentId) => korvano.documents.getDetail(documentId), id);
  expect(saved).toMatchObject({
    providerName: 'My own insurer',
    amount: -25.75,
    primaryIdentifierLabel: 'Contract No.',
    customMetadata: [{ label: 'Papers', value: 'In the glove box' }],
  });

  // A further number that the paper prints goes for good.
  const vin = reviewed.getByText('4S4BTACC5N3123456');
  await vin.waitFor();
  await page.getByRole('button', { name: 'Edit' }).click();
  await page.getByRole('button', { name: 'Delete VIN' }).click();
  await save.click();
  await reviewed.waitFor();
  await vin.waitFor({ state: 'detached' });

  // Of a number that was confirmed before, the new name alone is kept too.
  await page.getByRole('button', { name: 'Edit' }).click();
  await page.getByLabel('Key for Contract No.').fill('Policy No.');
  await save.click();
  await reviewed.getByText('Policy No.').waitFor();
  await page.getByRole('link', { name: 'Documents' }).click();
  await documentsHeading(page).waitFor();
});

test('a version keeps what a person said of its file, shows it, and brings it back', async () => {
  const { page } = await startApplication();
  await createVault(page);
  const id = await openDocument(page);
  // The empty owner matters: the new reading fills in an owner from the paper, and restoring
  // version 1 must bring back none, which getDetail shows as null.
  const updates = {
    providerName: 'My own insurer',
    ownerName: '',
    customMetadata: [{ label: 'Papers', value: 'In the glove box' }],
  };
  await page.evaluate((asked) => korvano.vault.approveDocument(asked.id, asked.updates), { id, updates });
  await page.getByRole('button', { name: 'More', exact: true }).click();
  await page.getByRole('menuitem', { name: 'Read Again' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Continue' }).click();
  await page.getByText(/^Korvano re-read this document/).waitFor();
  const detail = () => page.evaluate((documentId) => korvano.documents.getDetail(documentId), id);
  // Kept for the end: the expiry date wasn't among the person's updates, so after the restore it
  // must equal what this reading found.
  const reread = await detail();
  expect(reread).toMatchObject({ userConfirmed: false, ownerName: expect.stringMatching(/./) });
  expect(reread.providerName).not.toBe('My own insurer');
  // What they added is on no paper, and stays theirs.
  await page.getByRole('group').filter({ hasText: 'From you' }).getByText('In the glove box').waitFor();

  await page.getByRole('button', { name: 'More Info' }).click();
  await page.getByRole('button', { name: 'Details of version 1' }).click();
  const version = page.getByRole('listitem').filter({ hasText: 'Version 1' });
  for (const kept of ['Confirmed by you', 'My own insurer', 'In the glove box'])
    await version.getByText(kept).waitFor();
  await page.getByRole('button', { name: 'Restore version 1' }).click();
  await page.getByRole('button', { name: 'Restore', exact: true }).click();
  await reviewedDetails(page).getByText('My own insurer').waitFor();
  // Its file is read again behind that.
  await expect.poll(detail).toMatchObject({
    ownerName: null,
    customMetadata: updates.customMetadata,
    expiryDate: reread.expiryDate,
  });
});
