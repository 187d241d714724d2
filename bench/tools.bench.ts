import { execFile } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { ParseSpeeds, PDFDocument } from '@cantoo/pdf-lib';
import type { ToolFile } from '@korvano/shared/document-ops/tool-file.ts';
import sharp from 'sharp';
import { ToolProcesses } from '../main/services/document-operations/tool-processes.ts';
import { resolveNativeOcrOptions } from '../main/services/native-ocr/native-ocr-options.ts';
import { LETTER, makeScan } from '../tests/documents/make-scan.ts';
import type { BenchResult } from './bench-result.ts';

const MERGED_FILES = 100;
const SCANNED_PAGES = 50;
const run = promisify(execFile);

/** What the tools for papers take, beside the bare libraries and programs that do their work. */
export { measure as run };

async function measure(): Promise<BenchResult[]> {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-bench-'));
  try {
    const processes = new ToolProcesses(resolveNativeOcrOptions({ tempDir: join(folder, 'ocr') }));
    return [await measureMerge(processes), await measureCompression(processes, folder)];
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

async function timed(work: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

const useTool = (processes: ToolProcesses, id: string, files: readonly ToolFile[]) =>
  processes.run('run', { kind: 'tool', id, steps: [], options: {} }, files, new AbortController().signal);

async function measureMerge(processes: ToolProcesses): Promise<BenchResult> {
  const bytes = await makeScan({ lines: LETTER, pages: 12, grain: 12 });
  const files = Array.from({ length: MERGED_FILES }, (_, index) => ({ name: `${index}.pdf`, bytes }));
  // The process that serves the screen has served it before.
  await useTool(processes, 'merge', files.slice(0, 2));
  const own = await timed(() => useTool(processes, 'merge', files));
  const bare = await timed(async () => {
    const target = await PDFDocument.create();
    for (const file of files) {
      const source = await PDFDocument.load(file.bytes, { parseSpeed: ParseSpeeds.Fastest });
      for (const page of await target.copyPages(source, source.getPageIndices())) target.addPage(page);
    }
    await target.save({ objectsPerTick: Number.POSITIVE_INFINITY });
  });
  return {
    name: `merge ${MERGED_FILES} PDFs / the same by the bare library`,
    ratio: own / bare,
    limit: 1.3,
    note: `${Math.round(own)} ms`,
  };
}

async function measureCompression(processes: ToolProcesses, folder: string): Promise<BenchResult> {
  const bytes = await makeScan({ lines: LETTER, pages: SCANNED_PAGES, grain: 12 });
  const own = await timed(() => useTool(processes, 'compress', [{ name: 'scan.pdf', bytes }]));
  const path = join(folder, 'scan.pdf');
  writeFileSync(path, bytes);
  const pages = Array.from({ length: SCANNED_PAGES }, (_, index) => index + 1);
  const bare = await timed(async () => {
    await sideBySide(pages, async (page) => {
      const drawn = join(folder, `page-${page}`);
      const number = String(page);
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
        .png({ compressionLevel: 0 })
        .toFile(`${drawn}.png`);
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

/** As many at once as there are cores. */
async function sideBySide<Item>(
  items: readonly Item[],
  work: (item: Item) => Promise<unknown>,
): Promise<void> {
  const waiting = items.values();
  const worker = async () => {
    for (const item of waiting) await work(item);
  };
  await Promise.all(Array.from({ length: availableParallelism() }, worker));
}
