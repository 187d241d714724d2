import { execFileSync } from 'node:child_process';

const TRY = `const db = new (require('better-sqlite3-multiple-ciphers'))(process.argv[1], { timeout: 0 });
  try { db.exec('BEGIN IMMEDIATE'); } catch (error) { console.log(error.code); }`;

/** Whether another process finds the database in use. Connections of this one know of each other without the file's locks. */
export function isLockedForOthers(path: string): boolean {
  return execFileSync(process.execPath, ['-e', TRY, path], { encoding: 'utf8' }).trim() === 'SQLITE_BUSY';
}
