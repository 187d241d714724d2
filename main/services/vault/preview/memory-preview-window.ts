import { readFile } from 'node:fs/promises';
import type { MemoryView, MemoryViewOptions, ViewAnswer } from '@korvano/platform/memory-view.ts';
import type { ApplicationWindow } from '@korvano/platform/window.ts';
import { DOCUMENT_PREVIEW_TYPES } from '@korvano/shared/documents/preview-types.ts';
import { findViewerFile } from './viewer-files.ts';

export interface PreviewOptions {
  readonly openMemoryView: (window: ApplicationWindow, options: MemoryViewOptions) => MemoryView;
  /** The window to show documents over; none while it is closed. */
  readonly parentWindow: () => ApplicationWindow | undefined;
}

export interface PreviewedDocument {
  /** Stands above it. */
  readonly name: string;
  /** With its dot, in lower case. */
  readonly extension: string;
  /** The page that it opens at, counted from 1. */
  readonly page?: number;
  /** The document's content, which stays the caller's. */
  readonly bytes: Uint8Array;
}

interface Preview {
  readonly name: string;
  /** Overwritten when the preview closes. */
  readonly content: Uint8Array;
  readonly mediaType: string;
  readonly view: MemoryView;
}

const PDF = 'application/pdf';
/** How the page shows what is no picture. */
const VIEWS: Readonly<Record<string, string>> = { [PDF]: 'pdf', 'text/plain': 'text' };
const HEADERS = {
  'Cache-Control': 'no-store, no-cache, max-age=0',
  'X-Content-Type-Options': 'nosniff',
};
const NOT_FOUND: ViewAnswer = {
  status: 404,
  headers: { 'Content-Type': 'text/plain' },
  body: new TextEncoder().encode('Not found'),
};

/**
 * Shows one document at a time over the application's window, from memory. The page that draws it has a process of its
 * own and no bridge; the application's own page never gets the bytes, and nothing of them reaches the disk.
 */
export class MemoryPreviewOpener {
  readonly #options: PreviewOptions;
  #open: Preview | undefined;

  constructor(options: PreviewOptions) {
    this.#options = options;
  }

  /**
   * Resolves once the page that shows the document has loaded, or was closed before that; it closes another that is
   * open. The caller may overwrite the bytes as soon as this settles.
   */
  async open({ name, extension, bytes, page = 1 }: PreviewedDocument): Promise<void> {
    const mediaType = previewMimeType(extension);
    if (!mediaType) throw new Error('This format needs an explicit export to open in another app.');
    if (bytes.length === 0) throw new Error('Preview content is unavailable.');
    const window = this.#options.parentWindow();
    if (!window || window.isDestroyed()) throw new Error('The main app window is unavailable for preview.');
    this.closeAll();

    const content = Uint8Array.from(bytes);
    let isLost = false;
    const dispose = (): void => this.#dispose(preview);
    const view = this.#options.openMemoryView(window, {
      entry: `/viewer?type=${VIEWS[mediaType] ?? 'image'}${page > 1 ? `&page=${page}` : ''}`,
      answer: (request) => (this.#open === preview ? answer(preview, request) : NOT_FOUND),
      onNavigate: (path) => {
        if (path === '/close') dispose();
      },
      onGone: () => {
        isLost = true;
        dispose();
      },
    });
    const preview: Preview = { name, content, mediaType, view };
    this.#open = preview;
    try {
      await view.loaded;
    } catch (error) {
      // Somebody was quicker to close it, or to open another: nothing failed.
      const isClosed = this.#open !== preview && !isLost;
      dispose();
      if (!isClosed) throw error;
    }
  }

  closeAll(): void {
    if (this.#open) this.#dispose(this.#open);
  }

  #dispose(preview: Preview): void {
    if (this.#open !== preview) return;
    this.#open = undefined;
    preview.view.close();
    preview.content.fill(0);
  }
}

/** What the page is served that extension as; none for a format that it cannot show. */
export function previewMimeType(extension: string): string | undefined {
  const name = extension.trim().toLowerCase();
  const dotted = name.startsWith('.') ? name : `.${name}`;
  return Object.hasOwn(DOCUMENT_PREVIEW_TYPES, dotted) ? DOCUMENT_PREVIEW_TYPES[dotted] : undefined;
}

async function answer(
  { name, content, mediaType }: Preview,
  { method, path }: { readonly method: string; readonly path: string },
): Promise<ViewAnswer> {
  if (method !== 'GET') return NOT_FOUND;
  const [address = ''] = path.split('?', 1);
  if (address === '/content')
    return {
      status: 200,
      headers: { ...HEADERS, 'Content-Type': mediaType, 'Content-Disposition': 'inline' },
      body: content,
    };
  // Not in an address: those are written down by whoever keeps a history.
  if (address === '/name')
    return {
      status: 200,
      headers: { ...HEADERS, 'Content-Type': 'text/plain; charset=utf-8' },
      body: new TextEncoder().encode(name),
    };
  const file = findViewerFile(address, { isPdf: mediaType === PDF });
  if (!file) return NOT_FOUND;
  return {
    status: 200,
    headers: { ...HEADERS, 'Content-Type': file.mediaType },
    body: await readFile(file.path),
  };
}
