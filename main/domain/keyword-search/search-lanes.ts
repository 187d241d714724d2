import { wordsOf } from '@korvano/shared/search/query-terms.ts';
import { formsOf, standsWhole } from '../words/word-forms.ts';
import type { NamedKind } from './named-kind.ts';
import { groupedForms } from './number-forms.ts';
import { buildCompoundTermVariants, type ParsedSearchText, quoteFtsPhrase } from './search-query.ts';

/** One way in which the words of a query may meet in a document. */
export interface SearchLane {
  readonly key: string;
  readonly label: string;
  /** What its best hit scores. */
  readonly weight: number;
  /** Why its hits match, in words for the person. */
  readonly reason: string;
  /** In FTS5's query syntax. */
  readonly expression: string;
}

/** What a word is searched as, in FTS5's query syntax. */
export type Clause = string;

const STRICT_LABELS = {
  all: { key: 'all', label: 'All terms', weight: 1, reason: 'All search terms match' },
  important: {
    key: 'important',
    label: 'Important terms',
    weight: 1,
    reason: 'Important terms match',
  },
  phrase: { key: 'phrase', label: 'Exact phrase', weight: 1, reason: 'Exact phrase match' },
} as const;
const MIN_JOINED_PART = 2;
const MAX_NEAR_VARIANTS = 24;
/** So many words may lie between two that stand together. */
const NEAR_DISTANCE = 8;
/** Of the names of a person. */
const MOST_LEFT_OUT = 2;

/** The fields that tell what a document is; every other word of it is one among many. */
const TELLING_FIELDS = '{title file_name provider doc_type facts identifiers dates}';
/** Of these the ones that tell what it is, and not whom or what it speaks of. */
const NAMING_FIELDS = '{title file_name provider doc_type}';

/** The document holds everything that was typed; words that only carry a question need not stand there. */
export function strictLane(parsed: ParsedSearchText, clauses: readonly Clause[]): SearchLane {
  const { phrases, terms, importantTerms } = parsed;
  const name = phrases.length > 0 ? 'phrase' : importantTerms.length < terms.length ? 'important' : 'all';
  const quoted = phrases.map(quoteFtsPhrase);
  return { ...STRICT_LABELS[name], expression: [...quoted, ...clauses].join(' AND ') };
}

/** The words that a strict search asks for: outside of quotes where there are any. */
export function wantedTerms({ phrases, unquotedTerms, importantTerms }: ParsedSearchText): readonly string[] {
  if (phrases.length === 0) return importantTerms;
  return unquotedTerms.filter((term) => importantTerms.includes(term));
}

/** The word as a prefix, or any of its forms; a form of several words word for word. */
export function clauseOf(term: string, moreForms: readonly string[] = []): Clause {
  const forms = [...formsOf(term), ...moreForms];
  // What a shorter form finds anyway would only be looked for twice. One of several words finds no longer ones.
  const beginnings = forms.filter((form) => !form.includes(' ') && !standsWhole(form));
  const needed = forms.filter(
    (form) => !beginnings.some((other) => form !== other && form.startsWith(other)),
  );
  return anyOf([...needed.map(asPrefix), ...groupedForms(term).map(quoteFtsPhrase)]);
}

/** The word itself and its plural: of what is only related to a word the beginning finds too much. */
export const wholeWord = (word: string): Clause => anyOf([word, `${word}s`].map(quoteFtsPhrase));

/** The kind under the name by which papers are filed, or the very name that was typed. */
export const kindClause = ({ label, words }: NamedKind): Clause =>
  anyOf([`doc_type : ${quoteFtsPhrase(label)}`, quoteFtsPhrase(words.join(' '))]);

/** One word that was typed as two, and two that were typed as one. Empty when the query has no such words. */
export function joinedLane(parsed: ParsedSearchText): SearchLane | null {
  const { importantTerms: terms } = parsed;
  const split = buildCompoundTermVariants(parsed).map((parts) => allOf(parts.map(quoteFtsPhrase)));
  const joined = terms.slice(1).flatMap((term, index) => {
    const before = terms[index] ?? '';
    if (Math.min(before.length, term.length) < MIN_JOINED_PART) return [];
    const others = terms.filter((_, place) => place !== index && place !== index + 1);
    return allOf([asPrefix(before + term), ...others.map((other) => clauseOf(other))]);
  });
  const expression = [...split, ...joined].join(' OR ');
  return expression
    ? {
        key: 'compound',
        label: 'Joined words',
        weight: 0.82,
        reason: 'Joined word terms match',
        expression,
      }
    : null;
}

/** Any of what the search offers as a choice. */
export const choiceLane = (clauses: readonly Clause[]): SearchLane => ({
  key: 'choice',
  label: 'One of the terms',
  weight: 1,
  reason: 'One of the search terms matches',
  expression: anyOf(clauses),
});

/** The words, or others in their place; with `isWhole` some document says all of the search. */
export const weighedLane = (isWhole: boolean): Omit<SearchLane, 'expression'> => ({
  key: isWhole ? 'weighed' : 'any',
  label: isWhole ? 'In any words' : 'Most important terms',
  weight: 0.9,
  reason: 'Related keyword match',
});

/** Exactly the words that were typed, one after the other. */
export const asTyped = (parsed: ParsedSearchText): string => quoteFtsPhrase(wordsOf(parsed.source).join(' '));

/** Every word stands in a field that tells what the document is. */
export const inTellingFields = (clauses: readonly Clause[]): string =>
  clauses.map((clause) => `${TELLING_FIELDS} : (${clause})`).join(' AND ');

/** The document is called so, or comes from whoever is. */
export const inNamingFields = (clause: Clause): string => `${NAMING_FIELDS} : (${clause})`;

/** The document is filed under a kind that has the word. */
export const inKind = (clause: Clause): string => `doc_type : (${clause})`;

/** A name of these words, the last of which may go on, with others that were left out: "Les Michael Brownlow", "Con Edison". */
export const nameClause = (words: readonly string[]): Clause =>
  `NEAR(${words.map(quoteFtsPhrase).join(' ')} *, ${MOST_LEFT_OUT})`;

/** The words stand together somewhere. */
export function standingTogether(terms: readonly string[]): string {
  let groups: string[][] = [[]];
  for (const term of terms)
    groups = groups.flatMap((group) => formsOf(term).map((form) => [...group, asBeginning(form)]));
  return groups
    .slice(0, MAX_NEAR_VARIANTS)
    .map((group) => `NEAR(${group.join(' ')}, ${NEAR_DISTANCE})`)
    .join(' OR ');
}

function asPrefix(form: string): string {
  return standsWhole(form) ? wholeWord(form) : asBeginning(form);
}

const asBeginning = (form: string): string =>
  form.includes(' ') || standsWhole(form) ? quoteFtsPhrase(form) : `${quoteFtsPhrase(form)} *`;

export const allOf = (clauses: readonly Clause[]): string => `(${clauses.join(' AND ')})`;
const anyOf = (clauses: readonly string[]): string =>
  clauses.length > 1 ? `(${clauses.join(' OR ')})` : (clauses[0] ?? '');
