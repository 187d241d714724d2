import { useCallback, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { runAction } from '../../shared/run-action.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { useUndoNotice } from '../../shared/use-undo-notice.ts';

/** The sentence that tells the person what was done, and how the main process can take it back. */
export type Done = string | { readonly message: string; readonly undoId: string | null };

/** Does something for the person, and tells them of it or why it failed. */
export type RunOrganizing = (
  /** A verb and the ids that it concerns, joined by colons. */
  key: string,
  fallbackError: string,
  action: () => Promise<Done>,
) => Promise<boolean>;

/** The actions under way on the page, by their keys: each holds up the controls that it concerns and no others. */
export function useBusyActions() {
  const [busyActions, setBusyActions] = useState<ReadonlySet<string>>(new Set());
  const { showError, showSuccess } = useNotifier();
  const showUndo = useUndoNotice();
  const run = useCallback<RunOrganizing>(
    async (key, fallbackError, action) => {
      const tell = (done: Done) => {
        const { message, undoId } = typeof done === 'string' ? { message: done, undoId: null } : done;
        if (undoId === null) showSuccess(message);
        else
          showUndo({
            message,
            undo: async () => {
              await getBridge().organization.takeBackDecision(undoId);
              return 'Undone. Everything is as it was before.';
            },
            fallbackError: 'Could not undo it.',
            isOnlyWay: true,
          });
      };
      const isDone = await runAction({
        action: async () => {
          tell(await action());
          return true;
        },
        fallbackError,
        setError: showError,
        before: () => setBusyActions((current) => new Set([...current, key])),
        after: () => setBusyActions((current) => new Set([...current].filter((one) => one !== key))),
      });
      return isDone ?? false;
    },
    [showError, showSuccess, showUndo],
  );
  return { busyActions, run };
}
