import { monthsOf } from '../keyword-search/search-index-payload.ts';
import { ownersIn } from './search-record.ts';
import type { SearchableDocument } from './searchable-document.ts';

/** The others are amounts and states, which stand among the facts where the paper says them. */
const SEARCHED_FIELDS = [
  'title',
  'identifier',
  'previousIdentifier',
  'guardian',
  'beneficiary',
  'species',
] as const;
const SEARCHED_DATES = ['issue', 'expiry', 'renewal'] as const;

/** What is known of the document beside its pages, in every form in which it is searched for. */
export function* knownTexts(document: SearchableDocument): Generator<string> {
  const { filename, provider, docType, subtype, fields, dates } = document;
  const known = SEARCHED_FIELDS.map((name) => fields[name]);
  const days = SEARCHED_DATES.map((role) => dates[role]);
  for (const text of [filename, ...ownersIn(document), provider, docType, subtype, ...known, ...days])
    if (text) yield String(text);
  yield* monthsOf(days);
  yield* document.facts;
}
