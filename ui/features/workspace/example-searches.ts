/*
 * Builds suggested searches from the documents at hand and uses the fixed entry of
 * EXAMPLE_SEARCHES for a kind that the documents cannot supply. The topic, owner, provider and
 * date are picked independently, so they may come from different documents. The combined example
 * first tries to take both of its conditions from a single document. The helpers answer an empty
 * string or null for unusable metadata, and that is what triggers each fallback.
 */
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
  // Taken by position, so the order of EXAMPLE_SEARCHES matters. An entry that is absent becomes
  // undefined and is dropped by the filter at the end.
  const [byWord, byMeaning, byState, byDate] = EXAMPLE_SEARCHES;
  const topic = topicOf(documents.find((document) => topicOf(document)));
  const owner = mostFrequentOwner(documents);
  // The first provider that is not blank wins, not the most frequent one.
  const provider = documents.map(({ providerName }) => providerName?.trim()).find(Boolean);
  const date = documents.map(describeExampleDate).find((phrase) => phrase !== null);
  return [
    topic ? exampleSearch(topic, byWord?.description ?? '', 'search') : byWord,
    owner ? exampleSearch(ownedBy(owner), 'By owner · filter by document owner', 'person') : byMeaning,
    provider
      ? exampleSearch(
          `documents from ${JSON.stringify(provider)}`,
          'Metadata · filter by provider',
          'business',
        )
      : byState,
    date
      ? exampleSearch(`documents ${date.phrase}`, `Date range · filter by ${date.label}`, 'event')
      : byDate,
    combinedExample(documents, owner),
  ].filter((example) => example !== undefined);
}

/**
 * JSON.stringify adds the double quotes and escapes quotes and backslashes inside the name, so it
 * stays within one pair of quotes.
 */
const ownedBy = (owner: string): string => `documents owned by ${JSON.stringify(owner)}`;

const topicOf = (document: ExampleDocument | undefined): string =>
  document?.docType && document.docType !== 'Other' ? document.docType.toLowerCase() : '';

/** Two conditions that one document fulfils, so that the example finds it. */
function combinedExample(
  documents: readonly ExampleDocument[],
  mostFrequent: string,
): SearchSuggestion | undefined {
  const combined = (query: string, conditions: string) =>
    exampleSearch(query, `Combined search · ${conditions}`, 'filter_alt');
  // Keeps each document together with its own date phrase, so that both conditions below describe
  // the same document.
  const dated = documents.flatMap((document) => {
    const date = describeExampleDate(document);
    return date ? [{ document, date }] : [];
  });
  // Given a single document, mostFrequentOwner answers that document's owner in cleaned form. This
  // owner may differ from the most frequent one.
  const owned = dated.find(({ document }) => mostFrequentOwner([document]));
  if (owned)
    return combined(
      `${ownedBy(mostFrequentOwner([owned.document]))} ${owned.date.phrase}`,
      `owner and ${owned.date.label}`,
    );
  const known = dated.find(({ document }) => topicOf(document));
  if (known)
    return combined(
      `${topicOf(known.document)} documents ${known.date.phrase}`,
      `topic and ${known.date.label}`,
    );
  // Reached when no document with a usable date has an owner or a topic.
  if (mostFrequent) return combined(`${ownedBy(mostFrequent)} needing review`, 'owner and review status');
  return EXAMPLE_SEARCHES.at(-1);
}

/** In the form in which the name was seen first; empty when no document has an owner. */
export function mostFrequentOwner(documents: readonly Pick<ExampleDocument, 'ownerName'>[]): string {
  // The key is in lower case while the value keeps the first spelling: "Ann Lee" followed by "ANN
  // LEE" gives one entry named "Ann Lee" with count 2.
  const owners = new Map<string, { readonly name: string; count: number }>();
  for (const { ownerName } of documents) {
    // NFC makes composed and decomposed accents equal, and runs of white space become one space.
    const name = ownerName?.normalize('NFC').replace(/\s+/g, ' ').trim() ?? '';
    if (!name) continue;
    const seen = owners.get(name.toLowerCase()) ?? { name, count: 0 };
    seen.count += 1;
    owners.set(name.toLowerCase(), seen);
  }
  // Without the 0, an empty map would give -Infinity.
  const most = Math.max(0, ...[...owners.values()].map(({ count }) => count));
  // A Map keeps insertion order, so a tie goes to the owner seen first.
  return [...owners.values()].find(({ count }) => count === most)?.name ?? '';
}

export interface DatePhrase {
  /** Such as "expiring in March 2027". */
  readonly phrase: string;
  /** What the date is. */
  readonly label: string;
}

/** The month of the document's first date. */
export function describeExampleDate(document: ExampleDocument): DatePhrase | null {
  const dates = [
    ['expiring', 'expiry', document.expiryDate],
    ['issued', 'issue date', document.issueDate],
    ['imported', 'import date', document.importedAt],
  ] as const;
  // An unusable date falls through to the next kind, so a document with a broken expiry date can
  // still be described by its issue date.
  for (const [verb, label, stored] of dates) {
    // A missing or malformed value leaves the parts empty, which makes the year 0 and fails the
    // check below. A time after the T is ignored, so no time zone shifts the day.
    const [, year = '', month = '', day = ''] = /^(\d{4})-(\d{2})-(\d{2})(?:T.*)?$/.exec(stored ?? '') ?? [];
    const date = new Date(Date.UTC(Number(year), Number(month) - 1, Number(day)));
    // Date.UTC rolls impossible days over: 2026-02-30 becomes 2 March, whose month no longer
    // matches, so it is refused.
    if (Number(year) >= 1000 && date.getUTCMonth() === Number(month) - 1 && date.getUTCDate() === Number(day))
      return { phrase: `${verb} in ${MONTHS[Number(month) - 1]} ${year}`, label };
  }
  return null;
}
