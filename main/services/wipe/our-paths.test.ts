import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { newOperationId, siblingPath } from '../backup/root-siblings.ts';
import { wipedPaths } from './our-paths.ts';

it('names the vault first, then all that belongs to it, and nothing of anybody else', () => {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-wipe-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const root = join(folder, 'korvano');
  const snapshot = basename(siblingPath(root, 'snapshot', newOperationId()));
  // The process ended while it wrote the last one.
  const ours = [snapshot, 'korvano-adoption-staging', 'adoption-pairings.bin', 'sync-identity.bin.writing'];
  mkdirSync(root);
  for (const name of [...ours, 'korvano-notes.txt', 'essay.writing']) writeFileSync(join(folder, name), '');
  const [first, ...others] = wipedPaths({ ownsUserDataFolder: false }, root).map((path) => basename(path));
  expect(first).toBe('korvano');
  expect(others.sort()).toEqual(ours.sort());
  // A backup into a new folder there would go with it.
  expect(wipedPaths({ ownsUserDataFolder: true }, join(root, 'korvano'))).toContain(root);
});
