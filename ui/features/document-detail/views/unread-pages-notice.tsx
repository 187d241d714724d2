import { Button } from '../../../components/button.tsx';
import { Notice } from '../../../components/notice.tsx';
import { namePages } from '../overview/name-pages.ts';
import type { DocumentDetailPresenter } from '../presenters/use-document-detail-page.ts';

/** Says of which pages nothing is known: whoever relies on the details would miss what stands there. */
export function UnreadPagesNotice({ state, vm, actions }: DocumentDetailPresenter) {
  const { unreadPages } = vm.detail;
  if (!unreadPages || vm.isReading) return null;
  const isOne = unreadPages.pages.length === 1;
  return (
    <Notice
      tone="warning"
      title={`${namePages(unreadPages.pages)} ${isOne ? 'was' : 'were'} not read`}
      detail={`What stands there is missing in the details, in searches and in reminders. ${unreadPages.reason}`.trim()}
      action={
        <Button
          size="sm"
          isLoading={state.pendingAction === 'rerun'}
          onClick={() => void actions.handleRerunExtraction()}
        >
          Read Again
        </Button>
      }
    />
  );
}
