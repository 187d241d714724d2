/*
 * Turns a line of text, either whole or already cut into column cells, into rows that pair a
 * caption with its value. rowsIn looks for captions with colons first and splits off a sum or
 * other value only where there are none. rowsOf walks the cells from left to right, gathering
 * captions and values until the next caption closes the row, and hands a cell that may hold both
 * to the single-cell functions. Positions are carried over from the cells, so start and end count
 * in the same text as theirs.
 */
import { valuesFor } from './answer-kinds.ts';
import type { Said } from './statements.ts';
import { type Cell, isProse, isValue } from './text-blocks.ts';

/** "Admitted: 07-Sep-2020 Discharged: 08-Sep-2020": a caption begins the line or follows a number. */
const FIELD = /(?<=^|\d\S*\s)(?=\p{L}[^:;!?\d]{1,45}:\s+\S)/gu;
/** "$65.00 one-time transfer fee" */
const SUM_FIRST = /^([$£€¥₹] ?\d[\d.,]*) (\p{L}.{2,60})$/u;
const SUM_NAME = /^(?:total|amount|premium|price|cost|fee)$/i;
/** A caption names something, and says nothing of it. */
const VERB = /\b(?:will|is|are|was|were|has|have|can|may|must|shall|please|call|contact|see|visit|due|as)\b/;

/** The captions of a line with their values: "Name: value", once or several times, and "Total due $121.61". */
export function rowsIn(cell: Cell): Said[] {
  const fields = fieldsOf(cell);
  return fields.length > 0 ? fields : splitSums(cell);
}

/** "Previous results:  HbA1c 6.0  Haemoglobin 11.6" */
const OF_BEFORE = /^(?:previous|prior|last)\b.*:$/i;

/** The same of a line whose parts stand in columns. */
export function rowsOf(cells: readonly Cell[]): Said[] {
  const [first, ...others] = cells;
  if (first && OF_BEFORE.test(first.text))
    return rowsOf(others).map((row) => ({ ...row, caption: `${first.text} ${row.caption}` }));
  // "Mon 13 April  Summer term begins"
  const [event] = others;
  // The day becomes the value although it stands first. Left to the loop below it would be
  // dropped, as a value with no caption before it is passed over.
  if (first && event && others.length === 1 && isDay(first) && !isValue(event))
    return [rowOf([event], [first])];
  const rows: Said[] = [];
  let captions: Cell[] = [];
  let values: Cell[] = [];
  // Closes the pending run, peeling off pairs first: of three captions and a date, the first two
  // become a row and the third keeps the date. A single caption without a value gives no row.
  const finish = () => {
    // "Name  Mary Jones  Date of birth  01/02/1980"
    while (captions.length > 2 && captions.length % 2 === 1)
      rows.push(rowOf([captions.shift() as Cell], [captions.shift() as Cell]));
    if (values.length > 0 && captions.length > 0) rows.push(rowOf(captions, values));
    // Beside a caption may stand something else: "MARY JONES  Mileage  48,207".
    if (values.length > 0 && captions.length === 2) rows.push(rowOf(captions.slice(1), values));
    // Two cells of which neither looks like a value are read as caption and value, unless the
    // second ends in a colon and so waits for a value itself.
    if (values.length === 0 && captions.length === 2 && !captions[1]?.text.endsWith(':'))
      rows.push(rowOf(captions.slice(0, 1), captions.slice(1)));
    captions = [];
    values = [];
  };
  for (const [index, cell] of cells.entries()) {
    const next = cells[index + 1];
    const isCaptioned = captions.length > 0 && values.length === 0;
    // Form alone does not decide. Right after a caption with a colon any cell without one is its
    // value, and right after any caption so is a cell that begins with a sum, whatever words
    // follow.
    if (
      isValue(cell) ||
      (isCaptioned &&
        ((captions.at(-1)?.text.endsWith(':') && !cell.text.endsWith(':')) || /^[$£€]\d/.test(cell.text)))
    ) {
      if (captions.length > 0) values.push(cell);
      continue;
    }
    // A cell with a value to its right keeps a number at its own end as part of the caption, so
    // only fields with colons are looked for in it.
    const isCaption = next !== undefined && isValue(next) && !SUM_FIRST.test(cell.text);
    const fields = isCaption ? fieldsOf(cell) : rowsIn(cell);
    if (fields.length > 0) {
      const [field] = fields;
      const [before] = captions;
      // "Installment fee  Total: $8.00"
      if (field && before && fields.length === 1 && captions.length === 1 && SUM_NAME.test(field.caption)) {
        // Gives the caption "Installment fee" with "$8.00". Text and start reach back to the
        // earlier cell, while end stays that of the field.
        rows.push({
          ...field,
          caption: before.text,
          text: `${before.text} ${field.text}`,
          start: before.start,
        });
        captions = [];
        continue;
      }
      finish();
      rows.push(...fields);
    } else {
      if (values.length > 0) finish();
      captions.push(cell);
    }
  }
  finish();
  return rows;
}

function fieldsOf({ text, start, end }: Cell): Said[] {
  // "3. Annual rent: 45,000.00"
  const mark = /^\(?\d{1,2}[.)] +(?=\p{L})/u.exec(text)?.[0].length ?? 0;
  const cell = { text: text.slice(mark), start: start + mark, end };
  const starts = [...cell.text.matchAll(FIELD)].map(({ index }) => index);
  if (starts[0] !== 0) return [];
  // A field runs to the start of the next. "Admitted: 07-Sep-2020 Discharged: 08-Sep-2020" has
  // starts 0 and 22, so the first part is 21 characters once trimmed.
  return starts.flatMap((from, place) => {
    const part = cell.text.slice(from, starts[place + 1] ?? cell.text.length).trim();
    const colon = part.indexOf(':');
    // "Please note: this case may be released."
    if (part.endsWith('.') && isProse({ text: part.slice(colon) })) return [];
    const [caption, values] = [part.slice(0, colon), part.slice(colon + 1).trim()];
    const at = cell.start + from;
    return [{ text: part, start: at, end: at + part.length, form: 'row' as const, caption, values }];
  });
}

/** "3 September 2027 at 10:30" is one value. */
const isTime = (text: string): boolean =>
  /^(?:\d|\p{Lu})/u.test(text) &&
  !/\p{L}{2}/u.test(
    (valuesFor('date', text) ?? []).reduce((rest, one) => rest.replace(one, ''), text).replace(/\bat\b/, ''),
  );

const isDay = (cell: Cell): boolean => isValue(cell) && valuesFor('date', cell.text)?.length === 1;

function splitSums(cell: Cell): Said[] {
  const { text, start, end } = cell;
  if (isTime(text)) return [];
  // A caption with a verb gives no row, and one that reads as prose passes only beside a value
  // with two decimals.
  const row = (caption = '', values = ''): Said[] =>
    VERB.test(caption) || (isProse({ text: caption }) && !/[.,]\d\d\b/.test(values))
      ? []
      : [{ text, start, end, form: 'row', caption, values }];
  const [, sum, name] = SUM_FIRST.exec(text) ?? [];
  if (sum) return row(name, sum);
  // Tries the gaps from the left, so the longest ending that is a value as a whole wins.
  for (const { index } of text.matchAll(/(?<=\p{L}\S*) /gu)) {
    const values = text.slice(index + 1);
    if (isValue({ text: values })) return row(text.slice(0, index), values);
  }
  return [];
}

function rowOf(captions: readonly Cell[], values: readonly Cell[]): Said {
  // Sorted by position, the text keeps its printed order even where the value stands before its
  // caption.
  const all = [...captions, ...values].sort((one, other) => one.start - other.start);
  const textOf = (some: readonly Cell[]) => some.map(({ text }) => text).join(' ');
  return {
    text: textOf(all),
    start: all[0]?.start ?? 0,
    end: all.at(-1)?.end ?? 0,
    form: 'row',
    caption: textOf(captions).replace(/:$/, ''),
    values: textOf(values),
  };
}
