import { type RefObject, useEffect, useRef } from 'react';

/**
 * Whoever removes one thing after the other with the keyboard finds the next one in its place. The things carry their id
 * as `data-removable`, and the function that it gives is called with it before one is removed.
 */
export function useFocusAfterRemoval(
  list: RefObject<HTMLElement | null>,
  ids: readonly string[] | undefined,
  /** What gets the focus in the next one, as a selector. */
  control: string,
): (id: string) => void {
  const removed = useRef<{ readonly id: string; readonly position: number } | null>(null);
  const items = () => [...(list.current?.querySelectorAll<HTMLElement>('[data-removable]') ?? [])];
  useEffect(() => {
    const gone = removed.current;
    if (!gone || ids?.includes(gone.id)) return;
    removed.current = null;
    // Who has gone on meanwhile stays there.
    if (document.activeElement?.closest('[data-removable]')) return;
    const left = items();
    const next = left[Math.min(gone.position, left.length - 1)];
    (next?.querySelector<HTMLElement>(control) ?? list.current)?.focus();
  });
  return (id) => {
    removed.current = { id, position: items().findIndex((item) => item.dataset['removable'] === id) };
  };
}
