/*
 * Holds thumbnails within a limit on their count and one on their summed data URL lengths, using a
 * Map's insertion order: a read moves an entry to the end, and an addition drops entries from the
 * front.
 */
import type { DocumentThumbnail } from '@korvano/shared/bridge/document-views.ts';

const MAX_ENTRIES = 300;
const MAX_BYTES = 48 * 1024 * 1024;

/** The thumbnails that were seen last, in memory only. */
export class ThumbnailCache {
  /** In the order of their last use. */
  readonly #thumbnails = new Map<string, DocumentThumbnail>();
  #bytes = 0;

  get(key: string): DocumentThumbnail | undefined {
    const thumbnail = this.#thumbnails.get(key);
    if (thumbnail) {
      this.#thumbnails.delete(key);
      this.#thumbnails.set(key, thumbnail);
    }
    return thumbnail;
  }

  add(key: string, thumbnail: DocumentThumbnail): void {
    // Such a picture would push out all the others and then itself.
    if (thumbnail.dataUrl.length > MAX_BYTES) return;
    // An entry under the same key would otherwise be counted twice.
    this.#forget(key);
    this.#thumbnails.set(key, thumbnail);
    this.#bytes += thumbnail.dataUrl.length;
    for (const oldest of this.#thumbnails.keys()) {
      if (this.#thumbnails.size <= MAX_ENTRIES && this.#bytes <= MAX_BYTES) return;
      this.#forget(oldest);
    }
  }

  clear(): void {
    this.#thumbnails.clear();
    this.#bytes = 0;
  }

  #forget(key: string): void {
    this.#bytes -= this.#thumbnails.get(key)?.dataUrl.length ?? 0;
    this.#thumbnails.delete(key);
  }
}
