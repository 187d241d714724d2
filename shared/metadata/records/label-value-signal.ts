import type { LayoutBox, LayoutTableReference, LayoutZone } from './normalized-layout.ts';

/**
 * One printed caption and its value, whoever read them. A reader of plain text sets only the first five
 * fields; what a producer did not set counts as absent.
 */
export interface LabelValueSignal {
  /** The caption as printed. */
  readonly label: string;
  /** The form in which captions are compared: lower case, letters and digits a to z and 0 to 9, single spaces. */
  readonly normalizedLabel: string;
  readonly value: string;
  /** The way in which the pair was found. */
  readonly source: string;
  readonly lineIndex: number | null;
  /** From 1. */
  readonly pageNumber?: number | null;
  readonly bbox?: LayoutBox | null;
  readonly zone?: LayoutZone | null;
  readonly layoutLineId?: string | null;
  readonly table?: LayoutTableReference | null;
  /** The text the pair was read from. */
  readonly evidence?: string;
  readonly confidence?: number;
  /** How a pair that the OCR pass reported was found again in the text. */
  readonly grounding?: string;
  readonly layoutDerived?: boolean;
}

/** A pair as an extraction keeps it. */
export interface LabelValueSummary
  extends Pick<
    LabelValueSignal,
    'label' | 'value' | 'source' | 'confidence' | 'grounding' | 'lineIndex' | 'pageNumber'
  > {
  /** The zone's name. */
  readonly zone: string | null;
  readonly table: LayoutTableReference | null;
}
