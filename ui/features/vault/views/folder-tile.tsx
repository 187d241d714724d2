import type { FolderRecord, FolderWithPath } from '@korvano/shared/documents/folder.ts';
import { Icon } from '../../../components/icon.tsx';
import { TileMenu } from '../../../components/tile-menu.tsx';
import { countOf, formatDay } from '../../shared/formats.ts';
import type { FolderActionState, FolderActions } from '../presenters/use-folder-actions.ts';
import { folderRoute } from '../presenters/use-vault-page.ts';

/** A folder with its place in the tree where that is known. */
export type ShownFolder = FolderRecord & Partial<Pick<FolderWithPath, 'path' | 'pathLabel'>>;

/** When something last happened in a folder. */
export function describeFolderActivity({
  lastAccessedAt,
  updatedAt,
}: Pick<FolderRecord, 'lastAccessedAt' | 'updatedAt'>): string {
  const opened = formatDay(lastAccessedAt);
  if (opened) return `Opened ${opened}`;
  const changed = formatDay(updatedAt);
  return changed ? `Changed ${changed}` : 'No activity yet';
}

export interface FolderTileProps {
  folder: ShownFolder;
  state: Pick<FolderActionState, 'folderBusyAction'>;
  actions: FolderActions;
  onShowInformation: (folder: ShownFolder) => void;
}

/** A folder as a tile that leads into it. */
export function FolderTile({ folder, state, actions, onShowInformation }: FolderTileProps) {
  const parent = folder.path?.at(-2);
  const { folderCount, documentCount, attentionDocumentCount: attentionCount } = folder;
  const content = `${countOf(folderCount, 'folder')} / ${countOf(documentCount, 'file')}`;
  const facts = [
    `Folder ${folder.name}`,
    content,
    attentionCount > 0 && countOf(attentionCount, 'needs attention', 'need attention'),
    describeFolderActivity(folder),
  ];
  return (
    <article className="folderTile" title={facts.filter(Boolean).join(' / ')}>
      <Icon name="folder" filled size={26} />
      <span className="folderTileText">
        <a href={`#${folderRoute(folder.id)}`}>
          {parent ? <span className="folderTileParent">{parent.name}</span> : null}
          <span>{folder.name}</span>
        </a>
        <small>{content}</small>
      </span>
      <FolderActionsMenu
        folder={folder}
        state={state}
        actions={actions}
        onShowInformation={() => onShowInformation(folder)}
      />
    </article>
  );
}

export interface FolderActionsMenuProps {
  folder: ShownFolder;
  state: Pick<FolderActionState, 'folderBusyAction'>;
  actions: FolderActions;
  onShowInformation?: () => void;
}

export function FolderActionsMenu({ folder, state, actions, onShowInformation }: FolderActionsMenuProps) {
  const { id, name, parentFolderId } = folder;
  const isRenaming = state.folderBusyAction === `rename-folder:${id}`;
  const isDeleting = state.folderBusyAction === `delete-folder:${id}`;
  return (
    <TileMenu
      label={`Folder actions for ${name}`}
      sections={[
        {
          id: 'primary',
          items: [
            {
              id: 'rename',
              icon: 'drive_file_rename_outline',
              label: isRenaming ? 'Renaming...' : 'Rename',
              description: 'Change folder name',
              isDisabled: isRenaming,
              onAction: () => actions.handleRenameFolder(id, name),
            },
            {
              id: 'move',
              icon: 'drive_file_move',
              label: 'Move',
              description: 'Put this folder inside another',
              onAction: () => void actions.handleMoveFolder(id, name, parentFolderId),
            },
            onShowInformation && {
              id: 'info',
              icon: 'info',
              label: 'Folder information',
              description: 'Counts and recent activity',
              onAction: onShowInformation,
            },
          ],
        },
        {
          id: 'danger',
          items: [
            {
              id: 'delete',
              icon: 'delete',
              label: isDeleting ? 'Deleting...' : 'Delete',
              description: 'Move documents back to Vault Home',
              isDanger: true,
              isDisabled: isDeleting,
              onAction: () => void actions.handleDeleteFolder(id, name),
            },
          ],
        },
      ]}
    />
  );
}
