/*
 * Shows the recorded backups, verifications and restores in a table. It loads nothing itself: the
 * dialog spreads the presenter's vm into HistoryBody, which picks a loading line, an error, an
 * empty state or the table. COLUMNS decides how each run is written, with a dash where a value is
 * missing.
 */
import type { BackupRun } from '@korvano/shared/bridge/backup.ts';
import { Button } from '../../../components/button.tsx';
import { type DataColumn, DataTable } from '../../../components/data-table.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { StatusBadge } from '../../../components/status-badge.tsx';
import { formatCount, formatDateTime, formatFileSize } from '../../shared/formats.ts';
import type { BackupDialogProps } from './create-backup-dialogs.tsx';

/**
 * Keyed by plain strings, so an operation without an entry is still shown, under its raw name.
 */
const OPERATIONS: Readonly<Record<string, string>> = {
  backup: 'Backup',
  verify: 'Verification',
  restore: 'Restore',
};

/**
 * Non-breaking spaces keep a date or a size such as "12 MB" on one line in a narrow column.
 */
const unbroken = (text: string) => text.replaceAll(' ', '\u00a0');

const COLUMNS: readonly DataColumn<BackupRun>[] = [
  {
    id: 'operation',
    title: 'Operation',
    isRowHeader: true,
    cell: ({ operation }) => OPERATIONS[operation] ?? operation,
  },
  { id: 'file', title: 'File', cell: ({ destinationLabel }) => destinationLabel ?? '—' },
  {
    id: 'when',
    title: 'When',
    // A run without a time of completion shows when it started.
    cell: ({ completedAt, startedAt }) => unbroken(formatDateTime(completedAt ?? startedAt)),
  },
  {
    id: 'files',
    title: 'Files',
    align: 'end',
    // Zero counts as missing too: 0 gives the dash, 12 gives the formatted number.
    cell: ({ fileCount }) => (fileCount ? formatCount(fileCount) : '—'),
  },
  {
    id: 'size',
    title: 'Size',
    align: 'end',
    cell: ({ totalBytes }) => (totalBytes ? unbroken(formatFileSize(totalBytes)) : '—'),
  },
  {
    id: 'status',
    title: 'Status',
    // Every status other than 'completed' gets the warning tone. The error code, if there is one,
    // appears only as the badge's title, and a null becomes undefined to leave that title out.
    cell: ({ status, errorCode }) => (
      <StatusBadge
        status={status}
        tone={status === 'completed' ? 'secure' : 'warning'}
        title={errorCode ?? undefined}
      />
    ),
  },
];

export function BackupHistoryDialog({ vm, onClose }: BackupDialogProps) {
  return (
    <Dialog
      open
      size="lg"
      title="Backup History"
      closeLabel="Close backup history"
      onClose={onClose}
      footer={
        <Button variant="ghost" autoFocus onClick={onClose}>
          Close
        </Button>
      }
    >
      <HistoryBody {...vm} />
    </Dialog>
  );
}

/**
 * Loading and failure have to be ruled out before the length is looked at. Otherwise an empty list
 * that merely hasn't arrived would read as "No backup activity yet".
 */
function HistoryBody({ historyState, historyError, backupHistory }: BackupDialogProps['vm']) {
  if (historyState === 'loading') return <p role="status">Reading backup history…</p>;
  if (historyState === 'failed')
    return (
      <EmptyState
        icon="error"
        title="Could not load backup history"
        message={historyError || 'Backup health could not be read on this device.'}
      />
    );
  if (backupHistory.length === 0)
    return (
      <EmptyState
        icon="history"
        title="No backup activity yet"
        message="Backups, verifications and restores are recorded here as you run them."
      />
    );
  return (
    <DataTable
      className="backupHistory"
      label="Backup history"
      columns={COLUMNS}
      rows={backupHistory}
      rowKey={({ id }) => id}
    />
  );
}
