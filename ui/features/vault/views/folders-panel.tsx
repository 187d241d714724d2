import './vault.css';
import { type ReactNode, useState } from 'react';
import { Badge } from '../../../components/badge.tsx';
import { Button } from '../../../components/button.tsx';
import { Notice } from '../../../components/notice.tsx';
import { Skeleton } from '../../../components/skeleton.tsx';
import { Grid } from '../../../components/stack.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { formatCount } from '../../shared/formats.ts';
import type { FolderActionState, FolderActions } from '../presenters/use-folder-actions.ts';
import { FolderInfoDialog } from './folder-dialogs.tsx';
import { FolderTile, type ShownFolder } from './folder-tile.tsx';

export interface FoldersPanelProps {
  className?: string;
  /** Null until they are there. */
  folders: readonly ShownFolder[] | null;
  /** How many there are in all, when not every one is shown. */
  total?: number;
  error?: string;
  /** Stands at the title's end. */
  headerActions?: ReactNode;
  /** Shown in place of the tiles when there are none. */
  empty?: ReactNode;
  state: FolderActionState;
  actions: FolderActions;
  onRetry: () => void;
}

/** Folders side by side. */
export function FoldersPanel({
  className,
  folders,
  total,
  error = '',
  headerActions,
  empty,
  state,
  actions,
  onRetry,
}: FoldersPanelProps) {
  const [informationOf, setInformationOf] = useState<ShownFolder | null>(null);
  return (
    <SurfaceSection
      className={className}
      variant="plain"
      title="Folders"
      headingLevel={2}
      titleBadge={
        folders && folders.length > 0 ? (
          <Badge tone="count">{formatCount(total ?? folders.length)}</Badge>
        ) : null
      }
      actions={headerActions}
    >
      {error ? (
        <Notice
          tone="danger"
          title={error}
          action={
            <Button variant="secondary" size="sm" onClick={onRetry}>
              Try again
            </Button>
          }
        />
      ) : null}
      {folders?.length === 0 && !error ? empty : null}
      <Grid columnWidth={226}>
        {folders === null && !error
          ? [1, 2, 3, 4].map((place) => <Skeleton key={place} shape="block" height={68} />)
          : null}
        {folders?.map((folder) => (
          <FolderTile
            key={folder.id}
            folder={folder}
            state={state}
            actions={actions}
            onShowInformation={setInformationOf}
          />
        ))}
      </Grid>
      <FolderInfoDialog folder={informationOf} onClose={() => setInformationOf(null)} />
    </SurfaceSection>
  );
}
