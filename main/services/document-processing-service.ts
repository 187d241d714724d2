import type { ReaderResult } from '@korvano/shared/metadata/records/reader-result.ts';
import { type OcrFeatureFlags, resolveOcrFeatureFlags } from '../config/feature-flags.ts';
import type { DocumentClassification } from './document-parsing/classify-document.ts';
import { normalizeExtension, SUPPORTED_EXTENSIONS } from './document-parsing/document-formats.ts';
import { normalizeDocumentPassword } from './document-parsing/document-password.ts';
import type { OnPageProgress, VisionOcrEngine, VisionOcrReadiness } from './document-parsing/ocr-engines.ts';
import { createReaderError } from './document-parsing/reader-errors.ts';
import {
  isComparisonMode,
  type ParserMode,
  type ReaderSettings,
  resolveParserMode,
} from './document-parsing/reader-modes.ts';
import type { KeptPagesPacked, ReadingSetup } from './document-parsing/worker/messages.ts';
import { ReadingProcesses } from './document-parsing/worker/reading-processes.ts';
import type { NativeOcrReadiness, NativeOcrService } from './native-ocr/native-ocr-service.ts';
import type { OwnedProcessRegistry } from './system-state/owned-process-registry.ts';

export interface DocumentProcessingOptions {
  /** Asked for the reader mode at every reading. */
  readonly settingsService?: ReaderSettings;
  /** With less confidence a reading needs review. */
  readonly lowConfidenceThreshold?: number;
  readonly nativeOcrService?: NativeOcrService;
  readonly qwenVisionOcrService?: VisionOcrEngine;
  readonly env?: NodeJS.ProcessEnv;
  readonly ocrFeatureFlags?: Partial<OcrFeatureFlags>;
  /** Told of what a document is read in. */
  readonly ownedProcessRegistry?: Pick<OwnedProcessRegistry, 'register'>;
}

export interface AccessRequest {
  /** With or without its dot, in any case. */
  readonly extension: string;
  /** The decrypted document. */
  readonly plaintext: Uint8Array;
  readonly documentPassword?: string | null;
}

export interface ProcessRequest extends AccessRequest {
  readonly documentId?: string;
  readonly originalName?: string;
  readonly onPageProgress?: OnPageProgress;
  /** For whoever stores the result: `packedPages` in place of the readers' pages, and no places of words in `textLayer`. */
  readonly packsPages?: boolean;
  /** What was recognised of the same file before. */
  readonly keptPages?: KeptPagesPacked;
  /** Told of the pages that are recognised, to be given as `keptPages` when the reading comes to no end. */
  readonly onRecognised?: (pages: string) => void;
  /** Ends the reading, which then fails with `processing_cancelled`. */
  readonly signal?: AbortSignal;
}

/** Whether documents can be read at all, and without a connection. */
export interface RuntimeReadiness {
  readonly ready: boolean;
  readonly runtimeReady: boolean;
  readonly artifactsReady: boolean;
  readonly offlineReady: boolean;
  readonly startupIssue: string | null;
  readonly artifactsIssue: string | null;
  readonly runtimeVersion: string | null;
}

/** What reading is able to do. Reading as such always works; each recogniser reports its own state. */
export interface ReaderReadiness extends RuntimeReadiness {
  readonly offlineMode: true;
  readonly parserMode: ParserMode;
  readonly shadowValidationEnabled: boolean;
  readonly readerComparisonEnabled: boolean;
  readonly ocrFeatureFlags: OcrFeatureFlags;
  readonly gatewayReady: true;
  readonly gatewayIssue: null;
  readonly nativeOcr: NativeOcrReadiness & { readonly enabled?: boolean };
  readonly qwenVisionOcr: VisionOcrReadiness;
}

/** The one door through which documents are read. Readings run in processes of their own, and may overlap. */
export class DocumentProcessingService {
  readonly #options: DocumentProcessingOptions;
  readonly #flags: OcrFeatureFlags;
  readonly #nativeOcrMode: string;
  readonly #readers: ReadingProcesses;

  constructor(options: DocumentProcessingOptions = {}) {
    const env = options.env ?? process.env;
    this.#options = options;
    this.#readers = new ReadingProcesses({ registry: options.ownedProcessRegistry });
    this.#flags = resolveOcrFeatureFlags({ env, overrides: options.ocrFeatureFlags ?? {} });
    this.#nativeOcrMode = env['KORVANO_NATIVE_OCR_MODE'] ?? '';
  }

  /** The readers are part of the application and need nothing else. */
  getRuntimeReadiness(): RuntimeReadiness {
    return {
      ready: true,
      runtimeReady: true,
      artifactsReady: true,
      offlineReady: true,
      startupIssue: null,
      artifactsIssue: null,
      runtimeVersion: null,
    };
  }

  async getReadiness(): Promise<ReaderReadiness> {
    const parserMode = this.resolveParserMode();
    const comparesReaders = isComparisonMode(parserMode);
    return {
      ...this.getRuntimeReadiness(),
      offlineMode: true,
      parserMode,
      shadowValidationEnabled: comparesReaders,
      readerComparisonEnabled: comparesReaders,
      ocrFeatureFlags: this.#flags,
      gatewayReady: true,
      gatewayIssue: null,
      nativeOcr: await this.#getNativeOcrReadiness(),
      qwenVisionOcr: (await this.#options.qwenVisionOcrService?.getReadiness()) ?? {
        ready: false,
        supported: true,
        provider: 'qwen3.5_vision_ocr',
        startupIssue: 'Qwen vision OCR service is unavailable.',
      },
    };
  }

  /**
   * How the document would be read; also tells whether it opens with the given password. Fails with `unsupported_format`,
   * `invalid_input` or one of the document-password codes.
   */
  async verifyDocumentAccess(request: AccessRequest): Promise<DocumentClassification> {
    return (await this.#run('classify', request)) as DocumentClassification;
  }

  /**
   * Reads a document. Fails as `verifyDocumentAccess` does, with the code of whatever ended the reading, or unchanged
   * with `processing_cancelled` or `processing_interrupted` when the signal or the page callback stopped it. A
   * recogniser that fails is only noted in the result.
   */
  async process(request: ProcessRequest): Promise<ReaderResult> {
    return (await this.#run('read', request)) as ReaderResult;
  }

  /** To be called when documents are about to come: what reads them takes a while to start. */
  prepare(): void {
    this.#readers.prepare();
  }

  /** The mode of the next reading. */
  resolveParserMode(): ParserMode {
    return resolveParserMode({ settingsService: this.#options.settingsService });
  }

  async #run(task: 'read' | 'classify', request: ProcessRequest): Promise<unknown> {
    const extension = normalizeExtension(request.extension);
    if (!SUPPORTED_EXTENSIONS.has(extension))
      throw createReaderError(
        'unsupported_format',
        `Unsupported file extension for processing: ${extension || 'unknown'}. ` +
          `Supported formats: ${[...SUPPORTED_EXTENSIONS].join(', ')}.`,
      );
    if (!(request.plaintext instanceof Uint8Array) || request.plaintext.length === 0)
      throw createReaderError('invalid_input', 'Processing payload is empty or invalid.');

    const documentPassword = normalizeDocumentPassword(request.documentPassword);
    const { qwenVisionOcrService } = this.#options;
    return this.#readers.run(
      {
        task,
        extension,
        documentPassword,
        packsPages: request.packsPages ?? false,
        ...(request.keptPages && { keptPages: request.keptPages }),
        setup: await this.#describeSetup(),
      },
      request.plaintext,
      {
        answerVision: (vision) =>
          vision.operation === 'getReadiness'
            ? qwenVisionOcrService?.getReadiness()
            : qwenVisionOcrService?.recognize({
                extension,
                buffer: request.plaintext,
                documentPassword,
                ...(vision.pageNumbers && { pageNumbers: vision.pageNumbers }),
                ...(request.onPageProgress && { onPageProgress: request.onPageProgress }),
                ...(request.signal && { signal: request.signal }),
              }),
        onRecognised: request.onRecognised,
      },
      request.signal,
    );
  }

  async #describeSetup(): Promise<ReadingSetup> {
    const { lowConfidenceThreshold, nativeOcrService, qwenVisionOcrService } = this.#options;
    return {
      mode: this.resolveParserMode(),
      ...(lowConfidenceThreshold && { lowConfidenceThreshold }),
      nativeOcrMode: this.#nativeOcrMode,
      flags: this.#flags,
      ...(nativeOcrService && { nativeOcr: nativeOcrService.settings }),
      // One that cannot read anything is no failure to tell of with every document.
      hasVisionOcr: (await qwenVisionOcrService?.getReadiness())?.ready === true,
    };
  }

  async #getNativeOcrReadiness(): Promise<ReaderReadiness['nativeOcr']> {
    const { nativeOcrService } = this.#options;
    if (nativeOcrService && (this.#flags.nativeOcr || this.#flags.layoutAwareExtraction))
      return nativeOcrService.getReadiness();
    return {
      ready: false,
      supported: process.platform === 'darwin',
      enabled: false,
      provider: 'native_ocr',
      startupIssue: 'Native OCR extraction and layout coordinates are disabled by feature flag.',
    };
  }
}
