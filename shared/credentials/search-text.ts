import { foldCase } from '../text/fold-case.ts';
import { withoutLatinAccents } from '../text/latin-accents.ts';
import { hostnameOf } from '../vault-field-rules/hostname.ts';

/** The forms in which items are compared with a query and with each other. */

/** Lower case without accents, with the letters and digits of every script and the signs of addresses. */
export function normalizeSearchText(value: string | null | undefined): string {
  const text = value ?? '';
  return isPlain(text) ? normalizePlain(text) : normalizeAnyScript(text);
}

/** The form whose words the stored notes are indexed by, on phones too: it knows a to z alone and never changes. */
export function noteIndexText(value: string): string {
  return normalizePlain(value);
}

/** "ssh key" for `ssh_key`. */
export const typeLabel = (type: string | null | undefined): string => normalizeSearchText(type || 'login');

/** The host of a web address, without "www."; a text that is no address gives itself. */
export const hostFromUri = (value: string): string =>
  normalizeSearchText(hostnameOf(value.trim().slice(0, 300)));

const isPlain = (text: string): boolean => !/[\u0080-\uffff]/.test(text);

const normalizePlain = (text: string): string =>
  text
    .toLowerCase()
    .replace(/[^a-z0-9@.:/]+/g, ' ')
    .trim();

const normalizeAnyScript = (text: string): string =>
  // "cafe" finds "Café".
  withoutLatinAccents(foldCase(text))
    .replace(/[^\p{L}\p{M}\p{N}@.:/]+/gu, ' ')
    .trim();
