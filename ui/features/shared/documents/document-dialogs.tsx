import { Outlet } from 'react-router';
import { CollectionPickerProvider } from '../collections/collection-picker-provider.tsx';
import { ConfirmProvider } from '../confirm-provider.tsx';
import { RenameDocumentProvider } from './rename-document-provider.tsx';

/**
 * Stands around the screens of the open vault and has the dialogs that they share. A lock leads away from all of them,
 * and takes along whatever dialog was open.
 */
export function DocumentDialogs() {
  return (
    <ConfirmProvider>
      <RenameDocumentProvider>
        <CollectionPickerProvider>
          <Outlet />
        </CollectionPickerProvider>
      </RenameDocumentProvider>
    </ConfirmProvider>
  );
}
