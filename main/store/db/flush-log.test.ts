import { existsSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { flushLog } from './flush-log.ts';
import { openDatabase } from './open-database.ts';

test('the log is flushed while the database is in use, and is not missed once it has been merged', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'flush-log-'));
  const path = join(folder, 'vault.db');
  const key = new Uint8Array(32).fill(7);
  const db = openDatabase(path, key);
  db.transactionInPassing(() => db.execute('CREATE TABLE notes (text TEXT)'));
  expect(existsSync(`${path}-wal`)).toBe(true);
  await flushLog(path);
  // Other connections still see that it is in use.
  const other = openDatabase(path, key);
  db.run("INSERT INTO notes VALUES ('kept')");
  expect(other.value('SELECT text FROM notes')).toBe('kept');
  other.close();
  db.close();
  expect(existsSync(`${path}-wal`)).toBe(false);
  await flushLog(path);
  rmSync(folder, { recursive: true });
});
