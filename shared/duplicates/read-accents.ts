import { withoutLatinAccents } from '../text/latin-accents.ts';

/** Most words have no accent, and to look for one is quicker than to take it off. */
const MAY_HAVE_ACCENT = /[^ -~]/;
/** Two dots over a letter are read as letters of their own. */
const READ_DOTS = /\Bii/g;

/** The word as it is whether its accents were read or not: "für", "fur" and "fiir" are one. */
export function withoutReadAccents(word: string): string {
  const plain = MAY_HAVE_ACCENT.test(word) ? withoutLatinAccents(word) : word;
  return plain.replace(READ_DOTS, 'u');
}
