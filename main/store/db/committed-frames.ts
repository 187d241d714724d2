import { closeSync, fstatSync, openSync } from 'node:fs';
import { retryWhileHeld } from '../../config/rename-with-retry.ts';
import { readBytes, usingFile } from './read-bytes.ts';

/*
 * A write-ahead log is a header and then frames, each a header and a page. Both kinds of headers have the salts of the log, and
 * end with sums over all that came before. What lies behind the last commit is of an earlier log, or was taken back.
 */
export const LOG_HEADER = 32;
export const FRAME_HEADER = 24;
const SUMS_LENGTH = 8;
const SUMMED_IN_FRAME_HEADER = 8;

/** Of logs whose sums are made as every computer of today reads numbers. */
const MAGIC = 0x377f0682;

/**
 * How many frames of a log count: those up to the last commit that is whole. Throws when the disk does not give all of
 * it.
 */
export function countCommittedFrames(logPath: string): number {
  let file: number;
  try {
    file = retryWhileHeld(() => openSync(logPath, 'r'));
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return 0;
    throw new Error(
      "Your vault's files could not be opened. Another program may be using them: try again in a minute.",
      { cause: error },
    );
  }
  try {
    return fstatSync(file).isFile() ? countIn(file) : 0;
  } finally {
    closeSync(file);
  }
}

function countIn(file: number): number {
  const header = readBytes(file, 0, LOG_HEADER);
  if (header?.readUInt32BE(0) !== MAGIC) return 0;
  const summed = header.subarray(0, -SUMS_LENGTH);
  if (!sumsAfter(Buffer.alloc(SUMS_LENGTH), summed).equals(sumsOf(header))) return 0;

  const frameLength = FRAME_HEADER + header.readUInt32BE(8);
  let committed = 0;
  let sums = sumsOf(header);
  for (let count = 1; ; count++) {
    const frame = readBytes(file, LOG_HEADER + (count - 1) * frameLength, frameLength);
    if (!frame?.subarray(8, 16).equals(header.subarray(16, 24))) return committed;
    const frameHeader = frame.subarray(0, FRAME_HEADER);
    if (!isNextFrame(sums, frameHeader, frame.subarray(FRAME_HEADER))) return committed;
    sums = sumsOf(frameHeader);
    const pagesAfterCommit = frame.readUInt32BE(4);
    if (pagesAfterCommit > 0) committed = count;
  }
}

/** Whether the frame at that place belongs to the log that the file begins with, by their salts. */
export const isOfSameLog = (logPath: string, place: number): boolean =>
  usingFile(logPath, (file) => {
    const header = readBytes(file, 0, LOG_HEADER);
    const frame = readBytes(file, place, FRAME_HEADER);
    return header !== undefined && frame?.subarray(8, 16).equals(header.subarray(16, 24)) === true;
  });

/** Of the header of a log or of a frame. */
export const sumsOf = (header: Buffer): Buffer => header.subarray(-SUMS_LENGTH);

/** Whether the frame was written right after what ended with these sums. */
export function isNextFrame(sums: Buffer, header: Buffer, page: Buffer): boolean {
  return sumsAfter(sumsAfter(sums, header.subarray(0, SUMMED_IN_FRAME_HEADER)), page).equals(sumsOf(header));
}

function sumsAfter(sums: Buffer, bytes: Buffer): Buffer {
  const words = new DataView(bytes.buffer, bytes.byteOffset, bytes.length);
  let first = sums.readInt32BE(0);
  let second = sums.readInt32BE(4);
  for (let place = 0; place < bytes.length; place += 8) {
    first = (first + words.getInt32(place, true) + second) | 0;
    second = (second + words.getInt32(place + 4, true) + first) | 0;
  }
  const result = Buffer.alloc(SUMS_LENGTH);
  result.writeInt32BE(first, 0);
  result.writeInt32BE(second, 4);
  return result;
}
