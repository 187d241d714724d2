import type { FileHandle } from 'node:fs/promises';

/** Writes all of the bytes at that place of the file: a single write may take only a part of them. */
export async function writeAt(file: FileHandle, offset: number, bytes: Uint8Array): Promise<void> {
  let written = 0;
  while (written < bytes.length) {
    const { bytesWritten } = await file.write(bytes, written, bytes.length - written, offset + written);
    written += bytesWritten;
  }
}
