import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { prepareSnapshot } from '../../store/catalog/catalog-snapshot.ts';
import { openTestCatalogue } from '../../store/catalog/testing/test-catalogue.ts';
import { VaultOnDisk } from '../testing/vault-on-disk.ts';
import { snapshotInThread } from './snapshot-in-thread.ts';

test('a thread reads the snapshot that the main process would, and none of a locked vault', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'snapshot-'));
  const { store, session } = new VaultOnDisk(folder);
  const { context, writer } = openTestCatalogue(store.db);
  onTestFinished(() => {
    writer.close();
    session.lock();
    store.close();
    rmSync(folder, { recursive: true });
  });
  writer.createFolder({ name: 'Häuser', parentFolderId: null });
  const readSnapshot = snapshotInThread({ authService: session, documentStoreService: store });

  const read = await readSnapshot('id');
  expect(Buffer.from(read?.bytes ?? []).toString()).toContain('"name":"Häuser"');
  const own = prepareSnapshot(context, 'id');
  expect([read?.highWater, read?.generation]).toEqual([own?.highWater, own?.generation]);
  expect(Buffer.compare(read?.bytes ?? Buffer.alloc(0), own?.bytes ?? Buffer.alloc(0))).toBe(0);

  session.lock();
  await expect(readSnapshot('id')).rejects.toThrow();
});
