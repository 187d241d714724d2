import { isDeviceName } from '@korvano/shared/documents/file-names.ts';
import { SUPPORTED_EXTENSIONS } from '../document-parsing/document-formats.ts';

const EXTENSIONS: Readonly<Record<string, string>> = {
  'application/pdf': '.pdf',
  'image/png': '.png',
  'image/jpeg': '.jpg',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document': '.docx',
  'application/vnd.openxmlformats-officedocument.presentationml.presentation': '.pptx',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet': '.xlsx',
};
const LONGEST_NAME = 180;
/** File systems count bytes, and take 255 of them. */
const MOST_BYTES = 235;

/** Documents of Google's own have no file: they come as PDF. */
export const isGoogleDocument = (mimeType: string): boolean =>
  mimeType.startsWith('application/vnd.google-apps.');

/** A name that every computer takes for a file of its own, with the extension by which its kind is known. */
export function localNameOf(driveName: string, mimeType: string): string {
  const name = withoutSigns(driveName);
  const extension = resolveExtension(name, mimeType);
  const safe = sanitizeFileName(driveName);
  return safe.toLowerCase().endsWith(extension) ? safe : `${safe}${extension}`;
}

export function sanitizeFileName(input: string): string {
  let name = withoutSigns(input).slice(0, LONGEST_NAME);
  while (Buffer.byteLength(name) > MOST_BYTES) name = name.slice(0, -1);
  // Half a character may be left at the cut.
  name = name.replace(/[\uD800-\uDBFF]$/, '').replace(/[.\s]+$/, '');
  return isDeviceName(name) ? `_${name}` : name || 'drive-file';
}

/** Nothing is left of names that lead to a folder, such as "..". */
const withoutSigns = (input: string): string =>
  input
    .trim()
    .replace(/[<>:"/\\|?*\p{Cc}]/gu, '_')
    .replace(/[.\s]+$/, '');

function resolveExtension(name: string, mimeType: string): string {
  if (isGoogleDocument(mimeType)) return '.pdf';
  const own = /.(\.[^.]{1,16})$/.exec(name)?.[1]?.toLowerCase() ?? '';
  // In "Invoice 12.2025" the year is no ending: Drive knows what the file is.
  return SUPPORTED_EXTENSIONS.has(own) ? own : (EXTENSIONS[mimeType] ?? own);
}
