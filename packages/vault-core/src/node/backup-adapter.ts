import { once } from 'node:events';
import { createGzip } from 'node:zlib';
import type { BackupAdapter } from '../backup/adapter.ts';
import { nodeAdapter } from './adapter.ts';

const CHUNK_SIZE = 1024 * 1024;

async function gzipParts(parts: Iterable<Uint8Array>): Promise<Uint8Array> {
  const gzip = createGzip({ chunkSize: CHUNK_SIZE });
  const chunks: Buffer[] = [];
  gzip.on('data', (chunk: Buffer) => chunks.push(chunk));
  const ended = once(gzip, 'end');
  for (const part of parts) if (!gzip.write(part)) await once(gzip, 'drain');
  gzip.end();
  await ended;
  const bytes = new Uint8Array(chunks.reduce((sum, { length }) => sum + length, 0));
  let position = 0;
  for (const chunk of chunks) {
    bytes.set(chunk, position);
    position += chunk.length;
  }
  return bytes;
}

/** The desktop's primitives for backups. */
export const desktopBackupAdapter: BackupAdapter = Object.freeze({ ...nodeAdapter, gzipParts });
