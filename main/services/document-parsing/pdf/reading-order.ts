import type { PdfTextItem } from '@korvano/shared/metadata/records/reader-result.ts';
import { rightOf } from '../../../domain/layout/geometry.ts';

const FROM_RIGHT = /[\p{Script=Hebrew}\p{Script=Arabic}\p{Script=Syriac}\p{Script=Thaana}]/u;
const LETTERS_FROM_RIGHT = new RegExp(String.raw`(?=\p{L})${FROM_RIGHT.source}`, 'gu');

/** A page in two languages has its captions on both sides, and is read from the left as the other readers do. */
const LEAST_SHARE = 0.8;

/** Whether nearly all letters of a page are read from right to left, as its columns are then. */
export function isRightToLeft(text: string): boolean {
  if (!FROM_RIGHT.test(text)) return false;
  const letters = text.match(/\p{L}/gu)?.length ?? 0;
  return (text.match(LETTERS_FROM_RIGHT)?.length ?? 0) >= letters * LEAST_SHARE;
}

/** The item's place as counted from the right edge. */
export const mirror = (item: PdfTextItem): PdfTextItem => ({
  ...item,
  bbox: { ...item.bbox, x: 1 - rightOf(item.bbox) },
});

/** Words that are read the other way than their page. Numbers follow the Latin words that they stand behind. */
const OTHER_WAY = { fromLeft: /r(?:[rns]*r)?/g, fromRight: /(?:[ln][lns]*)?l/g };

/** The items of one line, which stand in the order of their page. */
export function inReadingOrder(items: readonly PdfTextItem[], fromRight: boolean): readonly PdfTextItem[] {
  if (!fromRight && !items.some(({ text }) => FROM_RIGHT.test(text))) return items;
  const ordered = [...items];
  for (const { 0: words, index } of items
    .map(wayOf)
    .join('')
    .matchAll(fromRight ? OTHER_WAY.fromRight : OTHER_WAY.fromLeft))
    ordered.splice(index, words.length, ...items.slice(index, index + words.length).reverse());
  return ordered;
}

/** From the `r`ight, from the `l`eft, a `n`umber or a `s`ign. */
function wayOf({ text }: PdfTextItem): 'r' | 'l' | 'n' | 's' {
  if (FROM_RIGHT.test(text)) return 'r';
  if (/\p{L}/u.test(text)) return 'l';
  return /\p{N}/u.test(text) ? 'n' : 's';
}
