/*
 * Lists the earlier vaults that are still kept on this computer and removes them after a
 * confirmation. The list comes from the presenter, and the action sends the names of that same
 * list, so what is removed is what was shown.
 */
import { Button } from '../../../components/button.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { Notice } from '../../../components/notice.tsx';
import { Stack } from '../../../components/stack.tsx';
import { StatusLine } from '../../../components/status-line.tsx';
import { formatDateTime } from '../../shared/formats.ts';
import type { BackupDialogProps } from './create-backup-dialogs.tsx';

/**
 * Completes "Kept since …:" and is looked up by the `kind` of a vault, so a new kind needs an
 * entry here.
 */
const REASONS = {
  replaced: 'replaced by a restore, which it can undo',
  set_aside: 'set aside because it did not start',
} as const;

/** What a new password could not be put on: nobody but the person may remove it. */
export function FormerVaultsDialog({ state, actions, onClose }: BackupDialogProps) {
  // Any running action counts, not only the removal, so nothing is deleted while something else is
  // under way.
  const isBusy = state.busyAction !== '';
  const remove = async () => {
    // Closes only after the removal succeeded; a failure keeps the dialog open with its message.
    if (await actions.handleRemoveFormerVaults()) onClose();
  };
  return (
    <Dialog
      open
      size="sm"
      title="Remove Earlier Vaults"
      closeLabel="Close earlier vaults"
      closeDisabled={isBusy}
      onClose={onClose}
      footer={
        <>
          <Button variant="ghost" autoFocus disabled={isBusy} onClick={onClose}>
            Keep Them
          </Button>
          <Button variant="danger" disabled={isBusy} onClick={() => void remove()}>
            {isBusy ? 'Removing…' : 'Remove for Good'}
          </Button>
        </>
      }
    >
      <Stack gap="md">
        <p>
          Korvano keeps these on this computer. They open with another password or recovery key than your
          vault does now. Whoever knows one of those and gets at this computer can read your papers, also new
          ones.
        </p>
        <ul>
          {state.formerVaults.map(({ name, keptSince, kind }) => (
            <li key={name}>
              Kept since {formatDateTime(keptSince)}: {REASONS[kind]}
            </li>
          ))}
        </ul>
        <Notice tone="warning">
          What only they hold is lost with them, and a restore that one of them can undo can no longer be
          undone.
        </Notice>
        <StatusLine className="error" message={state.error} />
      </Stack>
    </Dialog>
  );
}
