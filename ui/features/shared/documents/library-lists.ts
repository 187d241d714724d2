import type { LibraryDocument, LibraryPart } from '@korvano/shared/bridge/library.ts';
import { startTransition, useCallback, useEffect, useMemo, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';

/** A place for every document of a list; those that nobody has looked at yet are empty. */
export type ListedDocuments = readonly (LibraryDocument | undefined)[];

export interface LibraryList {
  readonly part: LibraryPart;
  /** Null until the first answer. */
  readonly documents: ListedDocuments | null;
  /** Tells which places are in sight: their documents are fetched. */
  readonly show: (first: number, last: number) => void;
}

/** What selecting needs to know of a list. */
export interface ListedIds {
  readonly part: LibraryPart;
  readonly documents: readonly ({ readonly id: string } | undefined)[] | null;
}

/** Places are asked for in groups, so that whoever scrolls does not ask for every row. */
const GROUP = 50;
/** The main process answers no more at once. */
const MOST_GROUPS = 4;
/** Lists that left the screen and are still kept for whoever comes back. */
const KEPT_LISTS = 8;

interface Entry {
  readonly part: LibraryPart;
  documents: ListedDocuments | null;
  /** Groups in sight, or those that were when the list was last on the screen. */
  first: number;
  last: number;
  /** How many places on the screen show it. */
  places: number;
  /** Counts the times that the list may have changed, and with which of them the last answer came. */
  change: number;
  answered: number;
  /** The groups that were asked for since the last change. */
  readonly asked: Set<number>;
}

/**
 * The lists of documents that the screens show. However long a list is, only what comes into sight is fetched. It is kept
 * afterwards, so that a person who comes back finds it at once.
 */
export class LibraryLists {
  readonly #lists = new Map<string, Entry>();
  readonly #listeners = new Set<() => void>();

  subscribe(listener: () => void): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }

  documentsOf(part: LibraryPart): ListedDocuments | null {
    return this.#lists.get(keyOf(part))?.documents ?? null;
  }

  /** Keeps the list current while it is on the screen; the returned function ends that. */
  watch(part: LibraryPart): () => void {
    const entry = this.#entryOf(part);
    entry.places += 1;
    void this.#renew(entry).catch(() => {});
    return () => {
      entry.places -= 1;
      const unseen = [...this.#lists].filter(([, { places }]) => places === 0);
      for (const [key] of unseen.slice(0, -KEPT_LISTS)) this.#lists.delete(key);
    };
  }

  show(part: LibraryPart, first: number, last: number): void {
    const entry = this.#entryOf(part);
    entry.first = Math.floor(Math.max(first, 0) / GROUP);
    entry.last = Math.min(Math.floor(Math.max(last, 0) / GROUP), entry.first + MOST_GROUPS - 1);
    // Who asks for the whole list again, as others do all the time, gets these too.
    void this.#fetchMissing(entry).catch(() => {});
  }

  /** Asks again for what is in sight. Fails when some of it cannot be had; what was there stays. */
  async refresh(): Promise<void> {
    await Promise.all(
      [...this.#lists.values()].filter(({ places }) => places > 0).map((entry) => this.#renew(entry)),
    );
  }

  /** Nothing of a vault's documents stays after its lock; answers that are still on their way are dropped. */
  forgetAll(): void {
    this.#lists.clear();
    this.#tell();
  }

  #entryOf(part: LibraryPart): Entry {
    const key = keyOf(part);
    const entry = this.#lists.get(key) ?? {
      part,
      documents: null,
      first: 0,
      last: 0,
      places: 0,
      change: 0,
      answered: 0,
      asked: new Set<number>(),
    };
    // The last used stands last.
    this.#lists.delete(key);
    this.#lists.set(key, entry);
    return entry;
  }

  #renew(entry: Entry): Promise<void> {
    entry.change += 1;
    entry.asked.clear();
    return this.#fetchMissing(entry);
  }

  async #fetchMissing(entry: Entry): Promise<void> {
    const { part, change, asked } = entry;
    const missing: number[] = [];
    for (let group = entry.first; group <= entry.last; group += 1) if (!asked.has(group)) missing.push(group);
    const [first] = missing;
    if (first === undefined) return;
    for (const group of missing) asked.add(group);
    const start = first * GROUP;
    const count = ((missing.at(-1) ?? first) + 1) * GROUP - start;
    try {
      const { documents, total } = await getBridge().vault.listLibraryRange(part, start, count);
      if (this.#lists.get(keyOf(part)) !== entry || change < entry.answered) return;
      entry.answered = change;
      const hasMoved = entry.documents !== null && entry.documents.length !== total;
      const places: (LibraryDocument | undefined)[] =
        entry.documents && !hasMoved ? [...entry.documents] : Array.from({ length: total });
      for (const [index, document] of documents.entries()) places[start + index] = document;
      entry.documents = places;
      this.#tell();
      if (!hasMoved || change !== entry.change) return;
      // What was fetched before stands in other places now.
      asked.clear();
      for (const group of missing) asked.add(group);
      await this.#fetchMissing(entry);
    } catch (error) {
      if (change === entry.change) for (const group of missing) asked.delete(group);
      throw error;
    }
  }

  #tell(): void {
    for (const listener of this.#listeners) listener();
  }
}

const keyOf = ({ inFolder, notInFolder, family, order }: LibraryPart) =>
  JSON.stringify([inFolder, notInFolder, family, order]);

/** The one store of the page. */
export const libraryLists = new LibraryLists();

/** A part of the library, kept current while the component is shown. */
export function useLibraryList({ inFolder, notInFolder, family, order }: LibraryPart): LibraryList {
  const part = useMemo<LibraryPart>(
    () => ({
      ...(inFolder && { inFolder }),
      ...(notInFolder && { notInFolder }),
      ...(family && { family }),
      ...(order && { order }),
    }),
    [inFolder, notInFolder, family, order],
  );
  const [answer, setAnswer] = useState({ part, documents: libraryLists.documentsOf(part) });
  useEffect(() => {
    let shown = libraryLists.documentsOf(part)?.length ?? 0;
    const read = () => {
      const documents = libraryLists.documentsOf(part);
      const show = () => setAnswer({ part, documents });
      // A whole screen of documents takes time to draw, in which the person may already do something else. What they took
      // away is gone at once.
      if (documents && documents.length >= shown) startTransition(show);
      else show();
      shown = documents?.length ?? 0;
    };
    const unsubscribe = libraryLists.subscribe(read);
    const leave = libraryLists.watch(part);
    return () => {
      unsubscribe();
      leave();
    };
  }, [part]);
  // Of a part that was asked for only now, what is known from before.
  const documents = answer.part === part ? answer.documents : libraryLists.documentsOf(part);
  const show = useCallback((first: number, last: number) => libraryLists.show(part, first, last), [part]);
  return useMemo(() => ({ part, documents, show }), [part, documents, show]);
}

/** The ids of the documents from one place up to another, in sight or not. */
export async function idsBetween(
  { part, documents }: ListedIds,
  first: number,
  last: number,
): Promise<readonly string[]> {
  const known = (documents ?? []).slice(first, last + 1);
  const ids = known.flatMap((document) => document?.id ?? []);
  return ids.length === last - first + 1
    ? ids
    : getBridge().vault.listLibraryIds(part, first, last - first + 1);
}
