import { Button } from '../../../components/button.tsx';
import { LinkButton } from '../../../components/link-button.tsx';
import { Notice } from '../../../components/notice.tsx';
import type { DocumentDetailPresenter } from '../presenters/use-document-detail-page.ts';

/** Says that only what is known of the document is left, and how its file comes back. */
export function MissingFileNotice({ state, vm, actions }: DocumentDetailPresenter) {
  if (!vm.detail.isFileMissing) return null;
  const otherWay =
    vm.versions.length > 0
      ? 'If not, restore an earlier version (More Info, Version History) or a backup from before it was lost.'
      : 'If not, restore a backup from before it was lost.';
  return (
    <Notice
      tone="danger"
      role="alert"
      title="The file of this document is missing"
      detail={`It is gone from your vault’s folder, so the document can’t be opened or exported. Its details are still here. If you have the file elsewhere, choose it again. ${otherWay}`}
      action={
        <>
          <Button
            size="sm"
            isLoading={state.pendingAction === 'put-back'}
            onClick={actions.handlePutBackFile}
          >
            Choose the File
          </Button>
          <LinkButton variant="secondary" size="sm" to="/settings?section=backup-recovery">
            Open Backups
          </LinkButton>
        </>
      }
    />
  );
}
