import { leafAvailable, PROOF, TARGET } from '@korvano/shared/auth/credential-change.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { useSession } from '../session/session-context.ts';
import { runAction } from '../shared/run-action.ts';

/** `new-password` follows a vault that the recovery key has opened. */
export type UnlockWay = 'password' | 'recovery-key' | 'new-password';

/** The door of a locked vault, with its three keys: password, biometric and recovery key. */
export function useUnlockPresenter() {
  const { state, actions } = useSession();
  const { status } = state;
  const [way, setWay] = useState<UnlockWay>('password');
  const [recoveryKey, setRecoveryKey] = useState('');
  const [error, setError] = useState({ message: '', count: 0 });
  const [pending, setPending] = useState(false);
  const takesBiometric = useEnrolledBiometric();

  /** Resolves with whether the way in has opened. */
  const open = async (action: () => Promise<unknown>, fallbackError: string): Promise<boolean> =>
    (await runAction({
      action: async () => {
        await action();
        return true;
      },
      fallbackError,
      // The count tells two equal refusals apart.
      setError: (message) => setError(({ count }) => ({ message, count: count + 1 })),
      before: () => setPending(true),
      after: () => setPending(false),
    })) === true;

  const takeWay = (next: UnlockWay) => {
    setWay(next);
    setError({ message: '', count: 0 });
  };

  return {
    state: { way, error, pending, recoveryKey },
    vm: { lockReason: status.lockReason, hasRecoveryKey: status.hasRecoveryKey, takesBiometric },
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
      keepPassword: () => actions.handleUnlockSuccess(),
    },
  };
}

export type UnlockPresenter = ReturnType<typeof useUnlockPresenter>;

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
