/*
 * Calls the vault, the documents and the notifications through `korvano` inside the page and
 * compares the answers, with hardly a look at what is drawn. The three tests cover filing and the
 * trash, a paused queue with its notifications, and a PDF with a password. Each starts its own
 * application with an empty vault, so counts can be exact. Refusals are turned into their messages
 * within the page and come back as ordinary values. Functions run there can't see the variables of
 * the test and receive what they need as an argument.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  makeLines,
  makePdf,
  textPage,
} from '@korvano/main/services/document-parsing/testing/make-documents.ts';
import type { NotificationSummary } from '@korvano/shared/notifications/notification.ts';
import { expect, test } from 'vitest';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault } from './vault-steps.ts';

/**
 * Only `var` declares a property of `globalThis`. The list exists in the page, not in the process
 * of the test.
 */
declare global {
  /** What the page was told of its notifications. */
  var heardSummaries: NotificationSummary[];
}

/**
 * Built from the folder of this test, so that it is absolute: a bare file name is refused below.
 */
const LETTER = join(import.meta.dirname, '../fixtures/documents/letter.pdf');

test('documents are filed, named, starred, trashed and restored', async () => {
  const { page } = await startApplication();
  await createVault(page);
  const result = await page.evaluate(async () => {
    const { e2e, vault } = korvano;
    await e2e?.seedScenario('core');
    const [passport, policy, deed] = ['e2e-passport-renewal', 'e2e-insurance-policy', 'e2e-property-deed'];
    const home = await vault.createFolder({ name: 'Home' });
    const insurance = await vault.createFolder({ name: 'Insurance', parentFolderId: home.id });
    await vault.moveDocument(policy, insurance.id);
    const filed = await vault.listFolder(insurance.id);
    // Home and Insurance make two, and "insur" finds one of them, hence `[2, 1]`.
    const folders = [await vault.countFolders(), (await vault.searchFolders('insur')).length];
    // Insurance lies in Home, so this move would close a circle. The message is kept to be
    // compared with the others.
    const refused = await vault.moveFolder(home.id, insurance.id).catch((error: Error) => error.message);
    // Home takes its subfolder with it, which makes two deleted folders. The policy inside isn't
    // deleted but moved out, which makes one moved document.
    const removed = await vault.deleteFolder(home.id);

    // The third argument is the name the caller believes the document has. It is right the first
    // time. After that the document is called "My passport.pdf", so the same argument is out of
    // date and the second rename comes back as not accepted, without an error.
    const renamed = await vault.renameDocument(passport, 'My passport', 'automation-passport-renewal.pdf');
    const conflict = await vault.renameDocument(passport, 'Other', 'automation-passport-renewal.pdf');
    // Starred before it goes to the trash: the star has to survive both the deletion and the
    // return.
    await vault.setStarred(passport, true);
    await vault.deleteDocument(passport);
    await vault.deleteDocument(deed);
    // Passport and deed are both there. The passport is restored before the trash is emptied, so
    // the deed alone is purged.
    const trashed = (await vault.listTrash()).length;
    await vault.restoreDocument(passport);
    const emptied = await vault.emptyTrash();
    return {
      filed: filed.documents.map(({ id }) => id),
      breadcrumbs: filed.breadcrumbs.map(({ name }) => name),
      folders,
      refused,
      removed,
      renamed: renamed.document.originalName,
      conflict: conflict.accepted,
      starred: (await vault.listStarred()).map(({ originalName }) => originalName),
      trashed,
      emptied: emptied.purged,
      left: (await vault.listDocumentsPage({ sort: 'name', direction: 'asc', limit: 2 })).total,
      summary: await vault.getSummary(),
    };
  });
  // Compares only the fields named here; the answers may hold more. `left` is 4 although the page
  // was limited to 2, because `total` counts beyond the page.
  expect(result).toMatchObject({
    filed: ['e2e-insurance-policy'],
    breadcrumbs: ['Home', 'Insurance'],
    folders: [2, 1],
    refused: 'A folder cannot be moved into one of its subfolders.',
    removed: { deletedFolderCount: 2, movedDocumentCount: 1 },
    renamed: 'My passport.pdf',
    conflict: false,
    starred: ['My passport.pdf'],
    trashed: 2,
    emptied: ['e2e-property-deed'],
    left: 4,
    summary: { totalDocuments: 4, trashDocuments: 0 },
  });
});

test('a paused queue keeps what comes in, and the page hears when it has been read', async () => {
  const application = await startApplication();
  const { page } = application;
  await createVault(page);
  const paused = await page.evaluate(async (path) => {
    const { notifications, vault } = korvano;
    // The list must exist before the listener is registered, since the listener writes to it.
    globalThis.heardSummaries = [];
    notifications.onChanged((summary) => heardSummaries.push(summary));
    // Paused before anything is imported, or the letter could be read before the queue is looked
    // at.
    await vault.pauseProcessing();
    // Each request ends as a text, for a single rejection would make `Promise.all` drop the other
    // answers. In the second one the good path doesn't save the bad one: the whole call is
    // refused, and so `pending` is 1 and not 2 afterwards.
    const messages = await Promise.all(
      [
        vault.importFiles([]),
        vault.importFiles([path, 'letter.pdf']),
        vault.importFiles([path], { folderId: 'x'.repeat(129) }),
      ].map((request) => request.then(String, (error: Error) => error.message)),
    );
    await vault.importFiles([path]);
    return { messages, stats: await vault.getQueueStats(), waiting: await vault.listProcessingQueue() };
  }, LETTER);
  expect(paused).toMatchObject({
    messages: [
      'filePaths must not be empty.',
      'filePaths must be an absolute path.',
      'folderId must be a folder id.',
    ],
    stats: { pending: 1, paused: true, pausedBy: ['user'] },
    waiting: [{ originalName: 'letter.pdf', status: 'queued' }],
  });

  await page.evaluate(() => korvano.vault.resumeProcessing());
  // Of the letter alone: the application also asks for a backup and for its search model.
  const types = () =>
    page.evaluate(async () =>
      (await korvano.notifications.list())
        .map(({ type }) => type)
        .filter((type) => /^(?:import|processing|metadata)/.test(type)),
    );
  // That it waits is settled once it has been read.
  await expect.poll(async () => (await types())[0]).toMatch(/processing_ready|metadata_review_needed/);
  // The listener fills the list on its own time, and it may still be empty at the first look.
  await expect.poll(() => page.evaluate(() => heardSummaries.at(-1)?.unread)).toBeGreaterThan(0);
  expect((await page.evaluate(() => korvano.notifications.markAllRead())).updated).toBeGreaterThan(0);
  // Others may come meanwhile.
  const readAll = () =>
    page.evaluate(async () => {
      // Marks again at every attempt, so that a notification arriving between two looks is read at
      // the next.
      await korvano.notifications.markAllRead();
      return (await korvano.notifications.getSummary()).unread;
    });
  await expect.poll(readAll).toBe(0);
});

test('a protected PDF waits for its password, and is read with the right one only', async () => {
  const { page } = await startApplication();
  await createVault(page);
  const path = join(makeTemporaryFolder(), 'protected.pdf');
  // The space at the end belongs to the password. Were it trimmed anywhere on the way, "secret"
  // and "secret " would be treated alike, and one of the answers below would be wrong.
  writeFileSync(path, await makePdf([textPage(makeLines(1, 12))], { password: 'secret ' }));
  const { imported } = await page.evaluate((file) => korvano.vault.importFiles([file]), path);
  const id = imported[0]?.id ?? '';
  // The vault holds one document, so the first is the right one.
  const status = () => page.evaluate(async () => (await korvano.vault.listDocuments())[0]?.status);
  await expect.poll(status).toBe('password_required');
  // `evaluate` passes on a single argument, so id and password travel as a pair. An error is
  // answered with its message.
  const unlock = (password: string) =>
    page.evaluate(
      ([documentId = '', word = '']) =>
        korvano.documents.unlockAndProcess(documentId, word).then(
          (answer) => answer.status,
          (error: Error) => error.message,
        ),
      [id, password],
    );

  expect(await unlock('')).toBe('Document password is required.');
  expect(await unlock('secret')).toBe('The document password was incorrect. Try again.');
  // A wrong password changes nothing: the document still waits and can be tried again.
  expect(await status()).toBe('password_required');
  // The right password only puts the document back in the queue. The reading follows later, which
  // is why the next line polls.
  expect(await unlock('secret ')).toBe('queued');
  await expect.poll(status).toMatch(/ready|needs_review/);
});
