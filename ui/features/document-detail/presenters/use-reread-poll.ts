import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import { useCallback, useEffect, useRef } from 'react';
import { hasFailed, statusOf } from '../../shared/documents/document-status.ts';
import { useLatest } from '../../shared/use-latest.ts';
import { isProcessingAtRest } from '../overview/describe-processing.ts';

/** `rerun` when the person had the document read again, `observed` when the page merely found it being read. */
export type PollMode = 'rerun' | 'observed';

export interface CompletionNotice {
  readonly message: string;
  readonly clearsPendingAction: boolean;
}

export interface RereadPollOptions {
  reload: () => Promise<DocumentDetail>;
  onPasswordRequired: () => void;
  onRest: (notice: CompletionNotice) => void;
}

const INTERVAL_MS = 1500;

/** Follows the reading of the document until it is at rest. At most one poll runs, and none after the page. */
export function useRereadPoll(options: RereadPollOptions) {
  const latest = useLatest(options);
  const timer = useRef<ReturnType<typeof setInterval> | undefined>(undefined);
  const stopRereadPolling = useCallback(() => {
    clearInterval(timer.current);
    timer.current = undefined;
  }, []);
  useEffect(() => stopRereadPolling, [stopRereadPolling]);

  const startRereadPolling = useCallback(
    (mode: PollMode = 'rerun') => {
      stopRereadPolling();
      const own = setInterval(async () => {
        const detail = await latest.current.reload().catch(() => null);
        if (!detail || timer.current !== own) return;
        if (statusOf(detail) === 'password_required') {
          stopRereadPolling();
          latest.current.onPasswordRequired();
        } else if (isProcessingAtRest(detail)) {
          stopRereadPolling();
          latest.current.onRest(completionNotice(mode, detail));
        }
      }, INTERVAL_MS);
      timer.current = own;
    },
    [latest, stopRereadPolling],
  );
  /** Follows a reading that the page did not ask for itself, unless one is followed already. */
  const observeReading = useCallback(() => {
    if (timer.current === undefined) startRereadPolling('observed');
  }, [startRereadPolling]);
  return { startRereadPolling, stopRereadPolling, observeReading };
}

function completionNotice(mode: PollMode, detail: DocumentDetail): CompletionNotice {
  const clearsPendingAction = mode === 'rerun';
  // The page says by itself what went wrong.
  if (hasFailed(detail)) return { message: '', clearsPendingAction };
  // It keeps the standing of its earlier reading, so nothing else on the page tells.
  if (detail.processingJob?.status === 'failed')
    return {
      message: `Korvano could not read this document again, and its details are as they were. ${detail.processingJob.lastError ?? ''}`,
      clearsPendingAction,
    };
  return {
    message:
      mode === 'rerun'
        ? 'Korvano re-read this document. Review the updated details before trusting them.'
        : // The person may have gone on to another page meanwhile.
          `Korvano has read "${detail.originalName}".`,
    clearsPendingAction,
  };
}
