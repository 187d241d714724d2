import { type RefObject, useLayoutEffect, useState } from 'react';

/** An element's width in pixels, which changes with the window; 0 until it is measured. */
export function useWidth(reference: RefObject<HTMLElement | null>): number {
  const [width, setWidth] = useState(0);
  useLayoutEffect(() => {
    const element = reference.current;
    if (!element) return;
    const measure = () => setWidth(element.clientWidth);
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    return () => observer.disconnect();
  }, [reference]);
  return width;
}
