import { customOfSign } from '../financial-metadata/currency-signs.ts';
import { FIGURE, NO_CENTS, splitFigure, valueOfFigure } from '../financial-metadata/figures.ts';
import { PaperCurrency } from '../financial-metadata/paper-currency.ts';
import { ANY_SIGN } from '../financial-metadata/printed-signs.ts';
import type { Cell } from '../printed-names/page-layout.ts';
import { noteIn, type PageSigns, type Signs } from './page-signs.ts';
import type { PrintedValue } from './printed-value.ts';
import { withFigures, wordsOf } from './read-as.ts';

/** A sum with its sign: what the holder gets back is negative. */
export interface PrintedSum extends PrintedValue<number> {
  /** As it stands there, with what is printed of its currency. */
  readonly printed: string;
}

interface Figure {
  readonly cell: Cell;
  readonly start: number;
  readonly end: number;
  readonly printed: string;
  readonly value: number;
  readonly hasCurrency: boolean;
  readonly hasCents: boolean;
  /** The line speaks of a credit, so that the sign may be the other one. */
  readonly isTurned: boolean;
}

const MOST_SUMS = 300;
const MOST_PLACES = 6;
/** So many sums above one may add up to it. */
const MOST_ADDENDS = 14;
const CENT = 0.006;

const SUM = new RegExp(
  [
    String.raw`(?<![\p{L}\d.,/-])([-–−(]?\s?(?:(${ANY_SIGN})\.?)?\s?[-–−]?)`,
    // Of the letters that may touch a figure, only a currency's: "15.900Ft".
    String.raw`(${FIGURE})(?!\d|(?!(?:${ANY_SIGN})(?!\p{L}))\p{L}|[-/.]\d)(${NO_CENTS}(?!\d))?`,
    String.raw`(\s?(?:(${ANY_SIGN})(?!\p{L})|C[Rr]\b|-(?!\d)))?`,
  ].join(''),
  'gu',
);
/** A credit often has no sign ("£212.64 in credit"), and brackets are often none: then both compete. */
const CREDIT =
  /credit|refund|guthaben|erstatt|zur[uü]ck|rembours|avoir|reembols|abono|rimbors|terug|tegoed|retour|cr[eé]diteur|pay ?back|\breturn/i;

/** What plain captions make of the sums of a paper. */
export interface CaptionedSums {
  /** What is still to be paid. */
  readonly due: number | null;
  /** What the paper itself calls its amount. */
  readonly amount: number | null;
}

/** Every sum on a paper. */
export function readPrintedSums(page: PageSigns, named: CaptionedSums): PrintedSum[] {
  const currency = new PaperCurrency(page.text).ofFigures();
  const figures = page.rows.flat().flatMap((cell) => figuresOf(cell, currency));
  const money = figures.filter(({ hasCurrency, hasCents }) => hasCurrency || hasCents);
  const totals = totalsOf(money);
  const last = money.at(-1);
  const sizes = [...new Set(money.map(({ value }) => Math.abs(value)))].sort((one, other) => other - one);
  const sums = new Map<number, { printed: string; evidence: string; signs: Signs; times: number }>();
  for (const figure of [...figures, ...figures.flatMap((one) => turned(one, page))]) {
    const { cell, value, printed, hasCurrency, hasCents, isTurned } = figure;
    const thousandths = Math.round(1000 * value);
    let sum = sums.get(thousandths);
    if (!sum) {
      if (sums.size === MOST_SUMS) continue;
      sum = { printed, evidence: page.lineOf(cell), signs: new Map(), times: 0 };
      sums.set(thousandths, sum);
    }
    if (sum.times === MOST_PLACES) continue;
    sum.times += 1;
    const note = noteIn(sum.signs);
    const kind = `${hasCurrency ? 'currency' : ''}${hasCents ? 'cents' : ''}` || 'bare';
    const rank = sizes.indexOf(Math.abs(value));
    note(kind);
    note(`rank ${Math.min(rank, 6)}`);
    note(`rank ${Math.min(rank, 3)} ${page.topic}`);
    note(`digits ${Math.min(6, Math.floor(Math.log10(Math.abs(value) + 1)))}`);
    if (value < 0) note('negative');
    if (!isTurned && totals.has(figure)) note('total');
    if (isTurned) {
      note('turned');
      note(`turned ${value < 0 ? 'negative' : 'positive'}`);
      for (const word of wordsOf(page.lineOf(cell))) if (!/\d/.test(word)) note(`turned ${word}`);
    }
    if (value >= 1900 && value < 2100 && kind === 'bare') note('year');
    if (last?.cell === cell) note('last');
    if (money.length === 1) note('only');
    page.tellPlace(sum.signs, figure, kind);
  }
  return [...sums].map(([thousandths, { printed, evidence, signs, times }]) => {
    noteIn(signs)('any');
    for (const [name, sum] of Object.entries(named))
      if (sum !== null) noteIn(signs)(`is${sum === thousandths / 1000 ? '' : ' not'} ${name}`);
    noteIn(signs)('times', Math.log(times));
    return { value: thousandths / 1000, printed, evidence, signs };
  });
}

function figuresOf(cell: Cell, paperCurrency: string | null): Figure[] {
  return Array.from(withFigures(cell.text).matchAll(SUM), (match) => {
    const [printed, before = '', signBefore, figure = '', noCents, behind = '', signBehind] = match;
    const sign = signBefore ?? signBehind;
    // Whoever has two decimals prints no third: "12.500" is twelve thousand, unless it is in dinars.
    const form = { currency: customOfSign(sign ?? '', paperCurrency), commaBeforeCents: true };
    const parts = splitFigure(figure, form);
    const size = valueOfFigure(parts);
    const isNegative = /[-–−(]/.test(before) || /C[Rr]|-$/.test(behind);
    return {
      cell,
      start: match.index,
      end: match.index + printed.length,
      printed: printed.trim(),
      value: isNegative ? -size : size,
      // A word, as in "684 Euro", stands in sentences rather than in accounts.
      hasCurrency: sign !== undefined && !/\p{Ll}{3}/u.test(sign),
      hasCents: parts.rawFraction.length > 1 || noCents !== undefined,
      isTurned: false,
    };
  }).filter(({ value }) => value !== 0);
}

/** The same with the other sign, where that may be meant. A minus that touches its sum is never dropped, nor is "CR". */
function turned(figure: Figure, page: PageSigns): Figure[] {
  const { cell, value, printed } = figure;
  if (value < 0 && !/^(?:\(|[-–−]\s)/.test(printed)) return [];
  const lines = [cell.row - 1, cell.row, cell.row + 1].map((row) => page.lineOf({ ...cell, row })).join(' ');
  return value < 0 || CREDIT.test(lines) ? [{ ...figure, value: -value, isTurned: true }] : [];
}

/** The sums that those before them add up to. */
function totalsOf(money: readonly Figure[]): ReadonlySet<Figure> {
  const totals = new Set<Figure>();
  for (const [first, { value }] of money.entries()) {
    let whole = Math.abs(value);
    for (const [index, other] of money.slice(first + 1, first + MOST_ADDENDS).entries()) {
      if (index > 0 && Math.abs(Math.abs(other.value) - whole) < CENT) totals.add(other);
      whole += Math.abs(other.value);
    }
  }
  return totals;
}
