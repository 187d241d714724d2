/*
 * Compares the application's reading of PDFs with the bare library work beneath it, and counts the
 * words that it gets wrong on scans. Digital pages are set against fetching their text through the
 * PDF library, scanned ones against drawing the pages and running Tesseract directly. Both go
 * through compare, which alternates the two sides and divides their best times. The scans are all
 * made from one set of drawn pages, to which differing faults are added, so a difference in wrong
 * words comes from the faults.
 */
import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { TESSERACT_PATHS } from '@korvano/main/config/system-tools.ts';
import { withPdfDocument } from '@korvano/main/services/document-parsing/pdf/open-pdf.ts';
import {
  makeLines,
  makePdf,
  makeScanPdf,
  type ScanFaults,
  scanPicture,
  textPage,
} from '@korvano/main/services/document-parsing/testing/make-documents.ts';
import { DocumentProcessingService } from '@korvano/main/services/document-processing-service.ts';
import { MetadataExtractionService } from '@korvano/main/services/metadata-extraction/metadata-extraction-service.ts';
import { isExecutableFile } from '@korvano/main/services/native-ocr/helper-files.ts';
import { picturePdfPage } from '@korvano/main/services/native-ocr/linux/pdf-pictures.ts';
import { toPgm } from '@korvano/main/services/native-ocr/linux/picture.ts';
import { NativeOcrService } from '@korvano/main/services/native-ocr/native-ocr-service.ts';
import { projectReaderSources } from '@korvano/shared/metadata/pipeline-contracts.ts';
import type { BenchResult } from './bench-result.ts';
import { timed } from './timed.ts';

const DIGITAL_PAGES = 200;
const SCANNED_PAGES = 10;

const SCANS: readonly { readonly name: string; readonly faults: ScanFaults }[] = [
  { name: 'clean', faults: {} },
  { name: 'noisy', faults: { noise: 28, blur: 0.8 } },
  { name: 'skewed', faults: { turned: 2.5, noise: 10 } },
];

/**
 * One OCR service is shared: the processing service reads with it, and drawPages uses it to turn
 * PDF pages into pictures.
 */
const nativeOcrService = new NativeOcrService();
const service = new DocumentProcessingService({ nativeOcrService });

/** What a whole reading costs beside the libraries that do its heaviest part, and how well scans are read. */
export async function run(): Promise<BenchResult[]> {
  const folder = await mkdtemp(join(tmpdir(), 'reading-bench-'));
  try {
    // The second measurement starts when the first has ended, so they do not compete for the
    // processor.
    return [...(await measureDigitalPdf()), ...(await measureScans(folder))];
  } finally {
    await rm(folder, { recursive: true });
  }
}

async function measureDigitalPdf(): Promise<BenchResult[]> {
  const pdf = await makePdf(Array.from({ length: DIGITAL_PAGES }, (_, page) => textPage(makeLines(page))));
  const ratio = await compare(
    4,
    () => service.process({ extension: '.pdf', plaintext: pdf }),
    () =>
      withPdfDocument(pdf, {}, async (document) => {
        // Pages are numbered from 1, so the last one is numPages itself. Each is cleaned up before
        // the next is fetched, which keeps 200 pages from piling up in memory.
        for (let pageNumber = 1; pageNumber <= document.numPages; pageNumber++) {
          const page = await document.getPage(pageNumber);
          await page.getTextContent();
          await page.getOperatorList();
          page.cleanup();
        }
      }),
  );
  const extractor = new MetadataExtractionService();
  // Here the other side fetches the text without the operators, so it is lighter than in the first
  // comparison, while the work also extracts the details from what was read.
  const toReady = await compare(
    4,
    async () => {
      const read = await service.process({ extension: '.pdf', plaintext: pdf, packsPages: true });
      await extractor.extract(read.rawText, {
        forceHeuristic: true,
        originalName: 'long.pdf',
        readerSources: projectReaderSources(read),
      });
    },
    () =>
      withPdfDocument(pdf, {}, async (document) => {
        for (let pageNumber = 1; pageNumber <= document.numPages; pageNumber++) {
          const page = await document.getPage(pageNumber);
          await page.getTextContent();
          page.cleanup();
        }
      }),
  );
  return [
    { name: `read a ${DIGITAL_PAGES}-page PDF / its text and operators alone`, ratio, limit: 1.5 },
    {
      name: `read a ${DIGITAL_PAGES}-page PDF and find its details / its text alone`,
      ratio: toReady,
      limit: 2,
    },
  ];
}

async function measureScans(folder: string): Promise<BenchResult[]> {
  const lines = Array.from({ length: SCANNED_PAGES }, (_, page) => makeLines(page));
  const pictures = await drawPages(await makePdf(lines.map(textPage)), folder);
  const results: BenchResult[] = [];
  for (const { name, faults } of SCANS) {
    // The pictures are treated one after another, which keeps the pages in order.
    const pages: Buffer[] = [];
    for (const picture of pictures) pages.push(await scanPicture(picture, faults));
    const scan = await makeScanPdf(pages);
    // The list is empty for the first kind of scan alone, so speed is measured once, on the clean
    // pages, and the other kinds add only their wrong words.
    if (results.length === 0)
      results.push({
        name: `read a ${SCANNED_PAGES}-page scan / drawing its pages and Tesseract alone`,
        ratio: await compare(
          2,
          () => service.process({ extension: '.pdf', plaintext: scan }),
          () => recognizeBarely(scan),
        ),
        limit: 1.2,
      });
    // compare gives back nothing but a ratio, so the text for counting takes a reading of its own.
    const { rawText } = await service.process({ extension: '.pdf', plaintext: scan });
    // The lines of all pages become one string with single spaces, the form in which
    // countWrongWords splits what it expects.
    const { wrong, total } = countWrongWords(lines.flat().join(' '), rawText);
    results.push({
      name: `wrong words on ${name} scans`,
      ratio: wrong / total,
      note: `${((100 * wrong) / total).toFixed(1)}% of ${total}`,
    });
  }
  return results;
}

/**
 * The renderer takes a path and leaves its pictures as files, so the PDF is first written to the
 * folder, which run removes at the end.
 */
async function drawPages(pdf: Uint8Array, folder: string): Promise<Buffer[]> {
  const inputPath = join(folder, 'pages.pdf');
  await writeFile(inputPath, pdf);
  const { pages } = await nativeOcrService.renderPdfPages({ inputPath, outputDir: join(folder, 'pages') });
  return pages.map((page) => readFileSync(page.path));
}

/** Each page is drawn and given to a Tesseract of its own, as many at once as there are cores. */
async function recognizeBarely(pdf: Uint8Array): Promise<void> {
  await withPdfDocument(pdf, {}, async (document) => {
    const running = new Set<Promise<unknown>>();
    for (let pageNumber = 1; pageNumber <= document.numPages; pageNumber++) {
      // With four cores, page 5 waits here until one of the first four is done. The set holds just
      // the unfinished readings, so its size is the number of running processes.
      if (running.size === availableParallelism()) await Promise.race(running);
      const picture = toPgm(await picturePdfPage(document, pageNumber));
      // The promise takes itself out of the set. Its callback runs later at the earliest, when the
      // constant already has its value.
      const reading = runTesseract(picture).finally(() => running.delete(reading));
      running.add(reading);
    }
    await Promise.all(running);
  });
}

function runTesseract(picture: Uint8Array): Promise<unknown> {
  const program = TESSERACT_PATHS.find(isExecutableFile);
  if (!program) throw new Error('This measurement needs Tesseract.');
  // One thread for each process, since there are already as many processes as cores. The given env
  // replaces the inherited one. The recognized text is dropped, as only the time matters.
  const tesseract = spawn(program, ['stdin', 'stdout'], {
    env: { OMP_THREAD_LIMIT: '1' },
    stdio: ['pipe', 'ignore', 'ignore'],
  });
  // Ending the input tells Tesseract that the picture is complete.
  tesseract.stdin.end(picture);
  return new Promise((resolve) => tesseract.on('close', resolve));
}

/** The words of the page that the reading lacks, wherever they stand. */
function countWrongWords(expected: string, read: string): { wrong: number; total: number } {
  // Counts how often each word was read, so that a repeated word must also be found repeatedly.
  // For "the bill the" against a reading of "the bill", the second "the" finds a count of 0, which
  // makes 1 wrong of 3. Words that the reading has in excess are not counted.
  const found = new Map<string, number>();
  for (const word of read.split(/\s+/)) found.set(word, (found.get(word) ?? 0) + 1);
  const words = expected.split(' ');
  let wrong = 0;
  for (const word of words) {
    const count = found.get(word) ?? 0;
    if (count === 0) wrong++;
    else found.set(word, count - 1);
  }
  return { wrong, total: words.length };
}

/** In turns, so that a busy moment of the machine meets both; the best round is the undisturbed one. */
async function compare(rounds: number, work: () => unknown, other: () => unknown): Promise<number> {
  // The two minima may come from different rounds: 300 ms and 250 ms give 1.2.
  let best = Number.POSITIVE_INFINITY;
  let bestOther = Number.POSITIVE_INFINITY;
  for (let round = 0; round < rounds; round++) {
    best = Math.min(best, await timed(work));
    bestOther = Math.min(bestOther, await timed(other));
  }
  return best / bestOther;
}
