import type { PagePreviews, ToolInput } from '@korvano/shared/bridge/document-ops.ts';
import { extensionOf, isPhoto, onlyInput, type ToolFile } from '@korvano/shared/document-ops/tool-file.ts';
import { DOCUMENT_PREVIEW_TYPES } from '@korvano/shared/documents/preview-types.ts';
import { decodeText } from '@korvano/shared/text/decode-text.ts';
import type { LoadedInputs } from './tool-inputs.ts';
import type { ToolProcess, ToolProcesses } from './tool-processes.ts';
import type { PagePicture } from './worker/messages.ts';

/** Of more pages nobody finds one by its picture, so they are drawn only where somebody names them. */
const MAX_PREVIEW_PAGES = 150;
const THUMBNAIL = { longEdgePx: 240, quality: 70 };
export const ENLARGED = { longEdgePx: 1600, quality: 85 };
/** A text of several hundred pages; nobody compares more. */
const MAX_TEXT_BYTES = 2 ** 20;
/** Documents that stay open, as the pages of several stand side by side. */
const MOST_OPEN = 3;

interface ShownDocument {
  readonly pageCount: number;
  draw(picture: PagePicture): Promise<string>;
  close(): void;
}

interface OpenDocument {
  readonly opening: Promise<ShownDocument | PagePreviews>;
  /** Requests that it serves just now. */
  users: number;
}

export interface PageRequest {
  readonly password: string;
  /** One enlarged page; 0 for small ones. */
  readonly pageNumber: number;
  /** The small ones that are wanted; all when absent. */
  readonly pageNumbers?: readonly number[] | undefined;
}

/** Pictures of pages. A document is opened once while its pages are looked at, and a page drawn once for all who ask. */
export class PageViews {
  readonly #processes: ToolProcesses;
  readonly #open = new Map<string, OpenDocument>();

  constructor(processes: ToolProcesses) {
    this.#processes = processes;
  }

  async preview(
    reference: ToolInput,
    request: PageRequest,
    load: () => Promise<LoadedInputs>,
    signal: AbortSignal,
  ): Promise<PagePreviews> {
    const key = JSON.stringify([reference, request.password]);
    const entry = this.#open.get(key) ?? {
      opening: load().then((loaded) => this.#openFile(loaded, request.password, signal)),
      users: 0,
    };
    // The one looked at last is the last to be closed.
    this.#open.delete(key);
    this.#open.set(key, entry);
    entry.users++;
    try {
      return await drawPages(await entry.opening, request);
    } catch (error) {
      if (this.#open.get(key) === entry) this.#open.delete(key);
      closeWhenOpen(entry.opening);
      throw error;
    } finally {
      entry.users--;
      this.#closeOldest();
    }
  }

  /** Forgets every document. */
  close(): void {
    for (const { opening } of this.#open.values()) closeWhenOpen(opening);
    this.#open.clear();
  }

  #closeOldest(): void {
    for (const [key, { opening, users }] of this.#open) {
      if (this.#open.size <= MOST_OPEN) return;
      if (users > 0) continue;
      this.#open.delete(key);
      closeWhenOpen(opening);
    }
  }

  /** Of a file that has no pages, all there is to show. */
  async #openFile(
    { files, release }: LoadedInputs,
    password: string,
    signal: AbortSignal,
  ): Promise<ShownDocument | PagePreviews> {
    try {
      const file = onlyInput(files);
      if (!isPhoto(file) && extensionOf(file.name) !== 'pdf') return showWithoutPages(file);
      return await this.#openPages(file, password, signal);
    } finally {
      release();
    }
  }

  async #openPages(file: ToolFile, password: string, signal: AbortSignal): Promise<ShownDocument> {
    const process = this.#processes.take([file], signal);
    try {
      const { value } = await process.run('open', { password }, [file]);
      return showPages(process, value.pageCount);
    } catch (error) {
      process.release({ holdsDocument: true });
      throw error;
    }
  }
}

function showWithoutPages({ name, bytes }: ToolFile): PagePreviews {
  const isText = DOCUMENT_PREVIEW_TYPES[`.${extensionOf(name)}`] === 'text/plain';
  const text = isText ? { text: decodeText(bytes.subarray(0, MAX_TEXT_BYTES)) } : {};
  return { pageCount: 0, tooMany: false, pages: [], ...text };
}

async function drawPages(
  shown: ShownDocument | PagePreviews,
  { pageNumber, pageNumbers }: PageRequest,
): Promise<PagePreviews> {
  if ('pages' in shown) return shown;
  const { pageCount } = shown;
  if (pageNumber >= 1 && pageNumber <= pageCount) {
    const dataUrl = await shown.draw({ ...ENLARGED, pageNumber });
    return { pageCount, tooMany: false, pages: [{ pageNumber, dataUrl }] };
  }
  if (!pageNumbers && pageCount > MAX_PREVIEW_PAGES) return { pageCount, tooMany: true, pages: [] };
  const all = Array.from({ length: pageCount }, (_, index) => index + 1);
  const wanted = pageNumbers ? all.filter((number) => pageNumbers.includes(number)) : all;
  const pages = await Promise.all(
    wanted.map(async (number) => ({
      pageNumber: number,
      dataUrl: await shown.draw({ ...THUMBNAIL, pageNumber: number }),
    })),
  );
  return { pageCount, tooMany: false, pages };
}

function closeWhenOpen(opening: OpenDocument['opening']): void {
  opening.then(
    (shown) => 'close' in shown && shown.close(),
    () => {},
  );
}

/** One page at a time; requests for the same picture share it while it is drawn. */
function showPages(process: ToolProcess, pageCount: number): ShownDocument {
  const underWay = new Map<string, Promise<string>>();
  let last: Promise<unknown> = Promise.resolve();
  return {
    pageCount,
    draw(picture) {
      const key = JSON.stringify(picture);
      const known = underWay.get(key);
      if (known) return known;
      const drawing = last.then(async () => {
        const { files } = await process.run('draw', picture);
        return toDataUrl(files[0]);
      });
      underWay.set(key, drawing);
      last = drawing.catch(() => {}).finally(() => underWay.delete(key));
      return drawing;
    },
    // What is still being drawn comes first. Then the next document finds a process that runs already.
    close: () =>
      void last
        .then(() => process.run('close', null))
        .then(
          () => process.release(),
          () => process.release({ holdsDocument: true }),
        ),
  };
}

export function toDataUrl(picture: ToolFile | undefined): string {
  const { buffer, byteOffset, length } = picture?.bytes ?? new Uint8Array();
  return `data:image/jpeg;base64,${Buffer.from(buffer, byteOffset, length).toString('base64')}`;
}
