import type { DocumentDetail, ReaderOutputSummary } from '@korvano/shared/bridge/document-detail.ts';
import { getBridge } from '../../../api/bridge.ts';
import { isFeatureEnabled } from '../../../config/feature-flags.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { exportBaseName, exportSlug } from './export-names.ts';
import type { RunPending } from './pending-action.ts';

const TEXT_FILE = { name: 'Text file', extensions: ['txt'] };
const JSON_FILE = { name: 'JSON file', extensions: ['json'] };

/** Copies of the document and of what was read in it, for other applications. */
export function useDocumentExports(detail: DocumentDetail, run: RunPending) {
  const { showSuccess, showWarning } = useNotifier();
  const { id, originalName } = detail;
  const { vault, documentOps } = getBridge();

  /** Nothing happens when the person closes the save dialog. */
  const exportTo = async (
    suffix: string,
    title: string,
    file: typeof TEXT_FILE,
    write: (path: string) => Promise<unknown>,
    message: string,
  ) => {
    const name = exportBaseName(originalName) + suffix;
    const path = await vault.pickExportDestination(name, { title, filters: [file] });
    if (!path) return;
    await write(path);
    showSuccess(message);
  };
  const needsLayoutReaders = (what: string): boolean => {
    if (isFeatureEnabled('layoutAwareExtraction')) return true;
    showWarning(
      `${what} is available only when Layout-aware Extraction is enabled. Enable it, restart Korvano, then re-read this document.`,
    );
    return false;
  };

  return {
    handleExportOriginal: () =>
      run('export-original', 'Could not export this document.', async () => {
        const { ok } = await vault.exportOriginalDocument(id);
        if (ok) showSuccess('Original document exported.');
      }),

    handleShare: () =>
      run('share', 'Could not share this document.', () => documentOps.shareDocument({ documentId: id })),

    /** For computers without a menu to share with. */
    handleSaveCopy: () =>
      run('save-copy', 'Could not save a copy of this document.', async () => {
        const answer = await documentOps.saveDocumentCopy({ documentId: id });
        if (!answer.canceled) showSuccess(`Saved as “${answer.saved}”.`);
      }),

    handleExportAndOpen: () =>
      run('export-open', 'Could not export and open this document.', async () => {
        const answer = await vault.exportAndOpenDocument(id);
        if (!answer.ok) return;
        if (answer.opened) showSuccess('Original document exported and opened.');
        else
          showWarning(
            'The original was saved, but the system could not open it. Open the saved file from your file manager.',
          );
      }),

    handleExportRawOcr: () =>
      run('export-raw-ocr', 'Could not export raw OCR text.', () =>
        exportTo(
          '-raw-ocr.txt',
          'Export raw OCR text used for metadata extraction',
          TEXT_FILE,
          (path) => vault.exportRawOcrText(id, path),
          'Raw OCR text exported successfully.',
        ),
      ),

    handleExportReaderOutput: ({
      outputId,
      label: named,
    }: Pick<ReaderOutputSummary, 'outputId' | 'label'>) => {
      const label = named || 'Reader Output';
      return run(`export-reader-output:${outputId}`, `Could not export ${label}.`, () =>
        exportTo(
          `-${exportSlug(label, outputId)}.txt`,
          `Export ${label}`,
          TEXT_FILE,
          (path) => vault.exportReaderOutputText(id, outputId, path),
          `${label} exported successfully.`,
        ),
      );
    },

    handleExportNormalizedLayout: async () => {
      if (!needsLayoutReaders('Layout debug export')) return;
      await run('export-normalized-layout', 'Could not export normalized layout debug JSON.', () =>
        exportTo(
          '-normalized-layout.json',
          'Export normalized layout debug JSON',
          JSON_FILE,
          (path) => vault.exportNormalizedLayoutDebugJson(id, path),
          'Normalized layout debug JSON exported successfully.',
        ),
      );
    },

    handleExportLayoutKeyValues: async () => {
      if (!needsLayoutReaders('Layout key-value export')) return;
      await run('export-layout-key-values', 'Could not export layout key-value debug report.', () =>
        exportTo(
          '-layout-key-values.txt',
          'Export layout key-value debug report',
          TEXT_FILE,
          (path) => vault.exportLayoutKeyValueDebugText(id, path),
          'Layout key-value debug report exported successfully.',
        ),
      );
    },
  };
}
