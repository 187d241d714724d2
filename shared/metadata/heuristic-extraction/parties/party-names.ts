import { TRAILING_AMOUNT } from '../../../names/captured-name.ts';
import { PARTY_PROVENANCE_VALUE_PATTERN } from '../../../names/name-captions.ts';
import { holdsBodyWord, isHeading, isWordOfPapers } from '../../../names/name-kind.ts';
import { NAME_TOKEN_PATTERN } from '../../../names/name-shape.ts';
import { PARENTS, SPOUSES } from '../../../names/relatives.ts';
import { namesOnlyRoles } from '../../../names/role-words.ts';
import { withoutTitle } from '../../../names/titles.ts';
import { cleanText, trimCharacters } from '../../../text/text-forms.ts';
import { wholeWords } from '../../../text/word-patterns.ts';

const SHORTEST_NAME = 3;
const LONGEST_NAME = 110;
const MAX_WORDS = 6;
const GREATEST_SHARE_OF_DIGITS = 0.2;

/** The word in front of such a number's caption belongs to the caption. */
const NUMBER_CAPTION = new RegExp(
  String.raw`(?:\b[a-z][a-z0-9-]{1,10}\s)?\b(?:${[
    'registration|certificate|application|document|notice|receipt|policy|account|member|group|claim|license',
    'passport',
  ].join('|')})\s(?:no|number|id)\b`,
  'i',
);
/** "Tom Ashby, National Insurance No." */
const NUMBER_BEHIND_COMMA = /,[^,]*\b(?:no|number|id)\b/i;
/** Where the next field or a sentence begins. */
const NEXT_FIELD = wholeWords(
  `(?:${PARENTS}|${SPOUSES})['’]?s? name`,
  'date of birth|age|[sdwc]/o|i-?94 number|property address',
  'rental property|premises|monthly rent|security deposit|lease term|term|lender|recipient|tin|uan|residing at',
  "has been|with|and mrs?|member portal|(?:employees['’]? )?provident fund organisation|income tax department",
  'government of india|issuing authority|issued by',
);
const TRAILING_ROLE =
  /\s(?:tenant|landlord|licensor|licensee|(?:co-?)?borrower|buyer|seller|transferor|transferee)(?:\s?[:-].*)?$/i;

/** What registration and application forms say about themselves. */
const BOILERPLATE =
  /\b(?:an application for|registration of|this is to certify|has been presented|has been registered|wherein it has been declared|certificate of registration|under the\b.*(?:rules?|act)\b)/i;

/** The name that a captured value holds, without title and without what follows it; null when it holds none. */
export function cleanPartyName(value: unknown): string | null {
  const captured = withoutTitle(trimCharacters(cleanText(value), ' :;|,.-'));
  const name = cutAt(cutAt(cutAt(captured, NUMBER_BEHIND_COMMA), NUMBER_CAPTION), NEXT_FIELD)
    .trim()
    .replace(TRAILING_ROLE, '')
    .replace(TRAILING_AMOUNT, '')
    .trim();
  if (name.length < SHORTEST_NAME || name.length > LONGEST_NAME || name.includes('@')) return null;
  if (BOILERPLATE.test(name) || PARTY_PROVENANCE_VALUE_PATTERN.test(name)) return null;
  if (isHeading(name) || !looksLikePartyName(name)) return null;
  if (name.replace(/\D/g, '').length / name.length > GREATEST_SHARE_OF_DIGITS) return null;
  return /^[A-Z .'-]+$/.test(name) && /[A-Z]/.test(name) ? capitalise(name) : name;
}

/** Whether the text has the shape of a person's or an organisation's name. Capitals matter. */
export function looksLikePartyName(value: unknown): boolean {
  const text = cleanText(value);
  const words = text.split(' ');
  if (!text || words.length > MAX_WORDS || namesOnlyRoles(text)) return false;
  // "Borrower Services" is a desk: such a word alone names nobody.
  if (holdsBodyWord(text)) return words.length > 1;
  return words.every((word) => NAME_TOKEN_PATTERN.test(word) && !isWordOfPapers(word));
}

/** The first of the candidates that reads as a name. */
export function pickPersonLikeName(...candidates: readonly (string | null | undefined)[]): string | null {
  return candidates.find((candidate) => looksLikePartyName(candidate))?.trim() ?? null;
}

/** A value without the address that follows a name: "Anita Rao, 14 Hill Road" is "Anita Rao". */
export function withoutAddressTail(value: string): string {
  const address = /,\s*\d/.exec(value);
  return value.slice(0, address?.index).replace(/(?<![\s,.;:])[\s,.;:]+$/, '');
}

function cutAt(text: string, pattern: RegExp): string {
  return text.slice(0, pattern.exec(text)?.index);
}

function capitalise(name: string): string {
  return name.toLowerCase().replace(/\b[a-z]/g, (letter) => letter.toUpperCase());
}
