import { groupBy } from '../../duplicates/group-by.ts';
import { hasLegalForm } from '../../names/name-kind.ts';
import { namesOnlyRoles } from '../../names/role-words.ts';
import { addressedAs, namesByPerson } from '../../names/same-name.ts';
import { senseOf } from './caption-senses.ts';
import { isOrdinaryWord, isTitleAt, withoutTitles } from './name-words.ts';
import { plainWords } from './page-layout.ts';

/** "Monday. Mr Rao" is nobody's name. */
const SENTENCE_END = /\p{L}{3}\. /u;

/** How often a name stands on a paper in each of its spellings. */
type Spellings = ReadonlyMap<string, number>;

/** The spelling that is printed most. */
export function likeliestSpelling(spellings: Spellings): string | undefined {
  return byFrequency(spellings)[0];
}

/**
 * The same with the initials that stand elsewhere: "Dear Mr Rao" means the "Mr K Rao" of the address. Where several people
 * share the name, none gets the initial of another.
 */
export function fullestSpelling(spellings: Spellings): string | undefined {
  const groups = groupBy(byFrequency(spellings), initialsOf);
  const titles = titlesOf(groups.get('') ?? []);
  const fitting = [...groups.keys()].filter(
    (initials) => initials && isAddressedSo(titlesOf(groups.get(initials) ?? []), titles),
  );
  const [own, ...others] = fitting.filter(
    (initials) => !fitting.some((longer) => longer.startsWith(`${initials} `)),
  );
  if (own && others.length === 0) return groups.get(own)?.[0];
  const likeliest = likeliestSpelling(spellings);
  // A surname alone is nobody's: "Mr Rao" and "Mrs Rao" are two.
  return likeliest?.includes(' ') ? likeliest : (byFrequency(spellings).find(addressedAs) ?? likeliest);
}

/** The name as it is written out among others, where that can be one person only: "Karl Rao" for "K Rao". */
export function writtenOut(name: string, others: readonly string[]): string {
  const own = withoutOffice(withoutFullStop(name));
  if (!initialsOf(own)) return own;
  const people = others.filter(
    (other) =>
      !SENTENCE_END.test(withoutTitles(other)) && !plainWords(other).slice(0, -1).some(isOrdinaryWord),
  );
  return namesByPerson([own, ...people.map(withoutFullStop)]).get(own) ?? own;
}

/** "Anita Rao, Treasurer" */
function withoutOffice(name: string): string {
  const [own = name, ...offices] = name.split(',');
  return offices.length > 0 && offices.every(isOffice) ? own : name;
}

const isOffice = (text: string): boolean =>
  namesOnlyRoles(text) || plainWords(text).every((word) => senseOf(word) === 'signer');

/** A sentence may end behind a name. */
function withoutFullStop(name: string): string {
  return hasLegalForm(name) ? name : name.replace(/(?<=\p{L}{3})\.$/u, '');
}

function byFrequency(spellings: Spellings): readonly string[] {
  return [...spellings].sort(([, one], [, other]) => other - one).map(([spelling]) => spelling);
}

/** Those before the surname: behind it may stand the next column, as in "Rao M 34". */
function initialsOf(spelling: string): string {
  const own = spelling.split(' ').filter((_, index, words) => !isTitleAt(words, index));
  return plainWords(own.join(' '))
    .slice(0, -1)
    .filter((word) => /^\p{L}$/u.test(word))
    .join(' ');
}

/** Whether the paper addresses its bearer as a man or as a woman; both where two share the name. */
export function titlesOf(spellings: readonly string[]): ReadonlySet<string> {
  return new Set(spellings.map(addressedAs).filter(Boolean));
}

/** Whether one person can be addressed in both ways. */
export function isAddressedSo(own: ReadonlySet<string>, titles: ReadonlySet<string>): boolean {
  return own.size === 0 || titles.size === 0 || [...own].some((title) => titles.has(title));
}
