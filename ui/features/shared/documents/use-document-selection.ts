import { useEffect, useMemo, useRef, useState } from 'react';
import { idsBetween, type ListedIds } from './library-lists.ts';

/** Which documents of a list are selected, in the order in which they were chosen. */
export function useDocumentSelection(list: ListedIds) {
  const [selectedIds, setSelectedIds] = useState<ReadonlySet<string>>(NONE);
  const anchorId = useRef('');

  // What is no longer listed can't stay selected behind the person's back.
  const total = list.documents?.length ?? 0;
  const latest = useRef({ list, selectedIds });
  useEffect(() => {
    latest.current = { list, selectedIds };
  });
  useEffect(() => {
    if (latest.current.selectedIds.size === 0) return;
    let isCurrent = true;
    idsBetween(latest.current.list, 0, total - 1).then(
      (ids) => {
        const listed = new Set(ids);
        if (isCurrent) setSelectedIds((current) => new Set([...current].filter((id) => listed.has(id))));
      },
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [total]);

  const actions = useMemo(
    () => ({
      toggleDocument: (id: string) => {
        anchorId.current = id;
        setSelectedIds((current) => {
          const next = new Set(current);
          if (!next.delete(id)) next.add(id);
          return next;
        });
      },
      /** Adds everything from the document that was chosen last up to this one, as the list shows them. */
      selectUpTo: async (id: string, shown: ListedIds) => {
        const placeOf = (wanted: string) => shown.documents?.findIndex((one) => one?.id === wanted) ?? -1;
        const end = placeOf(id);
        const anchor = placeOf(anchorId.current);
        const start = anchor < 0 ? end : anchor;
        if (anchor < 0) anchorId.current = id;
        const range = await idsBetween(shown, Math.min(start, end), Math.max(start, end));
        setSelectedIds((current) => new Set([...current, ...range]));
      },
      selectAll: async (shown: ListedIds) =>
        setSelectedIds(new Set(await idsBetween(shown, 0, (shown.documents?.length ?? 0) - 1))),
      clearSelection: () => setSelectedIds(NONE),
    }),
    [],
  );
  return { selectedIds, ...actions };
}

const NONE: ReadonlySet<string> = new Set();
