import { createDesktopCatalogCrypto } from '../../store/catalog/catalog-crypto.ts';
import { type PreparedSnapshot, prepareSnapshot } from '../../store/catalog/catalog-snapshot.ts';
import type { DatabaseHandle } from '../../store/db/database-handle.ts';
import { vaultIdFor } from '../../store/vault-identity.ts';
import type { TaskAnswers } from '../../workers/answer-tasks.ts';

export type SnapshotTasks = {
  readonly snapshot: {
    /** The key is the thread's own, which overwrites it. */
    readonly request: { readonly snapshotId: string; readonly vaultKey: Uint8Array };
    readonly answer: PreparedSnapshot | null;
  };
};

export function createSnapshotTasks(db: DatabaseHandle): TaskAnswers<SnapshotTasks> {
  return {
    snapshot: ({ snapshotId, vaultKey }) => {
      try {
        const catalogCrypto = createDesktopCatalogCrypto(vaultKey, vaultIdFor(db));
        return prepareSnapshot({ db, catalogCrypto }, snapshotId);
      } finally {
        vaultKey.fill(0);
      }
    },
  };
}
