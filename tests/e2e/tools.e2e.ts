import { execFileSync } from 'node:child_process';
import { readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { judgePdf, paper } from '../documents/judge-pdf.ts';
import { LETTER, makeScan } from '../documents/make-scan.ts';
import { writePdf } from '../documents/write-pdf.ts';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, dropFiles } from './vault-steps.ts';

/** An open vault, and the folder in which the dialogs of the computer choose. */
async function start() {
  const folder = makeTemporaryFolder();
  const dialogs = join(folder, 'dialogs');
  const { page } = await startApplication({ env: { KORVANO_E2E_DIALOGS: dialogs } });
  await createVault(page);
  const put = (name: string, bytes: Uint8Array) => {
    const path = join(folder, name);
    writeFileSync(path, bytes);
    return path;
  };
  const answerDialog = (path: string) => writeFileSync(dialogs, `${JSON.stringify([path])}\n`);
  return { page, folder, put, answerDialog };
}

async function openTool(page: Page, name: string): Promise<void> {
  await page.getByRole('link', { name: 'Tools', exact: true }).click();
  await page.getByRole('link', { name }).click();
}

async function save(page: Page, way: string): Promise<void> {
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  await page.getByRole('menuitem', { name: way }).click();
}

/** Each page says its number. */
function numberedPages(pageCount: number): Uint8Array {
  const numbers = Array.from({ length: pageCount }, (_, index) => index);
  return writePdf([
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pageCount} /MediaBox [0 0 200 280] /Kids [${numbers.map((index) => `${3 + 2 * index} 0 R`).join(' ')}] >>`,
    ...numbers.flatMap((index) => [
      `<< /Type /Page /Parent 2 0 R /Contents ${4 + 2 * index} 0 R /Resources << /Font << /F << /Type /Font /Subtype /Type1 /BaseFont /Helvetica >> >> >> >>`,
      { content: `BT /F 40 Tf 50 120 Td (${index + 1}) Tj ET` },
    ]),
  ]);
}

test('pages of two dropped PDFs are put in order, numbered and saved', async () => {
  const { page, folder, put, answerDialog } = await start();
  await openTool(page, 'Organize & combine pages');
  await page.getByRole('button', { name: 'Choose files' }).waitFor();
  await dropFiles(page, [
    put('a.pdf', paper('linked-pages').bytes),
    put('b.pdf', paper('turned-and-cut').bytes),
  ]);
  const pages = page.getByRole('option');
  await expect.poll(() => pages.count()).toBe(6);
  await page.getByRole('option', { name: 'page 1 of b.pdf' }).dragTo(pages.first(), {
    targetPosition: { x: 8, y: 60 },
  });
  await expect.poll(() => pages.first().getAttribute('aria-label')).toBe('Page 1: page 1 of b.pdf');
  // The keyboard alone: the last page is removed, the one before it goes one place towards the front.
  await pages.last().focus();
  await page.keyboard.press('Delete');
  await expect.poll(() => pages.count()).toBe(5);
  await pages.last().focus();
  await page.keyboard.press('Alt+ArrowLeft');

  await page.getByText('Add page numbers').click();
  const copy = join(folder, 'together.pdf');
  answerDialog(copy);
  await save(page, 'Save a copy');
  await page.getByText('Saved. The original is unchanged.').waitFor();
  const { complaints, pages: texts } = judgePdf({ bytes: readFileSync(copy) });
  expect(complaints).toBe('');
  const openings = ['Turned and cut', 'Invoice 4711', 'Terms of payment', 'Upside down', 'A quarter turn'];
  for (const [index, opening] of openings.entries()) {
    expect(texts[index]).toContain(opening);
    expect(texts[index]?.replaceAll(' ', '')).toContain(`${index + 1}/5`);
  }
});

test('each protected file is asked for its own password, and pages of a long one are drawn as they come into sight', async () => {
  const { page, folder, put, answerDialog } = await start();
  const lock = (name: string, password: string) => {
    const path = put(name, paper('linked-pages').bytes);
    execFileSync('qpdf', ['--replace-input', '--encrypt', password, password, '256', '--', path]);
    return path;
  };
  const pageCount = 180;
  await openTool(page, 'Organize & combine pages');
  await page.getByRole('button', { name: 'Choose files' }).waitFor();
  await dropFiles(page, [
    lock('one.pdf', 'first'),
    lock('two.pdf', 'second'),
    put('long.pdf', numberedPages(pageCount)),
  ]);
  for (const [name, password] of [
    ['one.pdf', 'first'],
    ['two.pdf', 'second'],
  ] as const) {
    await page.getByText(`"${name}" is protected.`).waitFor();
    const field = page.getByLabel('Current password');
    await field.fill('neither');
    await field.press('Enter');
    await page.getByText(`That password does not open "${name}".`).waitFor();
    await field.fill(password);
    await field.press('Enter');
  }
  const pages = page.getByRole('option');
  await expect.poll(() => pages.count()).toBe(pageCount + 4);
  await page.getByRole('option', { name: 'page 1 of two.pdf' }).locator('img').waitFor();
  expect(await pages.last().locator('img').count()).toBe(0);
  await pages.last().scrollIntoViewIfNeeded();
  await pages.last().locator('img').waitFor();

  await page.getByLabel('Select pages').fill('4-200');
  await page.getByLabel('Select pages').press('Enter');
  await page.getByText(/page 200/i).waitFor();
  await page.getByLabel('Select pages').fill('5-184');
  await page.getByLabel('Select pages').press('Enter');
  await page.getByText('180 pages selected').waitFor();
  await page.getByRole('button', { name: 'Remove', exact: true }).click();
  await expect.poll(() => pages.count()).toBe(4);

  const saveButton = page.getByRole('button', { name: 'Save', exact: true });
  await page.getByText('Add a password').click();
  expect(await saveButton.isDisabled()).toBe(true);
  await page.getByLabel('New password').fill('new one');
  const copy = join(folder, 'together.pdf');
  answerDialog(copy);
  await save(page, 'Save a copy');
  await page.getByText('Saved. The original is unchanged.').waitFor();
  const { complaints, isEncrypted, pages: texts } = judgePdf({ bytes: readFileSync(copy) }, 'new one');
  expect({ complaints, isEncrypted, count: texts.length }).toEqual({
    complaints: '',
    isEncrypted: true,
    count: 4,
  });
});

test('a scan of the vault is made smaller and takes its place; the old file is a version', async () => {
  const { page, put } = await start();
  const scan = put('certificate.pdf', await makeScan({ lines: LETTER }));
  const { imported } = await page.evaluate((path) => korvano.vault.importFiles([path]), scan);
  const id = imported[0]?.id ?? '';
  await openTool(page, 'Compress Make');
  await page.getByRole('button', { name: 'From your vault' }).click();
  await page.getByRole('radio', { name: 'certificate.pdf' }).check();
  await page.getByRole('button', { name: 'Use this document' }).click();
  await page.getByRole('button', { name: 'Create the copy' }).click();
  await page.getByText('Your file is ready').waitFor();
  await save(page, 'Replace in vault');
  await page.getByText('Replaced in your vault.').waitFor();
  const versions = await page.evaluate((documentId) => korvano.vault.listDocumentVersions(documentId), id);
  expect(versions).toMatchObject([{ createdReason: 'toolkit:compress', sizeBytes: statSync(scan).size }]);
});

test('once its result has taken the place of a file, the canvas goes on with the new file', async () => {
  const { page, put, answerDialog } = await start();
  const path = put('deed.pdf', numberedPages(5));
  await page.evaluate((file) => korvano.vault.importFiles([file]), path);
  await openTool(page, 'Organize & combine pages');
  await page.getByRole('button', { name: 'From your vault' }).click();
  await page.getByRole('checkbox', { name: 'deed.pdf' }).check();
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  const pages = page.getByRole('option');
  const remove = async (name: string) => {
    await page.getByRole('option', { name }).click();
    await page.getByRole('button', { name: 'Remove', exact: true }).click();
  };
  await expect.poll(() => pages.count()).toBe(5);
  await remove('Page 1');
  await save(page, 'Replace in vault');
  await page.getByText('Replaced in your vault.').waitFor();
  await expect.poll(() => pages.count()).toBe(4);
  expect(await pages.first().getAttribute('aria-label')).toBe('Page 1: page 1 of deed.pdf');
  expect(await page.getByRole('button', { name: 'Undo' }).isDisabled()).toBe(true);

  await remove('Page 4');
  answerDialog(path);
  await save(page, 'Save a copy');
  await page.getByText('Saved. The original is unchanged.').waitFor();
  expect(judgePdf({ bytes: readFileSync(path) }).pages).toEqual(['2', '3', '4']);

  // A copy that is saved over the file itself. By whichever way the person comes back, the tool begins with nothing.
  await openTool(page, 'Organize & combine pages');
  await page.getByRole('button', { name: 'Choose files' }).waitFor();
  await dropFiles(page, [path]);
  await expect.poll(() => pages.count()).toBe(3);
  const undo = page.getByRole('button', { name: 'Undo' });
  for (const left of [['3', '4'], ['4']]) {
    await remove('Page 1');
    answerDialog(path);
    await save(page, 'Save a copy');
    await expect.poll(() => undo.isDisabled()).toBe(true);
    await expect.poll(() => pages.count()).toBe(left.length);
    expect(judgePdf({ bytes: readFileSync(path) }).pages).toEqual(left);
  }
});

test('a protected PDF is made ready to submit under 200 KB', async () => {
  const { page, folder, put, answerDialog } = await start();
  const open = put('open.pdf', await makeScan({ lines: LETTER, pages: 2, grain: 12 }));
  const locked = join(folder, 'application.pdf');
  execFileSync('qpdf', ['--encrypt', 'open sesame', 'owner', '256', '--', open, locked]);
  expect(statSync(locked).size).toBeGreaterThan(200 * 1024);
  await openTool(page, 'Ready to submit');
  answerDialog(locked);
  await page.getByRole('button', { name: 'Choose a file' }).click();
  await page.getByLabel('Current password').fill('open sesame');
  await page.getByRole('button', { name: 'Create the copy' }).click();
  await page.getByText('Your file is ready').waitFor();
  const copy = join(folder, 'ready.pdf');
  answerDialog(copy);
  await save(page, 'Save a copy');
  await page.getByText('Saved. The original is unchanged.').waitFor();
  expect(statSync(copy).size).toBeLessThanOrEqual(200 * 1024);
  expect(judgePdf({ bytes: readFileSync(copy) })).toMatchObject({
    complaints: '',
    isEncrypted: false,
    pages: { length: 2 },
  });
});
