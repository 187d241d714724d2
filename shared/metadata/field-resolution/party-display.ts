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
  const people = names.map((name) => ({ name, words: new Set(comparedValue(name).split(' ')) }));
  return people
    .filter(({ words }) => !people.some((other) => isPartOf(words, other.words)))
    .map(({ name }) => name);
}

function isPartOf(words: ReadonlySet<string>, fuller: ReadonlySet<string>): boolean {
  return fuller.size > words.size && [...words].every((word) => fuller.has(word));
}
