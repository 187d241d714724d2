import { ActionBar } from '../../../components/action-bar.tsx';
import { Button } from '../../../components/button.tsx';
import { isFeatureEnabled } from '../../../config/feature-flags.ts';
import { useRenameDialog } from '../../shared/documents/rename-document-provider.tsx';
import { useCanShare } from '../presenters/use-can-share.ts';
import type { DocumentDetailPresenter } from '../presenters/use-document-detail-page.ts';
import { DocumentToolsMenu } from './document-tools-menu.tsx';

export interface DetailActionBarProps extends DocumentDetailPresenter {
  onShowFile: () => void;
}

export function DetailActionBar({ state, vm, actions, onShowFile }: DetailActionBarProps) {
  const openRenameDialog = useRenameDialog();
  const canShare = useCanShare();
  const { detail } = vm;
  const isBusy = state.pendingAction !== '';
  const item = (
    key: string,
    leadingIcon: string,
    label: string,
    onClick: () => unknown,
    disabled = isBusy,
  ) => (
    <Button key={key} leadingIcon={leadingIcon} disabled={disabled} onClick={() => void onClick()}>
      {label}
    </Button>
  );
  return (
    <ActionBar
      ariaLabel="Document actions"
      primary={
        vm.canPreview ? (
          <Button
            leadingIcon="visibility"
            disabled={state.previewingDocId !== ''}
            onClick={() => void actions.handleOpenPreview()}
          >
            Preview
          </Button>
        ) : (
          <Button
            leadingIcon="open_in_new"
            disabled={isBusy}
            onClick={() => void actions.handleExportAndOpen()}
          >
            {state.pendingAction === 'export-open' ? 'Opening...' : 'Export & Open'}
          </Button>
        )
      }
      secondary={
        <>
          <DocumentToolsMenu documentId={detail.id} extension={detail.extension} />
          <Button variant="secondary" leadingIcon="summarize" onClick={actions.openSnapshot}>
            Smart Preview
          </Button>
        </>
      }
      more={[
        item('remind', 'alarm', 'Remind Me…', vm.reminders.actions.openReminderDialog, false),
        detail.standing.isDealtWith || detail.isPaid || detail.declinedDate !== null
          ? item('alert', 'notifications_active', 'Bring Back the Alert', actions.handleCreateAlert)
          : null,
        item('rename', 'edit', 'Rename', () => openRenameDialog(detail, actions.handleRenameDocument)),
        item('read', 'refresh', 'Read Again', actions.handleRerunExtraction, isBusy || vm.isReading),
        item(
          'blur',
          state.isBlurred ? 'visibility' : 'visibility_off',
          state.isBlurred ? 'Show Values' : 'Hide Values',
          actions.togglePrivacyBlur,
          false,
        ),
        item('file', 'info', 'Document Info', onShowFile, false),
        canShare
          ? item('share', 'ios_share', 'Share', actions.handleShare)
          : item('save-copy', 'file_save', 'Save a copy', actions.handleSaveCopy),
        item('export', 'download', 'Export Original', actions.handleExportOriginal),
        item(
          'txt',
          'article',
          'Export Details as Text',
          () => actions.handleExportSmartMetadata('txt'),
          state.exportingFormat !== '',
        ),
        item(
          'csv',
          'table',
          'Export Details as Table',
          () => actions.handleExportSmartMetadata('csv'),
          state.exportingFormat !== '',
        ),
        item('raw', 'text_snippet', 'Export Recognised Text', actions.handleExportRawOcr),
        detail.debug.readerComparison
          ? item('readers', 'compare', 'Compare Readers', actions.handleReaderComparison)
          : null,
        ...diagnosticItems({ vm, actions, item }),
        detail.trustedMetadata || detail.userConfirmed
          ? item('reset', 'restart_alt', 'Reset Confirmed Details', actions.handleResetTrustedMetadata)
          : null,
        <Button
          key="trash"
          variant="danger"
          leadingIcon="delete"
          disabled={isBusy || state.deletingDocId !== ''}
          onClick={() => void actions.handleDeleteDocument()}
        >
          Move to Trash
        </Button>,
      ]}
    />
  );
}

/** For whoever looks into how a document was read. */
function diagnosticItems({
  vm,
  actions,
  item,
}: Pick<DocumentDetailPresenter, 'vm' | 'actions'> & {
  item: (key: string, icon: string, label: string, onClick: () => unknown) => React.ReactElement;
}) {
  if (!vm.detail.debug.showReaderOutput) return [];
  const outputs = vm.detail.readerOutputs
    .filter(({ hasText }) => hasText)
    .map((output) =>
      item(`output-${output.outputId}`, 'bug_report', `Export ${output.label}`, () =>
        actions.handleExportReaderOutput(output),
      ),
    );
  if (!isFeatureEnabled('layoutAwareExtraction')) return outputs;
  return [
    ...outputs,
    item('layout', 'bug_report', 'Export Normalized Layout', actions.handleExportNormalizedLayout),
    item('key-values', 'bug_report', 'Export Layout Key-Values', actions.handleExportLayoutKeyValues),
  ];
}
