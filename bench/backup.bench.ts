/*
 * Times two kinds of backup of a vault filled with random files, and takes the highest memory of
 * the child processes that do the work. The archive is made while the vault holds 370 MB; then the
 * vault grows to 2 GB for the folder backups. The first folder backup is set against copyAlone on
 * the same files, and the second against the first, so both must go to the same drive in that
 * order.
 */
import { createHash, randomFillSync } from 'node:crypto';
import {
  closeSync,
  copyFileSync,
  createReadStream,
  fsyncSync,
  mkdirSync,
  mkdtempSync,
  openSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { BackedUpVault } from '@korvano/main/services/testing/backed-up-vault.ts';
import type { BenchResult } from './bench-result.ts';

const MB = 1_000_000;
const FOLDER_MEMORY = 300 * MB;
const ARCHIVE_MEMORY = 2_000 * MB;
/** As people have them: many letters, some photographs, a few scans of whole folders. */
const SIZES = [0.1, 0.1, 0.3, 0.5, 1, 2, 6].map((size) => size * MB);

/** What a backup costs beside copying, hashing and flushing the same bytes, and what it takes of memory. */
export async function run(): Promise<BenchResult[]> {
  const folder = mkdtempSync(join(tmpdir(), 'backup-bench-'));
  const vault = new BackedUpVault(folder);
  const drive = join(folder, 'drive');
  mkdirSync(drive);
  try {
    fill(vault.paths.vaultDir, 370 * MB);
    const archive = await measure(() =>
      vault.backups.createCompressedBackup(drive, { passphrase: 'ten or more' }),
    );
    // The archive goes, so that the first folder backup starts on an empty drive and only the
    // second finds an earlier one there.
    rmSync(drive, { recursive: true });
    mkdirSync(drive);

    fill(vault.paths.vaultDir, 1_630 * MB);
    const aloneMs = await copyAlone(vault.paths.vaultDir, join(folder, 'alone'));
    const first = await measure(() => vault.backups.createBackup(drive));
    const second = await measure(() => vault.backups.createBackup(drive));
    return [
      {
        name: 'folder backup of 2 GB / its bytes alone',
        ratio: first.ms / aloneMs,
        limit: 1.3,
        note: inSeconds(first.ms),
      },
      {
        name: 'the same again, with shared bodies / the first one',
        ratio: second.ms / first.ms,
        note: inSeconds(second.ms),
      },
      { name: 'folder backup of 2 GB: memory / 300 MB', ratio: first.peakMemory / FOLDER_MEMORY, limit: 1 },
      {
        name: 'archive of 370 MB: memory / 2 GB',
        ratio: archive.peakMemory / ARCHIVE_MEMORY,
        limit: 1,
        note: inSeconds(archive.ms),
      },
    ];
  } finally {
    vault.close();
    rmSync(folder, { recursive: true });
  }
}

const inSeconds = (ms: number) => `${(ms / 1000).toFixed(1)} s`;

function fill(folder: string, bytes: number): void {
  // One buffer serves all the files; its first bytes are filled anew each time. The seven sizes
  // add up to 10 MB, so 370 MB takes 37 rounds, which is 259 files.
  const content = Buffer.alloc(Math.max(...SIZES));
  // Counting on from the entries already there keeps a second call from writing over the files of
  // the first.
  const start = readdirSync(folder).length;
  for (let written = 0, index = start; written < bytes; index++) {
    const size = SIZES[index % SIZES.length] ?? 0;
    writeFileSync(join(folder, `${index}.enc`), randomFillSync(content, 0, size).subarray(0, size), {
      flush: true,
    });
    written += size;
  }
}

async function copyAlone(from: string, to: string): Promise<number> {
  mkdirSync(to);
  const start = performance.now();
  for (const name of readdirSync(from)) {
    const path = join(to, name);
    copyFileSync(join(from, name), path);
    const digest = createHash('sha256');
    for await (const part of createReadStream(path)) digest.update(part as Buffer);
    digest.digest('hex');
    const file = openSync(path, 'r+');
    fsyncSync(file);
    closeSync(file);
  }
  // Taken before the copies are removed, so that the removal does not count.
  const ms = performance.now() - start;
  rmSync(to, { recursive: true });
  return ms;
}

/** The memory is that of the process which does the work; this one only waits. */
async function measure(
  work: () => Promise<unknown>,
): Promise<{ readonly ms: number; readonly peakMemory: number }> {
  let peakMemory = 0;
  const sampling = setInterval(() => {
    // Linux lists the children of the main thread here, separated by spaces. The largest single
    // child counts, not their sum.
    for (const pid of readFileSync(`/proc/self/task/${process.pid}/children`, 'utf8')
      .split(' ')
      .filter(Boolean))
      peakMemory = Math.max(peakMemory, peakOf(pid));
  }, 20);
  const start = performance.now();
  await work();
  clearInterval(sampling);
  return { ms: performance.now() - start, peakMemory };
}

function peakOf(pid: string): number {
  try {
    // The kernel keeps this high-water mark itself, so a peak between two samples still shows in
    // the next one. It is given in kB: 2048 becomes 2,097,152 bytes.
    return Number(/VmHWM:\s+(\d+)/.exec(readFileSync(`/proc/${pid}/status`, 'utf8'))?.[1] ?? 0) * 1024;
  } catch {
    // A child may end between being listed and being read; zero leaves the maximum as it was.
    return 0;
  }
}
