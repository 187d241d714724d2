import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { Services } from '@korvano/main/bootstrap/build-steps.ts';
import { servicesWithoutWindow } from '@korvano/main/bootstrap/testing/services-without-window.ts';
import { readCorpus } from '../accuracy/corpus.ts';
import { drawDocument, isPrintable, type Medium } from '../accuracy/draw-document.ts';

/** Opens every vault that is made for measurements. */
export const MASTER_PASSWORD = 'four calm grey herons';
/** Each is read once, and stands for many others in a large vault. */
export const PAPERS = 200;
/** Of so many one is a scan, and of as many one comes a second time, with a line more. */
const ONE_IN = 10;

/** The main process without its window, over a new vault that is open. */
export async function createVault(folder: string): Promise<Services> {
  const services = startServices(folder);
  await services.authService.setupMasterPassword(MASTER_PASSWORD);
  await services.afterUnlock();
  return services;
}

/** The same over one that was made before. */
export async function openVault(folder: string): Promise<Services> {
  const services = startServices(folder);
  await services.authService.unlock(MASTER_PASSWORD);
  await services.afterUnlock();
  return services;
}

function startServices(folder: string): Services {
  // A computer that counts as busy would hold the reading back.
  Object.assign(process.env, { KORVANO_E2E: '1', KORVANO_E2E_SYSTEM_PRESSURE_STATE: 'normal' });
  return servicesWithoutWindow(folder);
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
  const printable = readCorpus().filter(({ text }) => text && isPrintable(text));
  const copies = PAPERS / ONE_IN;
  const step = Math.floor(printable.length / (PAPERS - copies));
  const paths: string[] = [];
  const draw = async (place: number, medium: Medium, isCopy = false) => {
    const { name, text } = printable[place * step] ?? { name: '', text: '' };
    // The same text lower on its page makes another file.
    const { extension, bytes } = await drawDocument(isCopy ? `\n${text}` : text, medium);
    const path = join(folder, `${name.replace(/.*\//, '')}${isCopy ? ' copy' : ''}${extension}`);
    writeFileSync(path, bytes);
    paths.push(path);
  };
  for (let place = 0; place < PAPERS - copies; place++)
    await draw(place, place % ONE_IN === 5 ? 'scanned' : 'digital');
  for (let place = 0; place < copies; place++) await draw(place * (ONE_IN - 1), 'digital', true);
  return paths;
}
