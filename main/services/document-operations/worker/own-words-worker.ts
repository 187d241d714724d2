import { parentPort, workerData } from 'node:worker_threads';
import { OwnWords } from './own-words.ts';
import type { PageFile } from './page-threads.ts';

// A thread that reads the words of one file, page by page. It tells first how many pages there are.

if (!parentPort) throw new Error('This file runs in a thread of its own.');
const port = parentPort;
const { bytes, password } = workerData as PageFile;
const words = await OwnWords.open(bytes, password);

port.on('message', (pageNumber: number) => void read(pageNumber));
port.postMessage(words.pageCount);

async function read(pageNumber: number): Promise<void> {
  port.postMessage(await words.read(pageNumber));
}
