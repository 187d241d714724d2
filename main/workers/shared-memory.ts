import { randomUUID } from 'node:crypto';
import { closeSync, ftruncate, openSync, read, unlinkSync, write } from 'node:fs';
import { promisify } from 'node:util';
import { endOf } from '../background/end-of.ts';

const readBytes = promisify(read);
const writeBytes = promisify(write);
const truncate = promisify(ftruncate);

/** Linux keeps files of this folder in memory. The others have none that never reaches the disk. */
const FOLDER = '/dev/shm';
export const hasSharedMemory = (platform: NodeJS.Platform): boolean => platform === 'linux';

/** More would lie in memory three times. */
const MOST_BYTES = 256 * 2 ** 20;

/** For a file without a name; null where the computer has no such place. */
export function openSharedMemory(): number | null {
  if (!hasSharedMemory(process.platform)) return null;
  try {
    const path = `${FOLDER}/${randomUUID()}`;
    const file = openSync(path, 'wx+', 0o600);
    unlinkSync(path);
    return file;
  } catch {
    return null;
  }
}

/** So much is copied by one thread. Fresh memory costs more time than the copying, and several get theirs at once. */
const PIECE_BYTES = 4 * 2 ** 20;

interface Piece {
  readonly bytes: Uint8Array;
  readonly position: number;
}

type CopyPiece = (file: number, piece: Piece) => Promise<number>;

const readPiece: CopyPiece = async (file, { bytes, position }) =>
  (await readBytes(file, bytes, 0, bytes.length, position)).bytesRead;
const writePiece: CopyPiece = async (file, { bytes, position }) =>
  (await writeBytes(file, bytes, 0, bytes.length, position)).bytesWritten;

function* cutIntoPieces(parts: readonly Uint8Array[]): Generator<Piece> {
  let position = 0;
  for (const part of parts)
    for (let from = 0; from < part.length; from += PIECE_BYTES) {
      const bytes = part.subarray(from, from + PIECE_BYTES);
      yield { bytes, position };
      position += bytes.length;
    }
}

/**
 * Bytes that the application and one of its processes both have open: nothing waits in the main process's own thread, and
 * a pipe takes several times as long. They have no name that another program could find, and are gone with the two.
 */
export class SharedMemory {
  readonly #file: number;
  #lastUse: Promise<unknown> = Promise.resolve();
  #isClosed = false;

  constructor(file: number) {
    this.#file = file;
  }

  /** False when there is no room for them. */
  write(parts: readonly Uint8Array[]): Promise<boolean> {
    return this.#use(async () => {
      if (parts.reduce((sum, { length }) => sum + length, 0) > MOST_BYTES) return false;
      const isWritten = await this.#copy(writePiece, parts);
      if (!isWritten) await truncate(this.#file, 0);
      return isWritten;
    });
  }

  /** Takes out parts of these lengths. */
  take(lengths: readonly number[]): Promise<Uint8Array[]> {
    return this.#use(async () => {
      const parts = lengths.map((length) => new Uint8Array(length));
      const isRead = await this.#copy(readPiece, parts);
      await truncate(this.#file, 0);
      if (!isRead) throw new Error('Less was handed over than was said.');
      return parts;
    });
  }

  /** After whatever is under way. Nothing is copied any more: the file's number may soon belong to another one. */
  close(): void {
    if (this.#isClosed) return;
    this.#isClosed = true;
    void this.#lastUse.finally(() => closeSync(this.#file));
  }

  /** Whether all of it was copied. */
  async #copy(copyPiece: CopyPiece, parts: readonly Uint8Array[]): Promise<boolean> {
    const copies = Array.from(cutIntoPieces(parts), async (piece) => {
      const copied = await copyPiece(this.#file, piece).catch(() => 0);
      return copied === piece.bytes.length;
    });
    return (await Promise.all(copies)).every(Boolean);
  }

  #use<Result>(work: () => Promise<Result>): Promise<Result> {
    if (this.#isClosed) return Promise.reject(new Error('The process has ended.'));
    const use = this.#lastUse.then(work);
    this.#lastUse = endOf(use);
    return use;
  }
}
