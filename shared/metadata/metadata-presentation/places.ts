/*
 * Tells whether two rows name the same place, and ranks the captions such a place can have. Values
 * are reduced to the words that tell places apart, and those sets of words are compared. Two
 * generic captions can also make one place without a look at the values.
 */
import { textOf } from '../../text/text-forms.ts';
import { groupOf, labelPriority, normalizeComparableText, type PresentedRow } from './captions.ts';

const PLACE_CAPTION = /\b(?:address|location|place|premises|property)\b/;
const GENERIC_CAPTIONS = new Set([
  'address',
  'location',
  'primary location',
  'property location',
  'place',
  'premises',
]);
const PRIMARY_CAPTION = 'primary location';
/** Relatives, countries and postal codes tell no place from another. */
const NOT_TELLING = [
  /\b(?:d o|s o|w o|c o|daughter of|son of|wife of|care of)\b/g,
  /\b(?:united states of america|united states|usa|india)\b/g,
  /\b\d{5,6}\b/g,
];
const SMALL_WORDS = new Set(['of', 'the', 'and']);
const FEWEST_SHARED_WORDS = 3;
/**
 * With three or four words in the shorter address all must be shared, since 3 of 4 is only 0.75;
 * with five, one may differ, since 4 of 5 is 0.8.
 */
const SHARED_PART = 0.78;

const isPrimaryPlace = (caption: unknown): boolean => groupOf(caption)?.key === 'primaryLocation';

export const isPlaceCaption = (caption: unknown): boolean =>
  isPrimaryPlace(caption) || PLACE_CAPTION.test(normalizeComparableText(caption));

export const isGenericPlaceLabel = (caption: unknown): boolean =>
  isPrimaryPlace(caption) || GENERIC_CAPTIONS.has(normalizeComparableText(caption));

export function canonicalPlaceTokens(value: unknown): string[] {
  // The patterns run in turn on normalized text. The long country name stands before its shorter
  // form, or "america" would be left behind as a word.
  const text = NOT_TELLING.reduce((rest, words) => rest.replace(words, ' '), normalizeComparableText(value));
  return text.split(' ').filter((token) => token.length > 1 && !SMALL_WORDS.has(token));
}

/**
 * Sorting and dropping repeats makes the result independent of word order, so it can serve as part
 * of a key.
 */
export const canonicalPlaceValue = (value: unknown): string =>
  [...new Set(canonicalPlaceTokens(value))].sort((a, b) => (a < b ? -1 : 1)).join(' ');

/** Of the forms in which a row holds its place, the one that says most. */
export function placeComparisonValue(row: PresentedRow): string {
  const forms = [row.value, row.rawValue, row.canonicalValue, row.normalizedValue]
    .map((form) => textOf(form).trim())
    .filter(Boolean);
  // The number of telling words decides first and plain length only breaks a tie; a row with no
  // filled form gives an empty string.
  return (
    forms.sort(
      (a, b) => canonicalPlaceTokens(b).length - canonicalPlaceTokens(a).length || b.length - a.length,
    )[0] ?? ''
  );
}

/** Whether two addresses share nearly every word of the shorter one. */
export function areEquivalentPlaceValues(left: unknown, right: unknown): boolean {
  const [leftTokens, rightTokens] = [canonicalPlaceTokens(left), canonicalPlaceTokens(right)].map(
    (tokens) => new Set(tokens),
  );
  if (!leftTokens || !rightTokens) return false;
  const smaller = Math.min(leftTokens.size, rightTokens.size);
  // Very short addresses are never equal by this test, which also keeps the division below away
  // from zero.
  if (smaller < FEWEST_SHARED_WORDS) return false;
  const shared = [...leftTokens].filter((token) => rightTokens.has(token)).length;
  return shared / smaller >= SHARED_PART;
}

/** "Primary Location" and "Address" are one place on the screen, whatever they hold. */
export function areSamePlaceDisplayConcept(left: PresentedRow, right: PresentedRow): boolean {
  // One of the two must be exactly the primary caption: "Address" and "Premises" do not meet here
  // and need matching values.
  const captions = [left.label, right.label];
  return (
    captions.every((caption) => isPlaceCaption(caption) && isGenericPlaceLabel(caption)) &&
    captions.some((caption) => normalizeComparableText(caption) === PRIMARY_CAPTION)
  );
}

export function isSamePlace(left: PresentedRow, right: PresentedRow): boolean {
  return (
    areSamePlaceDisplayConcept(left, right) ||
    areEquivalentPlaceValues(placeComparisonValue(left), placeComparisonValue(right))
  );
}

/** Lower wins. */
export function locationLabelPriority(caption: unknown): number {
  if (isPrimaryPlace(caption)) return labelPriority(caption);
  const text = normalizeComparableText(caption);
  // "address" is tested first, so a caption with both words gets 1, not 0.
  if (/\baddress\b/.test(text)) return 1;
  return /\blocation\b/.test(text) ? 0 : 2;
}
