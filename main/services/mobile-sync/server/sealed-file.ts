import { createCipheriv, randomBytes } from 'node:crypto';
import type { FileHandle } from 'node:fs/promises';
import { Readable } from 'node:stream';
import { HEADER_LENGTH, NONCE_LENGTH, TAG_LENGTH } from '@korvano/vault-core/pairing/sealed-body.ts';

const PART_LENGTH = 256 * 1024;

/**
 * The file as one sealed body, in parts: its tag stands in front, so it is read once for that and once more to be sent. Takes
 * the memory of a few parts, however large the file, and never holds the process up for longer than one part takes.
 */
export async function sealFile(
  file: FileHandle,
  length: number,
  { key, aad }: { readonly key: Uint8Array; readonly aad: Uint8Array | null },
): Promise<{ readonly length: number; readonly body: Readable }> {
  const nonce = randomBytes(NONCE_LENGTH);
  const newCipher = () => {
    const cipher = createCipheriv('aes-256-gcm', key, nonce, { authTagLength: TAG_LENGTH });
    return aad ? cipher.setAAD(aad) : cipher;
  };
  const first = newCipher();
  for await (const part of partsOf(file, length)) first.update(part);
  first.final();
  const header = Buffer.concat([nonce, first.getAuthTag()]);

  const second = newCipher();
  async function* sealed() {
    yield header;
    for await (const part of partsOf(file, length)) yield second.update(part);
  }
  return { length: HEADER_LENGTH + length, body: Readable.from(sealed(), { objectMode: false }) };
}

async function* partsOf(file: FileHandle, length: number): AsyncGenerator<Buffer> {
  let position = 0;
  while (position < length) {
    const buffer = Buffer.allocUnsafe(Math.min(PART_LENGTH, length - position));
    const { bytesRead } = await file.read(buffer, 0, buffer.length, position);
    if (bytesRead === 0) throw new Error('The file became shorter while it was read.');
    position += bytesRead;
    yield buffer.subarray(0, bytesRead);
  }
}
