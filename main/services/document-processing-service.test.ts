/*
 * Takes whole documents through `DocumentProcessingService`, from their bytes to the text, with
 * real reading processes and the platform's recogniser. The setup renders one page to a picture,
 * which the scan and photograph cases then alter or embed. Its temporary folder also receives the
 * recogniser's input files, so that the tests can look there for copies left behind. Later cases
 * cover mixed and protected PDFs, files that are refused, stopping, the load on the main thread,
 * and a vision model replaced by a stub.
 */
import { readFileSync } from 'node:fs';
import { mkdtemp, readdir, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest';
import { watchTurns } from '../../bench/watch-turns.ts';
import type { VisionOcrEngine } from './document-parsing/ocr-engines.ts';
import {
  makeLines,
  makePdf,
  makeScanPdf,
  scanPicture,
  textPage,
} from './document-parsing/testing/make-documents.ts';
import { DocumentProcessingService } from './document-processing-service.ts';
import { NativeOcrService } from './native-ocr/native-ocr-service.ts';
import { OwnedProcessRegistry } from './system-state/owned-process-registry.ts';

const LINES = ['Certificate of residence', 'Policy Number: 592 88', 'Issued to Anna Berg in Offenbach'];
/**
 * Drawn column by column: both labels, then both values. In drawing order `Holder` would follow
 * `Policy Number`; the expected text instead pairs what shares a `y`, so 100 gives the policy line
 * and 120 the holder line.
 */
const FORM = [
  { text: 'Policy Number', x: 60, y: 100 },
  { text: 'Holder', x: 60, y: 120 },
  { text: 'PN 592-88', x: 260, y: 100 },
  { text: 'Anna Berg', x: 260, y: 120 },
];

const fixture = (name: string) => readFileSync(`tests/fixtures/documents/${name}`);
const text = (content: string) => new TextEncoder().encode(content);

let folder: string;
let service: DocumentProcessingService;
/** A page as a printer gives it. */
let printed: Buffer;

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'reading-'));
  const nativeOcrService = new NativeOcrService({ tempDir: join(folder, 'inputs') });
  service = new DocumentProcessingService({ nativeOcrService });
  const inputPath = join(folder, 'page.pdf');
  // The renderer takes a path, so the page has to be a file first. The letters are set at size 18,
  // and `y` is tripled to keep the lines apart: one at 40 would move to 120.
  await writeFile(
    inputPath,
    await makePdf([textPage(LINES).map((line) => ({ ...line, size: 18, y: line.y * 3 }))]),
  );
  const { pages } = await nativeOcrService.renderPdfPages({ inputPath, outputDir: join(folder, 'pages') });
  printed = readFileSync(pages[0]!.path);
});
afterAll(() => rm(folder, { recursive: true }));

describe('every kind of document gives its text', () => {
  // A row holds a name, an extension, a maker of the bytes, the expected source type and a piece
  // of the expected text. The makers are functions because `printed` is still unset while the
  // table is built; `beforeAll` fills it before they are called. The spellings `.XLSX` and ` csv `
  // also check that a leading dot, capitals and surrounding blanks make no difference.
  it.each<[string, string, () => Uint8Array | Promise<Uint8Array>, string, string]>([
    [
      'a Word file',
      'docx',
      () => fixture('tenancy.docx'),
      'gateway_docx',
      '| Reference number | TA-2026/118 |',
    ],
    [
      'a spreadsheet',
      '.XLSX',
      () => fixture('bills.xlsx'),
      'gateway_xlsx',
      '| 2026-01-05 | Electricity, winter | 84.5 |',
    ],
    [
      'a table as text',
      ' csv ',
      () => text('Name,Sum\n"Berg, Anna","1 ""net"""\n'),
      'gateway_csv',
      '| Berg, Anna | 1 "net" |',
    ],
    [
      'a web page',
      'htm',
      () => text('<h1>Bill</h1><script>no()</script><p>Sum &amp; tax: 12</p>'),
      'gateway_html',
      '# Bill\n\nSum & tax: 12',
    ],
    ['a text', 'txt', () => text('\uFEFFRoom: 7  \r\n\r\n\r\n\r\nEnd'), 'gateway_text', 'Room: 7\n\nEnd'],
    [
      'a digital PDF',
      'pdf',
      () => fixture('certificate.pdf'),
      'gateway_pdf_text',
      'the first premium was paid.',
    ],
    [
      'a form drawn column by column',
      'pdf',
      () => makePdf([FORM]),
      'gateway_pdf_text',
      'Policy Number  PN 592-88\nHolder  Anna Berg',
    ],
    [
      'a scan',
      'pdf',
      async () => makeScanPdf([await scanPicture(printed, { noise: 15 })]),
      'native_ocr_pdf',
      'Issued to Anna Berg in Offenbach',
    ],
    [
      'a photograph that lies upside down',
      'jpg',
      () => scanPicture(printed, { turned: 177 }),
      'native_ocr_image',
      'to Anna Berg in Offenbach',
    ],
    [
      'a photograph without its end',
      'jpg',
      async () => (await scanPicture(printed, {})).subarray(0, -2),
      'native_ocr_image',
      'Issued to Anna Berg in Offenbach',
    ],
    [
      'a grainy photograph of few words',
      'jpg',
      () => scanPicture(printed, { noise: 6 }),
      'native_ocr_image',
      'Issued to Anna Berg in Offenbach',
    ],
  ])('%s', async (_name, extension, make, sourceType, expected) => {
    const result = await service.process({ extension, plaintext: await make() });
    // A piece of the text is enough, but it has to match exactly. In the `txt` row the two blanks
    // after `Room: 7` must go, and four line breaks must shrink to two, which leaves one empty
    // line before `End`.
    expect(result.rawText).toContain(expected);
    expect(result.sourceType).toBe(sourceType);
    expect(result.readerOutputs[0]).toMatchObject({ role: 'primary', fullText: result.rawText });
  });

  // Looks at the folder that the readings above have used, so it has to stay behind them. Run
  // alone, it would say nothing about them.
  it('and no decrypted copy stays behind', async () => {
    expect(await readdir(join(folder, 'inputs'))).toEqual([]);
  });
});

it('reads each page of a mixed PDF by the reader that it needs', async () => {
  const digital = textPage(makeLines(1, 5));
  // This text does not match the picture it is put with. Finding text on a page must therefore not
  // be enough to skip recognition: the words of the picture have to appear in the result, and
  // these must not.
  const hidden = textPage(['This is what a poor scanner took the page for']);
  const scan = await makeScanPdf([printed], [hidden]);
  const registry = new OwnedProcessRegistry();
  // The spy still calls the real method, so the registry keeps its entries and the empty snapshot
  // below means that they were removed again.
  const register = vi.spyOn(registry, 'register');
  const nativeOcrService = new NativeOcrService({ tempDir: join(folder, 'inputs') });
  const counted = new DocumentProcessingService({ nativeOcrService, ownedProcessRegistry: registry });
  const result = await counted.process({
    extension: 'pdf',
    plaintext: await joinPdfs(await makePdf([digital]), scan),
  });
  // One reader and one recogniser: the digital page started no recogniser of its own. The order
  // holds because the reading process is registered before it gets its job.
  expect(register.mock.calls.map(([{ kind }]) => kind)).toEqual(['reader', 'recogniser']);
  expect(registry.snapshot()).toEqual([]);
  expect(result.rawText).toContain(digital[0]!.text);
  expect(result.rawText).toContain('Issued to Anna Berg');
  expect(result.rawText).not.toContain('poor scanner');
  // The two lists divide the document: page 1 has a text layer, page 2 was recognised, and neither
  // turns up in both.
  expect(result.textLayer?.pages.map((page) => page.pageNumber)).toEqual([1]);
  expect(result.ocr?.pages.map((page) => page.pageNumber)).toEqual([2]);
});

it('opens a protected PDF with its password only', async () => {
  // Parentheses delimit strings in PDF syntax, so a password that contains them also shows whether
  // they survive the way into the file and back.
  const plaintext = await makePdf([FORM], { password: 'se(cr)et' });
  const read = (documentPassword?: string) =>
    service.process({ extension: 'pdf', plaintext, documentPassword: documentPassword ?? null });
  await expect(read()).rejects.toMatchObject({
    code: 'document_password_required',
    message: 'This document is password protected. Enter the document password to read it.',
  });
  await expect(read('wrong')).rejects.toMatchObject({ code: 'document_password_incorrect' });
  expect((await read('se(cr)et')).rawText).toContain('Anna Berg');
  expect(
    await service.verifyDocumentAccess({ extension: 'pdf', plaintext, documentPassword: 'se(cr)et' }),
  ).toMatchObject({
    route: 'visual_scanned',
    pdf: { pageCount: 1 },
  });
});

// The rows fail at different points: an unsupported extension, a missing one, which the message
// calls `unknown`, an empty payload, and two files whose content does not fit their extension. For
// these last two just the start of the message is compared.
it.each([
  [
    'gif',
    text('GIF89a'),
    'unsupported_format',
    'Unsupported file extension for processing: .gif. Supported formats: .pdf, .png,',
  ],
  ['', text('x'), 'unsupported_format', 'Unsupported file extension for processing: unknown.'],
  ['txt', text(''), 'invalid_input', 'Processing payload is empty or invalid.'],
  ['docx', text('no archive'), 'document_reader_failed', 'Document reading failed: '],
  ['pdf', text('no document'), 'document_reader_failed', 'Document reading failed: '],
])('a file "%s" that cannot be read fails with a code', async (extension, plaintext, code, message) => {
  await expect(service.process({ extension, plaintext })).rejects.toMatchObject({
    code,
    message: expect.stringContaining(message) as string,
  });
});

it('a reading that is stopped ends its programs and leaves nothing readable', async () => {
  const tempDir = join(folder, 'stopped');
  const helperPath = join(folder, 'helper');
  // The script sleeps for 30 seconds and gives no result, so the reading is still waiting for it
  // when the stop comes. Mode `0o755` makes it executable.
  await writeFile(helperPath, '#!/bin/sh\nsleep 30\n', { mode: 0o755 });
  const nativeOcrService = new NativeOcrService({ platform: 'darwin', helperPath, tempDir });
  const stopping = new AbortController();
  const reading = new DocumentProcessingService({ nativeOcrService }).process({
    extension: 'jpg',
    plaintext: printed,
    signal: stopping.signal,
  });
  // One entry means that the input file has been written. A stop before that would prove nothing
  // about its removal. As long as the folder does not exist `readdir` rejects, and `waitFor` tries
  // that again too.
  await vi.waitFor(async () => expect(await readdir(tempDir)).toHaveLength(1), { timeout: 10_000 });
  stopping.abort();
  await expect(reading).rejects.toMatchObject({ code: 'processing_cancelled' });
  // Checked without any waiting: the file must already be gone when the caller learns that the
  // reading was stopped.
  expect(await readdir(tempDir)).toEqual([]);
});

it('leaves the main thread free while a long PDF is read', async () => {
  const plaintext = await makePdf(Array.from({ length: 200 }, (_, page) => textPage(makeLines(page))));
  const read = async () => {
    const result = await service.process({ extension: 'pdf', plaintext });
    expect(result.textLayer?.pages).toHaveLength(200);
    // `toBe` asks for the same array, not an equal one. A list that stands in two places crosses
    // between the processes once and is put back in both, which spares the main thread a second
    // copy of 200 pages.
    expect(result.readerOutputs[1]?.pages).toBe(result.textLayer?.pages);
  };
  // A busy computer holds the thread up now and then; a block of the reading's own comes each time.
  await vi.waitFor(async () => {
    // The allowed block grows with the whole run but never falls below 50 ms. A run of 2400 ms is
    // held to 50, since 2400 / 60 is just 40; one of 6000 ms may block for 100.
    const { longest, total } = await watchTurns(read);
    // Where all of it takes longer than two or three seconds, so does each part.
    expect(longest).toBeLessThan(Math.max(50, total / 60));
  }, 90_000);
});

describe('with the vision model', () => {
  // A vision service that reports itself ready and leaves the recognition to the test. It runs in
  // this process, and the reading process reaches it by messages, so `read` can use the caller's
  // buffer and callbacks directly.
  const readPages = (read: VisionOcrEngine['recognize']): DocumentProcessingService =>
    new DocumentProcessingService({
      qwenVisionOcrService: {
        getReadiness: () => ({
          ready: true,
          supported: true,
          provider: 'qwen3.5_vision_ocr',
          startupIssue: null,
        }),
        recognize: read,
      },
    });

  it('asks it for the scanned pages, and tells which one is read', async () => {
    const plaintext = await joinPdfs(
      await makePdf([textPage(makeLines(3, 5))]),
      await makeScanPdf([printed, printed]),
    );
    const progress: string[] = [];
    const reading = readPages(async ({ pageNumbers = [], onPageProgress, buffer }) => {
      // The service gets the caller's own bytes, not a copy sent back by the reading process.
      expect(buffer).toBe(plaintext);
      await onPageProgress?.(1, pageNumbers.length);
      return {
        rawText: 'unused',
        pages: pageNumbers.map((pageNumber) => ({ pageNumber, text: `Seen on page ${pageNumber}` })),
        pageCount: 3,
        confidence: 0.72,
        sourceType: 'qwen_vision_ocr_pdf',
        provider: 'qwen3.5_vision_ocr',
        model: 'model.gguf',
        fieldPairs: [{ label: 'Colour', value: 'Blue' }],
        truncated: false,
        warnings: [],
      };
    });
    const result = await reading.process({
      extension: 'pdf',
      plaintext,
      onPageProgress: (page, pageCount) => progress.push(`${page} of ${pageCount}`),
    });
    // Progress counts the pages asked for, not those of the document: pages 2 and 3 of three are
    // scans, so the first of them is `1 of 2`.
    expect(progress).toEqual(['1 of 2']);
    // The end of the text is built from the stub's `pages`, in page order with an empty line
    // between them; its `rawText` does not follow.
    expect(result.rawText).toMatch(/Seen on page 2\n\nSeen on page 3$/);
    expect(result).toMatchObject({
      sourceType: 'gateway_pdf_text_plus_layout_ocr',
      visionModel: 'model.gguf',
    });
    expect(result.fieldPairs).toContainEqual({ label: 'Colour', value: 'Blue', source: 'vision_schema' });
  });

  it.each(['processing_cancelled', 'processing_interrupted'])(
    'ends unchanged when it is stopped by %s',
    async (code) => {
      // Thrown by the progress callback, this error passes through the vision service, crosses to
      // the reading process as a record and comes back the same way. Its code and message must
      // survive both crossings.
      const stopped = Object.assign(new Error('Stopped by the person.'), { code });
      const reading = readPages(async ({ onPageProgress }) => {
        await onPageProgress?.(1, 1);
        // Reached only if the rejected callback did not stop the recognition; the different
        // message then makes the test fail.
        throw new Error('The page was read all the same.');
      });
      await expect(
        reading.process({
          extension: 'jpg',
          plaintext: printed,
          onPageProgress: () => Promise.reject(stopped),
        }),
      ).rejects.toMatchObject({ code, message: 'Stopped by the person.' });
    },
  );
});

// The service counts as ready although it was given no vision model. The expected provider ties
// this test to a computer where Tesseract is the platform's recogniser.
it('says which recognisers are ready', async () => {
  expect(await service.getReadiness()).toMatchObject({
    ready: true,
    parserMode: 'gateway_primary',
    nativeOcr: { ready: true, provider: 'tesseract_ocr', startupIssue: null },
    qwenVisionOcr: { ready: false, startupIssue: 'Qwen vision OCR service is unavailable.' },
  });
  const withoutOcr = new DocumentProcessingService({ ocrFeatureFlags: { nativeOcr: false } });
  expect((await withoutOcr.getReadiness()).nativeOcr).toMatchObject({ ready: false, enabled: false });
});

async function joinPdfs(...pdfs: readonly Uint8Array[]): Promise<Uint8Array> {
  const { PDFDocument } = await import('@cantoo/pdf-lib');
  const joined = await PDFDocument.create();
  for (const pdf of pdfs) {
    const document = await PDFDocument.load(pdf);
    // A page must be copied into the joined document before it can be added, because pdf-lib
    // refuses pages of another one. The order of the arguments decides the page numbers that the
    // tests expect.
    for (const page of await joined.copyPages(document, document.getPageIndices())) joined.addPage(page);
  }
  return joined.save();
}
