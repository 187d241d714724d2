import { addDaysIso } from '../../expiry/expiry-policy.ts';
import { foldNextLineDateValues } from '../date-metadata/date-folding.ts';
import type { DateOrder } from '../date-metadata/printed-dates.ts';
import { parseAmount, readLineAmounts } from '../financial-metadata/amount-tokens.ts';
import { inferNumericDateOrder } from '../heuristic-extraction/dates/numeric-date-order.ts';
import { isRow, type JudgedDate } from './judge-dates.ts';
import { isPayment, judgeLetter, likelihoodOf, SURE, toLastDay, wordsBefore } from './read-last-days.ts';
import { readSumToPay } from './sum-to-pay.ts';

/** One of the days by which a paper wants a part of its money. */
export interface PlannedPart {
  /** An ISO date. */
  readonly day: string;
  /** The sentences around it, with the day in ISO form. */
  readonly evidence: string;
  /** What is to be paid by then, where the paper says it beside the day. */
  readonly sum: number | null;
}

/** Between others like it, a day that is merely perhaps one to pay is a part as well. */
const PERHAPS = 0.1;
/** A day that follows sooner is one of grace. */
const SHORTEST_STEP = 7;
/** Half a year. What follows later is the last part of those that are not told one by one, or the bill of another year. */
const LONGEST_STEP = 190;
/** The first part often has the odd pennies, and the last one is what is left. What is dearer is paid by those who are late. */
const LEAST_OF_PART = 0.9;
const MOST_OF_PART = 1.005;
/** In the line of a day by which something costs less: the next one is that of the full price. */
const COSTS_LESS =
  /(?<!\p{L})(?:discount(?:ed)?|reduced|skonto|rabatt|escompte|remise|sconto|descuento|korting|(?:\d ?%|\p{Sc} ?\d[\d.,]*) off)(?!\p{L})/iu;
/** A paper that asks for money does so on its first pages, and whoever marks it as paid waits for this. */
const SEARCHED_LENGTH = 40_000;

/**
 * The parts in which a paper that came on that day is paid, from the one of the given day on; none where that is no day of a
 * plan. The last one must surely be to pay, and the words of each, its sum or its place in a list those of an earlier part.
 */
export function readPaymentPlan(text: string, firstDay: string, cameOn: string): readonly PlannedPart[] {
  const folded = foldNextLineDateValues(text.slice(0, SEARCHED_LENGTH));
  const likelier = inferNumericDateOrder(folded);
  const other: DateOrder = likelier === 'day-first' ? 'month-first' : 'day-first';
  const judged = judgeLetter(folded, cameOn, likelier);
  const plan = findPlan(judged, firstDay, folded);
  if (plan.length > 1) return plan;
  // In the wrong order the given day is no date of the paper, or the next ones follow too soon. What names it in either is no
  // later one.
  const named = new Set(judged.filter(({ value }) => value === firstDay).map(({ start }) => start));
  const otherwise = judgeLetter(folded, cameOn, other).filter(
    ({ value, start }) => value === firstDay || !named.has(start),
  );
  const otherPlan = findPlan(otherwise, firstDay, folded);
  return otherPlan.length > 1 ? otherPlan : [];
}

/** A date with what others are compared by, which is found once: a long list has hundreds. */
interface PerhapsPart extends JudgedDate {
  readonly sum: number | null;
  readonly caption: string;
  readonly isInList: boolean;
  /** The first and the last day on which the next part may be due. */
  readonly nextFrom: string;
  readonly nextUntil: string;
}

const toPerhapsPart = (date: JudgedDate): PerhapsPart => ({
  ...date,
  sum: sumOf(date),
  caption: captionOf(date),
  isInList: isRow(date),
  nextFrom: addDaysIso(date.value, SHORTEST_STEP) ?? '',
  nextUntil: addDaysIso(date.value, LONGEST_STEP) ?? '',
});

function findPlan(dates: readonly JudgedDate[], firstDay: string, text: string): readonly PlannedPart[] {
  const first = dates.filter(({ value }) => value === firstDay).map(toPerhapsPart);
  if (first.some((date) => COSTS_LESS.test(lineOf(date)))) return [];
  const later = dates
    .filter((date) => date.value > firstDay && isPayment(date) && likelihoodOf(date) >= PERHAPS)
    .sort((one, next) => (one.value < next.value ? -1 : Number(one.value > next.value)))
    .map(toPerhapsPart);
  let sums: ReadonlySet<string | undefined> | undefined;
  const printedSums = () => (sums ??= sumsIn(text));
  const parts = later.reduce((plan, date) => {
    const last = plan.at(-1);
    const isNext = last && (date.value === last.value || date.value >= last.nextFrom);
    const isAlike = () => !isForLate(date, plan) && plan.some((part) => isOfSamePlan(part, date));
    const isPart = () => isAlike() || isBalance(date, plan, printedSums);
    return isNext && isPart() ? [...plan, date] : plan;
  }, first);
  // The parts of a plan mean the same: where one is surely to be paid, so are those before it.
  const lastSure = parts.findLastIndex((date) => sharesToPay(date) >= SURE);
  const days = [...new Set(parts.slice(0, lastSure + 1).map(({ value }) => value))];
  return days.map((day) => toPart(parts.filter(({ value }) => value === day)));
}

/** A bare row of a list doesn't tell whether its money is taken or has to be paid: that says the part before it. */
const sharesToPay = (date: JudgedDate): number => likelihoodOf(date) - (isRow(date) ? 0 : date.shares.taken);

/** Two sums of which the second is dearer are no plan yet; the last part of a longer one may have what is left. */
function isForLate({ sum }: PerhapsPart, plan: readonly PerhapsPart[]): boolean {
  if (plan[0]?.value !== plan.at(-1)?.value) return false;
  const sums = plan.flatMap((part) => part.sum ?? []);
  return sum !== null && sums.length > 0 && sum > Math.max(...sums) * MOST_OF_PART;
}

function isOfSamePlan(part: PerhapsPart, later: PerhapsPart): boolean {
  if (later.value > part.nextUntil) return false;
  const [sum, next] = [part.sum, later.sum];
  const isSameSum =
    sum !== null && next !== null && next >= sum * LEAST_OF_PART && next <= sum * MOST_OF_PART;
  const isSameCaption = part.caption !== '' && part.caption === later.caption;
  return isSameSum || (part.isInList && later.isInList) || isSameCaption;
}

const sumsIn = (text: string): ReadonlySet<string | undefined> =>
  new Set(
    text
      .split('\n')
      .flatMap((line) => readLineAmounts(line))
      .map(({ rawWhole, rawFraction }) => parseAmount(rawWhole, rawFraction)?.toFixed(2)),
  );

/** What is left once a deposit is paid: the paper prints the two sums, and what they come to. */
function isBalance(
  date: PerhapsPart,
  [deposit, ...others]: readonly PerhapsPart[],
  printedSums: () => ReadonlySet<string | undefined>,
): boolean {
  const [paid, left] = [deposit?.sum, date.sum];
  if (!paid || !left || left < paid || others.some(({ value }) => value !== deposit?.value)) return false;
  return printedSums().has((paid + left).toFixed(2));
}

/** A paper may name the day of a part more than once. */
function toPart(mentions: readonly PerhapsPart[]): PlannedPart {
  const [first] = mentions;
  const telling = mentions.find(({ sum }) => sum !== null) ?? first;
  if (!telling) throw new Error('A part without a day.');
  const { value: day, evidence } = toLastDay(telling, likelihoodOf(telling));
  return { day, evidence, sum: telling.sum };
}

function sumOf(date: JudgedDate): number | null {
  const sum = readSumToPay(toLastDay(date, likelihoodOf(date)));
  return sum?.isBeside ? sum.value : null;
}

const lineOf = ({ surroundings }: JudgedDate): string =>
  surroundings.split('⏎').find((line) => line.includes('{D}')) ?? '';

/** The words right before the date, in its own line: "2nd part by" says the same as "3rd part by". */
const captionOf = (date: JudgedDate): string =>
  (
    wordsBefore(date)
      .split(/⏎|\{X\}|[.!?]\s/)
      .at(-1)
      ?.match(/\p{L}{3,}/gu) ?? []
  )
    .join(' ')
    .toLowerCase();
