/*
 * Checks the pictures made of documents, first through the vault's service and then through the
 * maker and the size rule alone. The first two tests share one vault, opened once for the whole
 * file, so a test that locks it must unlock it again. Documents that can't be drawn give a result
 * with a reason, whereas a locked vault or an exceeded limit rejects the promise.
 */
import { mkdtempSync, readFileSync, rmSync, truncateSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test } from 'vitest';
import {
  makePdfBomb,
  makePdfOfLargePictures,
} from '../../document-parsing/testing/make-hostile-documents.ts';
import { VaultOnDisk } from '../../testing/vault-on-disk.ts';
import { normalizeThumbnailSize } from './thumbnail-box.ts';
import { ThumbnailMaker } from './thumbnail-maker.ts';

/**
 * Found from the working directory, so the tests must be started in the folder that holds the
 * fixtures.
 */
const FIXTURES = join(process.cwd(), 'tests/fixtures/documents');

let folder: string;
let vault: VaultOnDisk;

beforeAll(() => {
  folder = mkdtempSync(join(tmpdir(), 'korvano-thumbnails-'));
  vault = new VaultOnDisk(folder);
});
afterAll(() => {
  vault.close();
  rmSync(folder, { recursive: true });
});

async function importFile(path: string): Promise<string> {
  const { imported } = await vault.service.importService.importFiles([path]);
  return imported[0]?.id ?? '';
}

async function importPicture(name: string, width: number, height: number): Promise<string> {
  const path = join(folder, name);
  // The colour is half transparent, which is why there are four channels.
  const picture = sharp({ create: { width, height, channels: 4, background: '#3366cc80' } });
  writeFileSync(path, await picture.toFormat(name.endsWith('png') ? 'png' : 'tiff').toBuffer());
  return importFile(path);
}

const thumbnailOf = (id: string, box?: object) => vault.service.getDocumentThumbnail(id, box);

test('each kind of document gives a picture that fits and is never enlarged', async () => {
  // Without a box the default of 520 × 680 applies, and this page fills its height.
  expect(await thumbnailOf(await importFile(join(FIXTURES, 'certificate.pdf')))).toMatchObject({
    ok: true,
    mimeType: 'image/jpeg',
    height: 680,
    source: 'system_thumbnail',
  });
  // The width decides: 520 / 2000 is 0.26 and 680 / 1000 is 0.68. The smaller factor gives 520 ×
  // 260.
  expect(await thumbnailOf(await importPicture('wide.tiff', 2000, 1000))).toMatchObject({
    mimeType: 'image/jpeg',
    width: 520,
    height: 260,
    source: 'image_original',
  });
  expect(await thumbnailOf(await importPicture('small.png', 90, 40))).toMatchObject({
    mimeType: 'image/png',
    width: 90,
    height: 40,
  });
  expect(await thumbnailOf(await importFile(join(FIXTURES, 'tenancy.docx')))).toMatchObject({
    ok: false,
    reason: 'thumbnail_unavailable',
  });
  const huge = join(folder, 'huge.pdf');
  writeFileSync(huge, '%PDF-1.7');
  // Lengthens the file to 65 MiB without writing that much from memory. It gets the same reason as
  // a kind without pictures, while the small file that is no PDF counts as a failed drawing.
  truncateSync(huge, 65 * 1024 * 1024);
  expect(await thumbnailOf(await importFile(huge))).toMatchObject({ reason: 'thumbnail_unavailable' });
  const broken = join(folder, 'broken.pdf');
  writeFileSync(broken, 'no PDF at all');
  expect(await thumbnailOf(await importFile(broken))).toMatchObject({
    ok: false,
    reason: 'thumbnail_failed',
  });
});

test('requests for the same picture share it until a lock, and none outlasts the lock', async () => {
  const id = await importFile(join(FIXTURES, 'letter.pdf'));
  // Compared by identity: both callers get the very same object, and so does a later one.
  const [first, second] = await Promise.all([thumbnailOf(id), thumbnailOf(id)]);
  expect(second).toBe(first);
  expect(await thumbnailOf(id)).toBe(first);

  // Two sizes not asked for before, so neither can be answered with the finished picture. Both are
  // still being made when the lock comes, and the unlock right after it must not save them.
  const underWay = [thumbnailOf(id, { width: 300 }), thumbnailOf(id, { width: 301 })];
  vault.session.lock();
  vault.unlock();
  for (const result of await Promise.allSettled(underWay))
    expect(result).toMatchObject({ status: 'rejected', reason: { message: /^Vault is locked/ } });
  const anew = await thumbnailOf(id);
  // Equal in content but a new object: the lock dropped the kept picture and it was drawn again.
  expect(anew).toEqual(first);
  expect(anew).not.toBe(first);

  vault.session.lock();
  await expect(thumbnailOf(id)).rejects.toThrow('Vault is locked.');
  // The vault is shared, so it isn't left locked for whatever runs next.
  vault.unlock();
});

test('a document that takes too much fails alone, and the next one is drawn', async () => {
  const maker = new ThumbnailMaker({ memoryBytes: 400 * 2 ** 20 });
  const request = { isPdf: true, box: { width: 100, height: 100 }, keepsAlpha: false };
  const bomb = makePdfBomb(100);
  await expect(maker.make(bomb, request)).rejects.toThrow('This document takes too much to be drawn.');
  const letter = readFileSync(join(FIXTURES, 'letter.pdf'));
  // The same maker is used again, so this also shows that the failure before did not leave it
  // unusable.
  expect(await maker.make(letter, request)).toMatchObject({ height: 100 });
  maker.dispose();
});

test('a scan of a large sheet is drawn, though it takes next to all of the memory for a moment', async () => {
  // A busy computer may take as long as it needs.
  const maker = new ThumbnailMaker({ timeLimitMs: 200_000 });
  const request = { isPdf: true, box: { width: 100, height: 100 }, keepsAlpha: false };
  // One after the other with one maker, so what the first sheet took must not stand in the way of
  // the second.
  for (const megapixels of [65, 68])
    expect(await maker.make(await makePdfOfLargePictures(1, megapixels), request)).toMatchObject({
      height: 100,
    });
  maker.dispose();
});

// A missing or unreadable side takes its default, and others are rounded and kept within bounds:
// 50 becomes 120, 5000 becomes 1200 and '300.6' becomes 301. Null isn't treated as missing: it
// gives the smallest width, 120, and not 520.
test.each([
  [{}, 520, 680],
  [{ width: 50, height: 5000 }, 120, 1200],
  [{ width: '300.6', height: 'tall' }, 301, 680],
  [{ width: null }, 120, 680],
])('a box of %o is %i × %i', (options, width, height) => {
  expect(normalizeThumbnailSize(options)).toEqual({ width, height });
});
