import './rows-in-sight.css';
import { Fragment, type ReactNode, useRef } from 'react';
import { useSeen } from './use-seen.ts';

interface RowsInSightProps<Item> {
  readonly items: readonly Item[];
  readonly keyOf: (item: Item) => string;
  readonly renderRow: (item: Item) => ReactNode;
  /** The key of the item that must be there from the start, since the person is led to it. */
  readonly wantedKey?: string;
}

const ROWS_TOGETHER = 12;
/** Of most rows. A place that is held by it comes to its own height when its rows are drawn. */
const ROW_HEIGHT = 71;

/** The rows of a `SurfaceSection`, any number of them and of any height: each is drawn once its place comes into sight. */
export function RowsInSight<Item>({ items, keyOf, renderRow, wantedKey }: RowsInSightProps<Item>) {
  return Array.from({ length: Math.ceil(items.length / ROWS_TOGETHER) }, (_, place) => {
    const together = items.slice(place * ROWS_TOGETHER, (place + 1) * ROWS_TOGETHER);
    return (
      <RowsTogether
        // A place stays seen when its rows move up.
        key={place}
        count={together.length}
        isWanted={place === 0 || together.some((item) => keyOf(item) === wantedKey)}
        renderRows={() => together.map((item) => <Fragment key={keyOf(item)}>{renderRow(item)}</Fragment>)}
      />
    );
  });
}

function RowsTogether({
  count,
  isWanted,
  renderRows,
}: {
  readonly count: number;
  readonly isWanted: boolean;
  readonly renderRows: () => ReactNode;
}) {
  const place = useRef<HTMLDivElement>(null);
  const isDrawn = useSeen(place) || isWanted;
  return (
    <div ref={place} className="rowsInSight" style={isDrawn ? undefined : { height: count * ROW_HEIGHT }}>
      {isDrawn ? renderRows() : null}
    </div>
  );
}
