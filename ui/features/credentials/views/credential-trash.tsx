import type { CredentialListItem } from '@korvano/shared/bridge/credentials.ts';
import { Button } from '../../../components/button.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { Icon } from '../../../components/icon.tsx';
import { ListRow } from '../../../components/list-row.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { WindowedGrid } from '../../../components/windowed-grid.tsx';
import { formatDate } from '../../shared/formats.ts';
import { displayOf, typeLabelOf } from '../item-type-display.ts';
import type { CredentialPieces } from '../presenters/use-credential-vault.ts';
import { accentOf } from './credential-entry-row.tsx';
import { ShowAllButton } from './show-all-button.tsx';

const ROW_HEIGHT = 60;

/** The deleted items, and the two ways out of the Trash. */
export function CredentialTrash({ state, vm, actions }: CredentialPieces) {
  const isBusy = state.busyAction !== '';
  return (
    <SurfaceSection
      title="Trash"
      headingLevel={2}
      leading={<Icon name="delete" />}
      count={vm.visibleEntries.length}
      actions={<ShowAllButton actions={actions} />}
      rows
    >
      {vm.visibleEntries.length === 0 ? (
        <EmptyState
          icon="delete_sweep"
          title="Trash is empty"
          message="Items moved to Trash appear here and can be restored."
        />
      ) : (
        <WindowedGrid
          label="Deleted items"
          items={vm.visibleEntries}
          itemKey={({ id }) => id}
          itemHeight={ROW_HEIGHT}
          renderItem={(entry: CredentialListItem, cell) => (
            <ListRow
              {...cell}
              className="credentialEntry"
              style={accentOf(entry.type ?? '')}
              leading={
                <span className="credentialTypeIcon" title={typeLabelOf(entry.type ?? '')}>
                  <Icon name={displayOf(entry.type)?.icon ?? 'key'} />
                </span>
              }
              title={entry.title}
              detail={`Deleted ${formatDate(entry.deletedAt) || 'recently'}`}
              actions={
                <>
                  <Button
                    variant="secondary"
                    size="sm"
                    tabIndex={cell.tabIndex}
                    aria-label={`Restore ${entry.title}`}
                    disabled={isBusy}
                    isLoading={state.busyAction === `restore:${entry.id}`}
                    onClick={() => void actions.handleRestoreEntry(entry.id)}
                  >
                    Restore
                  </Button>
                  <Button
                    variant="dangerSecondary"
                    size="sm"
                    tabIndex={cell.tabIndex}
                    aria-label={`Delete Forever ${entry.title}`}
                    disabled={isBusy}
                    isLoading={state.busyAction === `purge:${entry.id}`}
                    onClick={() => void actions.handlePurgeEntry(entry.id, entry.title)}
                  >
                    Delete Forever
                  </Button>
                </>
              }
            />
          )}
        />
      )}
    </SurfaceSection>
  );
}
