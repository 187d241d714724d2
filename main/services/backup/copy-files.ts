import { createHash } from 'node:crypto';
import { closeSync, fsync, mkdirSync, openSync, readSync, rmSync, writeSync } from 'node:fs';
import { readdir } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { setImmediate as nextTurn } from 'node:timers/promises';
import { promisify } from 'node:util';
import { syncFolder } from '../../store/db/database-files.ts';
import type { OpenedFile } from './ordinary-file.ts';

const PART_LENGTH = 1024 * 1024;
/** As many files are on their way to the disk while the next one is read. */
const FLUSHES = 32;
/** Of a large file. A commit to the vault, and the application with it, waits until the disk has taken all that is on its way. */
const MOST_UNFLUSHED = 4 * PART_LENGTH;

const flushFile = promisify(fsync);

export interface FileProof {
  readonly sizeBytes: number;
  readonly sha256: string;
}

/** Copies files one after another. They outlast a power cut once `finish` has resolved, and not before. */
export class FlushedCopies {
  readonly #buffer = Buffer.allocUnsafe(PART_LENGTH);
  readonly #flushes = new Set<Promise<void>>();
  readonly #folders = new Set<string>();
  #failure: unknown;

  /** Copies into a new file, and proves the bytes that it wrote. */
  async copy(source: string, target: string): Promise<FileProof> {
    return this.copyOpened({ file: openSync(source, 'r'), sizeBytes: Number.POSITIVE_INFINITY }, target);
  }

  /** The same of a file that is open, which it closes. */
  async copyOpened({ file, sizeBytes }: OpenedFile, target: string): Promise<FileProof> {
    try {
      return await this.#write(target, (write) => readParts(file, this.#buffer, write, sizeBytes));
    } finally {
      closeSync(file);
    }
  }

  async writeFile(target: string, bytes: Uint8Array): Promise<FileProof> {
    return this.#write(target, async (write) => write(bytes));
  }

  /** Takes a file back. On Windows its name is free for another one only once it has been closed. */
  async discard(target: string): Promise<void> {
    await Promise.all(this.#flushes);
    rmSync(target, { force: true });
  }

  /** For a file that came to the folder in another way. */
  noteFolderOf(path: string): void {
    this.makeFolder(dirname(path));
  }

  makeFolder(folder: string): void {
    if (this.#folders.has(folder)) return;
    mkdirSync(folder, { recursive: true, mode: 0o700 });
    this.#folders.add(folder);
  }

  async finish(): Promise<void> {
    await Promise.all(this.#flushes);
    if (this.#failure) throw this.#failure as Error;
    for (const folder of this.#folders) syncFolder(folder);
  }

  async #write(
    target: string,
    produce: (write: (part: Uint8Array) => Promise<void>) => Promise<void>,
  ): Promise<FileProof> {
    this.noteFolderOf(target);
    const file = openSync(target, 'wx', 0o600);
    const digest = createHash('sha256');
    let [sizeBytes, unflushed] = [0, 0];
    try {
      await produce(async (part) => {
        digest.update(part);
        for (let written = 0; written < part.length; ) written += writeSync(file, part, written);
        sizeBytes += part.length;
        unflushed += part.length;
        if (unflushed < MOST_UNFLUSHED) return;
        await flushFile(file);
        unflushed = 0;
      });
    } catch (error) {
      closeSync(file);
      throw error;
    }
    await this.#flushLater(file);
    return { sizeBytes, sha256: digest.digest('hex') };
  }

  async #flushLater(file: number): Promise<void> {
    const flush = flushFile(file)
      .catch((error: unknown) => {
        this.#failure ??= error;
      })
      .finally(() => {
        closeSync(file);
        this.#flushes.delete(flush);
      });
    this.#flushes.add(flush);
    if (this.#flushes.size >= FLUSHES) await Promise.race(this.#flushes);
  }
}

/** Gives way between two parts, so that a process that is no longer wanted learns of it. */
async function readParts(
  file: number,
  buffer: Buffer,
  handle: (part: Buffer) => void | Promise<void>,
  mostBytes: number,
): Promise<void> {
  for (let left = mostBytes; left > 0; ) {
    const length = readSync(file, buffer, 0, Math.min(buffer.length, left), null);
    if (length === 0) return;
    await handle(buffer.subarray(0, length));
    left -= length;
    await nextTurn();
  }
}

/** Proves a file that another one repeats to the last byte; null when it does not. Comparing costs next to nothing. */
export async function proveTwins(path: string, twinPath: string): Promise<FileProof | null> {
  const twin = openSync(twinPath, 'r');
  const buffer = Buffer.allocUnsafe(PART_LENGTH);
  let isSame = true;
  try {
    const source = { file: openSync(path, 'r'), sizeBytes: Number.POSITIVE_INFINITY };
    const proof = await proveOpened(source, (part) => {
      isSame &&= part.equals(buffer.subarray(0, readSync(twin, buffer, 0, part.length, null)));
    });
    return isSame && readSync(twin, buffer) === 0 ? proof : null;
  } finally {
    closeSync(twin);
  }
}

/** Proves a file that is open, and closes it. */
export async function proveOpened(
  { file, sizeBytes: mostBytes }: OpenedFile,
  look?: (part: Buffer) => void,
): Promise<FileProof> {
  const digest = createHash('sha256');
  let sizeBytes = 0;
  const take = (part: Buffer) => {
    look?.(part);
    digest.update(part);
    sizeBytes += part.length;
  };
  try {
    await readParts(file, Buffer.allocUnsafe(PART_LENGTH), take, mostBytes);
  } finally {
    closeSync(file);
  }
  return { sizeBytes, sha256: digest.digest('hex') };
}

/** Every file below the folder, as a path with "/" on every system. */
export async function listFiles(folder: string, prefix = ''): Promise<string[]> {
  const files: string[] = [];
  for (const entry of await readdir(join(folder, prefix), { withFileTypes: true })) {
    const path = prefix ? `${prefix}/${entry.name}` : entry.name;
    if (entry.isDirectory()) files.push(...(await listFiles(folder, path)));
    else files.push(path);
  }
  return files;
}
