import { foldCase } from '../text/fold-case.ts';
import { cleanText } from '../text/text-forms.ts';

/** Names with one key are of one person: neither letter case nor blanks tell two apart. */
export const nameKey = (name: string): string => foldCase(cleanText(name));

/** Each name once, in the first spelling that isn't all in capitals, as only passports and forms write it. */
export function distinctNames(names: Iterable<string>): string[] {
  const spellings = new Map<string, string>();
  for (const name of names) {
    const key = nameKey(name);
    const known = spellings.get(key);
    if (key && (known === undefined || (isInCapitals(known) && !isInCapitals(name))))
      spellings.set(key, name);
  }
  return [...spellings.values()];
}

const isInCapitals = (name: string): boolean => name === name.toUpperCase();
