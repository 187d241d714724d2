import { useEffect, useLayoutEffect, useRef } from 'react';

/** By then the window has been drawn, and a screen reader knows where the focus is. */
export const LEAVING_MS = 100;

/**
 * The design library makes the page behind a dialog inert at the moment when the focus leaves it. A screen reader hears
 * first that its place is gone, finds another by itself, and then takes no notice of the focus: it says nothing of the
 * dialog, and takes what the person types there for its own commands. So the page goes a moment after the focus.
 */
export function useLeavingPage(isOpen: boolean): void {
  const goneBefore = useRef<readonly HTMLElement[]>([]);
  // The library acts between these two: after every layout effect, and in a child of the component that calls this.
  useLayoutEffect(() => {
    goneBefore.current = listInert();
  }, [isOpen]);
  useEffect(() => {
    if (!isOpen) return undefined;
    const leaving = listInert().filter((element) => !goneBefore.current.includes(element));
    const setInert = (isInert: boolean) => {
      for (const element of leaving) element.inert = isInert;
    };
    setInert(false);
    const timer = setTimeout(setInert, LEAVING_MS, true);
    return () => clearTimeout(timer);
  }, [isOpen]);
}

const listInert = () => [...document.querySelectorAll<HTMLElement>('body > [inert]')];
