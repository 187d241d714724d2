/*
 * Shows the installed version and how it is updated, and lets the person start a check. Three
 * sources meet here: the app info fetched once, the updater's state from its hook, and the result
 * of the last check made by hand. The last two go together into the functions that choose the
 * wording and the colour. Nothing is drawn before the app info has arrived, and a store build gets
 * no update status or update panel.
 */
import type { AppInfo } from '@korvano/shared/bridge/diagnostics.ts';
import type { AutoUpdateState, UpdateCheckResult } from '@korvano/shared/bridge/updates.ts';
import { isStoreBuildTarget } from '@korvano/shared/build-target.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { Button } from '../../../components/button.tsx';
import { ProgressBar } from '../../../components/progress-bar.tsx';
import { SettingsRow, SettingsRowMain } from '../../../components/settings-row.tsx';
import { StatStrip } from '../../../components/stat-strip.tsx';
import { StatusBadge } from '../../../components/status-badge.tsx';
import { formatFileSize } from '../../shared/formats.ts';
import { runAction } from '../../shared/run-action.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { useUpdateState } from '../../shared/use-update-state.ts';
import { SettingsPanel } from '../settings-panel.tsx';
import { describeCheck, percentOf, updateStatusLabel, updateStatusTone } from './describe-check.ts';

/** What is installed on this computer, and how it updates. */
export function InstallationPanels() {
  const { showError, showToast } = useNotifier();
  const [info, setInfo] = useState<AppInfo | null>(null);
  // Only the answer to a check started with the button lands here; background activity comes in
  // through `update`.
  const [result, setResult] = useState<UpdateCheckResult | null>(null);
  const [isChecking, setChecking] = useState(false);
  const update = useUpdateState();
  useEffect(() => {
    // A failed request is ignored and leaves `info` null, so these panels then stay away
    // altogether.
    getBridge()
      .diagnostics.getAppInfo()
      .then(setInfo, () => {});
  }, []);

  const check = () =>
    runAction({
      before: () => {
        setChecking(true);
        // The old answer is dropped first, so the badge does not show an outdated verdict while
        // the new check runs.
        setResult(null);
      },
      action: async () => {
        const answer = await getBridge().app.checkForUpdates();
        // The answer is used twice: kept for the badge and the detail text, and told once as a
        // toast.
        setResult(answer);
        const { message, tone } = describeCheck(answer);
        showToast(message, tone);
      },
      fallbackError: 'Could not check for updates.',
      // Shows the message prepared by `runAction` and leaves the raw failure aside.
      onError: (_failure, message) => showError(message),
      // Makes the button usable again; `isChecking` has kept it disabled so that two checks do not
      // overlap.
      after: () => setChecking(false),
    });

  // Has to stay below the hooks, because React needs them called in the same order on each render,
  // including those before the info is there.
  if (!info) return null;
  const isFromStore = isStoreBuildTarget(info.release.buildTarget ?? '');
  // For a store build the updates entry in `stats` becomes `false` instead of an object. The
  // version falls back from the release to the app version and then to `Unknown`, and `||` skips
  // empty strings as well as missing values. The progress bar needs a running download that is not
  // mandatory.
  return (
    <>
      <StatStrip
        label="This installation"
        stats={[
          { id: 'version', label: 'Version', value: info.release.version || info.appVersion || 'Unknown' },
          !isFromStore && {
            id: 'updates',
            label: 'Updates',
            detail: (
              <StatusBadge tone={updateStatusTone(update, result)}>
                {updateStatusLabel(update, result)}
              </StatusBadge>
            ),
          },
        ]}
      />
      {info.vaultCoreVersion ? (
        <SettingsPanel id="settings.security-core" title="Security core">
          <SettingsRow>
            <SettingsRowMain
              icon="lock"
              title={`vault-core ${info.vaultCoreVersion}`}
              detail="The code that encrypts your vault, backups and sync."
            />
          </SettingsRow>
        </SettingsPanel>
      ) : null}
      {isFromStore ? null : (
        <SettingsPanel id="settings.updates" title="App Version & Updates">
          <SettingsRow>
            <SettingsRowMain
              icon="system_update"
              title="Check for updates"
              detail={describeUpdating(update, result)}
            />
            <Button variant="secondary" size="sm" disabled={isChecking} onClick={() => void check()}>
              {isChecking ? 'Checking…' : 'Check for Updates'}
            </Button>
          </SettingsRow>
          {update?.status === 'downloading' && !update.mandatory ? (
            <DownloadProgress update={update} />
          ) : null}
        </SettingsPanel>
      )}
    </>
  );
}

function describeUpdating(update: AutoUpdateState | null, result: UpdateCheckResult | null): string {
  // Tested before the result, because a build that cannot update itself must not promise
  // background downloads.
  if (update?.status === 'unavailable')
    return 'This build does not update itself. You find new versions on our website.';
  return result?.available
    ? `Version ${result.updateInfo?.version ?? 'available'} is downloading in the background.`
    : 'Korvano checks for updates in the background and downloads them automatically, so you are always on the current version.';
}

function DownloadProgress({ update }: { update: AutoUpdateState }) {
  const { bytesPerSecond, totalBytes, transferredBytes, version } = update;
  // Compared with null and not tested for truth, so a download that has just begun with 0 bytes
  // still shows its amount. Both numbers are needed; with only one of them the amount is left out.
  const amount =
    transferredBytes !== null && totalBytes !== null
      ? `${formatFileSize(transferredBytes)} of ${formatFileSize(totalBytes)}`
      : '';
  // Null means that the speed is unknown; a stalled download with 0 bytes per second is still
  // shown.
  const speed = bytesPerSecond === null ? '' : `${formatFileSize(bytesPerSecond)}/s`;
  // Empty parts are filtered out before joining, so the dot appears only between an amount and a
  // speed. If both are missing, the general sentence takes their place.
  return (
    <SettingsRow>
      <div role="status" data-testid="update-download-progress" style={{ width: '100%' }}>
        <ProgressBar label={`Downloading Korvano ${version ?? 'update'}`} value={percentOf(update)} />
        <small>
          {[amount, speed].filter(Boolean).join(' · ') || 'Downloading securely in the background'}
        </small>
        <p>You can continue using Korvano. We’ll ask you to restart when it’s ready.</p>
      </div>
    </SettingsRow>
  );
}
