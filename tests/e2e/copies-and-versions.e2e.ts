import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { DuplicateCluster } from '@korvano/shared/bridge/relationships.ts';
import { PANEL_BARS } from '@korvano/shared/duplicates/duplicate-edges.ts';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { drawDocument, type Medium } from '../../bench/accuracy/draw-document.ts';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, onceStill, unlockVault } from './vault-steps.ts';

const STATEMENT = `
HARBOUR LIGHT BANK
Statement of account

Account holder: Margaret Olsen
Account number: 50012345678901
Statement period: 01/10/2024 to 31/10/2024

Date         Description                 Amount        Balance
03/10/2024   Salary Brightwater Ltd      2,450.00      3,118.42
07/10/2024   Grocer on the corner        84.17         3,034.25
15/10/2024   Rent for the flat           1,120.00      1,914.25
28/10/2024   Electricity company         96.31         1,817.94

Closing balance: 1,817.94`;

const PASSPORT = `
REPUBLIC OF INDIA
PASSPORT

Passport No: K1234567
Surname: OLSEN
Given Name: MARGARET
Nationality: INDIAN
Date of Birth: 18/04/1991
Place of Issue: PUNE
Date of Issue: 12/05/2015
Date of Expiry: 11/05/2025`;

const RENEWED_PASSPORT = PASSPORT.replace('K1234567', 'Z7654321')
  .replace('12/05/2015', '02/04/2025')
  .replace('11/05/2025', '01/04/2035');

async function makePaper(folder: string, name: string, text: string, medium: Medium): Promise<string> {
  const { extension, bytes } = await drawDocument(text.trim(), medium);
  const path = join(folder, name + extension);
  writeFileSync(path, bytes);
  return path;
}

/** Resolves with the paper's id once it has been read. */
async function importPaper(page: Page, path: string): Promise<string> {
  const { imported } = await page.evaluate((file) => korvano.vault.importFiles([file]), path);
  const id = imported[0]?.id ?? '';
  const lastStage = () =>
    page.evaluate(
      async (documentId) =>
        (await korvano.documents.getDetail(documentId)).pipelineStatus.stages.organization.status,
      id,
    );
  await expect.poll(lastStage).toMatch(/succeeded|skipped/);
  return id;
}

const listGroups = (page: Page): Promise<readonly DuplicateCluster[]> =>
  page.evaluate((bars) => korvano.organization.listClusters({ ...bars, withMatchPercent: true }), PANEL_BARS);

/** The kinds of links in each group, and which papers it has. */
const told = (groups: readonly DuplicateCluster[]) =>
  groups
    .map(({ relationTypes, documents }) =>
      [[...relationTypes].sort().join(' '), ...documents.map(({ originalName }) => originalName)].join(', '),
    )
    .sort();

test('a paper that came twice and its photograph are one group, a renewed passport another, and both are settled', async () => {
  const application = await startApplication();
  const { page } = application;
  const folder = makeTemporaryFolder();
  await createVault(page);

  // The same file is refused while its document is there, and taken in when that lies in the trash.
  const statement = await makePaper(folder, 'statement', STATEMENT, 'digital');
  const first = await importPaper(page, statement);
  await page.evaluate((id) => korvano.vault.deleteDocument(id), first);
  const second = await importPaper(page, statement);
  await page.evaluate((id) => korvano.vault.restoreDocument(id), first);
  const photograph = await importPaper(
    page,
    await makePaper(folder, 'photograph', STATEMENT, 'photographed'),
  );
  const passport = await importPaper(page, await makePaper(folder, 'passport', PASSPORT, 'digital'));
  await importPaper(page, await makePaper(folder, 'renewed', RENEWED_PASSPORT, 'digital'));

  await expect
    .poll(async () => told(await listGroups(page)))
    .toEqual([
      'duplicate_exact duplicate_near, photograph.jpg, statement.pdf, statement.pdf',
      'version_of, passport.pdf, renewed.pdf',
    ]);
  const newerThan = (id: string) =>
    page.evaluate(async (one) => (await korvano.documents.getDetail(one)).standing.newer?.originalName, id);
  expect(await newerThan(passport)).toBe('renewed.pdf');
  await expect(page.evaluate((id) => korvano.renewal.createCase(id), passport)).rejects.toThrow(
    'There is nothing to renew',
  );

  await page.evaluate(() => {
    location.hash = '#/vault/organize?panel=duplicates';
  });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await press('Move to Trash: photograph.jpg');
  await press('Move to Trash');
  await page.getByRole('grid', { name: '2 likely duplicate documents' }).waitFor();
  await press('Undo');
  await page.getByRole('grid', { name: '3 likely duplicate documents' }).waitFor();
  // Which passport is valid is known, and nobody is asked; a person may know better.
  await page.getByText('1 match', { exact: true }).waitFor();
  await press('Settled');
  await press('Mark Latest: passport.pdf');
  await page.getByText('"passport.pdf" is marked as the latest.').waitFor();
  await press('Undo');
  await page.getByText('takes the place of the others').waitFor();

  const answer = await page.evaluate(
    ([id = '', targetDocumentId = '']) =>
      korvano.organization.resolveDuplicate(id, { action: 'keep_both', targetDocumentId }),
    [first, second],
  );
  expect(answer).toMatchObject({ ok: true, decision: 'keep_both' });
  await page.evaluate(
    ([id = '', targetDocumentId = '']) =>
      korvano.organization.resolveDuplicate(id, { action: 'set_latest', targetDocumentId }),
    [first, photograph],
  );

  const restarted = await application.restart();
  await unlockVault(restarted.page);
  await restarted.page.evaluate((id) => korvano.organization.refreshRelated(id), first);
  const links = await restarted.page.evaluate((id) => korvano.organization.listRelated(id), first);
  expect(links.map(({ reason }) => reason['reason'])).toContain('user_marked_latest');
  const groups = await onceStill(() => listGroups(restarted.page));
  const exact = groups.flatMap(({ relationTypes }) => relationTypes);
  expect(exact).not.toContain('duplicate_exact');

  await restarted.page.evaluate(() => {
    location.hash = '#/vault/organize?panel=duplicates';
  });
  await restarted.page.getByRole('button', { name: 'Keep All Documents' }).first().click();
  await restarted.page.getByText(/are kept. You won’t be asked about them again./).waitFor();
  await expect.poll(() => listGroups(restarted.page)).toHaveLength(1);
  await restarted.page.getByRole('button', { name: 'Undo' }).click();
  await expect.poll(async () => told(await listGroups(restarted.page))).toEqual(told(groups));
});
