import { mkdtempSync, readSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, expect, test, vi } from 'vitest';
import { DATABASE_KEY } from '../../testing/test-vault.ts';
import { openDatabase } from '../open-database.ts';
import { EncryptedPages } from './encrypted-pages.ts';

vi.mock('node:fs', async (importOriginal) => {
  const fileSystem = await importOriginal<typeof import('node:fs')>();
  return { ...fileSystem, readSync: vi.fn(fileSystem.readSync) };
});

const folder = mkdtempSync(join(tmpdir(), 'encrypted-pages-'));
afterEach(() => rmSync(folder, { recursive: true }));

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
  const original = vi.mocked(readSync).getMockImplementation() as typeof readSync;
  const failWhen = (fails: (call: number, length: unknown, position: unknown) => boolean) => {
    let call = 0;
    vi.mocked(readSync).mockImplementation(((...request: unknown[]) => {
      if (fails(++call, request[3], request[4])) throw Object.assign(new Error('i/o error'), { code: 'EIO' });
      return (original as (...given: unknown[]) => number)(...request);
    }) as typeof readSync);
  };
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
  db.close();
});
