import { useMemo, useRef, useState } from 'react';

/** The modifier keys that were held while a document was chosen. */
export interface SelectionCause {
  readonly shiftKey: boolean;
}

export interface Identified {
  readonly id: string;
}

/** Which of the listed documents are selected, in the order in which they were chosen. */
export function useDocumentSelection(documents: readonly Identified[]) {
  const [chosenIds, setChosenIds] = useState<ReadonlySet<string>>(NONE);
  const anchorId = useRef('');

  // What is no longer listed can't stay selected behind the person's back.
  const selectedIds = useMemo(() => {
    if (chosenIds.size === 0) return NONE;
    const listed = new Set(documents.map(({ id }) => id));
    return new Set([...chosenIds].filter((id) => listed.has(id)));
  }, [chosenIds, documents]);

  const actions = useMemo(
    () => ({
      toggleDocument: (id: string) => {
        anchorId.current = id;
        setChosenIds((current) => {
          const next = new Set(current);
          if (!next.delete(id)) next.add(id);
          return next;
        });
      },
      /** Adds everything from the document that was chosen last up to this one, as the list shows them. */
      selectUpTo: (id: string, list: readonly Identified[]) => {
        const end = list.findIndex((document) => document.id === id);
        const anchor = list.findIndex((document) => document.id === anchorId.current);
        const start = anchor < 0 ? end : anchor;
        const range = list.slice(Math.min(start, end), Math.max(start, end) + 1);
        if (anchor < 0) anchorId.current = id;
        setChosenIds((current) => new Set([...current, ...range.map((document) => document.id)]));
      },
      selectAll: (list: readonly Identified[]) => setChosenIds(new Set(list.map(({ id }) => id))),
      clearSelection: () => setChosenIds(NONE),
    }),
    [],
  );
  return { selectedIds, ...actions };
}

const NONE: ReadonlySet<string> = new Set();
