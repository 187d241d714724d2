import { cleanBlockText } from '../../text/block-text.ts';
import { comparableText, cleanText as onOneLine, textOf } from '../../text/text-forms.ts';
import type {
  LayoutBox,
  LayoutLine,
  LayoutPage,
  LayoutWord,
  LayoutZone,
  NormalizedLayoutModel,
} from '../records/normalized-layout.ts';
import { KNOWN_LABEL_PHRASES } from './known-labels.ts';

/** One line of a document as the layout readers see it, whether it has a place on the page or not. */
export interface ExtractionLine {
  readonly text: string;
  /** In the form in which captions are compared. */
  readonly normalized: string;
  /** From 1. */
  readonly pageNumber: number;
  /** The reader of the line. */
  readonly source: string;
  /** Its place in the document, from 0. */
  readonly lineIndex: number;
  readonly bbox: LayoutBox | null;
  readonly zone: LayoutZone | null;
  readonly words: readonly LayoutWord[];
  readonly layoutLineId: string | null;
}

const PAGE_HEADER_PATTERN = /^##\s+Page\s+(\d+)(?:\s+\[([^\]]+)\])?/i;
/** What the document readers write between the texts of different readers. */
const READER_DIAGNOSTIC_PATTERN =
  /^(?:#{1,6}\s*)?(?:pdf text layer|visual ocr|native ocr|ocr text|qwen vision ocr|reader comparison|component reader|primary reader|docling output|pdfjs text layer)$/i;

const LONGEST_LINE = 240;
const CHUNK_LENGTH = 220;

const CAPTION_START = new RegExp(
  String.raw`\b(?:${KNOWN_LABEL_PHRASES.map(({ text }) => text).join('|')})\b`,
  'gi',
);

/** The first lines of the layout, or where it has none those of the text. */
export function buildLayoutLinesForExtraction(
  text: unknown,
  { layout, maxLines }: { readonly layout?: NormalizedLayoutModel | null; readonly maxLines: number },
): ExtractionLine[] {
  const lines = buildLayoutLinesFromModel(layout);
  return (lines.length > 0 ? lines : buildLayoutLines(text, maxLines)).slice(0, maxLines);
}

/** The lines of a reader's text. Its headings tell the page and the reader, and are no lines themselves. */
export function buildLayoutLines(text: unknown, maxLines = Number.POSITIVE_INFINITY): ExtractionLine[] {
  const lines: ExtractionLine[] = [];
  let pageNumber = 1;
  let source = 'raw_text';
  for (const rawLine of textOf(text).split('\n')) {
    if (lines.length >= maxLines) break;
    const heading = PAGE_HEADER_PATTERN.exec(rawLine);
    if (heading) {
      pageNumber = Number(heading[1]);
      source = heading[2] ?? 'page_text';
      continue;
    }
    const line = onOneLine(rawLine);
    if (!line || READER_DIAGNOSTIC_PATTERN.test(line)) continue;
    for (const piece of splitLongLine(line)) {
      lines.push({
        text: piece,
        normalized: comparableText(piece),
        pageNumber,
        source,
        lineIndex: lines.length,
        bbox: null,
        zone: null,
        words: [],
        layoutLineId: null,
      });
    }
  }
  return lines;
}

/** The lines of a layout from the top of each page to its bottom; those without a place come first. */
export function buildLayoutLinesFromModel(
  layout: NormalizedLayoutModel | null | undefined,
): ExtractionLine[] {
  return (layout?.pages ?? [])
    .flatMap((page) => (page.lines ?? []).map((line) => ({ page, line, text: cleanBlockText(line.text) })))
    .filter(({ text }) => text !== '')
    .sort((left, right) => comparePlaces(left, right))
    .map(({ page, line, text }, lineIndex) => ({
      text,
      normalized: comparableText(text),
      pageNumber: page.pageNumber || 1,
      source: line.source || page.coordinateSource || 'normalized_layout',
      lineIndex,
      bbox: line.bbox ?? null,
      zone: line.zone ?? null,
      words: line.words ?? [],
      layoutLineId: line.id ?? null,
    }));
}

interface PlacedLine {
  readonly page: LayoutPage;
  readonly line: LayoutLine;
}

function comparePlaces(left: PlacedLine, right: PlacedLine): number {
  return (
    (left.page.pageNumber || 1) - (right.page.pageNumber || 1) ||
    (left.line.bbox?.y ?? 0) - (right.line.bbox?.y ?? 0) ||
    (left.line.bbox?.x ?? 0) - (right.line.bbox?.x ?? 0) ||
    left.line.readingOrder - right.line.readingOrder
  );
}

/** Cuts a long line before its captions, or into pieces of words when it has none. */
function splitLongLine(line: string): string[] {
  if (line.length <= LONGEST_LINE) return [line];
  const starts = Array.from(line.matchAll(CAPTION_START), ({ index }) => index).filter((start) => start > 0);
  if (starts.length === 0) return cutIntoChunks(line);
  return [0, ...starts]
    .map((start, place) => line.slice(start, starts[place]).trim())
    .filter((piece) => piece !== '');
}

function cutIntoChunks(line: string): string[] {
  const chunks: string[] = [];
  let chunk = '';
  for (const word of line.split(' ')) {
    const longer = chunk ? `${chunk} ${word}` : word;
    if (chunk && longer.length > CHUNK_LENGTH) {
      chunks.push(chunk);
      chunk = word;
    } else {
      chunk = longer;
    }
  }
  return chunk ? [...chunks, chunk] : chunks;
}
