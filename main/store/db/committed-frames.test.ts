import { mkdtempSync, openSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, expect, test, vi } from 'vitest';
import { DATABASE_KEY } from '../testing/test-vault.ts';
import { countCommittedFrames } from './committed-frames.ts';
import { openDatabase } from './open-database.ts';

vi.mock('node:fs', async (importOriginal) => {
  const fileSystem = await importOriginal<typeof import('node:fs')>();
  return { ...fileSystem, openSync: vi.fn(fileSystem.openSync) };
});

const folder = mkdtempSync(join(tmpdir(), 'committed-frames-'));
afterEach(() => rmSync(folder, { recursive: true }));

test('as many frames of a log count as the database library finds in it', () => {
  const path = join(folder, 'vault.db');
  const log = `${path}-wal`;
  const db = openDatabase(path, DATABASE_KEY);
  const count = () => db.get<{ log: number }>('PRAGMA wal_checkpoint(NOOP)')?.log;
  const write = (length: number) => db.run('INSERT INTO notes VALUES (zeroblob(?))', length);
  db.execute('CREATE TABLE notes (text TEXT)');
  write(30_000);
  expect(countCommittedFrames(log)).toBe(count());

  // What is too large for the cache is in the log before it is taken back.
  db.pragma('cache_size = 2');
  expect(() =>
    db.transaction(() => {
      for (let note = 0; note < 20; note++) write(9_000);
      throw new Error('taken back');
    }),
  ).toThrow('taken back');
  expect(countCommittedFrames(log)).toBe(count());
  write(10);
  expect(countCommittedFrames(log)).toBe(count());

  // A new log takes the place of the old one frame by frame.
  db.pragma('wal_checkpoint(RESTART)');
  write(10);
  const frames = count();
  vi.mocked(openSync).mockImplementationOnce(() => {
    throw Object.assign(new Error('held by a virus scanner'), { code: 'EBUSY' });
  });
  expect(countCommittedFrames(log)).toBe(frames);
  const bytes = readFileSync(log);
  const torn = join(folder, 'torn');
  writeFileSync(torn, bytes.subarray(0, 32 + Number(frames) * (24 + 4096) - 1));
  expect([countCommittedFrames(torn), countCommittedFrames(join(folder, 'none'))]).toEqual([0, 0]);
  db.close();
});
