import { readFileSync, statSync } from 'node:fs';
import { uptime } from 'node:os';
import { FRAME_HEADER, LOG_HEADER, sumsOf } from './committed-frames.ts';
import { sidecarPathsFor } from './database-files.ts';
import { readBytes, usingFile } from './read-bytes.ts';

/*
 * Beside a log lies its index, which all connections share: how many frames are committed, and of which page each is. It is written
 * after the log and outlasts a process that is killed, but nobody waits for it to come to the disk.
 */
const HEADER_LENGTH = 48;
const FIRST_PAGES = 136;
/** Of the page numbers of some frames, and a table by which they are found. */
const BLOCK_LENGTH = 32_768;
const FRAMES_IN_BLOCK = 4096;
const NUMBER_LENGTH = 4;

export interface LogIndex {
  /** How many frames are committed. */
  readonly frames: number;
  /** How many pages the database has after the last one. */
  readonly pages: number;
  /** The page that a frame is of, from 1 on. */
  readonly pageOf: (frame: number) => number;
}

/** Nothing where there is none of this very log. No connection of this process may be open: it would lose its locks. */
export function readLogIndex(path: string): LogIndex | undefined {
  const [logPath, indexPath] = sidecarPathsFor(path);
  try {
    const bytes = readFileSync(indexPath);
    const header = bytes.subarray(0, HEADER_LENGTH);
    // Whoever changes it writes it twice.
    if (!header.equals(bytes.subarray(HEADER_LENGTH, 2 * HEADER_LENGTH))) return undefined;
    const pageSize = header.readUInt16LE(14);
    const frames = header.readUInt32LE(16);
    const pages = header.readUInt32LE(20);
    const sums = Buffer.from(header.subarray(24, 32)).swap32();
    const salts = header.subarray(32, 40);
    const place = LOG_HEADER + (frames - 1) * (FRAME_HEADER + pageSize);
    const last = frames > 0 ? usingFile(logPath, (log) => readBytes(log, place, FRAME_HEADER)) : undefined;
    if (!last?.subarray(8, 16).equals(salts) || !sumsOf(last).equals(sums)) return undefined;
    return { frames, pages, pageOf: (frame) => bytes.readUInt32LE(placeOf(frame)) };
  } catch {
    return undefined;
  }
}

/** The first block has the header in the place of some numbers. */
function placeOf(frame: number): number {
  const number = frame - 1 + FIRST_PAGES / NUMBER_LENGTH;
  return Math.floor(number / FRAMES_IN_BLOCK) * BLOCK_LENGTH + (number % FRAMES_IN_BLOCK) * NUMBER_LENGTH;
}

/** Whether the computer has run ever since the log was written: no power cut has kept a part of it from the disk. */
export const isWrittenSinceStart = (path: string): boolean =>
  statSync(sidecarPathsFor(path)[0]).mtimeMs > Date.now() - uptime() * 1000;
