import { statfsSync, statSync } from 'node:fs';
import { dirname } from 'node:path';
import { isDiskFull } from '../../../domain/disk-refusal.ts';
import { sidecarPathsFor } from '../database-files.ts';
import { UnreadableDiskError } from '../read-bytes.ts';

const DAMAGED = 'A part of your vault was damaged on the disk';

/** Says to the person why a damaged database is still in use, and what they can do. */
export class UnmendedDamageError extends Error {
  readonly code = 'unmended_damage';
  /** It only lacks room, or a disk that can be read: once there is that, it can be mended. */
  readonly isWaiting: boolean;
  /** Perhaps nothing is damaged. */
  readonly isOfDisk: boolean;

  constructor(path: string, cause?: unknown) {
    const isFull = isDiskFull(cause);
    const isOfDisk = cause instanceof UnreadableDiskError;
    const megabytes = Math.max(1, Math.ceil(missingRoom(path) / 1e6)).toLocaleString('en');
    super(
      isFull
        ? `${DAMAGED}, and there is no room to mend it. Your papers are still there. Free ${megabytes} MB more on that disk: then it is mended.`
        : isOfDisk
          ? cause.message
          : `${DAMAGED} and could not be mended. Your papers are still there. Quit Korvano and start it again.`,
      { cause },
    );
    this.isWaiting = isFull || isOfDisk;
    this.isOfDisk = isOfDisk;
  }
}

/** How many bytes are missing to build another database beside this one. */
export function missingRoom(path: string): number {
  const sizes = [path, ...sidecarPathsFor(path)].map(
    (file) => statSync(file, { throwIfNoEntry: false })?.size ?? 0,
  );
  const { bavail, bsize } = statfsSync(dirname(path));
  return Math.max(0, sizes.reduce((sum, size) => sum + size, 0) - bavail * bsize);
}
