import { createHash } from 'node:crypto';
import { copyFileSync, existsSync, mkdirSync, readdirSync, rmSync } from 'node:fs';
import { extname, join, relative, resolve } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { Services } from '@korvano/main/bootstrap/build-steps.ts';
import { build } from 'esbuild';
import { BUNDLE_FOR_NODE } from '../../tools/bundle-for-node.mjs';
import { createVault, openVault } from '../vaults/read-papers.ts';

const FOLDER = resolve('.cache/bench-vaults/real-papers');
const TEXTS = resolve('.cache/papers');
/** All that turns a picture into text. */
const RECOGNITION = ['korvano-tesseract-ocr.ts', 'page-drawing-worker.ts'].map(
  (name) => `main/services/native-ocr/linux/${name}`,
);
/** Tells of the papers beside it what they hold. */
const TRUTH = 'truth';

export interface PaperVault {
  readonly services: Services;
  /** By the path of the paper in its folder. */
  readonly idOf: ReadonlyMap<string, string>;
}

/**
 * A vault with all papers of the folders in `source`, read by the application, under names that tell nothing. With
 * `isKept` that of the last run is opened again.
 */
export async function openPaperVault(source: string, isKept: boolean): Promise<PaperVault> {
  const names = new Map(listPapers(source).map((path, index) => [path, nameOf(path, index)]));
  const vault = join(FOLDER, 'vault');
  await keepRecognisedTexts();
  const services = isKept && existsSync(vault) ? await openVault(vault) : await readPapers(source, names);
  // Of a run that was ended some may still have to be read.
  while (services.processingQueueService.getPendingCount() > 0) await wait(100);
  const ids = new Map(
    services.documentStoreService.listDocuments().map(({ originalName, id }) => [originalName, id]),
  );
  const idOf = new Map(
    [...names].flatMap(([path, name]) => (ids.has(name) ? [[path, ids.get(name) ?? '']] : [])),
  );
  return { services, idOf: idOf as ReadonlyMap<string, string> };
}

async function readPapers(source: string, names: ReadonlyMap<string, string>): Promise<Services> {
  rmSync(FOLDER, { recursive: true, force: true });
  const scans = join(FOLDER, 'scans');
  mkdirSync(scans, { recursive: true });
  for (const [path, name] of names) copyFileSync(join(source, path), join(scans, name));
  const services = await createVault(join(FOLDER, 'vault'));
  const { failed } = await services.vaultService.importService.importFiles(
    [...names.values()].map((name) => join(scans, name)),
  );
  for (const { error } of failed) console.log(`  not imported: ${error}`);
  rmSync(scans, { recursive: true });
  return services;
}

function listPapers(source: string): string[] {
  return readdirSync(source, { withFileTypes: true, recursive: true })
    .filter((entry) => entry.isFile())
    .map(({ parentPath, name }) => relative(source, join(parentPath, name)))
    .filter((path) => path.includes('/') && !path.startsWith(`${TRUTH}/`))
    .sort();
}

const nameOf = (path: string, index: number): string =>
  `Scan ${String(index + 1).padStart(3, '0')}${extname(path)}`;

/** Recognising the pictures anew takes an hour: what the same program answered before is taken from the cache. */
async function keepRecognisedTexts(): Promise<void> {
  const { outputFiles } = await build({
    ...BUNDLE_FOR_NODE,
    splitting: false,
    sourcemap: false,
    write: false,
    entryPoints: RECOGNITION,
    outdir: TEXTS,
  });
  const digest = createHash('sha256');
  for (const { contents } of outputFiles ?? []) digest.update(contents);
  const texts = join(TEXTS, 'texts', digest.digest('hex').slice(0, 16));
  mkdirSync(texts, { recursive: true });
  Object.assign(process.env, {
    BENCH_KEPT_TEXTS: texts,
    BENCH_RECOGNITION: resolve('dist/main/native-ocr/linux/korvano-tesseract-ocr.js'),
    KORVANO_NATIVE_OCR_HELPER_PATH: resolve('bench/finding/kept-recognition.mjs'),
  });
}
