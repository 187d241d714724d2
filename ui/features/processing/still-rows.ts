import type { QueueEntry } from '@korvano/shared/bridge/library.ts';
import { type RefObject, useEffect, useRef, useState } from 'react';

export interface ProcessingRow {
  readonly entry: QueueEntry;
  /**
   * `moved` stands in the other list by now, `gone` in none. Either keeps its place, without anything to press, until the
   * person has left the lists.
   */
  readonly place: 'here' | 'moved' | 'gone';
}

export interface ProcessingLists<Row = ProcessingRow> {
  readonly waitingForPerson: readonly Row[];
  readonly inProgress: readonly Row[];
}

interface Shown {
  /** What the rows were made from. */
  readonly source: ProcessingLists<QueueEntry>;
  readonly wasHeld: boolean;
  readonly rows: ProcessingLists;
}

/**
 * The rows of both lists, which keep still while the pointer or the keyboard is on them: a document that has been read
 * must not leave its place to the next one just as the person presses a button there.
 */
export function useStillRows(current: ProcessingLists<QueueEntry>) {
  const lists = useRef<HTMLDivElement>(null);
  const isHeld = useIsAttended(lists);
  const [{ source, wasHeld, rows }, setShown] = useState<Shown>(() => ({
    source: current,
    wasHeld: false,
    rows: rowsOf(current),
  }));
  if (source !== current || wasHeld !== isHeld)
    setShown({
      source: current,
      wasHeld: isHeld,
      rows: isHeld ? keepStill(rows, current) : rowsOf(current),
    });

  return { rows, lists };
}

/** Whether the pointer or the keyboard is on something in the element. */
function useIsAttended(element: RefObject<HTMLElement | null>): boolean {
  const [isPointed, setPointed] = useState(false);
  const [isFocused, setFocused] = useState(false);
  useEffect(() => {
    const page = document.documentElement;
    const isInside = ({ target }: Event) => element.current?.contains(target as Node) ?? false;
    const stopping = new AbortController();
    const { signal } = stopping;
    // What was under the pointer may be gone when it leaves, and would tell nobody.
    page.addEventListener('pointerover', (event) => setPointed(isInside(event)), { signal });
    page.addEventListener('pointerleave', () => setPointed(false), { signal });
    // A click leaves the focus behind when the pointer has gone on: only the keyboard works there.
    page.addEventListener(
      'focusin',
      (event) => setFocused(isInside(event) && (event.target as HTMLElement).matches(':focus-visible')),
      { signal },
    );
    return () => stopping.abort();
  }, [element]);
  return isPointed || isFocused;
}

const rowsOf = ({ waitingForPerson, inProgress }: ProcessingLists<QueueEntry>): ProcessingLists => ({
  waitingForPerson: waitingForPerson.map(inPlace),
  inProgress: inProgress.map(inPlace),
});

const inPlace = (entry: QueueEntry): ProcessingRow => ({ entry, place: 'here' });

/** Only below the last row is there room for new ones. */
function keepStill(shown: ProcessingLists, current: ProcessingLists<QueueEntry>): ProcessingLists {
  const everywhere = [...current.waitingForPerson, ...current.inProgress];
  const stay = (rows: readonly ProcessingRow[], list: readonly QueueEntry[]) =>
    rows.map(({ entry }): ProcessingRow => {
      const isSame = ({ id }: QueueEntry) => id === entry.id;
      const here = list.find(isSame);
      const moved = here ?? everywhere.find(isSame);
      return here ? inPlace(here) : { entry: moved ?? entry, place: moved ? 'moved' : 'gone' };
    });
  const known = new Set([...shown.waitingForPerson, ...shown.inProgress].map(({ entry }) => entry.id));
  return {
    waitingForPerson: stay(shown.waitingForPerson, current.waitingForPerson),
    inProgress: [
      ...stay(shown.inProgress, current.inProgress),
      ...current.inProgress.filter(({ id }) => !known.has(id)).map(inPlace),
    ],
  };
}
