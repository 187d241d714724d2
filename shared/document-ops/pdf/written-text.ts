import {
  type PDFFont,
  type PDFName,
  type PDFOperator,
  type PDFPage,
  setFontAndSize,
  setTextMatrix,
  showText,
} from '@cantoo/pdf-lib';
import type { PageFrame, Point } from '../page-frame.ts';

/** A text that begins at a point of the page's own space and runs in any direction. */
export interface WrittenText {
  readonly text: string;
  readonly font: PDFFont;
  readonly size: number;
  readonly start: Point;
  /** The direction in which it runs on the page as shown, to the right and upwards; of length 1. */
  readonly along: Point;
  /** How much wider than usual it is drawn. */
  readonly stretch?: number;
}

/** The operators for one text, to stand between the beginning and the end of a text object. */
export function writeText(
  page: PDFPage,
  frame: PageFrame,
  { text, font, size, start, along, stretch = 1 }: WrittenText,
): readonly PDFOperator[] {
  const [right, up] = inPage(frame, along);
  return [
    setFontAndSize(fontKeyOn(page, font), size),
    setTextMatrix(right * stretch, up * stretch, ...inPage(frame, [-along[1], along[0]]), ...start),
    showText(font.encodeText(text)),
  ];
}

/** A direction of the shown page in the page's own space. */
const inPage = ({ right, up }: PageFrame, [x, y]: Point): Point => [
  right[0] * x + up[0] * y,
  right[1] * x + up[1] * y,
];

const fontKeys = new WeakMap<PDFPage, Map<PDFFont, PDFName>>();

/** The name under which the page knows the font. */
function fontKeyOn(page: PDFPage, font: PDFFont): PDFName {
  const keys = fontKeys.get(page) ?? new Map<PDFFont, PDFName>();
  fontKeys.set(page, keys);
  const key = keys.get(font) ?? page.node.newFontDictionary('Text', font.ref);
  keys.set(font, key);
  return key;
}
