/*
 * Answers each message with what `readBeside` returns for its arguments.
 */
import { parentPort } from 'node:worker_threads';
import { readBeside } from '../readings/asked-beside.ts';

parentPort?.on('message', (papers: Parameters<typeof readBeside>) =>
  parentPort?.postMessage(readBeside(...papers)),
);
