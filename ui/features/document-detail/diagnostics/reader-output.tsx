/*
 * Draws parsed reader blocks as headings, lists, tables, code or paragraphs, and offers a foldable
 * group to put them in. ReaderOutputBlock chooses the element by the block's type, and empty
 * texts, items and cells show a dash. The group knows nothing of blocks and takes whatever
 * children it is given.
 */
import type { ReactNode } from 'react';
import { DataTable } from '../../../components/data-table.tsx';
import { Icon } from '../../../components/icon.tsx';
import { formatCount } from '../../shared/formats.ts';
import type { ReaderBlock } from './reader-blocks.ts';

interface TableRow {
  readonly cells: readonly string[];
  /**
   * The row's key in the table, as two rows may hold the same cells.
   */
  readonly place: number;
}

/** A part of what a reader made of the document, drawn as what it is. */
export function ReaderOutputBlock({ block }: { block: ReaderBlock }) {
  switch (block.type) {
    case 'heading': {
      // Moves headings below those of the page: level 1 becomes h4, level 2 h5, and level 3 or
      // deeper h6.
      const Heading = `h${Math.min(block.level + 3, 6)}` as 'h4' | 'h5' | 'h6';
      return <Heading>{block.text || '-'}</Heading>;
    }
    case 'list': {
      const List = block.ordered ? 'ol' : 'ul';
      return (
        <List>
          {block.items.map((item, place) => (
            <li key={place}>{item || '-'}</li>
          ))}
        </List>
      );
    }
    case 'table':
      // A table with only a header is told in words, without its header cells.
      if (block.rows.length === 0) return <p>No table rows were extracted.</p>;
      return (
        <DataTable
          label="Extracted table"
          rows={block.rows.map((cells, place) => ({ cells, place }))}
          rowKey={({ place }) => String(place)}
          columns={block.headers.map((header, place) => ({
            id: String(place),
            title: header || '-',
            isRowHeader: place === 0,
            // Each column reads its cell by its own place, so cells must be in the order of the
            // headers.
            cell: ({ cells }: TableRow) => cells[place] || '-',
          }))}
        />
      );
    case 'code':
      return <pre>{block.text}</pre>;
    default:
      return <p>{block.text || '-'}</p>;
  }
}

export interface ReaderOutputGroupProps {
  title: string;
  /**
   * Shown after the title when it is a finite number, 0 included; leave it undefined to show none.
   */
  count?: number | undefined;
  defaultOpen?: boolean;
  children: ReactNode;
}

/** One reader's output, folded away until somebody asks for it. */
export function ReaderOutputGroup({ title, count, defaultOpen = false, children }: ReaderOutputGroupProps) {
  return (
    <details className="readerOutput" open={defaultOpen}>
      <summary>
        <Icon name="expand_more" />
        {title}
        {Number.isFinite(count) ? <small>{formatCount(count ?? 0)}</small> : null}
      </summary>
      <div>{children}</div>
    </details>
  );
}
