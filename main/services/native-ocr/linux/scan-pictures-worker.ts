import { parentPort, workerData } from 'node:worker_threads';
import { openDocument } from '@korvano/shared/document-ops/pdf/open-document.ts';
import { pictureOfPage } from '@korvano/shared/document-ops/pdf/page-picture.ts';
import { MAX_PICTURE_PIXELS } from '../../document-parsing/pdf/picture-sizes.ts';
import type { ScanFile } from './scan-pictures.ts';

// A thread that takes the pictures out of one scan, and then has nothing more to do.

const { bytes, password, wanted } = workerData as ScanFile;
const document = await openDocument({ name: 'scan.pdf', bytes }, { password });
const pictures = document.getPages().map((page, index) => {
  const picture = wanted?.includes(index + 1) === false ? null : pictureOfPage(page);
  return picture && picture.width * picture.height <= MAX_PICTURE_PIXELS ? picture : null;
});
const memory = new Set(pictures.flatMap((picture) => (picture ? [picture.jpeg.buffer as ArrayBuffer] : [])));
parentPort?.postMessage(pictures, [...memory]);
