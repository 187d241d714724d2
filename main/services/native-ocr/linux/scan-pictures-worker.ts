import { parentPort, workerData } from 'node:worker_threads';
import { openDocument } from '@korvano/shared/document-ops/pdf/open-document.ts';
import { pictureOfPage } from '@korvano/shared/document-ops/pdf/page-picture.ts';
import type { ScanFile } from './scan-pictures.ts';

// A thread that takes the pictures out of one scan, and then has nothing more to do.

const { bytes, password, wanted } = workerData as ScanFile;
const document = await openDocument({ name: 'scan.pdf', bytes }, { password });
const pictures = document.getPages().map((page, index) => {
  // However large it is: it becomes smaller while it is unpacked.
  return wanted?.includes(index + 1) === false ? null : pictureOfPage(page);
});
const memory = new Set(pictures.flatMap((picture) => (picture ? [picture.jpeg.buffer as ArrayBuffer] : [])));
parentPort?.postMessage(pictures, [...memory]);
