import { spawnSync } from 'node:child_process';
import inspector from 'node:inspector';
import { PRLIMIT } from '../config/system-tools.ts';

/**
 * Keeps the memory of this process, and of those that it starts, off the disk when one of them crashes: it holds the
 * vault's keys and the texts of documents. Only Linux writes such dumps by itself.
 */
export function forbidMemoryDumps(): void {
  // With one byte the system makes no dump at all; with none it may still hand one to a program that collects them.
  if (process.platform === 'linux') spawnSync(PRLIMIT, [`--pid=${process.pid}`, '--core=1:1']);
}

/** Any program of the person could otherwise open this process to a debugger, by the signal that Node listens to. */
export function refuseDebuggers(): void {
  process.on('SIGUSR1', () => {});
  if (inspector.url()) inspector.close();
}
