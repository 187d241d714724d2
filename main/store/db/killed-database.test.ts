import { type ChildProcess, spawn } from 'node:child_process';
import {
  closeSync,
  copyFileSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  openSync,
  readdirSync,
  readFileSync,
  readSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { buildSync } from 'esbuild';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { initializeSchema } from '../schema/initialize-schema.ts';
import { DATABASE_KEY, insertDocument, NEW_DATABASE_KEY } from '../testing/test-vault.ts';
import { rebuildDatabase } from './damage/rebuild-database.ts';
import { quickCheck } from './database-key.ts';
import { createUnkeyedDatabaseHandle, openDatabase, unlockDatabaseHandle } from './open-database.ts';

const DOCUMENTS = 1500;
const MARKER = 'readable-marker-text';
/** Beside node_modules, where the program finds its packages. */
const PROGRAM = join(import.meta.dirname, '../../../.cache/tests/killed-process.mjs');

let folder: string;
beforeAll(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  folder = mkdtempSync(join(tmpdir(), 'killed-database-'));
  buildSync({
    entryPoints: [join(import.meta.dirname, '../testing/killed-process.ts')],
    outfile: PROGRAM,
    bundle: true,
    platform: 'node',
    format: 'esm',
    external: ['better-sqlite3-multiple-ciphers', '@node-rs/argon2'],
  });
  buildDatabase(join(folder, 'plaintext.db'));
  buildDatabase(join(folder, 'encrypted.db'), DATABASE_KEY);
});
afterAll(() => rmSync(folder, { recursive: true }));

function buildDatabase(path: string, key?: Uint8Array): void {
  const db = openDatabase(path, key);
  initializeSchema(db);
  db.transaction(() => {
    for (let id = 0; id < DOCUMENTS; id++) insertDocument(db, `d${id}`, { provider_name: MARKER });
  });
  db.close();
}

/** A copy of a database in a folder of its own. */
function copyOf(name: string, as: string): string {
  mkdirSync(join(folder, as));
  const path = join(folder, as, 'korvano.db');
  copyFileSync(join(folder, name), path);
  return path;
}

function start(...values: string[]): { child: ChildProcess; ended: Promise<unknown> } {
  const child = spawn(process.execPath, [PROGRAM, ...values], { stdio: ['ignore', 'pipe', 'ignore'] });
  return { child, ended: new Promise((resolve) => child.once('exit', (_, signal) => resolve(signal))) };
}

const killOnceThereIs = (file: string, delay: number, run: ReturnType<typeof start>) =>
  killOnce(() => existsSync(file), delay, run);

async function killOnce(isTime: () => boolean, delay: number, run: ReturnType<typeof start>): Promise<void> {
  while (!isTime() && run.child.exitCode === null) await wait(1);
  await wait(delay);
  run.child.kill('SIGKILL');
  await run.ended;
}

function secondPage(path: string): Buffer {
  const page = Buffer.alloc(4096);
  const file = openSync(path, 'r');
  readSync(file, page, 0, page.length, page.length);
  closeSync(file);
  return page;
}

function expectEncryptedAndWhole(path: string): void {
  const db = openDatabase(path, DATABASE_KEY);
  expect(db.value('SELECT COUNT(*) FROM documents WHERE provider_name = ?', MARKER)).toBe(DOCUMENTS);
  db.close();
  const files = readdirSync(join(path, '..'));
  expect(files.filter((file) => readFileSync(join(path, '..', file)).includes(MARKER))).toEqual([]);
}

test('killed before any step of an encryption, the database is whole at the next open', async () => {
  const survived = await Promise.all(
    Array.from({ length: 18 }, async (_, step) => {
      const path = copyOf('plaintext.db', `step-${step}`);
      const signal = await start('encrypt', path, String(step)).ended;
      expectEncryptedAndWhole(path);
      return signal === null;
    }),
  );
  // Some kill came at every step there is, and the last ones found nothing left to interrupt.
  expect([survived.at(0), survived.at(-1)]).toEqual([false, true]);
});

test('killed while rows are copied, the database is whole at the next open', async () => {
  for (const delay of [0, 10, 30, 60]) {
    const path = copyOf('plaintext.db', `copying-${delay}`);
    await killOnceThereIs(`${path}.encrypting`, delay, start('encrypt', path));
    expectEncryptedAndWhole(path);
  }
});

test('killed while pages are encrypted anew, one of the two keys opens the whole database', async () => {
  for (const delay of [0, 2, 5]) {
    const path = copyOf('encrypted.db', `rekey-${delay}`);
    await killOnceThereIs(`${path}-journal`, delay, start('rekey', path));
    const db = createUnkeyedDatabaseHandle(path);
    unlockDatabaseHandle(db, NEW_DATABASE_KEY, DATABASE_KEY);
    expect(db.value('SELECT COUNT(*) FROM documents')).toBe(DOCUMENTS);
    db.close();
  }
});

test('killed while pages encrypted anew take the place of the old ones, the old key opens the whole database', async () => {
  const path = copyOf('encrypted.db', 'rekey-writing');
  const db = openDatabase(path, DATABASE_KEY);
  // So much to write that the kill comes before its end.
  db.execute('CREATE TABLE filling AS SELECT randomblob(50000000)');
  db.close();
  const before = secondPage(path);
  await killOnce(() => !secondPage(path).equals(before), 0, start('rekey', path));
  expect(existsSync(`${path}-journal`)).toBe(true);

  const opened = createUnkeyedDatabaseHandle(path);
  // As while the keychain refuses the old key: nothing may be lost by trying.
  expect(() => unlockDatabaseHandle(opened, NEW_DATABASE_KEY)).toThrow('Nothing is lost.');
  expect(unlockDatabaseHandle(opened, NEW_DATABASE_KEY, DATABASE_KEY)).toBe(true);
  expect(opened.value('SELECT COUNT(*) FROM documents')).toBe(DOCUMENTS);
  expect(quickCheck(opened)).toBe('ok');
  opened.close();
});

test('killed before any step of a rebuild, the next open goes on with the old file or the new one', async () => {
  const survived = await Promise.all(
    Array.from({ length: 14 }, async (_, step) => {
      const path = copyOf('encrypted.db', `rebuild-${step}`);
      const bytes = readFileSync(path);
      bytes[bytes.length / 2] = Number(bytes[bytes.length / 2]) ^ 1;
      writeFileSync(path, bytes);
      const signal = await start('rebuild', path, String(step)).ended;
      const db = createUnkeyedDatabaseHandle(path);
      db.close();
      if (signal !== null) rebuildDatabase(path, DATABASE_KEY);
      expectEncryptedAndWhole(path);
      return signal === null;
    }),
  );
  expect([survived.at(0), survived.at(-1)]).toEqual([false, true]);
});

test('killed while writing, every committed document is there', async () => {
  const path = copyOf('encrypted.db', 'writing');
  const { child, ended } = start('write', path);
  let output = '';
  child.stdout?.on('data', (text) => {
    output += text;
    if (output.length > 2000) child.kill('SIGKILL');
  });
  await ended;
  const committed = output.split('\n').slice(0, -1);
  const db = openDatabase(path, DATABASE_KEY);
  expect(committed.length).toBeGreaterThan(100);
  expect(db.value("SELECT COUNT(*) FROM documents WHERE id NOT LIKE 'd%'")).toBeGreaterThanOrEqual(
    committed.length,
  );
  db.close();
});
