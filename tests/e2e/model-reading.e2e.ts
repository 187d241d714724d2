/*
 * Checks that a name supplied by the local model ends up in the vault and on the page. The
 * application is pointed to a scripted model server, and the model file holds a JSON script with
 * the paper's text and the expected fields instead of a model. The same text is then dropped as a
 * paper, and both the progress message and the stored result are looked at.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { expect, test } from 'vitest';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, dropFiles } from './vault-steps.ts';

const TEXT = [
  'welcome to our house',
  'we all like Sorrel and Finch better than Hale and Moor',
  'Asha Rao met Tom Berg at 12 Mill Lane',
  'Written 14 March 2026, and we looked after everything',
].join('\n');
/**
 * Each value stands in the text above word for word, and has to stay so when either is changed.
 */
const FIELDS = {
  providerName: { truth: [{ value: 'Sorrel and Finch', printed: 'Sorrel and Finch' }] },
  ownerName: { truth: [{ value: 'Asha Rao', printed: 'Asha Rao' }] },
};

test('the model names an issuer that no rule could, and the page tells how far it is', async () => {
  const dataFolder = makeTemporaryFolder();
  const models = join(dataFolder, 'korvano/models');
  mkdirSync(models, { recursive: true });
  const script = { papers: [{ text: TEXT, fields: FIELDS }], delayMs: 400 };
  writeFileSync(join(models, 'Qwen_Qwen3.5-0.8B-Q8_0.gguf'), JSON.stringify(script));
  const { page } = await startApplication({
    dataFolder,
    env: {
      KORVANO_LLAMA_SERVER_BIN: resolve('main/services/local-models/testing/scripted-model-server.mjs'),
    },
  });
  await createVault(page);
  const paper = join(makeTemporaryFolder(), 'sheet.txt');
  writeFileSync(paper, TEXT);
  // Starts to watch before the paper is dropped, as the message may soon be gone. Until the
  // document is listed, an empty string is searched and the page tries again. "(1 of 7 field
  // groups)" would match and "(0 of 7 field groups)" would not, so at least one group must be
  // done.
  const isProgressTold = page.waitForFunction(async () => {
    const [document] = await korvano.vault.listDocuments();
    const status = document && (await korvano.documents.getDetail(document.id));
    return /Extracting metadata \([1-9] of \d field groups\)\./.test(JSON.stringify(status ?? ''));
  });
  await dropFiles(page, [paper]);
  await isProgressTold;
  await page.getByText('Sorrel and Finch').first().waitFor();
  const stored = await page.evaluate(async () => {
    const [document] = await korvano.vault.listDocuments();
    const detail = document && (await korvano.documents.getDetail(document.id));
    return { source: document?.extractionSource, core: detail?.metadataCore };
  });
  expect(stored).toMatchObject({
    source: 'local-model-guarded',
    core: { entityEnrichment: { diagnostics: { labelRecovery: { status: 'ok' } } } },
  });
});
