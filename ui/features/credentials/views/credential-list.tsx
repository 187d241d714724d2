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

export interface CredentialListProps extends RowInputs {
  readonly label: string;
  readonly entries: readonly (CredentialListItem | CredentialSearchResult)[];
  readonly showType?: boolean;
  /** Why an item is in this list, where that is no matter of course. */
  readonly reasonOf?:
    | ((entry: CredentialListItem | CredentialSearchResult) => string | undefined)
    | undefined;
}

const ROW_HEIGHT = 60;
const ROW_HEIGHT_WITH_REASON = 80;

/** Any number of items, one below the other. */
export function CredentialList({
  label,
  entries,
  showType = false,
  reasonOf,
  openRowMenuId,
  ...row
}: CredentialListProps) {
  return (
    <WindowedGrid
      label={label}
      items={entries}
      itemKey={({ id }) => id}
      itemHeight={reasonOf ? ROW_HEIGHT_WITH_REASON : ROW_HEIGHT}
      renderItem={(entry, cell) => (
        <CredentialEntryRow
          {...row}
          entry={entry}
          cell={cell}
          showType={showType}
          reason={reasonOf?.(entry)}
          isMenuOpen={openRowMenuId === entry.id}
        />
      )}
    />
  );
}
