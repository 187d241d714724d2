import type { SqlValue } from '../database-handle.ts';

/*
 * The pages of SQLite's file format: each table and each index is a tree of them. A page says what it is, and holds
 * cells: rows or index entries, and in its inner pages the numbers of the pages below.
 */

const INDEX_INNER = 2;
const TABLE_INNER = 5;
const INDEX_LEAF = 10;
const TABLE_LEAF = 13;

/** The first page begins with the header of the file. */
const FILE_HEADER = 100;

/** A row or an index entry, as far as its page holds it. */
export interface Cell {
  readonly rowid: number;
  /** Of the whole record. */
  readonly size: number;
  readonly local: Buffer;
  /** The page on which the record goes on; 0 for none. */
  readonly overflow: number;
}

export interface TreePage {
  readonly isLeaf: boolean;
  readonly isTable: boolean;
  readonly children: readonly number[];
  readonly cells: readonly Cell[];
}

export function isTreePage(page: Buffer): boolean {
  const type = Number(page[0]);
  const contentStart = page.readUInt16BE(5);
  return (
    [INDEX_INNER, TABLE_INNER, INDEX_LEAF, TABLE_LEAF].includes(type) &&
    page.readUInt16BE(3) * 2 + 8 <= contentStart &&
    contentStart <= page.length
  );
}

/** Nothing for a page that is no part of a tree. */
export function parseTreePage(page: Buffer, number: number): TreePage | undefined {
  const start = number === 1 ? FILE_HEADER : 0;
  const type = Number(page[start]);
  const isLeaf = type === INDEX_LEAF || type === TABLE_LEAF;
  const isTable = type === TABLE_INNER || type === TABLE_LEAF;
  if (!isLeaf && !isTable && type !== INDEX_INNER) return undefined;
  try {
    const pointers = start + (isLeaf ? 8 : 12);
    const places = Array.from({ length: page.readUInt16BE(start + 3) }, (_, index) =>
      page.readUInt16BE(pointers + 2 * index),
    );
    return {
      isLeaf,
      isTable,
      children: isLeaf
        ? []
        : [...places.map((place) => page.readUInt32BE(place)), page.readUInt32BE(start + 8)],
      cells:
        isTable && !isLeaf ? [] : places.map((place) => parseCell(page, place + (isLeaf ? 0 : 4), isTable)),
    };
  } catch {
    return undefined;
  }
}

function parseCell(page: Buffer, place: number, isTable: boolean): Cell {
  const [size, afterSize] = readVarint(page, place);
  const [rowid, content] = isTable ? readVarint(page, afterSize) : [0n, afterSize];
  const length = localLength(Number(size), page.length, isTable);
  const local = page.subarray(content, content + length);
  return {
    rowid: Number(BigInt.asIntN(64, rowid)),
    size: Number(size),
    local,
    overflow: length < Number(size) ? page.readUInt32BE(content + length) : 0,
  };
}

/** How much of a record its own page holds. */
function localLength(size: number, usable: number, isTable: boolean): number {
  const most = isTable ? usable - 35 : Math.floor(((usable - 12) * 64) / 255) - 23;
  if (size <= most) return size;
  const least = Math.floor(((usable - 12) * 32) / 255) - 23;
  const fitting = least + ((size - least) % (usable - 4));
  return fitting <= most ? fitting : least;
}

/** The values of a record; undefined for each that reaches into a lost part of it, given as start and end. */
export function parseRecord(
  record: Buffer,
  lost: readonly (readonly [start: number, end: number])[] = [],
): (SqlValue | undefined)[] {
  const [headerLength, first] = readVarint(record, 0);
  const values: (SqlValue | undefined)[] = [];
  let place = Number(headerLength);
  const isLost = (start: number, end: number) => lost.some(([from, to]) => start < to && from < end);
  if (isLost(0, place)) return [];
  for (let header = first; header < Number(headerLength); ) {
    const [type, next] = readVarint(record, header);
    const length = lengthOf(Number(type));
    values.push(
      length > 0 && isLost(place, place + length) ? undefined : valueOf(record, place, Number(type), length),
    );
    place += length;
    header = next;
  }
  return values;
}

const INTEGER_LENGTHS = [0, 1, 2, 3, 4, 6, 8];

function lengthOf(type: number): number {
  if (type >= 12) return (type - (type % 2 === 0 ? 12 : 13)) / 2;
  return INTEGER_LENGTHS[type] ?? (type === 7 ? 8 : 0);
}

function valueOf(record: Buffer, place: number, type: number, length: number): SqlValue {
  if (type === 0) return null;
  if (type === 7) return record.readDoubleBE(place);
  if (type === 8 || type === 9) return BigInt(type - 8);
  const bytes = record.subarray(place, place + length);
  if (bytes.length < length) throw new RangeError('The record ends too early.');
  if (type >= 12) return type % 2 === 0 ? Uint8Array.from(bytes) : bytes.toString('utf8');
  return BigInt.asIntN(8 * length, BigInt(`0x${bytes.toString('hex')}`));
}

function readVarint(bytes: Buffer, start: number): [value: bigint, end: number] {
  let value = 0n;
  for (let place = start; place < start + 8; place++) {
    const byte = bytes.readUInt8(place);
    value = (value << 7n) | BigInt(byte & 0x7f);
    if (byte < 0x80) return [value, place + 1];
  }
  return [(value << 8n) | BigInt(bytes.readUInt8(start + 8)), start + 9];
}
