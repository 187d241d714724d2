import { kindsOf } from '@korvano/shared/document-schema/kinds/paper-families.ts';
import { expressionOfNames } from '@korvano/shared/document-schema/paper-names.ts';
import { WILL_AS_PAPER } from '@korvano/shared/search/query-terms.ts';
import { stemsIn } from './stems.ts';

/** What a search says in other words, each replaced in turn before it is cut into terms. */
export const SEARCH_PHRASES: readonly (readonly [said: RegExp, meant: string])[] = [
  [new RegExp(WILL_AS_PAPER, 'gi'), ' testament '],
  [/^\s*(?:an? )?(?:scanned )?cop(?:y|ies)(?: of)?(?=\s+\S)/gi, ' '],
  [/\bblood pressure\b/gi, 'bp'],
  [/\bnational insurance\b/gi, 'ni'],
  [/\broad tax\b/gi, 'vehicle tax'],
  [/\blog book\b/gi, 'logbook'],
  [/\blicense plate\b/gi, 'vehicle registration'],
  [new RegExp(`(?:${expressionOfNames(kindsOf('payslip'))})s?`, 'gi'), 'payslip'],
  [/in pounds/gi, 'GBP'],
  [/after leaving (?:the )?job/gi, 'employment termination'],
  [/after termination/gi, 'termination'],
  [/after an accident/gi, 'accident'],
  [/with (.+?) as co-signer/gi, '$1 co-signer'],
  [/\b(?:latest|old|older|previous|before renewal)\b/gi, ' '],
  [/take home pay/gi, 'net pay'],
  [/early repayment/gi, 'prepayment'],
];

/** What several words of a question, or of its answer, say together, mostly in one word. */
export const QUESTION_PHRASES: readonly (readonly [RegExp, string])[] = [
  // A company is called National Insurance too.
  [/\bnational insurance(?= (?:number|no)\b)/g, 'ni'],
  [/\bhouse insurance\b/g, 'home insurance'],
  [/\bhow old\b/g, 'age'],
  [/\b(?:runs?|ran) out\b/g, 'expire'],
  [/\b(?:a|per|each|every) year\b|\b(?:annually|yearly)\b/g, 'annual'],
  [/\b(?:a|per|each|every) month\b/g, 'monthly'],
  [/\bmove in\b/g, 'start'],
  [/\bref\b/g, 'reference'],
  [/\btake home\b|\bactually get\b|\bafter tax(?:es)?\b/g, 'net'],
  [/\bbefore tax(?:es)?\b/g, 'gross'],
  [/\bshow up\b/g, 'appear'],
  [/\bwork(?:ed|s)? for\b/g, 'employer'],
  [/\bchange my mind\b/g, 'withdraw'],
  [/\bput (?:aside|by)\b/g, 'reserve'],
  [/\bno[- ]claims? (?:discount|bonus)\b/g, 'ncd'],
  [/\badds? up\b|\b(?:all in all|in all|altogether)\b/g, 'total'],
  [/\bso far\b/g, 'to date'],
  [/\b(bins?) go(?:es)? out\b/g, '$1 collected'],
  [/\bgave out\b|\bhand(?:ed)? out\b/g, 'issued'],
];

/** The text, in lower case, with each of those in its one word. */
export const inSingleWords = (text: string): string =>
  QUESTION_PHRASES.reduce((said, [phrase, word]) => said.replace(phrase, word), text);

/** Stems of what a paper says, to be compared with those of a question, which has its phrases in single words too. */
export const stemsSaidIn = (text: string): ReadonlySet<string> => stemsIn(inSingleWords(text.toLowerCase()));
