import { setImmediate as nextTurn } from 'node:timers/promises';
import type { DocumentThumbnail, MissingThumbnail } from '@korvano/shared/bridge/document-views.ts';
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { endOf } from '../../../background/end-of.ts';
import { loadPlaintextForProcessing } from '../document-bytes.ts';
import { safePlaintextExtension } from '../extensions.ts';
import { liveDocument, type VaultContext } from '../vault-context.ts';
import { type Box, normalizeThumbnailSize } from './thumbnail-box.ts';
import { ThumbnailCache } from './thumbnail-cache.ts';
import { ThumbnailMaker } from './thumbnail-maker.ts';

export type ThumbnailResult = DocumentThumbnail | MissingThumbnail;

const IMAGES: ReadonlySet<string> = new Set(['.png', '.jpg', '.jpeg', '.webp', '.tif', '.tiff']);
/** A larger document has the picture of its type: it would be held in memory whole, for a few pixels. */
const MAX_PICTURED_BYTES = 64 * 1024 * 1024;
const TRANSPARENT_IMAGES: ReadonlySet<string> = new Set(['.png', '.webp']);

/**
 * Small pictures of documents, made one at a time and kept in memory only. A lock forgets them all, and none that was
 * asked for before it is given out afterwards.
 */
export class DocumentThumbnails {
  readonly #context: VaultContext;
  readonly #maker: ThumbnailMaker;
  readonly #cache = new ThumbnailCache();
  #underWay = new Map<string, Promise<ThumbnailResult>>();
  /** Settles with the last thumbnail that was asked for. */
  #queue: Promise<unknown> = Promise.resolve();

  constructor(context: VaultContext, maker = new ThumbnailMaker()) {
    this.#context = context;
    this.#maker = maker;
  }

  /** Throws for a document that is gone or does not open; a picture that cannot be made is told in the result. */
  async get(documentId: string, options: object = {}): Promise<ThumbnailResult> {
    const assertSession = this.#context.authService.watchSession();
    const document = liveDocument(this.#context, documentId);
    const box = normalizeThumbnailSize(options);
    // Another file gives the document another name or digest in the vault, and with it another picture.
    const key = [document.id, document.vaultFileName, document.sha256, box.width, box.height].join('\0');
    const known = this.#cache.get(key) ?? this.#underWay.get(key);
    if (known) return known;

    const making = this.#enqueue(documentId, box, assertSession);
    const underWay = this.#underWay;
    underWay.set(key, making);
    try {
      const result = await making;
      if (result.ok) this.#cache.add(key, result);
      return result;
    } finally {
      underWay.delete(key);
    }
  }

  /** Forgets everything and ends what is being drawn. */
  clear(): void {
    this.#cache.clear();
    this.#underWay = new Map();
    this.#maker.dispose();
  }

  #enqueue(documentId: string, box: Box, assertSession: () => void): Promise<ThumbnailResult> {
    const result = this.#queue.then(async () => {
      // Other requests are served between two documents.
      await nextTurn();
      assertSession();
      const thumbnail = await this.#make(liveDocument(this.#context, documentId), box);
      if (thumbnail.ok) assertSession();
      return thumbnail;
    });
    this.#queue = endOf(result);
    return result;
  }

  async #make(document: DocumentRecord, box: Box): Promise<ThumbnailResult> {
    const documentId = document.id;
    const extension = safePlaintextExtension(document);
    const isImage = IMAGES.has(extension);
    const canPicture = (isImage || extension === '.pdf') && document.sizeBytes <= MAX_PICTURED_BYTES;
    if (!canPicture) return { ok: false, documentId, reason: 'thumbnail_unavailable' };
    const { plaintext } = await loadPlaintextForProcessing(this.#context, documentId);
    try {
      const keepsAlpha = TRANSPARENT_IMAGES.has(extension);
      const encoded = await this.#maker.make(plaintext, { isPdf: !isImage, box, keepsAlpha });
      return { ok: true, documentId, ...encoded, source: isImage ? 'image_original' : 'system_thumbnail' };
    } catch (error) {
      const detail = error instanceof Error ? error.message : 'thumbnail generation failed';
      return { ok: false, documentId, reason: 'thumbnail_failed', detail };
    } finally {
      plaintext.fill(0);
    }
  }
}
