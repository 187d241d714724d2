import sharp from 'sharp';
import type { Picture } from './tesseract.ts';

// Only the formats of documents: others may name files and addresses that would be opened.
sharp.block({ operation: ['VipsForeignLoad'] });
sharp.unblock({
  operation: [
    'VipsForeignLoadJpeg',
    'VipsForeignLoadPng',
    'VipsForeignLoadTiff',
    'VipsForeignLoadWebp',
  ],
});

/** The letters of a smaller photograph are too small to be read well. */
const MIN_WIDTH = 1600;
const MAX_EDGE = 4000;

export async function countPictures(file: string): Promise<number> {
  return (await sharp(file).metadata()).pages ?? 1;
}

/** One picture of the file, upright, in grey with full contrast, and large enough to be read. */
export async function pictureOfPhoto(file: string, pageNumber: number): Promise<Picture> {
  const options = { page: pageNumber - 1 };
  const { autoOrient } = await sharp(file, options).metadata();
  const scale = Math.min(
    Math.max(1, MIN_WIDTH / autoOrient.width),
    MAX_EDGE / Math.max(autoOrient.width, autoOrient.height),
  );
  const bytes = await sharp(file, options)
    .autoOrient()
    .flatten({ background: 'white' })
    .greyscale()
    .resize({ width: Math.round(autoOrient.width * scale), kernel: 'cubic' })
    .normalise()
    .png({ compressionLevel: 1 })
    .toBuffer();
  return { bytes };
}
