/*
 * Walks through one long story in a single vault: papers are read, searched, corrected and filed,
 * shared with two phones, backed up, buried among ten thousand others and restored. The test holds
 * the story, and the helpers below it do the clicking or speak for a phone. Later steps rest on
 * earlier ones, since the counts, the corrected provider, the single reminder and the paired
 * devices are all checked again after the restore. A file of prepared answers stands in for system
 * dialogs and has to be written before the click that opens one.
 */
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { addDaysIso, localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { drawDocument } from '../../bench/accuracy/draw-document.ts';
import { findLife } from '../phone/catalogue-phone.ts';
import { FollowedPapers } from '../phone/followed-papers.ts';
import { findAgain, pairPhone } from '../phone/pair-phone.ts';
import type { Phone } from '../phone/phone.ts';
import { filledIn, makeExtension, serveForm, startBrowser } from './browser-with-extension.ts';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, dropFiles, lockedHeading, provePresence, unlockVault } from './vault-steps.ts';

const PAPERS = join(import.meta.dirname, '../fixtures/site-walkthrough');
const PASSPHRASE = 'a passphrase for drives';

/**
 * Worked out once, so that the expiry date on the permit and the clock given to the application
 * start from the same day.
 */
const TODAY = localIsoDate(new Date());

/**
 * The permit runs out five days after the test's day, so on the 28th of April it bears the 3rd of
 * May. The reminder expected further down depends on that distance.
 */
const DRAWN = {
  'parking-permit.pdf': `HARBOUR CITY COUNCIL

RESIDENT PARKING PERMIT

Permit Number: RP-20418
Permit Holder: Ada Lovelace
Issue Date: 2026-01-02
Expiry Date: ${addDaysIso(TODAY, 5)}`,
  // Only its heading tells where it may belong.
  'letter.pdf': `PURCHASE AGREEMENT

Peter sells the piano to Anna.
She picks it up on Sunday with two friends.
Whoever scratches it on the stairs bakes a cake.
The stool comes along.`,
};

test('the papers of a life: read, found and filed, on two phones, in the browser, ten thousand, and back from a backup', async () => {
  const folder = makeTemporaryFolder();
  const dialogs = join(folder, 'dialogs');
  // HOME points to a temporary folder, so that what the application writes there stays out of the
  // home of whoever runs the test.
  const { page } = await startApplication({
    env: {
      KORVANO_ENABLE_BROWSER_BRIDGE: '1',
      KORVANO_E2E_DIALOGS: dialogs,
      HOME: makeTemporaryFolder(),
      // The day has just begun, so that it doesn't end on the way.
      KORVANO_E2E_NOW: `${TODAY}T00:00:00`,
    },
  });
  await createVault(page);

  // Ada's papers fall into the window and are read.
  await dropFiles(page, await writePapers());
  // Three finished papers from the fixtures and the two that were drawn.
  await page.getByText('5 documents added to your vault.').waitFor();
  await goTo(page, 'Processing');
  await untilAllIsRead(page);
  await page.getByText('Nothing is waiting').waitFor();

  // She finds one by what it says, asks it something, and puts a detail right.
  await searchFor(page, 'tenancy');
  await result(page, 'tenancy-agreement.pdf').click();
  await page.getByLabel('Ask a question about this document').fill('How much is the rent?');
  await page.getByRole('button', { name: 'Ask', exact: true }).click();
  // The amount may stand in the answer more than once, and Playwright refuses to wait for a
  // locator that matches several elements.
  await page.locator('.citedAnswer').getByText('1,976.31').first().waitFor();
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await page.getByLabel('Value for Issuer / Provider').fill('Quayside Lettings');
  await page.getByRole('button', { name: 'Save Details' }).click();
  // Waits until the saved value is shown among the details, so that the search below doesn't run
  // ahead of the saving.
  await page
    .getByRole('region', { name: 'Reviewed document details' })
    .getByText('Quayside Lettings')
    .waitFor();
  // The corrected value has to be found as well, and in small letters although it was typed with
  // capitals.
  await searchFor(page, 'quayside lettings');
  await result(page, 'tenancy-agreement.pdf').waitFor();

  // Where a paper belongs is proposed, and she agrees.
  await goTo(page, 'Organize 1 waiting');
  await page.getByRole('radio', { name: /^To Decide/ }).click();
  await page.getByRole('button', { name: 'Accept letter.pdf' }).click();
  await page.getByText('"letter.pdf" is filed in Legal.').waitFor();
  await page.getByRole('radio', { name: 'Collections' }).click();
  await page
    .getByRole('button', { name: /^Open Legal collection/ })
    .first()
    .click();
  await paper(page, 'letter.pdf').waitFor();

  // What ends soon is told by the next look at what is due, and stands among the alerts.
  await page.evaluate(() => korvano.e2e?.setClock({ advanceMs: 0 }));
  // Kept for the rest of the story. The list is compared as a whole, so a second reminder for the
  // same permit would fail the later checks.
  const told = ['Renewal due in 5 days: parking-permit.pdf'];
  await expect.poll(() => titlesOf(page, 'parking-permit')).toEqual(told);
  await goTo(page, 'Alerts');
  await page.getByRole('button', { name: 'parking-permit.pdf', exact: true }).waitFor();

  // One phone brings a paper, the other gives it its name. Both have what she put right.
  const hers = await addPhone(page, 'Ada’s phone');
  const his = await addPhone(page, 'William’s phone');
  // Holds the document's id as the computer gave it to the first phone. The second phone uses it
  // to rename the same paper.
  const receipt = await sendPaper(
    hers,
    'scan.txt',
    'Harbour Bikes\nReceipt\nOne blue bicycle\nTotal: 480.00 EUR',
  );
  await goTo(page, 'Documents');
  await paper(page, 'scan.txt').waitFor();
  await untilAllIsRead(page);
  // Only the part before the extension is replaced, so scan.txt turns into bicycle.txt.
  await rename(his, receipt, 'bicycle');
  await paper(page, 'bicycle.txt').waitFor();
  // toMatchObject asks only for what is named here. The empty object means that the paper must be
  // there, whatever its fields say.
  const corrected = { 'bicycle.txt': {}, 'tenancy-agreement.pdf': { provider_name: 'Quayside Lettings' } };
  for (const phone of [hers, his]) await expect.poll(() => papersOn(phone)).toMatchObject(corrected);

  // The browser fills in a login that she keeps.
  const website = `http://localhost:${await serveForm()}`;
  const login = { title: 'Harbour', website, username: 'ada', password: 'velvet-otter' };
  await provePresence(page);
  await page.evaluate((item) => korvano.credentials.create(item), login);
  const { sheet, fill } = await connectBrowser(page, dialogs);
  // Used again after the restore, with the same browser. Opening the site anew means that the
  // login has to be filled in afresh each time.
  const fillIn = async () => {
    await sheet.goto(website);
    await provePresence(page);
    expect(await fill()).toBe('filled');
    expect(await filledIn(sheet)).toEqual(['ada', 'velvet-otter']);
  };
  await fillIn();

  const drive = join(folder, 'drive');
  // The folder must hold nothing but the backup, because restoring takes the first entry it finds
  // there.
  mkdirSync(drive);
  // The backup is made with six papers in the vault, before the ten thousand arrive, and that is
  // the state the restore must bring back.
  await backUpTo(page, drive, dialogs);

  // Years later there are ten thousand more. One is thrown away by mistake, here and on the phones, and comes back.
  await page.evaluate(() => korvano.e2e?.seedScenario('large-vault-10000'));
  await goTo(page, 'Documents');
  // The five dropped papers, the one from the phone and the 10,000 that were seeded.
  await page.getByText('10,006 documents').waitFor();
  await searchFor(page, 'bicycle');
  await result(page, 'bicycle.txt').click({ button: 'right' });
  await page.getByRole('menuitem', { name: 'Move to Trash' }).click();
  // Looks only within the dialog, since the menu item chosen just before bears the same words.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Move to Trash' }).click();
  await goTo(page, 'Trash');
  const restore = page.getByRole('button', { name: 'Restore bicycle.txt' });
  // Once the button is there, the paper has reached the trash. That is why the phone can be asked
  // directly afterwards, without polling.
  await restore.waitFor();
  expect(Object.keys(await papersOn(hers))).not.toContain('bicycle.txt');
  await restore.click();
  await page.getByText('Trash is empty').waitFor();
  expect(Object.keys(await papersOn(hers))).toContain('bicycle.txt');

  // Nobody is told twice.
  await page.getByRole('button', { name: 'Lock vault' }).click();
  await lockedHeading(page).waitFor();
  await unlockVault(page);
  // Waits for the reminder about the seeded papers, which shows that the look at what is due has
  // taken place. Without it, the check on the next line could pass merely by being too early.
  await expect.poll(() => titlesOf(page, 'renewals due in 30 days')).not.toEqual([]);
  expect(await titlesOf(page, 'parking-permit')).toEqual(told);

  // The backup brings the vault back as it was, and whoever was connected with it still is.
  await restoreFrom(page, drive, dialogs);
  // Restoring locks the vault, and the same master password has to open it again.
  await lockedHeading(page).waitFor();
  await unlockVault(page);
  // Without exact, the text would also match "10,006 documents", which ends in the same words, and
  // the check would pass before anything was restored.
  await page.getByText('6 documents', { exact: true }).waitFor();
  await searchFor(page, 'quayside lettings');
  await result(page, 'tenancy-agreement.pdf').waitFor();
  await fillIn();
  for (const phone of [hers, his]) {
    // The phone has to find the computer again after the restore before it can ask for its papers.
    await findAgain(page, phone);
    await expect.poll(() => papersOn(phone)).toMatchObject(corrected);
  }
  expect(await titlesOf(page, 'parking-permit')).toEqual(told);
});

/**
 * Returns the paths to drop: the fixtures where they lie, and the drawn papers from a temporary
 * folder.
 */
async function writePapers(): Promise<string[]> {
  const folder = makeTemporaryFolder();
  for (const [name, text] of Object.entries(DRAWN))
    writeFileSync(join(folder, name), (await drawDocument(text, 'digital')).bytes);
  const real = ['home-insurance-2027.pdf', 'tenancy-agreement.pdf', 'train-ticket-lisbon.pdf'];
  return [...real.map((name) => join(PAPERS, name)), ...Object.keys(DRAWN).map((name) => join(folder, name))];
}

/**
 * Asks the application for its count of pending papers instead of reading the screen. The count is
 * also zero before anything has arrived, so callers first wait for a sign that the papers are in.
 */
const untilAllIsRead = (page: Page) =>
  expect
    .poll(() => page.evaluate(async () => (await korvano.vault.getQueueStats()).pending), { timeout: 90_000 })
    .toBe(0);
/**
 * The name must match entirely, including any count shown with it, as in "Organize 1 waiting".
 * Naming the navigation keeps links of the same name elsewhere on the page out of it.
 */
const goTo = (page: Page, place: string) =>
  page.getByRole('navigation', { name: 'Workspace' }).getByRole('link', { name: place, exact: true }).click();
/**
 * Only the beginning of the cell's name has to fit, so whatever the cell says after the file name
 * doesn't matter.
 */
const paper = (page: Page, name: string) => page.getByRole('gridcell', { name: new RegExp(`^${name}`) });
/**
 * Stays within the grid of results, so that a cell in another list can't be taken for a hit.
 */
const result = (page: Page, name: string) =>
  page.getByRole('grid', { name: 'Search results' }).getByRole('gridcell', { name: new RegExp(`^${name}`) });

async function searchFor(page: Page, words: string): Promise<void> {
  const box = page.getByRole('searchbox', { name: 'Search in Korvano' });
  await box.fill(words);
  await box.press('Enter');
}

/**
 * The name is handed over as an argument because the function runs inside the page, where
 * variables of the test don't exist. Any title that contains the words counts, out of at most 200
 * notifications.
 */
const titlesOf = (page: Page, name: string) =>
  page.evaluate(
    async (part) =>
      (await korvano.notifications.list({ limit: 200 }))
        .map(({ title }) => title)
        .filter((title) => title.includes(part)),
    name,
  );

async function openSettings(page: Page, category: string): Promise<void> {
  await goTo(page, 'Settings');
  await page.getByRole('navigation', { name: 'Settings' }).getByRole('link', { name: category }).click();
}

async function addPhone(page: Page, name: string): Promise<Phone> {
  // Presence is proved before the pairing is asked for. The last wait, for the button that
  // disconnects the phone, shows that the computer lists it.
  await openSettings(page, 'Mobile devices');
  await provePresence(page);
  await page.getByRole('button', { name: 'Add a device' }).click();
  const phone = await pairPhone(page, name);
  await phone.handshake();
  await page.getByRole('button', { name: 'Done' }).click();
  await page.getByRole('button', { name: `Disconnect ${name}` }).waitFor();
  return phone;
}

/** All that a phone gets that has nothing yet, by name. */
async function papersOn(phone: Phone) {
  // Starts with a new handshake and an empty collection on each call, so a paper that was removed
  // is simply missing from the result instead of lingering from an earlier pull.
  const { status, json } = await phone.handshake();
  if (json['code'] !== 'OK') throw new Error(`The phone is answered ${status}: ${JSON.stringify(json)}`);
  const followed = new FollowedPapers();
  await followed.pull(phone);
  // Keyed by file name, so of two papers with the same name only the later one would remain.
  return Object.fromEntries([...followed.papers.values()].map((row) => [String(row['original_name']), row]));
}

async function sendPaper(phone: Phone, originalName: string, text: string): Promise<string> {
  // An upload takes three calls: init gives the id that the others refer to, chunk carries the
  // bytes as base64, and commit answers with the new document's id. These texts are short enough
  // for a single chunk at offset 0.
  const { uploadId } = (await phone.call('POST', '/upload/init', { originalName })).json;
  const data = Buffer.from(text).toString('base64');
  await phone.call('POST', '/upload/chunk', { uploadId, offset: 0, data });
  return String((await phone.call('POST', '/upload/commit', { uploadId })).json['documentId']);
}

async function rename(phone: Phone, documentId: string, basename: string): Promise<void> {
  // The change must name the incarnation it is meant for, so that is looked up first, through the
  // same phone.
  const { life } = await findLife(phone, documentId);
  const { incarnationId } = life.target;
  const change = { documentId, basename, nameSeq: 900, operationId: 'r1', targetIncarnation: incarnationId };
  expect((await phone.call('POST', '/documents/rename', change)).json).toMatchObject({ accepted: true });
}

/** Allows an extension in the settings and starts a browser that has it. */
async function connectBrowser(page: Page, dialogs: string) {
  const extension = makeTemporaryFolder();
  const extensionId = await makeExtension(extension);
  // Two answers, one to a line, lie ready before the settings are touched.
  writeFileSync(dialogs, '1\n1\n');
  await openSettings(page, 'This computer');
  await page.getByRole('switch', { name: 'Fill logins into web pages' }).press('Space');
  await page.getByLabel('Extension ID').fill(extensionId);
  await page.getByRole('button', { name: 'Allow' }).click();
  // Text typed into a field isn't found by getByText, so this waits until the extension is listed
  // as allowed.
  await page.getByText(extensionId).waitFor();
  // The browser needs the path of the wrapper that the application registered, which can be asked
  // for only after the extension was allowed.
  const { registration } = await page.evaluate(() => korvano.autofill.getState());
  return startBrowser(extension, extensionId, registration.wrapperPath);
}

async function backUpTo(page: Page, drive: string, dialogs: string): Promise<void> {
  await openSettings(page, 'Backup');
  await page.getByRole('button', { name: 'Encrypted backup: Create…' }).click();
  await page.getByLabel('Backup passphrase', { exact: true }).fill(PASSPHRASE);
  await page.getByLabel('Confirm passphrase').fill(PASSPHRASE);
  await provePresence(page);
  // A file dialog is answered with a JSON list of paths, whereas a question with buttons gets a
  // number. Writing the file anew also discards whatever it held before.
  writeFileSync(dialogs, `${JSON.stringify([drive])}\n`);
  await page.getByRole('button', { name: 'Choose Destination & Create' }).click();
  // Returns only after the backup was verified, so the drive then holds a finished file.
  await page.getByText('Recovery is verified').waitFor();
}

async function restoreFrom(page: Page, drive: string, dialogs: string): Promise<void> {
  await openSettings(page, 'Backup');
  await page.getByRole('button', { name: 'Restore from a backup: Restore…' }).click();
  // The backup's name isn't known here, so it is read from the folder, which holds nothing else.
  const [backup = ''] = readdirSync(drive);
  writeFileSync(dialogs, `${JSON.stringify([join(drive, backup)])}\n`);
  await page.getByRole('button', { name: 'Choose File…' }).click();
  await page.getByLabel('Backup passphrase').fill(PASSPHRASE);
  await page.getByText('I understand this replaces everything in this vault').click();
  await provePresence(page);
  await page.getByRole('button', { name: 'Restore and Lock' }).click();
}
