import { randomBytes } from 'node:crypto';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

/** Begins the names of all finished backups. */
export const BACKUP_PREFIX = 'korvano-backup-';
/** Begins the hidden name of a folder backup until it is whole. */
export const PARTIAL_BACKUP_PREFIX = '.korvano-backup-partial-';
export const ARCHIVE_EXTENSION = 'kvbak';

/** The local time as YYYYMMDD-HHMMSS. */
export function getTimestampToken(time = new Date()): string {
  const digits = (value: number, length = 2) => String(value).padStart(length, '0');
  const day = [digits(time.getFullYear(), 4), digits(time.getMonth() + 1), digits(time.getDate())];
  return `${day.join('')}-${[time.getHours(), time.getMinutes(), time.getSeconds()].map((part) => digits(part)).join('')}`;
}

export const randomDigits = (bytes: number): string => randomBytes(bytes).toString('hex');

/** The name in the folder, or with `-2`, `-3` and so on behind it the first that is free. */
export function unusedBackupPath(folder: string, name: string, extension = ''): string {
  for (let number = 1; ; number++) {
    const path = join(folder, `${name}${number === 1 ? '' : `-${number}`}${extension}`);
    if (!existsSync(path)) return path;
  }
}
