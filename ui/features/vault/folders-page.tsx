import { Button } from '../../components/button.tsx';
import { EmptyState } from '../../components/empty-state.tsx';
import { Page } from '../../components/page.tsx';
import { WorkspacePage } from '../workspace/workspace-page.tsx';
import { type FoldersPresenter, useFoldersPage } from './presenters/use-folders-page.ts';
import { FolderDialogs } from './views/folder-dialogs.tsx';
import { FoldersPanel } from './views/folders-panel.tsx';

export function FoldersPage() {
  const presenter = useFoldersPage();
  return (
    <WorkspacePage>
      <FoldersView {...presenter} />
    </WorkspacePage>
  );
}

function FoldersView({ state, vm, actions }: FoldersPresenter) {
  const newFolder = (
    <Button leadingIcon="create_new_folder" onClick={actions.openNewFolder}>
      New folder
    </Button>
  );
  return (
    <Page
      title="Folders"
      visuallyHideTitle
      breadcrumbs={[{ label: 'Vault Home', to: '/vault' }, { label: 'Folders' }]}
      actions={vm.allFolders?.length ? newFolder : null}
    >
      <FoldersPanel
        folders={vm.allFolders}
        error={state.error}
        state={state}
        actions={actions}
        onRetry={() => void actions.reloadFolders()}
        empty={
          <EmptyState
            icon="create_new_folder"
            title="No folders yet"
            message="A folder keeps papers together that belong together, such as those of one house or one year."
            action={newFolder}
          />
        }
      />
      <FolderDialogs state={state} actions={actions} />
    </Page>
  );
}
