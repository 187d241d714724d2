import './rows-in-sight.css';
import { Fragment, type ReactNode, useRef } from 'react';
import { useSeen } from './use-seen.ts';

interface RowsInSightProps<Item extends { readonly id: string }> {
  readonly items: readonly Item[];
  readonly renderRow: (item: Item) => ReactNode;
  /** The item that must be there from the start, since the person is led to it. */
  readonly wantedId?: string;
}

const ROWS_TOGETHER = 12;
/** Of most rows. A place that is held by it comes to its own height when its rows are drawn. */
const ROW_HEIGHT = 71;

/** The rows of a `SurfaceSection`, any number of them and of any height: each is drawn once its place comes into sight. */
export function RowsInSight<Item extends { readonly id: string }>({
  items,
  renderRow,
  wantedId,
}: RowsInSightProps<Item>) {
  return Array.from({ length: Math.ceil(items.length / ROWS_TOGETHER) }, (_, place) => {
    const together = items.slice(place * ROWS_TOGETHER, (place + 1) * ROWS_TOGETHER);
    return (
      <RowsTogether
        // A place stays seen when its rows move up.
        key={place}
        count={together.length}
        isWanted={place === 0 || together.some(({ id }) => id === wantedId)}
        renderRows={() => together.map((item) => <Fragment key={item.id}>{renderRow(item)}</Fragment>)}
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
