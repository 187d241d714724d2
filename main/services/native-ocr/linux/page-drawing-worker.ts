import { readFile } from 'node:fs/promises';
import { parentPort, workerData } from 'node:worker_threads';
import { getPdfDocument } from '../../document-parsing/pdf/open-pdf.ts';
import { largestPicture } from '../../document-parsing/pdf/picture-sizes.ts';
import { describeFailure } from './helper-arguments.ts';
import type { DrawingAnswer, PdfFile } from './page-drawers.ts';
import { picturePdfPage } from './pdf-pictures.ts';
import { measureSkew } from './picture.ts';

if (!parentPort) throw new Error('This file runs in a thread of its own.');
const port = parentPort;
const { path, password } = workerData as PdfFile;
const send = (answer: DrawingAnswer, transferred: ArrayBuffer[] = []) =>
  port.postMessage(answer, transferred);

async function openDocument() {
  const bytes = await readFile(path);
  const document = await getPdfDocument(bytes, { password });
  send({ pageCount: document.numPages, largestPicture: largestPicture(bytes) });
  return document;
}

const opened = openDocument();
opened.catch((error: unknown) => send({ failure: describeFailure(error) }));

port.on('message', (pageNumber: number) => void draw(pageNumber));

async function draw(pageNumber: number): Promise<void> {
  try {
    const picture = await measureSkew(await picturePdfPage(await opened, pageNumber));
    send({ picture }, [picture.pixels.buffer as ArrayBuffer]);
  } catch (error) {
    send({ failure: describeFailure(error) });
  }
}
