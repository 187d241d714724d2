import type { DateOrderGuess } from '../date-metadata/printed-dates.ts';
import { guessDateOrder } from '../heuristic-extraction/dates/numeric-date-order.ts';
import { readLastDays } from './read-last-days.ts';

/** How a paper that came on that day writes dates in figures. Where nobody can tell, its nearer last day must not be missed. */
export function settleDateOrder(text: string, cameOn: string, homeRegion: string | null): DateOrderGuess {
  const guess = guessDateOrder(text, homeRegion);
  if (guess.isSure) return guess;
  const other = guess.order === 'day-first' ? 'month-first' : 'day-first';
  const nextDay = (order: DateOrderGuess['order']) => {
    const { pay, ends } = readLastDays(text, cameOn, { order });
    return [pay, ends].flatMap((day) => (day && day.value >= cameOn ? day.value : [])).sort()[0];
  };
  const [next, otherNext] = [nextDay(guess.order), nextDay(other)];
  return otherNext && (!next || otherNext < next) ? { order: other, isSure: false } : guess;
}
