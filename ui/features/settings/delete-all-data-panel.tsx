/*
 * Shows a single row whose button has the bridge wipe all data on this computer. The click goes
 * through runAction, which gets the busy flag, the call and the way to report an error as a toast.
 * The panel itself asks nothing before it makes the call.
 */
import { useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { Button } from '../../components/button.tsx';
import { SettingsRow, SettingsRowMain } from '../../components/settings-row.tsx';
import { runAction } from '../shared/run-action.ts';
import { useNotifier } from '../shared/toasts.ts';
import { SettingsPanel } from './settings-panel.tsx';

/** The one thing in the settings that nobody can take back. */
export function DeleteAllDataPanel() {
  const { showError } = useNotifier();
  const [isBusy, setBusy] = useState(false);
  const wipe = () =>
    runAction({
      before: () => setBusy(true),
      action: async () => {
        // The bridge can hand back a failure as a value instead of rejecting. Throwing it turns
        // both kinds into a rejected action, so they take the same error path.
        const { error } = await getBridge().maintenance.wipeAllData();
        if (error) throw new Error(error);
      },
      fallbackError: 'Could not complete data wipe.',
      analyticsName: 'wipe_all_data',
      // An empty message raises no toast.
      setError: (message) => message && showError(message),
      clearError: false,
      after: () => setBusy(false),
    });
  return (
    <SettingsPanel id="settings.delete-all-data" title="Delete all data">
      <SettingsRow>
        <SettingsRowMain
          icon="delete_forever"
          tone="warning"
          title="Delete everything on this computer"
          detail="Your papers, passwords, settings and kept copies of your vault. Backups that you saved elsewhere stay. You are asked once more."
        />
        <Button variant="danger" size="sm" isLoading={isBusy} onClick={() => void wipe()}>
          Delete all data…
        </Button>
      </SettingsRow>
    </SettingsPanel>
  );
}
