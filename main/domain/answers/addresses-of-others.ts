import { FAMILY, HOLDER } from '../search-query-plan/topics.ts';
import { stemsIn } from '../words/stems.ts';
import { likenessOf, readQuestion, SYNONYM } from './asked-question.ts';
import type { Quote } from './quotes.ts';

const ASKS_FOR_ADDRESS = /\baddress\b|\bwhere\b.*\blives?\b/i;
const SOMEBODY = new RegExp(`^(?:${HOLDER}|${FAMILY})s?$`);
/** "Property: 8 Larch Close" says itself whose address it is, "Address: 8 Larch Close" leaves that to the line above. */
const OWN_CAPTION = /^(?!.*\baddress\b)[\p{L} ]{2,40}:/iu;

/**
 * Tells of each place in a text whether it isn't the address of the one who is asked about: "What is my landlord's address?" is
 * answered neither by the tenant's nor by the landlord's name alone. The last of several is meant: "the address of my son's school".
 */
export function tellsAddressOfOthers(question: string): (place: Quote, about?: string) => boolean {
  const somebody = ASKS_FOR_ADDRESS.test(question)
    ? readQuestion(question).words.findLast(({ word }) => SOMEBODY.test(word))
    : undefined;
  if (!somebody) return () => false;
  return ({ text, context }, about = '') => {
    const telling = OWN_CAPTION.test(text) ? text : [about, context, text].join(' ');
    // A house, a post box or a town has its number.
    return !/\d/.test(text) || likenessOf(somebody, stemsIn(telling)) < SYNONYM;
  };
}
