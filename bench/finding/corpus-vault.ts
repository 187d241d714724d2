import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { Services } from '@korvano/main/bootstrap/build-steps.ts';
import { type MadeDocument, readCorpus } from '../accuracy/corpus.ts';
import { createVault } from '../vaults/read-papers.ts';

const FOLDER = resolve('.cache/bench-vaults/finding');

/** A paper in the vault, under a name that tells nothing. */
export type Filed<Paper> = Paper & { readonly id: string };
export type FiledPaper = Filed<MadeDocument>;

/** Imports every paper of the corpus into a new vault and resolves once all have been read. */
export async function fileCorpus(): Promise<{ services: Services; papers: readonly FiledPaper[] }> {
  rmSync(FOLDER, { recursive: true, force: true });
  const services = await createVault(join(FOLDER, 'vault'));
  return { services, papers: await filePapers(services, readCorpus()) };
}

/** A new vault for the papers of one family alone. */
export function openHousehold(name: string): Promise<Services> {
  const folder = join(FOLDER, name);
  rmSync(folder, { recursive: true, force: true });
  return createVault(folder);
}

/** Adds papers to the vault and resolves once all have been read. */
export async function filePapers<Paper extends { readonly text: string }>(
  services: Services,
  papers: readonly Paper[],
): Promise<Filed<Paper>[]> {
  const folder = join(FOLDER, `papers-${papers.length}`);
  mkdirSync(folder, { recursive: true });
  const paths = papers.map(({ text }, index) => {
    const path = join(folder, `Scan ${1000 + index}.txt`);
    writeFileSync(path, text);
    return path;
  });
  const { imported } = await services.vaultService.importService.importFiles(paths);
  while (services.processingQueueService.getPendingCount() > 0) await wait(100);
  const idOf = new Map(imported.map(({ sourcePath, id }) => [sourcePath, id]));
  return papers.flatMap((paper, index) => {
    const id = idOf.get(paths[index] ?? '');
    return id ? [{ ...paper, id }] : [];
  });
}
