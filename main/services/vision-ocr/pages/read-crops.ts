import { mkdir, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { joinBlocks } from '@korvano/shared/text/block-text.ts';
import type { PagePictures, PicturePart, PictureSize } from '../pictures/page-pictures.ts';
import { type ImageReader, readImages } from '../runs/read-images.ts';
import type { PageImage } from './prepare-pages.ts';

/** Of its cell, that a part shows of its neighbours: no line is cut in both. */
const OVERLAP = { x: 0.08, y: 0.12 };
const MIN_WIDTH = 480;
const MIN_HEIGHT = 720;

/** The parts of a page that are read one by one, row by row. */
export function planCrops({ width, height }: PictureSize): PicturePart[] {
  const isPortrait = height >= width;
  const isComposite = isPortrait && width / height >= 0.62 && width >= 1000;
  const [columns, rows] = isComposite ? [2, 2] : [1, isPortrait ? 3 : 2];
  const across = cutEdge(width, columns, OVERLAP.x);
  return cutEdge(height, rows, OVERLAP.y).flatMap(([top, bottom]) =>
    across.map(([left, right]) => ({ left, top, width: right - left, height: bottom - top })),
  );
}

function cutEdge(length: number, count: number, share: number): (readonly [start: number, end: number])[] {
  const cell = Math.ceil(length / count);
  const overlap = Math.round(cell * share);
  return Array.from({ length: count }, (_, index) => [
    Math.max(0, index * cell - overlap),
    Math.min(length, (index + 1) * cell + overlap),
  ]);
}

/** The page's text read in parts; empty when that cannot be done. */
export function readCrops(
  reader: ImageReader,
  pictures: PagePictures,
  { path, size }: PageImage,
): Promise<string> {
  const { settings, recognition } = reader;
  if (!settings.denseRegionOcrEnabled || !size || size.width < MIN_WIDTH || size.height < MIN_HEIGHT)
    return Promise.resolve('');
  const folder = join(recognition.folder, 'dense-page-crops');
  return recognition.attempt(async () => {
    await mkdir(folder, { mode: 0o700 });
    try {
      const crops: string[] = [];
      for (const [index, part] of planCrops(size).entries()) {
        const output = join(folder, `region-${index + 1}.png`);
        const task = { operation: 'crop', path, part, output } as const;
        if (await pictures.carryOut(task, recognition.signal)) crops.push(output);
      }
      const texts: string[] = [];
      for (const [index, crop] of crops.entries())
        texts.push(
          await readImages(
            reader,
            [crop],
            `${settings.prompt}\nThis is page crop ${index + 1} of ${crops.length} from the same document page.`,
            {
              ocrProfile: 'dense_page_crop',
              maxTokens: Math.max(settings.maxTokens, 768),
              imageMinTokens: settings.imageMinTokens,
              allowWorker: false,
            },
          ),
        );
      return joinBlocks(texts);
    } finally {
      await rm(folder, { recursive: true, force: true });
    }
  }, '');
}
