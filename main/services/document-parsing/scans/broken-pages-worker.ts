import { parentPort, workerData } from 'node:worker_threads';
import { PDFDict, PDFName, PDFRawStream } from '@cantoo/pdf-lib';
import { openDocument } from '@korvano/shared/document-ops/pdf/open-document.ts';
import { isBrokenPicture } from './broken-picture.ts';

// A thread that finds the pages of one PDF whose pictures break off, and then has nothing more to do.

const document = await openDocument({ name: 'scan.pdf', bytes: workerData as Uint8Array }, {});
const known = new Map<PDFRawStream, boolean>();
const brokenPages: number[] = [];
for (const [index, { node }] of document.getPages().entries()) {
  const objects = node.Resources()?.lookupMaybe(PDFName.of('XObject'), PDFDict);
  for (const key of objects?.keys() ?? []) {
    const picture = objects?.lookup(key);
    if (!(picture instanceof PDFRawStream)) continue;
    const isBroken = known.get(picture) ?? (await isBrokenPicture(picture.contents));
    known.set(picture, isBroken);
    if (isBroken && brokenPages.at(-1) !== index + 1) brokenPages.push(index + 1);
  }
}
parentPort?.postMessage(brokenPages);
