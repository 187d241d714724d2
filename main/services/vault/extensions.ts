import { SUPPORTED_EXTENSIONS } from '../document-parsing/document-formats.ts';

const EXTENSION = /^\.[a-z0-9]{1,10}$/;

/** The extension with its dot, in lower case; the fallback for whatever could not follow a file's name. */
export function normalizeExtension(value: string | null | undefined, fallback = '.bin'): string {
  const text = (value ?? '').trim().toLowerCase();
  const extension = text.startsWith('.') ? text : `.${text}`;
  return EXTENSION.test(extension) ? extension : fallback;
}

/**
 * The extension under which a document's readable bytes may leave the vault, or nothing. Its name has no say: a phone
 * or a replaced file may have brought any.
 */
export function safePlaintextExtension({ extension }: { readonly extension: string }): string {
  const normalized = normalizeExtension(extension, '');
  return SUPPORTED_EXTENSIONS.has(normalized) ? normalized : '';
}
