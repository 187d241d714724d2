import { cleanText, comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { roundTo } from '../ocr/round-to.ts';
import { tokenDice } from '../ocr/token-dice.ts';
import { zoneForBox } from './geometry.ts';
import { type CoordinateLine, type DraftLine, dedupeLines } from './lines.ts';

/** Two lines must be so similar to count as one line that was read twice. */
const SAME_LINE = 0.62;
/** The least similarity of two texts of which one contains the other. */
const CONTAINED = 0.72;

export const VISION_PROVIDER = 'qwen3.5_vision_ocr';

export interface AlignedLines {
  readonly lines: readonly DraftLine[];
  readonly alignedCount: number;
  readonly unalignedCount: number;
}

/** The lines of a text that are not empty. */
export function splitTextLines(text: string): string[] {
  return text.split('\n').map(cleanText).filter(Boolean);
}

/**
 * Gives the lines of a vision transcription, which has no positions, the places of the positioned lines of the same
 * page that read alike. Each place is taken once. Lines without a place stay, and so do places without a line.
 */
export function alignQwenLinesToCoordinates(
  visionText: string,
  coordinateLines: readonly CoordinateLine[],
  pageNumber: number,
): AlignedLines {
  const visionLines = splitTextLines(visionText);
  if (visionLines.length === 0) return { lines: coordinateLines, alignedCount: 0, unalignedCount: 0 };

  const free = new Map(coordinateLines.map((line) => [line, comparableAnyScript(line.text)]));
  let alignedCount = 0;
  const placed = visionLines.map((text, index): DraftLine => {
    const suffix = `p${pageNumber}_line_${index + 1}`;
    const match = bestCoordinateLineMatch(text, free);
    if (!match) return createUnplacedLine(`qwen_unaligned_${suffix}`, text);
    free.delete(match.line);
    alignedCount++;
    return {
      ...match.line,
      id: `qwen_aligned_${suffix}`,
      text,
      source: 'qwen_vision_ocr_aligned',
      provider: VISION_PROVIDER,
      coordinateSource: match.line.source,
      coordinateProvider: match.line.provider,
      qwenAlignment: {
        matchedLineId: match.line.id,
        matchedText: match.line.text,
        similarity: roundTo(match.similarity, 4),
      },
    };
  });
  const leftOver = Array.from(
    free.keys(),
    (line): DraftLine => ({
      ...line,
      id: `${line.id}_coordinate_unmatched`,
      coordinateOnly: true,
    }),
  );
  return {
    lines: dedupeLines([...placed, ...leftOver]),
    alignedCount,
    unalignedCount: visionLines.length - alignedCount,
  };
}

function createUnplacedLine(id: string, text: string): DraftLine {
  return {
    id,
    text,
    bbox: null,
    zone: zoneForBox(null),
    confidence: null,
    source: 'qwen_vision_ocr_unaligned',
    provider: VISION_PROVIDER,
    fragments: [],
    qwenAlignment: { matchedLineId: null, matchedText: null, similarity: 0 },
  };
}

/** The most similar of the lines, given with their comparable texts; the first of equals. */
function bestCoordinateLineMatch(
  text: string,
  candidates: ReadonlyMap<CoordinateLine, string>,
): { readonly line: CoordinateLine; readonly similarity: number } | undefined {
  const wanted = comparableAnyScript(text);
  let best: { line: CoordinateLine; similarity: number } | undefined;
  for (const [line, comparable] of candidates) {
    const similarity = compareForms(wanted, comparable);
    if (similarity >= SAME_LINE && similarity > (best?.similarity ?? 0)) best = { line, similarity };
  }
  return best;
}

/** How alike two texts read, from 0 to 1, whatever their letter case and punctuation. */
export function textSimilarity(left: unknown, right: unknown): number {
  return compareForms(comparableAnyScript(left), comparableAnyScript(right));
}

function compareForms(left: string, right: string): number {
  if (left === right) return 1;
  if (left === '' || right === '') return 0;
  const [shorter, longer] = left.length <= right.length ? [left, right] : [right, left];
  if (longer.includes(shorter)) return Math.max(CONTAINED, shorter.length / longer.length);
  return tokenDice(left.split(' '), right.split(' '));
}
