const MIN_DIGITS = 5;
const MOST_GROUPS = 4;
const MOST_FORMS = 200;

/**
 * How a paper may print a number that was typed without its blanks and marks: "PGV2044718" as "PGV 204 4718". Empty for a
 * word, and for a number too short to be grouped.
 */
export function groupedForms(term: string): readonly string[] {
  const runs = term.match(/\d+|\D+/g) ?? [];
  if (term.replace(/\D/g, '').length < MIN_DIGITS) return [];
  let forms = [''];
  for (const run of runs) {
    const groupings = /^\d/.test(run) ? groupingsOf(run, MOST_GROUPS) : [run];
    forms = forms.flatMap((form) => groupings.map((grouping) => `${form} ${grouping}`)).slice(0, MOST_FORMS);
  }
  return [...forms.map((form) => form.trim()), ...cutInLetters(term)].filter((form) => form !== term);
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
