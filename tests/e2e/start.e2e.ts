import { cpSync, mkdirSync, readdirSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { expect, test } from 'vitest';
import { launchScript } from './launch.ts';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, dropFiles } from './vault-steps.ts';

test('npm start runs the application and, without a display, shows its first screen in a picture', async () => {
  const folder = makeTemporaryFolder();
  // Where its menu entry belongs: the application starts without one.
  writeFileSync(join(folder, 'applications'), '');
  const started = launchScript(['tools/start.mjs'], { XDG_CONFIG_HOME: folder, XDG_DATA_HOME: folder });
  const picture = () => /A picture of its first screen: (.*\.png)/.exec(started.output)?.[1] ?? '';
  await expect.poll(picture, { message: started.output }).toContain(folder);

  const png = readFileSync(picture());
  expect(png.subarray(1, 4).toString()).toBe('PNG');
  expect(png.readUInt32BE(16)).toBeGreaterThanOrEqual(980);
  expect(await started.quit()).toBe(0);
});

test('an open application reads and finds papers as before when the next build has other workers', async () => {
  const installation = makeTemporaryFolder();
  for (const name of ['node_modules', 'models', 'package.json'])
    symlinkSync(resolve(name), join(installation, name));
  mkdirSync(join(installation, 'bin'));
  symlinkSync(process.execPath, join(installation, 'bin/node'));
  for (const part of ['dist/main', 'dist/ui']) cpSync(part, join(installation, part), { recursive: true });
  const { page } = await startApplication({ installation });
  await createVault(page);

  const workers = join(installation, 'dist/main/workers');
  for (const name of readdirSync(workers)) writeFileSync(join(workers, name), 'process.exit(1);');
  await dropFiles(page, [resolve('tests/fixtures/documents/tenancy.docx')]);
  await expect
    .poll(() => page.evaluate(async () => (await korvano.vault.getLibraryOverview()).searchable))
    .toBe(1);
  const search = page.getByRole('searchbox', { name: 'Search in Korvano' });
  await search.fill('tenancy');
  await search.press('Enter');
  await page.getByRole('grid', { name: 'Search results' }).getByRole('gridcell').waitFor();
});
