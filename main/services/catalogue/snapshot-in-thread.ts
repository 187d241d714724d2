import type { DeliveryOptions } from '../../store/catalog/catalog-delivery-service.ts';
import { type VaultAccess, vaultThread } from '../vault-thread.ts';
import type { SnapshotTasks } from './snapshot-tasks.ts';

/** A phone that is being set up asks once. */
const IDLE_MS = 10_000;

/** Reads snapshots of the catalogue by a thread: in a large vault that takes seconds. One thread serves every unlock. */
export function snapshotInThread(access: VaultAccess): DeliveryOptions['readSnapshot'] {
  const thread = vaultThread<SnapshotTasks>('catalog-snapshot-worker', IDLE_MS, access);
  return async (snapshotId) => {
    const vaultKey = Uint8Array.from(access.authService.getVaultKeyOrThrow());
    try {
      return await thread.run('snapshot', { snapshotId, vaultKey });
    } finally {
      vaultKey.fill(0);
    }
  };
}
