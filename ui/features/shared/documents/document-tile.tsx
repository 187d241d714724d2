import './document-tile.css';
import type { ComponentProps, ReactNode } from 'react';
import { type ChangeCause, Checkbox } from '../../../components/checkbox.tsx';
import { classNames } from '../../../components/class-names.ts';
import { DocumentPicture } from './document-preview.tsx';
import { describeDocumentStatus } from './document-status.ts';
import { DocumentStatusBadge } from './document-status-badge.tsx';
import type { DocumentSummary } from './document-summary.ts';
import { describeDocument, documentNameOf } from './document-words.ts';
import { stopClick } from './item-handlers.ts';
import type { ThumbnailEntry } from './thumbnail-loader.ts';

interface DocumentTileCardProps {
  doc: DocumentSummary;
  thumbnail?: ThumbnailEntry | null | undefined;
  selected?: boolean;
  /** Makes the picture unreadable for others who look at the screen. */
  blurEnabled?: boolean;
  /** A `DocumentTileMenu`. */
  menu?: ReactNode;
  /** Stands in the picture's upper corner. */
  corner?: ReactNode;
  /** Makes the tile selectable. The cause tells whether Shift was held. */
  onToggleSelect?: (doc: DocumentSummary, cause: ChangeCause | null) => void;
  title?: string;
  /** The line under the name; the document's type and issuer without it. */
  meta?: ReactNode;
  /** A badge before the one for the document's status. */
  chip?: ReactNode;
  /** Takes the picture's place. */
  preview?: ReactNode;
}

export interface DocumentTileProps
  extends Omit<ComponentProps<'div'>, 'title' | 'children'>,
    DocumentTileCardProps {}

/** In a grid, in every window: `vault.css` gives the page the width of whole tiles. */
export const TILE = { itemHeight: 208, itemWidth: 226, gap: 16 };

/**
 * One document in a grid. It fills the height that it is given; handlers, role and tab stop go on its outer element,
 * and its checkbox is a tab stop unless the tile itself is not. Whoever labels it begins with what can be read on it, in
 * that order: name, line, chip, status.
 */
export function DocumentTile({
  doc,
  thumbnail,
  selected = false,
  blurEnabled = false,
  menu,
  corner,
  onToggleSelect,
  title,
  meta,
  chip,
  preview,
  className,
  ...rest
}: DocumentTileProps) {
  const name = title ?? documentNameOf(doc, 'Untitled');
  const status = describeDocumentStatus(doc);
  return (
    <div {...rest} className={classNames('documentTile', className)} data-selected={selected || undefined}>
      <div className="documentTilePicture" data-blurred={blurEnabled || undefined}>
        {preview ?? <DocumentPicture document={{ ...doc, originalName: name }} thumbnail={thumbnail} />}
        {onToggleSelect ? (
          <div className="documentTileSelect">
            <Checkbox
              hideLabel
              label={`Select ${name}`}
              checked={selected}
              excludeFromTabOrder={rest.tabIndex === -1}
              onClick={stopClick}
              onChange={(_isSelected, cause) => onToggleSelect(doc, cause)}
            />
          </div>
        ) : null}
        {corner ? <div className="documentTileCorner">{corner}</div> : null}
      </div>
      <div className="documentTileText">
        <strong title={name}>{name}</strong> <p>{meta ?? describeDocument(doc)}</p>{' '}
        {chip || status ? (
          <div className="documentTileFooter">
            {chip} <DocumentStatusBadge status={status} />
          </div>
        ) : null}
        {menu ? (
          <div className="documentTileMenu" onClick={stopClick}>
            {menu}
          </div>
        ) : null}
      </div>
    </div>
  );
}
