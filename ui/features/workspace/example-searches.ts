import { EXAMPLE_SEARCHES, exampleSearch, type SearchSuggestion } from './search-suggestions.ts';

/** What examples are made from. */
export interface ExampleDocument {
  readonly docType?: string | null;
  readonly providerName?: string | null;
  readonly ownerName?: string | null;
  readonly expiryDate?: string | null;
  readonly issueDate?: string | null;
  readonly importedAt?: string | null;
}

const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

/** Searches that would find something among these documents: one of each way to search. */
export function buildExampleSearches(documents: readonly ExampleDocument[]): readonly SearchSuggestion[] {
  if (documents.length === 0) return EXAMPLE_SEARCHES;
  const [byWord, byMeaning, byState, byDate, allAtOnce] = EXAMPLE_SEARCHES;
  const topic = documents.map(({ docType }) => docType).find((type) => type && type !== 'Other');
  const owner = mostFrequentOwner(documents);
  const provider = documents.map(({ providerName }) => providerName?.trim()).find(Boolean);
  const date = documents.map(describeExampleDate).find((phrase) => phrase !== null);
  const ownedBy = `documents owned by ${JSON.stringify(owner)}`;
  return [
    topic ? exampleSearch(topic.toLowerCase(), 'By a word', 'match_word') : byWord,
    owner ? exampleSearch(ownedBy, 'By whose they are', 'person') : byMeaning,
    provider
      ? exampleSearch(`documents from ${JSON.stringify(provider)}`, 'By who sent them', 'business')
      : byState,
    date ? exampleSearch(`documents ${date}`, 'By a date', 'event_upcoming') : byDate,
    owner && date ? exampleSearch(`${ownedBy} ${date}`, 'All at once', 'manage_search') : allAtOnce,
  ].filter((example) => example !== undefined);
}

/** In the form in which the name was seen first; empty when no document has an owner. */
export function mostFrequentOwner(documents: readonly Pick<ExampleDocument, 'ownerName'>[]): string {
  const owners = new Map<string, { readonly name: string; count: number }>();
  for (const { ownerName } of documents) {
    const name = ownerName?.normalize('NFC').replace(/\s+/g, ' ').trim() ?? '';
    if (!name) continue;
    const seen = owners.get(name.toLowerCase()) ?? { name, count: 0 };
    seen.count += 1;
    owners.set(name.toLowerCase(), seen);
  }
  const most = Math.max(0, ...[...owners.values()].map(({ count }) => count));
  return [...owners.values()].find(({ count }) => count === most)?.name ?? '';
}

/** The month of the document's first date, such as "expiring in March 2027". */
export function describeExampleDate(document: ExampleDocument): string | null {
  const dates = [
    ['expiring', document.expiryDate],
    ['issued', document.issueDate],
    ['imported', document.importedAt],
  ] as const;
  for (const [verb, stored] of dates) {
    const [, year = '', month = '', day = ''] = /^(\d{4})-(\d{2})-(\d{2})(?:T.*)?$/.exec(stored ?? '') ?? [];
    const date = new Date(Date.UTC(Number(year), Number(month) - 1, Number(day)));
    if (Number(year) >= 1000 && date.getUTCMonth() === Number(month) - 1 && date.getUTCDate() === Number(day))
      return `${verb} in ${MONTHS[Number(month) - 1]} ${year}`;
  }
  return null;
}
