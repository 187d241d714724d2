import { readFile } from 'node:fs/promises';
import { parentPort, workerData } from 'node:worker_threads';
import { getPdfDocument } from '../../document-parsing/pdf/open-pdf.ts';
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
  const document = await getPdfDocument(await readFile(path), { password });
  send({ pageCount: document.numPages });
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
