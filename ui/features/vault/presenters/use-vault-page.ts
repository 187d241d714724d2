import type { ImportReadiness } from '@korvano/shared/documents/import-readiness.ts';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useNavigate, useSearchParams } from 'react-router';
import { getBridge } from '../../../api/bridge.ts';
import { useSession } from '../../session/session-context.ts';
import type { DocumentSummary } from '../../shared/documents/document-summary.ts';
import { documentNameOf } from '../../shared/documents/document-words.ts';
import { useLibraryList } from '../../shared/documents/library-lists.ts';
import { usePrivacyBlur } from '../../shared/documents/privacy-blur.ts';
import { readingPercentOf } from '../../shared/documents/queue-entries.ts';
import { useBulkDocumentActions } from '../../shared/documents/use-bulk-document-actions.ts';
import { useDocumentActions } from '../../shared/documents/use-document-actions.ts';
import { useDocumentFolderPicker } from '../../shared/documents/use-document-folder-picker.ts';
import { useDocumentPasswordUnlock } from '../../shared/documents/use-document-password-unlock.ts';
import { useDocumentSelection } from '../../shared/documents/use-document-selection.ts';
import { useOpenDocument } from '../../shared/documents/use-open-document.ts';
import { useTrashNotice } from '../../shared/documents/use-trash-notice.ts';
import { useLatest } from '../../shared/use-latest.ts';
import { useProcessingPause } from '../../shared/use-processing-pause.ts';
import { useCatalogueRepairs } from './use-catalogue-repairs.ts';
import { useDriveOffer } from './use-drive-offer.ts';
import { useFileDrop } from './use-file-drop.ts';
import { useFolderActions } from './use-folder-actions.ts';
import { useFolderLists } from './use-folder-lists.ts';
import { useImportHandlers } from './use-import-handlers.ts';
import { useStarring } from './use-starring.ts';

export type VaultPresenter = ReturnType<typeof useVaultPage>;
/** What the parts of the page get. */
export type VaultPieces = Pick<VaultPresenter, 'state' | 'vm' | 'actions'>;

/** Long enough to read the longest message. */
const STATUS_TIME_MS = 15_000;

/** The route of a folder in the vault; Vault Home without one. */
export function folderRoute(folderId: string | null): string {
  return folderId ? `/vault?folder=${encodeURIComponent(folderId)}` : '/vault';
}

/** What the vault page shows and does. The open folder is in the address, so that the way back leads through folders. */
export function useVaultPage() {
  const { state: session, effects } = useSession();
  const navigate = useNavigate();
  const [parameters, setParameters] = useSearchParams();
  const currentFolderId = parameters.get('folder')?.trim() || null;
  const [error, setError] = useState('');
  const [status, showStatus] = useState('');
  const { importReadiness, loadImportReadiness } = useImportReadiness();
  /** A message takes the place of the last one, and of what could be done about that. */
  const setStatus = (message: string) => {
    showStatus(message);
    imports.setImportedDocumentId('');
  };

  const { loadFolderContents, loadSuggestedFolders, ...folderLists } = useFolderLists(currentFolderId);
  const folder = useLatest(currentFolderId);
  const reloadFolders = useCallback(
    () => Promise.all([loadFolderContents(folder.current), loadSuggestedFolders()]),
    [folder, loadFolderContents, loadSuggestedFolders],
  );
  // What was done stays done when a list can't be renewed now; the next regular look renews it.
  const reload = useCallback(
    () =>
      Promise.allSettled([
        effects.loadDocuments(),
        effects.loadProcessingQueue(),
        effects.loadQueueStats(),
        reloadFolders(),
      ]),
    [effects, reloadFolders],
  );

  // Whoever comes back has opened a document meanwhile, or filed one elsewhere.
  const { loadDocuments } = effects;
  const wasReady = useRef(session.documentsState === 'ready');
  useEffect(() => {
    if (wasReady.current) void loadDocuments().catch(() => {});
  }, [loadDocuments]);

  const list = useLibraryList(currentFolderId ? { inFolder: currentFolderId } : {});
  const isThere = list.documents !== null && session.documentsState === 'ready';
  const settledState = isThere ? 'ready' : session.failure ? 'failed' : 'loading';
  const documentsState = session.isMending ? 'mending' : settledState;
  const readingPercents = useMemo(
    () => new Map(session.processingQueue.map((entry) => [entry.id, readingPercentOf(entry)])),
    [session.processingQueue],
  );

  const selection = useDocumentSelection(list);
  const privacyBlur = usePrivacyBlur();
  const documentFolderPicker = useDocumentFolderPicker({ onMoved: reload, setStatus });
  const password = useDocumentPasswordUnlock({ onAfterUnlock: reload, setStatus });
  const tellTrashed = useTrashNotice(reload);
  const documentActions = useDocumentActions({
    onChanged: reload,
    setError,
    setStatus,
    openDocumentPasswordDialog: password.actions.openDocumentPasswordDialog,
    onTrashed: (document) => {
      setStatus('');
      tellTrashed(document);
    },
  });
  const bulk = useBulkDocumentActions({
    setError,
    setStatus,
    reload,
  });
  const toggleStarred = useStarring({ setError, setStatus, reload });
  const folders = useFolderActions({
    currentFolderId,
    setError,
    setStatus,
    reloadFolders,
    reloadAll: reload,
    leaveFolder: () => void navigate('/vault', { replace: true }),
  });
  const openFolder = folderLists.folderContents?.currentFolder ?? null;
  const imports = useImportHandlers({
    openFolder: currentFolderId ? (openFolder ?? { id: currentFolderId, name: 'this folder' }) : null,
    loadPressureState: async () => (await loadImportReadiness())?.systemPressure?.state ?? '',
    setError,
    setStatus,
    onImported: reload,
  });
  const { handleImportHere } = imports;
  const driveOffer = useDriveOffer({ setError, setStatus });
  const isFileOver = useFileDrop(imports.handleDropHere);

  useEffect(() => {
    if (!status) return;
    const timer = setTimeout(() => showStatus(''), STATUS_TIME_MS);
    return () => clearTimeout(timer);
  }, [status]);

  const isImportWanted = parameters.get('import') === '1';
  useEffect(() => {
    if (!isImportWanted) return;
    setParameters(
      (current) => {
        current.delete('import');
        return current;
      },
      { replace: true },
    );
    void handleImportHere();
  }, [isImportWanted, setParameters, handleImportHere]);

  const openFrom = currentFolderId ? `?folder=${encodeURIComponent(currentFolderId)}` : '';
  const { openDocument, returnedFrom } = useOpenDocument(openFrom);

  return {
    state: {
      error,
      status,
      currentFolderId,
      ...folderLists,
      ...folders.state,
      ...documentActions.state,
      ...password.state,
      documentsState,
      documentsFailure: session.failure,
      selectedDocumentsAction: bulk.selectedDocumentsAction,
      importReadiness,
      isImporting: imports.isImporting,
      importProgress: imports.importProgress,
      importedDocumentId: imports.importedDocumentId,
      isFileOver,
      ...driveOffer.state,
      documentFolderPicker,
      selectedIds: selection.selectedIds,
      processingPause: useProcessingPause(),
      catalogueRepairs: useCatalogueRepairs(reload),
    },
    vm: {
      library: session.library,
      isLibraryKnown: session.documentsState === 'ready',
      openFolder,
      list,
      readingPercents,
      openFrom,
      returnedFrom,
    },
    actions: {
      ...documentActions.actions,
      ...password.actions,
      ...folders.actions,
      handleMoveDocuments: bulk.handleMoveDocuments,
      handleDeleteDocuments: bulk.handleDeleteDocuments,
      handleExportDocuments: bulk.handleExportDocuments,
      toggleStarred,
      handleImportHere,
      ...driveOffer.actions,
      reload,
      toggleDocument: selection.toggleDocument,
      selectUpTo: selection.selectUpTo,
      selectAll: selection.selectAll,
      clearSelection: selection.clearSelection,
      ...privacyBlur,
      openDocument,
      openDocumentFolderPicker: (document: DocumentSummary & { readonly folderId?: string | null }) =>
        documentFolderPicker.open(document.id, documentNameOf(document), document.folderId),
      reloadFolders,
      retryDocuments: () => void effects.loadDocuments().catch(() => {}),
      dismissMessages: () => {
        setError('');
        setStatus('');
      },
    },
  };
}

/** Whether documents can be imported and read, as last asked; null until that is known. */
function useImportReadiness() {
  const [importReadiness, setReadiness] = useState<ImportReadiness | null>(null);
  const loadImportReadiness = useCallback(
    () =>
      getBridge()
        .vault.getImportReadiness()
        .then(
          (answer) => {
            setReadiness(answer);
            return answer;
          },
          () => null,
        ),
    [],
  );
  useEffect(() => void loadImportReadiness(), [loadImportReadiness]);
  return { importReadiness, loadImportReadiness };
}
