import { decodeText } from '@korvano/shared/text/decode-text.ts';
import type { ShownDocument } from './shown-document.ts';

/** In pixels. */
const LETTER_SIZE = 15;

/** A text as it is written; its letters grow with the zoom, and long lines go on below. */
export async function showText(address: string, page: HTMLElement): Promise<ShownDocument> {
  const response = await fetch(address, { cache: 'no-store' });
  if (!response.ok) throw new Error(`The document was answered with ${response.status}.`);
  page.textContent = decodeText(new Uint8Array(await response.arrayBuffer()));
  return {
    pageCount: 1,
    async draw(_page, zoom) {
      page.hidden = false;
      page.style.fontSize = `${LETTER_SIZE * zoom}px`;
      return true;
    },
  };
}
