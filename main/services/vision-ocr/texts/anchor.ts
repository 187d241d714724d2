import type { PlatformWord } from '@korvano/shared/metadata/records/reader-result.ts';
import { TOKEN_PATTERN } from '../../../domain/ocr/vision-truncation.ts';
import { cleanText } from './clean-answer.ts';
import { scoreOcrTextQuality } from './text-quality.ts';

// The anchor is what the computer's own recogniser read on the same page. A loop, invented fields, a chat and the text of
// another document have one thing in common: hardly a word of it.

/** The platform's reading of the pages that the vision model reads. */
export interface NativeOcrAnchor {
  /** Never empty. */
  readonly rawText: string;
  readonly provider: string;
  readonly pages: readonly AnchorPage[];
}

export interface AnchorPage {
  readonly pageNumber?: number;
  readonly text: string;
  readonly fragments?: readonly PlatformWord[];
}

const MAX_TOKENS = 80;
const FEWEST_ANCHORS = 5;
const ENOUGH_HITS = 4;
const ENOUGH_SHARE = 0.18;

export interface AnchorOverlap {
  readonly anchorCount: number;
  readonly hits: number;
  /** 1 when there is nothing to find. */
  readonly ratio: number;
}

export interface AnchorGrounding {
  readonly grounded: boolean;
  /** False when the anchor is too weak to judge by; the reading is not grounded then either. */
  readonly measurable: boolean;
  readonly overlap: AnchorOverlap;
}

export function extractAnchorTokens(value: string): string[] {
  const tokens = new Set<string>();
  for (const [token] of value.toLowerCase().matchAll(TOKEN_PATTERN)) {
    tokens.add(token);
    if (tokens.size === MAX_TOKENS) break;
  }
  return [...tokens];
}

export function assessNativeAnchorOverlap(qwenText: string, nativeText: string): AnchorOverlap {
  const anchors = extractAnchorTokens(nativeText);
  const present = new Set(extractAnchorTokens(qwenText));
  const hits = anchors.filter((token) => present.has(token)).length;
  return { anchorCount: anchors.length, hits, ratio: anchors.length === 0 ? 1 : hits / anchors.length };
}

const agree = ({ hits, ratio }: AnchorOverlap) => hits >= ENOUGH_HITS || ratio >= ENOUGH_SHARE;

/** A hint that both read the same page; with too little to compare they are taken to agree. */
export function nativeAnchorMatches(qwenText: string, nativeText: string): boolean {
  const overlap = assessNativeAnchorOverlap(qwenText, nativeText);
  return overlap.anchorCount < FEWEST_ANCHORS || agree(overlap);
}

/** Whether the anchor proves that the reading is of this page. */
export function groundsAgainstNativeAnchor(
  qwenText: string,
  nativeText: string,
  maxRepeatRun?: number,
): AnchorGrounding {
  const overlap = assessNativeAnchorOverlap(qwenText, nativeText);
  const measurable =
    overlap.anchorCount >= FEWEST_ANCHORS && isReliableNativeFallbackAnchor(nativeText, maxRepeatRun);
  return { grounded: measurable && agree(overlap), measurable, overlap };
}

/** The anchor of one page; empty when there is none for it. */
export function nativeAnchorTextForPage(
  anchor: NativeOcrAnchor | null,
  pageNumber: number,
  selectedPageCount = 0,
): string {
  if (!anchor) return '';
  const page = anchor.pages.find((candidate) => Number(candidate.pageNumber) === pageNumber);
  return cleanText(page?.text) || (selectedPageCount === 1 ? cleanText(anchor.rawText) : '');
}

/** Whether the platform's reading is strong enough to judge the model's, and to stand in for it. */
export function isReliableNativeFallbackAnchor(text: string, maxRepeatRun = 18): boolean {
  const quality = scoreOcrTextQuality(text, maxRepeatRun);
  return (
    quality.usable &&
    quality.visibleChars >= 120 &&
    quality.tokenCount >= 20 &&
    quality.uniqueTokenCount >= 15 &&
    quality.lineCount >= 3 &&
    quality.signalDensity >= 0.25 &&
    quality.garbageRatio <= 0.04 &&
    quality.symbolRatio <= 0.4 &&
    quality.fieldSignalCount >= 2 &&
    quality.identifierOrDateSignalCount >= 1
  );
}

/** Whether the model's text of a document is so weak, or so foreign to the page, that the anchor may replace it. */
export function isQwenOutputSuspiciousForNativeReplacement(
  qwenText: string,
  nativeText: string,
  maxRepeatRun = 18,
): boolean {
  const quality = scoreOcrTextQuality(qwenText, maxRepeatRun);
  if (!quality.usable || quality.visibleChars < 80 || quality.tokenCount < 12) return true;
  if (quality.garbageRatio > 0.04 || quality.symbolRatio > 0.45) return true;
  if (quality.fieldSignalCount === 0 && quality.identifierOrDateSignalCount === 0) return true;
  const { anchorCount, hits, ratio } = assessNativeAnchorOverlap(qwenText, nativeText);
  return anchorCount >= 8 && (hits === 0 || ratio < 0.08);
}
