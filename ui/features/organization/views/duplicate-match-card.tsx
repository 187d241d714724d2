import type { ListedDocument } from '@korvano/shared/bridge/relationships.ts';
import { type MouseEvent, useId, useState } from 'react';
import { Badge } from '../../../components/badge.tsx';
import { Button } from '../../../components/button.tsx';
import { TileMenu, type TileMenuItem } from '../../../components/tile-menu.tsx';
import { type GridCell, WindowedGrid } from '../../../components/windowed-grid.tsx';
import { DocumentTile } from '../../shared/documents/document-tile.tsx';
import { detailsOf, documentNameOf, FACT_SEPARATOR } from '../../shared/documents/document-words.ts';
import { useRenameDialog } from '../../shared/documents/rename-document-provider.tsx';
import { useThumbnail } from '../../shared/documents/thumbnail-loader.ts';
import { formatCount, formatDay } from '../../shared/formats.ts';
import type { DuplicateReviewGroup } from '../presenters/duplicate-groups.ts';
import type { OrganizationPresenter } from '../presenters/use-organization-page.ts';
import { cellHandlers } from './cell-handlers.ts';

/** Higher than in the library: people compare the pages, and decide with the button below. */
const TILE = { itemWidth: 226, itemHeight: 296, gap: 16 };

/** An account has hundreds of statements, which are versions of one record. */
const SHOWN_AT_ONCE = 8;

interface MatchCardProps extends Pick<OrganizationPresenter, 'state' | 'actions'> {
  group: DuplicateReviewGroup;
}

/** Documents side by side, with what speaks for their being the same. */
export function DuplicateMatchCard({ group, state, actions }: MatchCardProps) {
  const headingId = useId();
  const { documents, heading, matchDetails, evidenceText } = group;
  const [isAllShown, setAllShown] = useState(documents.length <= SHOWN_AT_ONCE);
  const isSaving = state.busyActions.has(`keep:${group.id}`);
  return (
    <article className="duplicateMatch" aria-labelledby={headingId} data-list="duplicates">
      <header>
        <h3 id={headingId}>
          {heading}
          <Badge title={group.reviewDescription}>{group.reviewBadge}</Badge>
        </h3>
        {group.canBeKept ? (
          <Button
            variant="secondary"
            size="sm"
            disabled={isSaving}
            onClick={() => void actions.handleKeepBoth(group)}
          >
            {isSaving ? 'Saving...' : 'Keep All Documents'}
          </Button>
        ) : null}
        {matchDetails ? <p>{matchDetails}</p> : null}
        <p>{evidenceText}</p>
      </header>
      <WindowedGrid
        {...TILE}
        label={group.reviewTitle}
        items={isAllShown ? documents : documents.slice(0, SHOWN_AT_ONCE)}
        itemKey={({ id }) => id}
        renderItem={(document, cell) => (
          <MatchedDocument document={document} cell={cell} group={group} state={state} actions={actions} />
        )}
      />
      {isAllShown ? null : (
        <div>
          <Button variant="ghost" size="sm" onClick={() => setAllShown(true)}>
            Show All {formatCount(documents.length)} Documents
          </Button>
        </div>
      )}
    </article>
  );
}

interface MatchedDocumentProps extends MatchCardProps {
  document: ListedDocument;
  cell: GridCell;
}

function MatchedDocument({ cell, ...matched }: MatchedDocumentProps) {
  const { document, group, actions } = matched;
  const { id, originalName } = document;
  const [isMenuOpen, setMenuOpen] = useState(false);
  const thumbnail = useThumbnail(document);
  const { decisions, items } = useDocumentDecisions(matched);
  const facts = [detailsOf(document), `Added ${formatDay(document.importedAt)}`];
  const isLatest = id === group.latestDocumentId;
  return (
    <div
      {...cell}
      className="duplicateDocument"
      aria-label={[documentNameOf(document), ...facts, isLatest && 'Latest'].filter(Boolean).join(', ')}
      {...cellHandlers({
        open: () => actions.openDocument(id),
        openMenu: () => setMenuOpen(true),
        trash: decisions.trash.onAction,
      })}
    >
      <DocumentTile
        doc={document}
        thumbnail={thumbnail}
        meta={facts.join(FACT_SEPARATOR)}
        menu={
          <TileMenu
            label={`More actions for ${originalName || 'document'}`}
            open={isMenuOpen}
            onToggle={() => setMenuOpen(true)}
            onClose={() => setMenuOpen(false)}
            excludeFromTabOrder={cell.tabIndex === -1}
            sections={items}
          />
        }
      />
      {isLatest ? (
        <Badge tone="success" icon="verified" className="duplicateLatest">
          Latest
        </Badge>
      ) : null}
      {isLatest || !decisions.main ? null : (
        <span onClick={(event: MouseEvent) => event.stopPropagation()}>
          <Button
            variant="secondary"
            size="sm"
            fullWidth
            tabIndex={cell.tabIndex}
            disabled={decisions.main.isDisabled}
            leadingIcon={decisions.main.icon}
            aria-label={`${decisions.main.label}: ${originalName}`}
            onClick={decisions.main.onAction}
          >
            {decisions.main.label}
          </Button>
        </span>
      )}
    </div>
  );
}

type Decision = Required<Pick<TileMenuItem, 'id' | 'label' | 'icon' | 'isDisabled' | 'onAction'>>;

/** What can be done with one document of a group; `main` is what most likely settles it, when anything is open. */
function useDocumentDecisions({ document, group, state, actions }: Omit<MatchedDocumentProps, 'cell'>) {
  const openRenameDialog = useRenameDialog();
  const { id, originalName } = document;
  const isPreviewing = state.previewingDocId === id;
  const isMarking = state.busyActions.has(`latest:${id}`);
  const isMoving = state.deletingDocId === id;
  const markLatest: Decision = {
    id: 'latest',
    icon: 'verified',
    label: isMarking ? 'Saving...' : 'Mark Latest',
    isDisabled: isMarking,
    onAction: () => void actions.handleMarkLatest(group, id),
  };
  const trash: Decision = {
    id: 'trash',
    icon: 'delete',
    label: isMoving ? 'Moving...' : 'Move to Trash',
    isDisabled: isMoving,
    onAction: () => void actions.handleDeleteDocument(id, originalName),
  };
  const isVersion = group.reviewKind === 'version';
  const isWhole = group.partDocumentIds.length > 0 && !group.partDocumentIds.includes(id);
  return {
    decisions: { trash, main: isVersion ? markLatest : group.isSettled || isWhole ? null : trash },
    items: [
      {
        id: 'review',
        items: [
          {
            id: 'preview',
            icon: 'visibility',
            label: isPreviewing ? 'Opening...' : 'Open Preview',
            isDisabled: isPreviewing,
            onAction: () => void actions.handleOpenPreview(id),
          },
          {
            id: 'rename',
            icon: 'edit',
            label: 'Rename',
            onAction: () => openRenameDialog(document, actions.handleRenameDocument),
          },
          isVersion && markLatest,
        ],
      },
      { id: 'remove', items: [{ ...trash, isDanger: true }] },
    ],
  };
}
