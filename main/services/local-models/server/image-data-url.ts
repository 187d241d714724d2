/*
 * Turns an image file into a base64 data URL, after checking that it is a non-empty regular file
 * within the size limit.
 */
import { readFile, stat } from 'node:fs/promises';
import { extname, resolve } from 'node:path';
import { ModelError } from '../model-error.ts';

export const DEFAULT_MAX_IMAGE_BYTES = 26_214_400;

const IMAGE_MIME_TYPES: Readonly<Record<string, string>> = {
  '.bmp': 'image/bmp',
  '.gif': 'image/gif',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.png': 'image/png',
  '.tif': 'image/tiff',
  '.tiff': 'image/tiff',
  '.webp': 'image/webp',
};

/** The whole image as an address that a request can carry. */
export async function imageDataUrl(path: string, maxBytes = DEFAULT_MAX_IMAGE_BYTES): Promise<string> {
  const absolutePath = resolve(path);
  const facts = await stat(absolutePath);
  if (!facts.isFile() || facts.size === 0) throw new Error(`OCR image is unavailable: ${absolutePath}`);
  // Checked before reading, so an oversized file is never loaded. The limit applies to the file;
  // base64 makes the result about a third longer.
  if (facts.size > maxBytes)
    throw new ModelError(
      'unified_multimodal_image_too_large',
      `OCR image exceeds the unified runtime limit of ${maxBytes} bytes.`,
    );
  // The type comes from the extension alone, in any letter case, not from the content.
  const type = IMAGE_MIME_TYPES[extname(absolutePath).toLowerCase()] ?? 'application/octet-stream';
  return `data:${type};base64,${(await readFile(absolutePath)).toString('base64')}`;
}
