import type {
  PdfTextLayerPage,
  ReaderComparison,
  VisionOcrPage,
} from '@korvano/shared/metadata/records/reader-result.ts';
import { roundTo } from '../../../domain/ocr/round-to.ts';
import type { DocumentClassification } from '../classify-document.ts';
import { diceSimilarity, PREVIEW_LENGTH, textLengthRatio } from '../text-comparison.ts';
import { joinPageTexts } from './text-layer.ts';

const SHORTEST_RATIO = 0.55;
const LONGEST_RATIO = 1.65;
const LEAST_SIMILARITY = 0.45;

/** How far a PDF's own text and the vision model's agree, on the pages that both have; nothing when they share none. */
export function comparePdfTextWithLayoutOcr(
  pdfPages: readonly PdfTextLayerPage[],
  qwenPages: readonly VisionOcrPage[],
  classification: DocumentClassification,
): ReaderComparison | null {
  const pdfPageNumbers = new Set(pdfPages.map((page) => page.pageNumber));
  const comparedPageNumbers = qwenPages
    .map((page) => page.pageNumber)
    .filter((pageNumber) => pdfPageNumbers.has(pageNumber))
    .sort((a, b) => a - b);
  if (comparedPageNumbers.length === 0) return null;

  const isCompared = (page: { readonly pageNumber: number }) => comparedPageNumbers.includes(page.pageNumber);
  const primaryText = joinPageTexts(pdfPages.filter(isCompared));
  const shadowText = joinPageTexts(qwenPages.filter(isCompared));
  const ratio = textLengthRatio(primaryText, shadowText);
  const similarity = diceSimilarity(primaryText, shadowText);
  const warnings: string[] = [];
  if (ratio > 0 && (ratio < SHORTEST_RATIO || ratio > LONGEST_RATIO))
    warnings.push('text length differs materially between PDF text layer and Qwen layout OCR.');
  if (similarity < LEAST_SIMILARITY)
    warnings.push('token similarity is low between PDF text layer and Qwen layout OCR.');
  return {
    version: 'v1',
    generatedAt: new Date().toISOString(),
    mode: 'pdf_text_layer_vs_qwen_layout_ocr',
    extension: '.pdf',
    primaryParser: 'pdfjs_text_layer',
    shadowParser: 'qwen_vision_ocr',
    classification,
    metrics: {
      textLengthRatio: roundTo(ratio, 3),
      normalizedTextSimilarity: roundTo(similarity, 3),
      primaryTextLength: primaryText.length,
      shadowTextLength: shadowText.length,
      pageCountDelta: null,
      tableCountDelta: null,
      comparedPageNumbers,
    },
    previews: {
      primaryText: primaryText.slice(0, PREVIEW_LENGTH),
      shadowText: shadowText.slice(0, PREVIEW_LENGTH),
    },
    warnings,
    recommendation: warnings.length > 0 ? 'needs_review' : 'accept_gateway',
  };
}
