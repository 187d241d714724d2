import { EmptyState } from '../../../components/empty-state.tsx';
import { LinkButton } from '../../../components/link-button.tsx';
import type { VaultPieces } from '../presenters/use-vault-page.ts';
import { DocumentsSection } from './documents-section.tsx';
import { FoldersPanel } from './folders-panel.tsx';

/** The folders and documents that lie directly in the open folder. */
export function OpenFolder(presenter: VaultPieces) {
  const { state, vm, actions } = presenter;
  if (state.folderError && !vm.openFolder)
    return (
      <EmptyState
        variant="error"
        title="This folder can't be opened"
        message={state.folderError}
        action={
          <LinkButton variant="secondary" to="/vault">
            Back to Vault Home
          </LinkButton>
        }
      />
    );
  const folders = state.folderContents?.folders ?? null;
  return (
    <>
      {folders?.length === 0 ? null : (
        <FoldersPanel
          folders={folders}
          state={state}
          actions={actions}
          onRetry={() => void actions.reloadFolders()}
        />
      )}
      <DocumentsSection {...presenter} />
    </>
  );
}
