import { CHANGE, type Change } from '@korvano/shared/auth/key-change.ts';
import type { ChangeDialog } from '@korvano/shared/auth/key-change-messages.ts';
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

/** Used when the words for replacing the recovery key can't be had: the old key must never end unannounced. */
const RECOVERY_KEY_COPY: ChangeDialog = {
  title: 'Replace your recovery key?',
  body: 'Your current recovery key will stop working, and the new one is shown only once.',
  confirmLabel: 'Replace recovery key',
};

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
      loadKeyChangeCopy,
      closeRecoveryModal: () => setRecoveryState(null),
    },
  };
}

/** What to ask before a key change; null when it concerns nobody but this computer. No phone can be paired yet. */
async function loadKeyChangeCopy(change: Change): Promise<ChangeDialog | null> {
  if (change !== CHANGE.RECOVERY_KEY) return null;
  const answer = await getBridge()
    .auth.keyChangeCopy(change, { otherDeviceCount: 0 })
    .catch(() => null);
  return answer?.pending ?? RECOVERY_KEY_COPY;
}
