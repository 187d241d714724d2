/** A part of a reader's text, which is Markdown. */
export type ReaderBlock =
  | { readonly type: 'heading'; readonly level: number; readonly text: string }
  | { readonly type: 'list'; readonly ordered: boolean; readonly items: readonly string[] }
  | {
      readonly type: 'table';
      readonly headers: readonly string[];
      readonly rows: readonly (readonly string[])[];
    }
  | { readonly type: 'code' | 'paragraph'; readonly text: string };

/** The lines that a block takes, and the block. */
interface Taken {
  /**
   * At least 1 for each block, since the parser moves on by this number and would otherwise stay
   * on the same line.
   */
  readonly count: number;
  readonly block: ReaderBlock;
}

/**
 * Matches the start only, so a language after the marks is allowed; it does not reach the block.
 */
const FENCE = /^```/;
/**
 * One to six marks and then a space. With seven marks the line is a paragraph.
 */
const HEADING = /^(#{1,6})\s+(.*\S)/;
const BULLET = /^[-*+]\s+(.+)/;
const NUMBER = /^\d+\.\s+(.+)/;
const TABLE_ROW = /^\|.*\|/;
/**
 * Dashes with an optional colon at either end, such as --- or :-:.
 */
const DELIMITER_CELL = /^:?-+:?$/;
/** Belongs to the list item above it. */
const CONTINUATION = /^\s{2,}\S/;

/**
 * Makes no-break spaces plain and removes the indentation, so the patterns can look at the start
 * of a line.
 */
const normalizeLine = (line: string): string => line.replaceAll('\u00a0', ' ').trim();

/** Cuts a reader's text into headings, lists, tables, code and paragraphs. Each rule is tried in this order. */
export function parseReaderOutputBlocks(text: string): ReaderBlock[] {
  // Brings all line ends to \n first, since a lone \r would otherwise not split the text.
  const lines = text.replace(/\r\n?/g, '\n').trim().split('\n');
  const blocks: ReaderBlock[] = [];
  for (let start = 0; start < lines.length; ) {
    const rest = lines.slice(start);
    // Blank lines between blocks are skipped; inside code they are kept, because takeCode has
    // already taken them.
    if (normalizeLine(rest[0] ?? '') === '') {
      start += 1;
      continue;
    }
    // Each taker gives null when the first line is not its own. takeParagraph accepts any line and
    // so must stay last.
    const { count, block } =
      takeCode(rest) ??
      takeHeading(rest) ??
      takeTable(rest) ??
      takeList(rest, BULLET) ??
      takeList(rest, NUMBER) ??
      takeParagraph(rest);
    blocks.push(block);
    start += count;
  }
  return blocks;
}

/** How many of the first lines a test holds for. */
function countWhile(lines: readonly string[], test: (line: string) => boolean): number {
  // No failing line means that the test holds to the end, so -1 stands for the whole length.
  const end = lines.findIndex((line) => !test(line));
  return end < 0 ? lines.length : end;
}

function takeCode([first = '', ...following]: readonly string[]): Taken | null {
  if (!FENCE.test(normalizeLine(first))) return null;
  const inside = countWhile(following, (line) => !FENCE.test(normalizeLine(line)));
  const text = following.slice(0, inside).join('\n').trim();
  // The 2 counts the opening and closing fences. If the closing one is absent, the count goes one
  // past the end, which just ends the parser's loop.
  return { count: inside + 2, block: { type: 'code', text } };
}

function takeHeading([first = '']: readonly string[]): Taken | null {
  // No match leaves the marks empty, which gives null. The number of marks is the level.
  const [, marks = '', text = ''] = HEADING.exec(normalizeLine(first)) ?? [];
  return marks ? { count: 1, block: { type: 'heading', level: marks.length, text } } : null;
}

function takeTable(lines: readonly string[]): Taken | null {
  const count = countWhile(lines, (line) => TABLE_ROW.test(normalizeLine(line)));
  if (count === 0) return null;
  const taken = lines.slice(0, count).map(normalizeLine);
  // Lines with a single cell are taken from the text but do not become table rows.
  const rows = taken.map(cellsOf).filter(({ length }) => length > 1);
  // One row alone makes no table, so its lines are kept as a paragraph with their bars.
  if (rows.length < 2) return { count, block: { type: 'paragraph', text: taken.join(' ') } };

  // Finds the row of dashes. Usually it is second, with the header before it; if it comes first,
  // the header is the row after it.
  const delimiter = rows.findIndex((cells) => cells.every((cell) => DELIMITER_CELL.test(cell)));
  const header = rows[delimiter === 0 ? 1 : 0] ?? [];
  // With the dashes first or second, the body starts at the third row. With none it starts at the
  // second, and a row of dashes further down stays in the body.
  const body = rows.slice(delimiter === 0 || delimiter === 1 ? 2 : 1);
  // The widest row sets the width and shorter ones are filled with empty cells: a header of 2
  // above a row of 4 gets two empty headers.
  const width = Math.max(1, ...[header, ...body].map(({ length }) => length));
  const padded = (cells: readonly string[]) =>
    Array.from({ length: width }, (_, place) => cells[place] ?? '');
  return { count, block: { type: 'table', headers: padded(header), rows: body.map(padded) } };
}

function cellsOf(row: string): string[] {
  // Drops the outer bars, then splits at each bar without a backslash before it. An escaped bar
  // stays in its cell, backslash included.
  return row
    .replace(/^\||\|$/g, '')
    .split(/(?<!\\)\|/)
    .map((cell) => cell.trim());
}

function takeList(lines: readonly string[], marker: RegExp): Taken | null {
  const items: string[] = [];
  // The test also collects the items, which works because countWhile visits the lines in order and
  // stops at the first that fails.
  const count = countWhile(lines, (line) => {
    const item = marker.exec(normalizeLine(line))?.[1];
    // An indented line is joined to the item above. Its indentation is tested on the raw line,
    // since normalizing would remove it; an indented marker has already become an item of its own.
    if (item) items.push(item.trim());
    else if (items.length > 0 && CONTINUATION.test(line)) items.push(`${items.pop()} ${normalizeLine(line)}`);
    else return false;
    return true;
  });
  // Compares the pattern object itself, so the caller has to pass the NUMBER constant and not an
  // equal pattern.
  return count > 0 ? { count, block: { type: 'list', ordered: marker === NUMBER, items } } : null;
}

function takeParagraph([first = '', ...following]: readonly string[]): Taken {
  // The first line is taken without a test; the following ones join until a blank line or the
  // start of another block.
  const more = countWhile(following, (line) => normalizeLine(line) !== '' && !startsBlock(line));
  const text = [first, ...following.slice(0, more)].map(normalizeLine).join(' ');
  return { count: more + 1, block: { type: 'paragraph', text } };
}

/**
 * Holds the same patterns as the takers. A new kind of block needs its pattern here too, or a
 * paragraph above it would swallow it.
 */
function startsBlock(line: string): boolean {
  const normalized = normalizeLine(line);
  return [FENCE, HEADING, TABLE_ROW, BULLET, NUMBER].some((start) => start.test(normalized));
}
