import type { ToolInput } from '@korvano/shared/bridge/document-ops.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { toUserMessage } from '../../shared/user-message.ts';

/** So many pages are asked for at once: the first ones are there while the others are still drawn. */
const AT_ONCE = 8;
const MOST = Number.POSITIVE_INFINITY;
/** Of more pages nobody finds one by its picture. */
const MOST_OF_ALL = 150;

export interface PageImages {
  readonly status: 'loading' | 'ready' | 'tooMany' | 'error';
  readonly pageCount: number;
  /** By the page's number. */
  readonly images: ReadonlyMap<number, string>;
  readonly message: string;
}

const NONE: PageImages = { status: 'loading', pageCount: 0, images: new Map(), message: '' };

/** Small pictures of a file's pages, or of the first ones, which come a few at a time. */
export function usePageImages(input: ToolInput | null, password = '', most = MOST): PageImages {
  const key = JSON.stringify([input, password]);
  const [shown, setShown] = useState({ key, pages: NONE });
  useEffect(() => {
    const [file] = JSON.parse(key) as [ToolInput | null];
    if (!file) return;
    let isWanted = true;
    void loadPages(file, password, most, (pages) => {
      if (isWanted) setShown({ key, pages });
      return isWanted;
    });
    return () => {
      isWanted = false;
    };
  }, [key, password, most]);
  return shown.key === key ? shown.pages : NONE;
}

/** Tells of each part that has come; stops as soon as nobody wants it any more. */
async function loadPages(
  input: ToolInput,
  password: string,
  most: number,
  tell: (pages: PageImages) => boolean,
): Promise<void> {
  const images = new Map<number, string>();
  try {
    for (let first = 1, pageCount = most; first <= Math.min(pageCount, most); first += AT_ONCE) {
      const pageNumbers = Array.from({ length: Math.min(AT_ONCE, most) }, (_, index) => first + index);
      const answer = await getBridge().documentOps.previewPages({ input, password, pageNumbers });
      pageCount = answer.pageCount;
      for (const { pageNumber, dataUrl } of answer.pages) images.set(pageNumber, dataUrl);
      const tooMany = most === MOST && pageCount > MOST_OF_ALL;
      const isWhole = first + AT_ONCE > Math.min(pageCount, most);
      const status = tooMany ? 'tooMany' : isWhole ? 'ready' : 'loading';
      if (!tell({ status, pageCount, images: new Map(images), message: '' }) || tooMany) return;
    }
  } catch (error) {
    const message = toUserMessage(error, 'The pages could not be shown.');
    tell({ status: 'error', pageCount: images.size, images, message });
  }
}
