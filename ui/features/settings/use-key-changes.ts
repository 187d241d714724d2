/*
 * Holds the state of the key forms and sends their changes over the auth bridge. Both password
 * operations share one path that compares the two entries, runs the call, keeps its result and
 * turns its flags into warnings. The rotation has its own path, which keeps the new key in state
 * until closeRecoveryModal is called. One busyAction serves both paths, and the session's
 * unconfirmed flag stands from the start of a rotation until it fails or the modal is closed.
 */
import type { ChangedPassword, NewRecoveryKey, ResetPassword } from '@korvano/shared/bridge/auth.ts';
import { useCallback, useRef, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { setKeyUnconfirmed } from '../session/unconfirmed-key.ts';
import { runAction } from '../shared/run-action.ts';
import { useNotifier, useToast } from '../shared/toasts.ts';
import { useKeyChangeQuestion } from './key-change-question.ts';

/** The action that runs; its own control waits for it. */
export type KeyAction = '' | 'change-password' | 'rotate-recovery';

type PasswordResult = ChangedPassword | ResetPassword;

const KEY_NOT_CONFIRMED =
  'Recovery key not confirmed. If you did not save the new key, replace it once more: the old one no longer works.';

/**
 * Changing the master password, resetting it with the recovery key, and replacing that key. `onChanged` runs after
 * each of them: the vault's status has changed.
 */
export function useKeyChanges(onChanged: () => void) {
  const { showSuccess, showError, showWarning } = useNotifier();
  const { dismissToast } = useToast();
  // The id of the toast that asks to save the new key, kept so that closing the modal can dismiss
  // it. A ref is enough, as nothing drawn depends on it.
  const rotationToast = useRef<number | null>(null);
  const { question, confirmKeyChange } = useKeyChangeQuestion();
  const [busyAction, setBusyAction] = useState<KeyAction>('');
  const [formError, setFormError] = useState('');
  const [passwordChangeResult, setPasswordChangeResult] = useState<PasswordResult | null>(null);
  const [recoveryState, setRecoveryState] = useState<NewRecoveryKey | null>(null);

  const replacePassword = useCallback(
    async (
      change: () => Promise<PasswordResult>,
      isMatching: boolean,
      texts: { readonly done: string; readonly fallbackError: string },
    ): Promise<boolean> => {
      // Compared before runAction, so a mismatch never reaches the bridge, leaves busyAction alone
      // and keeps the previous result in place.
      if (!isMatching) {
        setFormError('Those two passwords do not match.');
        return false;
      }
      const result = await runAction({
        action: change,
        fallbackError: texts.fallbackError,
        setError: setFormError,
        before: () => {
          setBusyAction('change-password');
          // The former result must not stand beside a new attempt. The biometric hook watches this
          // value too: after a second change it has gone from one object to null to another
          // object, and the new object makes it read the enrolment again.
          setPasswordChangeResult(null);
        },
        after: () => setBusyAction(''),
      });
      if (!result) return false;
      setPasswordChangeResult(result);
      showSuccess(texts.done);
      for (const warning of warningsOf(result)) showWarning(warning);
      onChanged();
      return true;
    },
    [showSuccess, showWarning, onChanged],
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
          // The modal's key lives in this state until closeRecoveryModal sets it back to null.
          setRecoveryState({ recoveryKey, recoveryKeyFingerprint });
          rotationToast.current = showSuccess('Recovery key rotated. Save the new key now.');
          onChanged();
          return true;
        },
        fallbackError: 'Could not rotate recovery key.',
        // The former key still opens the vault.
        onError: () => setKeyUnconfirmed(false),
        setError: showError,
        before: () => {
          setBusyAction('rotate-recovery');
          // Raised as the rotation starts rather than when the answer arrives, so the flag already
          // stands while the key is being replaced. Success leaves it up, because the person still
          // has to save the new key.
          setKeyUnconfirmed(true);
        },
        after: () => setBusyAction(''),
      }),
    [showSuccess, showError, onChanged],
  );

  return {
    state: { busyAction, formError, passwordChangeResult, recoveryState, keyQuestion: question },
    actions: {
      confirmKeyChange,
      handleChangeMasterPassword,
      handleResetMasterPassword,
      handleRotateRecoveryKey,
      clearFormError: () => setFormError(''),
      // The key and the flag are cleared whichever way the modal closes; isConfirmed decides only
      // whether the warning follows.
      closeRecoveryModal: (isConfirmed: boolean) => {
        setRecoveryState(null);
        setKeyUnconfirmed(false);
        // It asks for what is settled now.
        if (rotationToast.current !== null) dismissToast(rotationToast.current);
        if (!isConfirmed) showWarning(KEY_NOT_CONFIRMED);
      },
    },
  };
}

/** What a new password has cost, and the person now has to mend. */
function warningsOf(result: PasswordResult): string[] {
  // The `in` checks let one function serve both result types: a flag that is absent or false adds
  // nothing. With both flags set the list has two entries, the one about saved passwords first,
  // and replacePassword shows each as its own warning.
  const warnings: string[] = [];
  if ('credentialVaultReset' in result && result.credentialVaultReset)
    warnings.push('Your saved passwords could not be kept: only the old master password opened them.');
  if ('pairedDevicesNeedRepair' in result && result.pairedDevicesNeedRepair)
    warnings.push('Your phones are disconnected. Pair each of them again to keep them in step.');
  return warnings;
}
