import { createCipheriv, createDecipheriv, createHash, type DecipherGCM, randomBytes } from 'node:crypto';
import {
  closeSync,
  fstatSync,
  fsyncSync,
  openSync,
  readSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { NONCE_LENGTH, TAG_LENGTH } from '@korvano/vault-core/crypto/sealing.ts';
import { checkGcmShape } from '@korvano/vault-core/node/adapter.ts';

/** A file of readable bytes that becomes an encrypted one. */
export interface EncryptionJob {
  readonly task: 'encrypt';
  readonly sourcePath: string;
  /** How many bytes the file has, and when it was last written: anything else means that somebody is still writing it. */
  readonly sizeBytes: number;
  readonly mtimeMs: number;
  /** A new file, which only its owner may read. */
  readonly targetPath: string;
  readonly key: Uint8Array;
}

export interface EncryptionResult {
  /** Of the readable bytes, in lower-case hexadecimal digits. */
  readonly sha256: string;
  readonly iv: Uint8Array;
  readonly tag: Uint8Array;
}

export interface DecryptionJob {
  readonly task: 'decrypt';
  readonly path: string;
  readonly key: Uint8Array;
  readonly iv: Uint8Array;
  readonly tag: Uint8Array;
}

/** As a decryption, of which only the digest is wanted. */
export interface DigestJob extends Omit<DecryptionJob, 'task'> {
  readonly task: 'digest';
}

export type BodyJob = EncryptionJob | DecryptionJob | DigestJob;

/** What a person reads of an encrypted file that is not what was written. */
export const DAMAGED_FILE = 'This file is damaged. Import it again from where it came from.';

const CIPHER = 'aes-256-gcm';
/** For larger parts the system hands out new memory each time, which takes longer than to encrypt them. */
const PART_BYTES = 64 * 1024;
/** What a file system answers that cannot flush a file. */
const NO_FLUSH: readonly unknown[] = ['EINVAL', 'ENOSYS', 'ENOTSUP'];

/**
 * Hashes and encrypts the file in parts, in one pass, and returns once the new file outlasts a power cut. Throws with
 * no new file left behind.
 */
export function encryptFile(job: EncryptionJob): EncryptionResult {
  const { sourcePath, sizeBytes, mtimeMs, targetPath, key } = job;
  const iv = randomBytes(NONCE_LENGTH);
  const cipher = createCipheriv(CIPHER, key, iv, { authTagLength: TAG_LENGTH });
  const digest = createHash('sha256');
  writeNewFile(targetPath, (target) => {
    let total = 0;
    for (const part of partsOf(sourcePath)) {
      total += part.length;
      if (total > sizeBytes) break;
      digest.update(part);
      writeFileSync(target, cipher.update(part));
    }
    // Of a file that was written in place the beginning may be older than the end.
    if (total !== sizeBytes || statSync(sourcePath).mtimeMs !== mtimeMs)
      throw new Error('This file changed while it was being read. Try again.');
    cipher.final();
  });
  return { sha256: digest.digest('hex'), iv: Uint8Array.from(iv), tag: Uint8Array.from(cipher.getAuthTag()) };
}

/** The readable bytes, in memory of their own. Throws, with nothing readable left, when the tag does not verify. */
export function decryptFile({ path, key, iv, tag }: DecryptionJob): Uint8Array<ArrayBuffer> {
  checkGcmShape(iv, tag);
  const decipher = createDecipheriv(CIPHER, key, iv, { authTagLength: TAG_LENGTH });
  decipher.setAuthTag(tag);
  const plaintext = new Uint8Array(statSync(path).size);
  try {
    let total = 0;
    for (const part of partsOf(path)) {
      const readable = decipher.update(part);
      plaintext.set(readable, total);
      readable.fill(0);
      total += part.length;
    }
    verify(decipher);
    return plaintext;
  } catch (error) {
    plaintext.fill(0);
    throw error;
  }
}

/** The SHA-256 of the readable bytes in lower-case hexadecimal digits, or null when the tag does not verify. */
export function digestFile({ path, key, iv, tag }: DigestJob): string | null {
  checkGcmShape(iv, tag);
  const decipher = createDecipheriv(CIPHER, key, iv, { authTagLength: TAG_LENGTH });
  decipher.setAuthTag(tag);
  const digest = createHash('sha256');
  for (const part of partsOf(path)) {
    const readable = decipher.update(part);
    digest.update(readable);
    readable.fill(0);
  }
  try {
    decipher.final();
  } catch {
    return null;
  }
  return digest.digest('hex');
}

function verify(decipher: DecipherGCM): void {
  try {
    decipher.final();
  } catch (cause) {
    throw new Error(DAMAGED_FILE, { cause });
  }
}

function writeNewFile(path: string, write: (file: number) => void): void {
  const file = openSync(path, 'wx', 0o600);
  let isWritten = false;
  try {
    write(file);
    flush(file);
    isWritten = true;
  } finally {
    closeSync(file);
    if (!isWritten) rmSync(path, { force: true });
  }
}

function flush(file: number): void {
  try {
    fsyncSync(file);
  } catch (error) {
    if (!NO_FLUSH.includes((error as NodeJS.ErrnoException).code)) throw error;
  }
}

/** The file's bytes one part after the other, each in the same memory, which is wiped at the end. */
function* partsOf(path: string): Generator<Uint8Array> {
  const file = openSync(path, 'r');
  // Most files are far smaller than a part. One more byte tells that a file has grown.
  const memory = Buffer.allocUnsafeSlow(Math.min(PART_BYTES, fstatSync(file).size + 1));
  try {
    for (;;) {
      const length = readSync(file, memory);
      if (length === 0) return;
      yield memory.subarray(0, length);
    }
  } finally {
    memory.fill(0);
    closeSync(file);
  }
}
