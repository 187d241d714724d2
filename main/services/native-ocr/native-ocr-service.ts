import { mkdir, readFile, rm } from 'node:fs/promises';
import { extname } from 'node:path';
import { isRecord, type JsonRecord, listOf, membersOf } from '@korvano/shared/json/records.ts';
import type { NativeOcrPage } from '@korvano/shared/metadata/records/reader-result.ts';
import { joinBlocks } from '@korvano/shared/text/block-text.ts';
import { confidenceOf, numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import {
  IMAGE_EXTENSIONS,
  normalizeExtension,
  PDF_EXTENSIONS,
} from '../document-parsing/document-formats.ts';
import type { NativeOcrEngine, NativeOcrResult, OcrRequest } from '../document-parsing/ocr-engines.ts';
import { createReaderError, isStoppedReading } from '../document-parsing/reader-errors.ts';
import type { OwnedProcessRegistry } from '../system-state/owned-process-registry.ts';
import { isFile } from './helper-files.ts';
import { nameInputFile, writeInputFile } from './input-files.ts';
import { createLinuxPlatform } from './linux-platform.ts';
import { createMacosPlatform } from './macos-platform.ts';
import {
  type NativeOcrOptions,
  type NativeOcrSettings,
  resolveNativeOcrOptions,
} from './native-ocr-options.ts';
import type { CreateOcrPlatform, NativeOcrReadiness, OcrPlatform } from './ocr-platform.ts';
import { runHelper } from './run-helper.ts';
import { type RunTool, runTool } from './run-tool.ts';
import { createWindowsPlatform } from './windows-platform.ts';

export type { NativeOcrOptions } from './native-ocr-options.ts';
export type { NativeOcrReadiness } from './ocr-platform.ts';

export const OCR_EXTENSIONS: ReadonlySet<string> = new Set([...PDF_EXTENSIONS, ...IMAGE_EXTENSIONS]);

const PLATFORMS: Partial<Record<NodeJS.Platform, CreateOcrPlatform>> = {
  darwin: createMacosPlatform,
  win32: createWindowsPlatform,
  linux: createLinuxPlatform,
};
const UNSUPPORTED = 'Native OCR is currently implemented for macOS, Windows and Linux only.';

export interface RenderPdfPagesRequest {
  readonly inputPath: string;
  /** Made when it is missing; the caller removes it. */
  readonly outputDir: string;
  /** 0 for no limit. */
  readonly maxPages?: number;
  /** `first-last:F:L`: of a document longer than the limit, the first F and the last L pages. */
  readonly pageSelection?: string;
  /** Exactly these pages, whatever the limit. */
  readonly pageNumbers?: readonly number[];
  readonly documentPassword?: string;
}

export interface RenderedPdfPages {
  /** Of the whole document. */
  readonly pageCount: number;
  readonly pages: readonly { readonly pageNumber: number; readonly path: string }[];
}

/**
 * The operating system's own text recognition, and pictures of PDF pages. Each call runs a helper program; nothing is
 * kept between calls, which may overlap. Every failure carries a code.
 */
export class NativeOcrService implements NativeOcrEngine {
  /** Gives another thread a service like this one. */
  readonly settings: NativeOcrSettings;
  readonly #platform: OcrPlatform | undefined;
  readonly #processes: Pick<OwnedProcessRegistry, 'register'> | undefined;

  constructor(
    options: NativeOcrOptions = {},
    tools: RunTool = runTool,
    processes?: Pick<OwnedProcessRegistry, 'register'>,
  ) {
    this.#processes = processes;
    this.settings = resolveNativeOcrOptions(options);
    this.#platform = PLATFORMS[this.settings.platform]?.(this.settings, tools);
  }

  /** Whether only the wanted pages of a PDF are read, and in one go. */
  get readsWantedPages(): boolean {
    return this.#platform?.readsWantedPages ?? false;
  }

  /** Looked up afresh at every call. */
  async getReadiness(): Promise<NativeOcrReadiness> {
    return (
      this.#platform?.getReadiness() ?? {
        ready: false,
        supported: false,
        provider: 'unsupported',
        startupIssue: UNSUPPORTED,
      }
    );
  }

  /**
   * Reads a picture or a PDF, of a PDF only the pages that are wanted. Those that could not be read, or not in time, are
   * missing in the result. The signal ends the helper, and fails the call with `processing_cancelled`.
   */
  async recognize(request: OcrRequest, signal?: AbortSignal): Promise<NativeOcrResult> {
    const extension = normalizeExtension(request.extension);
    if (!OCR_EXTENSIONS.has(extension))
      throw createReaderError(
        'native_ocr_unsupported_format',
        `Native OCR does not support ${extension || 'unknown'} files.`,
      );
    if (!this.#platform) throw createReaderError('native_ocr_unsupported_platform', UNSUPPORTED);
    if (!request.buffer?.length)
      throw createReaderError('native_ocr_invalid_input', 'Native OCR input is empty.');

    const { tempDir } = this.settings;
    const inputPath = nameInputFile(tempDir, extension);
    const { withCorners, pageNumbers } = request;
    if (extension === '.pdf' && pageNumbers && !this.readsWantedPages)
      return this.#recognizeDrawnPages({ ...request, pageNumbers }, this.#platform.provider, signal);
    const command = await this.#platform.recognize(inputPath, {
      ...(pageNumbers && { pageNumbers }),
      ...(withCorners && { withCorners }),
    });
    try {
      await writeInputFile(tempDir, inputPath, request.buffer);
      const answer = await this.#run(command, request.documentPassword, signal);
      return shapeRecognition(answer, extension, this.#platform.provider);
    } finally {
      await rm(inputPath, { force: true }).catch(() => {});
    }
  }

  /** For helpers that read whole files only: one page of a long PDF would take as long as all of them. */
  async #recognizeDrawnPages(
    { buffer, documentPassword = '', pageNumbers }: OcrRequest & { readonly pageNumbers: readonly number[] },
    provider: string,
    signal: AbortSignal | undefined,
  ): Promise<NativeOcrResult> {
    const { tempDir } = this.settings;
    const inputPath = nameInputFile(tempDir, '.pdf');
    const outputDir = nameInputFile(tempDir, '-pages');
    const pages: NativeOcrPage[] = [];
    let failure: unknown;
    try {
      await writeInputFile(tempDir, inputPath, buffer);
      const drawn = await this.renderPdfPages(
        { inputPath, outputDir, pageNumbers, documentPassword },
        signal,
      );
      for (const { pageNumber, path } of drawn.pages)
        try {
          const picture = { extension: extname(path), buffer: await readFile(path) };
          const [page] = (await this.recognize(picture, signal)).pages;
          if (page) pages.push({ ...page, pageNumber });
        } catch (error) {
          if (isStoppedReading(error)) throw error;
          failure = error;
        }
      if (pages.length === 0 && failure) throw failure;
      const answer = { pageCount: drawn.pageCount, pages, confidence: averageOf(pages) };
      return shapeRecognition(
        { ...answer, rawText: joinBlocks(pages.map(({ text }) => text)) },
        '.pdf',
        provider,
      );
    } finally {
      await Promise.all(
        [inputPath, outputDir].map((path) => rm(path, { recursive: true, force: true }).catch(() => {})),
      );
    }
  }

  /** Writes a picture of each page into the output folder. The signal ends it as it ends `recognize`. */
  async renderPdfPages(request: RenderPdfPagesRequest, signal?: AbortSignal): Promise<RenderedPdfPages> {
    if (!this.#platform)
      throw createReaderError(
        'native_ocr_render_unsupported_platform',
        'PDF page rendering is implemented for macOS, Windows and Linux only.',
      );
    const { inputPath, outputDir, maxPages = 0, pageNumbers, documentPassword } = request;
    const pageSelection = pageNumbers ? `pages:${pageNumbers.join(',')}` : (request.pageSelection ?? '');
    const command = await this.#platform.renderPages({ inputPath, outputDir, maxPages, pageSelection });
    await mkdir(outputDir, { recursive: true, mode: 0o700 });
    return shapeRendering(await this.#run(command, documentPassword, signal));
  }

  #run(
    command: Awaited<ReturnType<OcrPlatform['recognize']>>,
    documentPassword = '',
    signal?: AbortSignal,
  ): Promise<JsonRecord> {
    return runHelper(command, {
      documentPassword,
      timeoutMs: this.settings.timeoutMs,
      signal,
      processes: this.#processes,
    });
  }
}

const averageOf = (pages: readonly NativeOcrPage[]): number =>
  pages.reduce((sum, { confidence }) => sum + confidence, 0) / Math.max(1, pages.length);

function shapeRecognition(answer: JsonRecord, extension: string, provider: string): NativeOcrResult {
  const pages = listOf(answer['pages']).filter(isRecord) as unknown as NativeOcrPage[];
  return {
    rawText: textOf(answer['rawText']).trim(),
    pageCount: numberOf(answer['pageCount']) || pages.length || 1,
    confidence: confidenceOf(answer['confidence']),
    sourceType:
      textOf(answer['sourceType']) || (extension === '.pdf' ? 'native_ocr_pdf' : 'native_ocr_image'),
    provider,
    pages,
    warnings: listOf(answer['warnings']).map(textOf).filter(Boolean),
  };
}

/** A page that is claimed and was not written would fail the whole document later. */
function shapeRendering(answer: JsonRecord): RenderedPdfPages {
  const pages = listOf(answer['pages'])
    .map(membersOf)
    .map((page) => ({ pageNumber: numberOf(page['pageNumber']) ?? 0, path: textOf(page['path']) }))
    .filter(({ pageNumber, path }) => pageNumber > 0 && isFile(path))
    .sort((a, b) => a.pageNumber - b.pageNumber);
  return { pageCount: numberOf(answer['pageCount']) || pages.length || 1, pages };
}
