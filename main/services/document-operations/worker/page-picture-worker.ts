import { parentPort, workerData } from 'node:worker_threads';
import { PdfPages } from './draw-pages.ts';
import type { PageFile } from './page-threads.ts';

// A thread that draws pages of one file. It tells first how many there are.

export interface DrawnFile extends PageFile {
  readonly longEdgePx: number;
}

export interface DrawnPage {
  readonly jpeg: Uint8Array;
  /** It stands as the page is shown. */
  readonly turn: 0;
}

const QUALITY = 94;

if (!parentPort) throw new Error('This file runs in a thread of its own.');
const port = parentPort;
const { bytes, password, longEdgePx } = workerData as DrawnFile;
const pages = await PdfPages.open({ name: 'document.pdf', bytes }, password);

port.on('message', (pageNumber: number) => void draw(pageNumber));
port.postMessage(pages.count);

async function draw(pageNumber: number): Promise<void> {
  const canvas = await pages.draw(pageNumber, longEdgePx);
  const jpeg = await canvas.encode('jpeg', QUALITY);
  // Its pixels would wait for a collector that doesn't know how many they are.
  canvas.width = 0;
  port.postMessage({ jpeg, turn: 0 } satisfies DrawnPage);
}
