import { useLayoutEffect } from 'react';
import { useLocation, useNavigationType } from 'react-router';

/** How far each page of the history was scrolled when the person left it. */
const positions = new Map<string, number>();
/** As long as a page may take to grow to its old height. */
const PATIENCE_MS = 1_000;

/** Brings the person back to the place that they left, when they return to a page by the way back. */
export function useScrollMemory(): void {
  const { key } = useLocation();
  const isSamePage = useNavigationType() === 'REPLACE';
  useLayoutEffect(() => {
    const scroller = document.querySelector('.kvFrameMain');
    if (!scroller) return;
    const wanted = positions.get(key) ?? 0;
    const start = performance.now();
    let frame = 0;
    const restore = () => {
      scroller.scrollTop = wanted;
      const isThere = Math.abs(scroller.scrollTop - wanted) < 1;
      // What is still being fetched may make the page as high as it was.
      const isGrowing =
        performance.now() - start < PATIENCE_MS || scroller.querySelector('[aria-busy="true"]') !== null;
      if (!isThere && isGrowing) frame = requestAnimationFrame(restore);
    };
    const remember = () => positions.set(key, scroller.scrollTop);
    // Where a page is scrolled to can't be said before it is laid out: that is the next frame's work, before it is seen. One
    // that only gets another address stays where it is, and is found there again.
    frame = requestAnimationFrame(isSamePage ? remember : restore);
    const giveUp = () => cancelAnimationFrame(frame);
    scroller.addEventListener('scroll', remember, { passive: true });
    scroller.addEventListener('wheel', giveUp, { passive: true });
    return () => {
      giveUp();
      scroller.removeEventListener('scroll', remember);
      scroller.removeEventListener('wheel', giveUp);
    };
  }, [key, isSamePage]);
}
