import { fstatSync } from 'node:fs';
import { countCommittedFrames, FRAME_HEADER, LOG_HEADER } from './committed-frames.ts';
import { sidecarPathsFor } from './database-files.ts';
import { readBytes, UnreadableDiskError, usingFile } from './read-bytes.ts';

const READ_AT_ONCE = 2 ** 20;
/** By these bytes a database says that it has a log. An image has none. */
const LOG_MARKS = [18, 19];

/**
 * A database in plain text with all that its log has committed, for `DatabaseHandle` to open from memory. No connection may be
 * open on it. Throws when the disk doesn't give all of it: the library would go on with whatever is in its memory, since plain
 * pages have no digests.
 */
export function readPlainImage(path: string): Buffer {
  const [log] = sidecarPathsFor(path);
  const frames = countCommittedFrames(log);
  const stored = usingFile(path, readWhole);
  const image = frames > 0 ? usingFile(log, (file) => mergeFrames(stored, file, frames)) : stored;
  for (const place of LOG_MARKS) image[place] = 1;
  return image;
}

function mergeFrames(stored: Buffer, log: number, frames: number): Buffer {
  const pageSize = readAt(log, 0, LOG_HEADER).readUInt32BE(8);
  const frameLength = FRAME_HEADER + pageSize;
  const readFrame = (index: number) => readAt(log, LOG_HEADER + index * frameLength, frameLength);
  const pagesAfterCommit = readFrame(frames - 1).readUInt32BE(4);
  const image = Buffer.alloc(pagesAfterCommit * pageSize);
  stored.copy(image);
  for (let index = 0; index < frames; index++) {
    const frame = readFrame(index);
    frame.copy(image, (frame.readUInt32BE(0) - 1) * pageSize, FRAME_HEADER);
  }
  return image;
}

function readWhole(file: number): Buffer {
  const bytes = Buffer.alloc(fstatSync(file).size);
  for (let place = 0; place < bytes.length; place += READ_AT_ONCE)
    readAt(file, place, Math.min(READ_AT_ONCE, bytes.length - place)).copy(bytes, place);
  return bytes;
}

function readAt(file: number, place: number, length: number): Buffer {
  const bytes = readBytes(file, place, length);
  if (!bytes) throw new UnreadableDiskError();
  return bytes;
}
