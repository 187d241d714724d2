import './data-table.css';
import type { ComponentProps, ReactNode } from 'react';
import { classNames } from './class-names.ts';
import { Icon } from './icon.tsx';

export interface Sort {
  column: string;
  direction: 'ascending' | 'descending';
}

export interface DataColumn<Row> {
  id: string;
  title: ReactNode;
  /** What the row shows in this column. */
  cell: (row: Row) => ReactNode;
  /** `end` for numbers, sizes and amounts. */
  align?: 'start' | 'end';
  width?: number | string;
  /** Names the row for assistive technology; the first column when none says so. */
  isRowHeader?: boolean;
  sortable?: boolean;
}

export interface DataTableProps<Row> {
  /** The table's accessible name. */
  label: string;
  columns: readonly DataColumn<Row>[];
  rows: readonly Row[];
  rowKey: (row: Row) => string | number;
  /** Attributes of a row's element: handlers, `aria-selected`, data attributes. */
  rowProps?: (row: Row) => ComponentProps<'tr'>;
  sort?: Sort | null;
  /** Called with the sort that a pressed column heading asks for. */
  onSort?: (sort: Sort) => void;
  className?: string;
}

/** Rows with the same facts, one below the other. */
export function DataTable<Row>({
  label,
  columns,
  rows,
  rowKey,
  rowProps,
  sort,
  onSort,
  className,
}: DataTableProps<Row>) {
  const headerColumn = columns.find((column) => column.isRowHeader) ?? columns[0];
  return (
    <div className={classNames('kvTableScroll', className)}>
      <table className="kvTable" aria-label={label}>
        <thead>
          <tr>
            {columns.map((column) => (
              <th
                key={column.id}
                scope="col"
                data-align={column.align}
                style={{ width: column.width }}
                aria-sort={sort?.column === column.id ? sort.direction : undefined}
              >
                {column.sortable && onSort ? (
                  <SortButton column={column.id} sort={sort} onSort={onSort}>
                    {column.title}
                  </SortButton>
                ) : (
                  column.title
                )}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {rows.map((row) => (
            <tr key={rowKey(row)} {...rowProps?.(row)}>
              {columns.map((column) => {
                const Cell = column === headerColumn ? 'th' : 'td';
                return (
                  <Cell
                    key={column.id}
                    scope={column === headerColumn ? 'row' : undefined}
                    data-align={column.align}
                  >
                    {column.cell(row)}
                  </Cell>
                );
              })}
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  );
}

interface SortButtonProps {
  /** Whether the rows are in its order, where no heading of a table tells it. */
  'aria-pressed'?: boolean;
  column: string;
  sort: Sort | null | undefined;
  onSort: (sort: Sort) => void;
  children: ReactNode;
}

/** A heading that sorts; a press on the current one turns the order round. */
export function SortButton({ column, sort, onSort, children, ...rest }: SortButtonProps) {
  const direction = sort?.column === column ? sort.direction : undefined;
  return (
    <button
      {...rest}
      type="button"
      className="kvTableSort"
      onClick={() => onSort({ column, direction: direction === 'ascending' ? 'descending' : 'ascending' })}
    >
      {children}
      <Icon name={direction === 'descending' ? 'arrow_downward' : 'arrow_upward'} />
    </button>
  );
}
