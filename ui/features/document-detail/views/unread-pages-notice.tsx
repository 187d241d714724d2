import { Button } from '../../../components/button.tsx';
import { Notice } from '../../../components/notice.tsx';
import { namePages } from '../overview/name-pages.ts';
import type { DocumentDetailPresenter } from '../presenters/use-document-detail-page.ts';

const MISSING = 'is missing in the details, in searches and in reminders.';

/** Says of which pages something is not known: whoever relies on the details would miss what stands there. */
export function UnreadPagesNotice({ state, vm, actions }: DocumentDetailPresenter) {
  if (vm.isReading) return null;
  const { unreadPages, isTextCut, hasUnreadSheets } = vm.detail;
  const { pages = [], brokenPages = [], reason = '' } = unreadPages ?? {};
  return (
    <>
      {pages.length > 0 ? (
        <Notice
          tone="warning"
          title={`${namePages(pages)} ${pages.length === 1 ? 'was' : 'were'} not read`}
          detail={`What stands there ${MISSING} ${reason}`.trim()}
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
      ) : null}
      {brokenPages.length > 0 ? (
        <Notice
          tone="warning"
          title={`Part of ${namePages(brokenPages).toLowerCase()} could not be read`}
          detail={`The picture in this file is damaged. What stood on the lost part ${MISSING} If you have a whole copy, choose it in place of this one.`}
          action={
            <Button
              size="sm"
              isLoading={state.pendingAction === 'replace'}
              onClick={() => void actions.handleReplaceDocument()}
            >
              Replace Document
            </Button>
          }
        />
      ) : null}
      {hasUnreadSheets ? (
        <Notice
          title="Only the first sheet of this workbook was read"
          detail={`What stands on the others ${MISSING}`}
        />
      ) : null}
      {isTextCut ? (
        <Notice
          title="Only the beginning of this document was read"
          detail={`It is longer than two million characters. What stands behind them ${MISSING}`}
        />
      ) : null}
    </>
  );
}
