import { createContext, type ReactNode, useContext } from 'react';
import type { TileMenuItem } from '../../../components/tile-menu.tsx';
import type { DocumentSummary } from '../documents/document-summary.ts';
import { documentNameOf } from '../documents/document-words.ts';
import { AddToCollectionsDialog } from './add-to-collections-dialog.tsx';
import { filingGroups } from './collection-groups.ts';
import { useDocumentCollectionPicker } from './use-document-collection-picker.ts';

type OpenPicker = ReturnType<typeof useDocumentCollectionPicker>['open'];

const PickerContext = createContext<OpenPicker | null>(null);

/** The menu item that lets a person file the document. `onChanged` is called whenever they do. */
export function useAddToCollectionItem(document: DocumentSummary, onChanged?: () => unknown): TileMenuItem {
  const open = useContext(PickerContext);
  if (!open) throw new Error('useAddToCollectionItem needs a CollectionPickerProvider above it.');
  return {
    id: 'add-to-collection',
    icon: 'folder_managed',
    label: 'Add to collection',
    description: 'File it under a category or one of your own',
    onAction: () => void open(document.id, documentNameOf(document), onChanged),
  };
}

/** Has the one dialog in which documents are filed, for all screens in it. */
export function CollectionPickerProvider({ children }: { children: ReactNode }) {
  const { grouped, open, close, toggle, ...picker } = useDocumentCollectionPicker();
  return (
    <PickerContext value={open}>
      {children}
      {picker.documentId ? (
        <AddToCollectionsDialog
          {...picker}
          groups={filingGroups(grouped)}
          onToggle={toggle}
          onClose={close}
        />
      ) : null}
    </PickerContext>
  );
}
