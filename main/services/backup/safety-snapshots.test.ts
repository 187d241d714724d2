import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { AS_RESTORED_NOTE, siblingPath } from './root-siblings.ts';
import { listSafetySnapshots, nextSnapshotNumber, SNAPSHOT_COMPLETE_MARKER } from './safety-snapshots.ts';

test('the vault that was replaced last comes first, also after a clock that ran ahead', () => {
  const folder = mkdtempSync(join(tmpdir(), 'snapshots-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const root = join(folder, 'vault');
  const snapshots = [
    ['20260101-000000-aaaaaa', '2026-01-01T00:00:00.000Z'],
    ['20260201-000000-bbbbbb', '2026-02-01T00:00:00.000Z'],
    ['20290101-000000-cccccc', '2029-01-01T00:00:00.000Z\n1'],
    ['20260301-000000-dddddd', '2026-03-01T00:00:00.000Z\n2'],
  ] as const;
  for (const [id, marker] of snapshots) {
    const path = siblingPath(root, 'snapshot', id);
    mkdirSync(path, { recursive: true });
    writeFileSync(join(path, SNAPSHOT_COMPLETE_MARKER), marker);
  }
  expect(listSafetySnapshots(root).map(({ path }) => basename(path).slice(-6))).toEqual([
    'dddddd',
    'cccccc',
    'bbbbbb',
    'aaaaaa',
  ]);
  expect(listSafetySnapshots(root)[0]?.createdAt).toBe('2026-03-01T00:00:00.000Z');
  expect(nextSnapshotNumber(root)).toBe(3);

  // The person hears of one that is lost, and none is while there is a copy of a backup to remove.
  const lost = () => listSafetySnapshots(root).filter(({ goesNext }) => goesNext);
  expect(lost().map(({ path }) => basename(path).slice(-6))).toEqual(['aaaaaa']);
  writeFileSync(join(siblingPath(root, 'snapshot', snapshots[1][0]), AS_RESTORED_NOTE), '');
  expect(lost()).toEqual([]);
});
