import './windowed-grid.css';
import {
  type ComponentProps,
  type FocusEvent,
  Fragment,
  type KeyboardEvent,
  memo,
  type ReactNode,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { classNames } from './class-names.ts';
import { Skeleton } from './skeleton.tsx';
import { useVisibleRows, type VisibleRows } from './visible-rows.ts';

/** What the outer element of an item needs to be a cell of the grid. */
export interface GridCell {
  role: 'gridcell';
  /** Only the current cell is a tab stop. Controls inside a cell follow it: `excludeFromTabOrder={tabIndex === -1}`. */
  tabIndex: 0 | -1;
  'data-cell': number;
}

export interface WindowedGridProps<Item>
  extends Omit<ComponentProps<'div'>, 'children' | 'role' | 'onFocus' | 'ref'> {
  /** The grid's accessible name. */
  label: string;
  /** One for every place; where it is undefined, a sign of it stands until it comes. */
  items: readonly (Item | undefined)[];
  /** Tells which places are in sight, for whoever fetches their items only then. */
  onShow?: ((first: number, last: number) => void) | undefined;
  itemKey: (item: Item) => string;
  /** Draws an item, whose outer element takes the cell's properties. */
  renderItem: (item: Item, cell: GridCell, index: number) => ReactNode;
  /** The height of every item in pixels. */
  itemHeight: number;
  /** The least width of an item; as many as fit share the whole width. Without it, one has all of it. */
  itemWidth?: number;
  gap?: number;
  /** The key of the item that has the focus from the start, for a person who comes back to it. */
  initialFocus?: string;
}

/**
 * Any number of things in a page that scrolls, of which only those in sight are drawn. The arrow keys, Home, End and
 * the page keys lead from one to the next; Tab leaves the grid.
 */
export function WindowedGrid<Item>({
  label,
  items,
  onShow,
  itemKey,
  renderItem,
  itemHeight,
  itemWidth,
  gap = 0,
  initialFocus,
  className,
  onKeyDown,
  style,
  ...rest
}: WindowedGridProps<Item>) {
  const gridRef = useRef<HTMLDivElement>(null);
  const { first, last, columns, isSupposed } = useVisibleRows(gridRef, { itemHeight, itemWidth, gap });
  const [returnedTo] = useState(() =>
    initialFocus ? items.findIndex((item) => item && itemKey(item) === initialFocus) : -1,
  );
  const [current, setCurrent] = useState(Math.max(returnedTo, 0));
  const wantsFocus = useRef(returnedTo >= 0);
  const shownCurrent = Math.min(current, Math.max(items.length - 1, 0));
  const rowCount = Math.ceil(items.length / columns);

  const isDrawn = useRef(false);
  useLayoutEffect(() => {
    if (!wantsFocus.current) return;
    const focusCurrent = () => {
      const cell = gridRef.current?.querySelector<HTMLElement>(`[data-cell="${shownCurrent}"]`);
      cell?.focus();
      // The item that takes the place of its sign gets the focus too.
      wantsFocus.current = cell?.ariaBusy === 'true';
    };
    if (isDrawn.current) return focusCurrent();
    // To give the focus lays the page out, which a page that is only being drawn would need again.
    const timer = setTimeout(focusCurrent);
    return () => clearTimeout(timer);
  });
  useEffect(() => {
    const timer = setTimeout(() => {
      isDrawn.current = true;
    });
    return () => clearTimeout(timer);
  }, []);
  const [firstShown, lastShown] = [first * columns, (last + 1) * columns - 1];
  useEffect(() => onShow?.(firstShown, lastShown), [onShow, firstShown, lastShown]);

  const handleFocus = ({ target }: FocusEvent) => {
    const cell = target.closest<HTMLElement>('[data-cell]');
    if (cell) setCurrent(Number(cell.dataset['cell']));
  };
  const handleBlur = ({ relatedTarget }: FocusEvent) => {
    if (relatedTarget) wantsFocus.current = false;
  };
  const handleKeyDown = (event: KeyboardEvent<HTMLDivElement>) => {
    onKeyDown?.(event);
    const cell = (event.target as HTMLElement).closest<HTMLElement>('[data-cell]');
    if (event.key === 'Escape' && cell && cell !== event.target && !event.defaultPrevented) {
      // A menu that closes leaves the focus on its button, from which no arrow leads on.
      event.preventDefault();
      return cell.focus();
    }
    // Other keys on a control inside a cell are that control's.
    if (event.defaultPrevented || !(event.target as HTMLElement).matches('[data-cell]')) return;
    const next = cellAfterKey(event.key, shownCurrent, { columns, count: items.length, page: last - first });
    if (next === undefined) return;
    event.preventDefault();
    wantsFocus.current = true;
    setCurrent(next);
  };

  return (
    <div
      {...rest}
      ref={gridRef}
      role="grid"
      aria-label={label}
      aria-rowcount={rowCount}
      aria-busy={isSupposed}
      className={classNames('kvWindowedGrid', className)}
      style={{ ...style, height: Math.max(rowCount * (itemHeight + gap) - gap, 0) }}
      onFocus={handleFocus}
      onBlur={handleBlur}
      onKeyDown={handleKeyDown}
    >
      {rowsToDraw({ first, last, columns }, rowCount, Math.floor(shownCurrent / columns)).map((row) => (
        <GridRow
          key={row}
          {...{ row, columns, items, itemHeight, gap }}
          renderItem={renderItem as (item: unknown, cell: GridCell, index: number) => ReactNode}
          itemKey={itemKey as (item: unknown) => string}
          current={Math.floor(shownCurrent / columns) === row ? shownCurrent : -1}
        />
      ))}
    </div>
  );
}

interface GridRowProps {
  row: number;
  columns: number;
  items: readonly unknown[];
  itemKey: (item: unknown) => string;
  renderItem: (item: unknown, cell: GridCell, index: number) => ReactNode;
  itemHeight: number;
  gap: number;
  /** The index of the current cell when it stands in this row. */
  current: number;
}

/** Drawn again only when something in it may have changed, so that scrolling draws nothing but new rows. */
const GridRow = memo(function GridRow({
  row,
  columns,
  items,
  itemKey,
  renderItem,
  itemHeight,
  gap,
  current,
}: GridRowProps) {
  const start = row * columns;
  const places = Array.from(
    { length: Math.min(columns, items.length - start) },
    (_, offset) => start + offset,
  );
  return (
    <div
      role="row"
      aria-rowindex={row + 1}
      style={{
        top: row * (itemHeight + gap),
        height: itemHeight,
        gap,
        gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))`,
      }}
    >
      {places.map((place) => {
        const item = items[place];
        const cell = { role: 'gridcell', tabIndex: place === current ? 0 : -1, 'data-cell': place } as const;
        if (item === undefined)
          return (
            <div key={place} {...cell} aria-busy="true" aria-label="Loading…">
              <Skeleton shape="block" height={itemHeight} />
            </div>
          );
        return <Fragment key={itemKey(item)}>{renderItem(item, cell, place)}</Fragment>;
      })}
    </div>
  );
});

/** The rows in sight, and the one with the current cell: the focus must not vanish with it. */
function rowsToDraw({ first, last }: VisibleRows, rowCount: number, currentRow: number): number[] {
  const rows: number[] = [];
  for (let row = Math.max(first, 0); row <= Math.min(last, rowCount - 1); row += 1) rows.push(row);
  if (rowCount > 0 && !rows.includes(currentRow)) rows.push(currentRow);
  return rows.toSorted((one, other) => one - other);
}

function cellAfterKey(
  key: string,
  current: number,
  { columns, count, page }: { columns: number; count: number; page: number },
): number | undefined {
  const targets: Readonly<Record<string, number>> = {
    ArrowRight: current + 1,
    ArrowLeft: current - 1,
    ArrowDown: current + columns,
    ArrowUp: current - columns,
    PageDown: Math.min(current + page * columns, count - 1),
    PageUp: Math.max(current - page * columns, 0),
    Home: 0,
    End: count - 1,
  };
  const target = targets[key];
  return target !== undefined && target >= 0 && target < count ? target : undefined;
}
