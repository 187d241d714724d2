const NUMBER_WORD = String.raw`(?:numbers?|nummer|numéro|número|numero|num|nr|no|id|code|n\.?[°º]|#|番号|번호)`;
/** "Juror ID", "Kundennr.", "Cartella n." and "N° de série", each with or without a colon. */
const NUMBERED = new RegExp(
  `(?:${NUMBER_WORD}|\\sn|\\sč)\\.?$|^${NUMBER_WORD}\\.? (?:de|du|da|di|del)\\b`,
  'iu',
);
/** "Kennitala", "DNI", "Codice fiscale", but no "Maria Lopez" and no half sentence. */
const ALONE = /^(?:[\p{L}.'’-]{2,}|\S+ (?:\S+ )?\p{Ll}{4,})$/u;
const ONLY_NUMBER_WORDS = new RegExp(`^(?:(?:${NUMBER_WORD}|the|its|our|your)[\\s.]*)+$`, 'iu');
/** "12 Social insurance number" stands in the twelfth box of a form, "d Control number" in the fourth. */
const NUMBER_OF_BOX = /^(?:\d{1,2}[a-z]?|[a-z])[.)]?\s+(?=\p{L}{2})/u;
export const REFERENCE = /(?<!\p{L})ref(?:erence)?s?(?!\p{L})/iu;
const ONLY_REFERENCE_WORDS = new RegExp(
  `^(?:(?:${NUMBER_WORD}|refs?|references?|the|its|our|your|my|please|quote)[\\s./()]*)+$`,
  'iu',
);
/** "holder of Iqama No." */
const NAMED_IN_SENTENCE = /\s\p{Ll}+ ((?:\p{Lu}[\p{L}'’-]+ ){1,2}(?:No|Number|Nr|ID)\.?)$/u;
const MOST_WORDS = 5;

/**
 * What a paper itself calls the number behind a caption, where that is a name: "Juror ID". "No." alone is none, and neither
 * is the half sentence before a number in running text. A plain one needs no word for a number: "Matricola".
 */
export function ownCaption(caption: string, isPlain: boolean): string | null {
  const [printed = ''] = caption
    .trim()
    .replace(NUMBER_OF_BOX, '')
    .split(/\s+\/\s+/);
  const whole = printed.replace(/[\s:：]+$/u, '');
  const name = NAMED_IN_SENTENCE.exec(whole)?.[1] ?? whole;
  const isName = /^[\p{Lu}\p{Lo}]/u.test(name) && name.split(/\s+/).length <= MOST_WORDS;
  const isOfNumber = NUMBERED.test(name) || (isPlain && (whole !== printed || ALONE.test(name)));
  if (!isName || !isOfNumber || isNumberWord(name)) return null;
  return /\p{Ll}/u.test(name) || name.length <= 4 ? name : inSmallLetters(name);
}

/** What a paper calls a reference, where it says more than "Your reference": "Unique Taxpayer Reference". */
export function ownReference(caption: string): string | null {
  const name = ownCaption(caption, true);
  return name && REFERENCE.test(name) && !ONLY_REFERENCE_WORDS.test(name) ? name : null;
}

/** "No." and "ID" say that a number follows, and not which. */
export function isNumberWord(caption: string): boolean {
  return ONLY_NUMBER_WORDS.test(caption.replace(/[\s:：]+$/u, '').trim());
}

/** "JUROR ID" is told as "Juror ID"; "NRIC" stays. */
function inSmallLetters(name: string): string {
  const words = name.toLowerCase().replace(/\bid\b/, 'ID');
  return words.charAt(0).toUpperCase() + words.slice(1);
}
