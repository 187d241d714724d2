import { useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { readStored, writeStored } from '../../api/device-storage.ts';
import { useSession } from '../session/session-context.ts';

export const NO_ROOM = {
  title: 'The disk is full or cannot be written',
  detail: 'Everything in your vault can be opened. New documents are read as soon as there is room.',
};

/** Ends with the pause, or with the run. */
const REMINDER_DISMISSED = 'korvano.pauseReminderDismissed';

/** What holds the reading of documents back, as far as a person can do something about it: their own pause, a full disk. */
export function useProcessingPause() {
  const { state, effects } = useSession();
  const [pending, setPending] = useState(false);
  const [error, setError] = useState('');
  const [, redraw] = useState({});
  const paused = state.queueStats.pausedBy.includes('user');
  useEffect(() => {
    if (!paused) writeStored(REMINDER_DISMISSED, undefined);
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
    waitsForRoom: state.queueStats.pausedBy.includes('no_room'),
    waitingCount: state.queueStats.pending,
    pending,
    error,
    setPaused,
    reminderDismissed: readStored(REMINDER_DISMISSED) === true,
    dismissReminder: () => {
      writeStored(REMINDER_DISMISSED, true);
      redraw({});
    },
  };
}

export type ProcessingPause = ReturnType<typeof useProcessingPause>;
