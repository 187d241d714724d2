import type { CredentialListItem, CredentialSearchResult } from '@korvano/shared/bridge/credentials.ts';
import { WindowedGrid } from '../../../components/windowed-grid.tsx';
import { CredentialEntryRow, type RowActions } from './credential-entry-row.tsx';

export interface RowInputs {
  readonly actions: RowActions;
  readonly busyAction: string;
  /** The row whose menu is open; at most one is. */
  readonly openRowMenuId: string;
  readonly setOpenRowMenuId: (id: string) => void;
}

interface CredentialListProps extends RowInputs {
  readonly label: string;
  readonly entries: readonly (CredentialListItem | CredentialSearchResult)[];
  readonly showType?: boolean;
  /** Search results say why they are there. */
  readonly hasReasons?: boolean;
}

const ROW_HEIGHT = 60;
const ROW_HEIGHT_WITH_REASON = 80;

/** Any number of items, one below the other. */
export function CredentialList({
  label,
  entries,
  showType = false,
  hasReasons = false,
  openRowMenuId,
  ...row
}: CredentialListProps) {
  return (
    <WindowedGrid
      label={label}
      items={entries}
      itemKey={({ id }) => id}
      itemHeight={hasReasons ? ROW_HEIGHT_WITH_REASON : ROW_HEIGHT}
      renderItem={(entry, cell) => (
        <CredentialEntryRow
          {...row}
          entry={entry}
          cell={cell}
          showType={showType}
          isMenuOpen={openRowMenuId === entry.id}
        />
      )}
    />
  );
}
