import { splitCandidateCells } from '../identifier-metadata/identifier-text.ts';
import type { LabelValueSignal } from '../records/label-value-signal.ts';
import type { ExtractionLine } from './extraction-lines.ts';
import { looksLikeLabel } from './known-labels.ts';

/** A caption and a value as a way of pairing found them, before they are cleaned and judged. */
export type FoundPair = Omit<
  LabelValueSignal,
  'normalizedLabel' | 'confidence' | 'grounding' | 'layoutDerived'
>;

/** A line together with what every way of pairing asks about it. */
export interface CaptionedLine extends ExtractionLine {
  /** Whether the line reads as a caption, and so is no value. */
  readonly isCaption: boolean;
  /** Whether it is a caption alone, whose value stands elsewhere. */
  readonly isCaptionOnly: boolean;
}

/** "Policy No: K123" and "Issued 02/01/2020" have their values with them. */
const OWN_VALUE = /[:=|]\s*\S|\d[\d.,/-]{2}/;

export function withCaptionTest(line: ExtractionLine): CaptionedLine {
  const isCaption = looksLikeLabel(line.text);
  return { ...line, isCaption, isCaptionOnly: isCaption && !OWN_VALUE.test(line.text) };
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
