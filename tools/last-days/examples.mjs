import { loadModule } from '../names/load-module.mjs';
import { toTable } from './learnt-table.mjs';
import { readDatesInContext, readLetters, readLines, readPapers } from './letters.mjs';
import { createRegression } from './regression.mjs';

const { DATE_MEANINGS, dateSigns } = await loadModule('shared/metadata/last-days/date-signs.ts');
const { LENGTH_MEANINGS, lengthSigns } = await loadModule('shared/metadata/last-days/judge-lengths.ts');
const { LINE_MEANINGS, lineSigns } = await loadModule('shared/metadata/last-days/judge-lines.ts');
const { LETTER_WISHES, letterSigns } = await loadModule('shared/metadata/last-days/letter-signs.ts');

export const FOLDS = [0, 1, 2, 3, 4];
/** Neighbours in the list are often twins: they stay together. */
const KEPT_TOGETHER = 20;

const foldOf = (index) => Math.floor(index / KEPT_TOGETHER) % FOLDS.length;

/** Those of the letters are many more. */
const WEIGHT_OF_LINES = 4;

/** How the names in `letters/known-cases.txt` begin, and that of `lines/known-cases.txt` itself. */
const ONCE_MISREAD = 'known';

const authors = [];
/** What one author's letters teach of the others by the same says little of a stranger's. */
function foldOfAuthor(author) {
  if (!authors.includes(author)) authors.push(author);
  return authors.indexOf(author) % FOLDS.length;
}

/** All that is learnt from, with the signs that it has today: letters and papers, their dates, and single dates. */
export function readExamples() {
  const letters = [...readLetters().flatMap(weigh), ...readPapers()].map((letter, index) => ({
    ...letter,
    fold: letter.author ? foldOfAuthor(letter.author) : foldOf(index),
    signs: [...letterSigns(letter.text)],
    truth: LETTER_WISHES.indexOf(letter.wish),
  }));
  const datesOfLetters = letters.flatMap((letter) =>
    letter.dates.map((date) => ({ ...describe(date), letter, fold: letter.fold, form: date.form })),
  );
  const singleDates = readDatesInContext().map((date, index) => ({ ...describe(date), fold: foldOf(index) }));
  const lengths = letters.flatMap((letter) =>
    (letter.lengths ?? []).map(({ length, place, meaning }) => ({
      signs: [...lengthSigns(length, place)],
      truth: LENGTH_MEANINGS.indexOf(meaning),
      fold: letter.fold,
    })),
  );
  const written = readLines().flatMap(weigh);
  const lines = [
    ...Array.from({ length: WEIGHT_OF_LINES }, () => written).flat(),
    ...letters.flatMap((letter) => letter.lines ?? []),
  ].map(describeLine);
  return { letters, datesOfLetters, singleDates, lengths, lines };
}

export const describeLine = ({ text, meaning }) => ({
  signs: [...lineSigns(text)],
  truth: LINE_MEANINGS.indexOf(meaning),
});

/** What was once misread counts more, so that it stays right whatever is learnt besides. */
const weigh = (one) => (one.author === ONCE_MISREAD ? [one, one, one] : one);

function describe({ surroundings, following, meaning }) {
  return { signs: [...dateSigns(surroundings, following)], truth: DATE_MEANINGS.indexOf(meaning) };
}

/** Learns the tables of dates and of letters from some of the examples, and notes in each of the others what they say of it. */
export function createLearner({ letters, datesOfLetters, singleDates, lengths }) {
  const ofDates = createRegression([...singleDates, ...datesOfLetters], DATE_MEANINGS.length);
  const ofLetters = createRegression(letters, LETTER_WISHES.length);
  const ofLengths = createRegression(lengths, LENGTH_MEANINGS.length);
  return (isUsed = () => true) => ({
    DATE_TABLE: toTable(ofDates.learn(isUsed)),
    LETTER_TABLE: toTable(ofLetters.learn(isUsed)),
    LENGTH_TABLE: toTable(ofLengths.learn(isUsed)),
  });
}

/** The table of what lines of a bill say of the money. */
export const learnLines = ({ lines }) =>
  toTable(createRegression(lines, LINE_MEANINGS.length).learn(() => true));
