import { closeSync, openSync, readSync } from 'node:fs';

const ATTEMPTS = 4;

/** The disk did not give a part of a file, however often it was asked. That says nothing of what the file holds. */
export class UnreadableDiskError extends Error {
  readonly code = 'disk_unreadable';

  constructor(cause?: unknown) {
    super(
      'The disk could not be read, so nothing in your vault was changed. Check that the disk is connected well, and try again in a minute.',
      { cause },
    );
  }
}

/** Nothing past the end of the file. A disk that only fails at times is asked again. */
export function readBytes(file: number, offset: number, length: number): Buffer | undefined {
  const bytes = Buffer.alloc(length);
  for (let attempt = 1; ; attempt++)
    try {
      return readSync(file, bytes, 0, length, offset) === length ? bytes : undefined;
    } catch (error) {
      if (attempt === ATTEMPTS) throw new UnreadableDiskError(error);
    }
}

/** Opens the file for reading, as long as the work takes. */
export function usingFile<Result>(path: string, work: (file: number) => Result): Result {
  const file = openSync(path, 'r');
  try {
    return work(file);
  } finally {
    closeSync(file);
  }
}
