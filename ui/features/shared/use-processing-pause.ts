import { useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { useSession } from '../session/session-context.ts';

/** Outlives the page that shows the reminder, and ends with the pause. */
let wasReminderDismissed = false;

/** The person's own hold on the reading of documents; holds of a lock or of the quit are none of their business. */
export function useProcessingPause() {
  const { state, effects } = useSession();
  const [pending, setPending] = useState(false);
  const [error, setError] = useState('');
  const [, redraw] = useState({});
  const paused = state.queueStats.pausedBy.includes('user');
  useEffect(() => {
    if (!paused) wasReminderDismissed = false;
  }, [paused]);

  const setPaused = async (isPaused: boolean) => {
    const { vault } = getBridge();
    setPending(true);
    setError('');
    try {
      await (isPaused ? vault.pauseProcessing() : vault.resumeProcessing());
      await effects.loadQueueStats().catch(() => {});
    } catch {
      setError(`Could not ${isPaused ? 'pause' : 'resume'} processing. Try again.`);
    } finally {
      setPending(false);
    }
  };

  return {
    paused,
    waitingCount: state.queueStats.pending,
    pending,
    error,
    setPaused,
    reminderDismissed: wasReminderDismissed,
    dismissReminder: () => {
      wasReminderDismissed = true;
      redraw({});
    },
  };
}

export type ProcessingPause = ReturnType<typeof useProcessingPause>;
