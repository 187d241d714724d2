/*
 * Checks that the program that reads scanned pages runs only while the vault is open. A substitute
 * program takes the place of the model's files and is told to hang, which leaves time to look at
 * the progress and at the process list. The test then locks, unlocks and quits, and after each
 * step looks for the program among the running processes.
 */
import { copyFileSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { makeScanPdf, scanPicture } from '@korvano/main/services/document-parsing/testing/make-documents.ts';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, dropFiles, lockedHeading, unlockVault } from './vault-steps.ts';

const READER = resolve('main/services/vision-ocr/testing/picture-reader.mjs');

/** A scan of so many pages, each with a number of its own. */
async function makeScan(pageCount: number): Promise<Uint8Array> {
  const pages = Array.from({ length: pageCount }, (_, index) => {
    // The drawing is as large as the white page beneath it, since sharp refuses to lay a larger
    // picture over a smaller one.
    const words = `<svg width="827" height="1169"><text x="60" y="200" font-size="40">Receipt ${index + 1} of Anna Berg</text></svg>`;
    return sharp({ create: { width: 827, height: 1169, channels: 3, background: 'white' } })
      .composite([{ input: Buffer.from(words) }])
      .png()
      .toBuffer()
      .then((picture) => scanPicture(picture, {}));
  });
  // Promise.all keeps the order of its input, so the pages stay in sequence whichever is drawn
  // first.
  return makeScanPdf(await Promise.all(pages));
}

const listPrograms = () =>
  readdirSync('/proc').filter((pid) => {
    try {
      // Only the numbered folders in /proc are processes, so other entries are ruled out before
      // their command line is read.
      return /^\d+$/.test(pid) && readFileSync(`/proc/${pid}/cmdline`, 'utf8').includes(READER);
    } catch {
      return false; // It has ended meanwhile.
    }
  });

test('a person sees which page is read, and a lock ends that at once', async () => {
  const dataFolder = makeTemporaryFolder();
  const models = join(dataFolder, 'korvano/models');
  mkdirSync(models, { recursive: true });
  // The program that stands in for the model loads neither.
  for (const name of ['Qwen_Qwen3.5-0.8B-Q8_0.gguf', 'mmproj-Qwen3.5-0.8b-Q8_0.gguf'])
    copyFileSync(READER, join(models, name));
  const application = await startApplication({
    dataFolder,
    env: { KORVANO_QWEN_VISION_OCR_BIN: READER, KORVANO_TEST_PICTURE_READER: 'hang' },
  });
  const { page } = application;
  await createVault(page);
  const scan = join(makeTemporaryFolder(), 'receipts.pdf');
  // The scan has twelve pages, yet the progress below is expected to count to five.
  writeFileSync(scan, await makeScan(12));
  await dropFiles(page, [scan]);
  await page.getByRole('button', { name: /^Processing: 1 document in progress/ }).click();
  await page
    .getByRole('dialog', { name: 'Processing status' })
    .getByRole('button', { name: 'View all' })
    .click();
  await page.getByText('Reading the text · Page 1 of 5').waitFor();
  // Seeing the program run comes first. Otherwise the empty list after the lock would prove
  // nothing.
  await expect.poll(listPrograms).not.toEqual([]);

  await page.evaluate(() => korvano.auth.lock());
  await expect.poll(listPrograms).toEqual([]);
  await lockedHeading(page).waitFor();
  await unlockVault(page);
  await page.getByRole('button', { name: /^Processing: 1 document in progress/ }).waitFor();
  // The document that the lock interrupted is still in progress, and unlocking starts the program
  // again.
  await expect.poll(listPrograms).not.toEqual([]);

  await application.quit();
  // Not polled: once quitting has resolved, the program must already be gone.
  expect(listPrograms()).toEqual([]);
});
