import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { drawDocument } from '../../bench/accuracy/draw-document.ts';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault } from './vault-steps.ts';

const PAPERS = {
  statement: `
HARBOUR LIGHT BANK
Statement of account

Account holder: Margaret Olsen
Account number: 50012345678901
Statement period: 01/10/2024 to 31/10/2024

Date         Description                 Amount        Balance
03/10/2024   Salary Brightwater Ltd      2,450.00      3,118.42
15/10/2024   Grocer on the corner        84.17         3,034.25

Closing balance: 3,034.25`,
  passport: `
REPUBLIC OF INDIA
PASSPORT

Passport No: K1234567
Surname: OLSEN
Given Name: MARGARET
Nationality: INDIAN
Date of Birth: 18/04/1991
Place of Issue: PUNE
Date of Issue: 12/05/2025
Date of Expiry: 11/05/2035`,
  torn: `
REPUBLIC OF INDIA
PASSPORT

Nationality: INDIAN
Place of Issue: PUNE`,
  lease: `
RESIDENTIAL LEASE AGREEMENT

Date: September 1, 2025
Landlord: Harold Finch
Tenant: Margaret Olsen
Property: 18 Harbour Row, Apartment 4, Portland, OR 97201

The landlord lets the apartment to the tenant from October 1, 2025 to September 30, 2026.
The monthly rent is $1,450.00, due on the first day of each month.
The tenant pays a security deposit of $1,450.00.`,
};

/** Resolves with the paper's id once it has been read and filed. */
async function importPaper(page: Page, folder: string, name: keyof typeof PAPERS): Promise<string> {
  const { extension, bytes } = await drawDocument(PAPERS[name].trim(), 'digital');
  const path = join(folder, name + extension);
  writeFileSync(path, bytes);
  const { imported } = await page.evaluate((file) => korvano.vault.importFiles([file]), path);
  const id = imported[0]?.id ?? '';
  const lastStage = () =>
    page.evaluate(
      async (documentId) =>
        (await korvano.documents.getDetail(documentId)).pipelineStatus.stages.organization.status,
      id,
    );
  await expect.poll(lastStage).toBe('succeeded');
  return id;
}

/** The names of the papers in each category. */
const listFiled = (page: Page) =>
  page.evaluate(async () => {
    const filed: Record<string, string[]> = {};
    for (const { id, kind, name, documentCount } of await korvano.organization.listCollections())
      if (kind !== 'action' && documentCount > 0)
        filed[name] = (await korvano.organization.getCollectionDocuments(id)).map(
          ({ originalName }) => originalName,
        );
    return filed;
  });

const fileAllAgain = (page: Page) => page.evaluate(() => korvano.organization.classifyAll({ all: true }));

const listProposals = (page: Page) =>
  page.evaluate(async () =>
    (await korvano.organization.listCollectionSuggestions()).map(
      ({ document, suggestions }) =>
        `${document.originalName}: ${suggestions.map(({ name }) => name).join(', ')}`,
    ),
  );

/** The views of what is to be done that show the paper. */
const listViews = (page: Page, documentId: string) =>
  page.evaluate(
    async (id) =>
      (await korvano.organization.getDocumentOrganization(id)).collections
        .filter(({ collection }) => collection.kind === 'action')
        .map(({ collection }) => collection.slug),
    documentId,
  );

test('papers fall into order by themselves, and what the person says of it holds', async () => {
  const { page } = await startApplication();
  const folder = makeTemporaryFolder();
  await createVault(page);
  await importPaper(page, folder, 'statement');
  const passport = await importPaper(page, folder, 'passport');
  const lease = await importPaper(page, folder, 'lease');
  expect(await listFiled(page)).toEqual({
    Finance: ['statement.pdf'],
    Identity: ['passport.pdf'],
    Property: ['lease.pdf'],
  });

  const torn = await importPaper(page, folder, 'torn');
  expect(await listViews(page, torn)).toContain('metadata-review');
  await page.evaluate((id) => korvano.vault.approveDocument(id, {}), torn);
  expect(await listViews(page, torn)).not.toContain('metadata-review');
  await page.evaluate((id) => korvano.vault.deleteDocument(id), torn);

  await page.evaluate(async (id) => {
    await korvano.organization.updateMembership(id, 'org-system-property', 'remove');
    await korvano.organization.updateMembership(id, 'org-system-legal');
  }, lease);
  expect(await fileAllAgain(page)).toMatchObject({ classified: 3, failed: 0 });
  expect(await listFiled(page)).toMatchObject({ Finance: ['statement.pdf'], Legal: ['lease.pdf'] });
  expect(await listFiled(page)).not.toHaveProperty('Property');

  expect(await listProposals(page)).not.toContain('passport.pdf: Identity');
  await page.evaluate(
    (id) => korvano.organization.rejectCollectionSuggestion(id, 'org-system-identity', 'Identity'),
    passport,
  );
  await fileAllAgain(page);
  expect((await listProposals(page)).join()).not.toContain('Identity');
  expect(await listFiled(page)).not.toHaveProperty('Identity');
});
