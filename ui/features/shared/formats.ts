import { personLocale } from '../../api/person-locale.ts';

/** A number with the separators that the person's system uses. */
export function formatCount(count: number): string {
  return numberFormat().format(count);
}

/** "1 document", "12 documents": the word in the form that the number wants. */
export function countOf(count: number, one: string, many = `${one}s`): string {
  return `${formatCount(count)} ${count === 1 ? one : many}`;
}

const BYTE_UNITS = ['B', 'KB', 'MB', 'GB', 'TB'];

/** A size for eyes, such as "3.2 MB"; empty for what is no size. */
export function formatFileSize(bytes: number | null | undefined): string {
  if (bytes == null || !Number.isFinite(bytes) || bytes < 0) return '';
  let size = bytes;
  let unit = 0;
  // 999.6 KB would be shown as 1,000 KB.
  while (size >= 999.5 && unit < BYTE_UNITS.length - 1) {
    size /= 1_000;
    unit += 1;
  }
  const digits = unit > 0 && size < 9.95 ? 1 : 0;
  return `${numberFormat({ maximumFractionDigits: digits }).format(size)} ${BYTE_UNITS[unit]}`;
}

/** An amount in its currency, "$742.00"; without a currency the figure alone. Empty for no amount. */
export function formatAmount(amount: number | null | undefined, currency?: string | null): string {
  if (amount == null) return '';
  if (!currency) {
    const minimumFractionDigits = Number.isInteger(amount) ? 0 : 2;
    return numberFormat({ minimumFractionDigits, maximumFractionDigits: 3 }).format(amount);
  }
  try {
    return numberFormat({ style: 'currency', currency }).format(amount);
  } catch {
    // Three letters that name no currency.
    return `${numberFormat().format(amount)} ${currency}`;
  }
}

/** The day of a stored time or date; the year only when it is not this one. Empty for what is no date. */
export function formatDay(stored: string | null | undefined, now = new Date()): string {
  const date = dateOf(stored);
  if (!date) return '';
  const year = date.getFullYear() === now.getFullYear() ? undefined : 'numeric';
  return formatTime(date, { month: 'short', day: '2-digit', year });
}

/** The whole day of a stored time or date. A date that is stored as a paper prints it may be several days, and stays so. */
export function formatDate(stored: string | null | undefined): string {
  if (stored && !/^\d{4}-\d{2}-\d{2}/.test(stored)) return stored;
  return formatTime(dateOf(stored), { dateStyle: 'medium' });
}

/** A text that may name days as they are stored, with these as every other day: "Invoice · Jun 1, 2023". */
export function withWrittenDays(text: string): string {
  return text.replace(/(?<![\w-])\d{4}-\d{2}-\d{2}(?![\w-])/g, (day) => formatDate(day) || day);
}

/** Day and time of a stored time; empty for what is none. */
export function formatDateTime(stored: string | null | undefined): string {
  return formatTime(dateOf(stored), { dateStyle: 'medium', timeStyle: 'short' });
}

function formatTime(date: Date | undefined, options: Intl.DateTimeFormatOptions): string {
  return date ? timeFormats(options).format(date) : '';
}

/** Makes the formats of a list of documents while nobody waits. */
export function prepareFormats(): void {
  for (const day of [new Date().toISOString(), '2000-01-01']) formatDay(day);
  formatFileSize(1_000);
}

const timeFormats = keepFormats(
  (locale, options?: Intl.DateTimeFormatOptions) => new Intl.DateTimeFormat(locale, options),
);
const numberFormat = keepFormats(
  (locale, options?: Intl.NumberFormatOptions) => new Intl.NumberFormat(locale, options),
);

/** To make a format takes longer than to write everything on a screen with it. */
function keepFormats<Options, Format>(make: (locale: string | undefined, options?: Options) => Format) {
  const formats = new Map<string, Format>();
  return (options?: Options): Format => {
    const locale = personLocale();
    const key = JSON.stringify([locale, options]);
    const format = formats.get(key) ?? make(locale, options);
    formats.set(key, format);
    return format;
  };
}

/** A date without a time is that day wherever the person is. */
function dateOf(stored: string | null | undefined): Date | undefined {
  if (!stored) return undefined;
  const date = new Date(/^\d{4}-\d{2}-\d{2}$/.test(stored) ? `${stored}T00:00` : stored);
  return Number.isNaN(date.getTime()) ? undefined : date;
}
