/*
 * Holds the dialogs that replace the current vault, either with a chosen backup or with the
 * snapshot taken before the last restore. Restoring asks for more: a source, its passphrase if
 * needed, an acknowledgement, and trust in a backup that proves nothing about its origin. The two
 * answers are local state and vanish with the dialog, while source, error and progress belong to
 * the presenter. Neither dialog closes itself on success, because both actions end with the vault
 * locked.
 */
import { useState } from 'react';
import { Button } from '../../../components/button.tsx';
import { Checkbox } from '../../../components/checkbox.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { Notice } from '../../../components/notice.tsx';
import { ProgressBar } from '../../../components/progress-bar.tsx';
import { Stack } from '../../../components/stack.tsx';
import { StatusLine } from '../../../components/status-line.tsx';
import { formatDateTime } from '../../shared/formats.ts';
import { BackupSourcePicker } from './backup-source-picker.tsx';
import type { BackupDialogProps } from './create-backup-dialogs.tsx';

/**
 * A restore can take two rounds. If the first fails because documents in the backup are damaged,
 * the presenter remembers that source, the button changes to "Restore Without Damaged Files", and
 * the next click restores without them.
 */
export function RestoreBackupDialog({ onClose, ...presenter }: BackupDialogProps) {
  const { state, vm, actions } = presenter;
  // This is about the current vault and not about the source, so it stays ticked when another
  // backup is chosen.
  const [isAcknowledged, setAcknowledged] = useState(false);
  // Any action blocks the picker and the restore button, but only the restore itself blocks
  // closing. A person can therefore leave while a backup is still being opened.
  const isBusy = state.busyAction !== '';
  const isRestoring = state.busyAction === 'restore';
  // Holds the path that was trusted instead of a yes or no, so the answer cannot pass to another
  // backup. After trusting /a and choosing /b the box is unticked again.
  const [trustedSource, setTrustedSource] = useState('');
  // Without an inspection this is false, and the question is not shown.
  const isUnproven = state.sourceInfo?.isUnproven === true;
  // Also true before anything is chosen, when both are empty; the check for a selected source
  // below keeps that from counting.
  const isTrusted = trustedSource === state.selectedSource;
  // For an unproven backup that needs a passphrase all five conditions matter: nothing is running,
  // a source is chosen, the passphrase is long enough, and both boxes are ticked. For a proven one
  // the trust is not asked for.
  const isReady =
    !isBusy &&
    state.selectedSource !== '' &&
    vm.isPassphraseReady &&
    isAcknowledged &&
    (isTrusted || !isUnproven);
  return (
    <Dialog
      open
      title="Restore from a Backup"
      closeLabel="Close restore backup"
      closeOnEscape={false}
      closeDisabled={isRestoring}
      onClose={onClose}
      footer={
        <>
          <Button variant="ghost" disabled={isRestoring} onClick={onClose}>
            Cancel
          </Button>
          <Button variant="danger" disabled={!isReady} onClick={() => void actions.handleRestore()}>
            {isRestoring
              ? 'Restoring…'
              : vm.isSourceDamaged
                ? 'Restore Without Damaged Files'
                : 'Restore and Lock'}
          </Button>
        </>
      }
    >
      <Stack gap="md">
        <BackupSourcePicker {...presenter} passphraseId="backup-restore-passphrase" disabled={isBusy} />
        {state.selectedSource && !vm.wasSourceVerified ? (
          <p className="backupFinePrint">
            This backup has not been checked here. Verifying first is the only way to know it opens and is
            complete — but it is not required, and you can restore now if you need to.
          </p>
        ) : null}
        {isUnproven ? (
          <>
            <Notice tone="warning">
              <strong>Anyone may have written this backup.</strong> Nothing in it proves that it comes from
              your vault: an earlier version of Korvano made it, or Korvano while it was locked, or somebody
              else.
            </Notice>
            <Checkbox
              id="backup-restore-trust"
              checked={isTrusted}
              disabled={isRestoring}
              onChange={(isChecked) => setTrustedSource(isChecked ? state.selectedSource : '')}
            >
              I made this backup, and nobody else could change it since
            </Checkbox>
          </>
        ) : null}
        <Notice tone="warning">
          <strong>This replaces your current vault</strong> with the backup and locks Korvano. You can undo
          the restore using the safety snapshot created first. Afterwards the vault opens with the master
          password and the recovery key that it had when the backup was made: if you have changed them since,
          the former ones count again, and today’s no longer do. Current phone pairings remain unchanged.
        </Notice>
        {vm.lostSnapshot ? (
          <Notice tone="warning">
            <strong>Your vault from {formatDateTime(vm.lostSnapshot.createdAt)} goes for good.</strong>{' '}
            Korvano keeps three vaults that restores have replaced. If you need that one, undo the last
            restores instead.
          </Notice>
        ) : null}
        <Checkbox
          id="backup-restore-acknowledge"
          checked={isAcknowledged}
          disabled={isRestoring}
          onChange={setAcknowledged}
        >
          I understand this replaces everything in this vault
        </Checkbox>
        <StatusLine className="error" message={state.error} />
        {isRestoring ? <ProgressBar label="Checking the backup and laying it ready…" /> : null}
      </Stack>
    </Dialog>
  );
}

/**
 * Brings back the vault from before the last restore. The focus starts on Cancel, so that pressing
 * Enter at once discards nothing.
 */
export function UndoRestoreDialog({ state, actions, onClose }: BackupDialogProps) {
  // Closing is blocked along with the buttons, so the dialog stays until the outcome is known.
  const isBusy = state.busyAction !== '';
  return (
    <Dialog
      open
      size="sm"
      title="Undo Last Restore"
      closeLabel="Close undo restore"
      closeDisabled={isBusy}
      onClose={onClose}
      footer={
        <>
          <Button variant="ghost" autoFocus disabled={isBusy} onClick={onClose}>
            Cancel
          </Button>
          <Button variant="danger" disabled={isBusy} onClick={() => void actions.handleUndoRestore()}>
            {isBusy ? 'Restoring…' : 'Undo and Lock'}
          </Button>
        </>
      }
    >
      <Stack gap="md">
        <p>
          Korvano saved a snapshot of your vault from {formatDateTime(state.latestSafetySnapshot?.createdAt)},
          immediately before the last restore. Undo brings that vault back and locks the app.
        </p>
        <Notice tone="warning" title="The vault you have now is discarded.">
          There is no snapshot of it, so this cannot itself be undone. Back it up first if anything in it
          matters.
        </Notice>
        <StatusLine className="error" message={state.error} />
      </Stack>
    </Dialog>
  );
}
