import { once } from 'node:events';
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { availableParallelism, constants, setPriority } from 'node:os';
import { extname, join } from 'node:path';
import type { NativeOcrPage } from '@korvano/shared/metadata/records/reader-result.ts';
import { DOCUMENT_PASSWORD_ENV_KEY } from '../../document-parsing/document-password.ts';
import type { Picture } from './grey-picture.ts';
import { describeFailure, TIME_LIMIT_VARIABLE } from './helper-arguments.ts';
import { PageDrawers } from './page-drawers.ts';
import { countPictures, measureSkew, pictureOfPhoto, pictureOfScan } from './picture.ts';
import { type ReadPicture, recognizePicture } from './recognize-picture.ts';
import { findScanPictures } from './scan-pictures.ts';
import { chooseLanguages, readPicture } from './tesseract.ts';
import { averageConfidence } from './word-lines.ts';

// Recognises text:   korvano-tesseract-ocr FILE [--pages=1,3] [--corners]
// Draws PDF pages:   korvano-tesseract-ocr --render-pages FILE FOLDER LIMIT SELECTION
// Prints one JSON object. A document's password comes in the environment.

/** Kept back of the time limit, to hand over what is done. */
const RESERVED_SHARE = 0.05;
const RESERVED_MS = 2000;
const PARENT_CHECK_MS = 250;
const JPEG_QUALITY = 92;
/** Each takes some megabytes. */
const PAGES_AHEAD = 3;

async function main(args: readonly string[]): Promise<void> {
  endWithParent();
  // The signal that opens a debugger would show it the document.
  process.on('SIGUSR1', () => {});
  // An orderly exit would wait for threads that still draw pages which nobody wants any more.
  const answerWith = (answer: object) =>
    process.stdout.write(JSON.stringify(answer), () => process.kill(process.pid, 'SIGKILL'));
  // The person works on while documents are read.
  setPriority(constants.priority.PRIORITY_BELOW_NORMAL);
  try {
    const [mode = '', input = '', folder = '', limit, selection = ''] = args;
    const answer =
      mode === '--render-pages'
        ? await renderPages(input, folder, Number(limit) || 0, selection)
        : await recognize(mode, args.slice(1));
    answerWith({ ok: true, ...answer });
  } catch (error) {
    answerWith({ ok: false, error: describeFailure(error) });
  }
}

/** Nobody waits for the answer once the application is gone. The whole group ends, Tesseract included. */
function endWithParent(): void {
  const parent = process.ppid;
  setInterval(() => {
    if (process.ppid !== parent) process.kill(-process.pid, 'SIGKILL');
  }, PARENT_CHECK_MS).unref();
}

async function recognize(file: string, options: readonly string[]) {
  const pageList = options.map((option) => /^--pages=([\d,]+)$/.exec(option)?.[1]).find(Boolean);
  const wanted = pageList?.split(',').map(Number);
  const [languages, { pageCount, takePicture }] = await Promise.all([
    chooseLanguages(),
    extname(file) === '.pdf' ? openPdf(file, wanted) : openPhoto(file),
  ]);
  const withCorners = options.includes('--corners');
  const pageNumbers = listPages(pageCount).filter((page) => !wanted || wanted.includes(page));

  const deadline = AbortSignal.timeout(remainingTime());
  let failure: unknown;
  /** A page is there from its first look on, and grows better with the next ones. */
  const read = new Map<number, NativeOcrPage>();
  const keep = (page: NativeOcrPage) => void read.set(page.pageNumber, page);
  const reading = sideBySide(drawAhead(pageNumbers, takePicture), async ({ pageNumber, drawing }) => {
    if (deadline.aborted) return;
    try {
      const readAt: ReadPicture = (at, look, givenUp) =>
        readPicture(at, look, languages, givenUp ? AbortSignal.any([deadline, givenUp]) : deadline);
      keep(await recognizePicture(await drawing, pageNumber, readAt, { withCorners, keep }));
    } catch (error) {
      // The other pages are read all the same.
      failure ??= error;
    }
  });
  // On a busy computer the programs that are ended then take a while to be gone.
  await Promise.race([reading, once(deadline, 'abort')]);
  const pages = [...read.values()].sort((a, b) => a.pageNumber - b.pageNumber);
  if (pages.length === 0 && pageNumbers.length > 0)
    throw deadline.aborted || !failure
      ? new Error('The text could not be recognised in the time allowed.')
      : failure;
  return {
    rawText: pages
      .map((page) => page.text)
      .filter(Boolean)
      .join('\n\n'),
    pageCount,
    confidence: averageConfidence(pages.flatMap((page) => page.fragments)),
    pages,
    warnings: [],
  };
}

interface OpenFile {
  readonly pageCount: number;
  readonly takePicture: (pageNumber: number) => Promise<Picture>;
}

/** The pictures of a scan are read as they are; every other page is drawn. */
async function openPdf(path: string, wanted: readonly number[] | undefined): Promise<OpenFile> {
  const file = { path, password: documentPassword() };
  const scans = await findScanPictures(file, wanted);
  const isScan = scans.length > 0 && (wanted ?? listPages(scans.length)).every((page) => scans[page - 1]);
  let drawers = isScan ? undefined : PageDrawers.open(file);
  const opened = await drawers;
  const drawPage = async (pageNumber: number) => {
    drawers ??= PageDrawers.open(file);
    return (await drawers).draw(pageNumber);
  };
  return {
    pageCount: opened?.pageCount ?? scans.length,
    async takePicture(pageNumber) {
      const scan = scans[pageNumber - 1];
      const picture = scan && (await pictureOfScan(scan).catch(() => null));
      return picture ? measureSkew(picture) : drawPage(pageNumber);
    },
  };
}

async function openPhoto(file: string): Promise<OpenFile> {
  return {
    pageCount: await countPictures(file),
    takePicture: async (pageNumber) => measureSkew(await pictureOfPhoto(file, pageNumber)),
  };
}

async function renderPages(file: string, folder: string, limit: number, selection: string) {
  const { getPdfDocument } = await import('../../document-parsing/pdf/open-pdf.ts');
  const { drawPdfPage } = await import('./pdf-pictures.ts');
  const document = await getPdfDocument(await readFile(file), { password: documentPassword() });
  const pageCount = document.numPages;
  await mkdir(folder, { recursive: true, mode: 0o700 });
  const pages: { pageNumber: number; path: string }[] = [];
  for (const pageNumber of selectPages(pageCount, limit, selection)) {
    const { canvas } = await drawPdfPage(document, pageNumber);
    const path = join(folder, `page-${String(pageNumber).padStart(4, '0')}.jpg`);
    // Packing a scan without any loss takes longer than drawing it.
    await writeFile(path, await canvas.encode('jpeg', JPEG_QUALITY), { mode: 0o600 });
    pages.push({ pageNumber, path });
  }
  return { pageCount, pages };
}

/** The named pages; else every page of a short document, or its first and its last ones. */
function selectPages(pageCount: number, limit: number, selection: string): number[] {
  const pages = listPages(pageCount);
  const named = /^pages:([\d,]+)$/.exec(selection)?.[1]?.split(',').map(Number);
  if (named) return pages.filter((page) => named.includes(page));
  if (limit === 0 || pageCount <= limit) return pages;
  const [, first = limit, last = 0] = /^first-last:(\d+):(\d+)$/.exec(selection) ?? [];
  return pages.filter((page) => page <= Number(first) || page > pageCount - Number(last));
}

const listPages = (pageCount: number) => Array.from({ length: pageCount }, (_, index) => index + 1);

const documentPassword = () => process.env[DOCUMENT_PASSWORD_ENV_KEY] ?? '';

function remainingTime(): number {
  const limit = Number(process.env[TIME_LIMIT_VARIABLE]) || 2 ** 31 - 1;
  const reserved = Math.max(RESERVED_MS, limit * RESERVED_SHARE);
  return Math.max(0, Math.round(limit - reserved - performance.now()));
}

/** The pages in order, a few of them drawn before they are asked for: reading never waits for a picture. */
function* drawAhead(pageNumbers: readonly number[], takePicture: OpenFile['takePicture']) {
  const drawings: { readonly pageNumber: number; readonly drawing: Promise<Picture> }[] = [];
  for (const [index] of pageNumbers.entries()) {
    for (const pageNumber of pageNumbers.slice(index + drawings.length, index + 1 + PAGES_AHEAD)) {
      const drawing = takePicture(pageNumber);
      drawing.catch(() => {});
      drawings.push({ pageNumber, drawing });
    }
    const next = drawings.shift();
    if (next) yield next;
  }
}

/** Works on as many items at once as there are cores. */
async function sideBySide<Item>(items: Iterable<Item>, work: (item: Item) => Promise<void>): Promise<void> {
  const waiting = items[Symbol.iterator]();
  const worker = async () => {
    for (let next = waiting.next(); !next.done; next = waiting.next()) await work(next.value);
  };
  await Promise.all(Array.from({ length: availableParallelism() }, worker));
}

await main(process.argv.slice(2));
