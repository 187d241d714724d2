import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { trimmed } from '../edits/pushed-items.ts';
import type { PhoneRequest } from '../server/phone-request.ts';
import type { SyncRoute } from '../server/sync-route.ts';
import { BadRequestError } from '../sync-errors.ts';

export interface FolderRouteParts {
  readonly documentStoreService: Pick<DocumentStoreService, 'createFolder' | 'renameFolder' | 'deleteFolder'>;
  readonly documentsChanged: () => void;
}

/** Folders as phones change them while no catalogue decides. */
export function folderRoutes({
  documentStoreService: store,
  documentsChanged,
}: FolderRouteParts): SyncRoute[] {
  const route = (path: string, change: (request: ReturnType<PhoneRequest['json']>) => object): SyncRoute => ({
    method: 'POST',
    path,
    underCatalogue: 'replaced',
    handle(request) {
      const answer = change(request.json());
      documentsChanged();
      request.answer.sealed({ ok: true, ...answer });
    },
  });
  return [
    route('/folders/create', ({ name, parentFolderId: parent }) => ({
      folder: store.createFolder({
        name: required(name, 'Folder name is required.'),
        parentFolderId: (parent ?? null) === null ? null : trimmed(parent),
      }),
    })),
    route('/folders/manage', ({ folderId: id, action, name }) => {
      const folderId = required(id, 'Folder is required.');
      switch (trimmed(action).toLowerCase()) {
        case 'rename':
          return {
            folder: store.renameFolder(folderId, required(name, 'Folder name is required.')),
            result: null,
          };
        case 'delete':
          return { folder: null, result: store.deleteFolder(folderId) };
        default:
          throw new BadRequestError('Unsupported folder action.');
      }
    }),
  ];
}

function required(value: unknown, otherwise: string): string {
  const text = trimmed(value);
  if (!text) throw new BadRequestError(otherwise);
  return text;
}
