import { withoutTitle } from '../../names/titles.ts';
import { cleanText, trimCharacters } from '../../text/text-forms.ts';

const ALL_CAPITALS = /^[A-Z .'-]+$/;
/** Single letters that a column beside the name left behind its full stop. Those of "S.p.a" belong to it. */
const STRAY_LETTERS = /(?<=\p{L}{2})\. ?[a-z](?: [a-z]){0,3}$/u;
const OUTER_MARKS = ' ,;:.-';

/** A person's name as it is shown: without honorific, and not in capitals throughout. */
export function cleanPersonDisplayValue(value: unknown): string {
  const name = trimCharacters(withoutTitle(cleanText(value)), OUTER_MARKS);
  return ALL_CAPITALS.test(name)
    ? name.toLowerCase().replace(/(?<![a-z])[a-z]/g, (letter) => letter.toUpperCase())
    : name;
}

/** An organisation's name as it is shown. */
export function cleanOrganizationDisplayValue(value: unknown): string {
  return trimCharacters(cleanText(value).replace(STRAY_LETTERS, ''), OUTER_MARKS);
}
