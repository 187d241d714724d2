import { once } from 'node:events';
import { createGzip } from 'node:zlib';
import type { BackupAdapter } from '../backup/adapter.ts';
import { nodeAdapter } from './adapter.ts';
import { mendGcm } from './mend-gcm.ts';

const CHUNK_SIZE = 1024 * 1024;
/** Of so many bytes at most the memory waits to be taken back. */
const GARBAGE_SIZE = 64 * 1024 * 1024;

/** Nothing where the process was started without that: there a large vault takes more memory for a while. */
const collectGarbage = () => globalThis.gc?.();

async function gzipParts(parts: Iterable<Uint8Array>): Promise<Uint8Array> {
  const gzip = createGzip({ chunkSize: CHUNK_SIZE });
  const chunks: Buffer[] = [];
  gzip.on('data', (chunk: Buffer) => chunks.push(chunk));
  const ended = once(gzip, 'end');
  let garbage = 0;
  for (const part of parts) {
    if (!gzip.write(part)) await once(gzip, 'drain');
    garbage += part.length;
    if (garbage < GARBAGE_SIZE) continue;
    garbage = 0;
    collectGarbage();
  }
  gzip.end();
  await ended;
  const bytes = new Uint8Array(chunks.reduce((sum, { length }) => sum + length, 0));
  let position = 0;
  for (const chunk of chunks) {
    bytes.set(chunk, position);
    position += chunk.length;
  }
  chunks.length = 0;
  collectGarbage();
  return bytes;
}

/** The desktop's primitives for backups. */
export const desktopBackupAdapter: BackupAdapter = Object.freeze({ ...nodeAdapter, gzipParts, mendGcm });
