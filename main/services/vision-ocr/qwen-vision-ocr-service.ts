/*
 * Turns one picture or PDF into text and field pairs with a vision model on this computer, using
 * native OCR as an anchor to check it. A recognition gets its own folder and stop signal, waits
 * for the model runtime if an arbiter is given, is validated, and then goes from prepared pictures
 * over the anchor to the model's pages and a final comparison. The folder is removed at the end,
 * also after a failure. Settings, model runs, page pictures and the found model files are shared
 * by the recognitions of one instance, and one abort controller ends them together.
 */
import { randomBytes } from 'node:crypto';
import { mkdir, rm } from 'node:fs/promises';
import { join } from 'node:path';
import type { VisionOcrPage } from '@korvano/shared/metadata/records/reader-result.ts';
import { joinBlocks } from '@korvano/shared/text/block-text.ts';
import { VISION_PROVIDER } from '../../domain/layout/vision-lines.ts';
import { normalizeExtension } from '../document-parsing/document-formats.ts';
import type {
  OcrRequest,
  VisionOcrEngine,
  VisionOcrReadiness,
  VisionOcrResult,
} from '../document-parsing/ocr-engines.ts';
import { createReaderError } from '../document-parsing/reader-errors.ts';
import { writeInputFile } from '../native-ocr/input-files.ts';
import { OCR_EXTENSIONS } from '../native-ocr/native-ocr-service.ts';
import { findModelSources, type ModelSources, modelNameOf } from './model-sources.ts';
import {
  buildNativeAnchorPages,
  checkAgainstAnchor,
  readNativeAnchor,
  shouldUseNativeAnchorFastPath,
} from './pages/native-anchor.ts';
import { preparePdf, preparePicture } from './pages/prepare-pages.ts';
import { confidenceOfText, readPages } from './pages/read-pages.ts';
import { formatPageList } from './pages/select-pages.ts';
import { describeProfiles } from './pictures/ocr-profile.ts';
import { PagePictures } from './pictures/page-pictures.ts';
import {
  Recognition,
  unlessStopped,
  type VisionOcrTraceEntry,
  type VisionTruncatedRead,
} from './recognition.ts';
import { ModelRuns } from './runs/model-runs.ts';
import { readFieldPairs } from './runs/read-field-pairs.ts';
import { cleanText } from './texts/clean-answer.ts';
import { resolveVisionSettings, type VisionOcrOptions, type VisionSettings } from './vision-ocr-options.ts';

export type { VisionOcrOptions } from './vision-ocr-options.ts';

export interface QwenVisionOcrResult extends VisionOcrResult {
  /**
   * Pages made into pictures, while `pageCount` is that of the document: 3 against 9 when the
   * budget is three.
   */
  readonly processedPageCount: number;
  readonly truncatedReads: readonly VisionTruncatedRead[];
  readonly ocrTrace: readonly VisionOcrTraceEntry[];
}

/**
 * Reads pictures and scanned pages by the vision model on this computer. It is not ready while a program, the model or its
 * projector is missing. Everything readable lies in one folder for the length of a recognition.
 */
export class QwenVisionOcrService implements VisionOcrEngine {
  readonly #settings: VisionSettings;
  readonly #options: VisionOcrOptions;
  readonly #pictures = new PagePictures();
  readonly #runs: ModelRuns;
  /**
   * Undefined until something asks for it, and again after `clearReadinessCache`.
   */
  #sources: ModelSources | undefined;
  /** Ends every recognition that runs. */
  #ending = new AbortController();

  constructor(options: VisionOcrOptions = {}) {
    this.#options = options;
    this.#settings = resolveVisionSettings(options);
    // Handed over as a function, so that the runs see the files found after a cleared cache and
    // not those known at construction.
    this.#runs = new ModelRuns(this.#settings, options, () => this.#findSources());
  }

  /** What it looks for is looked for once, until `clearReadinessCache`. A model that just failed is not ready for a while. */
  getReadiness(): VisionOcrReadiness {
    const settings = this.#settings;
    const { worker } = this.#runs;
    // Read anew at each call and part of both answers below. The statistics are copied, so a
    // readiness that someone keeps does not change with later requests.
    const live = {
      supported: true,
      provider: VISION_PROVIDER,
      enabled: settings.enabled,
      workerEnabled: settings.workerEnabled,
      workerReady: worker?.isReady ?? false,
      workerStats: worker ? { ...worker.stats } : null,
    };
    // The search runs even when the feature is off, because the short answer also tells whether
    // the server program is there.
    const { startupIssue, binaryPath, hasServer, modelPath, mmprojPath, hfRepo, mappedHfRepo } =
      this.#findSources();
    if (!settings.enabled)
      return {
        ...live,
        ready: false,
        unifiedRuntimeReady: hasServer,
        startupIssue: 'Qwen vision OCR is disabled by feature flag.',
      };
    const { card_simple, a4_document, dense_page } = describeProfiles(settings);
    // While the runs are resting after a failure, `ready` is false though `startupIssue` may be
    // null, so callers must not judge by the issue alone. With a repository in use, the local
    // paths are reported as null.
    return {
      ...live,
      ready: startupIssue === null && !this.#runs.areResting,
      binaryPath,
      modelPath: hfRepo ? null : modelPath,
      mmprojPath: hfRepo ? null : mmprojPath,
      mmprojUrl: hfRepo || mmprojPath ? null : settings.mmprojUrl || null,
      requestedHfRepo: settings.hfRepo || null,
      hfRepo: hfRepo || null,
      mappedHfRepo,
      supportsPdf: this.#options.nativeOcrService !== undefined,
      supportsImages: true,
      maxPages: settings.maxPages,
      pdfFirstPages: settings.pdfFirstPages,
      pdfLastPages: settings.pdfLastPages,
      maxTokens: settings.maxTokens,
      structuredMaxTokens: settings.structuredMaxTokens,
      contextSize: settings.contextSize,
      imageMinTokens: settings.imageMinTokens,
      minImageLongEdge: settings.minImageLongEdge,
      maxImageLongEdge: settings.maxImageLongEdge,
      ocrProfiles: { cardSimple: card_simple, a4Document: a4_document, densePage: dense_page },
      batchPages: settings.batchPages,
      structuredFallback: settings.structuredFallback,
      unifiedMultimodalEnabled: settings.unifiedMultimodalEnabled,
      unifiedRuntimeReady: hasServer,
      startupIssue,
    };
  }

  /** To be called when model files may have come. */
  clearReadinessCache(): void {
    this.#sources = undefined;
  }

  /**
   * Reads a picture or the scanned pages of a PDF. Fails with a code, and with `processing_cancelled` at once when the
   * request's signal fires, a lock or the end of the application comes.
   */
  async recognize(request: OcrRequest): Promise<QwenVisionOcrResult> {
    // The controller's signal is taken at the moment of the call: `forget` ends the recognitions
    // begun before it and leaves later ones alone.
    const signals = [this.#ending.signal, ...(request.signal ? [request.signal] : [])];
    // Six random bytes, twelve hex digits, keep apart recognitions that begin in the same
    // millisecond. The folder itself is made later, in `#read`.
    const folder = join(
      this.#settings.tempDir,
      `qwen-vision-${Date.now()}-${randomBytes(6).toString('hex')}`,
    );
    const recognition = new Recognition(folder, AbortSignal.any(signals));
    // A function and not a promise, so that nothing starts before the arbiter grants the runtime.
    const work = () => this.#recognizeUnderLease(request, recognition);
    const { modelRuntimeArbiter } = this.#options;
    // The caller is released as soon as the signal fires, while the work may still be waiting for
    // its turn or tidying up. It notices the stop by itself and removes its folder afterwards.
    return unlessStopped(
      modelRuntimeArbiter ? modelRuntimeArbiter.withRuntime('llama', work) : work(),
      recognition.signal,
    );
  }

  /** Gives the model's memory back once what is asked of it is answered. */
  releaseResidentModel(): Promise<void> {
    return this.#runs.releaseWorker();
  }

  /** Ends every recognition with its programs, and forgets what was read. Later ones start afresh. */
  forget(): void {
    this.#ending.abort();
    // An aborted controller stays aborted. Without a new one every later recognition would be
    // cancelled before it began.
    this.#ending = new AbortController();
    this.#runs.forget();
    this.#pictures.close();
  }

  /**
   * Resolves once the stop has been given, without waiting for folders to be removed. Whoever
   * needs them gone has to watch for it, as the tests do.
   */
  async shutdown(): Promise<void> {
    this.forget();
  }

  #findSources(): ModelSources {
    this.#sources ??= findModelSources(this.#settings, this.#options);
    return this.#sources;
  }

  async #recognizeUnderLease(request: OcrRequest, recognition: Recognition): Promise<QwenVisionOcrResult> {
    // The wait for the runtime may have been long, so a stop that came meanwhile is noticed before
    // any work is done.
    recognition.throwIfStopped();
    const extension = normalizeExtension(request.extension);
    // The request is judged before the computer: an unsupported format or an empty input is
    // reported as such even where the model is missing.
    if (!OCR_EXTENSIONS.has(extension))
      throw createReaderError(
        'qwen_vision_ocr_unsupported_format',
        `Qwen vision OCR does not support ${extension || 'unknown'} files.`,
      );
    if (!request.buffer?.length)
      throw createReaderError('qwen_vision_ocr_invalid_input', 'Qwen vision OCR input is empty.');
    // Asked under the lease, so a failure of the document before this one already counts. The
    // readiness goes along as the error's details, and the general message serves when the model
    // is only resting.
    const readiness = this.getReadiness();
    if (!readiness.ready)
      throw createReaderError(
        'qwen_vision_ocr_unavailable',
        readiness.startupIssue ?? 'Qwen vision OCR is not ready.',
        readiness,
      );
    try {
      // The normalized extension replaces the given one, because `#read` compares it with '.pdf'
      // and builds the file name from it. The `await` keeps the folder in place until the reading
      // is over.
      return await this.#read({ ...request, extension }, recognition);
    } finally {
      // A failed removal is swallowed, since thrown from here it would hide the result or the real
      // error. `force` accepts a folder that was never made.
      await rm(recognition.folder, { recursive: true, force: true }).catch(() => {});
    }
  }

  async #read(request: OcrRequest, recognition: Recognition): Promise<QwenVisionOcrResult> {
    const { extension, buffer, documentPassword = '', pageNumbers, onPageProgress } = request;
    const settings = this.#settings;
    const isPdf = extension === '.pdf';
    const warnings: string[] = [];
    const inputPath = join(recognition.folder, `input${extension}`);
    // Where POSIX modes apply, only the current user can enter the folder. It has to exist before
    // the readable input is written.
    await mkdir(recognition.folder, { recursive: true, mode: 0o700 });
    await writeInputFile(recognition.folder, inputPath, buffer);

    const preparation = { settings, options: this.#options, pictures: this.#pictures, recognition };
    const { pages: images, sourcePageCount } = isPdf
      ? await preparePdf(preparation, inputPath, documentPassword, pageNumbers)
      : await preparePicture(preparation, inputPath);
    // Repeated numbers count once: a request for pages 11, 11 and 12 wants two. Without a list,
    // all pages of the source are wanted.
    const wantedCount = isPdf && pageNumbers?.length ? new Set(pageNumbers).size : sourcePageCount;
    if (wantedCount > images.length) warnings.push(describeBudget(images, sourcePageCount));

    // Needed before the model runs, since it decides whether the model has to read the pages at
    // all and later serves to check the answer.
    const anchor = await readNativeAnchor(this.#options, settings, recognition, request, images);
    const reader = { runs: this.#runs, settings, recognition };
    const isFast = shouldUseNativeAnchorFastPath(settings, extension, images.length, anchor);
    let pages: VisionOcrPage[];
    if (isFast) {
      // Pages without text are left out here, whereas the fallback further down keeps them.
      pages = buildNativeAnchorPages(anchor, 'native_ocr_anchor_fast_path', 0.7).filter(({ text }) => text);
      recognition.trace.push({
        stage: 'native_anchor_fast_path',
        reason: 'single_page_pdf_native_ocr_strong',
        nativeChars: anchor.rawText.length,
      });
    } else pages = await readPages(reader, this.#pictures, images, anchor, { onPageProgress, warnings });

    let rawText = cleanText(joinBlocks(pages.map((page) => page.text)));
    // Compares the joined text as a whole. The warning and the trace entry are kept even if the
    // anchor then replaces the text.
    const check = checkAgainstAnchor(settings, rawText, anchor);
    if (check.warning) warnings.push(check.warning);
    if (check.trace) recognition.trace.push(check.trace);
    // Text and pages change together, so that `rawText` and `pages` tell the same story. The
    // confidence is worked out afterwards, from the text that won.
    if (check.replaces && anchor) {
      rawText = anchor.rawText;
      pages = buildNativeAnchorPages(anchor, 'native_ocr_anchor_fallback', 0.68);
    }

    const source = isFast ? 'native_ocr_anchor_fast_path' : 'qwen_vision_ocr';
    // Only the first picture is asked for field pairs, also when the anchor supplied the text.
    // Without a picture there are none.
    const fieldPairs = images[0] ? await readFieldPairs(reader, images[0].path, source) : null;
    // A source that counts no pages is still reported as one page. The trace and the truncated
    // reads are the recognition's own arrays, so they include what the field pairs added.
    return {
      rawText,
      fieldPairs,
      pageCount: Math.max(1, sourcePageCount),
      processedPageCount: images.length,
      confidence: confidenceOfText(rawText),
      sourceType: isPdf ? 'qwen_vision_ocr_pdf' : 'qwen_vision_ocr_image',
      provider: VISION_PROVIDER,
      model: modelNameOf(this.#findSources()),
      pages,
      warnings,
      truncated: recognition.truncatedReads.length > 0,
      truncatedReads: recognition.truncatedReads,
      ocrTrace: recognition.trace,
    };
  }
}

/**
 * Names the pages that were read and the settings that allow more, and nothing of the document's
 * text.
 */
function describeBudget(images: readonly { readonly pageNumber: number }[], sourcePageCount: number): string {
  return (
    `Qwen vision OCR processed page(s) ${formatPageList(images.map((page) => page.pageNumber))} of ` +
    `${sourcePageCount}. Increase KORVANO_QWEN_VISION_OCR_MAX_PAGES or adjust ` +
    'KORVANO_QWEN_VISION_OCR_FIRST_PAGES/KORVANO_QWEN_VISION_OCR_LAST_PAGES to process more.'
  );
}
