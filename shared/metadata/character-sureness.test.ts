/*
 * Checks how sure a value is, judged from the recognised words that print it, and when such words
 * are taken into account.
 */
import { expect, it } from 'vitest';
import { createSurenessOf, recognizedWordsOf } from './character-sureness.ts';

/** "word·90" is a word of which the recogniser is sure to 90 in 100. */
const recognize = (text: string) =>
  text.split(' ').map((word) => {
    const [read = '', confidence] = word.split('·');
    // A word without a mark counts as 95, so ERIKSSON gives 0.95.
    return { text: read, confidence: Number(confidence ?? 95) / 100 };
  });

/**
 * Anna appears at 60 and at 90, and the better reading sets the name's 0.9. The day in words takes
 * its weakest part, 0.8 from 2020, and the repeated date takes 0.65 over 0.4.
 */
const surenessOf = createSurenessOf(
  recognize(
    'ANNA·60 ERIKSSON Passport No:L898902C3·70 15·90 OCT·85 2020·80 Total RM·30 1,234.50·75 17/05/2018·40 again 17/05/2018·65 Anna·90 1234·91 5678·92',
  ),
);

it.each([
  ['the least sure word of a name, where it is read best', 'Anna Eriksson', 0.9],
  ['a number within a word', 'L898902C3', 0.7],
  ['a number in groups', '12345678', 0.91],
  ['a day in words', '2020-10-15', 0.8],
  ['a day that is printed twice', '2018-05-17', 0.65],
  ['an amount', 1234.5, 0.75],
  ['what is not printed', 'Residence Permit', null],
  ['an amount that is not printed', 99, null],
])('is that of %s', (_, value, expected) => {
  expect(surenessOf(value)).toBe(expected);
});

it('does not matter where a document has a text of its own', () => {
  // The same page is used twice, so the PDF text alone makes the difference.
  const page = { text: 'Hello', fragments: recognize('Hello·10') };
  const sources = { ocrPages: [page], qwenPages: [], nativeOcrTextAllowed: true, ocrFieldPairs: null };
  const rest = { layout: null, layoutAwareExtractionEnabled: false };
  expect(recognizedWordsOf({ ...sources, ...rest, pdfjsPages: [] })).toHaveLength(1);
  expect(recognizedWordsOf({ ...sources, ...rest, pdfjsPages: [{ text: 'Hello' }] })).toEqual([]);
});
