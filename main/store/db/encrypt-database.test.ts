import { copyFileSync, mkdtempSync, readdirSync, readFileSync, readSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { initializeSchema } from '../schema/initialize-schema.ts';
import { DATABASE_KEY, insertDocument } from '../testing/test-vault.ts';
import { migrateToSQLCipher } from './encrypt-database.ts';
import { openDatabase } from './open-database.ts';
import { usingDatabase } from './using-database.ts';

vi.mock('node:fs', async (importOriginal) => {
  const fileSystem = await importOriginal<typeof import('node:fs')>();
  return { ...fileSystem, readSync: vi.fn(fileSystem.readSync) };
});

test('a plaintext database is encrypted with what its log holds, and only when the disk gives all of it', () => {
  const folder = mkdtempSync(join(tmpdir(), 'encrypt-database-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const path = join(folder, 'killed.db');
  usingDatabase(openDatabase(join(folder, 'korvano.db')), (db) => {
    initializeSchema(db);
    insertDocument(db, 'a');
    db.pragma('wal_checkpoint(TRUNCATE)');
    insertDocument(db, 'b');
    for (const end of ['', '-wal']) copyFileSync(`${db.path}${end}`, `${path}${end}`);
  });
  const files = () => readdirSync(folder).map((name) => [name, readFileSync(join(folder, name), 'latin1')]);
  const before = files();

  const read = vi.mocked(readSync);
  const real = read.getMockImplementation() as typeof readSync;
  read.mockImplementation(((file: number, bytes: Buffer, start: number, length: number, place: number) => {
    if (length > 2 ** 15) throw Object.assign(new Error('i/o error'), { code: 'EIO' });
    return real(file, bytes, start, length, place);
  }) as typeof readSync);
  expect(() => migrateToSQLCipher(path, DATABASE_KEY)).toThrow('The disk could not be read');
  expect(files()).toEqual(before);

  read.mockImplementation(real);
  migrateToSQLCipher(path, DATABASE_KEY);
  usingDatabase(openDatabase(path, DATABASE_KEY), (db) =>
    expect(db.column('SELECT id FROM documents ORDER BY id')).toEqual(['a', 'b']),
  );
  expect(readdirSync(folder)).toEqual(['killed.db', 'korvano.db']);
});
