import type { DriveListOptions } from '@korvano/shared/bridge/drive.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';

const DAY_MS = 86_400_000;
const OFFICE = 'application/vnd.openxmlformats-officedocument';
const GOOGLE = 'application/vnd.google-apps';
const PDFS = ['application/pdf'];
const PICTURES = ['image/png', 'image/jpeg'];
const DOCUMENTS = [`${OFFICE}.wordprocessingml.document`, `${GOOGLE}.document`];
const PRESENTATIONS = [`${OFFICE}.presentationml.presentation`, `${GOOGLE}.presentation`];
const SPREADSHEETS = [`${OFFICE}.spreadsheetml.sheet`, `${GOOGLE}.spreadsheet`];

const ALL = [...PDFS, ...PICTURES, ...DOCUMENTS, ...PRESENTATIONS, ...SPREADSHEETS];

export const FILE_TYPE_FILTERS: ReadonlyMap<string, readonly string[]> = new Map([
  ['all', ALL],
  ['pdf', PDFS],
  ['image', PICTURES],
  ['document', DOCUMENTS],
  ['presentation', PRESENTATIONS],
  ['spreadsheet', SPREADSHEETS],
]);

const ORDERS: ReadonlyMap<string, string> = new Map([
  ['name', 'name_natural asc'],
  ['size', 'quotaBytesUsed desc'],
]);

const keyOf = (value: unknown): string => textOf(value).trim().toLowerCase();

const quoted = (text: string): string => `'${text.replace(/[\\']/g, '\\$&')}'`;

/** What Drive is asked for, in its own language. */
export function buildListQuery({ query, fileType, modifiedWithin }: DriveListOptions): string {
  const types = FILE_TYPE_FILTERS.get(keyOf(fileType)) ?? ALL;
  const text = textOf(query).trim();
  const days = Number(modifiedWithin);
  const terms = ['trashed = false', `(${types.map((type) => `mimeType = ${quoted(type)}`).join(' or ')})`];
  if (text) terms.push(`(name contains ${quoted(text)} or fullText contains ${quoted(text)})`);
  // Beyond that there is no date.
  if (days > 0 && days * DAY_MS < Date.now())
    terms.push(`modifiedTime >= '${new Date(Date.now() - days * DAY_MS).toISOString()}'`);
  return terms.join(' and ');
}

export const resolveOrderBy = (sortBy: unknown): string => ORDERS.get(keyOf(sortBy)) ?? 'modifiedTime desc';

export function pageSizeOf(value: unknown): number {
  const size = value === undefined || value === null || value === '' ? Number.NaN : Number(value);
  return Number.isFinite(size) ? Math.min(Math.max(Math.trunc(size), 1), 100) : 50;
}
