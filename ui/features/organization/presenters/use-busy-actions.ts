import { useCallback, useState } from 'react';
import { runAction } from '../../shared/run-action.ts';
import { useNotifier } from '../../shared/toasts.ts';

/** Does something for the person: gives the sentence that tells them of it, or fails with one. */
export type RunOrganizing = (
  /** A verb and the ids that it concerns, joined by colons. */
  key: string,
  fallbackError: string,
  action: () => Promise<string>,
) => Promise<boolean>;

/** The actions under way on the page, by their keys: each holds up the controls that it concerns and no others. */
export function useBusyActions() {
  const [busyActions, setBusyActions] = useState<ReadonlySet<string>>(new Set());
  const { showError, showSuccess } = useNotifier();
  const run = useCallback<RunOrganizing>(
    async (key, fallbackError, action) => {
      const isDone = await runAction({
        action: async () => {
          showSuccess(await action());
          return true;
        },
        fallbackError,
        setError: showError,
        before: () => setBusyActions((current) => new Set([...current, key])),
        after: () => setBusyActions((current) => new Set([...current].filter((one) => one !== key))),
      });
      return isDone ?? false;
    },
    [showError, showSuccess],
  );
  return { busyActions, run };
}
