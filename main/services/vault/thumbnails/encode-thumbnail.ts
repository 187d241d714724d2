import sharp from 'sharp';
import type { Box } from './thumbnail-box.ts';

// Only the formats of documents: others may name files and addresses that would be opened.
sharp.block({ operation: ['VipsForeignLoad'] });
sharp.unblock({
  operation: ['VipsForeignLoadJpeg', 'VipsForeignLoadPng', 'VipsForeignLoadTiff', 'VipsForeignLoadWebp'],
});
// Nothing of a document may outlast its lock, neither in this memory nor in a temporary file for large pictures.
sharp.cache(false);
process.env['VIPS_DISC_THRESHOLD'] = '1000g';

const JPEG_QUALITY = 80;

export interface EncodedThumbnail extends Box {
  readonly dataUrl: string;
  readonly mimeType: string;
}

/** The picture upright and reduced to the box, never enlarged. `keepsAlpha` costs more: it makes a PNG. */
export async function encodeThumbnail(
  picture: Uint8Array,
  { width, height }: Box,
  { keepsAlpha }: { readonly keepsAlpha: boolean },
): Promise<EncodedThumbnail> {
  const reduced = sharp(picture)
    .autoOrient()
    .resize({ width, height, fit: 'inside', withoutEnlargement: true });
  const encoded = keepsAlpha
    ? reduced.png()
    : reduced.flatten({ background: 'white' }).jpeg({ quality: JPEG_QUALITY });
  const { data, info } = await encoded.toBuffer({ resolveWithObject: true });
  const mimeType = keepsAlpha ? 'image/png' : 'image/jpeg';
  return {
    dataUrl: `data:${mimeType};base64,${data.toString('base64')}`,
    mimeType,
    width: info.width,
    height: info.height,
  };
}
