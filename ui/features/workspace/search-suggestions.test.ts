/*
 * Checks what the search box offers for typed text and which example searches are built from a
 * person's documents. The suggestion tests pin order, quoting, deduplication and the upper limit;
 * the table at the end pins how examples are worded from owners, kinds and dates.
 */
import { expect, test } from 'vitest';
import { buildSearchSuggestions } from './build-search-suggestions.ts';
import { buildExampleSearches } from './example-searches.ts';

const SOURCES = {
  documents: [],
  savedViews: [],
  recentSearches: [],
  folders: [],
  collections: [],
  items: [],
};
/**
 * The provider and the kind are the same for each paper made here, so anything offered for them
 * twice would show up as a duplicate.
 */
const bank = (id: string) => ({
  id,
  originalName: `${id}.pdf`,
  providerName: 'City Bank',
  docType: 'Finance',
});

test('what is typed offers earlier searches, papers, their kinds, folders and items, each once', () => {
  const sources = {
    documents: [bank('bank-1'), bank('bank-2')],
    savedViews: [],
    recentSearches: [{ id: 'bank fees', query: 'bank fees' }],
    folders: [{ id: 'f', name: 'Bank', pathLabel: 'Home / Bank' }],
    collections: [{ id: 'c', slug: 'bank-papers', name: 'Bank papers' }],
    items: [{ id: 'i', type: 'login', title: 'My bank' }],
  };
  // The flag tells whether choosing opens a place or runs a search. Two papers share "City Bank",
  // yet the provider is expected once, right after the first paper, and in quotes because of its
  // space.
  expect(buildSearchSuggestions('BANK', sources).map(({ query, to }) => [query, Boolean(to)])).toEqual([
    ['bank fees', false],
    ['"bank-1"', true],
    ['provider:"City Bank"', false],
    ['"bank-2"', true],
    ['folder:Bank', true],
    ['collection:bank-papers', false],
    ['My bank', true],
  ]);
  // A typed prefix narrows the offer to that field: "fin" is completed to the stored spelling
  // "Finance", and no paper is offered by name.
  expect(buildSearchSuggestions('type:fin', sources).map(({ query }) => query)).toEqual(['type:Finance']);
});

test('a paper is offered by the title that it has besides its file’s name', () => {
  const documents = [{ id: 'a', originalName: 'scan-7.pdf', documentTitle: 'Flat on Mill Lane' }];
  const offered = (typed: string) =>
    buildSearchSuggestions(typed, { ...SOURCES, documents }).map(({ label }) => label);
  // The label is the name that matched: "scan" finds the file name, "mill" the title, and "bill"
  // neither.
  expect(['scan', 'mill', 'bill'].map(offered)).toEqual([['scan-7.pdf'], ['Flat on Mill Lane'], []]);
});

test('never more than eight are offered', () => {
  const documents = Array.from({ length: 12 }, (_, index) => bank(`bank-${index}`));
  expect(buildSearchSuggestions('bank', { ...SOURCES, documents })).toHaveLength(8);
});

// "Ada  May" and "ada may" count as one owner, written with a single space, and are preferred to
// Bo Lee, who comes first. 2025-02-30 is not a day of the calendar, and the expected example uses
// the month of import instead.
test.each([
  [
    'of documents with an owner',
    [{ ownerName: 'Bo Lee' }, { ownerName: 'Ada  May', expiryDate: '2027-03-09' }, { ownerName: 'ada may' }],
    ['documents owned by "Ada May"', 'documents owned by "Ada May" expiring in March 2027'],
  ],
  [
    'of one without',
    [{ docType: 'Tax', issueDate: '2025-02-30', importedAt: '2026-12-01T09:00:00Z' }],
    ['papers about knee surgery recovery', 'tax documents imported in December 2026'],
  ],
  ['of none', [], ['papers about knee surgery recovery', 'insurance documents expiring next month']],
])('examples %s combine what one of them fulfils', (_name, documents, [second, last]) => {
  const examples = buildExampleSearches(documents).map(({ query }) => query);
  // Positions 1 and 4 are the second and the fifth example; the others are not checked here.
  expect([examples[1], examples[4]]).toEqual([second, last]);
});
