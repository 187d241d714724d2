import { leafAvailable, PROOF, TARGET } from '@korvano/shared/auth/credential-change.ts';
import { CHANGED_BACKUP } from '@korvano/shared/bridge/backup.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { useSession } from '../session/session-context.ts';
import { setKeyUnconfirmed } from '../session/unconfirmed-key.ts';
import { runAction } from '../shared/run-action.ts';
import { useNotifier } from '../shared/toasts.ts';
import { codeOf } from '../shared/user-message.ts';

/** `new-password` follows a vault that the recovery key has opened; `begin-anew` leaves the vault closed. */
export type UnlockWay = 'password' | 'recovery-key' | 'new-password' | 'begin-anew';

/** The door of a locked vault, with its three keys: password, biometric and recovery key. */
export function useUnlockPresenter() {
  const { state, actions } = useSession();
  const { status } = state;
  const [way, setWay] = useState<UnlockWay>('password');
  const [recoveryKey, setRecoveryKey] = useState('');
  const [error, setError] = useState({ message: '', count: 0 });
  const [pending, setPending] = useState(false);
  const takesBiometric = useEnrolledBiometric();
  const canUndoRestore = useUndoableRestore();
  const [failureCode, setFailureCode] = useState('');
  const { showSuccess } = useNotifier();

  /** The count tells two equal refusals apart. */
  const tell = (message: string) => setError(({ count }) => ({ message, count: count + 1 }));

  /** Resolves with whether the way in has opened. */
  const open = async (action: () => Promise<unknown>, fallbackError: string): Promise<boolean> =>
    (await runAction({
      action: async () => {
        await action();
        return true;
      },
      fallbackError,
      setError: tell,
      onError: (failure) => {
        setFailureCode(codeOf(failure) ?? '');
        // A lock has come meanwhile, and the screen tells which.
        if (codeOf(failure) === 'vault_locked') tell('');
      },
      before: () => setPending(true),
      after: () => setPending(false),
    })) === true;

  const takeWay = (next: UnlockWay) => {
    setWay(next);
    setError({ message: '', count: 0 });
  };

  return {
    state: { way, error, pending, recoveryKey },
    vm: {
      // The application may have ended since the restore: the backup's own password is wanted all the same.
      lockReason: status.lockReason ?? (canUndoRestore ? 'backup_restore' : null),
      hasRecoveryKey: status.hasRecoveryKey,
      takesBiometric,
      canUndoRestore,
      isDatabaseBroken: /^(?:database_|SQLITE_)/.test(failureCode),
      /** No other try opens it, unlike after a full disk. */
      needsBackup: /^(?:database_|SQLITE_(?:CORRUPT|NOTADB))/.test(failureCode),
      /** The restored backup is not as it was written: nothing of it opens. */
      isRestoreRefused: failureCode === CHANGED_BACKUP,
    },
    actions: {
      takeWay,
      setRecoveryKey,
      unlock: async (password: string) => {
        if (await open(() => getBridge().auth.unlock(password), 'Could not unlock the vault.'))
          await actions.handleUnlockSuccess();
      },
      unlockBiometric: async () => {
        if (await open(() => getBridge().auth.unlockBiometric(), 'Could not unlock with your biometric.'))
          await actions.handleUnlockSuccess();
      },
      unlockRecovery: async () => {
        const isOpen = await open(
          () => getBridge().auth.unlockRecovery(recoveryKey),
          'Could not unlock with that recovery key.',
        );
        if (!isOpen) return;
        // Whoever can enter it has it.
        setKeyUnconfirmed(false);
        if (leafAvailable(TARGET.PASSWORD, PROOF.RECOVERY, status)) takeWay('new-password');
        else await actions.handleUnlockSuccess();
      },
      replacePassword: async (newPassword: string) => {
        const isReplaced = await open(
          () => getBridge().auth.resetMasterPassword(recoveryKey, newPassword),
          'Could not save the new password.',
        );
        if (isReplaced) await actions.handleUnlockSuccess();
      },
      undoRestore: async () => {
        const isUndone = await open(
          () => getBridge().backup.restoreSafetySnapshot(),
          'Could not undo the restore.',
        );
        if (isUndone) await actions.loadStatus();
      },
      /** Whatever is done about a vault that does not open, a copy of it is kept. */
      saveCopy: () =>
        open(async () => {
          const { backup } = getBridge();
          const destination = await backup.pickDestination();
          if (!destination) return;
          const { backupPath } = await backup.create(destination);
          showSuccess(`A copy of your vault was saved as ${backupPath.split(/[\\/]/).at(-1)}.`);
        }, 'Could not save a copy of the vault.'),
      keepPassword: () => actions.handleUnlockSuccess(),
    },
  };
}

export type UnlockPresenter = ReturnType<typeof useUnlockPresenter>;

/** Whether the last restore brought a vault that nobody has opened yet. */
function useUndoableRestore(): boolean {
  const [canUndo, setCanUndo] = useState(false);
  useEffect(() => {
    getBridge()
      .backup.listSafetySnapshots()
      .then(
        ([newest]) => setCanUndo(newest?.undoWhileLocked === true),
        () => {},
      );
  }, []);
  return canUndo;
}

function useEnrolledBiometric(): boolean {
  const [isEnrolled, setEnrolled] = useState(false);
  useEffect(() => {
    getBridge()
      .auth.biometricStatus()
      .then(
        ({ available, enrolled }) => setEnrolled(available && enrolled),
        () => {},
      );
  }, []);
  return isEnrolled;
}
