import { parentPort, workerData } from 'node:worker_threads';
import type { PDFRawStream } from '@cantoo/pdf-lib';
import { openDocument } from '@korvano/shared/document-ops/pdf/open-document.ts';
import { isBrokenPicture } from './broken-picture.ts';
import { objectsDrawnBy } from './drawn-objects.ts';

// A thread that finds the pages of one PDF whose pictures break off, and then has nothing more to do.

export interface ScanToCheck {
  readonly bytes: Uint8Array;
  readonly password: string;
}

const { bytes, password } = workerData as ScanToCheck;
const document = await openDocument({ name: 'scan.pdf', bytes, password }, {});
const known = new Map<PDFRawStream, boolean>();
const brokenPages: number[] = [];
for (const [index, { node }] of document.getPages().entries())
  for (const object of objectsDrawnBy(node.Contents(), node.Resources())) {
    const isBroken = known.get(object) ?? (await isBrokenPicture(object.contents));
    known.set(object, isBroken);
    if (isBroken && brokenPages.at(-1) !== index + 1) brokenPages.push(index + 1);
  }
parentPort?.postMessage(brokenPages);
