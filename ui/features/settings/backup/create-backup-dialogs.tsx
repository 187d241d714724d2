/*
 * Holds the two dialogs that create a backup, one sealed with a passphrase and one as a folder.
 * Both hand the work to the presenter, which asks for the destination, writes the backup and reads
 * it back. They close only when that resolves with true; otherwise they stay open with the error
 * and what was typed. Input, error and progress all live in the presenter, so the dialogs
 * themselves hold no state.
 */
import { Button } from '../../../components/button.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { Notice } from '../../../components/notice.tsx';
import { PasswordInput } from '../../../components/password-input.tsx';
import { Stack } from '../../../components/stack.tsx';
import { StatusLine } from '../../../components/status-line.tsx';
import { TextInput } from '../../../components/text-input.tsx';
import { BackupProgressBar } from './backup-progress-bar.tsx';
import type { BackupPresenter } from './use-backup-presenter.ts';

/**
 * A dialog takes the whole presenter and a way to close itself. The dialogs for restoring and for
 * earlier vaults use the same props.
 */
export interface BackupDialogProps extends BackupPresenter {
  readonly onClose: () => void;
}

/**
 * Collects the passphrase, its repetition and a hint. The fields only point out a mismatch, and
 * submitting stays possible: the action checks length, equality and hint before it asks for a
 * destination.
 */
export function CreateEncryptedBackupDialog({ state, actions, onClose }: BackupDialogProps) {
  const { passphrase, confirmPassphrase, passphraseHint } = state;
  // Compares with its own action, so the texts and the progress bar belong to this backup.
  const isBusy = state.busyAction === 'create';
  const create = async () => {
    // False stands for a destination picker that was left without a choice, and for a failure.
    // Closing then would hide the message and make the person type the passphrase again.
    if (await actions.handleCreateEncryptedBackup()) onClose();
  };
  return (
    <Dialog
      open
      as="form"
      title="Create Encrypted Backup"
      closeLabel="Close create backup"
      closeDisabled={isBusy}
      onClose={onClose}
      onSubmit={(event) => {
        // The browser would otherwise submit the form itself and load the page anew.
        event.preventDefault();
        // Guards against a second submit while the first backup is still being written or read
        // back.
        if (!isBusy) void create();
      }}
      footer={
        <>
          <Button variant="ghost" disabled={isBusy} onClick={onClose}>
            Cancel
          </Button>
          <Button type="submit" disabled={isBusy}>
            {isBusy ? 'Creating…' : 'Choose Destination & Create'}
          </Button>
        </>
      }
    >
      <Stack gap="md">
        <Notice tone="warning">
          <strong>Important:</strong> Korvano cannot recover a forgotten backup passphrase. Store it somewhere
          safe before creating the backup.
        </Notice>
        <PasswordInput
          id="backup-passphrase"
          label="Backup passphrase"
          description="At least 10 characters."
          autoComplete="new-password"
          autoFocus
          disabled={isBusy}
          value={passphrase}
          onChange={(change) => actions.setPassphrase(change.target.value)}
        />
        <PasswordInput
          id="backup-passphrase-confirm"
          label="Confirm passphrase"
          autoComplete="new-password"
          disabled={isBusy}
          value={confirmPassphrase}
          isInvalid={confirmPassphrase !== '' && confirmPassphrase !== passphrase}
          errorMessage="These do not match."
          onChange={(change) => actions.setConfirmPassphrase(change.target.value)}
        />
        <TextInput
          id="backup-passphrase-hint"
          label="Passphrase hint (optional)"
          description="Anyone who has the backup file can read this hint."
          placeholder="e.g. 'the five words in the blue notebook'"
          autoComplete="off"
          maxLength={200}
          disabled={isBusy}
          value={passphraseHint}
          onChange={(change) => actions.setPassphraseHint(change.target.value)}
        />
        <p className="backupFinePrint">
          The whole backup — your documents and everything read from them — is written as one encrypted file.
          You choose where to save it next.
        </p>
        <StatusLine className="error" message={state.error} />
        {isBusy ? <BackupProgressBar progress={state.backupProgress} /> : null}
      </Stack>
    </Dialog>
  );
}

/**
 * Needs no input, so it is no form, and its button starts the work directly. That button has the
 * focus, so Enter is enough to go on to the choice of a folder.
 */
export function FolderBackupDialog({ state, actions, onClose }: BackupDialogProps) {
  // This action has a name of its own, which keeps the state of the two dialogs apart.
  const isBusy = state.busyAction === 'create-folder';
  const create = async () => {
    // As with the encrypted backup, a cancelled choice or an error leaves the dialog open.
    if (await actions.handleCreateFolderBackup()) onClose();
  };
  return (
    <Dialog
      open
      size="sm"
      title="Create Folder Backup"
      closeLabel="Close folder backup"
      closeDisabled={isBusy}
      onClose={onClose}
      footer={
        <>
          <Button variant="ghost" disabled={isBusy} onClick={onClose}>
            Cancel
          </Button>
          <Button autoFocus disabled={isBusy} onClick={() => void create()}>
            {isBusy ? 'Creating…' : 'Choose Folder & Create'}
          </Button>
        </>
      }
    >
      <Stack gap="md">
        <Notice tone="info">
          Your papers stay encrypted in it. The backup opens with your master password or recovery key, so
          keep it where nobody can copy it and try to guess them.
        </Notice>
        <p className="backupFinePrint">You choose where to save it next.</p>
        <StatusLine className="error" message={state.error} />
        {isBusy ? <BackupProgressBar progress={state.backupProgress} /> : null}
      </Stack>
    </Dialog>
  );
}
