import { loadModule } from '../names/load-module.mjs';
import { toTable } from './learnt-table.mjs';
import { readDatesInContext, readLetters, readPapers } from './letters.mjs';
import { createRegression } from './regression.mjs';

const { DATE_MEANINGS, dateSigns } = await loadModule('shared/metadata/last-days/date-signs.ts');
const { LETTER_WISHES, letterSigns } = await loadModule('shared/metadata/last-days/letter-signs.ts');

export const FOLDS = [0, 1, 2, 3, 4];
/** Neighbours in the list are often twins: they stay together. */
const KEPT_TOGETHER = 20;

const foldOf = (index) => Math.floor(index / KEPT_TOGETHER) % FOLDS.length;

/** All that is learnt from, with the signs that it has today: letters and papers, their dates, and single dates. */
export function readExamples() {
  const letters = [...readLetters(), ...readPapers()].map((letter, index) => ({
    ...letter,
    fold: foldOf(index),
    signs: [...letterSigns(letter.text)],
    truth: LETTER_WISHES.indexOf(letter.wish),
  }));
  const datesOfLetters = letters.flatMap((letter) =>
    letter.dates.map((date) => ({ ...describe(date), letter, fold: letter.fold, form: date.form })),
  );
  const singleDates = readDatesInContext().map((date, index) => ({ ...describe(date), fold: foldOf(index) }));
  return { letters, datesOfLetters, singleDates };
}

function describe({ surroundings, following, meaning }) {
  return { signs: [...dateSigns(surroundings, following)], truth: DATE_MEANINGS.indexOf(meaning) };
}

/** Learns the tables of dates and of letters from some of the examples, and notes in each of the others what they say of it. */
export function createLearner({ letters, datesOfLetters, singleDates }) {
  const ofDates = createRegression([...singleDates, ...datesOfLetters], DATE_MEANINGS.length);
  const ofLetters = createRegression(letters, LETTER_WISHES.length);
  return (isUsed = () => true) => ({
    DATE_TABLE: toTable(ofDates.learn(isUsed)),
    LETTER_TABLE: toTable(ofLetters.learn(isUsed)),
  });
}
