/*
 * Lets a person start, follow and cancel two long passes over existing documents. Each pass is
 * described by a JobKind object that holds its bridge calls and messages, and both are drawn by
 * the same generic row. The row gives its kind to useMaintenanceJob and gets back the status, the
 * request under way and the functions behind its buttons. What differs between the two statuses is
 * left to a describe function that turns one into a line of text.
 */
import type {
  GuardedBackfillStatus,
  JobStatus,
  ReaderReprocessStatus,
} from '@korvano/shared/bridge/maintenance-jobs.ts';
import { getBridge } from '../../../api/bridge.ts';
import { Button } from '../../../components/button.tsx';
import { SettingsRow, SettingsRowMain } from '../../../components/settings-row.tsx';
import { SettingsPanel } from '../settings-panel.tsx';
import { isActive, type JobKind, useMaintenanceJob } from './use-maintenance-job.ts';

/**
 * Kept at module level, so every render hands the hook the same object.
 */
const BACKFILL: JobKind<GuardedBackfillStatus> = {
  name: 'guarded backfill',
  statusLabel: 'Backfill status',
  // The bridge is fetched inside each call, so importing this module doesn't need one to exist
  // yet.
  load: (jobId) => getBridge().maintenance.getGuardedBackfillStatus(jobId),
  // One run is asked for at most 500 documents.
  start: () => getBridge().maintenance.startGuardedBackfill({ maxDocuments: 500 }),
  cancel: (jobId) => getBridge().maintenance.cancelGuardedBackfill(jobId),
  started: 'Guarded backfill started.',
  notStarted: 'Could not run guarded backfill.',
};

/**
 * The counterpart for re-reading, with the same shape but its own status type, which its describe
 * function relies on.
 */
const REREAD: JobKind<ReaderReprocessStatus> = {
  name: 'document re-read',
  statusLabel: 'Document re-read status',
  load: (jobId) => getBridge().maintenance.getReaderReprocessStatus(jobId),
  // Asks for at most 1500 documents and leaves out those already processed.
  start: () =>
    getBridge().maintenance.startReaderReprocess({ maxDocuments: 1500, includeAlreadyProcessed: false }),
  cancel: (jobId) => getBridge().maintenance.cancelReaderReprocess(jobId),
  started: 'Document re-read queued for existing documents.',
  notStarted: 'Could not queue document re-read.',
};

/**
 * The backfill line adds the job only if there is an id, cut to 8 characters. With state
 * "running", 40 processed of 120, 2 failed and id "a1b2c3d4e5", it reads "running · processed 40
 * of 120 · 2 failed · job a1b2c3d4".
 */
export function MaintenanceJobsSection() {
  return (
    <SettingsPanel
      id="settings.maintenance-jobs"
      title="Maintenance Jobs"
      description="Long-running passes over documents you already have. Both are safe to cancel and safe to run again."
    >
      <JobRow
        kind={BACKFILL}
        icon="history_toggle_off"
        title="Guarded Backfill"
        detail="Fills in metadata the current pipeline can derive for documents imported earlier."
        startLabels={['Run', 'Running…']}
        errorLabel="Last error"
        describe={({ failed, jobId, processed, scanned, state }) =>
          `${state} · processed ${processed} of ${scanned} · ${failed} failed${jobId ? ` · job ${jobId.slice(0, 8)}` : ''}`
        }
      />
      <JobRow
        kind={REREAD}
        icon="sync_alt"
        title="Re-read Existing Documents"
        detail="Prepares older documents with the current local reader."
        startLabels={['Queue', 'Queueing…']}
        errorLabel="Last issue"
        describe={(status) =>
          `${status.state} · queued ${status.queued} of ${status.scanned} · pending ${status.queuePending} · skipped ${status.skippedActive} active, ${status.skippedAlreadyProcessed} already done, ${status.skippedUnsupported} unsupported`
        }
      />
    </SettingsPanel>
  );
}

/**
 * The type parameter ties kind and describe together, so a row can't be given the text function of
 * the other job.
 */
interface JobRowProps<Status extends JobStatus> {
  readonly kind: JobKind<Status>;
  readonly icon: string;
  readonly title: string;
  readonly detail: string;
  /** Idle, and while the start is asked for. */
  readonly startLabels: readonly [string, string];
  readonly errorLabel: string;
  /**
   * Called only when there is a status; before that the row says "idle".
   */
  readonly describe: (status: Status) => string;
}

/**
 * Asks for lastError on top of JobStatus because the row prints it itself, on a line of its own
 * and only when it isn't empty.
 */
function JobRow<Status extends JobStatus & { readonly lastError: string }>({
  kind,
  icon,
  title,
  detail,
  startLabels: [idle, busy],
  errorLabel,
  describe,
}: JobRowProps<Status>) {
  // The value of running names the request being made, "start" or "cancel", and not the state of
  // the job. Each of the two buttons is blocked by its own request, and Cancel also whenever
  // isActive denies that the job is active.
  const { cancel, refresh, running, start, status } = useMaintenanceJob(kind);
  return (
    <SettingsRow>
      <SettingsRowMain
        icon={icon}
        title={title}
        detail={
          <>
            {detail}
            <br />
            {status ? describe(status) : 'idle'}
            {status?.lastError ? (
              <>
                <br />
                {errorLabel}: {status.lastError}
              </>
            ) : null}
          </>
        }
      />
      <Button size="sm" variant="secondary" disabled={running === 'start'} onClick={() => void start()}>
        {running === 'start' ? busy : idle}
      </Button>
      <Button size="sm" variant="secondary" onClick={() => void refresh()}>
        Refresh
      </Button>
      <Button
        size="sm"
        variant="secondary"
        disabled={running === 'cancel' || !isActive(status)}
        onClick={() => void cancel()}
      >
        {running === 'cancel' ? 'Cancelling…' : 'Cancel'}
      </Button>
    </SettingsRow>
  );
}
