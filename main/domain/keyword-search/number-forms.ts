const MIN_DIGITS = 5;
const MOST_GROUPS = 4;
const MOST_FORMS = 200;
/** Of so many digits every grouping is looked for; longer numbers are printed in even groups. */
const MOST_DIGITS = 15;
/** In characters, as the longest account numbers have them. */
const LONGEST_PRINTED = 34;
const EVEN_GROUPS = [4, 3, 2, 5];
const NUMBER_PLATE = /^(?=\D*\d\D*\d)(?=.*\p{L})[\p{L}\d]{5,8}$/u;

/**
 * How a paper may print a number that was typed without its blanks and marks: "PGV2044718" as "PGV 204 4718". Empty for a
 * word, for a number too short to be grouped, and for one that is longer than any that papers print.
 */
export function groupedForms(term: string): readonly string[] {
  if (term.length > LONGEST_PRINTED) return [];
  if (term.replace(/\D/g, '').length < MIN_DIGITS) return NUMBER_PLATE.test(term) ? cutAtDigits(term) : [];
  let forms = [''];
  for (const run of term.match(/\d+|\D+/g) ?? []) {
    const isGrouped = /^\d/.test(run) && run.length <= MOST_DIGITS;
    const groupings = isGrouped ? groupingsOf(run, MOST_GROUPS) : [run];
    forms = forms.flatMap((form) => groupings.map((grouping) => `${form} ${grouping}`)).slice(0, MOST_FORMS);
  }
  const even = EVEN_GROUPS.map((size) => evenGroups(term, size));
  return [...new Set([...even, ...forms.map((form) => form.trim()), ...cutInLetters(term)])].filter(
    (form) => form !== term,
  );
}

/** "DE89370400440532013000" is printed as "DE89 3704 0044 0532 0130 00". */
const evenGroups = (term: string, size: number): string =>
  (term.match(new RegExp(`.{1,${size}}`, 'gu')) ?? []).join(' ');

/** "KV66RRE" is printed as "KV66 RRE", and "AB123CD" as "AB-123-CD". */
function cutAtDigits(term: string): string[] {
  const [first = '', ...others] = term.match(/\d+|\D+/g) ?? [];
  const forms = others.reduce(
    (begun, run) => begun.flatMap((form) => [`${form}${run}`, `${form} ${run}`]),
    [first],
  );
  return forms.filter((form) => form !== term);
}

/** "PGV2044718" may be printed as "PG-V2044718". */
function cutInLetters(term: string): string[] {
  const letters = /^\p{L}{2,5}(?=\d+$)/u.exec(term)?.[0] ?? '';
  return Array.from(letters.slice(1), (_, place) => `${term.slice(0, place + 1)} ${term.slice(place + 1)}`);
}

/** Whole first; people print long numbers in a few groups of at least two digits. */
function groupingsOf(digits: string, most: number): string[] {
  const groupings = [digits];
  if (most > 1)
    for (let length = 2; length <= digits.length - 2; length++)
      for (const rest of groupingsOf(digits.slice(length), most - 1))
        groupings.push(`${digits.slice(0, length)} ${rest}`);
  return groupings;
}
