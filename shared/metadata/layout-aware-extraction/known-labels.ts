import { cleanBlockText } from '../../text/block-text.ts';
import { comparableText } from '../../text/text-forms.ts';
import {
  type FlexiblePhrase,
  findPhrase,
  flexiblePhrase,
  squeeze,
} from '../identifier-metadata/flexible-phrase.ts';
import { LAYOUT_IDENTIFIER_LABELS } from './identifier-caption-rules.ts';

const LONGEST_LABEL = 80;
const LONGEST_ABBREVIATION = 4;

const IDENTIFIER_PHRASES = LAYOUT_IDENTIFIER_LABELS.flatMap(({ phrases }) => phrases);

const OTHER_PHRASES = [
  'document title',
  'name of document',
  'provider',
  'issuer',
  'issued by',
  'authority',
  'name',
  'owner',
  'holder name',
  'applicant name',
  'account holder',
  'customer name',
  'patient name',
  'employee name',
  'student name',
  "father's / husband's name",
  "father's or husband's name",
  'father / husband name',
  "father's name",
  "mother's name",
  "spouse's name",
  "husband's name",
  "wife's name",
  'guardian name',
  'beneficiary name',
  'subscriber name',
  'cardholder name',
  'card holder name',
  'nominee name',
  'member name',
  'insured name',
  'policyholder name',
  'policy holder name',
  'candidate name',
  'passenger name',
  'traveller name',
  'traveler name',
  'depositor name',
  'consignee name',
  'buyer',
  'seller',
  'transferee',
  'transferor',
  'property description',
  'property address',
  'sold property situated',
  'address',
  'issue date',
  'expiry date',
  'registration date',
  'date of issue',
  'k y c',
  'kyc',
  'amount',
  'total',
  'currency',
].map(flexiblePhrase);

/** Every caption that the layout readers recognise. Where several fit, the first is taken. */
export const KNOWN_LABEL_PHRASES: readonly FlexiblePhrase[] = Object.freeze([
  ...IDENTIFIER_PHRASES,
  ...OTHER_PHRASES,
]);

/** Short names of numbers, such as "PAN", which also stand inside the names of people. */
const ABBREVIATIONS = new Set(
  IDENTIFIER_PHRASES.map(({ text }) => text).filter((text) => text.length <= LONGEST_ABBREVIATION),
);

/**
 * Whether a text reads as a known caption: it holds one, if only as a part of a word as in "Surname". Abbreviations
 * count as whole words, for "Kevin" and "Martin" are no captions.
 */
export function looksLikeLabel(value: unknown): boolean {
  const text = cleanBlockText(value);
  const normalized = comparableText(text);
  if (!normalized || normalized.length > LONGEST_LABEL) return false;
  const words = ` ${normalized} `;
  const squeezed = squeeze(text);
  return KNOWN_LABEL_PHRASES.some(
    (phrase) =>
      words.includes(ABBREVIATIONS.has(phrase.text) ? ` ${phrase.normalized} ` : phrase.normalized) ||
      findPhrase(phrase, text, squeezed) !== null,
  );
}
