import './vault.css';
import { Button } from '../../../components/button.tsx';
import { Icon } from '../../../components/icon.tsx';
import { LinkButton } from '../../../components/link-button.tsx';
import type { VaultPieces } from '../presenters/use-vault-page.ts';
import { DocumentsSection } from './documents-section.tsx';
import { FoldersPanel } from './folders-panel.tsx';
import { buildQuickAccess, QuickAccessSection } from './quick-access.tsx';

/** The style sheet leaves the others out there. */
const FOLDERS_IN_NARROW_WINDOWS = 4;

export function isVaultEmpty({ state, vm }: Pick<VaultPieces, 'state' | 'vm'>): boolean {
  return state.documentsState === 'ready' && vm.library.total === 0 && state.totalFolders === 0;
}

/** What the person was busy with last, their folders, and all documents. */
export function VaultHome(presenter: VaultPieces) {
  const { state, vm, actions } = presenter;
  const quickAccess = buildQuickAccess(vm.library);
  if (state.documentsState !== 'ready') return <DocumentsSection {...presenter} />;
  // One list alone has two columns of them.
  const shownRows = quickAccess.leads ? 4 : 3;
  const hasFolders = state.totalFolders > 0;
  if (isVaultEmpty(presenter)) return <EmptyVault {...presenter} />;
  return (
    <>
      {quickAccess.hasAny ? (
        <div className="quickAccess" data-leads={quickAccess.leads}>
          <QuickAccessSection
            sectionId="vault.recently-opened"
            title="Recently opened"
            emptyMessage="Documents that you open appear here."
            documents={quickAccess.recent}
            total={quickAccess.recent.length}
            limit={shownRows}
          />
          <QuickAccessSection
            sectionId="vault.starred"
            title="Starred"
            emptyMessage="Star a document to keep it at hand."
            documents={quickAccess.starred}
            total={vm.library.starred}
            limit={shownRows}
          />
        </div>
      ) : null}
      {hasFolders || state.folderListError ? (
        <FoldersPanel
          className="suggestedFolders"
          folders={state.suggestedFolders}
          total={state.totalFolders}
          error={state.folderListError}
          state={state}
          actions={actions}
          onRetry={() => void actions.reloadFolders()}
          headerActions={
            state.totalFolders > FOLDERS_IN_NARROW_WINDOWS ? (
              <LinkButton variant="link" to="/vault/folders">
                All folders
              </LinkButton>
            ) : null
          }
        />
      ) : null}
      <DocumentsSection {...presenter} />
    </>
  );
}

/** The first thing that a new person sees of their vault: what to do with it. */
function EmptyVault({ state, actions }: VaultPieces) {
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
      <small>PDF, photos and scans, Word, Excel, text and web pages</small>
    </div>
  );
}
