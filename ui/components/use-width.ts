import { type RefObject, useLayoutEffect, useState } from 'react';

/** By name, the width that an element had when it was last seen. */
const lastWidths = new Map<string, number>();

/**
 * An element's width in pixels, which changes with the window; 0 until it is measured. Under its name the width is
 * remembered for the next time that the element is shown: it is measured when the page is laid out, after its drawing.
 */
export function useWidth(reference: RefObject<HTMLElement | null>, name: string): number {
  const [width, setWidth] = useState(() => lastWidths.get(name) ?? 0);
  useLayoutEffect(() => {
    const element = reference.current;
    if (!element) return;
    const measure = () => {
      lastWidths.set(name, element.clientWidth);
      setWidth(element.clientWidth);
    };
    const frame = lastWidths.get(name) ? 0 : requestAnimationFrame(measure);
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    return () => {
      cancelAnimationFrame(frame);
      observer.disconnect();
    };
  }, [reference, name]);
  return width;
}
