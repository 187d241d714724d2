import type { PrintedDate } from '../date-metadata/find-dates.ts';
import { dateSigns } from './date-signs.ts';
import { kindsOf } from './kinds-of-words.ts';
import { LENGTH_TABLE } from './learnt/lengths.ts';
import { createJudge, type LearntTable, wordsOf } from './learnt-signs.ts';
import { findLengths, type LengthOfTime } from './lengths-of-time.ts';
import { type DateInPlace, placeDates } from './surroundings.ts';

/**
 * What a length of time is: the `notice` that the reader must give before something ends, `within` which they must pay, how long their
 * contract `lasts`, or any other `span`.
 */
export const LENGTH_MEANINGS = ['notice', 'within', 'lasts', 'span'] as const;
type LengthMeaning = (typeof LENGTH_MEANINGS)[number];

export interface JudgedLength extends LengthOfTime {
  readonly place: DateInPlace;
  readonly shares: Readonly<Record<LengthMeaning, number>>;
}

/** Tells by the words around each length of time what it is. */
export type LengthJudge = (text: string, dates: readonly PrintedDate[]) => readonly JudgedLength[];

/** The lengths of time of a text, each between the words around it as a date would be. */
export function placeLengths(
  text: string,
  dates: readonly PrintedDate[],
): readonly { readonly length: LengthOfTime; readonly place: DateInPlace }[] {
  const lengths = findLengths(text).filter(
    ({ start, end }) => !dates.some((date) => start < date.end && date.start < end),
  );
  const all = [...dates, ...lengths.map(({ start, end }) => ({ value: '', start, end }))];
  const places = placeDates(
    text,
    all.sort((one, other) => one.start - other.start),
  );
  const byStart = new Map(places.map((place) => [place.start, place]));
  return lengths.flatMap((length) => {
    const place = byStart.get(length.start);
    return place ? { length, place } : [];
  });
}

/** "Notice: {D}", "mit einer Frist von {D}" */
const NOTICE_BEFORE = /(?:notice|frist|préavis|preaviso|preavviso|opzegtermijn)(?!\p{L})[^.,;\d]{0,15}$/iu;
/** "{D} notice", "{D} before", "{D} im Voraus", "con {D} de antelación" */
const NOTICE_BEHIND =
  /^[^.,;\d]{0,25}(?<!\p{L})(?:notice|before(?:hand)?|prior|(?:in )?advance|ahead|vor(?:her)?|zuvor|voraus|(?:er)?v[oó][oó]r|vooraf|voordien|tevoren|avant|(?:à l['’]|d['’])avance|auparavant|antelación|anticipación|antes|prima|anticipo)(?!\p{L})/iu;
/** "We may end it", "Le bailleur peut" */
const OTHER_SIDE =
  /(?<!\p{L})(?:we|(?:the )?(?:landlord|insurer|company|owner|club|school)|wir|vermieter|versicherer|nous|bailleu\p{L}+|assureur|nosotros|arrendador\p{L}*|aseguradora|noi|locatore|assicurator\p{L}+|wij|verhuurder|verzekeraar)(?!\p{L})[^.;]*$/iu;

/** Its surroundings as those of a date, and whether it is notice by its form. */
export function lengthSigns(
  { unit }: LengthOfTime,
  { surroundings, following }: DateInPlace,
): ReadonlySet<string> {
  const signs = dateSigns(surroundings, following).add(`unit:${unit}`);
  const [before = '', behind = ''] = surroundings.split('{D}');
  const [clause = ''] = before.split(/[.;⏎]/).slice(-1);
  const isNotice = NOTICE_BEFORE.test(before) || NOTICE_BEHIND.test(behind);
  const side = OTHER_SIDE.test(clause) ? 'theirs' : 'ours';
  const kinds = new Set(kindsOf(wordsOf(surroundings)));
  const isEnding = ['cancel', 'leave', 'notice'].some((kind) => kinds.has(kind));
  const isRenewed = ['renew', 'goeson', 'itself', 'unless'].some((kind) => kinds.has(kind));
  return signs.add(`form:${isNotice} ${isEnding} ${isRenewed}`).add(`form:${isNotice} ${side}`);
}

export function createLengthJudge(table: LearntTable): LengthJudge {
  const judge = createJudge(table, LENGTH_MEANINGS.length);
  return (text, dates) =>
    placeLengths(text, dates).map(({ length, place }) => {
      const shares = judge(lengthSigns(length, place));
      const byMeaning = LENGTH_MEANINGS.map((meaning, at) => [meaning, shares[at] ?? 0]);
      return { ...length, place, shares: Object.fromEntries(byMeaning) as JudgedLength['shares'] };
    });
}

export const judgeLengths: LengthJudge = createLengthJudge(LENGTH_TABLE);
