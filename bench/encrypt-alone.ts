import { createCipheriv, createHash, randomBytes } from 'node:crypto';
import { closeSync, fsyncSync, openSync, readSync, writeSync } from 'node:fs';

const PART = 1024 * 1024;

/** The least that has to be done for a file that comes into a vault: its bytes are hashed, encrypted and flushed. */
export function encryptAlone(path: string): void {
  const source = openSync(path, 'r');
  const target = openSync(`${path}.enc`, 'w');
  const digest = createHash('sha256');
  const cipher = createCipheriv('aes-256-gcm', randomBytes(32), randomBytes(12));
  const part = Buffer.alloc(PART);
  for (let length = readSync(source, part); length > 0; length = readSync(source, part)) {
    const bytes = part.subarray(0, length);
    digest.update(bytes);
    writeSync(target, cipher.update(bytes));
  }
  cipher.final();
  digest.digest();
  fsyncSync(target);
  closeSync(source);
  closeSync(target);
}
