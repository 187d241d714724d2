// The documents that can be read. Messages and file choosers show the extensions in this order.

export const PDF_EXTENSIONS: ReadonlySet<string> = new Set(['.pdf']);
export const IMAGE_EXTENSIONS: ReadonlySet<string> = new Set([
  '.png',
  '.jpg',
  '.jpeg',
  '.tiff',
  '.tif',
  '.webp',
]);
export const OFFICE_EXTENSIONS: ReadonlySet<string> = new Set(['.docx', '.xlsx']);
export const TEXT_EXTENSIONS: ReadonlySet<string> = new Set([
  '.txt',
  '.md',
  '.markdown',
  '.csv',
  '.html',
  '.htm',
]);

/** Documents that carry their own text. */
export const DETERMINISTIC_EXTENSIONS: ReadonlySet<string> = new Set([
  ...TEXT_EXTENSIONS,
  ...OFFICE_EXTENSIONS,
]);

export const SUPPORTED_EXTENSIONS: ReadonlySet<string> = new Set([
  ...PDF_EXTENSIONS,
  ...IMAGE_EXTENSIONS,
  ...OFFICE_EXTENSIONS,
  ...TEXT_EXTENSIONS,
]);

/** Lower case with a dot in front; empty for none. A whole file name is not cut down to its extension. */
export function normalizeExtension(value: string | null | undefined): string {
  const extension = (value ?? '').trim().toLowerCase();
  return extension === '' || extension.startsWith('.') ? extension : `.${extension}`;
}
