import { columnsOf, withinColumn } from '../../text/columns.ts';
import { cleanText } from '../../text/text-forms.ts';
import type { FieldPair } from '../records/reader-sources.ts';

export const MAX_MARKDOWN_FIELD_PAIRS = 40;

const MAX_TABLE_CAPTION_WORDS = 8;
const MAX_LINE_CAPTION_WORDS = 5;
const MAX_CAPTION_LENGTH = 60;
const MAX_VALUE_LENGTH = 200;

export interface MarkdownFieldPairs {
  readonly pairs: readonly FieldPair[];
  /** Counts only, never a text of the document. */
  readonly diagnostics:
    | {
        readonly status: 'skipped';
        readonly producer: 'markdown_field_pairs';
        readonly reason: 'no_markdown';
      }
    | {
        readonly status: 'ok' | 'empty';
        readonly producer: 'markdown_field_pairs';
        readonly tables: number;
        readonly pairs: number;
        /** More pairs were found than are returned. */
        readonly truncated: boolean;
        readonly bySource: Readonly<Record<string, number>>;
      };
}

/** Captions with their values from a Markdown or plain text: those of its tables first, then those of its lines. */
export function extractMarkdownFieldPairs(
  markdown: string | null | undefined,
  options: { readonly maxPairs?: number } = {},
): MarkdownFieldPairs {
  const text = markdown ?? '';
  if (text.trim() === '')
    return {
      pairs: [],
      diagnostics: { status: 'skipped', producer: 'markdown_field_pairs', reason: 'no_markdown' },
    };
  const limit = options.maxPairs && options.maxPairs > 0 ? options.maxPairs : MAX_MARKDOWN_FIELD_PAIRS;
  const lines = text.split('\n');
  const tables = collectTables(lines);
  const found = [
    ...tables.flatMap(readTable),
    ...lines.filter((line) => !isTableRow(line)).flatMap(readLine),
  ];
  const pairs = found.slice(0, limit);
  const bySource: Record<string, number> = {};
  for (const { source } of pairs) bySource[source] = (bySource[source] ?? 0) + 1;
  return {
    pairs,
    diagnostics: {
      status: pairs.length > 0 ? 'ok' : 'empty',
      producer: 'markdown_field_pairs',
      tables: tables.length,
      pairs: pairs.length,
      truncated: found.length > pairs.length,
      bySource,
    },
  };
}

type Table = string[][];

/** Rows belong together until a blank line; a line of prose between them does not part them. */
function collectTables(lines: readonly string[]): Table[] {
  const tables: Table[] = [];
  let isOpen = false;
  for (const line of lines) {
    if (line.trim() === '') isOpen = false;
    if (!isTableRow(line) || isSeparatorRow(line)) continue;
    if (!isOpen) tables.push([]);
    isOpen = true;
    tables.at(-1)?.push(splitCells(line));
  }
  return tables;
}

const isTableRow = (line: string) => line.trimStart().startsWith('|') && line.includes('|', 1);

const isSeparatorRow = (line: string) => /^[|:\-\s]*$/.test(line) && line.includes('-');

/** A bar that belongs to a cell's text has a backslash before it. */
function splitCells(line: string): string[] {
  return line
    .trim()
    .replace(/^\|/, '')
    .replace(/(?<!\\)\|$/, '')
    .split(/(?<!\\)\|/)
    .map((cell) => cleanCell(cell.replaceAll('\\|', '|')));
}

/** Two columns are a list of fields; a wider table is a record only when it has one row of values. */
function readTable(rows: Table): FieldPair[] {
  const width = Math.max(...rows.map((row) => row.length));
  const [captions = [], values = []] = rows;
  const candidates =
    width === 2
      ? rows
      : width > 2 && rows.length === 2
        ? captions.map((caption, column) => [caption, values[column] ?? ''])
        : [];
  return candidates.flatMap(([caption = '', value = '']) =>
    createPair(caption, value, MAX_TABLE_CAPTION_WORDS, 'docx_table'),
  );
}

/** A line that states a caption, a colon and a value. */
function readLine(line: string): FieldPair[] {
  const text = cleanCell(line);
  const colon = text.indexOf(':');
  const caption = text.slice(0, Math.max(0, colon));
  const value = text.slice(colon + 1).trim();
  if (colon < 2 || colon > MAX_CAPTION_LENGTH || caption.includes('|') || value.length > MAX_VALUE_LENGTH)
    return [];
  return createPair(
    caption,
    withinColumn(cleanCell(value), columnsOf(line)),
    MAX_LINE_CAPTION_WORDS,
    'text_convention',
  );
}

function createPair(caption: string, value: string, maxWords: number, source: string): FieldPair[] {
  const label = trimEndOf(caption, /[:：\s]/);
  return isCaption(label, maxWords) && isValue(value) ? [{ label, value, source }] : [];
}

function isCaption(label: string, maxWords: number): boolean {
  return (
    label.length >= 2 &&
    label.length <= MAX_CAPTION_LENGTH &&
    !/[.!?]$/.test(label) &&
    /\p{L}/u.test(label) &&
    label.split(/\s+/).length <= maxWords
  );
}

const isValue = (value: string) => value.length <= MAX_VALUE_LENGTH && /[\p{L}\p{N}]/u.test(value);

const EMPHASIS = /[*_`\s]/;

function cleanCell(cell: string): string {
  if (cell === '') return '';
  const text = trimEndOf(cell.replaceAll('**', ''), EMPHASIS);
  let start = 0;
  while (start < text.length && EMPHASIS.test(text.charAt(start))) start++;
  return cleanText(text.slice(start));
}

/** The text without such characters at its end, in a time that no run of them can stretch. */
function trimEndOf(text: string, characters: RegExp): string {
  let end = text.length;
  while (end > 0 && characters.test(text.charAt(end - 1))) end--;
  return text.slice(0, end);
}
