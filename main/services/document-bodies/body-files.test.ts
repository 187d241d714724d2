import { existsSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { changeBodies } from './body-files.ts';

it.each([
  ['goes with a commit that failed', 'SQLITE_FULL', false],
  // Its row stands in the database's log: the next start finds it after a crash, and judges the file by its note.
  ['stays with its note where only the disk failed to keep the commit', 'SQLITE_IOERR_FSYNC', true],
])('a new file %s', (_what, code, stays) => {
  const root = mkdtempSync(join(tmpdir(), 'korvano-bodies-'));
  onTestFinished(() => rmSync(root, { recursive: true }));
  mkdirSync(join(root, 'vault'));
  const path = join(root, 'vault', 'a.txt.enc');
  const commit = () => {
    writeFileSync(path, 'sealed');
    throw Object.assign(new Error('disk I/O error'), { code });
  };
  expect(() => changeBodies({ newPaths: [path] }, commit, () => false)).toThrow('disk I/O error');
  expect([existsSync(path), existsSync(join(root, '.without-row', 'a.txt.enc'))]).toEqual([stays, stays]);
});
