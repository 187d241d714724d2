import { parentPort, workerData } from 'node:worker_threads';
import { createSqliteSnapshot } from '../../../store/db/database-snapshot.ts';
import type { SnapshotRequest } from './phone-snapshot.ts';

const { source, target, key } = workerData as SnapshotRequest;
try {
  createSqliteSnapshot(source, target, { encryptionKey: key, mobileSnapshot: true });
  parentPort?.postMessage(null);
} catch (error) {
  // The database's own errors don't survive the way out of a thread.
  parentPort?.postMessage((error as Error).message);
} finally {
  key.fill(0);
}
