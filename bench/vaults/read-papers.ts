import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { Services } from '@korvano/main/bootstrap/build-steps.ts';
import { createServices } from '@korvano/main/bootstrap/create-services.ts';
import type { Foundation } from '@korvano/main/bootstrap/foundation.ts';
import { readCorpus } from '../accuracy/corpus.ts';
import { drawDocument, isPrintable } from '../accuracy/draw-document.ts';

/** Opens every vault that is made for measurements. */
export const MASTER_PASSWORD = 'four calm grey herons';
/** Each is read once, and stands for many others in a large vault. */
const PAPERS = 24;

/** The main process without its window, over a new vault that is open. */
export async function createVault(folder: string): Promise<Services> {
  // A computer that counts as busy would hold the reading back.
  Object.assign(process.env, { KORVANO_E2E: '1', KORVANO_E2E_SYSTEM_PRESSURE_STATE: 'normal' });
  const services = createServices({
    application: {
      name: 'Korvano',
      platform: process.platform,
      isPackaged: false,
      installFolder: process.cwd(),
      launchArguments: [],
      getUserDataFolder: () => folder,
      makePrivateFolder: () => folder,
      on: () => {},
    },
    secureStorage: { isAvailable: () => false },
    menuBar: { setApplicationMenu: () => {} },
    clipboard: {},
    loginItems: { isSupported: () => false },
    launchMode: { isE2E: true },
  } as unknown as Foundation);
  await services.authService.setupMasterPassword(MASTER_PASSWORD);
  await services.afterUnlock();
  return services;
}

/** Imports papers of all regions and resolves with their ids once every one has been read. */
export async function readPapers(services: Services, folder: string): Promise<string[]> {
  const { vaultService, processingQueueService } = services;
  const { imported, failed } = await vaultService.importService.importFiles(await drawPapers(folder));
  if (imported.length !== PAPERS) throw new Error(`Not every paper was imported: ${failed[0]?.error}`);
  while (processingQueueService.getPendingCount() > 0) await wait(100);
  if (processingQueueService.getFailedCount() > 0) throw new Error('A paper could not be read.');
  return imported.map(({ id }) => id);
}

async function drawPapers(folder: string): Promise<string[]> {
  mkdirSync(folder, { recursive: true });
  const printable = readCorpus().filter(({ text }) => isPrintable(text));
  const step = Math.floor(printable.length / PAPERS);
  const paths: string[] = [];
  for (let index = 0; index < PAPERS; index++) {
    const { name, text } = printable[index * step] ?? { name: '', text: '' };
    const { extension, bytes } = await drawDocument(text, 'digital');
    const path = join(folder, `${name.replace(/.*\//, '')}${extension}`);
    writeFileSync(path, bytes);
    paths.push(path);
  }
  return paths;
}
