import { cleanText, textOf } from '@korvano/shared/text/text-forms.ts';

/** A Markdown table with the first row as its header. Rows without any text are left out; empty without rows. */
export function rowsToMarkdown(rows: readonly (readonly unknown[])[]): string {
  const cells = rows.map((row) => row.map(escapeMarkdownCell)).filter((row) => row.some(Boolean));
  const [header, ...body] = cells;
  if (!header) return '';
  const width = cells.reduce((widest, row) => Math.max(widest, row.length), 1);
  const writeRow = (row: readonly string[]) =>
    `| ${[...row, ...Array<string>(width - row.length).fill('')].join(' | ')} |`;
  return [header, Array<string>(width).fill('---'), ...body].map(writeRow).join('\n');
}

export function escapeMarkdownCell(value: unknown): string {
  return cleanText(cellText(value).replaceAll('|', '\\|'));
}

/** Dates are written without their time, unless they have one. */
function cellText(value: unknown): string {
  if (!(value instanceof Date)) return textOf(value);
  if (Number.isNaN(value.getTime())) return '';
  const [day = '', time = ''] = value.toISOString().split('T');
  return time.startsWith('00:00:00') ? day : `${day} ${time.slice(0, 5)}`;
}
