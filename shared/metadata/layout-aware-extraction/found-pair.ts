import { splitCandidateCells } from '../identifier-metadata/identifier-text.ts';
import type { LabelValueSignal } from '../records/label-value-signal.ts';
import type { ExtractionLine } from './extraction-lines.ts';
import { looksLikeLabel } from './known-labels.ts';

/** A caption and a value as a way of pairing found them, before they are cleaned and judged. */
export type FoundPair = Omit<
  LabelValueSignal,
  'normalizedLabel' | 'confidence' | 'grounding' | 'layoutDerived'
>;

/** A line together with the one answer that every way of pairing asks for. */
export interface CaptionedLine extends ExtractionLine {
  /** Whether the line reads as a caption. */
  readonly isCaption: boolean;
}

export function withCaptionTest(line: ExtractionLine): CaptionedLine {
  return { ...line, isCaption: looksLikeLabel(line.text) };
}

/** A pair read from a line. Without other evidence it is the line's text. */
export function pairOnLine(
  line: ExtractionLine,
  source: string,
  label: string,
  value: string,
  details: Partial<FoundPair> = {},
): FoundPair {
  const { lineIndex, pageNumber, bbox, zone, layoutLineId, text } = line;
  return {
    label,
    value,
    source,
    lineIndex,
    pageNumber,
    bbox,
    zone,
    layoutLineId,
    table: null,
    evidence: text,
    ...details,
  };
}

/** Each cell of a line that reads as a caption, with the cell behind it. */
export function captionedCells(text: string): (readonly [label: string, value: string])[] {
  const cells = splitCandidateCells(text);
  return cells
    .slice(0, -1)
    .map((cell, place) => [cell, cells[place + 1] ?? ''] as const)
    .filter(([cell]) => looksLikeLabel(cell));
}
