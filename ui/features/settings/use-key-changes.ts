import type { ChangedPassword, NewRecoveryKey, ResetPassword } from '@korvano/shared/bridge/auth.ts';
import { useCallback, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { runAction } from '../shared/run-action.ts';

/** The action that runs; its own control waits for it. */
export type KeyAction = '' | 'change-password' | 'rotate-recovery';

interface KeyChangeInput {
  readonly setMessage: (message: string) => void;
  /** Stands in the form that the person fills in. */
  readonly setError: (message: string) => void;
  /** For what fails when no form is open any more. */
  readonly showError: (message: string) => void;
}

/** Changing the master password, resetting it with the recovery key, and replacing that key. */
export function useKeyChanges({ setMessage, setError, showError }: KeyChangeInput) {
  const [busyAction, setBusyAction] = useState<KeyAction>('');
  const [passwordChangeResult, setPasswordChangeResult] = useState<ChangedPassword | ResetPassword | null>(
    null,
  );
  const [recoveryState, setRecoveryState] = useState<NewRecoveryKey | null>(null);

  const replacePassword = useCallback(
    async (
      change: () => Promise<ChangedPassword | ResetPassword>,
      isMatching: boolean,
      texts: { readonly done: string; readonly fallbackError: string },
    ) => {
      if (!isMatching) {
        setError('Those two passwords do not match.');
        return null;
      }
      return runAction({
        action: async () => {
          setPasswordChangeResult(await change());
          setMessage(texts.done);
          return true;
        },
        fallbackError: texts.fallbackError,
        setError,
        before: () => {
          setBusyAction('change-password');
          setPasswordChangeResult(null);
        },
        after: () => setBusyAction(''),
      });
    },
    [setError, setMessage],
  );

  const handleChangeMasterPassword = useCallback(
    (current: string, next: string, again: string) =>
      replacePassword(() => getBridge().auth.changeMasterPassword(current, next), next === again, {
        done: 'Master password changed.',
        fallbackError: 'Could not change your master password.',
      }),
    [replacePassword],
  );

  const handleResetMasterPassword = useCallback(
    (recoveryKey: string, next: string, again: string) =>
      replacePassword(() => getBridge().auth.resetMasterPassword(recoveryKey, next), next === again, {
        done: 'Master password reset with your recovery key.',
        fallbackError: 'Could not reset your master password.',
      }),
    [replacePassword],
  );

  const handleRotateRecoveryKey = useCallback(
    () =>
      runAction({
        action: async () => {
          const { recoveryKey, recoveryKeyFingerprint } = await getBridge().auth.rotateRecoveryKey();
          setRecoveryState({ recoveryKey, recoveryKeyFingerprint });
          setMessage('Recovery key rotated. Save the new key now.');
          return true;
        },
        fallbackError: 'Could not rotate recovery key.',
        setError: showError,
        before: () => setBusyAction('rotate-recovery'),
        after: () => setBusyAction(''),
      }),
    [showError, setMessage],
  );

  return {
    state: { busyAction, passwordChangeResult, recoveryState },
    actions: {
      handleChangeMasterPassword,
      handleResetMasterPassword,
      handleRotateRecoveryKey,
      closeRecoveryModal: () => setRecoveryState(null),
    },
  };
}
