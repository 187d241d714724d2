/*
 * Uses the library as a person would, with mouse, keyboard, drag and search, and checks what the
 * page shows and where the focus goes. File dialogs are answered through a file named in the
 * environment: a test writes its choice there before it presses the button. Documents come from a
 * folder of fixtures, or from `seedScenario` followed by a reload, so that the page draws what was
 * seeded. Each test has an application and a vault of its own, and within a test the steps build
 * on each other.
 */
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import {
  createVault,
  dropFiles,
  findPreview,
  lockedHeading,
  provePresence,
  unlockVault,
  untilPreviewIsClosed,
} from './vault-steps.ts';

/**
 * Serves as the source of the papers, and is also dropped as a whole to see a folder refused.
 */
const FOLDER = join(import.meta.dirname, '../fixtures/site-walkthrough');
const fileOf = (name: string) => join(FOLDER, `${name}.pdf`);

/**
 * Matches every label that begins with the name, so the name has to be unambiguous:
 * "e2e-large-doc-1000" would also find "e2e-large-doc-10000".
 */
const tileOf = (page: Page, name: string) => page.getByRole('gridcell', { name: new RegExp(`^${name}`) });

/** Resolves with the tiles of the library once all of them are drawn. */
async function findTiles(page: Page, count: number) {
  // Bound to the grid of the whole library, so tiles of a search don't count. What is returned
  // isn't a fixed set: it is looked up anew at each use, and `first` means whichever tile is first
  // by then.
  const tiles = page.getByRole('grid', { name: 'All documents' }).getByRole('gridcell');
  await expect.poll(() => tiles.count()).toBe(count);
  return tiles;
}

async function chooseFromMenu(page: Page, name: string, item: string): Promise<void> {
  await page.getByRole('button', { name: `More actions for ${name}` }).click();
  await page.getByRole('menuitem', { name: item }).click();
}

test('a person brings files in, sees them read, opens one, files it, and finds all of it after a lock', async () => {
  // The path is fixed when the application starts, but the file is written only when an answer is
  // due.
  const dialogs = join(makeTemporaryFolder(), 'dialogs');
  const { page } = await startApplication({ env: { KORVANO_E2E_DIALOGS: dialogs } });
  await createVault(page);

  // A line holds one answer, the list of chosen paths as JSON.
  writeFileSync(dialogs, `${JSON.stringify([fileOf('last-will')])}\n`);
  await page.getByRole('button', { name: 'Choose files' }).click();
  await page.getByText('1 document added to your vault.').waitFor();
  // One file is new, one is a folder and one was imported a moment ago. The message below has a
  // part for each.
  await dropFiles(page, [fileOf('tenancy-agreement'), FOLDER, fileOf('last-will')]);
  await page
    .getByText('1 document added to your vault. 1 is already in your vault. site-walkthrough: A folder')
    .waitFor();

  // What a document is shows by itself once it has been read, and so does its first page.
  const agreement = tileOf(page, 'tenancy-agreement.pdf');
  await agreement.getByAltText('Preview of tenancy-agreement.pdf').waitFor();
  // The kind of document joins the label after the file name, once the reading has found it.
  await page.getByRole('gridcell', { name: /^tenancy-agreement.pdf, Lease Agreement/ }).waitFor();

  await chooseFromMenu(page, 'last-will.pdf', 'Preview');
  await page.getByText('Document preview opened.').waitFor();
  await (await findPreview(page, 'last-will.pdf')).getByText('Page 1 / 1').waitFor();
  await page.keyboard.press('Escape');
  await untilPreviewIsClosed(page);

  await page.getByRole('button', { name: 'New folder' }).click();
  await page.getByLabel('Folder name').fill('Home');
  await page.keyboard.press('Enter');
  await page.getByText('Created folder "Home".').waitFor();
  await chooseFromMenu(page, 'tenancy-agreement.pdf', 'Move to folder');
  await page.getByRole('radio', { name: 'Home', exact: true }).check();
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('link', { name: 'Home', exact: true }).click();
  await page.getByRole('heading', { name: 'Home', level: 1 }).waitFor();
  // The grid of the library may still be there just after the click, so this waits until the filed
  // paper stands alone.
  await expect.poll(() => page.getByRole('gridcell').count()).toBe(1);
  await agreement.getByAltText('Preview of tenancy-agreement.pdf').waitFor();

  await page.getByRole('button', { name: 'Lock vault' }).click();
  await lockedHeading(page).waitFor();
  // Locking has to take the pictures and the names out of the page, not merely cover them: both
  // counts include elements that can't be seen.
  await expect.poll(() => page.locator('img[src^="data:"]').count()).toBe(0);
  await expect.poll(() => page.getByText('tenancy-agreement').count()).toBe(0);
  await unlockVault(page);
  await agreement.getByAltText('Preview of tenancy-agreement.pdf').waitFor();
});

test('what is selected in the library or in a search is saved readable, and takes the place of no file', async () => {
  const folder = makeTemporaryFolder();
  // A name with Greek letters and a space, which has to come through the dialog, the disk and the
  // message unchanged.
  const [dialogs, chosen] = [join(folder, 'dialogs'), join(folder, 'Φόροι 2026')];
  mkdirSync(chosen);
  const { page } = await startApplication({ env: { KORVANO_E2E_DIALOGS: dialogs } });
  await createVault(page);
  const names = ['last-will', 'tenancy-agreement'];
  await page.evaluate((paths) => korvano.vault.importFiles(paths), names.map(fileOf));
  // Called for the waiting alone: both documents must be drawn before they are selected.
  await findTiles(page, 2);
  // Runs once in the library and once in the search results, with the same two documents and the
  // same target folder.
  const download = async () => {
    // With the focus on a tile, Control+a selects documents and not the text of the page.
    await page.getByRole('gridcell').first().focus();
    await page.keyboard.press('Control+a');
    await page.getByText('2 selected').waitFor();
    await provePresence(page);
    writeFileSync(dialogs, `${JSON.stringify([chosen])}\n`);
    await page.getByRole('button', { name: 'Download' }).click();
    await page.getByText(`Saved 2 selected documents in ${chosen}.`).waitFor();
  };
  await download();
  await page.getByRole('searchbox', { name: 'Search in Korvano' }).fill('pdf');
  await page.keyboard.press('Enter');
  // `nth(1)` is the second result, so both are there before everything is selected.
  await page.getByRole('grid', { name: 'Search results' }).getByRole('gridcell').nth(1).waitFor();
  await download();
  // The second download finds the names taken and has to save beside them, as `last-will-2.pdf`.
  // That copy comes first here because "-" sorts before ".", and the list is compared with the
  // sorted folder in order.
  const copies = names.flatMap((name) =>
    [`${name}-2.pdf`, `${name}.pdf`].map((copy) => [copy, name] as const),
  );
  expect(readdirSync(chosen).sort()).toEqual(copies.map(([copy]) => copy));
  // Compares the bytes with the files that were imported, for the first copies as well as the
  // second ones.
  for (const [copy, name] of copies)
    expect(readFileSync(join(chosen, copy)).equals(readFileSync(fileOf(name)))).toBe(true);
});

test('files count also when what they were dropped on goes in the same moment, or just before', async () => {
  const { page } = await startApplication();
  await createVault(page);
  await page.evaluate(() => {
    // Lies over the whole window, so the dragged files meet it before anything else.
    const cover = document.createElement('div');
    cover.style.cssText = 'position: fixed; inset: 0; z-index: 9999';
    let movements = 0;
    // The second movement is the last one before they fall.
    cover.addEventListener('dragover', () => ++movements === 2 && queueMicrotask(() => cover.remove()));
    document.body.append(cover);
  });
  await dropFiles(page, [fileOf('tenancy-agreement')]);
  await page.getByRole('gridcell', { name: /^tenancy-agreement/ }).waitFor();

  await page.evaluate(() => {
    // The page itself still wants to remove it later.
    const leaveForAMoment = (element: Element) => {
      // An empty comment keeps the place in the tree while the element is away. The timeout
      // returns it in a later task, after the work on the drop under way at that moment.
      const place = document.createComment('');
      element.replaceWith(place);
      setTimeout(() => place.replaceWith(element));
    };
    // Taken before it is replaced, so that the new function can still call the real one.
    const composedPath = Reflect.get(Event.prototype, 'composedPath') as () => EventTarget[];
    // A `function` and not an arrow, because it needs the event it is called on as its `this`.
    Event.prototype.composedPath = function (this: Event) {
      const path = composedPath.call(this);
      // Real drops alone are meant; an event dispatched by a script isn't trusted and passes
      // untouched. The microtask lets the caller have its path first and then removes the
      // innermost target.
      if (this.type === 'drop' && this.isTrusted) queueMicrotask(() => leaveForAMoment(path[0] as Element));
      return path;
    };
  });
  await dropFiles(page, [fileOf('last-will')]);
  await page.getByText('1 document added to your vault.').waitFor();
});

test('what is thrown away comes back to its place, and is gone for good only after a question', async () => {
  const { page } = await startApplication();
  await createVault(page);
  await page.evaluate(() => korvano.e2e?.seedScenario('core'));
  await page.reload();
  await page.getByText('5 documents').waitFor();
  // Control adds each tile to the selection made so far. `all` takes the tiles that exist at this
  // moment, so `findTiles` has to see all five first.
  for (const tile of await (await findTiles(page, 5)).all()) await tile.click({ modifiers: ['Control'] });
  await page.getByText('5 selected').waitFor();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await page.getByRole('button', { name: 'Move to Trash' }).click();
  await page.getByText('Moved 5 selected documents to Trash.').waitFor();
  // With all five in the trash, the library greets the person as it does when it is empty.
  await page.getByText('Bring in your first papers').waitFor();

  await page.getByRole('link', { name: 'Trash' }).click();
  await page.getByText('5 items').waitFor();
  await page.getByRole('button', { name: /^Restore tax-transcript/ }).click();
  await page.getByText('Document restored.').waitFor();
  await page.getByRole('button', { name: 'Delete All' }).click();
  // Five went to the trash and one came back, so the question must speak of four.
  const question = page.getByRole('alertdialog', { name: 'Permanently delete all 4 documents in Trash?' });
  // The button behind the question has the same name, so the search is confined to the question.
  await question.getByRole('button', { name: 'Delete All' }).click();
  await page.getByText('Trash is empty').waitFor();
  await page.getByRole('link', { name: 'Documents' }).click();
  await page.getByLabel('Vault summary').getByText('1 document', { exact: true }).waitFor();
});

test('the keyboard alone goes on where a document was, and where a bar or a dialog was opened', async () => {
  const { page } = await startApplication();
  await createVault(page);
  await page.evaluate(() => korvano.e2e?.seedScenario('core'));
  await page.reload();
  await page.getByText('5 documents').waitFor();
  const tiles = await findTiles(page, 5);
  // The order as drawn before anything is deleted. `names[1]` is the document that moves up when
  // the first one goes.
  const names = await tiles.evaluateAll((cells) => cells.map((cell) => cell.ariaLabel));
  const focused = () => page.evaluate(() => document.activeElement?.ariaLabel);
  await tiles.first().focus();

  await page.keyboard.press('Delete');
  const question = page.getByRole('alertdialog');
  // The question must have taken the focus, or the Tab and Enter that follow would act on the page
  // behind it.
  await expect.poll(() => question.locator(':focus').count()).toBe(1);
  // One step leads from the button focused at first to the one that confirms.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await page.getByText('4 documents').waitFor();
  await expect.poll(focused).toBe(names[1]);

  // Selects the focused document, which brings up the bar with "Clear". The bar vanishes together
  // with the button that had the focus, so the focus has to return to the document.
  await page.keyboard.press('Space');
  await page.getByRole('button', { name: 'Clear', exact: true }).focus();
  await page.keyboard.press('Enter');
  await expect.poll(focused).toBe(names[1]);

  await page.getByRole('button', { name: 'New folder' }).focus();
  await page.keyboard.press('Enter');
  await page.getByLabel('Folder name').fill('Home');
  await page.keyboard.press('Enter');
  await page.getByText('Created folder "Home".').waitFor();
  // The dialog gives the focus back to the button that opened it, recognised here by its text.
  await expect.poll(() => page.evaluate(() => document.activeElement?.textContent)).toBe('New folder');
});

test('ten thousand documents are at hand from the first to the last', async () => {
  const { page } = await startApplication();
  await createVault(page);
  await page.evaluate(() => korvano.e2e?.seedScenario('large-vault-10000'));
  await page.reload();
  await page.getByText('10,000 documents').waitFor();
  // Numbers are filled up to four digits, so the first is 0001 while the last has five.
  const first = tileOf(page, 'e2e-large-doc-0001');
  await first.focus();
  await page.keyboard.press('End');
  const last = tileOf(page, 'e2e-large-doc-10000');
  await last.getByRole('img').waitFor();
  // Being drawn isn't enough: the End key must have moved the focus to the last tile as well.
  await expect.poll(() => last.evaluate((element) => element === document.activeElement)).toBe(true);
  // Only what is in sight is there at all, however long the list.
  await expect.poll(() => page.getByRole('gridcell').count()).toBeLessThan(80);

  // Space selects the last document, Home goes to the first, and Shift+Space selects all between.
  // The 10,000 must include those that have no tile at the time.
  await page.keyboard.press('Space');
  await page.keyboard.press('Home');
  await page.keyboard.press('Shift+Space');
  await page.getByText('10,000 selected').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('radio', { name: 'List' }).click();
  // The same locator serves in the list, since it looks for the cell anew and doesn't hold on to
  // the old tile.
  await first.getByText('Identity').waitFor();
});
