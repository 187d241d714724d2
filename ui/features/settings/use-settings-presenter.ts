import type { AppSettings } from '@korvano/shared/bridge/settings.ts';
import { useCallback, useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { useSession } from '../session/session-context.ts';
import { useAppProfile } from '../shared/app-profile-provider.tsx';
import { runAction } from '../shared/run-action.ts';
import { useNotifier } from '../shared/toasts.ts';
import { useBiometricSettings } from './use-biometric-settings.ts';
import { useKeyChanges } from './use-key-changes.ts';
import { useSectionSave } from './use-section-save.ts';

export type SettingsPresenter = ReturnType<typeof useSettingsPresenter>;
type Profile = AppSettings['profile'];

/** What the settings screen shows and does. Every change is saved at once. */
export function useSettingsPresenter() {
  const { state: session, actions: sessionActions } = useSession();
  const { setProfileFromSettings } = useAppProfile();
  const { showSuccess, showError } = useNotifier();
  const [loadError, setLoadError] = useState('');
  const [formError, setFormError] = useState('');
  const { settings, phase, takeSettings, show, saveSettingsSection } = useSectionSave({
    onSaved: showSuccess,
    onFailed: showError,
  });

  const loadSettings = useCallback(
    () =>
      runAction({
        action: async () => takeSettings(await getBridge().settings.getAll()),
        fallbackError: 'Could not load your settings.',
        setError: setLoadError,
      }),
    [takeSettings],
  );
  useEffect(() => void loadSettings(), [loadSettings]);

  const keys = useKeyChanges({ setMessage: showSuccess, setError: setFormError, showError });
  const { biometric, handleToggleBiometric } = useBiometricSettings({
    setMessage: showSuccess,
    setError: showError,
    commitSection: saveSettingsSection,
    passwordChangeResult: keys.state.passwordChangeResult,
  });

  return {
    state: { ...keys.state, loadError, formError },
    vm: { settings, saveStatus: { phase }, vaultStatus: session.status, biometric },
    actions: {
      ...keys.actions,
      loadSettings,
      clearFormError: () => setFormError(''),
      handleToggleBiometric,
      handleSetAutoLock: (autoLockMinutes: number) => saveSettingsSection('security', { autoLockMinutes }),
      handleTogglePrivacyBlur: (privacyBlur: boolean) => saveSettingsSection('security', { privacyBlur }),
      handleUpdateProfileField: <Key extends keyof Profile>(key: Key, value: Profile[Key]) =>
        show('profile', { [key]: value }),
      commitProfileField: async <Key extends keyof Profile>(key: Key) => {
        if (!settings) return;
        const profile = settings.profile;
        const after = () => setProfileFromSettings(profile);
        await saveSettingsSection('profile', { [key]: profile[key] }, { after });
      },
      /** The vault's status says whether a recovery key is there, and how it was opened. */
      refreshStatus: sessionActions.loadStatus,
    },
  };
}
