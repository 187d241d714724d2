import { findDates } from '../date-metadata/find-dates.ts';
import { formerColumn, namesReplaced } from '../replaced-captions.ts';

const FORMER = String.raw`(?:last|previous|prior) (?:year|period|term)|year to date|ytd`;
const CURRENT = String.raw`(?:this|current|new|coming) (?:year|period|term)|current`;
/** The heads of two columns, of which only one is of the paper's own time. */
const FORMER_FIRST = new RegExp(String.raw`\b(?:${FORMER})\t(?:${CURRENT})$`, 'i');
const FORMER_LAST = new RegExp(String.raw`\b(?:${CURRENT})\t(?:${FORMER})$`, 'i');
/** The heading of a list of sums that were added up since the beginning of the year. */
const ADDED_UP = /^(?:this )?year to date:?$/i;
const GAP = /\t\s*|\s{2,}/;
const SUM = /^-?\p{Sc}?\s?\d[\d,.]*$/u;
const MONEY = /\p{Sc}|\d[.,]\d{2}(?!\d)/u;
const LONGEST_ROW = 300;

/**
 * The text without the sums that a table repeats from last year, or adds up since its beginning, and without all that it
 * tells of what was replaced. Former numbers stand below the text, each under its own name.
 */
export function withoutFormerColumns(text: string): string {
  let former: 'first' | 'last' | 'only' | null = null;
  let replaced: 'first' | 'last' | null = null;
  const numbers: string[] = [];
  const rows = text.split('\n').map((line, index, lines) => {
    if (line.length > LONGEST_ROW) return line;
    const cells = line.trim().split(GAP);
    const heads = cells.join('\t');
    const [caption = '', first = '', last = ''] = cells;
    const column = formerColumn(cells.at(-2), cells.at(-1));
    if (column || heads === '') replaced = hasCaptions(lines[index + 1]) ? column : null;
    else if (replaced && cells.length === 3 && isOfSameKind(first, last)) {
      const [kept, gone] = replaced === 'first' ? [last, first] : [first, last];
      const name = `Previous ${caption}`;
      if (namesReplaced(name)) numbers.push(`${name}: ${gone}`);
      return `${caption}    ${kept}`;
    }
    if (FORMER_FIRST.test(heads)) former = 'first';
    else if (FORMER_LAST.test(heads)) former = 'last';
    else if (ADDED_UP.test(heads)) former = 'only';
    else if (heads === '') former = null;
    else if (former === 'only')
      return cells.length === 2 && SUM.test(cells[1] ?? '') ? (cells[0] ?? '') : line;
    else if (former) return withoutSum(line, cells, former);
    return line;
  });
  return [...rows, ...numbers].join('\n');
}

/** "Previous balance" and "New balance" are captions themselves, with nothing but their two sums below. */
const hasCaptions = (row = ''): boolean => row.trim().split(GAP).length !== 2;

/**
 * Whether one value can have taken the place of the other. Most PDFs have no empty line behind a table: "Pay by", a day and a
 * sum are no longer part of it, and neither are the heads of the next one.
 */
const isOfSameKind = (one: string, other: string): boolean =>
  /\d/.test(one + other) && kindOf(one) === kindOf(other);

function kindOf(value: string): 'day' | 'sum' | 'number' | 'words' {
  if (findDates(value).length > 0) return 'day';
  if (MONEY.test(value)) return 'sum';
  return value.replace(/\P{L}/gu, '').length < value.replace(/\D/g, '').length ? 'number' : 'words';
}

/** The row without the first or the last of its last two sums. The last may have a caption of its own. */
function withoutSum(line: string, cells: readonly string[], former: 'first' | 'last'): string {
  const isSum = (place: number) => SUM.test(cells.at(place) ?? '');
  const isAdjacent = isSum(-2);
  if (!isSum(-1) || !(isAdjacent || (former === 'last' && isSum(-3)))) return line;
  const kept =
    former === 'first' ? [...cells.slice(0, -2), ...cells.slice(-1)] : cells.slice(0, isAdjacent ? -1 : -2);
  return kept.join('    ');
}
