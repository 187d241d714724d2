import fs from 'node:fs';
import { syncBuiltinESMExports } from 'node:module';
import { rebuildDatabase } from '../db/damage/rebuild-database.ts';
import { rekeyOpenDatabase } from '../db/database-key.ts';
import { openDatabase } from '../db/open-database.ts';
import { DATABASE_KEY, insertDocument, NEW_DATABASE_KEY } from './test-vault.ts';

/**
 * A process that tests kill while it works on a database: `TASK PATH [STEP]`. With a step it kills itself
 * just before that many files have been renamed or deleted.
 */
const [task, path = '', step] = process.argv.slice(2);

function killBefore(fileChange: number): void {
  let left = fileChange;
  for (const name of ['renameSync', 'rmSync', 'linkSync'] as const) {
    const change = fs[name] as (...values: unknown[]) => void;
    fs[name] = ((...values: unknown[]) => {
      if (left-- === 0) process.kill(process.pid, 'SIGKILL');
      change(...values);
    }) as never;
  }
  syncBuiltinESMExports();
}

/** Says each document's id once it is committed, without end. */
function writeDocuments(): void {
  const db = openDatabase(path, DATABASE_KEY);
  for (let id = 0; ; id++) {
    insertDocument(db, String(id));
    fs.writeSync(1, `${id}\n`);
  }
}

if (step) killBefore(Number(step));
if (task === 'write') writeDocuments();
if (task === 'rebuild') rebuildDatabase(path, DATABASE_KEY);
if (task === 'encrypt') openDatabase(path, DATABASE_KEY).close();
if (task === 'rekey') rekeyOpenDatabase(openDatabase(path, DATABASE_KEY), NEW_DATABASE_KEY);
