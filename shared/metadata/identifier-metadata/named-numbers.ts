import { columnsOf } from '../../text/columns.ts';
import { addIdentifierCandidate, type IdentifierReading } from './identifier-candidates.ts';
import { NUMBER_NAMES, type NumberName } from './number-names.ts';

/** A caption at the head of a field, and what follows it there. */
interface NamedField {
  readonly name: NumberName;
  readonly rest: string;
}

const SCORE = 8;
const MAX_ROWS = 3000;
/** "Re: Car loan - Loan number 7720" */
const PART_OF_SUBJECT = /^((?:re|subject|betreff|objet)\b.{0,80}?) [-–] /i;
const LONGEST_CELL = 160;

const NUMBER_WORD = String.raw`(?:numbers?|nummer|numéro|número|num|no|nr|ref(?:erence)?|id|code|n°|nº|#)(?![\p{L}\d])`;
const NUMBER_OF = String.raw`(?:n(?:um[ée]ro|[uú]mero|°|º|o\.?)) ?(?:de |du |d['’])?`;
/** Whose number it is, or was, where it is not the paper's. */
const OF_OTHERS =
  '(?:previous|old|former|spouse|employer|father|mother|nominee|agent|landlord|seller|driver|emergency|no|if|and|or|quote|any)(?![a-z])';
/** Behind what is numbered stands a word for a number, or a colon. */
const CAPTIONS = NUMBER_NAMES.map((name) => {
  const whole = name.whole ? `|(?:${name.whole})(?![\\p{L}\\d])` : '';
  return {
    name,
    pattern: new RegExp(
      `^(?:(?!${OF_OTHERS})[\\p{L}'’]+ ){0,2}(?:(?:${name.of})(?:[ -]?${NUMBER_WORD}|(?= ?:))|${NUMBER_OF}(?:${name.of})(?!\\p{L})${whole})`,
      'iu',
    ),
  };
});
/** Letters and figures in up to six groups, each with a figure but the first. */
const VALUE =
  /^[\s.:#_-]{0,6}((?=(?:[^\d\n]{0,6}\d){2})[A-Z0-9][A-Z0-9./-]*(?: [A-Z0-9./-]*\d[A-Z0-9./-]*){0,5})(?![\p{L}\d])/u;
const NOTHING_ELSE = /^[\s.:#_-]*$/;

/** Reads the numbers that stand beside or below what the paper calls them, each within its own column. */
export function addNamedNumbers(reading: IdentifierReading): void {
  const rows = reading.text
    .split('\n')
    .slice(0, MAX_ROWS)
    .map((line) => columnsOf(line.replace(PART_OF_SUBJECT, '$1  ')));
  rows.forEach((cells, row) => {
    cells.forEach((cell, column) => {
      const field = readField(cell);
      if (!field) return;
      const { name, rest } = field;
      const beside = VALUE.exec(rest)?.[1];
      if (beside) propose(reading, name, beside, cells.join('  '), 'identifier_signal');
      if (beside || !NOTHING_ELSE.test(rest)) return;
      const next = wholeValue(cells[column + 1]);
      if (next) {
        propose(reading, name, next, cells.join('  '), 'identifier_table_pair');
        return;
      }
      // The values of a row of captions stand below them in their order.
      const below = rows[row + 1] ?? [];
      const value = below.length === cells.length ? wholeValue(below[column]) : null;
      if (value) propose(reading, name, value, `${cell} ${value}`, 'identifier_label_next_line');
    });
  });
}

function readField(cell: string): NamedField | null {
  if (cell.length > LONGEST_CELL) return null;
  for (const { name, pattern } of CAPTIONS) {
    const caption = pattern.exec(cell)?.[0];
    if (caption !== undefined) return { name, rest: cell.slice(caption.length) };
  }
  return null;
}

function wholeValue(cell: string | undefined): string | null {
  const match = VALUE.exec(cell ?? '');
  return match?.[0].length === cell?.length ? (match?.[1] ?? null) : null;
}

function propose(
  reading: IdentifierReading,
  { key, label }: NumberName,
  rawValue: string,
  evidence: string,
  source: 'identifier_signal' | 'identifier_table_pair' | 'identifier_label_next_line',
): void {
  addIdentifierCandidate(reading, {
    key,
    label,
    rawValue,
    evidence,
    source,
    score: SCORE,
    isPrimaryDocumentId: true,
  });
}
