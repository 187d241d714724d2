import type { DocumentDetailApi } from './document-detail-api.ts';

export interface OpenedPreview {
  readonly ok: true;
  readonly previewMode: 'memory';
  /** When the document was opened, as its usage tells from now on. */
  readonly openedAt: string;
}

/** The box in pixels that a picture must fit into; 520 × 680 unless given. */
export interface ThumbnailBox {
  readonly width?: number;
  readonly height?: number;
}

export interface DocumentThumbnail {
  readonly ok: true;
  readonly documentId: string;
  /** For an `img`. Forget it when the vault locks. */
  readonly dataUrl: string;
  readonly mimeType: string;
  readonly width: number;
  readonly height: number;
  /** Whether the document is a picture itself or has its first page shown. */
  readonly source: 'image_original' | 'system_thumbnail';
}

export interface MissingThumbnail {
  readonly ok: false;
  readonly documentId: string;
  /** `thumbnail_unavailable` for a format that has no picture; a failure may pass. */
  readonly reason: 'thumbnailer_unavailable' | 'thumbnail_unavailable' | 'thumbnail_failed';
  readonly detail?: string;
}

/** What the vault's namespace offers to look at a document. Nothing of it ever lies readable on the disk. */
export interface DocumentViewsApi {
  /** The same as in `documents`. */
  getDetail: DocumentDetailApi['getDetail'];
  /**
   * Lays the document over the window until the person closes it or the vault locks. Fails for a format that is not in
   * `DOCUMENT_PREVIEW_TYPES`. It opens at the page, counted from 1, or at the last one when there are fewer.
   */
  openDocumentPreview(documentId: string, page?: number): Promise<OpenedPreview>;
  /** One at a time is made, so ask only for what is about to be seen. */
  getDocumentThumbnail(
    documentId: string,
    options?: ThumbnailBox,
  ): Promise<DocumentThumbnail | MissingThumbnail>;
}
