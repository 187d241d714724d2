import { inflateSync } from 'node:zlib';

/** More comes from a file that wants to fill the memory: the library's own way stops where the page needs no more. */
const MOST_BYTES = 512 * 2 ** 20;

/**
 * What the PDF library unpacks a stream with, in place of the system's `DecompressionStream`: that goes through several
 * queues for each of the hundreds of small streams of a document, which takes longer than the unpacking. It fails as that
 * does, and the library then unpacks what it can by itself.
 */
export class InflateAtOnce {
  #unpacked: Uint8Array | undefined;
  #failure: unknown;

  constructor(format: string) {
    if (format !== 'deflate') throw new TypeError(`Unsupported format: ${format}`);
  }

  readonly writable = {
    getWriter: () => ({
      ready: Promise.resolve(),
      write: async (packed: Uint8Array) => {
        try {
          this.#unpacked = inflateSync(packed, { maxOutputLength: MOST_BYTES });
        } catch (error) {
          this.#failure = error;
        }
      },
      close: async () => {},
    }),
  };

  /** The library writes everything before it begins to read. */
  readonly readable = this.#read();

  async *#read(): AsyncGenerator<Uint8Array> {
    if (!this.#unpacked) throw this.#failure;
    yield this.#unpacked;
  }
}
