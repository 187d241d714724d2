/** Short words that are written small within a title. */
const SMALL_WORDS = new Set(
  (
    'a an and as at by for from if in of on or per the to vs with ' +
    'd da das de del der des di die do du e el en et la le les para por pour sur und van von y zu zum zur für'
  ).split(' '),
);
/** Other words too short to tell from an abbreviation. */
const SHORT_WORDS = new Set(
  (
    'act air art bus car day dog due end eye fee gas her his job lab law map net new no not old our own pay pet ' +
    'sea set sum tax use way web you'
  ).split(' '),
);
const LONGEST_ABBREVIATION = 3;

/**
 * A title as people write one: "ELECTRICITY BILL" is how a paper prints it, and "home insurance" how a file is called.
 * Abbreviations and titles in mixed case stay as they are.
 */
export function readableTitle(title: string): string {
  if (!/\p{Lu}/u.test(title)) return title.replace(/^\p{Ll}/u, (first) => first.toUpperCase());
  if (/\p{Ll}/u.test(title) || !/\p{Lu}{6}|\p{Lu}{4}.*\s|\s.*\p{Lu}{4}/u.test(title)) return title;
  return title.replace(/[\p{L}\p{M}\p{N}]+(?:['’]\p{L}+)?/gu, (word, place: number) => {
    const small = word.toLowerCase();
    const isWithin = title[place - 1] === ' ' && title[place + word.length] === ' ';
    if (isWithin && SMALL_WORDS.has(small)) return small;
    const isAbbreviation =
      /\p{N}/u.test(word) ||
      !/[AEIOUY\u00c0-\uffff]/.test(word) ||
      (word.length <= LONGEST_ABBREVIATION && !SHORT_WORDS.has(small) && !SMALL_WORDS.has(small));
    return isAbbreviation ? word : `${word.charAt(0)}${small.slice(1)}`;
  });
}
