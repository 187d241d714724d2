import { readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { Frame, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { readFolder } from './read-folder.ts';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, findPreview, lockedHeading, untilPreviewIsClosed } from './vault-steps.ts';

const FIXTURES = join(import.meta.dirname, '../fixtures/documents');
const FILES = ['certificate.pdf', 'receipt.jpg'].map((name) => join(FIXTURES, name));

async function openPreview(page: Page, id: string, name: string): Promise<Frame> {
  await page.evaluate((documentId) => korvano.vault.openDocumentPreview(documentId), id);
  return findPreview(page, name);
}

/** Parts of a file by which it is known again wherever it lies: no rows of one and the same byte. */
function samplesOf(bytes: Buffer): Buffer[] {
  const places = Array.from({ length: 20 }, (_, index) => Math.floor((bytes.length / 20) * index));
  const samples = places.map((start) => bytes.subarray(start, start + 24));
  // What begins a file is the same in all of its kind.
  return samples.slice(3).filter((sample) => new Set(sample).size > 12);
}

/** The files below the folder that hold one of the samples. */
function findTraces(folder: string, samples: readonly Buffer[]): string[] {
  return readFolder(folder)
    .filter(({ bytes }) => samples.some((sample) => bytes.includes(sample)))
    .map(({ path }) => path);
}

test('a PDF is leafed through and enlarged over the window, and Escape closes it', async () => {
  const { page } = await startApplication();
  await createVault(page);
  await page.evaluate(() => korvano.e2e?.seedScenario('site-walkthrough'));
  const preview = await openPreview(page, 'e2e-walkthrough-home-insurance-2027', 'home-insurance-2027.pdf');
  await preview.getByText('Page 1 / 1').waitFor();
  const widthOf = () => preview.getByLabel('PDF page').evaluate((canvas) => canvas.clientWidth);
  const fitted = await widthOf();
  await preview.getByRole('button', { name: 'Zoom in' }).click();
  await preview.getByText('125%').waitFor();
  await expect.poll(async () => (await widthOf()) / fitted).toBeCloseTo(1.25, 1);
  await page.keyboard.press('Escape');
  await untilPreviewIsClosed(page);
});

test('a text is looked at in the window too', async () => {
  const { page } = await startApplication();
  await createVault(page);
  const letter = join(makeTemporaryFolder(), 'letter.txt');
  writeFileSync(
    letter,
    `\ufeffLiebe Änne,\n\n<b>der</b> Schlüssel liegt unter der Matte.\n${'Zeile\n'.repeat(90)}`,
    'utf16le',
  );
  const { imported } = await page.evaluate((path) => korvano.vault.importFiles([path]), letter);
  const preview = await openPreview(page, imported[0]?.id ?? '', 'letter.txt');
  await preview.getByText('<b>der</b> Schlüssel liegt unter der Matte.').waitFor();
  await page.keyboard.press('Escape');
  await untilPreviewIsClosed(page);
});

test('over a preview and a menu the browser keeps its keys and its own menu to itself, and the window has its shortcuts', async () => {
  const { page } = await startApplication();
  await createVault(page);
  const letter = join(makeTemporaryFolder(), 'letter.txt');
  writeFileSync(letter, 'The key lies under the mat.');
  const { imported } = await page.evaluate((path) => korvano.vault.importFiles([path]), letter);
  /** What is left to the browser of what the hand does there. */
  const tryBrowser = async (frame: Frame) => {
    await frame.evaluate(() => {
      Object.assign(globalThis, { left: [], seen: 0 });
      const { left } = globalThis as unknown as { left: string[] };
      for (const type of ['keydown', 'contextmenu'])
        addEventListener(type, (event) => {
          Object.assign(globalThis, { seen: (globalThis as unknown as { seen: number }).seen + 1 });
          const key = event instanceof KeyboardEvent ? event.key : type;
          if (!event.defaultPrevented && key !== 'Control') left.push(key);
        });
    });
    for (const keys of ['Control+s', 'Control+p', 'F5']) await page.keyboard.press(keys);
    await page.mouse.click(40, 12, { button: 'right' });
    const seen = () => frame.evaluate(() => (globalThis as unknown as { seen: number }).seen);
    await expect.poll(seen).toBe(6);
    return frame.evaluate(() => (globalThis as unknown as { left: string[] }).left);
  };
  const preview = await openPreview(page, imported[0]?.id ?? '', 'letter.txt');
  expect(await tryBrowser(preview)).toEqual([]);

  await page.keyboard.press('F10');
  const layers = () => page.frames().filter((frame) => frame !== preview && frame.parentFrame() !== null);
  await expect.poll(() => layers().length).toBe(1);
  const [menu] = layers();
  if (!menu) throw new Error('No menu opened.');
  await menu.getByRole('menuitem').first().waitFor();
  expect(await tryBrowser(menu)).toEqual([]);
  await page.keyboard.press('Escape');
  await expect.poll(() => layers().length).toBe(0);

  // The preview has the keyboard again.
  await page.keyboard.press('Control+l');
  await lockedHeading(page).waitFor();
});

test('a lock closes the preview and forgets the pictures, and nothing readable lies on the disk', async () => {
  const home = makeTemporaryFolder();
  const { page } = await startApplication({
    dataFolder: join(home, 'data'),
    env: { HOME: home, TMPDIR: home, XDG_RUNTIME_DIR: home, XDG_CACHE_HOME: home, XDG_CONFIG_HOME: home },
  });
  await createVault(page);
  const { imported } = await page.evaluate((paths) => korvano.vault.importFiles(paths), FILES);
  await expect.poll(() => page.evaluate(async () => (await korvano.vault.getQueueStats()).pending)).toBe(0);
  const samples = FILES.flatMap((path) => samplesOf(readFileSync(path)));
  for (const { id, sourcePath } of imported) {
    const thumbnail = await page.evaluate((documentId) => korvano.vault.getDocumentThumbnail(documentId), id);
    if (!thumbnail.ok) throw new Error(thumbnail.reason);
    const base64 = thumbnail.dataUrl.slice(thumbnail.dataUrl.indexOf(',') + 1);
    samples.push(...samplesOf(Buffer.from(base64, 'base64')), ...samplesOf(Buffer.from(base64)));
    const preview = await openPreview(page, id, basename(sourcePath));
    if (sourcePath.endsWith('.jpg'))
      await preview.getByAltText('Document preview').evaluate((image: HTMLImageElement) => image.decode());
  }
  expect(findTraces(FIXTURES, samples)).toEqual(FILES);
  expect(findTraces(home, samples)).toEqual([]);

  await page.evaluate(() => korvano.auth.lock());
  await lockedHeading(page).waitFor();
  await untilPreviewIsClosed(page);
  expect(findTraces(home, samples)).toEqual([]);

  const refusals = await page.evaluate(async (id) => {
    const { documents, vault } = korvano;
    const requests = [
      vault.getDocumentThumbnail(id),
      vault.openDocumentPreview(id),
      documents.getDetail(id),
      documents.saveUserNote(id, 'A note'),
      documents.resetTrustedMetadata(id),
      documents.answerQuestion(id, { question: 'Who?' }),
      documents.unlockAndProcess(id, 'password'),
    ];
    const results = await Promise.allSettled(requests);
    return results.map((result) => (result.status === 'rejected' ? String(result.reason) : 'answered'));
  }, imported[0]?.id ?? '');
  for (const refusal of refusals) expect(refusal).toContain('Vault is locked.');
});
