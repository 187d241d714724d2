import { PAPER_KINDS } from '../document-schema/kinds/paper-families.ts';
import { namesOf } from '../document-schema/paper-names.ts';
import { headingsOf } from '../metadata/heuristic-extraction/text/headings.ts';
import { firstLinesOf } from '../metadata/metadata-lines.ts';
import { PROFILE_TO_CATEGORY } from './catalogue-category.ts';
import type { Category } from './category-keywords.ts';
import { HEADING_WORDS } from './heading-words.ts';
import { createWordCounter } from './keyword-counter.ts';

type HeadingSubject = keyof typeof HEADING_WORDS;

/** What a paper's head calls it. */
export interface HeadingReading {
  /** None where it names nothing, or papers of several categories. */
  readonly category?: Category;
  /** Every category that the head names. */
  readonly named: readonly HeadingSubject[];
}

const HEAD_LINES = 14;
/** What is shorter has no head: its few words may be about anything. */
export const SHORTEST_PAPER = 120;
const EVERY_WORD = Number.POSITIVE_INFINITY;
const SUBJECTS = Object.keys(HEADING_WORDS) as HeadingSubject[];

/** What a word says here holds before what the catalogue says of the paper that is called so. */
const OWN_WORDS = new Set(Object.values(HEADING_WORDS).flat().map(withoutAccents));

const countHeadingWords = createWordCounter(
  SUBJECTS.map((subject) => [
    ...HEADING_WORDS[subject].map(withoutAccents),
    ...namesOfCategory(subject).filter((name) => !OWN_WORDS.has(name)),
  ]),
);

function namesOfCategory(subject: HeadingSubject): string[] {
  return PAPER_KINDS.filter(
    ({ category, profileId }) => (category ?? PROFILE_TO_CATEGORY[profileId]) === subject,
  )
    .flatMap(namesOf)
    .map(({ text }) => withoutAccents(text.toLowerCase()))
    .filter((name) => /^[ -~]+$/.test(name));
}

export function readHeadingCategory(text: string): HeadingReading {
  if (text.length < SHORTEST_PAPER) return { named: [] };
  const headings = withoutAccents(headingsOf(firstLinesOf(text, HEAD_LINES)).join('\n'));
  const counts = countHeadingWords(headings, EVERY_WORD);
  const named = SUBJECTS.filter((_, place) => (counts[place] ?? 0) > 0);
  // An invoice for something is an invoice, and "Invoice" alone doesn't say what for.
  const telling = named.length > 1 ? named.filter((subject) => subject !== 'receipts') : named;
  const [only, ...others] = telling;
  return { named, ...(only && only !== 'none' && others.length === 0 && { category: only }) };
}

export function withoutAccents(text: string): string {
  return text.normalize('NFD').replace(/\p{M}/gu, '');
}
