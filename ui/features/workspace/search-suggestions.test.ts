import { expect, test } from 'vitest';
import { buildSearchSuggestions } from './build-search-suggestions.ts';
import { buildExampleSearches, describeExampleDate } from './example-searches.ts';

const SOURCES = {
  documents: [],
  savedViews: [],
  recentSearches: [],
  folders: [],
  collections: [],
  items: [],
};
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
  expect(buildSearchSuggestions('BANK', sources).map(({ query, to }) => [query, Boolean(to)])).toEqual([
    ['bank fees', false],
    ['"bank-1"', true],
    ['provider:"City Bank"', false],
    ['"bank-2"', true],
    ['folder:Bank', true],
    ['collection:bank-papers', false],
    ['My bank', true],
  ]);
  expect(buildSearchSuggestions('type:fin', sources).map(({ query }) => query)).toEqual(['type:Finance']);
});

test('never more than eight are offered', () => {
  const documents = Array.from({ length: 12 }, (_, index) => bank(`bank-${index}`));
  expect(buildSearchSuggestions('bank', { ...SOURCES, documents })).toHaveLength(8);
});

test('examples name the owner that most papers have, and a month in which one of them ends', () => {
  const documents = [
    { ownerName: 'Bo Lee' },
    { ownerName: 'Ada  May', expiryDate: '2027-03-09' },
    { ownerName: 'ada may' },
  ];
  const last = buildExampleSearches(documents).at(-1)?.query;
  expect(last).toBe('documents owned by "Ada May" expiring in March 2027');
  expect(describeExampleDate({ expiryDate: '2025-02-30' })).toBeNull();
});
