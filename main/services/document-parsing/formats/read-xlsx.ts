import type { TextContent } from '../format-reading.ts';
import { createReaderError } from '../reader-errors.ts';
import { rowsToMarkdown } from './markdown-table.ts';
import { copyWithoutTail, requireReadableOfficeFile, unpackTexts } from './office-archive.ts';

const MEGABYTE = 2 ** 20;
const MAX_XLSX_BYTES = 200 * MEGABYTE;
/** For unpacking alone, which takes a second or two. A damaged file may leave the library waiting for ever. */
const UNPACKING_LIMIT_MS = 20_000;

/** The first sheet of a workbook, and whether there is more. */
export async function readXlsx(bytes: Uint8Array): Promise<TextContent> {
  requireReadableOfficeFile(bytes, MAX_XLSX_BYTES);
  const { readSheet } = await import('read-excel-file/node');
  // Many web pages add an empty line to the file, for which the library would wait.
  const rows = await withinLimit(readSheet(copyWithoutTail(bytes)));
  const hasUnreadSheets = hasOtherSheets(bytes);
  return {
    markdown: rowsToMarkdown(rows),
    tables: rows.length > 0 ? [{ label: 'Workbook', rowCount: rows.length }] : [],
    hasUnreadSheets,
    warnings: hasUnreadSheets ? ['Only the first sheet of this workbook was read.'] : [],
  };
}

/** What is read of an unpacked file is read in one go, in which no timer ends. */
async function withinLimit<Result>(reading: Promise<Result>): Promise<Result> {
  let timer: NodeJS.Timeout | undefined;
  const limit = new Promise<never>((_resolve, reject) => {
    const tooLate = () => reject(createReaderError('timeout', 'The workbook comes to no end.'));
    timer = setTimeout(tooLate, UNPACKING_LIMIT_MS);
  });
  return Promise.race([reading, limit]).finally(() => clearTimeout(timer));
}

const SHEET = /<(?:\w+:)?sheet\s[^>]*>/g;
const RELATIONSHIP = /<(?:\w+:)?Relationship\s[^>]*>/g;
const FILLED_CELL = /<(?:\w+:)?(?:v|is)>/;

/** Whether a person sees another sheet than the first with something on it. New workbooks may have empty ones. */
function hasOtherSheets(archive: Uint8Array): boolean {
  const read = (...names: string[]) => unpackTexts(archive, (name) => names.includes(name), MEGABYTE);
  const attributeOf = (tag: string, name: string) =>
    new RegExp(`[\\s:]${name}="([^"]*)"`).exec(tag)?.[1] ?? '';
  const [workbook = ''] = read('xl/workbook.xml');
  const [relationships = ''] = read('xl/_rels/workbook.xml.rels');
  const places = new Map(
    Array.from(relationships.matchAll(RELATIONSHIP), ([tag]) => [
      attributeOf(tag, 'Id'),
      attributeOf(tag, 'Target').replace(/^(?:\/?xl\/)?/, 'xl/'),
    ]),
  );
  const others = Array.from(workbook.matchAll(SHEET), ([tag]) => tag)
    .slice(1)
    .filter((tag) => !/hidden$/i.test(attributeOf(tag, 'state')))
    .map((tag) => places.get(attributeOf(tag, 'id')) ?? '')
    .filter((place) => place.includes('/worksheets/'));
  const texts = read(...others);
  // One that is too long to be looked through is filled.
  return texts.length < others.length || texts.some((text) => FILLED_CELL.test(text));
}
