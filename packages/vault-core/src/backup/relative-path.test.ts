/*
 * Pins down which paths normalizeRelativePath accepts, how it spells them, and with which message
 * it refuses the others.
 */
import { expect, it } from 'vitest';
import { normalizeRelativePath } from './relative-path.ts';

// Three dots are an ordinary folder name, so that row comes back unchanged.
it.each([
  ['config\\korvano.db', 'config/korvano.db'],
  [' ./vault//a.pdf.enc ', 'vault/a.pdf.enc'],
  ['vault/.../a', 'vault/.../a'],
])('keeps %j as %j', (path, safe) => {
  expect(normalizeRelativePath(path)).toBe(safe);
});

// Messages quote the path with its backslashes already turned, so C:\Windows is refused as
// C:/Windows.
it.each([
  ['/etc/passwd', 'Backup contains an absolute path: /etc/passwd'],
  ['C:\\Windows', 'Backup contains an absolute path: C:/Windows'],
  ['c:notes', 'Backup contains an absolute path: c:notes'],
  ['a\\..\\..\\b', 'Backup contains a path that escapes the backup: a/../../b'],
  ['./C:/x', 'Backup contains an absolute or unsafe path: ./C:/x'],
  ['a/b:stream', 'Backup contains an absolute or unsafe path: a/b:stream'],
  ['a\0b', 'Backup contains an absolute or unsafe path'],
  ['./.', 'Backup contains a file with no path.'],
  ['  ', 'Backup contains a file with no path.'],
  [null, 'Backup contains a file with no path.'],
])('refuses %j', (path, message) => {
  // A string given to toThrow need only occur within the message, so the NUL row can stop before
  // the path.
  expect(() => normalizeRelativePath(path)).toThrow(message);
});
