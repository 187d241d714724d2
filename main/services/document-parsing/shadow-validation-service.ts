/*
 * Sets a second reading of a document beside the primary one and reports how far they agree. The
 * length ratio and the word similarity are worked out once; they feed the metrics, the warnings
 * and the recommendation. Warnings are judged on the unrounded values, the recommendation on the
 * rounded similarity. Nothing is kept between calls.
 */
import type {
  ReaderComparison,
  ReaderComparisonMetrics,
  TableSummary,
} from '@korvano/shared/metadata/records/reader-result.ts';
import { roundTo } from '../../domain/ocr/round-to.ts';
import type { DocumentClassification } from './classify-document.ts';
import { diceSimilarity, PREVIEW_LENGTH, textLengthRatio } from './text-comparison.ts';

/**
 * The bounds themselves still pass: 700 characters against 1000 give 0.7 and a warning, 1350
 * against 1000 give none.
 */
const SHORTEST_RATIO = 0.72;
const LONGEST_RATIO = 1.35;
/**
 * Lower than the similarity for acceptance, so a value of 0.65 brings no warning and still ends in
 * needs_review.
 */
const LEAST_SIMILARITY = 0.62;
/** From this similarity on, the primary reading is accepted as it is. */
const ACCEPTED_SIMILARITY = 0.72;

export interface ComparedReading {
  readonly rawText: string;
  readonly parserName?: string | null;
  readonly sourceType?: string | null;
  readonly pageCount?: number | null;
  readonly tables?: readonly TableSummary[];
}

export interface ComparisonRequest {
  readonly mode: string;
  readonly extension: string;
  readonly primaryResult: ComparedReading;
  /** What one reader gave alone, or why there is no such reading. */
  readonly shadowResult?: ComparedReading;
  /**
   * Outweighs shadowResult in the metrics, and its message becomes the only warning.
   */
  readonly shadowError?: Error;
  readonly classification?: DocumentClassification | null;
}

/** Measures how far the text of one reader agrees with the primary reading of a document. */
export class ShadowValidationService {
  compare(request: ComparisonRequest): ReaderComparison {
    const { primaryResult, shadowResult, shadowError } = request;
    const primaryText = primaryResult.rawText;
    // With neither a result nor an error the shadow reading counts as an empty text.
    const shadowText = shadowResult?.rawText ?? '';
    // Two empty texts have a ratio of 1, so without this check a failed reader would seem to agree
    // with an empty document.
    const ratio = shadowError ? 0 : textLengthRatio(primaryText, shadowText);
    const similarity = shadowError ? 0 : diceSimilarity(primaryText, shadowText);
    // Differences are shadow minus primary, and a missing count is taken as 0: three primary pages
    // against no count give -3. Null is kept for a failed reading.
    const metrics: ReaderComparisonMetrics = {
      textLengthRatio: roundTo(ratio, 3),
      normalizedTextSimilarity: roundTo(similarity, 3),
      primaryTextLength: primaryText.trim().length,
      shadowTextLength: shadowText.trim().length,
      pageCountDelta: shadowError ? null : (shadowResult?.pageCount ?? 0) - (primaryResult.pageCount ?? 0),
      tableCountDelta: shadowError
        ? null
        : (shadowResult?.tables?.length ?? 0) - (primaryResult.tables?.length ?? 0),
    };
    return {
      version: 'v1',
      generatedAt: new Date().toISOString(),
      mode: request.mode || 'unknown',
      extension: request.extension.toLowerCase(),
      primaryParser: primaryResult.parserName || primaryResult.sourceType || 'unknown',
      shadowParser: shadowResult?.parserName || 'component_reader',
      classification: summarizeClassification(request.classification),
      metrics,
      previews: {
        primaryText: primaryText.trim().slice(0, PREVIEW_LENGTH),
        shadowText: shadowText.trim().slice(0, PREVIEW_LENGTH),
      },
      warnings: shadowError ? [shadowError.message] : warnOf(ratio, similarity),
      recommendation:
        metrics.normalizedTextSimilarity >= ACCEPTED_SIMILARITY ? 'accept_gateway' : 'needs_review',
    };
  }
}

function warnOf(ratio: number, similarity: number): string[] {
  const warnings: string[] = [];
  // Here a ratio of 0 means that just one of the texts is empty, which gets no warning about
  // length.
  if (ratio > 0 && (ratio < SHORTEST_RATIO || ratio > LONGEST_RATIO))
    warnings.push('Shadow reader text length differed meaningfully from primary reader.');
  if (similarity < LEAST_SIMILARITY)
    warnings.push('Shadow reader text similarity was below the review threshold.');
  return warnings;
}

/**
 * Copies the listed fields only. A page count of 0 turns into null, while averageCharsPerPage
 * keeps its 0.
 */
function summarizeClassification(classification: DocumentClassification | null | undefined) {
  if (!classification) return null;
  const { route, format, reason, confidence, pdf } = classification;
  return {
    route,
    format,
    reason,
    confidence,
    pdf: pdf
      ? {
          pageCount: pdf.pageCount || null,
          sampledPages: pdf.sampledPages || null,
          averageCharsPerPage: pdf.averageCharsPerPage,
          pdfKind: pdf.pdfKind,
        }
      : null,
  };
}
