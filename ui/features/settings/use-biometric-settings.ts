/*
 * Reads from the bridge whether biometric unlock is available and enrolled, and lets the person
 * switch it. The status is read on mount and again when the password change result changes; the
 * toggle takes its direction from the enrolled flag held here. It changes the enrolment through
 * the auth bridge first, then the local flag, and last the setting through the caller's
 * commitSection.
 */
import { useCallback, useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { runAction } from '../shared/run-action.ts';
import type { SaveSettingsSection } from './use-section-save.ts';

interface BiometricSettingsInput {
  readonly setMessage: (message: string) => void;
  readonly setError: (message: string) => void;
  readonly commitSection: SaveSettingsSection;
  /** A key change ends the enrolment: the state is then read again. */
  readonly passwordChangeResult: object | null;
}

/** Whether this computer's biometric opens the vault, and the switch for it. */
export function useBiometricSettings({
  setMessage,
  setError,
  commitSection,
  passwordChangeResult,
}: BiometricSettingsInput) {
  const [biometric, setBiometric] = useState({ available: false, enrolled: false });
  const [busy, setBusy] = useState(false);

  useEffect(() => {
    let isCurrent = true;
    void getBridge()
      .auth.biometricStatus()
      .catch(() => ({ available: false, enrolled: false }))
      .then(({ available, enrolled }) => {
        // An answer that comes after unmounting, or after a newer read has begun, is dropped, so
        // an older status cannot overwrite a later one.
        if (isCurrent) setBiometric({ available, enrolled });
      });
    return () => {
      isCurrent = false;
    };
  }, [passwordChangeResult]);

  const handleToggleBiometric = useCallback(async () => {
    const { auth } = getBridge();
    // Fixed before the first await, so that the bridge call, the flag, the saved setting and the
    // message all follow one direction.
    const isEnabling = !biometric.enrolled;
    const isDone = await runAction({
      action: async () => {
        // Nothing is stored as enabled before the computer holds the key.
        if (isEnabling) await auth.enableBiometric();
        else await auth.disableBiometric();
        setBiometric((current) => ({ ...current, enrolled: isEnabling }));
        // A failed save resolves to false instead of throwing; passing that value on keeps the
        // success message from being shown.
        return commitSection('security', { biometricEnabled: isEnabling });
      },
      fallbackError: 'Could not update biometric unlock.',
      setError,
      before: () => setBusy(true),
      after: () => setBusy(false),
    });
    if (isDone) setMessage(isEnabling ? 'Biometric unlock enabled.' : 'Biometric unlock disabled.');
  }, [biometric.enrolled, commitSection, setError, setMessage]);

  return { biometric: { ...biometric, busy }, handleToggleBiometric };
}
