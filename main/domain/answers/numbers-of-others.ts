import {
  isBeforePayeesAccount,
  isBeforeRelativesNumber,
  speaksOfRelative,
} from '@korvano/shared/metadata/identifier-metadata/numbers-of-others.ts';
import { relationIn } from '@korvano/shared/names/relatives.ts';
import { namesRelative, readQuestion } from './asked-question.ts';
import type { Quote } from './quotes.ts';

const ASKS_FOR_OWN_ACCOUNT = /\b(?:my|our) (?:\p{L}+ ){0,2}(?:account|iban|sort code|bsb|ifsc)\b/iu;
/** "Karen's phone number", "the nominee's ID" */
const NAMES_SOMEBODY = /(?<!\b(?:what|who|when|where|it))['’]s\b/i;
/** In characters: where to send money is told in a few lines. */
const LINES_ABOVE = 120;

/**
 * Tells of each place in a text whether its number is the one of a relative, or the account of whoever is paid, though the
 * question asks for no such number, or for that of another relative.
 */
export function tellsNumberOfOthers(question: string): (place: Quote, text: string) => boolean {
  const isForRelative =
    NAMES_SOMEBODY.test(question) ||
    speaksOfRelative(question) ||
    readQuestion(question).words.some(namesRelative);
  const relation = relationIn(question);
  const isOfAnother = (words: string): boolean => {
    const own = relationIn(words);
    return relation !== null && own !== null && own !== relation;
  };
  const isForOwnAccount = ASKS_FOR_OWN_ACCOUNT.test(question);
  return ({ text: quote, start }, text) => {
    const [before] = /^.*?(?=\d{3})/s.exec(quote) ?? [];
    if (before === undefined) return false;
    const above = text.slice(Math.max(0, start - LINES_ABOVE), start).replace(/.*\n\s*\n/s, '');
    return (
      ((!isForRelative || isOfAnother(before)) && isBeforeRelativesNumber(before)) ||
      (isForOwnAccount && isBeforePayeesAccount(above + before))
    );
  };
}
