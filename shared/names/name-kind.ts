import { cleanText } from '../text/text-forms.ts';
import { wholeText, wholeWords } from '../text/word-patterns.ts';
import { isTitleCaseLine, NAME_TOKEN_PATTERN } from './name-shape.ts';
import { DOCUMENT_NOUN_PATTERN } from './paper-words.ts';
import { namesOnlyRoles } from './role-words.ts';
import { judgeString } from './string-judge.ts';
import { isAddressed, withoutTitle } from './titles.ts';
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

export type NameKind = 'person' | 'company' | 'authority';

/** The form in which a company is registered, with its full stop. */
export const LEGAL_FORM = new RegExp(String.raw`\b(?:${LEGAL_FORMS.join('|')})\b\.?`, 'i');
const SHORT_LEGAL_FORM = new RegExp(String.raw`\s(?:${SHORT_LEGAL_FORMS.join('|')})\.?$`);

/** A company's name ends with its legal form; what follows is its address or stood in the next column. */
const BEHIND_LEGAL_FORM =
  /^(\S+ .*?\b(?:company|corporation|limited|ltd|llc|inc|gmbh|plc|berhad)\b\.?),?\s+(?!(?:of|and|limited|ltd|llc|inc|plc|liability|company|co|trading|t\/a|in|for)\b)[a-z\d].*$/i;

const AUTHORITY = wholeWords(...AUTHORITY_WORDS);
const BODY = wholeWords(...COMPANY_WORDS, ...INSTITUTION_WORDS, ...AUTHORITY_WORDS);
const BODY_CAPTION = wholeText(
  ...CAPTION_WORDS,
  ...COMPANY_WORDS,
  ...INSTITUTION_WORDS,
  ...AUTHORITY_WORDS,
  ...LEGAL_FORMS,
  'customer|[a-z]',
);
const TRADE = wholeWords(...TRADE_WORDS);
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
const MOST_WORDS_OF_PERSON = 4;

/** What the text names, or null when it is no name: a heading, a caption, a role or prose. */
export function kindOfName(text: unknown): NameKind | null {
  const name = cleanText(text);
  if (!isTitleCaseLine(name) || /[@:;]/.test(name) || namesOnlyRoles(name) || isHeading(name)) return null;
  if (isAddressed(name) && isNameBehindTitle(withoutTitle(name))) return 'person';
  if (hasLegalForm(name)) return 'company';
  if (holdsBodyWord(name)) return AUTHORITY.test(name) ? 'authority' : 'company';
  if (isFullName(name)) return 'person';
  return TRADE.test(name) || name.includes('&') ? 'company' : null;
}

/** Whether the text ends in the form of a registered company, or holds one that can be nothing else. */
export function hasLegalForm(text: string): boolean {
  return LEGAL_FORM.test(text) || SHORT_LEGAL_FORM.test(text);
}

/** "Larkfield Inc. Leeds Office" as "Larkfield Inc." */
export function withoutBranch(name: string): string {
  return name.replace(BEHIND_LEGAL_FORM, '$1');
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

/** Whether the text holds a word of a trade, which may name a company or what it sells. */
export function holdsTradeWord(text: string): boolean {
  return TRADE.test(text) || text.includes('&');
}

/** Whether every word stands on everybody's papers: "Home Insurance Renewal" and "Billed To" name nobody. */
export function isHeading(text: string): boolean {
  return text
    .split(/[\s/,.:-]+/)
    .filter(Boolean)
    .every((word) => SAYS_NOTHING.test(word));
}

/** Whether the text only says what kind of body is asked for, as "Issuing Authority" and "Name of Bank" do. */
export function isBodyCaption(text: string): boolean {
  return text
    .split(/[\s/,.:-]+/)
    .filter(Boolean)
    .every((word) => BODY_CAPTION.test(word));
}

/** Whether papers print the word everywhere, and nobody is called so. */
export function isWordOfPapers(word: string): boolean {
  return NO_PERSON.test(word) && !OF_NAMES.test(word);
}

/** Whether the word may be a part of somebody's name. */
export function isWordOfName(word: string): boolean {
  return NAME_TOKEN_PATTERN.test(word) && !isWordOfPapers(word.replace(/\.$/, ''));
}

/** Behind a title an initial and a surname are a name too: "Mr J Doe". */
export function isNameBehindTitle(text: string): boolean {
  const words = text.split(' ');
  return words.length <= MOST_WORDS_OF_PERSON && words.every(isWordOfName) && !holdsBodyWord(text);
}

/** Two to four words that are nothing but a person's name. */
export function isFullName(text: string): boolean {
  const words = text.split(' ');
  const plain = words.map((word) => word.replace(/\.$/, ''));
  return (
    words.length >= 2 &&
    words.length <= MOST_WORDS_OF_PERSON &&
    words.every((word) => NAME_TOKEN_PATTERN.test(word)) &&
    // Initials alone name nobody.
    words.filter((word) => word.replace(/\P{L}/gu, '').length >= 2).length >= 2 &&
    // "II. DEFINITIONS"
    !/^[IVX]+\. /.test(text) &&
    !plain.some(isWordOfPapers) &&
    judgeString(text).words < 0.8 &&
    !plain.every((word) => NO_PERSON.test(word)) &&
    !holdsBodyWord(text)
  );
}
