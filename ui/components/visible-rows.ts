import { type RefObject, startTransition, useLayoutEffect, useState } from 'react';

export interface VisibleRows {
  /** The rows in sight and a few around them. They may lie outside the grid. */
  readonly first: number;
  readonly last: number;
  readonly columns: number;
  /** Until the grid has been measured, right after its first drawing. */
  readonly isSupposed?: boolean;
}

interface Measures {
  readonly itemHeight: number;
  readonly itemWidth: number | undefined;
  readonly gap: number;
}

/** Rows that are drawn before they come into sight. */
const SPARE_ROWS = 3;
/** For the first drawing. */
const SUPPOSED_HEIGHT = 600;

/**
 * What was in sight of the last grid with items of a size, which the next one most likely has too. To measure a grid at
 * once would lay the whole page out in the middle of drawing it: its observer tells of it when it is laid out anyway.
 */
const lastInSight = new Map<string, VisibleRows>();

/** Which rows of a grid the person sees, while the page around it scrolls and changes its size. */
export function useVisibleRows(
  gridRef: RefObject<HTMLElement | null>,
  { itemHeight, itemWidth, gap }: Measures,
): VisibleRows {
  const stride = itemHeight + gap;
  const size = `${itemWidth} × ${stride}`;
  const [visible, setVisible] = useState<VisibleRows>(
    () =>
      lastInSight.get(size) ?? {
        first: 0,
        last: Math.ceil(SUPPOSED_HEIGHT / stride),
        columns: 1,
        isSupposed: true,
      },
  );

  useLayoutEffect(() => {
    const grid = gridRef.current;
    if (!grid) return;
    let scroller: Element | undefined;
    const measure = () => {
      scroller ??= watchScroller(grid);
      const box = grid.getBoundingClientRect();
      // The window's zoom is in the boxes but not in the page's own lengths.
      const zoom = box.width / grid.offsetWidth || 1;
      const above = (scroller.getBoundingClientRect().top - box.top) / zoom;
      const height = scroller.clientHeight || SUPPOSED_HEIGHT;
      const columns = itemWidth ? Math.max(Math.floor((grid.clientWidth + gap) / (itemWidth + gap)), 1) : 1;
      const inSight = {
        first: Math.floor(above / stride),
        last: Math.ceil((above + height) / stride),
        columns,
      };
      lastInSight.set(size, { first: 0, last: inSight.last - Math.max(inSight.first, 0), columns });
      const withSpare = { first: inSight.first - SPARE_ROWS, last: inSight.last + SPARE_ROWS, columns };
      setVisible((current) => (covers(current, inSight) ? current : inSight));
      // Nobody waits for these.
      startTransition(() => setVisible((current) => (areSame(current, withSpare) ? current : withSpare)));
    };
    // What stands above the grid moves it when it opens or closes, and then some element around both changes its size.
    const observer = new ResizeObserver(measure);
    const watchScroller = (start: Element): Element => {
      const found = scrollerAround(start);
      for (let element = start.parentElement; element; element = element.parentElement) {
        observer.observe(element);
        if (element === found) break;
      }
      found.addEventListener('scroll', measure, { passive: true });
      return found;
    };
    observer.observe(grid);
    return () => {
      observer.disconnect();
      scroller?.removeEventListener('scroll', measure);
    };
  }, [gridRef, stride, size, itemWidth, gap]);

  return visible;
}

function covers(drawn: VisibleRows, wanted: VisibleRows): boolean {
  return (
    !drawn.isSupposed &&
    drawn.columns === wanted.columns &&
    drawn.first <= Math.max(wanted.first, 0) &&
    drawn.last >= wanted.last
  );
}

function areSame(one: VisibleRows, other: VisibleRows): boolean {
  return (
    !one.isSupposed && one.first === other.first && one.last === other.last && one.columns === other.columns
  );
}

/** The element whose scrolling moves the given one. */
function scrollerAround(element: Element): Element {
  for (let around = element.parentElement; around; around = around.parentElement)
    if (/auto|scroll/.test(getComputedStyle(around).overflowY)) return around;
  return document.documentElement;
}
