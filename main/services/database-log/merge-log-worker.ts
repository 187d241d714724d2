import { parentPort } from 'node:worker_threads';
import { mergeDatabaseLog } from '../../store/db/merge-database-log.ts';
import type { MergeRequest } from './merge-log-in-thread.ts';

parentPort?.on('message', ({ path, key, turn }: MergeRequest) => {
  try {
    mergeDatabaseLog(path, key, turn);
  } catch (error) {
    console.warn('[database] the log is merged later:', (error as Error)?.message);
  } finally {
    key.fill(0);
    parentPort?.postMessage('merged');
  }
});
