import { ownersIn } from './search-record.ts';
import type { DateRole, SearchableDocument } from './searchable-document.ts';
import { isDamagedSpelling, stem, stemsOf, type TermGroup } from './term-groups.ts';
import { MONTH_NAMES } from './vocabulary.ts';

type DocumentTest = (document: SearchableDocument) => boolean;

/** What the application knows for itself: a booking that is "confirmed" has nothing to do with a review. */
const NOT_SEARCHED: ReadonlySet<string> = new Set(['reviewState', 'area']);

const ROLE_WORDS: Readonly<Record<DateRole, readonly string[]>> = {
  expiry: ['expiry'],
  renewal: ['renewal'],
  paymentDue: ['payment', 'due'],
  issue: ['issue'],
  imported: ['imported'],
  statementStart: ['statement', 'start'],
  statementEnd: ['statement', 'end'],
};
const ISO_DAY = /^(\d{4})-(0[1-9]|1[0-2])-\d{2}$/;

/** Every text in which the words of a search may stand, those first that cost least to read. */
export function* searchableTexts(document: SearchableDocument): Generator<string> {
  yield* knownTexts(document);
  for (const { text } of document.pages) if (text) yield text;
}

/** The same without the pages. */
export function* knownTexts(document: SearchableDocument): Generator<string> {
  const { filename, provider, docType, subtype, fields } = document;
  const owners = ownersIn(document);
  if (owners.length > 1) yield 'joint owners';
  for (const text of [filename, ...owners, provider, docType, subtype]) if (text) yield text;
  for (const name of Object.keys(fields)) {
    if (NOT_SEARCHED.has(name)) continue;
    for (const value of [fields[name]].flat()) if (value) yield String(value);
  }
  yield* datesInWords(document);
  yield* document.facts;
}

/**
 * Full-text indexes hold what a paper says and what was read in it, but not how its dates are put into words here. For a
 * group that such words may match this tells who has them; null for every other group.
 */
export function testOfKnownWords(group: TermGroup): DocumentTest | null {
  const words = stemsOf(group).flatMap(([word, ...others]) => (word && others.length === 0 ? [word] : []));
  const tests = words.flatMap((word) => testOfWord((known) => stem(known) === word) ?? []);
  const spelling = testOfWord((known) => isDamagedSpelling(group.term, known));
  if (spelling) tests.push(spelling);
  for (const word of words) {
    if (/^\d{1,4}$/.test(word))
      tests.push(({ dates }) => hasDate(dates, (day) => day.split('-').includes(word)));
    if (/^[a-z]{3}$/.test(word))
      tests.push(({ fields }) => String(fields['currency']).toLowerCase() === word);
  }
  return tests.length > 0 ? (document) => tests.some((holds) => holds(document)) : null;
}

function testOfWord(isMeant: (known: string) => boolean): DocumentTest | null {
  const roles = (Object.keys(ROLE_WORDS) as DateRole[]).filter((role) => ROLE_WORDS[role].some(isMeant));
  const months = MONTH_NAMES.flatMap((name, place) =>
    isMeant(name) || isMeant(name.slice(0, 3)) ? [`-${String(place + 1).padStart(2, '0')}-`] : [],
  );
  if (roles.length > 0) return ({ dates }) => roles.some((role) => dates[role]);
  if (months.length > 0)
    return ({ dates }) => hasDate(dates, (day) => months.some((month) => day.includes(month)));
  return ['joint', 'owners'].some(isMeant) ? (document) => ownersIn(document).length > 1 : null;
}

function hasDate(dates: SearchableDocument['dates'], isMeant: (day: string) => boolean): boolean {
  return Object.values(dates).some((day) => day && isMeant(day));
}

/** Each date by its role, also with its month in words: "payment due march 2024". */
function datesInWords({ dates }: SearchableDocument): string[] {
  return (Object.keys(ROLE_WORDS) as DateRole[]).flatMap((role) => {
    const day = dates[role];
    if (!day) return [];
    const label = ROLE_WORDS[role].join(' ');
    const [, year, month] = ISO_DAY.exec(day) ?? [];
    const name = MONTH_NAMES[Number(month) - 1];
    const inWords = name ? [`${label} ${name} ${year}`, `${label} ${name.slice(0, 3)} ${year}`] : [];
    return [`${label} ${day}`, ...inWords];
  });
}
