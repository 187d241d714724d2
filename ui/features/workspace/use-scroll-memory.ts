import { useLayoutEffect } from 'react';
import { useLocation, useNavigationType } from 'react-router';
import { whilePageGrows } from './while-page-grows.ts';

/** How far each page of the history was scrolled when the person left it. */
const positions = new Map<string, number>();

/** Brings the person back to the place that they left, when they return to a page by the way back. */
export function useScrollMemory(): void {
  const { key } = useLocation();
  const isSamePage = useNavigationType() === 'REPLACE';
  useLayoutEffect(() => {
    const scroller = document.querySelector('.kvFrameMain');
    if (!scroller) return;
    const wanted = positions.get(key) ?? 0;
    const remember = () => positions.set(key, scroller.scrollTop);
    // Where a page is scrolled to can't be said before it is laid out: that is the next frame's work, before it is seen. One
    // that only gets another address stays where it is, and is found there again.
    const giveUp = whilePageGrows(scroller, () => {
      if (isSamePage) remember();
      else scroller.scrollTop = wanted;
      return isSamePage || Math.abs(scroller.scrollTop - wanted) < 1;
    });
    scroller.addEventListener('scroll', remember, { passive: true });
    return () => {
      giveUp();
      scroller.removeEventListener('scroll', remember);
    };
  }, [key, isSamePage]);
}
