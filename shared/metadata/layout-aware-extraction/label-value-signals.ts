import { cleanBlockText } from '../../text/block-text.ts';
import { comparableText } from '../../text/text-forms.ts';
import type { LabelValueSignal } from '../records/label-value-signal.ts';
import type { NormalizedLayoutModel } from '../records/normalized-layout.ts';
import { buildLayoutLinesForExtraction } from './extraction-lines.ts';
import { type CaptionedLine, type FoundPair, withCaptionTest } from './found-pair.ts';
import { readGeometry, readWords } from './geometry-pairs.ts';
import { looksLikeLabel } from './known-labels.ts';
import { readCells, readInlinePair, readKnownCaptions, readNextLine } from './line-pairs.ts';
import { readModelPairs, readTables } from './model-pairs.ts';
import { readStackedCaptions } from './stacked-captions.ts';

export interface LabelValueOptions {
  readonly layout?: NormalizedLayoutModel | null;
  readonly maxLines?: number;
  readonly maxSignals?: number;
}

const MAX_LINES = 800;
const MAX_SIGNALS = 120;
const LONGEST_VALUE = 180;

/** What separates captions from values, and what a caption's other half left behind. */
const TRAILING_MARKS = /(?<![:|/·–—-])[:|/·–—-]+$/;
const LEADING_MARKS = /^[=:|-]+/;

/**
 * Reads the captioned values of a document from its layout, and where it has none from its text. The first way of
 * pairing to find a caption with a value keeps the pair.
 */
export function extractLayoutLabelValueSignals(
  text: unknown,
  options: LabelValueOptions = {},
): LabelValueSignal[] {
  const maxLines = options.maxLines || MAX_LINES;
  const lines = buildLayoutLinesForExtraction(text, { ...options, maxLines }).map(withCaptionTest);
  const signals = new Map<string, LabelValueSignal>();
  const maxSignals = options.maxSignals || MAX_SIGNALS;
  for (const pair of findPairs(lines, options.layout ?? null)) {
    const signal = cleanPair(pair);
    if (!signal) continue;
    const key = `${signal.normalizedLabel}:${signal.value.toLowerCase()}`;
    if (!signals.has(key)) signals.set(key, signal);
    if (signals.size >= maxSignals) break;
  }
  return [...signals.values()];
}

/** Every way of pairing, in the order of their authority. */
function* findPairs(
  lines: readonly CaptionedLine[],
  layout: NormalizedLayoutModel | null,
): Iterable<FoundPair> {
  if (layout) {
    yield* readModelPairs(layout);
    yield* readTables(layout);
  }
  if (!layout?.hasCoordinates) yield* readStackedCaptions(lines);

  const pages = new Map<number, CaptionedLine[]>();
  for (const line of lines) pages.set(line.pageNumber, [...(pages.get(line.pageNumber) ?? []), line]);
  let previousOnPage: CaptionedLine | undefined;
  for (const [index, line] of lines.entries()) {
    const next = lines[index + 1];
    yield* readGeometry(line, pages.get(line.pageNumber) ?? []);
    yield* readWords(line);
    yield* readInlinePair(line);
    yield* readCells(line);
    yield* readNextLine(line, next, previousOnPage);
    yield* readKnownCaptions(line, next);
    // A line in another script parts no caption from the line before it.
    if (line.normalized !== '') previousOnPage = line;
    if (next?.pageNumber !== line.pageNumber) previousOnPage = undefined;
  }
}

/** The pair without stray separators, or null when it has no caption or no value of its own. */
function cleanPair(pair: FoundPair): LabelValueSignal | null {
  const label = cleanBlockText(pair.label).replace(TRAILING_MARKS, '').trim();
  const value = cleanBlockText(pair.value).replace(LEADING_MARKS, '').trim();
  if (!label || !/[a-z0-9]/i.test(value) || value.length > LONGEST_VALUE) return null;
  if (!/\d/.test(value) && looksLikeLabel(value)) return null;
  return { ...pair, label, normalizedLabel: comparableText(label), value };
}
