import { readFile } from 'node:fs/promises';
import { extname } from 'node:path';
import type { PlatformWord, VisionOcrPage } from '@korvano/shared/metadata/records/reader-result.ts';
import { joinBlocks } from '@korvano/shared/text/block-text.ts';
import type { OcrRequest } from '../../document-parsing/ocr-engines.ts';
import type { Recognition, VisionOcrTraceEntry } from '../recognition.ts';
import {
  type AnchorPage,
  isQwenOutputSuspiciousForNativeReplacement,
  isReliableNativeFallbackAnchor,
  type NativeOcrAnchor,
  nativeAnchorMatches,
} from '../texts/anchor.ts';
import { cleanText } from '../texts/clean-answer.ts';
import { scoreOcrTextQuality } from '../texts/text-quality.ts';
import type { VisionOcrOptions, VisionSettings } from '../vision-ocr-options.ts';
import type { PageImage } from './prepare-pages.ts';

type NativeOcr = NonNullable<VisionOcrOptions['nativeOcrService']>;

/** What the platform reads on the pages that the model is to read; null when it is of no use or not wanted. Never fails. */
export async function readNativeAnchor(
  { nativeOcrService }: VisionOcrOptions,
  { nativeOcrMode, maxRepeatRun }: VisionSettings,
  recognition: Recognition,
  document: OcrRequest,
  pages: readonly PageImage[],
): Promise<NativeOcrAnchor | null> {
  if (nativeOcrMode === 'off' || !nativeOcrService) return null;
  const isPdf = document.extension === '.pdf' && pages.length > 0;
  const anchor =
    isPdf && !nativeOcrService.readsWantedPages
      ? await readPageImages(nativeOcrService, recognition, pages)
      : await readWhole(nativeOcrService, recognition, {
          ...document,
          pageNumbers: pages.map((page) => page.pageNumber),
        });
  return anchor && scoreOcrTextQuality(anchor.rawText, maxRepeatRun).usable ? anchor : null;
}

async function readPageImages(
  nativeOcr: NativeOcr,
  recognition: Recognition,
  images: readonly PageImage[],
): Promise<NativeOcrAnchor> {
  const pages: AnchorPage[] = [];
  for (const { pageNumber, originalPath } of images) {
    const page = await recognition.attempt(async () => {
      const request = { extension: extname(originalPath), buffer: await readFile(originalPath) };
      const { rawText, pages: read } = await nativeOcr.recognize(request, recognition.signal);
      return { pageNumber, text: cleanText(rawText), fragments: read[0]?.fragments ?? [] };
    }, null);
    if (page?.text) pages.push(page);
  }
  return { rawText: cleanText(joinBlocks(pages.map((page) => page.text))), provider: 'native_ocr', pages };
}

function readWhole(
  nativeOcr: NativeOcr,
  recognition: Recognition,
  { extension, buffer, documentPassword = '', pageNumbers = [] }: OcrRequest,
): Promise<NativeOcrAnchor | null> {
  return recognition.attempt(async () => {
    const request = { extension, buffer, documentPassword, pageNumbers };
    const { rawText, provider, pages } = await nativeOcr.recognize(request, recognition.signal);
    return { rawText: cleanText(rawText), provider: provider || 'native_ocr', pages };
  }, null);
}

/** How sure the platform is of the words of a page, whoever's text is used for it. */
export function platformWordsOf(anchor: NativeOcrAnchor | null, pageNumber: number): readonly PlatformWord[] {
  const words = anchor?.pages.find((page) => page.pageNumber === pageNumber)?.fragments ?? [];
  return words.map(({ text, confidence }) => ({ text, ...(confidence !== undefined && { confidence }) }));
}

/** Whether the platform's reading of the only page is so good that the model need not read it. */
export function shouldUseNativeAnchorFastPath(
  { nativeOcrMode, maxRepeatRun }: VisionSettings,
  extension: string,
  selectedPageCount: number,
  anchor: NativeOcrAnchor | null,
): anchor is NativeOcrAnchor {
  if (nativeOcrMode !== 'full' || extension !== '.pdf' || selectedPageCount !== 1 || !anchor) return false;
  const quality = scoreOcrTextQuality(anchor.rawText, maxRepeatRun);
  return (
    quality.usable &&
    quality.visibleChars >= 350 &&
    quality.tokenCount >= 45 &&
    quality.uniqueTokenCount >= 25 &&
    quality.lineCount >= 5 &&
    quality.signalDensity >= 0.35 &&
    quality.singleLineDominance <= 0.72 &&
    quality.garbageRatio <= 0.02 &&
    quality.symbolRatio <= 0.32 &&
    quality.duplicateLineRatio <= 0.35 &&
    quality.fieldSignalCount >= 2 &&
    quality.identifierOrDateSignalCount >= 1
  );
}

/** The anchor's own pages, in place of pages that the model read. */
export function buildNativeAnchorPages(
  anchor: NativeOcrAnchor,
  source: 'native_ocr_anchor_fast_path' | 'native_ocr_anchor_fallback',
  confidence: number,
): VisionOcrPage[] {
  const pages: readonly AnchorPage[] = anchor.pages.length > 0 ? anchor.pages : [{ text: anchor.rawText }];
  return pages.map((page, index) => {
    const pageNumber = page.pageNumber ?? index + 1;
    return {
      pageNumber,
      text: cleanText(page.text),
      confidence,
      source,
      provider: anchor.provider,
      platformWords: platformWordsOf(anchor, pageNumber),
    };
  });
}

/** What comes of comparing the model's text with the anchor's. */
export interface AnchorCheck {
  readonly replaces: boolean;
  readonly warning?: string;
  readonly trace?: VisionOcrTraceEntry;
}

/** Whether the platform's text has to take the place of the model's, which is of something else. */
export function checkAgainstAnchor(
  { nativeOcrMode, maxRepeatRun }: VisionSettings,
  text: string,
  anchor: NativeOcrAnchor | null,
): AnchorCheck {
  if (!anchor || text === '' || nativeAnchorMatches(text, anchor.rawText)) return { replaces: false };
  const chars = { nativeChars: anchor.rawText.length, qwenChars: text.length };
  const keep = (reason: string, why: string): AnchorCheck => ({
    replaces: false,
    warning: `Native OCR anchor did not match Qwen vision OCR${why}`,
    trace: { stage: 'native_anchor_fallback_skipped', reason, ...chars },
  });
  if (nativeOcrMode !== 'full')
    return keep(
      'native_ocr_not_enabled_as_source',
      '. Kept Qwen output: native OCR is not enabled as a text source.',
    );
  if (!isReliableNativeFallbackAnchor(anchor.rawText, maxRepeatRun))
    return keep(
      'native_anchor_quality_too_weak',
      ', but native text quality was too weak to replace Qwen output.',
    );
  if (!isQwenOutputSuspiciousForNativeReplacement(text, anchor.rawText, maxRepeatRun))
    return keep(
      'qwen_output_not_suspicious',
      ', but Qwen output quality was not suspicious enough to replace.',
    );
  return {
    replaces: true,
    warning:
      'Qwen vision OCR output did not match native OCR anchor text; used native OCR text to avoid stale/cross-document output.',
    trace: { stage: 'native_anchor_fallback', reason: 'qwen_native_anchor_mismatch', ...chars },
  };
}
