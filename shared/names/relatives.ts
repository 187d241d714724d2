import { withoutLatinAccents } from '../text/latin-accents.ts';

/*
 * What papers call somebody's relatives, and those who are to inherit. The first are parts of expressions, in the words
 * by which forms ask for them; the others hold words without accents, in all languages that we know them in.
 */

export const PARENTS = 'father|mother|parent|guardian';
export const SPOUSES = 'spouse|husband|wife';
export const NOMINEES = 'nominee|beneficiary';
export const DEPENDANTS = 'dependent|dependant';

export type Relation = 'parent' | 'spouse' | 'child' | 'relative' | 'nominee';

export const RELATIVES: Readonly<Record<Relation, string>> = {
  parent: `${wordsOf(PARENTS)} parents fathers mothers dad mum mom pere mere pai mae padre madre vater mutter eltern erziehungsberechtigte erziehungsberechtigter vader moeder ouder ouders bapa ayah ibu tutor tutora tuteur otac majka ojciec matka genitore genitori`,
  spouse: `${wordsOf(SPOUSES)} spouses husbands wifes partner epoux epouse conjoint ehemann ehemanns ehefrau ehegatte ehegatten ehepartner gatte gattin marido esposo esposa conyuge conjuge coniuge moglie marito echtgenoot echtgenote suami isteri istri pati patni`,
  child:
    'son daughter child ward sohn tochter kind kindes kinder fils fille enfant hijo hija filho filha figlio figlia zoon dochter anak',
  relative:
    'brother sister bruder schwester frere soeur hermano hermana irmao irma fratello sorella uncle aunt grandson nephew niece',
  nominee: `${wordsOf(NOMINEES)} nominees beneficiaries begunstigter beneficiaire beneficiario appointee heir`,
};

/** Numbers that only people have, of whom a caption may name one without an ending: "Guardian PAN" */
export const PERSONAL_NUMBERS = 'aadhaar|pan|passport|ssn';

/** These mean something else too: Guardian is an insurer, Brother makes printers, and "Ward No. 12" is a district. */
const AMBIGUOUS: Readonly<Record<string, string>> = {
  guardian: String.raw`guardian(?=['’]?s\b| s\b| name\b| details\b| (?:${PERSONAL_NUMBERS})\b|:)|(?<=\bof (?:the )?|\b(?:${PERSONAL_NUMBERS})(?: no\.?| number)? ?\()guardian`,
  ward: String.raw`ward(?=['’]s\b)`,
  brother: String.raw`brother(?=['’]s\b)`,
  kind: String.raw`kind(?! of\b)`,
};

/** Part of an expression for whoever is somebody's relative, in a text without accents. */
export const A_RELATIVE = [
  '(?:father|mother|parents?|son|daughter|brother|sister)[ -]in[ -]law',
  DEPENDANTS,
  ...Object.values(RELATIVES)
    .flatMap((words) => words.split(' '))
    .map((word) => AMBIGUOUS[word] ?? word),
].join('|');

const RELATIVE = new RegExp(String.raw`\b(?:${A_RELATIVE})\b`, 'i');

/** The relative of whom a caption speaks: "husband" for "Husband's PAN". */
export function relativeIn(caption: string): string | null {
  return RELATIVE.exec(withoutLatinAccents(caption))?.[0].toLowerCase() ?? null;
}

/** What the relative in a text is to somebody; null where there is none, or any may be meant. */
export function relationIn(text: string): Relation | null {
  const relative = relativeIn(text) ?? '';
  if (/in.law$/.test(relative)) return 'relative';
  const relations = Object.keys(RELATIVES) as Relation[];
  return relations.find((relation) => RELATIVES[relation].split(' ').includes(relative)) ?? null;
}

function wordsOf(alternatives: string): string {
  return alternatives.replaceAll('|', ' ');
}
