import { useEffect, useMemo } from 'react';
import { useSession } from '../session/session-context.ts';
import { runAction } from './run-action.ts';
import { dismissToast, useNotifier } from './toasts.ts';
import { useLatest } from './use-latest.ts';

export interface Undoable {
  /** What was done. */
  readonly message: string;
  /** Takes it back and gives the sentence that says so; an empty one when the person would rather not. */
  readonly undo: () => Promise<string>;
  /** What the button says where "Undo" would not tell enough. */
  readonly label?: string;
  readonly fallbackError: string;
  /** Whether no page offers the same. */
  readonly isOnlyWay?: boolean;
}

/** What the screens do that are shown when something is taken back. */
const watchers = new Set<() => unknown>();
/** Only what was done last can be taken back there: many notices would pile up. */
let lastToast: number | null = null;

/**
 * Says what was done, with the way to take it back, and gives the toast's id. It stays in sight on every page. `onUndone`
 * is called as long as the screen is shown, whichever screen said it.
 */
export function useUndoNotice(onUndone?: () => unknown): (done: Undoable) => number | null {
  const { effects } = useSession();
  const { showToast, showSuccess, showError } = useNotifier();
  const latest = useLatest(onUndone);
  useEffect(() => {
    const watcher = () => latest.current?.();
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  }, [latest]);
  return useMemo(() => {
    const takeBack = ({ undo, fallbackError }: Undoable) =>
      runAction({
        action: async () => {
          showSuccess(await undo());
          await Promise.allSettled([effects.loadDocuments(), ...[...watchers].map((watcher) => watcher())]);
        },
        fallbackError,
        onError: (_failure, message) => showError(message),
      });
    return (done) => {
      if (lastToast) dismissToast(lastToast);
      lastToast = showToast(done.message, 'success', {
        label: done.label ?? 'Undo',
        run: () => void takeBack(done),
        isOnlyWay: done.isOnlyWay,
      });
      return lastToast;
    };
  }, [effects, showToast, showSuccess, showError]);
}
