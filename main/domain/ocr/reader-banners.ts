/** A line that a reader put before a page: `## Page 3`, or `## Page 3 [reader]`. */
export const PAGE_BANNER_PATTERN = /^[ \t]*##[ \t]+page[ \t]+[0-9]+(?:[ \t]*\[[^\]\r\n]*\])?[ \t]*$/gim;

export interface StrippedRegion {
  readonly start: number;
  readonly end: number;
  readonly text: string;
}

export interface StripResult {
  readonly text: string;
  /** What was taken out: each banner with the line break behind it. */
  readonly removed: readonly StrippedRegion[];
  readonly changed: boolean;
  /** Where a character of the cleaned text stands in the text that was given. */
  readonly mapOffset: (offset: number) => number;
}

/** A stretch of the source that was kept. */
interface Stretch {
  readonly cleanedStart: number;
  readonly sourceStart: number;
  readonly length: number;
}

/** Takes the readers' page headings out of a text, so that no value is read from them. */
export function stripPipelineMetadata(sourceText: unknown): StripResult {
  const source = typeof sourceText === 'string' ? sourceText : '';
  const removed = findBanners(source);
  const stretches: Stretch[] = [];
  let text = '';
  let sourceStart = 0;
  for (const region of [...removed, { start: source.length, end: source.length }]) {
    const kept = source.slice(sourceStart, region.start);
    if (kept) stretches.push({ cleanedStart: text.length, sourceStart, length: kept.length });
    text += kept;
    sourceStart = region.end;
  }
  return {
    text,
    removed,
    changed: removed.length > 0,
    mapOffset: (offset) => mapOffset(stretches, clampOffset(offset, text.length)),
  };
}

function findBanners(source: string): StrippedRegion[] {
  return Array.from(source.matchAll(PAGE_BANNER_PATTERN), ({ 0: banner, index: start }) => {
    const afterBanner = start + banner.length;
    const end =
      afterBanner + (/^\r?\n|^\r/.exec(source.slice(afterBanner, afterBanner + 2))?.[0].length ?? 0);
    return { start, end, text: source.slice(start, end) };
  });
}

function clampOffset(offset: number, length: number): number {
  return Number.isFinite(offset) ? Math.min(length, Math.max(0, Math.trunc(offset))) : 0;
}

function mapOffset(stretches: readonly Stretch[], offset: number): number {
  let low = 0;
  let high = stretches.length - 1;
  while (low < high) {
    const middle = Math.ceil((low + high) / 2);
    if ((stretches[middle]?.cleanedStart ?? 0) <= offset) low = middle;
    else high = middle - 1;
  }
  const stretch = stretches[low];
  return stretch ? stretch.sourceStart + Math.min(offset - stretch.cleanedStart, stretch.length) : 0;
}
