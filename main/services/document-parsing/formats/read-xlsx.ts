import type { TextContent } from '../format-reading.ts';
import { createReaderError } from '../reader-errors.ts';
import { rowsToMarkdown } from './markdown-table.ts';
import { copyWithoutTail, replaceText, requireReadableOfficeFile, unpackTexts } from './office-archive.ts';

const MEGABYTE = 2 ** 20;
const MAX_XLSX_BYTES = 200 * MEGABYTE;
/** Completing a sheet takes twice the time and memory of reading it. */
const MAX_COMPLETED_BYTES = 20 * MEGABYTE;
/** For unpacking alone, which takes a second or two. A damaged file may leave the library waiting for ever. */
const UNPACKING_LIMIT_MS = 20_000;

/** The first sheet of a workbook, and whether there is more. */
export async function readXlsx(bytes: Uint8Array): Promise<TextContent> {
  requireReadableOfficeFile(bytes, MAX_XLSX_BYTES);
  const { readSheet } = await import('read-excel-file/node');
  // Many web pages add an empty line to the file, for which the library would wait.
  const [first, ...others] = listSheets(bytes);
  const file = copyWithoutTail(bytes);
  const read = (workbook: Buffer) => readSheet(workbook, first?.number ?? 1);
  const rows = await withinLimit(
    read(file).catch((error: unknown) => {
      const completed = first && withAddresses(file, first.place);
      if (!completed) throw error;
      return read(completed);
    }),
  );
  const hasUnreadSheets = holdsWords(bytes, others);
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

const ROW_OR_CELL = /<((?:\w+:)?)(row|c)(?=[\s/>])([^>]*)>/g;
const ADDRESS = /\sr=["']([A-Z]*)(\d+)["']/;

/**
 * The workbook with an address in each cell of this sheet, which the library needs. Without one a cell counts on from that
 * before it. Undefined where none is missing.
 */
function withAddresses(file: Buffer, place: string): Buffer | undefined {
  const [sheet = ''] = unpackTexts(file, (name) => name === place, MAX_COMPLETED_BYTES);
  let [row, column, isComplete] = [0, 0, true];
  const completed = sheet.replace(ROW_OR_CELL, (tag, prefix: string, kind: string, rest: string) => {
    const [, letters = '', number] = ADDRESS.exec(rest) ?? [];
    if (number) row = Number(number);
    else if (kind === 'row') row += 1;
    if (kind === 'row') column = 0;
    else column = letters ? numberOfColumn(letters) : column + 1;
    if (kind === 'row' || letters) return tag;
    isComplete = false;
    return `<${prefix}c r="${lettersOfColumn(column)}${row}"${rest}>`;
  });
  return isComplete ? undefined : replaceText(file, place, completed);
}

/** "A" is 1, "AA" is 27. */
const numberOfColumn = (letters: string): number =>
  Array.from(letters).reduce((number, letter) => number * 26 + letter.charCodeAt(0) - 64, 0);

const lettersOfColumn = (number: number): string =>
  (number > 26 ? lettersOfColumn(Math.floor((number - 1) / 26)) : '') +
  String.fromCharCode(65 + ((number - 1) % 26));

const SHEET = /<(?:\w+:)?sheet\s[^>]*>/g;
const RELATIONSHIP = /<(?:\w+:)?Relationship\s[^>]*>/g;
const FILLED_CELL = /<(?:\w+:)?(?:v|is)>/;

interface Sheet {
  /** In the order of the workbook, charts included, from 1. */
  readonly number: number;
  readonly isHidden: boolean;
  readonly place: string;
}

/** The sheets with cells. Others hold a chart alone, which the library cannot read. */
function listSheets(archive: Uint8Array): Sheet[] {
  const read = (name: string) => unpackTexts(archive, (found) => found === name, MEGABYTE)[0] ?? '';
  const attributeOf = (tag: string, name: string) =>
    new RegExp(`[\\s:]${name}="([^"]*)"`).exec(tag)?.[1] ?? '';
  const places = new Map(
    Array.from(read('xl/_rels/workbook.xml.rels').matchAll(RELATIONSHIP), ([tag]) => tag)
      .filter((tag) => attributeOf(tag, 'Type').endsWith('/worksheet'))
      .map((tag) => [attributeOf(tag, 'Id'), attributeOf(tag, 'Target').replace(/^(?:\/?xl\/)?/, 'xl/')]),
  );
  return Array.from(read('xl/workbook.xml').matchAll(SHEET), ([tag], index) => ({
    number: index + 1,
    isHidden: /hidden$/i.test(attributeOf(tag, 'state')),
    place: places.get(attributeOf(tag, 'id')) ?? '',
  })).filter(({ place }) => place !== '');
}

/** Whether a person sees something on one of the sheets. New workbooks may have empty ones. */
function holdsWords(archive: Uint8Array, sheets: readonly Sheet[]): boolean {
  const places = sheets.filter(({ isHidden }) => !isHidden).map(({ place }) => place);
  const texts = unpackTexts(archive, (name) => places.includes(name), MEGABYTE);
  // One that is too long to be looked through is filled.
  return texts.length < places.length || texts.some((text) => FILLED_CELL.test(text));
}
