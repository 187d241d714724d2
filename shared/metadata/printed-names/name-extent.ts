import { endsInBodyWord, hasLegalForm, isWordOfPapers } from '../../names/name-kind.ts';
import { DOCUMENT_NOUN_PATTERN } from '../../names/paper-words.ts';
import { isOrdinaryWord } from './name-words.ts';

/** Whether the other print of the same name tells better where it ends, though less speaks for it. */
export function isBetterPrint(other: string, known: string): boolean {
  // "Anastasia" in one box, and "Anastasia Hodges" of two.
  if (!known.includes(' ')) return true;
  const isRegistered = other.startsWith(known) && hasLegalForm(other) && !hasLegalForm(known);
  return isRegistered || goesOnBehind(other, known);
}

/** "Arjun Nambiar Age", "SUMAN GURUNG Sex", "Larkfield Ltd PAYSLIP": recognisers run columns together. */
function goesOnBehind(name: string, longer: string): boolean {
  if (!longer.startsWith(`${name} `) || !name.includes(' ') || endsInBodyWord(longer)) return false;
  const rest = longer.slice(name.length + 1).split(' ');
  if (hasLegalForm(name) && DOCUMENT_NOUN_PATTERN.test(rest.join(' '))) return true;
  const isCaption = (word: string) =>
    isWordOfPapers(word) || /\d/.test(word) || (isLoud(name) && !isLoud(word) && isOrdinaryWord(word));
  return rest.every(isCaption);
}

function isLoud(text: string): boolean {
  return text === text.toUpperCase();
}
