/*
 * Runs the trace writer against files in a new temporary folder for each test and checks what
 * reaches the disk, with which modes, and when nothing does. The writer keeps its path, its last
 * bodies and its stopped flag in module variables, which outlive a test, so the setup stops it and
 * then resumes it. In the other order it would stay stopped and drop every section.
 */
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  statSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  logExtractionDebug,
  MAX_LOG_BYTES,
  resumeExtractionDebugLog,
  stopExtractionDebugLog,
} from './extraction-debug-log.ts';

let folder: string;
const logs = () => join(folder, 'logs');
const file = () => join(logs(), 'extraction-debug.log');
const read = () => readFileSync(file(), 'utf8');

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'trace-'));
  vi.stubEnv('KORVANO_USER_DATA_DIR', folder);
  vi.stubEnv('KORVANO_DEBUG_EXTRACTION', '1');
  // Stopping forgets the path of the previous test's file, which was removed with its folder. The
  // header flag stays as it was, but the next open clears it because the new file is empty.
  stopExtractionDebugLog();
  resumeExtractionDebugLog();
});
afterEach(() => {
  vi.unstubAllEnvs();
  vi.restoreAllMocks();
  rmSync(folder, { recursive: true });
});

test('sections are written for the owner alone, without secrets and without repetitions', () => {
  const loop: Record<string, unknown> = {};
  loop.self = loop;
  logExtractionDebug('blend', () => ({ owner: 'Asha', password: 'open sesame' }));
  // Only the last body of a key is remembered: the second "same" is dropped, "other" takes its
  // place, and the final "same" is written again. That makes two matches below, not one or three.
  for (const body of ['same', 'same', 'other', 'same'])
    logExtractionDebug('detail', body, { dedupeKey: '1' });
  logExtractionDebug('loop', loop);
  expect(read()).toMatch(/^={78}\nKorvano extraction trace/);
  expect(read()).not.toContain('sesame');
  expect(read().match(/\[detail\]\nsame/g)).toHaveLength(2);
  // JSON.stringify throws on a cycle, and the section is still written with the reason in place of
  // the payload.
  expect(read()).toContain('[loop]\n[unserialisable: ');
  expect([statSync(file()).mode & 0o777, statSync(logs()).mode & 0o777]).toEqual([0o600, 0o700]);
});

test('nothing is built or written while the trace is off or stopped', () => {
  const payload = vi.fn();
  // Only the exact value "1" turns the trace on.
  vi.stubEnv('KORVANO_DEBUG_EXTRACTION', 'true');
  logExtractionDebug('off', payload);
  vi.stubEnv('KORVANO_DEBUG_EXTRACTION', '1');
  stopExtractionDebugLog();
  logExtractionDebug('stopped', payload);
  expect(payload).not.toHaveBeenCalled();
  expect(existsSync(logs())).toBe(false);
});

test('a full file is moved aside, and the new one says again what it holds', () => {
  logExtractionDebug('first', 'x');
  // One byte over the limit, since a file of exactly the limit is not moved.
  writeFileSync(file(), 'x'.repeat(MAX_LOG_BYTES + 1));
  logExtractionDebug('second', 'y');
  expect(statSync(`${file()}.1`).size).toBe(MAX_LOG_BYTES + 1);
  expect(read()).toMatch(/^={78}\n[^]*\[second\]\ny/);
});

test('a folder that is a link is refused, and nobody is disturbed', () => {
  const complaint = vi.spyOn(process.stderr, 'write').mockReturnValue(true);
  mkdirSync(join(folder, 'elsewhere'));
  // Creating the folder succeeds through a link to an existing one. It is the lstat afterwards,
  // which does not follow links, that refuses it, and the error ends as a line on stderr instead
  // of reaching the caller.
  symlinkSync(join(folder, 'elsewhere'), logs());
  logExtractionDebug('section', 'text');
  expect(existsSync(join(folder, 'elsewhere', 'extraction-debug.log'))).toBe(false);
  expect(complaint).toHaveBeenCalledWith(
    expect.stringContaining('[extraction-debug] could not write the trace: '),
  );
});
