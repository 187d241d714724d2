import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { DocumentVersionRow } from '@korvano/shared/bridge/document-files.ts';
import { getBridge } from '../../../api/bridge.ts';
import { useConfirm } from '../../shared/confirm-provider.tsx';
import { useNotifier } from '../../shared/toasts.ts';
import { exportBaseName } from './export-names.ts';
import type { RunPending } from './pending-action.ts';
import { useDocumentVersions } from './use-document-versions.ts';

export interface MoreInfoOptions {
  detail: DocumentDetail;
  run: RunPending;
  /** Shows the document as it is now, everywhere. */
  refresh: () => Promise<unknown>;
}

/** The earlier files of a document. */
export function useMoreInfo({ detail, run, refresh }: MoreInfoOptions) {
  const { id } = detail;
  const { loadVersions, ...versions } = useDocumentVersions(id);
  const { showSuccess } = useNotifier();
  const confirm = useConfirm();
  const loss =
    detail.userConfirmed || detail.customMetadata.length > 0
      ? ' Details that you confirmed or added belong to the present file and are not kept.'
      : '';

  const showChange = async (message: string) => {
    await Promise.all([refresh(), loadVersions()]);
    showSuccess(message);
  };

  return {
    loadVersions,
    vm: versions,
    actions: {
      handleReplaceDocument: async () => {
        const isAgreed =
          loss === '' ||
          (await confirm({
            title: 'Replace this document?',
            body: `The new file is read from its beginning.${loss}`,
            confirmLabel: 'Choose a File',
          }));
        if (!isAgreed) return;
        await run('replace', 'Could not replace this document.', async () => {
          const path = await getBridge().vault.pickReplacementFile();
          if (!path) return;
          await getBridge().vault.replaceDocument(id, path);
          await showChange('Document replaced. The previous file is in Version History.');
        });
      },

      handleRestoreVersion: async (versionId: string, versionNumber: number) => {
        const isAgreed = await confirm({
          title: `Restore version ${versionNumber}?`,
          body: `It becomes the current file and is read again. The file that is current now is kept as a version.${loss}`,
          confirmLabel: 'Restore',
        });
        if (!isAgreed) return;
        await run(`restore-version:${versionId}`, 'Could not restore this version.', async () => {
          await getBridge().vault.restoreDocumentVersion(id, versionId);
          await showChange(`Version ${versionNumber} restored.`);
        });
      },

      /** A copy leaves the vault as it lies there: encrypted. */
      handleExportVersion: async ({ id: versionId, versionNumber, originalName }: DocumentVersionRow) => {
        const isAgreed = await confirm({
          title: `Save an encrypted copy of version ${versionNumber}?`,
          body: 'Only this vault can open it. To read that version, restore it; then More → Export Original saves a readable copy.',
          confirmLabel: 'Choose a Place',
        });
        if (!isAgreed) return;
        await run(`export-version:${versionId}`, 'Could not export this version.', async () => {
          const { vault } = getBridge();
          const path = await vault.pickExportDestination(
            `${exportBaseName(originalName)}-version-${versionNumber}.enc`,
            {
              title: `Export version ${versionNumber} as an encrypted copy`,
              filters: [{ name: 'Encrypted file', extensions: ['enc'] }],
            },
          );
          if (!path) return;
          await vault.exportDocumentVersion(id, versionId, path);
          await refresh();
          showSuccess(
            `Encrypted copy of version ${versionNumber} exported. To read that version, restore it.`,
          );
        });
      },

      handleDeleteVersion: async ({ id: versionId, versionNumber, originalName }: DocumentVersionRow) => {
        const isAgreed = await confirm({
          title: `Delete version ${versionNumber} for good?`,
          body: `The earlier file "${originalName}" cannot be brought back. The current document stays as it is.`,
          confirmLabel: 'Delete Version',
          isDanger: true,
        });
        if (!isAgreed) return;
        await run(`delete-version:${versionId}`, 'Could not delete this version.', async () => {
          await getBridge().vault.deleteDocumentVersion(id, versionId);
          await showChange(`Version ${versionNumber} deleted.`);
        });
      },
    },
  };
}
