import { type RefObject, useLayoutEffect, useState } from 'react';

export interface VisibleRows {
  /** The rows in sight and a few around them. They may lie outside the grid. */
  readonly first: number;
  readonly last: number;
  readonly columns: number;
}

interface Measures {
  readonly itemHeight: number;
  readonly itemWidth: number | undefined;
  readonly gap: number;
}

/** Rows that are drawn before they come into sight. */
const SPARE_ROWS = 3;
/** For the first drawing, and where nothing can be measured. */
const SUPPOSED_HEIGHT = 900;

/** Which rows of a grid the person sees, while the page around it scrolls and changes its size. */
export function useVisibleRows(
  gridRef: RefObject<HTMLElement | null>,
  { itemHeight, itemWidth, gap }: Measures,
): VisibleRows {
  const stride = itemHeight + gap;
  const [visible, setVisible] = useState<VisibleRows>({
    first: 0,
    last: Math.ceil(SUPPOSED_HEIGHT / stride),
    columns: 1,
  });

  useLayoutEffect(() => {
    const grid = gridRef.current;
    if (!grid) return;
    const scroller = scrollerAround(grid);
    const measure = () => {
      const box = grid.getBoundingClientRect();
      // The window's zoom is in the boxes but not in the page's own lengths.
      const zoom = box.width / grid.offsetWidth || 1;
      const above = (scroller.getBoundingClientRect().top - box.top) / zoom;
      const height = scroller.clientHeight || SUPPOSED_HEIGHT;
      const next = {
        first: Math.floor(above / stride) - SPARE_ROWS,
        last: Math.ceil((above + height) / stride) + SPARE_ROWS,
        columns: itemWidth ? Math.max(Math.floor((grid.clientWidth + gap) / (itemWidth + gap)), 1) : 1,
      };
      setVisible((current) => (areSame(current, next) ? current : next));
    };
    measure();
    // What stands above the grid moves it when it opens or closes, and then some element around both changes its size.
    const observer = new ResizeObserver(measure);
    for (let element: Element | null = grid; element; element = element.parentElement) {
      observer.observe(element);
      if (element === scroller) break;
    }
    scroller.addEventListener('scroll', measure, { passive: true });
    return () => {
      observer.disconnect();
      scroller.removeEventListener('scroll', measure);
    };
  }, [gridRef, stride, itemWidth, gap]);

  return visible;
}

function areSame(one: VisibleRows, other: VisibleRows): boolean {
  return one.first === other.first && one.last === other.last && one.columns === other.columns;
}

/** The element whose scrolling moves the given one. */
function scrollerAround(element: Element): Element {
  for (let around = element.parentElement; around; around = around.parentElement)
    if (/auto|scroll/.test(getComputedStyle(around).overflowY)) return around;
  return document.documentElement;
}
