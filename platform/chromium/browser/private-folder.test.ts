import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { findRuntimeFolders, withTemporaryFolder } from './private-folder.ts';

test('a place that cannot be written is left for the next, and others still look there for a run', () => {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-places-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const places = ['full', 'spare', 'unused'].map((name) => join(folder, name));
  for (const place of places) mkdirSync(place);
  const [full, spare] = places.map((place) => join(place, `korvano-${process.getuid?.()}`));
  // Where a folder stands no file can be written, whoever tries.
  mkdirSync(join(full ?? '', `room-${process.pid}`), { recursive: true, mode: 0o700 });

  const found = findRuntimeFolders('korvano', places);

  expect(found).toEqual({ runtimeFolder: spare, otherRuntimeFolders: [full] });
});

test('the runtime folder is named as the temporary one only where the usual place cannot be used', () => {
  const environment = { LANG: 'en' };
  expect(withTemporaryFolder(environment, '/run/own')).toBe(environment);
  expect(withTemporaryFolder(environment, '/run/own', '/nowhere')).toEqual({
    LANG: 'en',
    TMPDIR: '/run/own',
  });
});
