import {
  appendFileSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  readSync,
  rmSync,
  truncateSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, expect, test, vi } from 'vitest';
import { DATABASE_KEY } from '../../testing/test-vault.ts';
import { isEncryptedDatabase } from '../database-files.ts';
import { openDatabase } from '../open-database.ts';
import { EncryptedPages } from './encrypted-pages.ts';
import { rebuildDatabase } from './rebuild-database.ts';

vi.mock('node:fs', async (importOriginal) => {
  const fileSystem = await importOriginal<typeof import('node:fs')>();
  return { ...fileSystem, readSync: vi.fn(fileSystem.readSync) };
});

const folder = mkdtempSync(join(tmpdir(), 'encrypted-pages-'));
const original = vi.mocked(readSync).getMockImplementation() as typeof readSync;
afterEach(() => {
  vi.useRealTimers();
  vi.mocked(readSync).mockImplementation(original);
});
afterAll(() => rmSync(folder, { recursive: true }));

function failWhen(fails: (call: number, length: unknown, position: unknown) => boolean): void {
  let call = 0;
  vi.mocked(readSync).mockImplementation(((...request: unknown[]) => {
    if (fails(++call, request[3], request[4])) throw Object.assign(new Error('i/o error'), { code: 'EIO' });
    return (original as (...given: unknown[]) => number)(...request);
  }) as typeof readSync);
}

test('what was committed last is read from a disk that fails at times, and past a spot of the log that stays unreadable', () => {
  const path = join(folder, 'vault.db');
  const db = openDatabase(path, DATABASE_KEY);
  db.execute('CREATE TABLE notes (text TEXT)');
  for (let note = 0; note < 30; note++) db.run('INSERT INTO notes VALUES (?)', `${note} `.repeat(900));
  const read = () => {
    const pages = new EncryptedPages(path, DATABASE_KEY);
    const contents = [...pages.contents()];
    pages.close();
    return contents;
  };
  const whole = read();
  failWhen((call) => call % 3 === 0);
  expect(read()).toEqual(whole);
  // The header of the log, and that of its third frame.
  for (const [size, spot] of [
    [32, 0],
    [24, 32 + 2 * (24 + 4096)],
  ]) {
    failWhen((_call, length, position) => length === size && position === spot);
    expect(read().at(-1)).toEqual(whole.at(-1));
  }

  // A change that was taken back as the disk failed to take its last frame.
  vi.mocked(readSync).mockImplementation(original);
  const log = readFileSync(`${path}-wal`);
  const frame = Buffer.from(log.subarray(-24 - 4096));
  frame.writeUInt32BE(99, 0);
  frame.writeUInt32BE(99, 4);
  for (const length of [24, 24 + 4096]) {
    appendFileSync(`${path}-wal`, frame.subarray(0, length));
    expect(read()).toEqual(whole);
    truncateSync(`${path}-wal`, log.length);
  }
  db.close();
});

test('while the disk may still give what it refuses nothing is built anew, and a spot that stays unreadable costs what it held', () => {
  const path = join(folder, 'worn.db');
  const db = openDatabase(path, DATABASE_KEY);
  db.execute('CREATE TABLE notes (text TEXT)');
  for (let note = 0; note < 30; note++) db.run('INSERT INTO notes VALUES (?)', `${note} `.repeat(900));
  db.close();
  const bytes = readFileSync(path);
  vi.useFakeTimers({ toFake: ['performance'] });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const files = () => readdirSync(folder).filter((name) => name.startsWith('worn'));
  const refuseAt = (page: number) => failWhen((_call, _length, position) => position === page * 4096);

  failWhen(() => true);
  expect(() => isEncryptedDatabase(path)).toThrow('The disk could not be read');
  for (const page of [5, 6]) {
    refuseAt(page);
    expect(() => rebuildDatabase(path, DATABASE_KEY)).toThrow('nothing in your vault was changed');
    vi.advanceTimersByTime(40_000);
  }
  expect([files(), readFileSync(path).equals(bytes)]).toEqual([['worn.db'], true]);
  vi.advanceTimersByTime(40_000);
  expect(rebuildDatabase(path, DATABASE_KEY)).toBe(true);
  expect(files()).toEqual(['worn.db', expect.stringContaining('damaged')]);
});
