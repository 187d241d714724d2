import { createDecipheriv, createHmac, pbkdf2Sync } from 'node:crypto';
import { closeSync, fstatSync, openSync } from 'node:fs';
import { FRAME_HEADER, isNextFrame, LOG_HEADER, sumsOf } from '../committed-frames.ts';
import { SQLITE_MAGIC, sidecarPathsFor } from '../database-files.ts';
import { findLogFault } from '../foreign-log.ts';
import { readBytes } from '../read-bytes.ts';
import { mendByte } from './mend-byte.ts';
import { isTreePage } from './tree-pages.ts';

/*
 * A page as the cipher stores it: the encrypted content, the 16 bytes that began its encryption, and a digest of both
 * and of the page's number. The first page has the file's salt and eight readable bytes before its content.
 */
const PAGE_SIZE = 4096;
const DIGEST_LENGTH = 64;
const BLOCK = 16;
const FEW_DIGEST_BYTES = 16;
const DIGEST_START = PAGE_SIZE - DIGEST_LENGTH;
export const USABLE_SIZE = DIGEST_START - BLOCK;

const SALT_LENGTH = 16;
const FIRST_PAGE_START = 24;
const MAC_SALT_MASK = 0x3a;
const MAC_KEY_ROUNDS = 2;
/** The readable bytes: the length of a page and of its end, and shares that never change. This says that there is no log. */
const READABLE_HEADER = Buffer.from([PAGE_SIZE >> 8, 0, 1, 1, PAGE_SIZE - USABLE_SIZE, 64, 32, 32]);
const LOG_MARKS = [2, 3];

/** Damage on so few pages may be altered bytes, and finding one of any kind takes seconds for each page. */
const FEW_PAGES = 2;
/** On more it is none, and whole parts of the file are gone. */
const MANY_PAGES = 60;
/** An encrypted page has nearly all of the 256; one that was overwritten by anything else has not. */
const FEWEST_DIFFERENT_BYTES = 240;

/** By chance one page in some 100,000 looks like a part of a tree. */
const SAMPLE = 200;
const ENOUGH = 3;

interface Place {
  readonly file: number;
  readonly offset: number;
}

/**
 * The pages of an encrypted database, read one by one past whatever is damaged, with what the write-ahead log has
 * committed. Changes nothing. A page with one altered byte is given as it was: its digest proves it.
 */
export class EncryptedPages {
  readonly count: number;
  readonly #key: Uint8Array;
  readonly #files: number[] = [];
  readonly #committed = new Map<number, Place>();
  readonly #salt: Uint8Array;
  readonly #macKey: Uint8Array | undefined;
  /** Whether the salt or the bytes after it were altered, of which no digest is made. */
  #isHeaderMended: boolean;
  /** Damaged pages as they were; nothing for those that cannot be told any more. */
  readonly #mended = new Map<number, Buffer | undefined>();
  readonly #refused = new Set<string>();

  /** Without `mends` damaged pages are only found, which takes no longer than to read them. */
  constructor(path: string, key: Uint8Array, { mends = true }: { readonly mends?: boolean } = {}) {
    this.#key = key;
    const file = this.#open(path);
    this.#salt = this.#readBytes(file, 0, SALT_LENGTH) ?? new Uint8Array(SALT_LENGTH);
    let count = Math.ceil(fstatSync(file).size / PAGE_SIZE);
    const [logPath] = sidecarPathsFor(path);
    try {
      if (!isLogForeign(path, key)) count = this.#findCommittedFrames(this.#open(logPath)) || count;
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error;
    }
    this.count = count;
    const header = this.#readBytes(file, SALT_LENGTH, READABLE_HEADER.length);
    this.#isHeaderMended = READABLE_HEADER.some(
      (byte, index) => !LOG_MARKS.includes(index) && byte !== header?.[index],
    );
    this.#macKey = this.#findMacKey();
    if (!this.#macKey) this.#mended.set(1, undefined);
    else {
      this.#findDamagedPages(this.#macKey);
      if (mends) this.#mendPages(this.#macKey);
    }
  }

  /** Whether the key is this file's. Where the salt is lost, no digest can tell, but pages that make sense do. */
  get opensWithKey(): boolean {
    if (this.#macKey) return true;
    const sample = Array.from({ length: Math.min(this.count, SAMPLE) }, (_, index) => this.read(index + 1));
    return sample.filter((page) => page && isTreePage(page)).length >= ENOUGH;
  }

  /** The places that the disk did not give: nobody knows whether what they hold is damaged. */
  get refused(): readonly string[] {
    return [...this.#refused].sort();
  }

  /** Whether the disk gave every page as it was written. */
  get isIntact(): boolean {
    return this.#refused.size === 0 && this.#mended.size === 0 && !this.#isHeaderMended;
  }

  /** Whether the log beside the file belongs to it, and was not left by another. */
  get hasOwnLog(): boolean {
    return (
      this.#macKey !== undefined && [...this.#committed.keys()].some((number) => !this.#mended.has(number))
    );
  }

  /** Whether altered bytes were all that was wrong, and every page is known as it was. */
  get isWhole(): boolean {
    const pages = [...this.#mended.values()];
    return (this.#isHeaderMended || pages.length > 0) && pages.every((page) => page !== undefined);
  }

  /** The page's content, or nothing when it cannot be told any more. */
  read(number: number): Buffer | undefined {
    if (number < 1 || number > this.count) return undefined;
    const page = this.#mended.has(number) ? this.#mended.get(number) : this.#readEncrypted(number);
    return page && this.#decrypt(page, number);
  }

  /** Every page in the clear: one after the other they are the database as SQLite opens it from memory. Lost ones are blank. */
  *contents(): Generator<Buffer> {
    for (let number = 1; number <= this.count; number++) {
      const page = Buffer.alloc(PAGE_SIZE);
      this.read(number)?.copy(page);
      yield page;
    }
  }

  close(): void {
    for (const file of this.#files.splice(0)) closeSync(file);
  }

  #open(path: string): number {
    const file = openSync(path, 'r');
    this.#files.push(file);
    return file;
  }

  /** Remembers the newest committed frame of each page, and gives the number of pages that the last commit left. */
  #findCommittedFrames(file: number): number {
    const { size } = fstatSync(file);
    if (size < LOG_HEADER) return 0;
    const macKey = this.#macKeyOf(this.#salt);
    const header = this.#readBytes(file, 0, LOG_HEADER);
    // Each frame has them too, should the header be what can't be read.
    let salts = header?.subarray(16, 24);
    let sums = header && sumsOf(header);
    const uncommitted = new Map<number, Place>();
    let count = 0;
    const frameLength = FRAME_HEADER + PAGE_SIZE;
    for (let offset = LOG_HEADER; offset + frameLength <= size; offset += frameLength) {
      const frame = this.#readBytes(file, offset, FRAME_HEADER);
      if (frame) salts ??= frame.subarray(8, 16);
      // What was committed behind a spot that can't be read still counts. An earlier log's frames, which lie behind, don't.
      if (!frame || !salts?.equals(frame.subarray(8, 16))) {
        sums = undefined;
        continue;
      }
      const number = frame.readUInt32BE(0);
      const page = this.#readBytes(file, offset + FRAME_HEADER, PAGE_SIZE);
      if (page && sums && !isNextFrame(sums, frame, page)) {
        // A change that was taken back left it there, unless the page is damaged and the log goes on behind it.
        const isDamaged = alteredDigestBytes(page, number, macKey) > 0;
        if (!isDamaged || !this.#goesOnBehind(file, offset, frame)) return count;
      }
      sums = sumsOf(frame);
      uncommitted.set(number, { file, offset: offset + FRAME_HEADER });
      const pagesAfterCommit = frame.readUInt32BE(4);
      if (pagesAfterCommit === 0) continue;
      count = pagesAfterCommit;
      for (const [page, place] of uncommitted) this.#committed.set(page, place);
      uncommitted.clear();
    }
    return count;
  }

  /** Whether whole frames of the same log follow, however many damaged ones lie between. */
  #goesOnBehind(file: number, offset: number, frame: Buffer): boolean {
    const salts = frame.subarray(8, 16);
    let sums: Buffer | undefined = sumsOf(frame);
    for (let place = offset + FRAME_HEADER + PAGE_SIZE; ; place += FRAME_HEADER + PAGE_SIZE) {
      const next = this.#readBytes(file, place, FRAME_HEADER);
      if (!next) return false;
      const isOfLog = salts.equals(next.subarray(8, 16));
      const page = isOfLog && sums && this.#readBytes(file, place + FRAME_HEADER, PAGE_SIZE);
      if (page && sums && isNextFrame(sums, next, page)) return true;
      sums = isOfLog ? sumsOf(next) : undefined;
    }
  }

  #findDamagedPages(macKey: Uint8Array): void {
    for (let number = 1; number <= this.count; number++) {
      const page = this.#readEncrypted(number);
      const altered = page ? alteredDigestBytes(page, number, macKey) : DIGEST_LENGTH;
      // A few say that the digest itself was hit, and not the page.
      if (altered > 0) this.#mended.set(number, altered <= FEW_DIGEST_BYTES ? page : undefined);
    }
  }

  #mendPages(macKey: Uint8Array): void {
    if (this.#mended.size > MANY_PAGES) return;
    for (const [number, mended] of this.#mended) {
      const page = mended ? undefined : this.#readEncrypted(number);
      if (!page || new Set(page).size < FEWEST_DIFFERENT_BYTES) continue;
      const message = coveredBy(page, number);
      const digest = page.subarray(DIGEST_START);
      if (!mendByte(message, digest, macKey, this.#mended.size <= FEW_PAGES)) continue;
      message.copy(page, coveredFrom(number), 0, DIGEST_START - coveredFrom(number));
      this.#mended.set(number, page);
    }
  }

  #readEncrypted(number: number): Buffer | undefined {
    const { file, offset } = this.#committed.get(number) ?? {
      file: this.#files[0] as number,
      offset: (number - 1) * PAGE_SIZE,
    };
    return this.#readBytes(file, offset, PAGE_SIZE);
  }

  /** Nothing past the end of the file, and where the disk has given up. */
  #readBytes(file: number, offset: number, length: number): Buffer | undefined {
    try {
      return readBytes(file, offset, length);
    } catch {
      this.#refused.add(`${this.#files.indexOf(file)}:${offset}`);
      return undefined;
    }
  }

  /** The salt only makes the key of the digests. When it was hit, every page tells which byte of it is wrong. */
  #findMacKey(): Uint8Array | undefined {
    const witnesses = [2, 3, 4, Math.ceil(this.count / 2), this.count]
      .map((number) => ({ number, page: this.#readEncrypted(number) }))
      .filter(({ page }) => page !== undefined);
    const proves = (macKey: Uint8Array) =>
      witnesses.some(({ number, page }) => page && alteredDigestBytes(page, number, macKey) === 0);

    const macKey = this.#macKeyOf(this.#salt);
    if (proves(macKey)) return macKey;
    for (let place = 0; place < SALT_LENGTH; place++)
      for (let change = 1; change < 256; change++) {
        const salt = Uint8Array.from(this.#salt);
        salt[place] = Number(salt[place]) ^ change;
        const candidate = this.#macKeyOf(salt);
        if (!proves(candidate)) continue;
        this.#isHeaderMended = true;
        return candidate;
      }
    return undefined;
  }

  #macKeyOf(salt: Uint8Array): Uint8Array {
    const masked = salt.map((byte) => byte ^ MAC_SALT_MASK);
    return pbkdf2Sync(this.#key, masked, MAC_KEY_ROUNDS, this.#key.length, 'sha512');
  }

  #decrypt(page: Buffer, number: number): Buffer {
    const start = page.subarray(USABLE_SIZE, DIGEST_START);
    if (number !== 1) return this.#decipher('aes-256-cbc', start, page.subarray(0, USABLE_SIZE));

    // Its length is no multiple of the cipher's blocks: the last whole block has lent its end to the part after it.
    const content = page.subarray(FIRST_PAGE_START, USABLE_SIZE);
    const partLength = content.length % BLOCK;
    const lenderStart = content.length - BLOCK - partLength;
    const part = content.subarray(lenderStart + BLOCK);
    const lender = this.#decipher('aes-256-ecb', null, content.subarray(lenderStart, lenderStart + BLOCK));
    const end = part.map((byte, index) => byte ^ Number(lender[index]));
    const whole = Buffer.concat([content.subarray(0, lenderStart), part, lender.subarray(partLength)]);
    return Buffer.concat([SQLITE_MAGIC, READABLE_HEADER, this.#decipher('aes-256-cbc', start, whole), end]);
  }

  #decipher(algorithm: string, start: Uint8Array | null, bytes: Uint8Array): Buffer {
    const decipher = createDecipheriv(algorithm, this.#key, start).setAutoPadding(false);
    return Buffer.concat([decipher.update(bytes), decipher.final()]);
  }
}

/** One that the disk doesn't give whole is looked at as the own one. */
function isLogForeign(path: string, key: Uint8Array): boolean {
  try {
    return findLogFault(path, key) === 'foreign';
  } catch {
    return false;
  }
}

const coveredFrom = (number: number): number => (number === 1 ? FIRST_PAGE_START : 0);

/** What a page's digest is made of. */
function coveredBy(page: Buffer, number: number): Buffer {
  const numberBytes = Buffer.alloc(4);
  numberBytes.writeUInt32LE(number);
  return Buffer.concat([page.subarray(coveredFrom(number), DIGEST_START), numberBytes]);
}

/** How many bytes of the page's digest are not what the page makes them: none when all is well. */
function alteredDigestBytes(page: Buffer, number: number, macKey: Uint8Array): number {
  const digest = createHmac('sha512', macKey).update(coveredBy(page, number)).digest();
  return digest.reduce((sum, byte, index) => sum + Number(byte !== page[DIGEST_START + index]), 0);
}
