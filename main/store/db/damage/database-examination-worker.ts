import { readFileSync } from 'node:fs';
import { DatabaseHandle } from '../database-handle.ts';
import { quickCheck } from '../database-key.ts';
import { usingDatabase } from '../using-database.ts';
import { EncryptedPages } from './encrypted-pages.ts';
import type { Examination } from './examine-database.ts';

// A process of its own, started for each examination by `examineDatabase`: the key comes in, and what was found goes out.

const INPUT = 0;

const path = String(process.argv[2]);
const pages = new EncryptedPages(path, readFileSync(INPUT), { mends: false });

/** From memory, where no disk can fail. */
function isDatabase(): boolean {
  const image = Buffer.concat([...pages.contents()]);
  return usingDatabase(new DatabaseHandle(path, { image }), (db) => quickCheck(db) === 'ok');
}

const isSound = pages.isIntact && isDatabase() && pages.isIntact;
const examination: Examination = { refused: pages.refused, isSound, hasOwnLog: pages.hasOwnLog };
process.stdout.write(JSON.stringify(examination));
