import { DOCUMENT_PREVIEW_TYPES } from '@korvano/shared/documents/preview-types.ts';
import { TileMenu, type TileMenuItem, type TileMenuProps } from '../../../components/tile-menu.tsx';
import { hasFailed, statusOf } from './document-status.ts';
import type { DocumentSummary } from './document-summary.ts';
import { quickToolsFor, toolsRoute } from './document-tools.ts';
import { documentDetailRoute, documentNameOf } from './document-words.ts';
import { useRenameDialog } from './rename-document-provider.tsx';
import type { RenameHandler } from './use-rename-document.ts';

export interface DocumentTileMenuProps extends Pick<TileMenuProps, 'open' | 'onToggle' | 'onClose'> {
  document: DocumentSummary;
  /** The ids of the documents with which something is being done just now. */
  state: {
    readonly previewingDocId?: string;
    readonly unlockingDocumentId?: string;
    readonly deletingDocId?: string;
  };
  actions: {
    handleOpenPreview(documentId: string): unknown;
    handleRerunExtraction(documentId: string, documentName?: string): unknown;
    handleDeleteDocument(documentId: string, documentName?: string): unknown;
    openDocumentPasswordDialog(documentId: string): unknown;
    /** Offers "Rename". */
    handleRenameDocument?: RenameHandler;
  };
  blurEnabled?: boolean;
  onTogglePrivacyBlur?: () => void;
  onShowDetails?: (document: DocumentSummary) => void;
  /** The screen that the document's page leads back to, as `documentDetailRoute` takes it. */
  openFrom?: string;
  extraItems?: readonly (TileMenuItem | false | null | undefined)[];
  excludeFromTabOrder?: boolean;
}

/** What can be done with one document of a list. */
export function DocumentTileMenu({
  document,
  state,
  actions,
  blurEnabled = false,
  onTogglePrivacyBlur,
  onShowDetails,
  openFrom = '',
  extraItems = [],
  excludeFromTabOrder = false,
  ...opening
}: DocumentTileMenuProps) {
  const openRenameDialog = useRenameDialog();
  const { handleRenameDocument } = actions;
  const { id } = document;
  const name = documentNameOf(document, '');
  const isPreviewing = state.previewingDocId === id;
  const isUnlocking = state.unlockingDocumentId === id;
  const isDeleting = state.deletingDocId === id;
  const hasPreview = !document.extension || document.extension.toLowerCase() in DOCUMENT_PREVIEW_TYPES;
  return (
    <TileMenu
      {...opening}
      label={`More actions for ${name || 'document'}`}
      excludeFromTabOrder={excludeFromTabOrder}
      sections={[
        {
          id: 'primary',
          items: [
            {
              id: 'open',
              icon: 'open_in_new',
              label: 'Open',
              description: 'See its details and its pages',
              href: documentDetailRoute(id, openFrom),
            },
            {
              id: 'preview',
              icon: 'visibility',
              label: isPreviewing ? 'Opening...' : 'Preview',
              description: hasPreview ? 'Open the original safely' : 'Not available for this file type',
              isDisabled: isPreviewing || !hasPreview,
              onAction: () => void actions.handleOpenPreview(id),
            },
            ...quickToolsFor(document.extension).map(({ toolId, icon, label }) => ({
              id: `tool-${toolId}`,
              icon,
              label,
              description: 'Opens in Tools; the original is kept',
              href: toolsRoute({ documentId: id, toolId }),
            })),
            handleRenameDocument && {
              id: 'rename',
              icon: 'edit',
              label: 'Rename',
              description: 'Change the filename in your vault',
              onAction: () => openRenameDialog(document, handleRenameDocument),
            },
            hasFailed(document) && {
              id: 'retry',
              icon: 'refresh',
              label: 'Retry',
              description: 'Read this document again',
              onAction: () => void actions.handleRerunExtraction(id, name),
            },
            onShowDetails && {
              id: 'details',
              icon: 'info',
              label: 'Details',
              description: 'Type, size, location and matches',
              onAction: () => onShowDetails(document),
            },
            statusOf(document) === 'password_required' && {
              id: 'unlock',
              icon: 'lock_open',
              label: isUnlocking ? 'Unlocking...' : 'Unlock',
              description: 'Enter PDF password',
              isDisabled: isUnlocking,
              onAction: () => void actions.openDocumentPasswordDialog(id),
            },
          ],
        },
        { id: 'extra', items: extraItems },
        {
          id: 'privacy',
          items: [
            onTogglePrivacyBlur && {
              id: 'privacy-blur',
              icon: blurEnabled ? 'visibility' : 'visibility_off',
              label: blurEnabled ? 'Disable Privacy Blur' : 'Enable Privacy Blur',
              description: blurEnabled ? 'Show thumbnail content' : 'Blur sensitive preview',
              onAction: onTogglePrivacyBlur,
            },
          ],
        },
        {
          id: 'danger',
          items: [
            {
              id: 'trash',
              icon: 'delete',
              label: isDeleting ? 'Moving...' : 'Move to Trash',
              description: 'You can restore it later',
              isDanger: true,
              isDisabled: isDeleting,
              onAction: () => void actions.handleDeleteDocument(id, name),
            },
          ],
        },
      ]}
    />
  );
}
