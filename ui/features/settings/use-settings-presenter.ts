/*
 * Assembles the settings screen's data and actions from smaller hooks. On mount the settings are
 * read over the bridge into the section-save hook, whose saveSettingsSection then serves the
 * switches here, the profile fields and the biometric toggle. Key changes reach two other parts:
 * their callback reloads the session's status, and their password result makes the biometric hook
 * read its state again.
 */
import type { ThemeSource } from '@korvano/shared/bridge/appearance.ts';
import { useCallback, useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { useTheme } from '../../app/theme.tsx';
import { useSession } from '../session/session-context.ts';
import { runAction } from '../shared/run-action.ts';
import { useNotifier } from '../shared/toasts.ts';
import { useDeveloperFlags } from './developer/use-developer-flags.ts';
import { useBiometricSettings } from './use-biometric-settings.ts';
import { useKeyChanges } from './use-key-changes.ts';
import { useProfileFields } from './use-profile-fields.ts';
import { useSectionSave } from './use-section-save.ts';

export type SettingsPresenter = ReturnType<typeof useSettingsPresenter>;

/** What the settings screen shows and does. Every change is saved at once. */
export function useSettingsPresenter() {
  const { state: session, actions: sessionActions } = useSession();
  const { showSuccess, showError, showToast } = useNotifier();
  const [loadError, setLoadError] = useState('');
  const section = useSectionSave();
  const { settings, phase, takeSettings, saveSettingsSection } = section;

  const loadSettings = useCallback(
    () =>
      runAction({
        // takeSettings replaces the stored copy and the shown one together, so loading again also
        // overwrites whatever was typed but not yet saved.
        action: async () => takeSettings(await getBridge().settings.getAll()),
        fallbackError: 'Could not load your settings.',
        setError: setLoadError,
      }),
    [takeSettings],
  );
  // The `void` discards the promise: an effect may return only a cleanup function or nothing.
  useEffect(() => void loadSettings(), [loadSettings]);

  const { loadStatus } = sessionActions;
  // useKeyChanges lists this callback among the dependencies of its handlers, so it is memoised to
  // keep them from being made anew on every render. A failed reload is ignored, as the key change
  // itself is already done.
  const keys = useKeyChanges(useCallback(() => void loadStatus().catch(() => {}), [loadStatus]));
  const { biometric, handleToggleBiometric } = useBiometricSettings({
    setMessage: showSuccess,
    setError: showError,
    commitSection: saveSettingsSection,
    passwordChangeResult: keys.state.passwordChangeResult,
  });

  const developer = useDeveloperFlags(showToast);
  const { applyTheme } = useTheme();
  const [isOpeningLogs, setOpeningLogs] = useState(false);
  const handleOpenDiagnosticLogs = () =>
    runAction({
      before: () => setOpeningLogs(true),
      action: async () => {
        const { opened, path, error } = await getBridge().maintenance.openDiagnosticLogs();
        // The bridge can also report a failure by answering with `opened` false. Throwing here
        // sends that case down the same path as a rejected call, with the folder's path added when
        // there is an error text.
        if (!opened) throw new Error(error ? `${error} You find the logs in ${path}` : '');
      },
      fallbackError: 'Could not open the diagnostic logs folder.',
      setError: showError,
      clearError: false,
      after: () => setOpeningLogs(false),
    });

  return {
    developer,
    state: { ...keys.state, loadError, isOpeningLogs },
    vm: { settings, saveStatus: { phase }, vaultStatus: session.status, biometric },
    actions: {
      ...keys.actions,
      ...useProfileFields(section),
      loadSettings,
      saveSettingsSection,
      handleToggleBiometric,
      handleSetAutoLock: (autoLockMinutes: number) => saveSettingsSection('security', { autoLockMinutes }),
      /** `after` runs once the vault has it: what another model had made is deleted then. */
      setEmbeddingProfile: (activeProfileId: string, after: () => unknown) =>
        saveSettingsSection('embedding', { activeProfileId }, { after }),
      handleOpenDiagnosticLogs,
      /** Shown at once; the vault's answer decides whether it stays. */
      async setAppearanceTheme(theme: ThemeSource) {
        // A failed save takes back only the page's copy of the setting. The theme already applied
        // through useTheme lies outside that copy, so the former one is kept here to be applied
        // again.
        const former = settings?.appearance.theme;
        applyTheme(theme);
        if (!(await saveSettingsSection('appearance', { theme }))) applyTheme(former);
      },
      handleTogglePrivacyBlur: (privacyBlur: boolean) => saveSettingsSection('security', { privacyBlur }),
    },
  };
}
