/*
 * Asks for a backup and its passphrase, then starts a check of that backup through the presenter's
 * verify action. The dialog keeps no state of its own: what is chosen, what is running and what
 * came out are read from the presenter, which is also handed on whole to the source picker. A
 * successful result, the notes about unlisted items, an error and the progress bar each appear
 * only when the presenter's state calls for them.
 */
import { Button } from '../../../components/button.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { Notice } from '../../../components/notice.tsx';
import { ProgressBar } from '../../../components/progress-bar.tsx';
import { Stack } from '../../../components/stack.tsx';
import { StatusLine } from '../../../components/status-line.tsx';
import { BackupSourcePicker } from './backup-source-picker.tsx';
import { describeUnlisted } from './backup-texts.ts';
import type { BackupDialogProps } from './create-backup-dialogs.tsx';

export function VerifyBackupDialog({ onClose, ...presenter }: BackupDialogProps) {
  const { state, vm, actions } = presenter;
  // Any running action locks the picker and the submit button, while only 'verify' changes the
  // button text and shows the progress bar.
  const isBusy = state.busyAction !== '';
  const isVerifying = state.busyAction === 'verify';
  const canVerify = !isBusy && state.selectedSource !== '' && vm.isPassphraseReady;
  return (
    <Dialog
      open
      as="form"
      title="Verify a Backup"
      closeLabel="Close verify backup"
      onClose={onClose}
      onSubmit={(event) => {
        event.preventDefault();
        // The condition is checked again here because a form can be submitted by other means than
        // its button. preventDefault comes first, so the browser never sends the form and reloads
        // the page.
        if (canVerify) void actions.handleVerify();
      }}
      footer={
        <>
          <Button variant="ghost" onClick={onClose}>
            Close
          </Button>
          <Button type="submit" disabled={!canVerify}>
            {isVerifying ? 'Verifying…' : 'Verify Backup'}
          </Button>
        </>
      }
    >
      <Stack gap="md">
        <p>
          Checks that the backup is whole and unchanged, each of its files and the list of your documents.
          Your vault is not touched and nothing is replaced.
        </p>
        <BackupSourcePicker {...presenter} passphraseId="backup-verify-passphrase" disabled={isBusy} />
        {vm.sourceVerification === 'verified' ? (
          <Notice tone="success">Verified — this file passed its checks in this session.</Notice>
        ) : null}
        {vm.verifiedUnlisted.length > 0 ? (
          <Notice tone="info">{describeUnlisted(vm.verifiedUnlisted)}</Notice>
        ) : null}
        <StatusLine className="error" message={state.error} />
        {isVerifying ? <ProgressBar label="Reading the backup to its last byte…" /> : null}
      </Stack>
    </Dialog>
  );
}
