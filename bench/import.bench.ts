import { fork } from 'node:child_process';
import { randomFillSync } from 'node:crypto';
import { closeSync, fsyncSync, mkdtempSync, openSync, rmSync, writeSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { mergeLogInThread } from '@korvano/main/services/database-log/merge-log-in-thread.ts';
import { VaultOnDisk } from '@korvano/main/services/testing/vault-on-disk.ts';
import type { BenchResult } from './bench-result.ts';
import { encryptAlone } from './encrypt-alone.ts';
import { timedAtOnce } from './timed.ts';

const MIB = 1024 * 1024;
const MAX_MEMORY = 400 * MIB;
/** As long as a frame of the screen may take before a person sees it stand still. */
const MAX_PAUSE_MS = 50;

const BATCHES: readonly {
  readonly name: string;
  readonly files: number;
  readonly sizeOf: (index: number) => number;
  readonly limit: number;
}[] = [
  // As people have them: letters, bills and photographs of receipts.
  {
    name: 'import 1,000 files of 20 to 200 KB',
    files: 1000,
    sizeOf: (index) => (20 + ((index * 37) % 181)) * 1024,
    limit: 2,
  },
  { name: 'import 1,000 files of 1 MB', files: 1000, sizeOf: () => MIB, limit: 1.5 },
  { name: 'import a file of 1 GB', files: 1, sizeOf: () => 1024 * MIB, limit: 1.5 },
];

interface Measured {
  readonly ms: number;
  /** Of all processors together. */
  readonly workMs: number;
  readonly peakMemory: number;
  /** The longest time that the event loop was kept from other work. */
  readonly longestPauseMs: number;
}

/** What an import costs beside reading, hashing, encrypting and flushing the same bytes, and what it takes of memory. */
export async function run(): Promise<BenchResult[]> {
  const results: BenchResult[] = [];
  for (const { name, files, sizeOf, limit } of BATCHES) {
    const folder = mkdtempSync(join(tmpdir(), 'import-bench-'));
    try {
      const paths = Array.from({ length: files }, (_, index) => writeFile(folder, index, sizeOf(index)));
      // Before and after, as the speed of a disk changes with what it has been given.
      const workBefore = workMs();
      const before = timedAtOnce(() => paths.forEach(encryptAlone));
      const ownWork = workMs() - workBefore;
      const imported = await importInOwnProcess(folder, paths);
      const after = timedAtOnce(() => paths.forEach(encryptAlone));
      const ratio = imported.ms / ((before + after) / 2);
      const { peakMemory, longestPauseMs } = imported;
      results.push(
        { name: `${name} / its bytes alone`, ratio, limit, note: `${imported.ms.toFixed(0)} ms` },
        {
          name: `${name}: processor time / its bytes alone`,
          ratio: imported.workMs / ownWork,
          note: `${imported.workMs.toFixed(0)} ms`,
        },
        { name: `${name}: memory / 400 MB`, ratio: peakMemory / MAX_MEMORY, limit: 1 },
        { name: `${name}: longest pause / ${MAX_PAUSE_MS} ms`, ratio: longestPauseMs / MAX_PAUSE_MS },
      );
    } finally {
      rmSync(folder, { recursive: true });
    }
  }
  return results;
}

/** Earlier measurements would otherwise count as its memory. */
function importInOwnProcess(folder: string, paths: readonly string[]): Promise<Measured> {
  return new Promise((resolve, reject) => {
    const child = fork(fileURLToPath(import.meta.url), ['measure-import', folder]);
    child.once('message', (measured) => resolve(measured as Measured));
    child.once('exit', () => reject(new Error('The import did not end.')));
    child.send(paths);
  });
}

async function measureImport(folder: string, paths: readonly string[]): Promise<Measured> {
  const vault = new VaultOnDisk(folder);
  const endMerging = mergeLogInThread(vault.store, () => vault.session.vaultKey);
  let peakMemory = 0;
  let longestPauseMs = 0;
  let last = performance.now();
  const sampling = setInterval(() => {
    const now = performance.now();
    longestPauseMs = Math.max(longestPauseMs, now - last);
    last = now;
    peakMemory = Math.max(peakMemory, process.memoryUsage.rss());
  }, 5);
  const workBefore = workMs();
  const start = performance.now();
  const { imported } = await vault.service.importService.importFiles(paths);
  const ms = performance.now() - start;
  const work = workMs() - workBefore;
  clearInterval(sampling);
  endMerging();
  vault.close();
  if (imported.length !== paths.length) throw new Error(`Only ${imported.length} files were imported.`);
  return { ms, workMs: work, peakMemory, longestPauseMs };
}

/** What this process has worked so far, in all its threads. */
function workMs(): number {
  const { user, system } = process.cpuUsage();
  return (user + system) / 1000;
}

/** No two files are alike, and none can be compressed. */
function writeFile(folder: string, index: number, sizeBytes: number): string {
  const path = join(folder, `${index}.pdf`);
  const part = randomFillSync(Buffer.alloc(Math.min(MIB, sizeBytes)));
  const file = openSync(path, 'w');
  for (let written = 0; written < sizeBytes; written += part.length) writeSync(file, part);
  fsyncSync(file);
  closeSync(file);
  return path;
}

async function answer(paths: readonly string[]): Promise<void> {
  process.send?.(await measureImport(process.argv[3] ?? '', paths), () => process.exit());
}

if (process.argv[2] === 'measure-import')
  process.once('message', (paths: readonly string[]) => void answer(paths));
