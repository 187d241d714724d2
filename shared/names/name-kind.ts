import { wholeText, wholeWords } from '../text/word-patterns.ts';
import { DOCUMENT_NOUN_PATTERN } from './paper-words.ts';
import {
  AUTHORITY_WORDS,
  CAPTION_WORDS,
  COMPANY_WORDS,
  DESK_WORDS,
  FORM_WORDS,
  HEADING_WORDS,
  INSTITUTION_WORDS,
  LEGAL_FORMS,
  OPENINGS_OF_BODIES,
  PAPER_WORDS,
  PLACE_WORDS,
  PRODUCT_WORDS,
  SHORT_LEGAL_FORMS,
  SHORT_PAPER_WORDS,
  TRADE_WORDS,
  WORDS_OF_NAMES,
} from './vocabulary.ts';

/** The form in which a company is registered, with its full stop. */
export const LEGAL_FORM = new RegExp(String.raw`\b(?:${LEGAL_FORMS.join('|')})\b\.?`, 'i');
const SHORT_LEGAL_FORM = new RegExp(String.raw`\s(?:${SHORT_LEGAL_FORMS.join('|')})\.?$`);

const BODY = wholeWords(...COMPANY_WORDS, ...INSTITUTION_WORDS, ...AUTHORITY_WORDS);
const NO_PERSON = wholeText(
  ...OPENINGS_OF_BODIES,
  ...CAPTION_WORDS,
  ...SHORT_PAPER_WORDS,
  ...DESK_WORDS,
  ...PLACE_WORDS,
  ...TRADE_WORDS,
);
const OF_NAMES = wholeText(...WORDS_OF_NAMES);
/** Nothing in these says whose paper it is: they head everybody's. */
const SAYS_NOTHING = wholeText(
  ...CAPTION_WORDS,
  ...HEADING_WORDS,
  ...PAPER_WORDS,
  ...SHORT_PAPER_WORDS,
  ...FORM_WORDS,
  ...PRODUCT_WORDS,
  ...COMPANY_WORDS,
  'to|by|from|for|in|on|at|with|&|[a-z]|\\d+',
);

/** Whether the text ends in the form of a registered company, or holds one that can be nothing else. */
export function hasLegalForm(text: string): boolean {
  return LEGAL_FORM.test(text) || SHORT_LEGAL_FORM.test(text);
}

/** Whether the text holds a word by which companies and offices are called, and no person. */
export function holdsBodyWord(text: string): boolean {
  return BODY.test(text) || hasLegalForm(text);
}

/** Whether the text names a paper: "Criminal Records Office" is an office, and "Certificate of Trust" is none. */
export function namesPaper(text: string): boolean {
  const words = text.split(' ');
  return DOCUMENT_NOUN_PATTERN.test(endsInBodyWord(text) ? (words[0] ?? '') : text);
}

/** Whether the text ends as the names of companies and offices do. */
export function endsInBodyWord(text: string): boolean {
  return holdsBodyWord(text.split(' ').at(-1) ?? '');
}

/** Whether every word stands on everybody's papers: "Home Insurance Renewal" and "Billed To" name nobody. */
export function isHeading(text: string): boolean {
  return text
    .split(/[\s/,.:-]+/)
    .filter(Boolean)
    .every((word) => SAYS_NOTHING.test(word));
}

/** Whether papers print the word everywhere, and nobody is called so. */
export function isWordOfPapers(word: string): boolean {
  return NO_PERSON.test(word) && !OF_NAMES.test(word);
}
