import { textOf } from '../text/text-forms.ts';

/** How much of a long document a reader looks at. */
export interface ScanLimits {
  /** The most lines that are read. */
  readonly maxLines?: number;
  /** The most lines among which they are chosen. */
  readonly maxScanLines?: number;
  /** Whether lines beyond the first `maxLines` may be chosen. */
  readonly fullTextScan?: boolean;
}

const DEFAULT_MAX_LINES = 280;
const DEFAULT_MAX_SCAN_LINES = 5000;
/** So many lines of a long document are read in any case. */
const OPENING_LINES = 160;
const SHORTEST_LINE = 4;
const LONGEST_LINE = 260;

/**
 * The lines of a text that are worth reading. Of a text with too many, the opening is followed by those lines that
 * `pick` returns for the line at an index, each of them once.
 */
export function selectScanLines(
  text: unknown,
  limits: ScanLimits,
  pick: (lines: readonly string[], index: number) => readonly string[],
): string[] {
  const maxLines = limits.maxLines || DEFAULT_MAX_LINES;
  const isWholeTextRead = limits.fullTextScan !== false;
  const lines = textOf(text)
    .split('\n')
    .map((line) => line.trim())
    .filter((line) => line.length >= SHORTEST_LINE && line.length <= LONGEST_LINE)
    .slice(0, isWholeTextRead ? limits.maxScanLines || DEFAULT_MAX_SCAN_LINES : maxLines);
  if (lines.length <= maxLines) return lines;

  const chosen = new Map<string, string>();
  const choose = (line: string) => {
    const key = line.toLowerCase();
    if (!chosen.has(key)) chosen.set(key, line);
  };
  lines.slice(0, Math.min(maxLines, OPENING_LINES)).forEach(choose);
  for (let index = 0; index < lines.length && chosen.size < maxLines; index++) {
    pick(lines, index).forEach(choose);
  }
  return [...chosen.values()].slice(0, maxLines);
}
