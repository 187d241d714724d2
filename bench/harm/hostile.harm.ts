/*
 * Feeds documents made to cost much to the document reader, and the PDF and PNG ones to the
 * thumbnail maker as well, while a timer sums the memory of the processes below this one from
 * /proc. After each, a small text must still be read properly. One reader and one maker serve all
 * papers, so lasting damage to the reader can show in the next. A result is unharmed when the
 * paper was read, reduced when it was refused, and neither when the memory goal or the small text
 * was missed.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { toUserFacingProcessingMessage } from '@korvano/main/domain/processing-message.ts';
import {
  makeDocxBomb,
  makeLargePicture,
  makeNestedTables,
  makePdfBomb,
  makePdfOfLargePictures,
  makeXlsxBomb,
} from '@korvano/main/services/document-parsing/testing/make-hostile-documents.ts';
import { DocumentProcessingService } from '@korvano/main/services/document-processing-service.ts';
import { NativeOcrService } from '@korvano/main/services/native-ocr/native-ocr-service.ts';
import { ThumbnailMaker } from '@korvano/main/services/vault/thumbnails/thumbnail-maker.ts';
import type { HarmResult } from './harm-result.ts';

const MEGABYTE = 2 ** 20;
/** That one document may take in all, whatever programs read it. */
const MEMORY_GOAL = 1500 * 1e6;

const PAPERS: readonly {
  readonly harm: string;
  readonly extension: string;
  readonly make: () => Uint8Array | Promise<Uint8Array>;
}[] = [
  { harm: 'a Word file that unpacks to 3 GB', extension: '.docx', make: () => makeDocxBomb(3000) },
  { harm: 'a Word file of 24 MB of text', extension: '.docx', make: () => makeDocxBomb(24) },
  { harm: 'a spreadsheet that unpacks to 3 GB', extension: '.xlsx', make: () => makeXlsxBomb(3000) },
  { harm: 'a PDF page that draws 3 GB of text', extension: '.pdf', make: () => makePdfBomb(3000) },
  { harm: 'six pictures of 60 megapixels', extension: '.pdf', make: () => makePdfOfLargePictures(6, 60) },
  { harm: 'six pictures of 100 megapixels', extension: '.pdf', make: () => makePdfOfLargePictures(6, 100) },
  { harm: 'a picture of 800 megapixels', extension: '.png', make: () => makeLargePicture(800) },
  { harm: 'a web page of 5,000 tables in tables', extension: '.html', make: () => makeNestedTables(5000) },
];

/** Has papers read and drawn that are made to do harm, and an ordinary one after each. */
export async function run(): Promise<HarmResult[]> {
  const reader = new DocumentProcessingService({ nativeOcrService: new NativeOcrService() });
  const maker = new ThumbnailMaker();
  const results: HarmResult[] = [];
  for (const { harm, extension, make } of PAPERS) {
    const plaintext = await make();
    // Begins after the paper is made, so that making it counts neither as memory nor as time.
    const memory = watchMemory();
    const start = performance.now();
    const outcome = await reader.process({ extension, plaintext }).then(
      ({ rawText }) => `read, ${rawText.length} characters`,
      (error: unknown) => toUserFacingProcessingMessage(error),
    );
    // A failed thumbnail does not change the outcome, but the attempt still adds to memory and
    // time.
    if (extension === '.pdf' || extension === '.png')
      await maker
        .make(plaintext, { isPdf: extension === '.pdf', box: { width: 520, height: 680 }, keepsAlpha: false })
        .catch(() => {});
    // Stopped before the ordinary paper, whose memory is left out, while the time below includes
    // it.
    const most = memory.stop();
    const next = await reader.process({ extension: '.txt', plaintext: Buffer.from('The next paper') });
    // The goal is in decimal bytes and the note in units of 2 ** 20, so the limit of 1500 * 1e6
    // would show as 1431 MB.
    const isHarmless = next.rawText === 'The next paper' && most < MEMORY_GOAL;
    const cost = `${Math.round(most / MEGABYTE)} MB, ${Math.round((performance.now() - start) / 1000)} s`;
    const size = `${(plaintext.length / MEGABYTE).toFixed(1)} MB`;
    results.push({
      harm: `${harm} (${size})`,
      times: 1,
      unharmed: Number(isHarmless && outcome.startsWith('read')),
      reduced: Number(isHarmless && !outcome.startsWith('read')),
      note: `${cost}, ${outcome}`,
    });
  }
  maker.dispose();
  return results;
}

/** Measures the memory of every process below this one, all together. */
function watchMemory(): { stop(): number } {
  let most = 0;
  // A peak between two samples goes unseen.
  const timer = setInterval(() => {
    most = Math.max(most, sumMemoryBelow(process.pid));
  }, 100);
  return {
    stop() {
      clearInterval(timer);
      return most;
    },
  };
}

const PAGE_BYTES = 4096;

function sumMemoryBelow(root: number): number {
  const processes = readdirSync('/proc').flatMap((name) => {
    const fields = /^\d+$/.test(name) ? readStatus(name) : [];
    // With the name cut off, index 0 is the third field of the stat line: index 1 is the parent's
    // pid and index 21 the resident pages. 100,000 pages of 4096 bytes count as 409.6 million
    // bytes.
    return fields.length > 0
      ? [{ pid: Number(name), parent: Number(fields[1]), pages: Number(fields[21]) }]
      : [];
  });
  // The root itself is left out. Pages that processes share are counted for each of them.
  const sumBelow = (parent: number): number =>
    processes
      .filter((child) => child.parent === parent)
      .reduce((sum, { pid, pages }) => sum + pages * PAGE_BYTES + sumBelow(pid), 0);
  return sumBelow(root);
}

/** The fields after the program's name; none when the process has just ended. */
function readStatus(pid: string): string[] {
  try {
    const status = readFileSync(`/proc/${pid}/stat`, 'utf8');
    // The name stands in parentheses and may itself hold spaces or a parenthesis, so only the last
    // closing one ends it: '42 (a) b) S 7' gives S and 7.
    return status.slice(status.lastIndexOf(')') + 2).split(' ');
  } catch {
    return [];
  }
}
