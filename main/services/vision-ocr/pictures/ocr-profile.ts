import type { VisionSettings } from '../vision-ocr-options.ts';
import type { PictureSize } from './page-pictures.ts';

/** How a page is read, by what its picture looks like. */
export interface ImageOcrProfile {
  readonly id: 'card_simple' | 'a4_document' | 'dense_page';
  readonly maxTokens: number;
  readonly imageMinTokens: number;
  /** Whether the program that stays loaded may read it, whose limits are those of dense pages. */
  readonly useWorker: boolean;
  /** Whether it is read in parts when the whole was read poorly. */
  readonly pageCropFallback?: boolean;
  readonly size?: PictureSize;
}

type ProfileSettings = Pick<
  VisionSettings,
  | 'maxTokens'
  | 'imageMinTokens'
  | 'cardMaxTokens'
  | 'cardImageMinTokens'
  | 'densePageMaxTokens'
  | 'densePageImageMinTokens'
  | 'denseRegionOcrEnabled'
  | 'maxImageLongEdge'
>;

export function describeProfiles(settings: ProfileSettings) {
  const { maxTokens, imageMinTokens, denseRegionOcrEnabled: pageCropFallback } = settings;
  return {
    card_simple: {
      maxTokens: Math.min(maxTokens, settings.cardMaxTokens),
      imageMinTokens: Math.min(imageMinTokens, settings.cardImageMinTokens),
      useWorker: false,
      pageCropFallback,
    },
    a4_document: { maxTokens, imageMinTokens, useWorker: true },
    dense_page: {
      maxTokens: Math.max(maxTokens, settings.densePageMaxTokens),
      imageMinTokens: Math.max(imageMinTokens, settings.densePageImageMinTokens),
      // Every scanned sheet is one, and each would otherwise load the model anew.
      useWorker: true,
      pageCropFallback,
    },
  };
}

export function chooseProfile(size: PictureSize | null, settings: ProfileSettings): ImageOcrProfile {
  const id = size ? kindOfPage(size, settings.maxImageLongEdge) : 'a4_document';
  return { id, ...describeProfiles(settings)[id], ...(size && { size }) };
}

function kindOfPage({ width, height }: PictureSize, maxImageLongEdge: number): ImageOcrProfile['id'] {
  const [shortEdge, longEdge] = [Math.min(width, height), Math.max(width, height)];
  const area = width * height;
  const shape = longEdge / shortEdge;
  const isA4Like = shape >= 1.37 && shape <= 1.48;
  if (area <= 2_250_000 && shortEdge <= 1250 && shape >= 1.15 && !isA4Like) return 'card_simple';
  return area >= 3_200_000 || longEdge >= maxImageLongEdge ? 'dense_page' : 'a4_document';
}
