import { useEffect, useState } from 'react';

/** Whether the pointer is over what the page shows, and not over the strips and bars around it. */
let isInPage = false;
const waiting = new Set<() => void>();

function follow(target: EventTarget | null): void {
  isInPage = target instanceof Element && target.closest('main') !== null;
  if (!isInPage) for (const show of waiting) show();
}

document.addEventListener('pointerover', ({ target }) => follow(target));
document.documentElement.addEventListener('pointerleave', () => follow(null));

/**
 * For a strip above the page that comes and goes by itself. Nothing may move under a pointer that is about to click, so
 * the strip, or the room that it took, changes only once the pointer is elsewhere. What the person does to the strip
 * itself counts at once, by `hide`.
 */
export function useCalmStrip(
  isWanted: boolean,
  {
    comesAtOnce = false,
  }: { /** For what the person has just asked for. */ readonly comesAtOnce?: boolean } = {},
) {
  const [isShown, setShown] = useState(isWanted);
  useEffect(() => {
    if (isShown === isWanted) return;
    const show = () => setShown(isWanted);
    if (!isInPage || (isWanted && comesAtOnce)) return show();
    waiting.add(show);
    return () => void waiting.delete(show);
  }, [isShown, isWanted, comesAtOnce]);
  return { isShown, hide: () => setShown(false) };
}
