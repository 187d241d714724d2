/*
 * Walks one application through a single long session: five files are dropped in, one is renamed
 * and filed, two are previewed, the damaged one is looked up under Processing, and a date is
 * entered. All steps share one page and one vault, so each builds on what the earlier ones left;
 * from the rename on, the lease is known as `lease of the flat.pdf`. The steps mostly wait for
 * text that the page shows. Calls to `korvano` inside the page supply what it doesn't show, such
 * as ids, the stored date and the code of a refusal.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { makePdf, textPage } from '@korvano/main/services/document-parsing/testing/make-documents.ts';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, dropFiles, findPreview, untilPreviewIsClosed } from './vault-steps.ts';

/**
 * The name is bound to the start only, because a tile's label may go on after the file name. It
 * goes into the expression unescaped, so a dot in it matches any character.
 */
const tileOf = (page: Page, name: string) => page.getByRole('gridcell', { name: new RegExp(`^${name}`) });
/**
 * An element without a label gives the empty string, so that a poll with `toMatch` has a string to
 * compare and simply tries again.
 */
const focusedName = (page: Page) => page.evaluate(() => document.activeElement?.ariaLabel ?? '');

async function writePapers(): Promise<readonly string[]> {
  const folder = makeTemporaryFolder();
  // Three lines make three pages, which "Page 1 / 3" and "Page 2 / 3" rely on below.
  const lease = ['Lease', 'House rules', 'Signatures'].map((line) =>
    textPage([line, 'Harbour Lettings Ltd']),
  );
  // The first three are taken in, the last two refused at the door, hence "3 documents added". The
  // damaged one counts as added, since its fault shows only when it is read.
  const papers = {
    'lease.pdf': await makePdf(lease),
    'payslip.pdf': await makePdf([textPage(['Payslip'])], { password: 'heron' }),
    'damaged.pdf': 'no PDF at all',
    'empty.pdf': '',
    'notes.pages': 'Remember the milk',
  };
  return Object.entries(papers).map(([name, content]) => {
    writeFileSync(join(folder, name), content);
    return join(folder, name);
  });
}

test('a new person finds nothing to stumble over in their first hour', async () => {
  // Any web page may have offered the link with which they came.
  const { page } = await startApplication({
    args: ['korvano://unlock'],
    env: { LC_ALL: 'en_GB.UTF-8' },
  });
  await createVault(page);

  await dropFiles(page, await writePapers());
  await page.getByText('3 documents added to your vault.').waitFor();
  await page.getByText('empty.pdf: This file is empty, so there is nothing to import.').waitFor();
  await page.getByText('notes.pages: Files of the kind ".pages" are not supported.').waitFor();

  // Two keys lead to the first paper, and the keys of every file manager do what they do there.
  await page.reload();
  const lease = tileOf(page, 'lease.pdf');
  await lease.waitFor();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect.poll(() => focusedName(page)).toMatch(/\.pdf/);
  // The keys above may land on any of the three papers, and F2 renames the one that has the focus.
  await lease.focus();
  await page.keyboard.press('F2');
  // The new name is given without its ending, yet the tile is then looked for with `.pdf`: a
  // rename has to keep the ending.
  await page.getByLabel('Filename').fill('lease of the flat');
  await page.keyboard.press('Enter');
  const flat = tileOf(page, 'lease of the flat.pdf');
  await flat.click({ button: 'right' });
  await page.getByRole('menuitem', { name: 'Move to folder' }).click();
  await page.getByLabel('New folder').fill('Home');
  await page.keyboard.press('Enter');
  // Enter creates the folder from within the dialog. Saving before it stands among the choices
  // could move the paper elsewhere.
  await page.getByRole('radio', { name: 'Home', exact: true }).waitFor();
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByText('Moved "lease of the flat.pdf" to Home.').waitFor();
  await page.getByRole('link', { name: 'Home', exact: true }).waitFor();

  // The closed dialog gives the focus back to the paper.
  await expect.poll(() => focusedName(page)).toMatch(/^lease of the flat/);
  // This opens the menu of whatever has the focus, so it works only if the focus did come back to
  // the paper.
  await page.keyboard.press('Shift+F10');
  await page.getByRole('menuitem', { name: 'Preview' }).click();
  await page.getByText('Document preview opened.').waitFor();
  const leasePreview = await findPreview(page, 'lease of the flat.pdf');
  await leasePreview.getByText('Page 1 / 3').waitFor();
  // Nothing in the preview is clicked first: the keys have to reach it as soon as it is open.
  await page.keyboard.press('PageDown');
  await leasePreview.getByText('Page 2 / 3').waitFor();
  await page.keyboard.press('Escape');
  await untilPreviewIsClosed(page);

  // A name that isn't found gives an empty id. The name compared is the present one, so the lease
  // has to be asked for by its new name after the rename.
  const idOf = (name: string) =>
    page.evaluate(async (wanted) => {
      const { documents } = await korvano.vault.listDocumentsPage();
      return documents.find(({ originalName }) => originalName === wanted)?.id ?? '';
    }, name);
  await page.evaluate((id) => korvano.vault.openDocumentPreview(id), await idOf('payslip.pdf'));
  const payslipPreview = await findPreview(page, 'payslip.pdf');
  await payslipPreview.getByText('This PDF is protected with a password').waitFor();
  // No field is focused here, so the password prompt must already have the focus when its text
  // appears.
  await page.keyboard.type('heron');
  await page.keyboard.press('Enter');
  await payslipPreview.getByText('Page 1 / 1').waitFor();
  await page.keyboard.press('Escape');
  await untilPreviewIsClosed(page);

  // Reading a damaged file again would end the same way, so nobody is sent to try.
  await page.getByRole('link', { name: 'Processing' }).click();
  // What a screen reader says of the page isn't part of what is copied.
  await page.getByText('Page: Processing').waitFor();
  // Selects the whole page, as a person would before copying; the text of that selection is what
  // is checked next.
  await page.keyboard.press('Control+A');
  expect(await page.evaluate(() => String(getSelection()))).not.toContain('Page: Processing');
  await page.getByText(/This file is damaged/).waitFor();
  // `count` looks once and doesn't wait. It proves something only because the message about the
  // damage is already there.
  expect(await page.getByRole('button', { name: 'Retry damaged.pdf' }).count()).toBe(0);

  // A British person writes the ninth of October.
  const leaseId = await idOf('lease of the flat.pdf');
  await page.evaluate((id) => {
    location.hash = `/vault/doc/${id}`;
  }, leaseId);
  await page.getByText('lease of the flat.pdf').first().waitFor();
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await page.getByRole('button', { name: 'Add a Field' }).click();
  await page.getByRole('menuitem', { name: 'Expiry Date' }).click();
  // Read the American way this would be the tenth of September. The locale `en_GB.UTF-8` from the
  // start makes it 9 October, which is stored as `2027-10-09`.
  await page.getByLabel('Value for Expiry Date').fill('09/10/2027');
  await page.getByText('9 Oct 2027').waitFor();
  await page.getByRole('button', { name: 'Save Details' }).click();
  await expect
    .poll(() => page.evaluate(async (id) => (await korvano.documents.getDetail(id)).expiryDate, leaseId))
    .toBe('2027-10-09');

  // Both outcomes become plain strings inside the page. Should the rename succeed, the comparison
  // fails with "renamed" instead of passing unnoticed.
  const refusal = await page.evaluate(
    (id) =>
      korvano.vault.renameDocument(id, 'a/b').then(
        () => 'renamed',
        (error: { code?: string }) => error.code,
      ),
    leaseId,
  );
  expect(refusal).toBe('INVALID_DOCUMENT_NAME');
});
