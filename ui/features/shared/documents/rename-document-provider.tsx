/*
 * Keeps one rename dialog for everything below the provider and hands out, by context, the
 * function that opens it. The dialog is mounted only while there is a target, and its key is the
 * document's id, so another document gets a fresh dialog.
 */
import { createContext, type ReactNode, useContext } from 'react';
import type { DocumentSummary } from './document-summary.ts';
import { RenameDocumentDialog } from './rename-document-dialog.tsx';
import { type RenameHandler, useRenameDocument } from './use-rename-document.ts';

type OpenRenameDialog = (document: DocumentSummary, handler: RenameHandler) => void;

/**
 * Null lets the hook tell that no provider is above it.
 */
const RenameContext = createContext<OpenRenameDialog | null>(null);

/** Opens the one rename dialog of the screens; the handler does the renaming. */
export function useRenameDialog(): OpenRenameDialog {
  const open = useContext(RenameContext);
  if (!open) throw new Error('useRenameDialog needs a RenameDocumentProvider above it.');
  return open;
}

export function RenameDocumentProvider({ children }: { children: ReactNode }) {
  // Whatever remains in `dialog` is spread onto the rename dialog as props.
  const { target, open, close, submit, ...dialog } = useRenameDocument();
  return (
    <RenameContext value={open}>
      {children}
      {target ? (
        <RenameDocumentDialog
          key={target.id}
          currentName={target.originalName ?? ''}
          {...dialog}
          onRename={(name) => void submit(name)}
          onClose={close}
        />
      ) : null}
    </RenameContext>
  );
}
