import { monthsOf, writtenAmounts } from '../keyword-search/search-index-payload.ts';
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

/**
 * Every text in which the words of a search may stand, those first that cost least to read. The full-text index of the
 * vault holds the same words, so that it can propose whom to read.
 */
export function* searchableTexts(document: SearchableDocument): Generator<string> {
  yield* detailTexts(document);
  for (const { text } of document.pages) if (text) yield text;
}

/** What is known of the document, in every form in which it is searched for. */
function* detailTexts(document: SearchableDocument): Generator<string> {
  // Most searches for a kind of document end here.
  if (document.docType) yield document.docType;
  yield* knownTexts(document);
  yield* writtenAmounts(document.fields['invoiceTotal']);
}

/** The same without the pages. */
export function* knownTexts(document: SearchableDocument): Generator<string> {
  const { filename, provider, docType, subtype, fields, dates } = document;
  const known = SEARCHED_FIELDS.map((name) => fields[name]);
  const days = SEARCHED_DATES.map((role) => dates[role]);
  for (const text of [filename, ...ownersIn(document), provider, docType, subtype, ...known, ...days])
    if (text) yield String(text);
  yield* monthsOf(days);
  yield* document.facts;
}
