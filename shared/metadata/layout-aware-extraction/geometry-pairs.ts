/*
 * Finds the value for a caption by position on the page instead of by punctuation or cells. One
 * generator works on whole lines and composes a pair from a bare caption and a separate line
 * beside or under it; the other works inside a single line, on the boxes of its words. Both hand
 * their result to pairOnLine and yield unjudged candidates, so a caption may give several pairs.
 * Page numbers are not compared here, so the lines passed as a page must really share one.
 */
import { comparableText } from '../../text/text-forms.ts';
import type { LayoutBox, LayoutWord } from '../records/normalized-layout.ts';
import { type CaptionedLine, type FoundPair, pairOnLine } from './found-pair.ts';
import { KNOWN_LABEL_PHRASES, looksLikeLabel } from './known-labels.ts';

type BoxedLine = CaptionedLine & { readonly bbox: LayoutBox };

// All distances are fractions of the page. Each limit is the larger of a fixed one and a share of the caption.
const GREATEST_DROP = 0.09;
/**
 * Enough by itself when the boxes hardly overlap, as with a short value under the start of a
 * caption.
 */
const ALIGNED_LEFT_EDGES = 0.08;
const LEAST_OVERLAP = 0.25;
/**
 * Lets a word start slightly inside the caption's box and still count as behind it.
 */
const WORD_OVERLAP = 0.004;
const MOST_VALUE_WORDS = 8;

/** Pairs a caption line with the nearest line to its right, and with the nearest below it. */
export function* readGeometry(line: CaptionedLine, page: readonly CaptionedLine[]): Iterable<FoundPair> {
  if (!isBoxed(line) || !line.isCaptionOnly) return;
  // A line that itself reads as a caption is no candidate, so two captions side by side are not
  // paired with each other.
  const others = page.filter(isBoxed).filter((other) => other !== line && !other.isCaption);
  const right = nearest(
    others.filter((other) => isRightOf(line.bbox, other.bbox)),
    ({ bbox }) => bbox.x,
    ({ bbox }) => bbox.y,
  );
  if (right) yield composedPair(line, right, 'layout_geometry_same_row');
  // Judged independently of the right side: a slightly lower and indented line can pass both tests
  // and be yielded twice, under different sources.
  const below = nearest(
    others.filter((other) => isBelow(line.bbox, other.bbox)),
    ({ bbox }) => bbox.y,
    ({ bbox }) => Math.abs(bbox.x - line.bbox.x),
  );
  if (below) yield composedPair(line, below, 'layout_geometry_below_label');
}

/** Pairs the words of a caption with the words to their right on the same line. */
export function* readWords(line: CaptionedLine): Iterable<FoundPair> {
  const words = line.words.filter(({ text, bbox }) => bbox && text?.trim());
  if (!line.bbox || words.length < 2) return;
  // Keeps the same indices as words, so a position found here can slice the boxed words below.
  const normalizedWords = words.map(({ text }) => comparableText(text));
  const normalizedLine = normalizedWords.join(' ');
  // There is no stop at the first match: "Loan Account Number 123456" fits "loan account number"
  // and also "account number", giving a pair for each.
  for (const { normalized } of KNOWN_LABEL_PHRASES) {
    if (!normalizedLine.includes(normalized)) continue;
    const length = normalized.split(' ').length;
    const start = normalizedWords.findIndex(
      (_, place) => normalizedWords.slice(place, place + length).join(' ') === normalized,
    );
    // The substring test above also lets "surname" through for "name"; here the phrase must begin
    // and end at word boundaries.
    if (start < 0) continue;
    const caption = words.slice(start, start + length);
    const captionBox = unionBox(caption);
    const found = words
      .slice(start + length)
      .filter((word) => isValueWord(word.text) && isBehind(captionBox, word.bbox))
      .slice(0, MOST_VALUE_WORDS);
    const value = textOfWords(found);
    // Words that pass one by one can still form a caption together, such as "Policy" and "No".
    if (!value || looksLikeLabel(value)) continue;
    const label = textOfWords(caption);
    // The box given here replaces the line's own, narrowing the pair to its caption and value
    // words.
    yield pairOnLine(line, 'layout_word_right_value', label, value, {
      bbox: unionBox([...caption, ...found]),
      evidence: `${line.text} [word-pair: ${label}: ${value}]`,
    });
  }
}

function isBoxed(line: CaptionedLine): line is BoxedLine {
  return line.bbox !== null;
}

/**
 * Measured from the caption's left edge, not its right: with a width of 0.2 the other line must
 * start more than 0.07 further on.
 */
function isRightOf(caption: LayoutBox, other: LayoutBox): boolean {
  return (
    other.x - caption.x > Math.max(0.01, 0.35 * caption.width) &&
    Math.abs(centreOf(other) - centreOf(caption)) <= Math.max(0.018, 1.1 * caption.height)
  );
}

/**
 * With a caption at y 0.30 and height 0.02, the other line must start below 0.307 and no lower
 * than 0.41.
 */
function isBelow(caption: LayoutBox, other: LayoutBox): boolean {
  return (
    other.y - caption.y > Math.max(0.004, 0.35 * caption.height) &&
    other.y - (caption.y + caption.height) <= GREATEST_DROP &&
    (horizontalOverlapRatio(caption, other) >= LEAST_OVERLAP ||
      Math.abs(other.x - caption.x) <= ALIGNED_LEFT_EDGES)
  );
}

function isBehind(caption: LayoutBox, word: LayoutBox): boolean {
  return (
    word.x >= caption.x + caption.width - WORD_OVERLAP &&
    Math.abs(centreOf(word) - centreOf(caption)) <= Math.max(0.018, 1.2 * caption.height)
  );
}

function isValueWord(text: string): boolean {
  return !/^[:=#|-]+$/.test(text.trim()) && !looksLikeLabel(text);
}

/** The shared stretch of two boxes, as a share of the narrower one. */
function horizontalOverlapRatio(left: LayoutBox, right: LayoutBox): number {
  // A caption from 0.10 to 0.50 and a value from 0.40 to 0.60 share 0.10 of the narrower 0.20,
  // which gives 0.5. A box without width gives 0, leaving the left edges to decide.
  const narrower = Math.min(left.width, right.width);
  const shared = Math.min(left.x + left.width, right.x + right.width) - Math.max(left.x, right.x);
  return narrower > 0 ? Math.max(0, shared) / narrower : 0;
}

/**
 * Index, box and zone stay those of the caption line; only the evidence shows the value's text.
 */
function composedPair(caption: BoxedLine, value: BoxedLine, source: string): FoundPair {
  return pairOnLine(caption, source, caption.text, value.text, {
    evidence: `${caption.text}: ${value.text}`,
  });
}

/** The line with the smallest distance, and among equals the smallest second one. */
function nearest(
  lines: readonly BoxedLine[],
  distance: (line: BoxedLine) => number,
  tieBreaker: (line: BoxedLine) => number,
): BoxedLine | undefined {
  return lines.toSorted(
    (left, right) => distance(left) - distance(right) || tieBreaker(left) - tieBreaker(right),
  )[0];
}

function centreOf({ y, height }: LayoutBox): number {
  return y + height / 2;
}

function textOfWords(words: readonly LayoutWord[]): string {
  return words.map(({ text }) => text.trim()).join(' ');
}

/**
 * Needs at least one word, since the minimum of an empty list is Infinity; the callers always
 * include the caption's words.
 */
function unionBox(words: readonly LayoutWord[]): LayoutBox {
  const boxes = words.map(({ bbox }) => bbox);
  const x = Math.min(...boxes.map((box) => box.x));
  const y = Math.min(...boxes.map((box) => box.y));
  const right = Math.max(...boxes.map((box) => box.x + box.width));
  const bottom = Math.max(...boxes.map((box) => box.y + box.height));
  return { x: round(x), y: round(y), width: round(right - x), height: round(bottom - y) };
}

/**
 * Six decimals remove floating-point residue, so 0.1 + 0.2 becomes 0.3.
 */
function round(value: number): number {
  return Math.round(value * 1e6) / 1e6;
}
