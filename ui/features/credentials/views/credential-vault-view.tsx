import './credentials.css';
import { type ReactNode, useRef, useState } from 'react';
import { Button } from '../../../components/button.tsx';
import { Checkbox } from '../../../components/checkbox.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { Notice } from '../../../components/notice.tsx';
import { Page } from '../../../components/page.tsx';
import { SearchInput } from '../../../components/search-input.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { useWidth } from '../../../components/use-width.ts';
import { countOf } from '../../shared/formats.ts';
import { issueLineOf } from '../issue-labels.ts';
import { isIssueFilter } from '../presenters/search-filters.ts';
import type { CredentialPieces } from '../presenters/use-credential-vault.ts';
import { CredentialList, type CredentialListProps, type RowInputs } from './credential-list.tsx';
import { CredentialTrash } from './credential-trash.tsx';
import { ItemDialog } from './item-dialog.tsx';
import { NewItemPicker } from './new-item-picker.tsx';
import { SecurityHealthRing } from './security-health-ring.tsx';
import { ShowAllButton } from './show-all-button.tsx';
import { TidyUpSection } from './tidy-up-section.tsx';
import { VaultColumnGrid } from './vault-column-grid.tsx';
import { VaultTypeFilter } from './vault-type-filter.tsx';

interface CredentialVaultViewProps extends CredentialPieces {
  readonly onTypeFilterChange: (typeId: string) => void;
  /** The way to the documents. */
  readonly scopeTabs: ReactNode;
}

/** A section is easily read at this width. */
const COLUMN_WIDTH = 460;

/** The vault's passwords, cards, notes and keys: search first, for that is what a person comes for. */
export function CredentialVaultView({
  state,
  vm,
  actions,
  onTypeFilterChange,
  scopeTabs,
}: CredentialVaultViewProps) {
  const pieces = { state, vm, actions };
  const board = useRef<HTMLDivElement>(null);
  /** What is pressed beside the items may stand far below where they begin. */
  const inSight =
    <Value,>(list: (value: Value) => void) =>
    (value: Value) => {
      list(value);
      board.current?.previousElementSibling?.scrollIntoView?.({ block: 'nearest' });
    };
  const listing = {
    ...actions,
    handleSetActiveView: inSight(actions.handleSetActiveView),
    handleCredentialFilterChange: inSight(actions.handleCredentialFilterChange),
  };
  const isEmpty = vm.isLoaded && vm.typeCounts && Object.keys(vm.typeCounts).length === 0;
  const hasNothing = isEmpty && vm.healthSummary.archived === 0 && state.activeView !== 'trash';
  return (
    <Page
      className="credentialPage vaultScopes"
      leading={scopeTabs}
      title="Passwords & cards"
      visuallyHideTitle
      actions={
        <>
          {vm.deletedCount > 0 && state.activeView !== 'trash' ? (
            <Button
              variant="ghost"
              leadingIcon="delete"
              onClick={() => {
                onTypeFilterChange('');
                actions.handleSetActiveView('trash');
              }}
            >
              Trash ({vm.deletedCount})
            </Button>
          ) : null}
          {hasNothing ? null : <NewItemPicker {...pieces} />}
        </>
      }
    >
      {state.error && state.dialogMode === 'closed' ? (
        <Notice
          tone="danger"
          role="alert"
          action={
            <Button variant="secondary" size="sm" onClick={actions.dismissError}>
              Dismiss
            </Button>
          }
        >
          {state.error}
        </Notice>
      ) : null}
      {vm.hasWaitingDraft ? (
        <Notice
          tone="warning"
          title="An item has changes that are not saved"
          action={
            <>
              <Button variant="ghost" size="sm" onClick={() => void actions.handleDiscardDraft()}>
                Discard
              </Button>
              <Button variant="secondary" size="sm" onClick={() => void actions.handleResumeDraft()}>
                Continue Editing
              </Button>
            </>
          }
        >
          Save them before you quit Korvano.
        </Notice>
      ) : null}
      {hasNothing ? (
        <EmptyVault {...pieces} />
      ) : vm.isLoaded ? (
        <>
          <SearchLine
            {...pieces}
            focusFirstItem={() => board.current?.querySelector<HTMLElement>('[data-cell="0"]')?.focus()}
          />
          <VaultTypeFilter {...pieces} onTypeFilterChange={onTypeFilterChange} />
          <div ref={board} className="credentialBoard">
            <Items {...pieces} />
            {vm.healthReport ? (
              <aside aria-label="Security and order">
                <SecurityHealthRing vm={vm} actions={listing} onTypeFilterChange={onTypeFilterChange} />
                <TidyUpSection vm={vm} actions={listing} />
              </aside>
            ) : null}
          </div>
        </>
      ) : (
        <Unloaded {...pieces} />
      )}
      <ItemDialog {...pieces} />
    </Page>
  );
}

interface SearchLineProps extends CredentialPieces {
  readonly focusFirstItem: () => void;
}

function SearchLine({ state, actions, focusFirstItem }: SearchLineProps) {
  const hasQuery = state.searchQuery.trim() !== '';
  return (
    <div className="credentialSearch">
      <SearchInput
        aria-label="Search passwords, cards and notes"
        placeholder="Search by name, website or username"
        autoFocus
        value={state.searchQuery}
        onChange={actions.handleSearchChange}
        onSubmit={focusFirstItem}
        onArrowDown={focusFirstItem}
      />
      {hasQuery ? (
        <Checkbox
          checked={state.searchMode === 'semantic'}
          onChange={(isOn) => actions.handleSearchModeChange(isOn ? 'semantic' : 'normal')}
        >
          Related words too
        </Checkbox>
      ) : null}
    </div>
  );
}

function Items({ state, vm, actions }: CredentialPieces) {
  const board = useRef<HTMLDivElement>(null);
  const columnCount = Math.min(2, Math.max(1, Math.floor(useWidth(board, 'credentials') / COLUMN_WIDTH)));
  const [openRowMenuId, setOpenRowMenuId] = useState('');
  const rows: RowInputs = {
    actions,
    busyAction: state.busyAction,
    openRowMenuId,
    setOpenRowMenuId,
  };
  return (
    <div ref={board} className="credentialItems">
      <ItemsBody {...{ state, vm, actions, rows, columnCount }} />
    </div>
  );
}

function ItemsBody({
  state,
  vm,
  actions,
  rows,
  columnCount,
}: CredentialPieces & { readonly rows: RowInputs; readonly columnCount: number }) {
  const { visibleEntries: entries } = vm;
  const issueLine = ({ id }: { readonly id: string }) =>
    issueLineOf(vm.healthReport?.items.find((item) => item.id === id)?.issues ?? []);
  if (state.activeView === 'trash') return <CredentialTrash {...{ state, vm, actions }} />;
  if (state.searchActive) {
    const reasonOf =
      state.searchQuery.trim() !== ''
        ? matchReasonOf
        : isIssueFilter(state.credentialFilter)
          ? issueLine
          : undefined;
    if (entries.length === 0 && state.searchPending) return null;
    return (
      <SurfaceSection
        title={entries.length === 0 ? 'Nothing found' : countOf(entries.length, 'item')}
        headingLevel={2}
        rows
        actions={<ShowAllButton actions={actions} />}
      >
        {entries.length > 0 ? (
          <CredentialList {...rows} label="Search results" entries={entries} showType reasonOf={reasonOf} />
        ) : (
          <EmptyState
            icon="search_off"
            title="No item matches"
            message={
              state.searchQuery.trim() === ''
                ? 'There is none of this kind now.'
                : 'Try another word, or part of the website’s name.'
            }
          />
        )}
      </SurfaceSection>
    );
  }
  if (entries.length === 0)
    return <EmptyState icon="inbox" title="Nothing here" message="No item belongs to this view now." />;
  if (state.activeView === 'security')
    return (
      <SurfaceSection
        title="Needs attention"
        headingLevel={2}
        count={entries.length}
        actions={<ShowAllButton actions={actions} />}
        rows
      >
        <CredentialList {...rows} label="Needs attention" entries={entries} showType reasonOf={issueLine} />
      </SurfaceSection>
    );
  return <VaultColumnGrid {...rows} entries={entries} columnCount={columnCount} />;
}

const matchReasonOf: CredentialListProps['reasonOf'] = (entry) =>
  'matchReason' in entry ? entry.matchReason : undefined;

function EmptyVault(pieces: CredentialPieces) {
  return (
    <SurfaceSection title={null} className="credentialEmpty">
      <EmptyState
        icon="key"
        title="Keep your passwords beside your papers"
        message="Passwords, cards, PINs and notes are sealed more strictly than documents: reading one asks for your master password."
        action={<NewItemPicker {...pieces} />}
      />
    </SurfaceSection>
  );
}

function Unloaded({ state, actions }: CredentialPieces) {
  if (state.loading) return <EmptyState variant="loading" message="Loading your items…" />;
  return (
    <EmptyState
      variant="error"
      title="Your items could not be loaded"
      action={
        <Button variant="secondary" onClick={() => void actions.loadFirst()}>
          Try again
        </Button>
      }
    />
  );
}
