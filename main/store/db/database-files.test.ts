import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { quarantineDatabaseSidecars, recoverInterruptedEncryption } from './database-files.ts';

const PLAINTEXT = 'SQLite format 3\0 and pages';
const ENCRYPTED = 'a random salt and encrypted pages';

let folder: string;
let path: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'database-files-'));
  path = join(folder, 'korvano.db');
});
afterEach(() => rmSync(folder, { recursive: true }));

function contents(): Record<string, string> {
  return Object.fromEntries(
    readdirSync(folder).map((name) => [
      name.slice('korvano.db'.length),
      readFileSync(join(folder, name), 'utf8'),
    ]),
  );
}

test.each([
  ['nothing to recover', { '': PLAINTEXT }, 'none', { '': PLAINTEXT }],
  [
    'killed between the renames',
    { '.pre-encryption-bak': PLAINTEXT, '.encrypting': ENCRYPTED },
    'restored',
    { '': PLAINTEXT, '.encrypting': ENCRYPTED },
  ],
  [
    'an empty database was made in that gap',
    { '': '', '-wal': '', '.pre-encryption-bak': PLAINTEXT },
    'restored',
    { '': PLAINTEXT },
  ],
  [
    'killed after the renames',
    { '': ENCRYPTED, '.pre-encryption-bak': PLAINTEXT },
    'removed-plaintext-copy',
    { '': ENCRYPTED },
  ],
  [
    'two plaintext files',
    { '': PLAINTEXT, '.pre-encryption-bak': PLAINTEXT },
    'none',
    { '': PLAINTEXT, '.pre-encryption-bak': PLAINTEXT },
  ],
  [
    'a copy that did not take its place',
    { '': ENCRYPTED, '.pre-encryption-bak': PLAINTEXT, '.encrypting': ENCRYPTED },
    'none',
    { '': ENCRYPTED, '.pre-encryption-bak': PLAINTEXT, '.encrypting': ENCRYPTED },
  ],
])('%s', (_, before, result, after) => {
  for (const [suffix, text] of Object.entries(before)) writeFileSync(path + suffix, text);
  expect(recoverInterruptedEncryption(path)).toBe(result);
  expect(contents()).toEqual(after);
});

test('sidecars are set aside all together or not at all', () => {
  writeFileSync(`${path}-wal`, 'log');
  writeFileSync(`${path}-journal`, 'journal');
  expect(quarantineDatabaseSidecars(path, 'x')).toEqual([
    { from: `${path}-wal`, to: `${path}-wal.unreadable-x`, bytes: 3 },
    { from: `${path}-journal`, to: `${path}-journal.unreadable-x`, bytes: 7 },
  ]);

  writeFileSync(`${path}-wal`, 'log');
  writeFileSync(`${path}-journal`, 'journal');
  expect(() => quarantineDatabaseSidecars(path, 'missing/folder')).toThrow(
    'Refusing to discard it, because it may hold committed transactions.',
  );
  expect(existsSync(`${path}-wal`)).toBe(true);
});
