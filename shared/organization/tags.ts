import { cleanText } from '../text/text-forms.ts';

/** A word by which a person marks documents. */
export interface Tag {
  /** The same for the same name on every device. */
  readonly key: string;
  readonly name: string;
}

const LONGEST = 64;

/** Null for a name that no tag can have. */
export function tagNamed(value: unknown): Tag | null {
  const name = cleanText(value);
  return name && name.length <= LONGEST ? { key: tagKeyOf(name), name } : null;
}

export function tagKeyOf(name: string): string {
  const lower = name.toLowerCase();
  const key = lower
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')
    .slice(0, LONGEST);
  if (key) return key;
  // Names in other scripts, and emoji.
  const codes = Array.from(lower, (character) =>
    (character.codePointAt(0) ?? 0).toString(16).padStart(4, '0'),
  );
  return `u${codes.join('')}`.slice(0, LONGEST);
}
