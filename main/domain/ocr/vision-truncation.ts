import { textOf } from '@korvano/shared/text/text-forms.ts';
import { roundTo } from './round-to.ts';

/** A word or number of at least three characters, with the punctuation inside it. */
export const TOKEN_PATTERN = /[\p{L}\p{N}][\p{L}\p{N}.'/-]{2,}/gu;
const MAX_TOKENS = 400;

/** With fewer distinct tokens in the platform's reading, coverage proves nothing. */
export const MIN_ANCHOR_TOKENS = 12;

/** Incomplete readings were measured at 0.46 and less, complete ones at 0.80 and more. */
export const COVERAGE_CEILING = 0.6;

/** The platform's text must be so many times longer, and by so many characters, to prove a cut reading. */
export const LENGTH_RATIO = 1.5;
export const MIN_EXTRA_CHARS = 400;

export interface AnchorCoverage {
  readonly anchorCount: number;
  readonly overall: number;
  /** Shares of the first and the second half, for diagnosis only. */
  readonly head: number;
  readonly tail: number;
}

export interface TruncationAssessment {
  /** Absent when the question was settled without it. */
  readonly coverage?: AnchorCoverage;
  readonly qwenChars: number;
  readonly nativeChars: number;
  readonly truncated: boolean;
  readonly signal?: 'finish_reason' | 'anchor_coverage' | 'length_ratio';
}

export interface VisionReading {
  readonly qwenText?: string | null;
  readonly nativeText?: string | null;
  /** Why the model stopped; `length` when it had used up its tokens. */
  readonly finishReason?: string | null;
  /** The vision service's own report that a run stopped on its token cap. */
  readonly reportedTruncated?: boolean;
}

/** Whether the vision model's reading ends early, or is of another page, judged by the platform's reading. */
export function assessQwenTruncation(reading: VisionReading): TruncationAssessment {
  const qwenText = textOf(reading.qwenText).trim();
  const nativeText = textOf(reading.nativeText).trim();
  const lengths = { qwenChars: qwenText.length, nativeChars: nativeText.length };

  if (reading.reportedTruncated === true || reading.finishReason === 'length')
    return { ...lengths, truncated: true, signal: 'finish_reason' };
  if (nativeText === '') return { ...lengths, truncated: false };

  const coverage = assessAnchorCoverage(qwenText, nativeText);
  if (coverage.anchorCount >= MIN_ANCHOR_TOKENS && coverage.overall <= COVERAGE_CEILING)
    return { coverage, ...lengths, truncated: true, signal: 'anchor_coverage' };

  const isMuchLonger =
    nativeText.length >= LENGTH_RATIO * qwenText.length &&
    nativeText.length - qwenText.length >= MIN_EXTRA_CHARS;
  return { coverage, ...lengths, truncated: isMuchLonger, ...(isMuchLonger && { signal: 'length_ratio' }) };
}

/** The share of the platform's distinct tokens that the vision text has too. */
export function assessAnchorCoverage(qwenText: string, nativeText: string): AnchorCoverage {
  const anchors = anchorTokens(nativeText);
  const present = new Set(anchorTokens(qwenText));
  const share = (tokens: readonly string[]) =>
    tokens.length === 0 ? 1 : roundTo(tokens.filter((token) => present.has(token)).length / tokens.length, 3);
  const middle = Math.floor(anchors.length / 2);
  return {
    anchorCount: anchors.length,
    overall: share(anchors),
    head: share(anchors.slice(0, middle)),
    tail: share(anchors.slice(middle)),
  };
}

/** The first 400 distinct tokens of the text, in lower case. */
export function anchorTokens(value: string): string[] {
  const tokens = new Set<string>();
  for (const [token] of value.toLowerCase().matchAll(TOKEN_PATTERN)) {
    tokens.add(token);
    if (tokens.size === MAX_TOKENS) break;
  }
  return [...tokens];
}
