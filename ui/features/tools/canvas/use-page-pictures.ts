import { useCallback, useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { toUserMessage } from '../../shared/user-message.ts';
import type { StageFile } from '../presenters/use-tool-files.ts';

/** Of one file, so many pages are asked for at once, and so many files draw theirs side by side. */
const [PAGES_AT_ONCE, FILES_AT_ONCE] = [8, 4];

export interface FilePictures {
  /** 0 until the file has been opened. */
  readonly pageCount: number;
  /** By the page's number. */
  readonly images: ReadonlyMap<number, string>;
  /** Why it could not be opened with the password that it has. */
  readonly message: string;
}

const NONE: FilePictures = { pageCount: 0, images: new Map(), message: '' };

/** Small pictures of the pages that somebody wants to see, by the file's key. */
export function usePagePictures(files: readonly StageFile[]) {
  const [pictures, setPictures] = useState<ReadonlyMap<string, FilePictures>>(new Map());
  const [loader] = useState(
    () =>
      new PictureLoader((key, change) =>
        setPictures((known) => new Map(known).set(key, change(known.get(key) ?? NONE))),
      ),
  );
  useEffect(() => loader.follow(files), [loader, files]);
  useEffect(() => () => loader.stop(), [loader]);
  const show = useCallback((key: string, page: number) => loader.want(key, page), [loader]);
  return { pictures, show };
}

type Tell = (key: string, change: (known: FilePictures) => FilePictures) => void;

class PictureLoader {
  readonly #tell: Tell;
  readonly #wanted = new Map<string, Set<number>>();
  readonly #busy = new Set<string>();
  /** The passwords that did not open their files. */
  readonly #refused = new Map<string, string>();
  #files: readonly StageFile[] = [];

  constructor(tell: Tell) {
    this.#tell = tell;
  }

  follow(files: readonly StageFile[]): void {
    // How many pages a protected file has is told with its first ones.
    for (const { key, facts, password } of files)
      if (facts?.needsPassword && password !== '' && !this.#wanted.has(key))
        this.#wanted.set(key, new Set([1]));
    this.#files = files;
    this.#next();
  }

  want(key: string, page: number): void {
    const pages = this.#wanted.get(key) ?? new Set();
    this.#wanted.set(key, pages.add(page));
    // The others that came into sight with it are asked for together.
    queueMicrotask(() => this.#next());
  }

  stop(): void {
    this.#files = [];
  }

  #next(): void {
    for (const file of this.#files) {
      if (this.#busy.size >= FILES_AT_ONCE) return;
      const pages = [...(this.#wanted.get(file.key) ?? [])].slice(0, PAGES_AT_ONCE);
      const isLocked = file.facts?.needsPassword && file.password === '';
      const wasRefused = this.#refused.get(file.key) === file.password;
      if (pages.length > 0 && file.facts?.readable && !isLocked && !wasRefused && !this.#busy.has(file.key))
        void this.#load(file, pages);
    }
  }

  async #load({ key, input, password }: StageFile, pageNumbers: readonly number[]): Promise<void> {
    this.#busy.add(key);
    try {
      const answer = await getBridge().documentOps.previewPages({ input, password, pageNumbers });
      for (const page of pageNumbers) this.#wanted.get(key)?.delete(page);
      this.#tell(key, ({ images }) => ({
        pageCount: answer.pageCount,
        images: new Map([...images, ...answer.pages.map((page) => [page.pageNumber, page.dataUrl] as const)]),
        message: '',
      }));
    } catch (error) {
      this.#refused.set(key, password);
      const message = toUserMessage(error, 'The pages could not be shown.');
      this.#tell(key, (known) => ({ ...known, message }));
    } finally {
      this.#busy.delete(key);
      this.#next();
    }
  }
}
