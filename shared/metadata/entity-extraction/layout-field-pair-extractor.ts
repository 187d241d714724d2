import { comparableWords } from '../../text/comparable-words.ts';
import { textOf } from '../../text/text-forms.ts';
import { extractLayoutLabelValueSignals } from '../layout-aware-extraction/label-value-signals.ts';
import type { NormalizedLayoutModel } from '../records/normalized-layout.ts';
import type { FieldPair } from '../records/reader-sources.ts';

export type LayoutPairSource = 'pdf_text_layer' | 'ocr_layout' | 'text_convention';

export interface LayoutFieldPairs {
  readonly pairs: readonly FieldPair[];
  readonly diagnostics: LayoutFieldPairDiagnostics;
}

export type LayoutFieldPairDiagnostics =
  | {
      readonly status: 'ok' | 'empty';
      readonly producer: 'layout_field_pairs';
      /** What the layout reader returned, also what was left out. */
      readonly signals: number;
      readonly pairs: number;
      readonly unqualifiedRestatements: number;
      /** More pairs were found than are returned. */
      readonly truncated: boolean;
      readonly hasCoordinates: boolean;
      readonly coordinateProvenance: CoordinateProvenance;
      readonly bySource: Readonly<Record<LayoutPairSource, number>>;
    }
  | {
      readonly status: 'skipped';
      readonly producer: 'layout_field_pairs';
      readonly reason: 'no_layout_or_text' | 'extractor_failed';
      readonly detail?: string;
    };

type CoordinateProvenance = Exclude<LayoutPairSource, 'text_convention'>;

export const MAX_LAYOUT_FIELD_PAIRS = 40;
const DETAIL_LENGTH = 300;

/** Ways of pairing that rest on boxes or table cells. Every other one rests on how texts are written. */
export const COORDINATE_BACKED_SIGNALS: ReadonlySet<string> = new Set([
  'layout_geometry_same_row',
  'layout_geometry_below_label',
  'layout_word_right_value',
  'layout_table_row_pair',
  'layout_table_header_column',
]);

/** The captions of a document with their values, from its layout and its text. Never throws. */
export function extractLayoutFieldPairs(
  layout: NormalizedLayoutModel | null | undefined,
  text: unknown,
  options: { readonly maxPairs?: number; readonly excludeSignalSources?: ReadonlySet<string> } = {},
): LayoutFieldPairs {
  const content = textOf(text);
  if (!layout && content.trim() === '') return skipped('no_layout_or_text');
  try {
    return readPairs(layout ?? null, content, options);
  } catch (error) {
    return skipped('extractor_failed', error instanceof Error ? error.message : String(error));
  }
}

/** Where the boxes came from: from the PDF itself only when every page says so. */
export function coordinateProvenance(layout: NormalizedLayoutModel | null | undefined): CoordinateProvenance {
  const sources = (layout?.pages ?? []).map((page) => textOf(page.coordinateSource)).filter(Boolean);
  const isTextLayer = sources.length > 0 && sources.every((source) => source === 'pdfjs_text_layer');
  return isTextLayer ? 'pdf_text_layer' : 'ocr_layout';
}

/** The tag under which a pair found in this way competes with those of other producers. */
export function classifySignal(
  signalSource: string,
  provenance: CoordinateProvenance = 'pdf_text_layer',
): LayoutPairSource {
  return COORDINATE_BACKED_SIGNALS.has(signalSource) ? provenance : 'text_convention';
}

function readPairs(
  layout: NormalizedLayoutModel | null,
  text: string,
  { maxPairs = 0, excludeSignalSources }: Parameters<typeof extractLayoutFieldPairs>[2] & object,
): LayoutFieldPairs {
  const signals = extractLayoutLabelValueSignals(text, { layout });
  const provenance = coordinateProvenance(layout);
  const found = signals
    .filter(({ source }) => !excludeSignalSources?.has(source))
    .map(({ label, value, source }) => ({
      label: label.trim(),
      value: value.trim(),
      source: classifySignal(source, provenance),
    }))
    .filter(({ label, value }) => label !== '' && value !== '');
  const qualified = withoutRestatements(found);
  const pairs = qualified.slice(0, maxPairs > 0 ? maxPairs : MAX_LAYOUT_FIELD_PAIRS);
  const bySource = { pdf_text_layer: 0, ocr_layout: 0, text_convention: 0 };
  for (const { source } of pairs) bySource[source]++;
  return {
    pairs,
    diagnostics: {
      status: pairs.length > 0 ? 'ok' : 'empty',
      producer: 'layout_field_pairs',
      signals: signals.length,
      pairs: pairs.length,
      unqualifiedRestatements: found.length - qualified.length,
      truncated: qualified.length > pairs.length,
      hasCoordinates: layout?.hasCoordinates === true,
      coordinateProvenance: provenance,
      bySource,
    },
  };
}

/**
 * Drops "Name" beside "Father's Name" for one value: alone it would be read as the document holder's. Drops it too
 * where its value only goes on with the longer caption, as in "Name" with "of Child: Asha Rao".
 */
function withoutRestatements<Pair extends FieldPair>(pairs: readonly Pair[]): Pair[] {
  const labels = new Map<string, string[]>();
  for (const pair of pairs) {
    for (const key of restatementKeys(pair))
      labels.set(key, [...(labels.get(key) ?? []), pair.label.toLowerCase()]);
  }
  return pairs.filter((pair) => {
    const lower = pair.label.toLowerCase();
    const others = restatementKeys(pair).flatMap((key) => labels.get(key) ?? []);
    return !others.some((other) => other.length > lower.length && other.includes(lower));
  });
}

/** What two pairs share when they read the same value, or the same line. */
function restatementKeys({ label, value }: FieldPair): string[] {
  return [`value:${value.toLowerCase()}`, `line:${comparableWords(`${label} ${value}`)}`];
}

function skipped(reason: 'no_layout_or_text' | 'extractor_failed', detail?: string): LayoutFieldPairs {
  return {
    pairs: [],
    diagnostics: {
      status: 'skipped',
      producer: 'layout_field_pairs',
      reason,
      ...(detail !== undefined && { detail: detail.slice(0, DETAIL_LENGTH) }),
    },
  };
}
