/*
 * Times merging, compressing and editing a form through `ToolProcesses`, and sets the first two
 * against bare programs that do the same work. The form has no such counterpart: a long one is
 * compared with a short one. The three measurements share one `ToolProcesses` and one temporary
 * folder and run in sequence, so none competes with another for the cores. Each gives a ratio with
 * its limit, and lower is better.
 */
import { execFile } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import type { ToolFile } from '@korvano/shared/document-ops/tool-file.ts';
import sharp from 'sharp';
import { ToolProcesses } from '../main/services/document-operations/tool-processes.ts';
import { resolveNativeOcrOptions } from '../main/services/native-ocr/native-ocr-options.ts';
import { LETTER, makeScan } from '../tests/documents/make-scan.ts';
import { writePdf } from '../tests/documents/write-pdf.ts';
import type { BenchResult } from './bench-result.ts';
import { timed } from './timed.ts';

const MERGED_FILES = 100;
const MERGE_ROUNDS = 4;
const SCANNED_PAGES = 50;
const FORM_PAGES = 100;
const FIELDS_ON_PAGE = 50;
const FORM_ROUNDS = 3;
/**
 * Rejects when the program cannot be started or exits with another code than 0, which ends the
 * measurement. The name is taken by this, so `measure` is exported as `run` instead.
 */
const run = promisify(execFile);

/** What the tools for papers take, beside the bare libraries and programs that do their work. */
export { measure as run };

async function measure(): Promise<BenchResult[]> {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-bench-'));
  try {
    const processes = new ToolProcesses(resolveNativeOcrOptions({ tempDir: join(folder, 'ocr') }));
    return [
      await measureMerge(processes, folder),
      await measureCompression(processes, folder),
      await measureLongForm(processes),
    ];
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

const runTool = (processes: ToolProcesses, id: string, files: readonly ToolFile[]) =>
  processes.run('run', { kind: 'tool', id, steps: [], options: {} }, files, new AbortController().signal);

/** What somebody would write who has the library alone: a program that reads the files and writes the result. */
const BARE_MERGE = `
  import { readFileSync, writeFileSync } from 'node:fs';
  import { ParseSpeeds, PDFDocument } from '@cantoo/pdf-lib';
  const [result, ...paths] = process.argv.slice(1);
  const target = await PDFDocument.create();
  for (const path of paths) {
    const source = await PDFDocument.load(readFileSync(path), { parseSpeed: ParseSpeeds.Fastest });
    for (const page of await target.copyPages(source, source.getPageIndices())) target.addPage(page);
  }
  writeFileSync(result, await target.save({ objectsPerTick: Infinity }));
`;

async function measureMerge(processes: ToolProcesses, folder: string): Promise<BenchResult> {
  const bytes = await makeScan({ lines: LETTER, grain: 12 });
  const paths = Array.from({ length: MERGED_FILES }, (_, index) => join(folder, `${index}.pdf`));
  for (const path of paths) writeFileSync(path, bytes);
  // Preparing, reading and writing are inside the timed part because the bare program also starts,
  // reads and writes within its time.
  const merge = async () => {
    processes.prepare();
    // `Promise.all` keeps the order of `paths`, so the pages are merged in the order in which the
    // bare program gets them.
    const files = await Promise.all(paths.map(async (path) => ({ name: path, bytes: await readFile(path) })));
    const { files: made } = await runTool(processes, 'merge', files);
    await writeFile(join(folder, 'own.pdf'), made[0]?.bytes ?? '');
  };
  // With `-e` no script path stands in `process.argv`, so `slice(1)` in the program begins with
  // the path of the result.
  const mergeBarely = () =>
    run(process.execPath, ['--input-type=module', '-e', BARE_MERGE, join(folder, 'bare.pdf'), ...paths]);
  let [own, bare] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  // In turns: the best round of each is the one that nothing else on the machine disturbed.
  for (let round = 0; round < MERGE_ROUNDS; round++) {
    own = Math.min(own, await timed(merge));
    bare = Math.min(bare, await timed(mergeBarely));
    // The other begins without a process, too.
    processes.endIdle();
  }
  return {
    name: `merge ${MERGED_FILES} PDFs / the same by a program over the bare library`,
    ratio: own / bare,
    limit: 1.3,
    note: `${Math.round(own)} ms`,
  };
}

async function measureCompression(processes: ToolProcesses, folder: string): Promise<BenchResult> {
  const bytes = await makeScan({ lines: LETTER, pages: SCANNED_PAGES, grain: 12 });
  const own = await timed(() => runTool(processes, 'compress', [{ name: 'scan.pdf', bytes }]));
  const path = join(folder, 'scan.pdf');
  writeFileSync(path, bytes);
  const pages = Array.from({ length: SCANNED_PAGES }, (_, index) => index + 1);
  const bare = await timed(async () => {
    await sideBySide(pages, async (page) => {
      const drawn = join(folder, `page-${page}`);
      const number = String(page);
      // The same number as first and last page draws that page alone, and `-singlefile` adds no
      // number to the file's name: page 7 becomes `page-7.jpg`, as the next step expects.
      await run('pdftoppm', [
        '-jpeg',
        '-singlefile',
        '-f',
        number,
        '-l',
        number,
        '-scale-to',
        '2000',
        path,
        drawn,
      ]);
      const small = await sharp(`${drawn}.jpg`).resize({ height: 1400 }).jpeg({ quality: 60 }).toBuffer();
      // As large as a page is read, with 200 dots to the inch.
      await sharp(small)
        .resize({ height: 2339 })
        .greyscale()
        .toColourspace('b-w')
        .png({ compressionLevel: 0 })
        .toFile(`${drawn}.png`);
      // One thread for each program, since `sideBySide` already keeps as many running as there are
      // cores.
      const env = { ...process.env, OMP_THREAD_LIMIT: '1' };
      await run('tesseract', [`${drawn}.png`, 'stdout', '--psm', '3', 'tsv'], { env });
    });
  });
  return {
    name: `compress a scan of ${SCANNED_PAGES} pages / the same picture work and recognition by the bare programs`,
    ratio: own / bare,
    limit: 1.3,
    note: `${(own / 1000).toFixed(1)} s`,
  };
}

/** What grows faster than the form does shows here. */
async function measureLongForm(processes: ToolProcesses): Promise<BenchResult> {
  // Forms of 100 and 1000 pages, with 5,000 and 50,000 fields, made before the clock starts.
  // Growth in step with the size would give a ratio near 10; the limit of 15 leaves room above
  // that, while quadratic growth would come near 100.
  const [short, long] = [FORM_PAGES, 10 * FORM_PAGES].map((pageCount) => ({
    name: 'form.pdf',
    bytes: makeForm(pageCount),
  })) as [ToolFile, ToolFile];
  let [forShort, forLong] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  for (let round = 0; round < FORM_ROUNDS; round++) {
    forShort = Math.min(forShort, await timed(() => runTool(processes, 'insert-blank', [short])));
    forLong = Math.min(forLong, await timed(() => runTool(processes, 'insert-blank', [long])));
  }
  return {
    name: `add a blank page to a form of ${10 * FORM_PAGES} pages / to one of ${FORM_PAGES}`,
    ratio: forLong / forShort,
    limit: 15,
    note: `${(forLong / 1000).toFixed(1)} s`,
  };
}

/**
 * Object numbers are fixed by position: 1 is the catalogue, 2 the page tree, and each page is
 * followed by its 50 fields. The first page is 3 with fields 4 to 53, the second is 54. The list
 * given to `writePdf` has to keep this order, or the references point at other objects.
 */
function makeForm(pageCount: number): Uint8Array {
  const pages = Array.from({ length: pageCount }, (_, page) => 3 + page * (1 + FIELDS_ON_PAGE));
  const fieldsOf = (page: number) => Array.from({ length: FIELDS_ON_PAGE }, (_, field) => page + 1 + field);
  const list = (numbers: readonly number[]) => `[${numbers.map((number) => `${number} 0 R`).join(' ')}]`;
  return writePdf([
    `<< /Type /Catalog /Pages 2 0 R /AcroForm << /Fields ${list(pages.flatMap(fieldsOf))} >> >>`,
    `<< /Type /Pages /Count ${pageCount} /MediaBox [0 0 600 800] /Kids ${list(pages)} >>`,
    ...pages.flatMap((page) => [
      `<< /Type /Page /Parent 2 0 R /Annots ${list(fieldsOf(page))} >>`,
      ...fieldsOf(page).map(
        (field) =>
          `<< /Type /Annot /Subtype /Widget /FT /Tx /T (${field}) /V (Answer) /P ${page} 0 R /Rect [0 0 90 9] >>`,
      ),
    ]),
  ]);
}

/** As many at once as there are cores. */
async function sideBySide<Item>(
  items: readonly Item[],
  work: (item: Item) => Promise<unknown>,
): Promise<void> {
  // One iterator for all workers: each takes the next item when it is free, and no item is taken
  // twice. Looping over `items` itself would have every worker do the whole list.
  const waiting = items.values();
  const worker = async () => {
    for (const item of waiting) await work(item);
  };
  await Promise.all(Array.from({ length: availableParallelism() }, worker));
}
