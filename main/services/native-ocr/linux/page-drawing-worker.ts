/*
 * Serves one PDF in a worker thread: it opens the document once, tells its page count and largest
 * picture, then answers each page number with a grey picture and its skew, or with a failure.
 * Answers carry no page number, so the other side has to wait for one before it asks for the next.
 */
import { readFile } from 'node:fs/promises';
import { parentPort, workerData } from 'node:worker_threads';
import { getPdfDocument } from '../../document-parsing/pdf/open-pdf.ts';
import { readDrawing } from '../../document-parsing/pdf/page-kinds.ts';
import { largestPicture, MAX_PICTURE_PIXELS } from '../../document-parsing/pdf/picture-sizes.ts';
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
  const largest = largestPicture(bytes);
  // Sent before the promise resolves, so this is the first message even if a page number is
  // already waiting.
  send({ pageCount: document.numPages, largestPicture: largest });
  return { document, mayLackPictures: largest > MAX_PICTURE_PIXELS };
}

/**
 * Every drawing awaits this one promise, so the file is read and parsed once.
 */
const opened = openDocument();
opened.catch((error: unknown) => send({ failure: describeFailure(error) }));

port.on('message', (pageNumber: number) => void draw(pageNumber));

async function draw(pageNumber: number): Promise<void> {
  try {
    const { document, mayLackPictures } = await opened;
    // Without its picture it would pass for a blank page.
    if (mayLackPictures && (await readDrawing(await document.getPage(pageNumber))).lacksPicture)
      throw new Error('The picture of this page is too large to be read.');
    const picture = await measureSkew(await picturePdfPage(document, pageNumber));
    // The buffer is moved, not copied; the pixels can't be used here afterwards.
    send({ picture }, [picture.pixels.buffer as ArrayBuffer]);
  } catch (error) {
    send({ failure: describeFailure(error) });
  }
}
