import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { Services } from '@korvano/main/bootstrap/build-steps.ts';
import { type MadeDocument, readCorpus } from '../accuracy/corpus.ts';
import { createVault } from '../vaults/read-papers.ts';

const FOLDER = '.cache/bench-vaults';

/** A paper of the corpus, in the vault under a name that tells nothing. */
export interface FiledPaper extends MadeDocument {
  readonly id: string;
}

/** Imports every paper of the corpus into a new vault and resolves once all have been read. */
export async function fileCorpus(): Promise<{ services: Services; papers: readonly FiledPaper[] }> {
  const folder = resolve(FOLDER, 'finding');
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(join(folder, 'papers'), { recursive: true });
  const services = await createVault(join(folder, 'vault'));
  const corpus = readCorpus();
  const paths = corpus.map(({ text }, index) => {
    const path = join(folder, 'papers', `Scan ${1000 + index}.txt`);
    writeFileSync(path, text);
    return path;
  });
  const { imported } = await services.vaultService.importService.importFiles(paths);
  while (services.processingQueueService.getPendingCount() > 0) await wait(100);
  const idOf = new Map(imported.map(({ sourcePath, id }) => [sourcePath, id]));
  return {
    services,
    papers: corpus.flatMap((paper, index) => {
      const id = idOf.get(paths[index] ?? '');
      return id ? [{ ...paper, id }] : [];
    }),
  };
}
