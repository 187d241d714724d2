import { fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import type { Services } from '@korvano/main/bootstrap/build-steps.ts';
import { withPdfDocument } from '@korvano/main/services/document-parsing/pdf/open-pdf.ts';
import type { BenchResult } from './bench-result.ts';
import { watchTurns } from './watch-turns.ts';

const PAGES = 200;
const ROUNDS = 3;
/** Until then a process waits for the next document, which would have an easier start than a single one. */
const IDLE_MS = 11_000;
/** Until then it has been compared with the others. */
const COMPARED_MS = 5_000;
/** As long as a frame of the screen may take before a person sees it stand still. */
const MAX_PAUSE_MS = 50;

/**
 * What a person waits for who drops one long PDF into the open vault, until they are told that it is ready: beside a
 * program that is started for the same file and gives its text.
 */
export async function run(): Promise<BenchResult[]> {
  // The program that is compared begins with this file too, and has no use for them.
  const { mergeDatabaseLog } = await import('@korvano/main/bootstrap/ready/merge-database-log.ts');
  const { makeLines, makePdf, textPage } = await import(
    '@korvano/main/services/document-parsing/testing/make-documents.ts'
  );
  const { createVault } = await import('./vaults/read-papers.ts');
  const folder = mkdtempSync(join(tmpdir(), 'long-reading-bench-'));
  const vault = join(folder, 'vault');
  mkdirSync(vault);
  const services = await createVault(vault);
  mergeDatabaseLog(services);
  try {
    const dropped: Awaited<ReturnType<typeof drop>>[] = [];
    const bare: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      const path = join(folder, `${round}.pdf`);
      const pages = Array.from({ length: PAGES }, (_, page) => textPage(makeLines(round * PAGES + page)));
      writeFileSync(path, await makePdf(pages));
      await wait(IDLE_MS);
      dropped.push(await drop(services, path));
      bare.push(await readInProgram(path));
    }
    const readyMs = Math.min(...dropped.map(({ ms }) => ms));
    // The first one has no other to be compared with.
    const pauseMs = Math.min(...dropped.slice(1).map(({ longestPauseMs }) => longestPauseMs));
    return [
      {
        name: `from the drop of a ${PAGES}-page PDF until it is ready / a program that reads its text`,
        ratio: readyMs / Math.min(...bare),
        // Each page is asked for its text and for what it draws.
        limit: 2.4,
        note: `${readyMs.toFixed(0)} ms`,
      },
      {
        name: `longest pause of the main process until it has been compared with others / ${MAX_PAUSE_MS} ms`,
        ratio: pauseMs / MAX_PAUSE_MS,
        limit: 1,
      },
    ];
  } finally {
    services.documentStoreService.close();
    rmSync(folder, { recursive: true });
  }
}

async function drop(services: Services, path: string): Promise<{ ms: number; longestPauseMs: number }> {
  const { notificationService, processingQueueService, vaultService } = services;
  const tell = notificationService.notifyDocumentReady.bind(notificationService);
  const ready = new Promise<number>((resolve) => {
    notificationService.notifyDocumentReady = (...told) => {
      resolve(performance.now());
      return tell(...told);
    };
  });
  const start = performance.now();
  let ms = 0;
  const { longest } = await watchTurns(async () => {
    await vaultService.importService.importFiles([path]);
    ms = (await ready) - start;
    notificationService.notifyDocumentReady = tell;
    while (processingQueueService.getPendingCount() > 0) await wait(100);
    await wait(COMPARED_MS);
  });
  return { ms, longestPauseMs: longest };
}

async function readInProgram(path: string): Promise<number> {
  const start = performance.now();
  const program = fork(fileURLToPath(import.meta.url), ['read-text', path]);
  const [code] = await once(program, 'exit');
  if (code !== 0) throw new Error('The text could not be read.');
  return performance.now() - start;
}

async function readText(path: string): Promise<void> {
  await withPdfDocument(readFileSync(path), {}, async (document) => {
    for (let pageNumber = 1; pageNumber <= document.numPages; pageNumber++) {
      const page = await document.getPage(pageNumber);
      await page.getTextContent();
      page.cleanup();
    }
  });
  process.exit();
}

if (process.argv[2] === 'read-text') void readText(process.argv[3] ?? '');
