import { rm } from 'node:fs/promises';
import { join } from 'node:path';
import { nativeOcrTextAllowed } from '../../../domain/ocr/native-ocr-mode.ts';
import { scoreOcrText } from '../../../domain/ocr/ocr-text-score.ts';
import { selectPdfPrimaryText } from '../../document-parsing/pdf/select-primary-text.ts';
import { chooseProfile, type ImageOcrProfile } from '../pictures/ocr-profile.ts';
import type { PagePictures } from '../pictures/page-pictures.ts';
import { STRICT_TRANSCRIPTION_RETRY_PROMPT } from '../prompts.ts';
import { type ImageReader, readImages } from '../runs/read-images.ts';
import {
  groundsAgainstNativeAnchor,
  isReliableNativeFallbackAnchor,
  nativeAnchorMatches,
} from '../texts/anchor.ts';
import { cleanText } from '../texts/clean-answer.ts';
import { finalizePageText } from '../texts/repetitions.ts';
import { scoreOcrTextQuality } from '../texts/text-quality.ts';
import type { PageImage } from './prepare-pages.ts';
import { readCrops } from './read-crops.ts';

/**
 * The text of one page: the model's first reading, else one in parts, else one of the page upside down, else what the
 * platform read. Fails only when the first reading does.
 */
export async function readPage(
  reader: ImageReader,
  pictures: PagePictures,
  page: PageImage,
  nativeAnchorText: string,
): Promise<string> {
  const { settings, recognition } = reader;
  const { maxRepeatRun, nativeOcrMode } = settings;
  const anchor = cleanText(nativeAnchorText);
  const score = (text: string) => scoreOcrTextQuality(text, maxRepeatRun);
  const isGood = (text: string) => score(text).usable;
  const profile = chooseProfile(page.size, settings);

  const cutRuns = recognition.truncatedReads.length;
  const first = await readImages(
    reader,
    [page.path],
    profile.id === 'card_simple' ? STRICT_TRANSCRIPTION_RETRY_PROMPT : settings.prompt,
    {
      ocrProfile: profile.id,
      maxTokens: profile.maxTokens,
      imageMinTokens: profile.imageMinTokens,
      allowWorker: profile.useWorker,
      nativeAnchorText: anchor,
    },
  );
  const isCut = recognition.truncatedReads.length > cutRuns;
  const quality = score(first);
  const isAnchorReliable = isReliableNativeFallbackAnchor(anchor, maxRepeatRun);
  const isConflict = isAnchorReliable && !nativeAnchorMatches(first, anchor);

  if (profile.pageCropFallback && (!quality.usable || isConflict)) {
    const parts = await readCrops(reader, pictures, page);
    const isBetter =
      !quality.usable ||
      (isConflict && nativeAnchorMatches(parts, anchor)) ||
      score(parts).score > quality.score;
    if (isGood(parts) && isBetter) return finalizePageText(parts, maxRepeatRun);
  }
  if (isAnchorReliable && !quality.usable) {
    const turned = await readTurned(reader, pictures, page, profile);
    if (isGood(turned) && groundsAgainstNativeAnchor(turned, anchor, maxRepeatRun).grounded)
      return finalizePageText(turned, maxRepeatRun);
  }

  const text = finalizePageText(first, maxRepeatRun);
  if (!isGood(anchor)) return text;
  const { measurable, grounded } = groundsAgainstNativeAnchor(first, anchor, maxRepeatRun);
  const qualityFailed = !quality.usable || (measurable && !grounded);
  const evidence = { qualityFailed, reportedTruncated: isCut };
  if (!nativeOcrTextAllowed(nativeOcrMode, first, anchor, evidence)) return text;
  return qualityFailed ? anchor : chooseFuller(text, anchor, isCut);
}

/** Of a reading that seems to break off, the platform's is kept when it tells more and is no noise. */
function chooseFuller(text: string, anchor: string, isCut: boolean): string {
  if (isCut && anchor.length > text.length && !scoreOcrText(anchor).poor) return anchor;
  return selectPdfPrimaryText([
    { id: 'qwen_vision_ocr', text },
    { id: 'native_ocr', text: anchor },
  ]).text;
}

/** The text of the page turned upside down; empty when there is none. */
function readTurned(
  reader: ImageReader,
  pictures: PagePictures,
  { path }: PageImage,
  { maxTokens, imageMinTokens }: ImageOcrProfile,
): Promise<string> {
  const { settings, recognition } = reader;
  const output = join(recognition.folder, 'rotated-180.png');
  return recognition.attempt(async () => {
    const task = { operation: 'turn', path, degrees: 180, output } as const;
    if (!(await pictures.carryOut(task, recognition.signal))) return '';
    try {
      return await readImages(reader, [output], settings.prompt, {
        ocrProfile: 'rotated_page',
        maxTokens,
        imageMinTokens,
        allowWorker: false,
      });
    } finally {
      await rm(output, { force: true });
    }
  }, '');
}
