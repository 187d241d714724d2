import { isFullName, isWordOfName } from '../../../names/name-kind.ts';
import { namesOnlyRoles } from '../../../names/role-words.ts';
import { isAddressed, isTitle, withoutTitle } from '../../../names/titles.ts';
import { GREETINGS } from '../../../names/vocabulary.ts';
import { cleanText } from '../../../text/text-forms.ts';
import { firstLinesOf } from '../text/metadata-lines.ts';
import type { OwnerCapture } from './owner-signal.ts';

const MAX_LINES = 60;
const SCORE = 8;
const MOST_WORDS = 4;
const GREETING = new RegExp(String.raw`^(?:${GREETINGS.join('|')}) ([^,:!]{2,60})(?:[,:!]|$)`, 'i');

/** Whether a letter begins here: what stands below is signed, and not addressed. */
export function isGreeting(line: string): boolean {
  return GREETING.test(line);
}

/** Whom a letter greets: in full, or by the half of a name that it prints in full above. */
export function* readGreetedPerson(text: string): Iterable<OwnerCapture> {
  const lines = firstLinesOf(text, MAX_LINES).map(cleanText);
  const lineIndex = lines.findIndex(isGreeting);
  const greeted = GREETING.exec(lines[lineIndex] ?? '')?.[1]?.trim() ?? '';
  const called = withoutTitle(greeted);
  if (!called.split(' ').every(isWordOfName) || namesOnlyRoles(called)) return;
  if (isFullName(called)) yield toAddressee(called, SCORE, lines[lineIndex] ?? '', lineIndex);
  else {
    for (const [index, line] of lines.slice(0, lineIndex).entries()) {
      const name = nameAround(called, line, isAddressed(greeted));
      if (name) yield toAddressee(name, SCORE, line, index);
    }
  }
}

/** The full name in a line that ends in the surname, or begins with the first name, by which somebody is greeted. */
function nameAround(called: string, line: string, isSurname: boolean): string | null {
  const words = line.split(' ');
  const at = words.findIndex((word) => word.replace(/,$/, '').toLowerCase() === called.toLowerCase());
  if (at < 0) return null;
  const run = [(words[at] ?? '').replace(/,$/, '')];
  const step = isSurname ? -1 : 1;
  for (let index = at + step; run.length < MOST_WORDS; index += step) {
    const word = words[index]?.replace(/,$/, '') ?? '';
    // "SUSAN REED How to reach us" stood in two columns.
    const isOther = word.length > 1 && isInCapitals(word) !== isInCapitals(run[0] ?? '');
    if (isOther || !isWordOfName(word) || isTitle(word)) break;
    if (isSurname) run.unshift(word);
    else run.push(word);
  }
  return run.length > 1 ? run.join(' ') : null;
}

function isInCapitals(word: string): boolean {
  return word === word.toUpperCase();
}

export function toAddressee(value: string, score: number, evidence: string, lineIndex: number): OwnerCapture {
  const source = 'addressee_block';
  return { value, label: 'Addressee', role: 'addressee', score, source, evidence, lineIndex };
}
