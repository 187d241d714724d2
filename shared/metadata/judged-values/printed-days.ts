import { DATE_ROLES } from '../date-metadata/date-roles.ts';
import type { DateSignals } from '../date-metadata/date-signals.ts';
import { findDates } from '../date-metadata/find-dates.ts';
import type { DateOrder } from '../date-metadata/printed-dates.ts';
import type { Cell } from '../printed-names/page-layout.ts';
import { noteIn, type PageSigns, type Signs } from './page-signs.ts';
import type { PrintedValue } from './printed-value.ts';
import { shapeOf, withFigures } from './read-as.ts';

/** A day as an ISO date. */
export type PrintedDay = PrintedValue;

interface Found {
  readonly cell: Cell;
  readonly value: string;
  readonly start: number;
  readonly end: number;
  /** The order of day and month that makes it this day, where another makes it another. */
  readonly order: DateOrder;
}

const MOST_PLACES = 6;

/** Every day on a paper, which writes them in this order as it seems. Where one may be read in two ways both compete. */
export function readPrintedDays(
  page: PageSigns,
  dates: DateSignals,
  today: string,
  order: DateOrder,
): PrintedDay[] {
  const found = page.rows.flat().flatMap(daysOf);
  const days = [...new Set(found.map(({ value }) => value))].sort();
  const lastYear = yearOf(days.findLast((day) => day <= today) ?? '');
  const printed = new Map<string, { evidence: string; signs: Signs; times: number }>();
  for (const day of found) {
    const { cell, value, start, end } = day;
    const known = printed.get(value) ?? { evidence: page.lineOf(cell), signs: new Map(), times: 0 };
    printed.set(value, known);
    if (known.times === MOST_PLACES) continue;
    known.times += 1;
    const note = noteIn(known.signs);
    if (day.order) {
      note(`may be ${day.order}`);
      note(day.order === order ? 'in order of paper' : 'in other order');
    }
    note(`form ${shapeOf(cell.text.slice(start, end))}`);
    note(`alone ${end - start >= page.lineOf(cell).length - 2}`);
    page.tellPlace(known.signs, day, page.isLetter ? 'letter' : 'form');
  }
  return [...printed].map(([value, { evidence, signs, times }]) => {
    const note = noteIn(signs);
    const rank = days.indexOf(value);
    const roles = DATE_ROLES.filter((role) => dates[role] === value);
    note('any');
    note('times', Math.log(times));
    note(
      `is ${days.length === 1 ? 'only' : rank === 0 ? 'first' : rank === days.length - 1 ? 'last' : 'inner'}`,
    );
    note(`years back ${Math.min(5, Math.max(-2, lastYear - yearOf(value)))}`);
    if (value > today) note('to come');
    // What the captions of dates make of it.
    for (const role of roles.length > 0 ? roles : ['no role']) note(`role ${role}`);
    return { value, evidence, signs };
  });
}

function yearOf(day: string): number {
  return Number(day.slice(0, 4));
}

function daysOf(cell: Cell): readonly Found[] {
  const text = withFigures(cell.text);
  const inOrder = (order: DateOrder): Found[] =>
    findDates(text, order).map((day) => ({ ...day, cell, order }));
  const monthFirst = inOrder('month-first');
  return inOrder('day-first').flatMap((day): Found[] => {
    const other = monthFirst.find(({ start }) => start === day.start);
    return other && other.value !== day.value ? [day, other] : [{ ...day, order: '' }];
  });
}
