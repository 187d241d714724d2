import type { LayoutBox } from '@korvano/shared/metadata/records/normalized-layout.ts';
import type { NativeOcrFragment } from '@korvano/shared/metadata/records/reader-result.ts';
import { roundTo } from '../../../domain/ocr/round-to.ts';

/** One line of words that Tesseract found on a picture, from left to right. */
export interface WordLine {
  /** Lines of one paragraph share it. */
  readonly paragraph: string;
  readonly words: readonly Word[];
}

export interface Word {
  readonly text: string;
  /** Fractions of the picture, so that readings of the same picture in several sizes compare. */
  readonly box: LayoutBox;
  /** 0 to 1. */
  readonly confidence: number;
}

/** Columns of the table that Tesseract prints: one row for each page, block, paragraph, line and word. */
const LEVEL = 0;
const PARAGRAPH = 3;
const LINE = 4;
const PLACE = 6;
const CONFIDENCE = 10;
const TEXT = 11;
const PAGE_LEVEL = '1';
const WORD_LEVEL = '5';

/** The lines that Tesseract's table describes, in reading order. */
export function parseTsv(table: string): WordLine[] {
  const lines: { readonly paragraph: string; readonly words: Word[] }[] = [];
  let [pageWidth, pageHeight] = [1, 1];
  let previousLine = '';
  for (const row of table.split('\n')) {
    const columns = row.split('\t');
    const [x = 0, y = 0, width = 0, height = 0] = columns.slice(PLACE, CONFIDENCE).map(Number);
    if (columns[LEVEL] === PAGE_LEVEL) [pageWidth, pageHeight] = [width, height];
    const text = columns.slice(TEXT).join(' ').trim();
    const confidence = Number(columns[CONFIDENCE]);
    if (columns[LEVEL] !== WORD_LEVEL || text === '' || !(confidence >= 0)) continue;
    const paragraph = columns.slice(1, PARAGRAPH + 1).join('.');
    const line = `${paragraph}.${columns[LINE]}`;
    if (line !== previousLine) lines.push({ paragraph, words: [] });
    previousLine = line;
    const box = {
      x: x / pageWidth,
      y: y / pageHeight,
      width: width / pageWidth,
      height: height / pageHeight,
    };
    lines.at(-1)?.words.push({ text, box, confidence: confidence / 100 });
  }
  return lines;
}

export function averageConfidence(words: readonly Pick<NativeOcrFragment, 'confidence'>[]): number {
  const sum = words.reduce((total, { confidence = 0 }) => total + confidence, 0);
  return words.length === 0 ? 0 : roundTo(sum / words.length, 3);
}

export function placeOf({ words }: WordLine): LayoutBox {
  const left = Math.min(...words.map(({ box }) => box.x));
  const top = Math.min(...words.map(({ box }) => box.y));
  const right = Math.max(...words.map(({ box }) => box.x + box.width));
  const bottom = Math.max(...words.map(({ box }) => box.y + box.height));
  return { x: left, y: top, width: right - left, height: bottom - top };
}

export const middleOf = ({ y, height }: LayoutBox) => y + height / 2;
