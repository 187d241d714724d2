/*
 * Works on folders through the menus and dialogs of the page, and reads the outcome back from the
 * vault itself with `readPlaces`. The first test records when the page behind a dialog becomes
 * inert and when it returns. The second renames, moves and deletes folders, sends a paper through
 * the trash, and compares all places before and after a restart. The restart hands out a new page,
 * and the vault must be unlocked on it before anything can be read.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { startApplication } from './start-application.ts';
import { createVault, unlockVault } from './vault-steps.ts';

const PAPER = 'tax-transcript-2025.pdf';

/**
 * Waits for the message, so that folders made one after another don't overlap.
 */
async function createFolder(page: Page, name: string): Promise<void> {
  await page.getByRole('button', { name: 'New folder' }).click();
  await page.getByLabel('Folder name').fill(name);
  await page.keyboard.press('Enter');
  await page.getByText(`Created folder "${name}".`).waitFor();
}

/**
 * The button must match in full, the item only in part. The part has to fit a single entry of the
 * menu, since a click refuses several matches.
 */
async function choose(page: Page, menu: string, item: string): Promise<void> {
  await page.getByRole('button', { name: menu, exact: true }).click();
  await page.getByRole('menuitem', { name: item }).click();
}

/**
 * Folders are offered by their whole path. Without `exact`, "Home" would match "Home / Car" as
 * well.
 */
async function moveTo(page: Page, folder: string): Promise<void> {
  await page.getByRole('radio', { name: folder, exact: true }).check();
  await page.getByRole('button', { name: 'Save' }).click();
}

/** Whether the page is out of reach behind a dialog, each time that this is changed. */
const followPage = (page: Page) =>
  page.evaluateHandle(() => {
    const root = document.querySelector<HTMLElement>('#root');
    // The list lives in the page and is returned as a handle, so every `jsonValue` reads what has
    // been added since. It starts empty: the state before the first change isn't in it. A reload
    // would end both the list and the observer.
    const states: unknown[] = [];
    new MutationObserver(() => states.push(root?.inert)).observe(root as Node, {
      attributeFilter: ['inert'],
    });
    return states;
  });

/** Every folder with its place, and the folder of every paper that has one. */
const readPlaces = (page: Page) =>
  page.evaluate(async () => {
    const folders = await korvano.vault.searchFolders('', 100);
    const papers = await korvano.vault.listDocuments();
    // Folders are sorted, so their order in the vault doesn't matter. Papers without a folder drop
    // out through the empty list.
    return {
      folders: folders.map(({ pathLabel }) => pathLabel).sort(),
      papers: papers.flatMap(({ originalName, folderId }) =>
        folderId ? [`${originalName} in ${folders.find(({ id }) => id === folderId)?.name}`] : [],
      ),
    };
  });

test('a folder is made as fast as a hand types, and a screen reader hears of the dialog before the page behind it goes', async () => {
  const { page } = await startApplication();
  await createVault(page);
  const states = await followPage(page);
  const newFolder = page.getByRole('button', { name: 'New folder' });
  await newFolder.press('Enter');
  await expect.poll(() => states.jsonValue()).toEqual([false, true]);
  await page.keyboard.press('Escape');
  await expect.poll(() => states.jsonValue()).toEqual([false, true, false]);

  await newFolder.press('Enter');
  // Typed without waiting for the dialog. If it took the focus too late, the first letters would
  // be lost and the message would name something like "nsurance".
  await page.keyboard.type('Insurance');
  await page.keyboard.press('Enter');
  await page.getByText('Created folder "Insurance".').waitFor();
  // A trial makes all the checks of a click without clicking, so it waits until the button can be
  // reached again. Only then is the last state worth reading.
  await newFolder.click({ trial: true });
  expect((await states.jsonValue()).at(-1)).toBe(false);
});

test('folders are renamed, moved and deleted, a paper comes back to its folder, and all of it is so after a restart', async () => {
  const application = await startApplication();
  // `let`, because the restart below replaces the page while `application` stays.
  let { page } = application;
  await createVault(page);
  expect(application.output).toContain('Catalogue component installed (schema 8).');
  await page.evaluate(() => korvano.e2e?.seedScenario('core'));
  await page.reload();
  await page.getByText('5 documents').waitFor();
  for (const name of ['House', 'Car', 'Old']) await createFolder(page, name);
  // The slash parts the folders in a path label, as in "Home / Car". This name is therefore
  // expected back as the single folder "Taxes 2024", though the message quotes it as typed.
  await createFolder(page, 'Taxes / 2024');

  await choose(page, 'Folder actions for House', 'Rename');
  // "car" collides with "Car": names are compared without regard to case. The dialog stays open
  // after the refusal, so the next name goes into the same field.
  await page.getByLabel('Folder name').fill('car');
  await page.keyboard.press('Enter');
  await page.getByText('A folder with this name already exists here.').waitFor();
  await page.getByLabel('Folder name').fill('Home');
  await page.keyboard.press('Enter');
  await page.getByText('Renamed folder to "Home".').waitFor();
  await choose(page, 'Folder actions for Car', 'Move');
  await moveTo(page, 'Home');
  await page.getByText('Moved folder "Car".').waitFor();

  await choose(page, `More actions for ${PAPER}`, 'Move to folder');
  await moveTo(page, 'Home / Car');
  // No message is awaited after this move, so the vault is asked until the paper has arrived.
  await expect.poll(async () => (await readPlaces(page)).papers).toEqual([`${PAPER} in Car`]);
  const paper = await page.evaluate(async (name) => {
    const papers = await korvano.vault.listDocuments();
    return papers.find(({ originalName }) => originalName === name)?.id ?? '';
  }, PAPER);
  // The paper goes to the trash while its folder still exists. Restoring it must bring it back
  // into Car, which `places` expects below.
  await page.evaluate((id) => korvano.vault.deleteDocument(id), paper);
  await page.getByRole('link', { name: 'Trash' }).click();
  await page.getByRole('button', { name: /^Restore tax-transcript/ }).click();
  await page.getByText('Document restored.').waitFor();
  await page.getByRole('link', { name: 'Documents' }).click();
  await choose(page, 'Folder actions for Old', 'Delete');
  await page.getByRole('button', { name: 'Delete folder' }).click();
  await page.getByText('Deleted folder.').waitFor();

  const places = {
    folders: ['Home', 'Home / Car', 'Taxes 2024'],
    papers: [`${PAPER} in Car`],
  };
  expect(await readPlaces(page)).toEqual(places);
  // The parentheses are needed: a statement that begins with a brace would be read as a block.
  ({ page } = await application.restart());
  await unlockVault(page);
  expect(await readPlaces(page)).toEqual(places);
  expect(application.output).not.toContain('[catalog] Catalogue services not attached');
});
