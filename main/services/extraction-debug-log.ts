import {
  appendFileSync,
  chmodSync,
  closeSync,
  constants,
  fstatSync,
  lstatSync,
  mkdirSync,
  openSync,
  renameSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { isDeveloperBuild } from '../config/dev-build.ts';
import { runningApplication } from '../config/running-application.ts';
import { redactLogLine } from './diagnostic-log/redact-log-line.ts';

// What the extraction did with each document, for developers only. It holds the documents' contents, and so has a file of
// its own that can be deleted alone.

export const EXTRACTION_DEBUG_LOG_FILE_NAME = 'extraction-debug.log';
export const MAX_LOG_BYTES = 5 * 1024 * 1024;
const MAX_DEDUPE_KEYS = 1000;

const RULE = '='.repeat(78);
const HEADER = [
  RULE,
  'Korvano extraction trace — KORVANO_DEBUG_EXTRACTION=1',
  '',
  'THIS FILE CONTAINS DOCUMENT CONTENTS: OCR text, names, dates and',
  'identifiers from the documents processed while the flag was set.',
  'Delete it when you are done, and do not attach it to a support bundle',
  'unless you have read it.',
  RULE,
  '',
].join('\n');

let openFile: string | undefined;
let isHeaderWritten = false;
let isStopped = false;
const lastBodies = new Map<string, string>();

/** Never in a released build, whatever the environment says. */
export function isExtractionDebugEnabled(): boolean {
  return process.env['KORVANO_DEBUG_EXTRACTION'] === '1' && isDeveloperBuild();
}

/** One that a thread has to tell: only the main process writes. */
export interface DebugSection {
  readonly event: string;
  readonly payload: unknown;
  readonly dedupeKey?: string;
}

/** None while the trace is off, and then the payload isn't made. */
export const debugSections = (
  event: string,
  payload: () => unknown,
  dedupeKey = '',
): readonly DebugSection[] => (isExtractionDebugEnabled() ? [{ event, payload: payload(), dedupeKey }] : []);

export function logSections(sections: readonly DebugSection[] = []): void {
  for (const { event, payload, dedupeKey } of sections) logExtractionDebug(event, payload, { dedupeKey });
}

/**
 * Appends one section to the trace. A payload that is a function is called only when the trace is on. With a
 * `dedupeKey`, a section that equals the last one of that event and key is left out. Never throws.
 */
export function logExtractionDebug(
  event: string,
  payload: unknown,
  { dedupeKey = '' }: { readonly dedupeKey?: string } = {},
): void {
  if (isStopped || !isExtractionDebugEnabled()) return;
  try {
    const file = open();
    rotate(file);
    const body = redactLogLine(toText(typeof payload === 'function' ? payload() : payload));
    if (isRepeated(event, dedupeKey.trim(), body)) return;
    const header = isHeaderWritten ? '' : HEADER;
    appendFileSync(file, `${header}${new Date().toISOString()} [${event}]\n${body}\n\n`, { mode: 0o600 });
    isHeaderWritten = true;
  } catch (error) {
    report(error);
  }
}

/** Drops every section until the trace is resumed. For whoever deletes the logs. */
export function stopExtractionDebugLog(): void {
  isStopped = true;
  openFile = undefined;
  lastBodies.clear();
}

export function resumeExtractionDebugLog(): void {
  isStopped = false;
}

function open(): string {
  if (openFile) return openFile;
  const folder = logsFolder();
  mkdirSync(folder, { recursive: true, mode: 0o700 });
  requireOwnFolder(folder);
  const file = join(folder, EXTRACTION_DEBUG_LOG_FILE_NAME);
  // A link in the file's place could lead the text anywhere.
  const descriptor = openSync(
    file,
    constants.O_APPEND | constants.O_CREAT | constants.O_WRONLY | (constants.O_NOFOLLOW ?? 0),
    0o600,
  );
  isHeaderWritten &&= fstatSync(descriptor).size > 0;
  closeSync(descriptor);
  tighten(folder, 0o700);
  tighten(file, 0o600);
  openFile = file;
  return file;
}

function logsFolder(): string {
  const dataFolder =
    process.env['KORVANO_USER_DATA_DIR']?.trim() || runningApplication()?.getUserDataFolder();
  return dataFolder ? join(dataFolder, 'logs') : join(tmpdir(), 'korvano-logs');
}

/** In a shared temporary folder somebody else may have made it first, to read along. */
function requireOwnFolder(folder: string): void {
  const found = lstatSync(folder);
  const isForeign = process.getuid !== undefined && found.uid !== process.getuid();
  if (!found.isDirectory() || isForeign) throw new Error(`${folder} is a link or belongs to another user.`);
}

function rotate(file: string): void {
  const size = lstatSync(file, { throwIfNoEntry: false })?.size ?? 0;
  if (size <= MAX_LOG_BYTES) return;
  renameSync(file, `${file}.1`);
  isHeaderWritten = false;
}

function isRepeated(event: string, dedupeKey: string, body: string): boolean {
  if (!dedupeKey) return false;
  const key = `${event}:${dedupeKey}`;
  if (lastBodies.get(key) === body) return true;
  lastBodies.set(key, body);
  const [oldest] = lastBodies.keys();
  if (lastBodies.size > MAX_DEDUPE_KEYS && oldest !== undefined) lastBodies.delete(oldest);
  return false;
}

function toText(payload: unknown): string {
  if (typeof payload === 'string') return payload;
  try {
    return JSON.stringify(payload, null, 2) ?? '';
  } catch (error) {
    return `[unserialisable: ${(error as Error).message || 'unknown'}]`;
  }
}

function tighten(path: string, mode: number): void {
  try {
    chmodSync(path, mode);
  } catch {
    // A looser mode does not keep the trace from being written.
  }
}

function report(error: unknown): void {
  try {
    const reason = error instanceof Error ? error.message : String(error);
    process.stderr.write(`[extraction-debug] could not write the trace: ${reason}\n`);
  } catch {
    // There is nowhere left to say it.
  }
}
