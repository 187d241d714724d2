import { senseOf } from './caption-senses.ts';
import { type Cell, lineOf, plainWords, type Rows } from './page-layout.ts';

/** What a caption asks for; null where the line is none. */
type Asked = 'day' | 'figure' | 'name' | null;

const LONGEST_CAPTION = 48;
const MOST_CAPTIONS = 14;
const LEAST_FIT = 1.5;
const DAY =
  /^(?:date|datum|day|birth|dob|tag|fecha|data|tanggal|tarikh|until|check|age|joined|valid|expiry)$/;
const FIGURE =
  /^(?:no|nr|number|id|ref|reference|amount|total|betrag|montant|importe|phone|tel|mobile|account|code|sum|rent|fee|price|nights|rate|deposit|premium|value|cost|policy|iban|konto|nummer|numero)$/;
const PRINTED_DAY = /\d{1,4}[/.\-\s]\s?(?:\d{1,2}|\p{L}{3,9}\.?)[/.\-\s,]+\d{2,4}|\d{4}/u;

/**
 * The captions of forms whose columns a recogniser set one below the other: "Patient / Attendant / Ward", and then the
 * three values in the same order, or the values first. For the row of each value the row of its caption.
 */
export function alignStackedCaptions(rows: Rows): ReadonlyMap<number, number> {
  const asked = rows.map(askedIn);
  const captions = new Map<number, number>();
  for (const areValuesBelow of [true, false]) {
    for (let second = 2; second < rows.length; second += 1) {
      const pairsOf = (count: number) =>
        Array.from({ length: count }, (_, index) => {
          const [above, below] = [second - count + index, second + index];
          return areValuesBelow ? { caption: above, value: below } : { caption: below, value: above };
        });
      let [best, size] = [0, 0];
      for (let count = 2; count <= Math.min(MOST_CAPTIONS, second, rows.length - second); count += 1) {
        if (!asked[areValuesBelow ? second - count : second + count - 1]) break;
        const fit = pairsOf(count).reduce(
          (sum, { caption, value }) =>
            sum + fitOf(asked[caption] ?? null, asked[value] ?? null, lineOf(rows[value])),
          -1,
        );
        if (fit > best) [best, size] = [fit, count];
      }
      if (best < LEAST_FIT) continue;
      for (const { caption, value } of pairsOf(size)) if (!captions.has(value)) captions.set(value, caption);
    }
  }
  return captions;
}

function askedIn(row: readonly Cell[]): Asked {
  const [{ text }, other] = row as [Cell, Cell?];
  if (other || text.length > LONGEST_CAPTION || /\d{2}|[.!,]$/.test(text)) return null;
  const words = plainWords(text);
  const isName = words.some((word) => senseOf(word) === 'name');
  if (!isName && words.some((word) => DAY.test(word))) return 'day';
  if (!isName && words.some((word) => FIGURE.test(word))) return 'figure';
  return words.some((word) => senseOf(word)) ? 'name' : null;
}

/** How well the value answers what the caption asks for. */
function fitOf(caption: Asked, value: Asked, text: string): number {
  if (!caption) return -2;
  const isFigure = /\d/.test(text);
  if (caption === 'day') return PRINTED_DAY.test(text) ? 1.5 : isFigure ? 0 : -1.5;
  if (caption === 'figure') return isFigure ? 1 : -1;
  if (isFigure) return -1.5;
  return value === null && /^\W*\p{Lu}/u.test(text) ? 1 : -0.5;
}
