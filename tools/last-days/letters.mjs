import { readdirSync, readFileSync } from 'node:fs';
import { readCorpus } from '../names/known-papers.mjs';
import { loadModule } from '../names/load-module.mjs';

const HERE = new URL('.', import.meta.url);
const MARKED = /\[(\w+)\|([^\]]*)\]/g;
/** A long contract teaches no more than a short one. */
const MOST_DATES = 25;
/** "The end of January" and "05/2027" stand in too few letters to learn from: they are judged as any other day. */
const DAY_IN_FIGURES = /(?<!\d)\d{1,2}(?!\d| ?\/ ?\d{4}$)/;
const SPEAKS_OF_PAYING = /\b(?:due|pay|payable)\b/i;
/** On that day the letters without a date of their own came. */
export const CAME_ON = '2027-01-10';

const { findLetterDates } = await loadModule('shared/metadata/last-days/letter-dates.ts');
const { measureForm } = await loadModule('shared/metadata/last-days/judge-dates.ts');
const { LENGTH_MEANINGS, placeLengths } = await loadModule('shared/metadata/last-days/judge-lengths.ts');
const { sentencesOf } = await loadModule('shared/metadata/last-days/judge-lines.ts');
const { placeDates } = await loadModule('shared/metadata/last-days/surroundings.ts');
const { foldNextLineDateValues } = await loadModule('shared/metadata/date-metadata/date-folding.ts');
const { inferNumericDateOrder } = await loadModule(
  'shared/metadata/heuristic-extraction/dates/numeric-date-order.ts',
);

/** Dates with what stands around them: "meaning, tab, words {D} words". */
export function readDatesInContext() {
  return readFileSync(new URL('dates.tsv', HERE), 'utf8')
    .trim()
    .split('\n')
    .map((line) => {
      const [meaning, surroundings] = line.split('\t');
      return { meaning, surroundings };
    });
}

/** Single lines of bills, written as "language|meaning|line". */
export function readLines(folder = 'lines/') {
  return readdirSync(new URL(folder, HERE))
    .sort()
    .flatMap((file) =>
      readFileSync(new URL(folder + file, HERE), 'utf8')
        .trim()
        .split('\n')
        .map((line) => {
          const [language, meaning, ...text] = line.split('|');
          return { language, meaning, text: text.join('|'), author: file.split('-')[0] };
        }),
    );
}

/** The letters of a folder with their dates as the application finds them, and what each of these truly means. */
export function readLetters(folder = 'letters/') {
  return readdirSync(new URL(folder, HERE))
    .sort()
    .flatMap((file) =>
      readFileSync(new URL(folder + file, HERE), 'utf8')
        .split(/^=== /m)
        .slice(1),
    )
    .map(readLetter);
}

function readLetter(section) {
  const [head] = section.split('\n', 1);
  const marked = section.slice(head.length).trim();
  const truths = [];
  let text = '';
  let last = 0;
  for (const { 0: whole, 1: meaning, 2: date, index } of marked.matchAll(MARKED)) {
    text += marked.slice(last, index);
    truths.push({ meaning, start: text.length, end: text.length + date.length });
    text += date;
    last = index + whole.length;
  }
  text += marked.slice(last);
  const truthOf = (place) => truths.find(({ start, end }) => start < place.end && place.start < end)?.meaning;
  const found = findInPlace(text);
  const dates = found.flatMap((date) => {
    const meaning = truthOf(date);
    return meaning && !LENGTH_MEANINGS.includes(meaning) ? [{ ...date, meaning }] : [];
  });
  const lengths = placeLengths(text, found).flatMap(({ length, place }) => {
    const meaning = truthOf(length);
    return LENGTH_MEANINGS.includes(meaning) ? [{ length, place, meaning }] : [];
  });
  const wish = head.split(' | ')[1].trim();
  return { wish, text, dates, lengths, lines: readLinesOfLetter(marked, wish), author: head.split('-')[0] };
}

/** What those that name a day say of the money. Where it is owed, the others say nothing else. */
function readLinesOfLetter(marked, wish) {
  return sentencesOf(marked).flatMap((line) => {
    const isTaken = line.includes('[taken|') && !line.includes('[pay|');
    const meaning = isTaken ? 'taken' : wish === 'pay' ? 'other' : null;
    return meaning ? [{ meaning, text: line.replace(MARKED, '$2') }] : [];
  });
}

/** The papers of the corpus. What no truth names asks for nothing. */
export function readPapers() {
  return readCorpus().map(({ text, subtypes, due, expires }) => {
    const meaningOf = ({ value, surroundings }) => {
      if (due?.includes(value)) return 'pay';
      if (expires.includes(value)) return 'ends';
      return due || !SPEAKS_OF_PAYING.test(surroundings) ? 'none' : null;
    };
    const folded = foldNextLineDateValues(text);
    const dates = findInPlace(folded)
      .map((date) => ({ ...date, meaning: meaningOf(date) }))
      .filter(({ meaning }) => meaning);
    const isKnown = (meaning) => dates.some((date) => date.meaning === meaning);
    return {
      text: folded,
      wish: isKnown('pay') ? 'pay' : isKnown('ends') ? 'ends' : wishOf(subtypes[0] ?? ''),
      dates: [
        ...dates.filter(({ meaning }) => meaning !== 'none'),
        ...dates.filter(({ meaning }) => meaning === 'none'),
      ].slice(0, MOST_DATES),
    };
  });
}

function findInPlace(text) {
  const printed = findLetterDates(text, inferNumericDateOrder(text), CAME_ON);
  const numbered = printed.filter(({ start, end }) => DAY_IN_FIGURES.test(text.slice(start, end)));
  return placeDates(text, numbered).map((date, index) => ({ ...date, form: measureForm(date, index) }));
}

function wishOf(kind) {
  if (/payslip|pay stub|salary/i.test(kind)) return 'gets';
  return /receipt/i.test(kind) ? 'paid' : 'other';
}
