/*
 * Lays out the home of the vault in one of three forms. VaultHome shows the documents section
 * alone until the documents are ready, then either an invitation to import or the filled page with
 * quick access, folders and documents. The test for an empty vault is exported because the header
 * in VaultActions relies on it too, and both must agree on who offers the import. FilledVault
 * measures its own width to decide how many tiles fit into one row.
 */
import './vault.css';
import { useRef } from 'react';
import { Button } from '../../../components/button.tsx';
import { Icon } from '../../../components/icon.tsx';
import { LinkButton } from '../../../components/link-button.tsx';
import { useWidth } from '../../../components/use-width.ts';
import { TILE } from '../../shared/documents/document-tile.tsx';
import type { VaultPieces } from '../presenters/use-vault-page.ts';
import { DocumentsSection } from './documents-section.tsx';
import { FoldersPanel } from './folders-panel.tsx';
import { QuickAccess } from './quick-access.tsx';

/**
 * The totals count only once the documents are ready, since zeros before that say nothing. A
 * single folder is enough for the vault not to be empty, even without documents.
 */
export function isVaultEmpty({ state, vm }: Pick<VaultPieces, 'state' | 'vm'>): boolean {
  return state.documentsState === 'ready' && vm.library.total === 0 && state.totalFolders === 0;
}

/** What the person was busy with last, their folders, and all documents. */
export function VaultHome(presenter: VaultPieces) {
  // Loading and failure are left to the documents section, so the emptiness test below runs only
  // on known totals.
  if (presenter.state.documentsState !== 'ready') return <DocumentsSection {...presenter} />;
  return isVaultEmpty(presenter) ? <EmptyVault {...presenter} /> : <FilledVault {...presenter} />;
}

/** On its own, since it is measured when it first stands on the page. */
function FilledVault(presenter: VaultPieces) {
  // The column count adds one gap to the width because the last tile has none after it. For a
  // width of 1000 with tiles of 180 and gaps of 20, 1020 / 200 gives 5 columns. The lower bound of
  // 1 keeps a narrow or not yet measured page from asking for none.
  const { state, vm, actions } = presenter;
  const home = useRef<HTMLDivElement>(null);
  // One row each of what leads elsewhere, so that the documents themselves are in sight.
  const columns = Math.max(
    Math.floor((useWidth(home, 'vault-home') + TILE.gap) / (TILE.itemWidth + TILE.gap)),
    1,
  );
  // The panel also appears without folders when their list failed, so that the error and the retry
  // can be reached. With 5 columns and 7 folders, five are passed on and the link to all folders
  // appears. With 5 folders there is no link.
  const hasFolders = state.totalFolders > 0;
  return (
    <div ref={home} className="vaultHome">
      <QuickAccess library={vm.library} columns={columns} />
      {hasFolders || state.folderListError ? (
        <FoldersPanel
          className="suggestedFolders"
          folders={state.suggestedFolders?.slice(0, columns) ?? null}
          total={state.totalFolders}
          error={state.folderListError}
          state={state}
          actions={actions}
          onRetry={() => void actions.reloadFolders()}
          headerActions={
            state.totalFolders > columns ? (
              <LinkButton variant="link" to="/vault/folders">
                All folders
              </LinkButton>
            ) : null
          }
        />
      ) : null}
      <DocumentsSection {...presenter} />
    </div>
  );
}

/** The first thing that a new person sees of their vault: what to do with it. */
function EmptyVault({ state, actions }: VaultPieces) {
  // Both import buttons are off only when the readiness is explicitly false. A running import
  // shows as loading on the first and disables the second.
  return (
    <div className="emptyVault">
      <span className="emptyVaultIcon" aria-hidden="true">
        <Icon name="description" />
        <Icon name="badge" />
        <Icon name="policy" />
      </span>
      <h2>Bring in your first papers</h2>
      <p>
        Drop files anywhere in this window, or choose them. Korvano encrypts each one, keeps it on this
        computer, and reads it so that you find it again.
      </p>
      <Button
        size="lg"
        leadingIcon="add"
        disabled={state.importReadiness?.ready === false}
        isLoading={state.isImporting}
        onClick={() => void actions.handleImportHere()}
      >
        Choose files
      </Button>
      {state.isDriveOffered ? (
        <Button
          variant="ghost"
          leadingIcon="cloud_download"
          disabled={state.importReadiness?.ready === false || state.isImporting}
          onClick={actions.openDriveImport}
        >
          Import from Google Drive
        </Button>
      ) : null}
      <small>PDF, photos and scans, Word, Excel, text and web pages</small>
    </div>
  );
}
