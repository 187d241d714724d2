/*
 * Fills a vault with 50,000 documents and watches three long pieces of work for the longest time
 * they hold up the event loop: attaching a first catalogue, making a snapshot for a phone, and
 * attaching again after a reset fence was written. They share one store and one catalogue service
 * and must run in this order, since the snapshot asks for the catalogue which the first step
 * installed. Each longest block becomes a ratio to the time allowed for it.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { CatalogueService } from '@korvano/main/services/catalogue/catalogue-service.ts';
import { writeResetFence } from '@korvano/main/services/catalogue/reset-fence.ts';
import { mergeLogInThread } from '@korvano/main/services/database-log/merge-log-in-thread.ts';
import { VaultOnDisk } from '@korvano/main/services/testing/vault-on-disk.ts';
import { installedMeta } from '@korvano/main/store/catalog/catalog-context.ts';
import { DeviceClockService } from '@korvano/main/store/device-clock.ts';
import { insertDocument } from '@korvano/main/store/testing/test-vault.ts';
import type { BenchResult } from '../bench-result.ts';
import { watchTurns } from '../watch-turns.ts';

const DOCUMENTS = 50_000;
const FOLDERS = 500;
const DESKTOP = 'desktop';
/** What nobody feels. */
const LONGEST_BLOCK_MS = 50;
/** Once in the life of a vault. */
const LONGEST_INSTALL_BLOCK_MS = 250;

/** How long the window stands still while a large vault gets its catalogue, and while a phone gets all of it. */
export async function measureLargeVault(): Promise<BenchResult[]> {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-catalogue-'));
  const vault = new VaultOnDisk(folder);
  const { store, session } = vault;
  const endMerging = mergeLogInThread(store, () => session.vaultKey);
  try {
    // One transaction around everything spares a commit for each document.
    store.db.transaction(() => {
      const folders = Array.from({ length: FOLDERS }, (_, index) =>
        store.createFolder({ name: `Folder ${index}` }),
      );
      // The remainder spreads the documents evenly, 100 to a folder: document-501 lies in Folder
      // 1.
      for (let index = 0; index < DOCUMENTS; index += 1)
        insertDocument(store.db, `document-${index}`, { folder_id: folders[index % FOLDERS]?.id ?? null });
    });
    const deviceClock = new DeviceClockService(store.db, DESKTOP);
    const catalogue = new CatalogueService({
      appPaths: vault.paths,
      authService: session,
      documentStoreService: store,
      deviceClock,
      installId: DESKTOP,
      untilFirstScreen: async () => {},
    });
    const installing = await watchTurns(async () => {
      // The attaching is not awaited here; the measurement lasts until the store has its
      // catalogue.
      catalogue.attachCatalogue(session.getVaultKeyOrThrow());
      await untilTrue(() => store.catalog !== null);
    });

    // These can be read only now that the catalogue is installed; the phone's request has to name
    // them.
    const { vaultId, generation } = installedMeta(store.db);
    const request = {
      schemaVersion: 1,
      vaultId,
      authorityGeneration: generation,
      afterCommitSeq: '0',
      mode: 'snapshot',
    };
    const snapshot = await watchTurns(async () => {
      const answer = await catalogue.forPhones?.deliveryService.start('phone', request);
      // Without this a refused request would pass for a very quick snapshot.
      if (!answer || 'failure' in answer) throw new Error('No snapshot was made.');
    });
    writeResetFence(vault.paths, { cause: 'backup_restore' });
    const resetting = await watchTurns(async () => {
      catalogue.attachCatalogue(session.getVaultKeyOrThrow());
      await untilTrue(() => store.catalog !== null);
    });
    return [
      blockOf('giving 50,000 documents a catalogue', installing, LONGEST_INSTALL_BLOCK_MS),
      blockOf('a snapshot of them', snapshot, LONGEST_BLOCK_MS),
      blockOf('beginning their history anew', resetting, LONGEST_INSTALL_BLOCK_MS),
    ];
  } finally {
    // The merging uses both the store and the session's key, so it ends before either is closed.
    endMerging();
    session.lock();
    store.close();
    rmSync(folder, { recursive: true });
  }
}

/**
 * A longest block of 20 ms where 50 are allowed gives 0.4; anything above 1 is over the limit.
 */
function blockOf(
  work: string,
  { total, longest }: { total: number; longest: number },
  allowedMs: number,
): BenchResult {
  return {
    name: `${work}: longest block / ${allowedMs} ms`,
    ratio: longest / allowedMs,
    limit: 1,
    note: `${longest.toFixed(0)} ms of ${(total / 1000).toFixed(1)} s`,
  };
}

async function untilTrue(condition: () => boolean): Promise<void> {
  // Waiting on a timer gives the event loop back between two checks, so the awaited work can go on
  // and the polling does not itself count as a block.
  while (!condition()) await new Promise((next) => setTimeout(next, 5));
}
