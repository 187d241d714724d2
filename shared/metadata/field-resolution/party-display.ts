import { cleanText } from '../../text/text-forms.ts';
import { comparedValue, uniqueBy } from './ranking.ts';

/** The parties' names as one text: "A", "A and B" or "A, B and C". */
export function formatPartyDisplay(
  parties: readonly { readonly value?: string | null; readonly name?: string | null }[],
): string {
  const names = parties.map(({ value, name }) => cleanText(value) || cleanText(name));
  const people = collapsePartialNames(uniqueBy(names, comparedValue));
  const last = people.pop() ?? '';
  return people.length > 0 ? `${people.join(', ')} and ${last}` : last;
}

/** The names without those that only repeat a part of a fuller one. */
export function collapsePartialNames(names: readonly string[]): string[] {
  return names.filter((name) => !names.some((other) => isPartOfName(name, other)));
}

/** Whether a fuller name, or a text that names several people, has all words of the name and more. */
export function isPartOfName(name: string, fuller: string): boolean {
  const words = wordsOf(name);
  const others = wordsOf(fuller);
  return others.size > words.size && [...words].every((word) => others.has(word));
}

function wordsOf(name: string): ReadonlySet<string> {
  return new Set(comparedValue(name).split(' '));
}
