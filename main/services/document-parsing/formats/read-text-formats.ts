import { cleanBlockText } from '@korvano/shared/text/block-text.ts';
import { decodeText } from '@korvano/shared/text/decode-text.ts';
import { type FormatReading, MAX_TEXT_LENGTH, type TextContent } from '../format-reading.ts';
import { readDocxMargins } from './docx-margins.ts';
import { htmlToMarkdown } from './html-to-markdown.ts';
import { rowsToMarkdown } from './markdown-table.ts';
import { requireReadableOfficeFile } from './office-archive.ts';
import { parseCsv } from './parse-csv.ts';
import { readXlsx } from './read-xlsx.ts';

type Reader = (bytes: Uint8Array) => Promise<TextContent> | TextContent;

interface TextFormat {
  readonly read: Reader;
  readonly sourceType: string;
  readonly parserName: string;
  /** Of a text with at least so many characters, and of a shorter one. */
  readonly confidence: { readonly from: number; readonly full: number; readonly short: number };
}

const HTML: TextFormat = {
  read: async (bytes) => ({ markdown: await htmlToMarkdown(decodeKept(bytes)) }),
  sourceType: 'gateway_html',
  parserName: 'html_converter',
  confidence: { from: 20, full: 0.88, short: 0.55 },
};

const MARKDOWN: TextFormat = {
  read: readPlainText,
  sourceType: 'gateway_markdown',
  parserName: 'native_markdown',
  confidence: { from: 10, full: 0.92, short: 0.55 },
};

const TEXT_FORMATS = new Map<string, TextFormat>([
  [
    '.docx',
    {
      read: readDocx,
      sourceType: 'gateway_docx',
      parserName: 'docx_converter',
      confidence: { from: 40, full: 0.9, short: 0.62 },
    },
  ],
  [
    '.xlsx',
    {
      read: readXlsx,
      sourceType: 'gateway_xlsx',
      parserName: 'xlsx_reader',
      confidence: { from: 20, full: 0.9, short: 0.6 },
    },
  ],
  [
    '.csv',
    {
      read: readCsv,
      sourceType: 'gateway_csv',
      parserName: 'native_csv',
      confidence: { from: 10, full: 0.88, short: 0.55 },
    },
  ],
  ['.html', HTML],
  ['.htm', HTML],
  ['.md', MARKDOWN],
  ['.markdown', MARKDOWN],
  [
    '.txt',
    {
      read: readPlainText,
      sourceType: 'gateway_text',
      parserName: 'native_text',
      confidence: { from: 10, full: 0.9, short: 0.55 },
    },
  ],
]);

/**
 * Reads a document that carries its own text; nothing when no reader knows the extension. Fails when an office file is
 * damaged.
 */
export async function readTextFormat(
  extension: string,
  bytes: Uint8Array,
): Promise<FormatReading | undefined> {
  const format = TEXT_FORMATS.get(extension);
  if (!format) return undefined;
  const { markdown, ...found } = await format.read(bytes);
  const { from, full, short } = format.confidence;
  return {
    rawText: markdown,
    markdown,
    pageCount: 1,
    sourceType: format.sourceType,
    parserName: format.parserName,
    confidence: markdown.length >= from ? full : short,
    ...found,
  };
}

/** No character takes more. */
const MAX_CHARACTER_BYTES = 4;

/** A file may hold more than fits into memory as text. Only the start of one that is so long is kept in any case. */
const decodeKept = (bytes: Uint8Array): string =>
  decodeText(bytes.subarray(0, MAX_CHARACTER_BYTES * MAX_TEXT_LENGTH));

function readPlainText(bytes: Uint8Array): TextContent {
  return { markdown: cleanBlockText(decodeKept(bytes)) };
}

function readCsv(bytes: Uint8Array): TextContent {
  const text = decodeKept(bytes);
  const rows = parseCsv(text);
  return {
    markdown: rowsToMarkdown(rows) || cleanBlockText(text),
    tables: [{ label: 'CSV', rowCount: rows.length }],
  };
}

/** A text of a thousand full pages takes a third of it. The reader needs a hundred times as much memory. */
const MAX_DOCX_BYTES = 25 * 2 ** 20;

/** Says how a text looks; the text itself was read. */
const UNKNOWN_STYLE = /^Unrecognised \w+ style/;

async function readDocx(bytes: Uint8Array): Promise<TextContent> {
  requireReadableOfficeFile(bytes, MAX_DOCX_BYTES);
  const { default: mammoth } = await import('mammoth');
  const { value, messages } = await mammoth.convertToHtml(
    { buffer: Buffer.from(bytes) },
    // Pictures carry no text, and would make the text long.
    { convertImage: mammoth.images.imgElement(() => Promise.resolve({ src: '' })) },
  );
  const { headers, footers } = readDocxMargins(bytes, MAX_DOCX_BYTES);
  return {
    markdown: await htmlToMarkdown(headers + value + footers),
    warnings: messages.map(({ message }) => message).filter((message) => !UNKNOWN_STYLE.test(message)),
  };
}
