/*
 * Follows one background job on behalf of a settings screen: it asks for the state on mount, asks
 * again every second while the job is running or cancelling, and hands out start, refresh and
 * cancel. What differs between jobs comes in through a JobKind. Polling and buttons write the same
 * status, and the job id inside that status goes into the next load and into cancel.
 */
import type { JobCancellation, JobStatus } from '@korvano/shared/bridge/maintenance-jobs.ts';
import { useCallback, useEffect, useState } from 'react';
import { runAction } from '../../shared/run-action.ts';
import { useNotifier } from '../../shared/toasts.ts';

const POLL_MS = 1000;

/** How one kind of job is started, asked for and called off, and what it is called in sentences. */
export interface JobKind<Status extends JobStatus> {
  readonly name: string;
  /** Before its state. */
  readonly statusLabel: string;
  readonly load: (jobId: string | null) => Promise<Status>;
  readonly start: () => Promise<Status>;
  readonly cancel: (jobId: string) => Promise<JobCancellation<Status>>;
  readonly started: string;
  readonly notStarted: string;
}

export const isActive = (status: JobStatus | null): boolean =>
  status?.state === 'running' || status?.state === 'cancelling';

/** Follows a job for as long as it runs. */
export function useMaintenanceJob<Status extends JobStatus>(kind: JobKind<Status>) {
  const { showError, showSuccess } = useNotifier();
  const [status, setStatus] = useState<Status | null>(null);
  const [running, setRunning] = useState<'start' | 'cancel' | null>(null);
  const jobId = status?.jobId ?? null;

  // A new job id makes a new load, and the effect below then asks once more at once. The kind must
  // be the same object between renders: one built inline would load, set the status, render and
  // load again without end. A failed load leaves the last status standing.
  const load = useCallback(() => kind.load(jobId).then(setStatus, () => {}), [kind, jobId]);
  useEffect(() => void load(), [load]);
  const isRunning = isActive(status);
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => void load(), POLL_MS);
    return () => clearInterval(timer);
  }, [isRunning, load]);

  const run = (what: 'start' | 'cancel' | null, fallbackError: string, action: () => Promise<string>) =>
    runAction({
      before: () => setRunning(what),
      action: async () => showSuccess(await action()),
      fallbackError,
      setError: (message) => message && showError(message),
      after: () => setRunning(null),
    });
  return {
    status,
    running,
    start: () =>
      run('start', kind.notStarted, async () => {
        setStatus(await kind.start());
        return kind.started;
      }),
    // Passes null, so neither start nor cancel is marked as busy. Unlike the silent load, a
    // failure here is told.
    refresh: () =>
      run(null, `Could not refresh ${kind.name} status.`, async () => {
        const loaded = await kind.load(jobId);
        setStatus(loaded);
        return `${kind.statusLabel}: ${loaded.state}.`;
      }),
    cancel: () =>
      run('cancel', `Could not cancel ${kind.name}.`, async () => {
        const { cancelled, status: left } = await kind.cancel(jobId ?? '');
        setStatus(left);
        return cancelled
          ? `${kind.name.charAt(0).toUpperCase()}${kind.name.slice(1)} cancellation requested.`
          : `No active ${kind.name} to cancel.`;
      }),
  };
}
