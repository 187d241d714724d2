import { toLabelValueSignals } from '../../entity-extraction/ocr-pair-normalizer.ts';
import { extractLayoutLabelValueSignals } from '../../layout-aware-extraction/label-value-signals.ts';
import type { LabelValueSignal } from '../../records/label-value-signal.ts';
import type { NormalizedLayoutModel } from '../../records/normalized-layout.ts';
import type { ReaderSources } from '../../records/reader-sources.ts';
import type { DocumentTexts } from '../text/document-texts.ts';
import { extractLabelValueSignals, mergeLabelValueSignals } from './label-value-signals.ts';

/** The captioned values of one document. */
export interface DocumentPairs {
  /** Of every producer. */
  readonly merged: readonly LabelValueSignal[];
  /** Of the layout readers; none when they are off. */
  readonly fromLayout: readonly LabelValueSignal[];
  readonly isLayoutRead: boolean;
  readonly layout: NormalizedLayoutModel | null;
}

/** What the rules read of a document's reader sources. */
export type HeuristicReaderSources = Partial<
  Pick<ReaderSources, 'layoutAwareExtractionEnabled' | 'layout' | 'ocrFieldPairs'>
>;

/** The first producer to report a caption with a value keeps the pair. */
export function readDocumentPairs(
  texts: DocumentTexts,
  sources: HeuristicReaderSources | null | undefined,
): DocumentPairs {
  const isLayoutRead = sources?.layoutAwareExtractionEnabled === true;
  const layout = isLayoutRead ? (sources.layout ?? null) : null;
  const fromLayout = isLayoutRead ? extractLayoutLabelValueSignals(texts.everything, { layout }) : [];
  const merged = mergeLabelValueSignals(
    toLabelValueSignals(sources?.ocrFieldPairs, texts.metadata),
    extractLabelValueSignals(texts.metadata),
    extractLabelValueSignals(texts.comparison),
    fromLayout,
  );
  return { merged, fromLayout, isLayoutRead, layout };
}
