/*
 * Builds the package, copies it to a temporary folder and starts it there with an empty PATH, so
 * that it can't find programs through that. The first start uses the package as built; after it
 * the entry that lets a test drive the window is copied in, for a second start that imports four
 * papers.
 */
import { execFileSync } from 'node:child_process';
import { copyFileSync, cpSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { expect, test } from 'vitest';
import { launchScript } from './launch.ts';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, dropFiles } from './vault-steps.ts';

const ENTRY_OF_TESTS = 'dist/main/development.js';

test('a packaged folder starts wherever it lies, without a path, and reads papers', async () => {
  execFileSync(process.execPath, ['tools/package.mjs'], { stdio: 'ignore' });
  // The space in the name checks that paths are passed on whole.
  const installation = join(makeTemporaryFolder(), 'a folder');
  cpSync(`dist/korvano-linux-${process.arch}`, installation, { recursive: true });

  const home = makeTemporaryFolder();
  const env = { PATH: '', NODE_PATH: '', XDG_CONFIG_HOME: home, XDG_DATA_HOME: home };
  const started = launchScript([], env, join(installation, 'korvano'));
  await expect.poll(() => started.output).toContain('A picture of its first screen');
  expect(await started.quit()).toBe(0);

  // What a test can drive is in no package.
  copyFileSync(ENTRY_OF_TESTS, join(installation, ENTRY_OF_TESTS));
  const { page } = await startApplication({ installation, env: { PATH: '', NODE_PATH: '' } });
  expect(await page.evaluate(async () => (await korvano.models.getStatus()).hasModelServer)).toBe(true);
  // They take their libraries from the folder as well.
  for (const program of ['llama-server', 'llama-mtmd-cli'])
    execFileSync(join(installation, 'llama.cpp/bin', program), ['--help'], { env: {}, stdio: 'ignore' });
  await createVault(page);
  const papers = ['certificate.pdf', 'receipt.jpg', 'tenancy.docx', 'bills.xlsx'];
  await dropFiles(
    page,
    papers.map((name) => resolve('tests/fixtures/documents', name)),
  );
  // Four papers in four formats must become searchable, so a reader missing from the package would
  // leave the count short.
  await expect
    .poll(() => page.evaluate(async () => (await korvano.vault.getLibraryOverview()).searchable))
    .toBe(papers.length);
});
