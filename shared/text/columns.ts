import { cleanText } from './text-forms.ts';

/** The cells of a row whose columns stand apart by wide gaps or tabs. */
export function columnsOf(row: string): string[] {
  return row
    .split(/\s{2,}|\t/)
    .map(cleanText)
    .filter(Boolean);
}

/** A value that was read across a row's columns, as far as its own: the next caption stands behind a wide gap. */
export function withinColumn(value: string, columns: readonly string[]): string {
  if (columns.length < 2 || columns.some((column) => column.includes(value))) return value;
  const words = value.split(' ');
  const heads = words.map((_, index) => words.slice(0, index + 1).join(' '));
  return heads.find((head) => columns.some((column) => ` ${column}`.endsWith(` ${head}`))) ?? value;
}
