import { judgeString, likeliestKind, type StringNature } from '../../names/string-judge.ts';
import { plainWords } from './page-layout.ts';

const TITLES =
  /^(?:mr|mrs|ms|miss|mx|dr|dra|drs|mme|mlle|madame|monsieur|madam|sir|m|me|herr|herrn|hr|frau|fr|familie|family|sr|sra|srta|senor|senora|don|dona|dna|donna|exmo|exma|smt|shri|sri|sou|kum|kumari|ir|ibu|ibuk|bapak|bpk|tn|ny|encik|puan|dato|datuk|alhaj|prof|sig|sigra|gentmo|gentma|spettle|signor|signora|avv|dott|dottssa|mw|dhr|mevr|mej|mnr|thiru|thirumathi|fam|mevrouw|meneer|de|heer|eheleute|captain|capt|col|rechtsanwalt|rechtsanwaltin|cllr|sgt|major|rev|eng|adv|ca|lic|ing|jur|med|dipl|mag|esq|mbe|obe|cbe|retd|the|late|attn|fao|tav|et|und|pan|pani|master|baby|maitre|doc)$/;

/** These stand behind a name. */
const HONOURS = /(?:,? (?:esq\.?|[moc]be|\(?retd\.?\)?))+$/i;

/** Whether somebody is addressed by the word, or it only joins two names. */
export function isTitleWord(word: string): boolean {
  return TITLES.test(word);
}

/**
 * Whether its holder is addressed by this word of a name. An M is mostly a title, as in "M. et Mme Rao", but right behind
 * another one, or before an initial, it is one itself: "Mrs M Rao", "M A Rao".
 */
export function isTitleAt(words: readonly string[], index: number): boolean {
  const [before = ''] = plainWords(words[index - 1] ?? '');
  const word = words[index] ?? '';
  const isBehindTitle = isTitleWord(before) && !/^(?:et|und)$/.test(before);
  // "M. A. Rao" is a Frenchman.
  const isBeforeInitial = word === 'M' && /^\p{Lu}\.?$/u.test(words[index + 1] ?? '');
  const isInitial = /^m\.?$/i.test(word) && (isBehindTitle || isBeforeInitial);
  return isTitle(word) && !isInitial;
}

const ORDINARY = 0.6;

/** Whether it looks like a word rather than a name. Surnames that no list knows do, too. */
export function isOrdinaryWord(word: string): boolean {
  return judgeString(word).words >= ORDINARY;
}

/** The form in which two prints of a name are the same: in any order, without titles and initials. */
export function printKey(value: string): string {
  const words = plainWords(value);
  const own = words.filter((word) => word.length > 1 && !isTitleWord(word));
  return own.length > 0 ? own.sort().join(' ') : words.join(' ');
}

/** The name without what its holder is addressed by; a surname alone keeps it. */
export function withoutTitles(printed: string): string {
  const value = printed.replace(HONOURS, '');
  const words = value.split(' ');
  const behind = words.findIndex((_, index) => !isTitleAt(words, index));
  // "De heer B. Rao", but "De Bruyn Anita"
  const first = /^de$/i.test(words[behind - 1] ?? '') ? behind - 1 : behind;
  const name = first > 0 ? words.slice(first).join(' ') : value;
  return name.includes(' ') ? name : value;
}

/** "Dott.ssa" has a full stop in the middle. "Fam. Rao" is a family, and "Fam Ling Hui" has that surname. */
const isTitle = (word: string): boolean =>
  !/^fam$/i.test(word) && (plainWords(word).every(isTitleWord) || isTitleWord(plainWords(word).join('')));

/** What the name looks like. A single one looks like a town, whoever is called so. */
export function kindOfName(value: string, nature: StringNature): string {
  const kind = likeliestKind(nature);
  return (kind === 'person' || kind === 'place') && !value.includes(' ') ? 'single' : kind;
}
