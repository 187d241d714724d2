/*
 * Chooses the buttons of the vault page's header from the presenter's state. Two cases with a
 * reduced header are settled first, a folder that could not be opened and an empty vault, and only
 * then is the full row built. Imports start through `actions.handleImportHere` or open the Drive
 * import, while adding documents that are already in the vault is left to the caller through
 * `onAddDocuments`.
 */
import { Button } from '../../../components/button.tsx';
import { TileMenu } from '../../../components/tile-menu.tsx';
import type { VaultPieces } from '../presenters/use-vault-page.ts';
import { FolderActionsMenu } from './folder-tile.tsx';
import { isVaultEmpty } from './vault-home.tsx';

/** What the page's header offers: bringing documents in, and putting them in order. */
export function VaultActions({
  state,
  vm,
  actions,
  onAddDocuments,
}: VaultPieces & { onAddDocuments: () => void }) {
  // Only an explicit `false` blocks. While the readiness is still missing, importing stays
  // enabled.
  const isBlocked = state.importReadiness?.ready === false;
  // Offered in an open folder when the vault holds more documents than the current list: with 12
  // in the vault and 5 listed there is something to add, with 12 listed there is not. A list that
  // has not arrived counts as 0.
  const canAddDocuments = vm.openFolder && vm.library.total > (vm.list.documents?.length ?? 0);
  const newFolder = (
    <Button variant="secondary" leadingIcon="create_new_folder" onClick={actions.openNewFolder}>
      New folder
    </Button>
  );
  // An error beside a folder that did open does not empty the header.
  if (state.folderError && !vm.openFolder) return null;
  // The page itself offers the import then.
  if (isVaultEmpty({ state, vm })) return newFolder;
  return (
    <>
      {newFolder}
      {canAddDocuments ? (
        <Button variant="secondary" leadingIcon="move_item" onClick={onAddDocuments}>
          Add from vault
        </Button>
      ) : null}
      <Button
        leadingIcon="add"
        disabled={isBlocked}
        isLoading={state.isImporting}
        onClick={() => void actions.handleImportHere()}
      >
        {vm.openFolder ? 'Import Here' : 'Import'}
      </Button>
      <TileMenu
        label="More ways to import"
        icon="expand_more"
        sections={[
          {
            id: 'import',
            items: [
              {
                id: 'immediate',
                icon: 'bolt',
                label: 'Import and read now',
                description: 'Even while the computer is busy',
                isDisabled: isBlocked || state.isImporting,
                // The mode is passed on explicitly here, whereas the main Import button gives none
                // and leaves the choice to the handler.
                onAction: () => void actions.handleImportHere('immediate'),
              },
              {
                id: 'later',
                icon: 'schedule',
                label: 'Import and read later',
                description: 'When the computer has time',
                isDisabled: isBlocked || state.isImporting,
                onAction: () => void actions.handleImportHere('when_resources_ready'),
              },
              // What comes from there goes to Vault Home.
              state.isDriveOffered &&
                !state.currentFolderId && {
                  id: 'google-drive',
                  icon: 'cloud_download',
                  label: 'Import from Google Drive',
                  description: 'Choose papers in your browser',
                  isDisabled: isBlocked || state.isImporting,
                  onAction: actions.openDriveImport,
                },
            ],
          },
        ]}
      />
      {vm.openFolder ? <FolderActionsMenu folder={vm.openFolder} state={state} actions={actions} /> : null}
    </>
  );
}
