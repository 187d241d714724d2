/*
 * Asks questions about papers that the test writes itself, and checks that the reply rests on the
 * fitting sentence or admits that there is none. Questions go to one document through its page and
 * to the whole vault through a direct call, and a misspelt search is tried as well. The expected
 * replies repeat the wording of the papers, so the two have to change together. A second test
 * restarts the application over seeded documents and watches their search passages being filled
 * in, then repairs the index from the settings.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { PDFDocument } from '@cantoo/pdf-lib';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, unlockVault } from './vault-steps.ts';

/**
 * Each inner list becomes one page of the PDF. The sentence on dental treatment stands in the
 * second, which is why the answer has to name page 2.
 */
const POLICY = [
  [
    'HARBOUR HEALTH PLAN',
    'Policy Number: HP-77120',
    'Insured: Ada Lovelace',
    'Premium: 1250.75 EUR per year',
  ],
  [
    'BENEFITS',
    'Dental treatment is covered up to 800 EUR a year.',
    'Travel abroad is not insured.',
    'Claims must reach us within 90 days.',
  ],
];
/**
 * The keys are the file names. These four and the PDF make up the five imports that the test
 * expects.
 */
const OTHERS = {
  'lease.txt': 'LEASE AGREEMENT\nTenant: Ada Lovelace\nThe rent is 900 EUR a month.\nPets are not allowed.',
  'bill.txt': 'Northwind Energy\nElectricity bill\nTotal to pay: 61.42 EUR\nPlease pay within 14 days.',
  'letter.txt': 'Dear Ada,\nthe choir meets on Monday at 7 pm in the town hall.\nYours, Grace',
  'card.txt': 'Town Library\nLibrary card\nMember: Ada Lovelace\nCard number: TL-2044',
};

async function writePapers(): Promise<string[]> {
  const folder = makeTemporaryFolder();
  const pdf = await PDFDocument.create();
  for (const lines of POLICY) {
    const page = pdf.addPage();
    // PDF coordinates start at the bottom, so y falls with each line: the first stands at 740 and
    // the fourth at 740 - 3 * 30 = 650.
    for (const [index, line] of lines.entries())
      page.drawText(line, { x: 60, y: 740 - index * 30, size: 14 });
  }
  writeFileSync(join(folder, 'health.pdf'), await pdf.save());
  for (const [name, text] of Object.entries(OTHERS)) writeFileSync(join(folder, name), text);
  // The PDF comes first because the test takes the first imported entry for the policy.
  return ['health.pdf', ...Object.keys(OTHERS)].map((name) => join(folder, name));
}

const missingPassages = (page: Page) =>
  page.evaluate(async () => (await korvano.vault.getSearchHealth()).missingChunkDocuments);

test('a question gets the sentence that comes closest, marked and with its page, or is declined', async () => {
  const { page } = await startApplication();
  await createVault(page);
  const { imported } = await page.evaluate((paths) => korvano.vault.importFiles(paths), await writePapers());
  expect(imported).toHaveLength(5);
  // The import returns before the documents are read, and a question asked too early would find no
  // text.
  await expect.poll(() => page.evaluate(async () => (await korvano.vault.getQueueStats()).pending)).toBe(0);

  await page.evaluate((id) => {
    location.hash = `#/vault/doc/${id}`;
  }, imported[0]?.id);
  const ask = async (question: string) => {
    await page.getByLabel('Ask a question about this document').fill(question);
    await page.getByRole('button', { name: 'Ask', exact: true }).click();
  };
  await ask('Is dental treatment covered?');
  // A locator looks the element up anew each time it is used, so this one also serves the answers
  // to the later questions.
  const answer = page.locator('.citedAnswer');
  await answer.getByText('This may answer it').waitFor();
  await answer.locator('mark', { hasText: 'Dental treatment is covered up to 800 EUR a year.' }).waitFor();
  await answer.getByText('Page 2').first().waitFor();
  // The lease in the same vault does speak of pets, and the vault-wide question below finds it
  // there. Declining here shows that the answer keeps to the open document.
  await ask('Can I bring my dog?');
  await answer.getByText('I could not find that in this document.').waitFor();

  // What a person corrects is told in place of what is printed there.
  await page.evaluate((id) => korvano.vault.approveDocument(id, { amount: 1300.5 }), imported[0]?.id ?? '');
  // The paper prints 1250.75, so 1,300.50 can come only from the approved amount of 1300.5.
  await ask('How much is the premium?');
  await answer.getByText('1,300.50').first().waitFor();

  const ofVault = (question: string) =>
    page.evaluate((asked) => korvano.documents.answerVaultQuestion({ question: asked }), question);
  expect((await ofVault('When does the choir meet?')).answer).toContain('Monday at 7 pm');
  expect((await ofVault('Are pets allowed?')).answer).toContain('Pets are not allowed.');
  expect((await ofVault('Where is my submarine?')).abstained).toBe(true);

  const find = (query: string) =>
    page.evaluate(async (asked) => {
      const found = await korvano.vault.searchDocuments({ query: asked, includePageInfo: true });
      // A reply without results becomes an empty list, so the check on the first name fails
      // plainly instead of throwing here.
      return 'results' in found ? found.results.map(({ originalName }) => originalName) : [];
    }, query);
  // The query is misspelt, and the library card must still come first.
  expect((await find('libary card'))[0]).toBe('card.txt');
});

test('papers without passages get them after the next unlock, and the index is repaired in the settings', async () => {
  const application = await startApplication();
  await createVault(application.page);
  await application.page.evaluate(() => korvano.e2e?.seedScenario('core'));
  const { page } = await application.restart();
  await unlockVault(page);
  // Passages are filled in after the unlock without a further step, so the count of documents
  // lacking them is polled until it reaches zero.
  await expect.poll(() => missingPassages(page)).toBe(0);

  await page.evaluate(() => {
    location.hash = '#/settings?section=settings.search-index';
  });
  await page.getByRole('button', { name: 'Repair index' }).click();
  // The repair runs on after the click. Equal counts and partial being false tell a full run from
  // one that stopped early.
  await expect
    .poll(() => page.evaluate(() => korvano.maintenance.getSearchRepairStatus()))
    .toMatchObject({ state: 'completed', scanned: 5, processed: 5, partial: false });
  await page.getByText('5 of 5 documents indexed', { exact: false }).waitFor();
});
