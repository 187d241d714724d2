import type {
  ReaderComparison,
  ReaderOutput,
  ReaderResult,
} from '@korvano/shared/metadata/records/reader-result.ts';
import { classifyDocument } from './classify-document.ts';
import type { OnTextPages } from './format-reading.ts';
import type { GatewayDocumentParser } from './gateway-document-parser.ts';
import type { OnPageProgress } from './ocr-engines.ts';
import { isStoppedReading, messageOf, ReaderError } from './reader-errors.ts';
import { isComparisonMode, type ParserMode } from './reader-modes.ts';
import type { KeptPages } from './scans/recognize-pages.ts';
import { ShadowValidationService } from './shadow-validation-service.ts';
import { PREVIEW_LENGTH } from './text-comparison.ts';

export interface ReadRequest {
  readonly extension: string;
  readonly buffer: Uint8Array;
  readonly documentPassword: string;
  readonly mode: ParserMode;
  readonly onPageProgress?: OnPageProgress;
  readonly onTextPages?: OnTextPages;
  readonly keptPages?: KeptPages;
}

export interface Readers {
  readonly gatewayParser: Pick<GatewayDocumentParser, 'parse'>;
  readonly comparisonService?: ShadowValidationService;
}

/**
 * Reads one document whole, with the outputs of its readers and, when the mode asks for it, their comparison. Password
 * errors that stand before the reading pass as they are, and so does a stop from outside.
 */
export async function readDocument(
  request: ReadRequest,
  { gatewayParser, comparisonService = new ShadowValidationService() }: Readers,
): Promise<ReaderResult> {
  const { mode, ...document } = request;
  const classification = await classifyDocument(document);
  const parsed = await gatewayParser.parse({ ...document, classification }).catch((error: unknown) => {
    throw wrapReadingFailure(error);
  });
  const readerOutputs = buildReaderOutputs(parsed);
  const result = { ...parsed, readerOutputs };
  if (!isComparisonMode(mode)) return result;

  const components = readerOutputs.filter((output) => output.role === 'component');
  const [target] = components;
  const comparison: ReaderComparison = {
    ...comparisonService.compare({
      mode,
      extension: request.extension,
      primaryResult: result,
      classification,
      ...(target
        ? { shadowResult: { ...target, rawText: target.fullText, parserName: target.parser } }
        : { shadowError: new Error('No separate reader component was available for this document.') }),
    }),
    readers: readerOutputs.map(({ fullText: _text, ...output }) => output),
  };
  return {
    ...result,
    readerComparison: comparison,
    shadowValidation: comparison,
    componentTextsForMetadataComparison: components.map(({ id, label, parser, fullText }) => ({
      id,
      label,
      parser,
      text: fullText.trim(),
    })),
  };
}

/** A failure of reading under its own code; a stop from outside is none. */
function wrapReadingFailure(error: unknown): unknown {
  if (isStoppedReading(error)) return error;
  const { code, details } = (typeof error === 'object' && error !== null ? error : {}) as {
    code?: unknown;
    details?: ReaderError['details'];
  };
  const message = messageOf(error, 'Document reader failed.');
  return new ReaderError(
    typeof code === 'string' && code ? code : 'document_reader_failed',
    `Document reading failed: ${message}`,
    details,
  );
}

const TEXT_LAYER_CONFIDENCE = 0.88;

function buildReaderOutputs(result: ReaderResult): ReaderOutput[] {
  const { textLayer, ocr, qwenVisionOcr } = result;
  const outputs: (ReaderOutput | undefined)[] = [
    createOutput({
      id: 'primary_reader',
      label: 'Primary Reader',
      role: 'primary',
      parser: result.parserName || 'primary_reader',
      sourceType: result.sourceType,
      confidence: result.confidence,
      pageCount: result.pageCount,
      fullText: result.rawText,
      pages: [],
    }),
    textLayer
      ? createOutput({
          id: 'pdfjs_text_layer',
          label: 'PDF Text Layer',
          role: 'component',
          parser: 'pdfjs_text_layer',
          sourceType: 'gateway_pdf_text',
          confidence: TEXT_LAYER_CONFIDENCE,
          pageCount: textLayer.pageCount,
          fullText: textLayer.rawText,
          pages: textLayer.pages,
        })
      : undefined,
    ocr
      ? createOutput({
          id: 'native_ocr',
          label: 'Native OCR',
          role: 'component',
          parser: ocr.provider,
          sourceType: result.sourceType || 'native_ocr',
          confidence: ocr.confidence,
          pageCount: ocr.pageCount,
          fullText: ocr.rawText,
          pages: ocr.pages,
        })
      : undefined,
    qwenVisionOcr
      ? createOutput({
          id: 'qwen_vision_ocr',
          label: 'Qwen Vision OCR',
          role: 'component',
          parser: qwenVisionOcr.provider,
          sourceType: qwenVisionOcr.sourceType,
          confidence: qwenVisionOcr.confidence,
          pageCount: qwenVisionOcr.pageCount,
          fullText: qwenVisionOcr.rawText,
          pages: qwenVisionOcr.pages,
        })
      : undefined,
  ];
  return outputs.filter((output) => output !== undefined);
}

/** Nothing for a reader that read no text. */
function createOutput(
  output: Omit<ReaderOutput, 'textLength' | 'textPreview' | 'status' | 'error'>,
): ReaderOutput | undefined {
  const { fullText, pages, ...reader } = output;
  if (fullText.trim() === '') return undefined;
  return {
    ...reader,
    textLength: fullText.length,
    textPreview: fullText.slice(0, PREVIEW_LENGTH),
    fullText,
    pages,
    status: 'ready',
    error: null,
  };
}
