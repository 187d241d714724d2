import type { RangePredicate } from '../search-plan.ts';
import { MONTHS } from './calendar-names.ts';

/** How papers name a period: the month in which it lies, or the whole year; empty for any other. */
export function nameOfPeriod({ from, to }: Pick<RangePredicate, 'from' | 'to'>): string {
  if (!from || !to || from.slice(0, 4) !== to.slice(0, 4)) return '';
  const year = from.slice(0, 4);
  if (from.slice(0, 7) === to.slice(0, 7)) return `${MONTHS[Number(from.slice(5, 7)) - 1]} ${year}`;
  return from.endsWith('-01-01') && to.endsWith('-12-31') ? year : '';
}
