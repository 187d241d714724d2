/*
 * Merges up to three readings of a document, its text layer, the platform's OCR and a vision
 * model's text, into one model of pages with lines, words, tables and key-value pairs. Records are
 * first indexed by page number, then each page picks one source of places, groups its fragments
 * into lines and, when there is vision text, aligns that text to them. Tables, columns and pairs
 * are derived from the finished lines, so they come last. The document's totals are summed from
 * the pages that were kept.
 */
import { isRecord, type JsonRecord } from '@korvano/shared/json/records.ts';
import type {
  LayoutFragment,
  LayoutLine,
  LayoutPage,
  LayoutTrust,
  NormalizedLayoutModel,
} from '@korvano/shared/metadata/records/normalized-layout.ts';
import { cleanBlockText } from '@korvano/shared/text/block-text.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { normalizeOcrFragments, normalizePageNumber, normalizePdfTextItems } from './fragments.ts';
import { dedupeKeyValuePairs, extractKeyValuePairs } from './key-value-pairs.ts';
import { type DraftLine, dedupeLines, groupFragmentsIntoLines, normalizeLineWords } from './lines.ts';
import { inferColumnsFromTables, reconstructTables } from './tables.ts';
import { alignQwenLinesToCoordinates, splitTextLines } from './vision-lines.ts';

/** The pages of one document as its readers gave them, now or when they were stored. */
export interface LayoutSources {
  readonly textLayerPages?: readonly unknown[];
  readonly nativeOcrPages?: readonly unknown[];
  readonly qwenPages?: readonly unknown[];
  /**
   * A lower bound: records with higher page numbers raise it. With 4 given and records up to page
   * 2, the model reports 4 pages but lists at most 2.
   */
  readonly pageCount?: number;
  /** The platform's OCR, which also tells from which corner its boxes are measured. */
  readonly nativeProvider?: string | null;
}

/** The positioned reading of a document. Unusable input is left out; nothing makes it fail. */
export function buildNormalizedLayoutModel(sources: LayoutSources = {}): NormalizedLayoutModel {
  const textLayer = indexPages(sources.textLayerPages);
  const native = indexPages(sources.nativeOcrPages);
  const vision = indexPages(sources.qwenPages);
  // At least 1, even without any input, because both the fallback and each index start there.
  const pageCount = Math.max(
    normalizePageNumber(sources.pageCount),
    textLayer.lastPage,
    native.lastPage,
    vision.lastPage,
  );
  const pages: LayoutPage[] = [];
  for (let pageNumber = 1; pageNumber <= pageCount; pageNumber++) {
    const readings = {
      textLayer: textLayer.pages.get(pageNumber),
      native: native.pages.get(pageNumber),
      vision: vision.pages.get(pageNumber),
    };
    // Skipped pages leave gaps, so look a page up by its pageNumber, not by its index in the list.
    if (!readings.textLayer && !readings.native && !readings.vision) continue;
    const page = buildPageLayout(pageNumber, readings, sources.nativeProvider);
    if (page.text !== '' || page.lines.length > 0) pages.push(page);
  }

  const coordinatePageCount = pages.filter((page) => page.lines.some((line) => line.bbox)).length;
  const count = (key: 'tableCount' | 'qwenAlignedLineCount' | 'qwenUnalignedLineCount') =>
    pages.reduce((sum, page) => sum + page.diagnostics[key], 0);
  // Pairs are deduplicated again across pages, so the document's count can be lower than the sum
  // of the pages' counts.
  const keyValuePairs = dedupeKeyValuePairs(pages.flatMap((page) => page.keyValuePairs));
  return {
    version: 'v2',
    coordinateSystem: 'normalized_top_left',
    textSourcePriority: ['qwen_vision_ocr', 'pdfjs_text_layer', 'native_ocr'],
    coordinateSourcePriority: ['native_ocr_for_qwen', 'pdfjs_text_layer', 'native_ocr'],
    pageCount,
    coordinatePageCount,
    hasCoordinates: coordinatePageCount > 0,
    layoutTrust: trustOf(coordinatePageCount > 0, count('qwenAlignedLineCount') > 0),
    diagnostics: {
      tableCount: count('tableCount'),
      keyValuePairCount: keyValuePairs.length,
      qwenAlignedLineCount: count('qwenAlignedLineCount'),
      qwenUnalignedLineCount: count('qwenUnalignedLineCount'),
      coordinateBackedPageCount: coordinatePageCount,
      pageDiagnostics: pages.map(({ pageNumber, diagnostics }) => ({ pageNumber, ...diagnostics })),
    },
    keyValuePairs,
    pages,
  };
}

/** The first record of each page. One without a page number stands for page 1 and does not add to the page count. */
function indexPages(records: unknown): { pages: ReadonlyMap<number, JsonRecord>; lastPage: number } {
  const pages = new Map<number, JsonRecord>();
  let lastPage = 1;
  // Stored input may be anything: what is no array counts as empty, and entries that are no
  // records are dropped.
  for (const record of Array.isArray(records) ? records.filter(isRecord) : []) {
    const pageNumber = normalizePageNumber(record['pageNumber']);
    if (!pages.has(pageNumber)) pages.set(pageNumber, record);
    lastPage = Math.max(lastPage, pageNumber);
  }
  return { pages, lastPage };
}

/**
 * Undefined where a reader has no record of the page; at least one is set, since the caller skips
 * pages without any.
 */
interface PageReadings {
  readonly textLayer: JsonRecord | undefined;
  readonly native: JsonRecord | undefined;
  readonly vision: JsonRecord | undefined;
}

function buildPageLayout(
  pageNumber: number,
  readings: PageReadings,
  nativeProvider: string | null | undefined,
): LayoutPage {
  const qwenText = cleanBlockText(readings.vision?.['text']);
  const nativeText = cleanBlockText(readings.native?.['text']);
  const pdfText = cleanBlockText(readings.textLayer?.['text']);
  const { fragments, source, provider, isForVision } = chooseCoordinates(
    readings,
    qwenText !== '',
    nativeProvider,
  );
  // Duplicates go before the alignment, so that vision text is matched against each remaining line
  // once.
  const coordinateLines = dedupeLines(groupFragmentsIntoLines(fragments));
  // With vision text the coordinate lines lend only their places; without it they are the page's
  // lines themselves and both counts stay 0.
  const placed = qwenText
    ? alignQwenLinesToCoordinates(qwenText, coordinateLines, pageNumber)
    : { lines: coordinateLines, alignedCount: 0, unalignedCount: 0 };

  const lines = placed.lines.map((line, index) => finishLine(line, pageNumber, index + 1));
  // Numbers the words through the whole page: after a line of three words, the next line's first
  // word is 4.
  const words = lines
    .flatMap((line) => line.words)
    .map((word, index) => ({ ...word, readingOrder: index + 1 }));
  // Each step feeds the next: tables need the finished lines and words, columns need the tables,
  // and pairs need both tables and lines.
  const tables = reconstructTables(lines, pageNumber, words);
  const columns = inferColumnsFromTables(tables);
  const keyValuePairs = extractKeyValuePairs(tables, lines, pageNumber);
  // Becomes the page's text when there is no vision text. If no fragment had a usable box it is
  // empty, and the plain text of the OCR, then of the text layer, takes its place.
  const linesText = lines
    .map((line) => line.text)
    .join('\n')
    .trim();
  // Judged by the coordinate lines, not the placed ones: vision text alone yields lines but no
  // places.
  const hasCoordinates = coordinateLines.length > 0;
  const layoutTrust = trustOf(hasCoordinates, isForVision);
  return {
    pageNumber,
    width: 1,
    height: 1,
    coordinateSystem: 'normalized_top_left',
    coordinateSource: source,
    coordinateProvider: provider,
    layoutTrust,
    layoutTrustReason: TRUST_REASONS[layoutTrust](source),
    text: qwenText || linesText || nativeText || pdfText,
    qwenText,
    nativeText,
    pdfText,
    lines,
    words,
    rows: tables.flatMap((table) => table.rows),
    columns,
    tables,
    keyValuePairs,
    zones: countZones(lines),
    diagnostics: {
      coordinateFragmentCount: fragments.length,
      coordinateLineCount: coordinateLines.length,
      coordinateSource: source,
      coordinateProvider: provider,
      coordinatePreference: isForVision ? 'native_ocr_for_qwen' : (source ?? 'none'),
      qwenLineCount: splitTextLines(qwenText).length,
      qwenAlignedLineCount: placed.alignedCount,
      qwenUnalignedLineCount: placed.unalignedCount,
      tableCount: tables.length,
      keyValuePairCount: keyValuePairs.length,
      columnCount: columns.length,
      wordCount: words.length,
    },
  };
}

/**
 * The source is null when there are no fragments, yet the provider may still be named if the OCR
 * found nothing usable.
 */
interface Coordinates {
  readonly fragments: readonly LayoutFragment[];
  readonly source: string | null;
  readonly provider: string | null;
  /** The places are the platform's OCR's, the text is the vision model's. */
  readonly isForVision: boolean;
}

function chooseCoordinates(
  readings: PageReadings,
  hasVisionText: boolean,
  nativeProvider: string | null | undefined,
): Coordinates {
  // The caller's name wins over the record's. It also decides how boxes are read: with
  // "macos_vision" in it, a box at y 0.1 with height 0.2 is turned to y 0.7 from the top.
  const nativeName = nativeProvider || textOf(readings.native?.['provider']);
  const native = normalizeOcrFragments(readings.native, {
    source: textOf(readings.native?.['source']) || 'native_ocr',
    provider: nativeName || 'native_ocr',
  });
  // Vision text is placed by the platform's OCR alone, so the text layer's boxes aren't read when
  // there is any.
  const textLayer = hasVisionText ? [] : normalizePdfTextItems(readings.textLayer);
  if (textLayer.length > 0)
    return { fragments: textLayer, source: 'pdfjs_text_layer', provider: 'pdfjs', isForVision: false };
  // Without OCR fragments the vision text stays unplaced, even if the text layer has boxes, and
  // the page ends as a stacked text fallback.
  if (hasVisionText && native.length === 0)
    return { fragments: [], source: null, provider: null, isForVision: false };
  return {
    fragments: native,
    source: native[0]?.source ?? null,
    provider: nativeName || null,
    isForVision: hasVisionText,
  };
}

/**
 * The page prefix keeps line ids distinct across pages, since drafts are built page by page.
 */
function finishLine(line: DraftLine, pageNumber: number, readingOrder: number): LayoutLine {
  return {
    ...line,
    id: `p${pageNumber}_${line.id}`,
    words: normalizeLineWords(line, pageNumber),
    pageNumber,
    readingOrder,
  };
}

/**
 * Missing coordinates outrank everything else. The document passes whether any line was aligned, a
 * page whether OCR places serve its vision text.
 */
function trustOf(hasCoordinates: boolean, hasAlignedVisionText: boolean): LayoutTrust {
  if (!hasCoordinates) return 'stacked_text_fallback';
  return hasAlignedVisionText ? 'aligned_qwen_native_layout' : 'coordinate_layout';
}

/**
 * Keyed by the whole type, so a new trust level doesn't compile until it has a reason. Only
 * coordinate_layout uses the source, as in "coordinate_text_from_pdfjs_text_layer".
 */
const TRUST_REASONS: Readonly<Record<LayoutTrust, (source: string | null) => string>> = {
  aligned_qwen_native_layout: () => 'qwen_text_aligned_to_native_ocr_coordinates',
  coordinate_layout: (source) => `coordinate_text_from_${source ?? 'unknown'}`,
  stacked_text_fallback: () => 'no_coordinate_source_available',
};

/**
 * Holds only zones that occur: two lines at the body's left and one in the header's centre give
 * body_left 2 and header_center 1. Read a missing key as 0.
 */
function countZones(lines: readonly LayoutLine[]): Record<string, number> {
  const zones: Record<string, number> = {};
  for (const { zone } of lines) zones[zone.name] = (zones[zone.name] ?? 0) + 1;
  return zones;
}
