import type { DocumentThumbnail, MissingThumbnail } from '@korvano/shared/bridge/document-views.ts';
import { useCallback, useEffect, useSyncExternalStore } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import type { DocumentSummary } from './document-summary.ts';

/** What is known of a document's thumbnail. One that could not be had is not asked for again. */
export type ThumbnailEntry =
  { readonly loading: true } | DocumentThumbnail | MissingThumbnail | { readonly ok: false };

/** Twice the size at which the widest tile shows it, for screens with fine pixels. */
const BOX = { width: 480, height: 480 };
const PARALLEL_LOADS = 2;
const KEPT_THUMBNAILS = 400;

interface Wish {
  readonly documentId: string;
  /** How many places on the screen wait for it. */
  places: number;
}

/**
 * Fetches the thumbnails of the documents that are in sight, a few at a time, and keeps the latest in memory by the
 * digest of their files: a replaced file gets a new picture. What is out of sight before its turn is not fetched.
 */
export class ThumbnailLoader {
  readonly #entries = new Map<string, ThumbnailEntry>();
  readonly #wishes = new Map<string, Wish>();
  readonly #listeners = new Set<() => void>();
  #loads = 0;
  #forgettings = 0;

  /** What has come; until then it counts as loading, since whoever asks wants it. */
  entryOf(digest: string): ThumbnailEntry {
    return this.#entries.get(digest) ?? LOADING;
  }

  subscribe(listener: () => void): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }

  /** Has the thumbnail fetched; the returned function takes the wish back. */
  want(digest: string, documentId: string): () => void {
    const wish = this.#wishes.get(digest) ?? { documentId, places: 0 };
    wish.places += 1;
    this.#wishes.set(digest, wish);
    this.#loadNext();
    return () => {
      wish.places -= 1;
      if (wish.places === 0 && this.#wishes.get(digest) === wish) this.#wishes.delete(digest);
    };
  }

  /** Nothing of a vault's documents stays after its lock; answers that are still on their way are dropped. */
  forgetAll(): void {
    this.#forgettings += 1;
    this.#loads = 0;
    this.#entries.clear();
    this.#wishes.clear();
    this.#tell();
  }

  #loadNext(): void {
    for (const [digest, { documentId }] of this.#wishes) {
      if (this.#loads >= PARALLEL_LOADS) return;
      if (!this.#entries.has(digest)) void this.#load(digest, documentId);
    }
  }

  async #load(digest: string, documentId: string): Promise<void> {
    const forgettings = this.#forgettings;
    this.#loads += 1;
    this.#entries.set(digest, LOADING);
    const entry = await getBridge()
      .vault.getDocumentThumbnail(documentId, BOX)
      .catch(() => MISSING);
    if (forgettings !== this.#forgettings) return;
    this.#loads -= 1;
    this.#keep(digest, entry);
    this.#tell();
    this.#loadNext();
  }

  #keep(digest: string, entry: ThumbnailEntry): void {
    this.#entries.delete(digest);
    this.#entries.set(digest, entry);
    for (const oldest of this.#entries.keys()) {
      if (this.#entries.size <= KEPT_THUMBNAILS) return;
      if (!this.#wishes.has(oldest)) this.#entries.delete(oldest);
    }
  }

  #tell(): void {
    for (const listener of this.#listeners) listener();
  }
}

const LOADING = { loading: true } as const;
const MISSING = { ok: false } as const;

/** The one loader of the page. */
export const thumbnailLoader = new ThumbnailLoader();

/** A document's thumbnail, fetched while the component is shown; undefined for a document without a digest. */
export function useThumbnail({
  id,
  sha256,
}: Pick<DocumentSummary, 'id' | 'sha256'>): ThumbnailEntry | undefined {
  useEffect(() => (sha256 ? thumbnailLoader.want(sha256, id) : undefined), [id, sha256]);
  const read = useCallback(() => (sha256 ? thumbnailLoader.entryOf(sha256) : undefined), [sha256]);
  return useSyncExternalStore(subscribe, read);
}

const subscribe = (listener: () => void) => thumbnailLoader.subscribe(listener);

/** The picture's address, when there is a picture. */
export function thumbnailUrlOf(thumbnail: ThumbnailEntry | null | undefined): string | undefined {
  if (!thumbnail || !('dataUrl' in thumbnail)) return undefined;
  return thumbnail.dataUrl.startsWith('data:image/') ? thumbnail.dataUrl : undefined;
}

export function isThumbnailLoading(thumbnail: ThumbnailEntry | null | undefined): boolean {
  return thumbnail != null && 'loading' in thumbnail;
}
