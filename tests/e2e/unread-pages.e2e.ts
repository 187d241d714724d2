import { rmSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { PDFDocument } from '@cantoo/pdf-lib';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import {
  makePdf,
  makeScanPdf,
  scanPicture,
  textPage,
} from '../../main/services/document-parsing/testing/make-documents.ts';
import { makeXlsx } from '../../main/services/document-parsing/testing/make-hostile-documents.ts';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault } from './vault-steps.ts';

const LEASE = [
  'Lease agreement',
  'Landlord: Harbour Homes Ltd',
  'Tenant: Asha Rao',
  'Signed on 3 March 2026 in Leeds, for the flat at 12 Mill Lane',
];

const NOTICE = `<svg xmlns="http://www.w3.org/2000/svg" width="1240" height="1754">
  <text x="120" y="200" font-size="34" font-family="DejaVu Sans">The tenant gives notice by 30 September 2027</text>
</svg>`;

test('pages that could not be read are told, and read again with the others kept', async () => {
  const folder = makeTemporaryFolder();
  const isMissing = join(folder, 'missing');
  const helper = join(folder, 'helper.mjs');
  writeFileSync(
    helper,
    `import { existsSync } from 'node:fs';
if (existsSync(${JSON.stringify(isMissing)})) console.log('{"ok":false,"error":"The package tesseract-ocr is missing."}');
else await import(${JSON.stringify(resolve('dist/main/native-ocr/linux/korvano-tesseract-ocr.js'))});`,
  );
  writeFileSync(isMissing, '');
  const { page } = await startApplication({ env: { KORVANO_NATIVE_OCR_HELPER_PATH: helper } });
  await createVault(page);
  const document = await PDFDocument.load(await makePdf([textPage(LEASE)]));
  const scan = await PDFDocument.load(
    await makeScanPdf([await scanPicture(await sharp(Buffer.from(NOTICE)).png().toBuffer(), {})]),
  );
  for (const copied of await document.copyPages(scan, [0])) document.addPage(copied);
  const paper = join(folder, 'lease.pdf');
  writeFileSync(paper, await document.save());
  const { imported } = await page.evaluate((path) => korvano.vault.importFiles([path]), paper);
  const id = imported[0]?.id ?? '';
  await page.evaluate((to) => {
    location.hash = to;
  }, `#/vault/doc/${id}`);
  await page.getByText('Page 2 was not read').waitFor();
  const statusOf = (documentId: string) =>
    korvano.documents.getDetail(documentId).then(({ status }) => status);
  expect(await page.evaluate(statusOf, id)).toBe('needs_review');
  rmSync(isMissing);
  await page.getByRole('button', { name: 'Read Again' }).first().click();
  await page.getByText('Page 2 was not read').waitFor({ state: 'detached' });
  await expect.poll(() => page.evaluate(statusOf, id)).toBe('ready');
});

test('of half a photo, a very long text and a workbook the page says what was not read', async () => {
  const folder = makeTemporaryFolder();
  const { page } = await startApplication();
  await createVault(page);
  const photo = await scanPicture(await sharp(Buffer.from(NOTICE)).png().toBuffer(), { noise: 8 });
  const papers = [
    ['half.jpg', photo.subarray(0, photo.length / 2), 'Part of page 1 could not be read'],
    [
      'bills.xlsx',
      makeXlsx([{ word: 'Meter 4711' }, { word: 'Rent' }]),
      'Only the first sheet of this workbook was read',
    ],
    ['long.txt', 'Meter 4711 is in order.\n'.repeat(90_000), 'Only the beginning of this document was read'],
  ] as const;
  for (const [name, content, told] of papers) {
    const paper = join(folder, name);
    writeFileSync(paper, content);
    await page.evaluate(async (path) => {
      const { imported } = await korvano.vault.importFiles([path]);
      location.hash = `#/vault/doc/${imported[0]?.id}`;
    }, paper);
    await page.getByText(told).waitFor();
  }
});
