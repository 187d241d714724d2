import type { ReaderResult } from '@korvano/shared/metadata/records/reader-result.ts';
import { cleanBlockText } from '@korvano/shared/text/block-text.ts';
import { cutText } from '@korvano/shared/text/cut-text.ts';
import { type OcrFeatureFlags, resolveOcrFeatureFlags } from '../../config/feature-flags.ts';
import { type NativeOcrMode, resolveNativeOcrMode } from '../../domain/ocr/native-ocr-mode.ts';
import { assessOcrTextQuality } from '../../domain/ocr/readable-tokens.ts';
import { roundTo } from '../../domain/ocr/round-to.ts';
import { classifyDocument, type DocumentClassification } from './classify-document.ts';
import { normalizeExtension } from './document-formats.ts';
import { composeMarkupFieldPairs } from './field-pairs.ts';
import {
  type DocumentToRead,
  type FormatReading,
  MAX_TEXT_LENGTH,
  type OcrSetup,
  type OnTextPages,
} from './format-reading.ts';
import { readTextFormat } from './formats/read-text-formats.ts';
import type { NativeOcrEngine, OnPageProgress, VisionOcrEngine } from './ocr-engines.ts';
import { parsePdf } from './pdf/read-pdf.ts';
import { createReaderError } from './reader-errors.ts';
import { findBrokenPages } from './scans/find-broken-pages.ts';
import { parseVisualScanned } from './scans/read-image.ts';
import type { KeptPages } from './scans/recognize-pages.ts';

const LOW_CONFIDENCE_THRESHOLD = 0.72;

export interface GatewayParserOptions {
  /** With less confidence a reading needs review. */
  readonly lowConfidenceThreshold?: number;
  readonly nativeOcrService?: NativeOcrEngine | undefined;
  readonly qwenVisionOcrService?: VisionOcrEngine | undefined;
  /** Anything but a mode's name means `anchor`. When left out, the environment names it. */
  readonly nativeOcrMode?: string;
  readonly env?: NodeJS.ProcessEnv;
  readonly ocrFeatureFlags?: Partial<OcrFeatureFlags>;
}

export interface ParseRequest {
  readonly extension: string;
  readonly buffer: Uint8Array;
  readonly classification?: DocumentClassification;
  readonly documentPassword?: string;
  readonly onPageProgress?: OnPageProgress;
  readonly onTextPages?: OnTextPages;
  readonly keptPages?: KeptPages;
}

/** Reads one document by the reader of its format. Keeps nothing between calls. */
export class GatewayDocumentParser {
  readonly nativeOcrMode: NativeOcrMode;
  readonly #setup: OcrSetup;
  readonly #lowConfidenceThreshold: number;

  constructor(options: GatewayParserOptions = {}) {
    const env = options.env ?? process.env;
    this.nativeOcrMode = resolveNativeOcrMode(options.nativeOcrMode ?? env['KORVANO_NATIVE_OCR_MODE']);
    this.#lowConfidenceThreshold = options.lowConfidenceThreshold || LOW_CONFIDENCE_THRESHOLD;
    this.#setup = {
      flags: resolveOcrFeatureFlags({ env, overrides: options.ocrFeatureFlags ?? {} }),
      nativeOcrMode: this.nativeOcrMode,
      nativeOcr: options.nativeOcrService,
      visionOcr: options.qwenVisionOcrService,
    };
  }

  /** Fails as the format's reader fails. A recogniser that fails is only noted. */
  async parse(request: ParseRequest): Promise<ReaderResult> {
    const document = {
      buffer: request.buffer,
      extension: normalizeExtension(request.extension),
      classification: request.classification ?? (await classifyDocument(request)),
      documentPassword: request.documentPassword ?? '',
      onPageProgress: request.onPageProgress,
      onTextPages: request.onTextPages,
      keptPages: request.keptPages,
    };
    const reading = await this.#readFormat(document);
    return {
      ...completeReading(reading, document.extension, this.#lowConfidenceThreshold),
      brokenPages: await findBrokenPages(document, reading),
    };
  }

  async #readFormat(document: DocumentToRead): Promise<FormatReading> {
    const { extension, classification } = document;
    if (extension === '.pdf') return parsePdf(document, this.#setup);
    if (classification.route === 'visual_scanned') return parseVisualScanned(document, this.#setup);
    if (classification.route !== 'deterministic_text')
      throw createReaderError(
        'gateway_unsupported_route',
        'Gateway parser does not support this format yet.',
        { classification },
      );
    const reading = await readTextFormat(extension, document.buffer);
    if (!reading)
      throw createReaderError(
        'gateway_unsupported_format',
        'Gateway parser does not support this deterministic format yet.',
        { extension, classification },
      );
    return reading;
  }
}

const MINIMUM_LENGTH = 40;
const MINIMUM_LENGTHS = new Map([
  ['.xlsx', 10],
  ['.csv', 10],
  ['.txt', 10],
  ['.md', 10],
  ['.markdown', 10],
]);

/** A shorter text of that format needs review. */
export function resolveMinimumLength(extension: string): number {
  return MINIMUM_LENGTHS.get(extension) ?? MINIMUM_LENGTH;
}

function completeReading(
  reading: FormatReading,
  extension: string,
  threshold: number,
): Omit<ReaderResult, 'brokenPages'> {
  const { sourceType, confidence } = reading;
  const fullText = cleanBlockText(reading.rawText || reading.markdown);
  const rawText = cutText(fullText, MAX_TEXT_LENGTH);
  const warnings = (reading.warnings ?? []).filter(Boolean);
  if (rawText === '') warnings.push('Gateway parser produced no readable text.');
  if (rawText.length < fullText.length)
    warnings.push('This document is very long. Only the first part of its text was kept.');
  const quality = sourceType.toLowerCase().includes('ocr') ? assessOcrTextQuality(rawText) : undefined;
  if (quality?.poor)
    warnings.push(
      `OCR text quality is low (${Math.round(quality.readableRatio * 100)}% readable tokens of ` +
        `${quality.tokenCount}); extraction results need review.`,
    );
  return {
    rawText,
    pageCount: reading.pageCount || 1,
    sourceType,
    parserName: reading.parserName,
    confidence,
    needsReview:
      confidence < threshold ||
      rawText.length < resolveMinimumLength(extension) ||
      quality?.poor === true ||
      reading.needsReview === true,
    unreadPages: reading.unreadPages ?? [],
    unreadReason: reading.unreadReason ?? null,
    hasUnreadSheets: reading.hasUnreadSheets === true,
    visionModel: reading.visionModel ?? null,
    notes: [
      `Reader source: ${sourceType}`,
      `Reader confidence: ${roundTo(confidence, 2).toFixed(2)}`,
      ...warnings.map((warning) => `Reader warning: ${warning}`),
    ],
    textLayer: reading.textLayer ?? null,
    ocr: reading.ocr ?? null,
    qwenVisionOcr: reading.qwenVisionOcr ?? null,
    nativeOcrTextAllowed: reading.nativeOcrTextAllowed !== false,
    readerOutputs: [],
    componentTextsForMetadataComparison: reading.componentTextsForMetadataComparison ?? [],
    fieldPairs:
      reading.fieldPairs ??
      composeMarkupFieldPairs(cutText(reading.markdown || reading.rawText, MAX_TEXT_LENGTH)),
    layout: reading.layout ?? null,
    layoutAwareExtractionEnabled: reading.layoutAwareExtractionEnabled === true,
    readerComparison: reading.readerComparison ?? null,
    tables: reading.tables ?? [],
  };
}
