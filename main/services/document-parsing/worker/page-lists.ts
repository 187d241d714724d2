import { isRecord } from '@korvano/shared/json/records.ts';

// A long document's pages hold hundreds of thousands of small records. Received in one message they would hold up the
// main thread, so its page lists travel apart, a few pages at a time.

/** Stands in a record where one of its page lists belongs. */
interface ListReference {
  readonly pageList: number;
}

/** How many small records one message may hold. */
const MESSAGE_SIZE = 1500;

/** The record without its page lists, and the lists; one that stands in several places is there once. */
export function detachPageLists(record: unknown): { record: unknown; lists: readonly unknown[][] } {
  const lists: unknown[][] = [];
  const detached = mapPages(record, (pages) => {
    if (!Array.isArray(pages) || pages.length === 0) return pages;
    if (!lists.includes(pages)) lists.push(pages);
    return { pageList: lists.indexOf(pages) } satisfies ListReference;
  });
  return { record: detached, lists };
}

/** The record with the lists in their places again. */
export function attachPageLists(record: unknown, lists: readonly (readonly unknown[])[]): unknown {
  return mapPages(record, (pages) =>
    isRecord(pages) && typeof pages['pageList'] === 'number' ? lists[pages['pageList']] : pages,
  );
}

/** The list in parts that are small enough for one message. */
export function* splitPages(pages: readonly unknown[]): Generator<unknown[]> {
  let part: unknown[] = [];
  let size = 0;
  for (const page of pages) {
    part.push(page);
    size += countRecords(page);
    if (size < MESSAGE_SIZE) continue;
    yield part;
    part = [];
    size = 0;
  }
  if (part.length > 0) yield part;
}

function countRecords(page: unknown): number {
  if (!isRecord(page)) return 1;
  return Object.values(page).reduce<number>(
    (sum, member) => sum + (Array.isArray(member) ? member.length : 0),
    1,
  );
}

function mapPages(value: unknown, map: (pages: unknown) => unknown): unknown {
  if (Array.isArray(value)) return value.map((item) => mapPages(item, map));
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, member]) => [
      key,
      key === 'pages' ? map(member) : mapPages(member, map),
    ]),
  );
}
